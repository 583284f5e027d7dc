import { scatter } from '../art/paint';
import { rate } from './speech';

/** The chords that lie under the clips, in half tones above a low A, and the scale that fits them. */
const chords = [
  [3, 10, 19],
  [0, 7, 15],
  [8, 15, 24],
  [5, 12, 20],
];
const scale = [24, 27, 29, 31, 34, 36, 39];
const chordTime = 2.4;
const noteTime = 0.6;

const pitch = (halfTones: number) => 110 * 2 ** (halfTones / 12);

/** Soft chords with a music box above them. Each seed gives another tune. */
export function music(seconds: number, seed: number): Float32Array {
  const samples = new Float32Array(Math.round(seconds * rate));
  const tone = (frequency: number, from: number, time: number, shape: (t: number) => number) => {
    const start = Math.round(from * rate);
    const end = Math.min(samples.length, start + Math.round(time * rate));
    for (let i = start; i < end; i++) {
      const t = (i - start) / rate;
      samples[i] = (samples[i] ?? 0) + Math.sin(2 * Math.PI * frequency * t) * shape(t);
    }
  };
  for (let from = 0, bar = seed; from < seconds; from += chordTime, bar++) {
    const time = chordTime * 1.5;
    for (const halfTones of chords[bar % chords.length] ?? []) {
      tone(pitch(halfTones), from, time, (t) => 0.011 * Math.sin((Math.PI * t) / time) ** 2);
    }
  }
  const notes = scatter(Math.ceil(seconds / noteTime), seed + 1);
  for (const [index, { a, b, c }] of notes.entries()) {
    if (a < 0.3) continue;
    const frequency = pitch(scale[Math.floor(b * scale.length)] ?? 0);
    tone(frequency, index * noteTime, 2.2, (t) => (0.012 + 0.01 * c) * Math.min(1, t * 200) * Math.exp(-t * 3.2));
    tone(frequency * 4, index * noteTime, 0.4, (t) => 0.004 * Math.min(1, t * 200) * Math.exp(-t * 14));
  }
  const fade = rate * 0.7;
  return samples.map((sample, i) => sample * Math.min(1, i / fade, (samples.length - i) / fade));
}
