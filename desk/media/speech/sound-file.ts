import { spawn } from 'node:child_process';
import { finished } from '../film';
import { rate } from './speech';

export async function writeSound(file: string, samples: Float32Array, quality = ['-b:a', '20k']) {
  const args = ['-y', '-v', 'error', '-f', 'f32le', '-ar', `${rate}`, '-ac', '1', '-i', '-'];
  const encoder = spawn(
    'ffmpeg',
    [...args, '-c:a', 'libopus', ...quality, '-frame_duration', '60', '-fflags', '+bitexact', file],
    {
      stdio: ['pipe', 'inherit', 'inherit'],
    },
  );
  encoder.stdin.end(Buffer.from(samples.buffer));
  await finished(encoder, file);
}
