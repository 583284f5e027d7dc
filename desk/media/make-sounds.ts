/** Makes the client's own sounds, `npx tsx desk/media/make-sounds.ts`. It needs ffmpeg and flite. */
import { execFileSync } from 'node:child_process';
import { fileURLToPath } from 'node:url';
import { rate as gameRate, gameSounds } from './game-sounds';

const rate = 44_100;

/** A bar struck with a soft mallet. */
interface Note {
  /** Seconds. */
  at: number;
  /** Half tones above the middle C. */
  pitch: number;
  /** Seconds until it has faded to a third. */
  fade: number;
  volume?: number;
}

const sounds: Record<string, { seconds: number; notes: Note[] }> = {
  learn_match_correct: {
    seconds: 0.6,
    notes: [
      { at: 0, pitch: 12, fade: 0.07, volume: 0.8 },
      { at: 0.08, pitch: 19, fade: 0.12 },
    ],
  },
  learn_match_error: {
    seconds: 0.5,
    notes: [
      { at: 0, pitch: -3, fade: 0.06 },
      { at: 0.11, pitch: -5, fade: 0.09, volume: 0.9 },
    ],
  },
  learn_qa_correct: {
    seconds: 1,
    notes: [
      { at: 0, pitch: 7, fade: 0.1, volume: 0.7 },
      { at: 0.08, pitch: 12, fade: 0.12, volume: 0.8 },
      { at: 0.16, pitch: 16, fade: 0.2 },
    ],
  },
  learn_qa_error: {
    seconds: 0.7,
    notes: [
      { at: 0, pitch: 0, fade: 0.08 },
      { at: 0.13, pitch: -5, fade: 0.14 },
    ],
  },
  learn_completed: {
    seconds: 2.2,
    notes: [
      { at: 0, pitch: 0, fade: 0.25, volume: 0.7 },
      { at: 0.12, pitch: 4, fade: 0.25, volume: 0.7 },
      { at: 0.24, pitch: 7, fade: 0.25, volume: 0.8 },
      { at: 0.42, pitch: 0, fade: 0.5, volume: 0.5 },
      { at: 0.42, pitch: 7, fade: 0.5, volume: 0.5 },
      { at: 0.42, pitch: 12, fade: 0.5 },
      { at: 0.6, pitch: 24, fade: 0.35, volume: 0.25 },
    ],
  },
};

function play({ pitch, fade, volume = 1 }: Note, seconds: number): number {
  if (seconds < 0) return 0;
  const wave = (overtone: number) => Math.sin(2 * Math.PI * 261.63 * 2 ** (pitch / 12) * overtone * seconds);
  const knock = 0.22 * wave(4) * Math.exp(-seconds / (fade / 4));
  return 0.32 * volume * Math.min(1, seconds / 0.004) * Math.exp(-seconds / fade) * (wave(1) + knock);
}

function write(name: string, samples: Float32Array, sampleRate: number, filter: string, bitRate: string): void {
  const file = fileURLToPath(new URL(`../../assets/${name}.mp3`, import.meta.url));
  const source = ['-f', 'f32le', '-ar', `${sampleRate}`, '-ac', '1', '-i', '-'];
  const target = ['-af', filter, '-c:a', 'libmp3lame', '-b:a', bitRate, '-map_metadata', '-1', '-fflags', '+bitexact'];
  execFileSync('ffmpeg', ['-y', '-v', 'error', ...source, ...target, file], { input: Buffer.from(samples.buffer) });
}

const limiter = 'alimiter=limit=0.7:level=false';

for (const [name, { seconds, notes }] of Object.entries(sounds)) {
  const samples = Float32Array.from({ length: seconds * rate }, (_, index) => {
    const now = index / rate;
    const end = Math.min(1, (seconds - now) / 0.05);
    return end * notes.reduce((sum, note) => sum + play(note, now - note.at), 0);
  });
  write(`datas/${name}`, samples, rate, `aecho=1:0.9:23|41:0.12|0.08,${limiter}`, '64k');
}

// The song is quieter, since the other sounds are heard over it.
for (const [name, samples] of Object.entries(await gameSounds())) {
  const filter = name === 'Theme_song' ? `volume=0.42,${limiter}` : limiter;
  write(`challenge/voice/${name}`, samples, gameRate, filter, '64k');
}
