import { execFile } from 'node:child_process';
import { readFile, rm, writeFile } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { promisify } from 'node:util';

const run = promisify(execFile);

export const rate = 48000;

/** Two Americans, so that the people in a clip can talk with each other, and a Scot. */
export type Speaker = 'man' | 'woman' | 'briton';

const voices: Record<Speaker, { name: string; accent: 'us' | 'uk' }> = {
  man: { name: 'rms', accent: 'us' },
  woman: { name: 'slt', accent: 'us' },
  briton: { name: 'awb', accent: 'uk' },
};

/** Reads the list of words that flite says wrong by itself: "common" for both accents, "us" or "uk" for one. */
const readLexicon = (name: string) => readFile(new URL(`${name}.lex`, import.meta.url), 'utf8');

let spoken = 0;

/** A text read aloud, without the silence around it, at a level that is the same for all voices. */
export async function speak(text: string, speaker: Speaker, slowness = 1): Promise<Float32Array> {
  const { name, accent } = voices[speaker];
  const file = join(tmpdir(), `speech-${process.pid}-${spoken++}.wav`);
  // Joins both lexicons into one, since flite takes only one.
  const lexicon = `${file}.lex`;
  await writeFile(lexicon, (await Promise.all(['common', accent].map(readLexicon))).join(''));
  const voice = ['-voice', name, '-add_lex', lexicon, '--setf', `duration_stretch=${slowness}`];
  await run('flite', [...voice, '-t', text, '-o', file]);
  // The voices end at 8 kHz: a little more treble makes them less dull.
  const filter = 'highpass=f=80,equalizer=f=300:t=q:w=1:g=-2,treble=g=4:f=3500';
  const { stdout } = await run(
    'ffmpeg',
    ['-v', 'error', '-i', file, '-af', filter, '-ar', `${rate}`, '-ac', '1', '-f', 'f32le', '-'],
    { encoding: 'buffer', maxBuffer: 1e9 },
  );
  await Promise.all([rm(file), rm(lexicon)]);
  return level(trim(new Float32Array(new Uint8Array(stdout).buffer)));
}

function trim(samples: Float32Array): Float32Array {
  const loud = (sample: number) => Math.abs(sample) > 0.012;
  const margin = rate * 0.03;
  const end = samples.findLastIndex(loud);
  return samples.slice(Math.max(0, samples.findIndex(loud) - margin), end + margin);
}

/** Brings the louder half of a recording, which is its vowels, to one level. */
function level(samples: Float32Array): Float32Array {
  const window = rate / 50;
  const energies = Array.from({ length: Math.ceil(samples.length / window) }, (_, i) => {
    const part = samples.subarray(i * window, (i + 1) * window);
    return part.reduce((sum, sample) => sum + sample * sample, 0) / part.length;
  }).sort((a, b) => b - a);
  const vowels = energies.slice(0, Math.ceil(energies.length / 2));
  const loudness = Math.sqrt(vowels.reduce((sum, energy) => sum + energy, 0) / vowels.length);
  const peak = samples.reduce((most, sample) => Math.max(most, Math.abs(sample)), 0);
  const gain = Math.min(0.3 / loudness, 0.89 / peak);
  return samples.map((sample) => sample * gain);
}
