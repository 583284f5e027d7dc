import { spawn } from 'node:child_process';
import { join } from 'node:path';
import { encodingEnd } from '../film';
import { mediaFolder } from '../word-book';
import { rate, type Speaker, speak } from './speech';

/** Who says a word in which accent. */
export const accents: [accent: string, speaker: Speaker][] = [
  ['us', 'man'],
  ['uk', 'briton'],
];

/** Records a word by itself, once in each accent. */
export async function recordWord(word: string, quality?: string[]): Promise<void> {
  for (const [accent, speaker] of accents) {
    await writeSound(join(mediaFolder, `${word}.${accent}.webm`), await speak(word, speaker, 1.1), quality);
  }
}

export async function writeSound(file: string, samples: Float32Array, quality = ['-b:a', '20k']): Promise<void> {
  const args = ['-y', '-v', 'error', '-f', 'f32le', '-ar', `${rate}`, '-ac', '1', '-i', '-'];
  const encoder = spawn(
    'ffmpeg',
    [...args, '-c:a', 'libopus', ...quality, '-frame_duration', '60', '-fflags', '+bitexact', file],
    {
      stdio: ['pipe', 'inherit', 'inherit'],
    },
  );
  encoder.stdin.end(Buffer.from(samples.buffer));
  await encodingEnd(encoder, file);
}
