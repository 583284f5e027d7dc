import { scatter } from './art/paint';
import { speak, rate as speechRate } from './speech/speech';

export const rate = 48_000;

/** A sound: gives its sample at `t` seconds after its beginning. */
type Voice = (t: number) => number;

const tau = 2 * Math.PI;
const pitchOf = (halfTones: number) => 261.63 * 2 ** (halfTones / 12);
const attack = (t: number, time = 0.004) => Math.min(1, t / time);

const marimba =
  (pitch: number, fade = 0.22, volume = 1): Voice =>
  (t) => {
    const wave = (overtone: number) => Math.sin(tau * pitchOf(pitch) * overtone * t);
    return volume * 0.3 * attack(t) * Math.exp(-t / fade) * (wave(1) + 0.24 * wave(4) * Math.exp(-t / 0.03));
  };

/** The soft buzz of an old machine. */
const pluck =
  (pitch: number, fade = 0.12, volume = 1): Voice =>
  (t) => {
    const wave = [1, 3, 5, 7].reduce((sum, part) => sum + Math.sin(tau * pitchOf(pitch) * part * t) / part ** 1.7, 0);
    return volume * 0.12 * attack(t) * Math.exp(-t / fade) * wave;
  };

const bass =
  (pitch: number, fade = 0.26): Voice =>
  (t) =>
    0.3 *
    attack(t, 0.008) *
    Math.exp(-t / fade) *
    (Math.sin(tau * pitchOf(pitch) * t) + 0.25 * Math.sin(tau * 2 * pitchOf(pitch) * t));

const kick =
  (volume = 1): Voice =>
  (t) =>
    volume * 0.5 * attack(t, 0.002) * Math.exp(-t / 0.09) * Math.sin(tau * (48 * t + 2.6 * (1 - Math.exp(-t / 0.03))));

const noise = Float32Array.from(scatter(rate, 3), ({ a }) => 2 * a - 1);
const noiseAt = (t: number) => noise[Math.floor(t * rate) % rate] ?? 0;

const shaker =
  (volume = 1): Voice =>
  (t) =>
    volume * 0.05 * attack(t, 0.006) * Math.exp(-t / 0.022) * (noiseAt(t) - noiseAt(t + 1 / rate));

/** The noise of something that rushes past. Its pitch goes from `from` to `to`, in hertz. */
const rush =
  (seconds: number, from: number, to: number, volume = 1): Voice =>
  (t) => {
    if (t > seconds) return 0;
    const part = t / seconds;
    const turns = (seconds * from * ((to / from) ** part - 1)) / Math.log(to / from);
    return volume * 0.22 * Math.sin(Math.PI * part) ** 1.4 * noiseAt(t) * Math.sin(tau * turns);
  };

interface Note {
  at: number;
  voice: Voice;
}

/** Lays notes over each other. In a loop, what fades beyond the end is heard at the beginning. */
function mix(seconds: number, notes: readonly Note[], { isLoop = false } = {}): Float32Array {
  const samples = new Float32Array(Math.round(seconds * rate));
  for (const { at, voice } of notes) {
    const start = Math.round(at * rate);
    const length = isLoop ? 1.6 * rate : samples.length - start;
    for (let index = 0; index < length; index++) {
      const sampleIndex = (start + index) % samples.length;
      samples[sampleIndex] = (samples[sampleIndex] ?? 0) + voice(index / rate);
    }
  }
  if (isLoop) return samples;
  const fade = 0.04 * rate;
  return samples.map((sample, index) => sample * Math.min(1, (samples.length - index) / fade));
}

const beat = 60 / 116;
/** Eight notes a bar over the bar's root, in half tones; a dot is a rest. */
const song: readonly [root: number, melody: string][] = [
  [0, '16 . 19 . 24 . 19 16'],
  [-5, '14 . 19 . 23 . 19 14'],
  [-3, '12 . 16 . 21 . 16 12'],
  [-7, '17 . 21 . 24 21 17 .'],
  [0, '16 . 19 . 24 . 26 24'],
  [-5, '23 . 19 . 14 . 19 23'],
  [-7, '21 17 21 24 23 19 23 26'],
  [0, '24 . . 19 24 . . .'],
  [-3, '21 . 24 21 . 16 21 .'],
  [-8, '19 . 23 19 . 16 19 .'],
  [-7, '17 . 21 17 . 12 17 .'],
  [0, '16 19 24 . 19 . 16 .'],
  [-3, '21 . 24 21 . 28 24 .'],
  [-8, '23 . 19 23 . 26 23 .'],
  [-7, '21 . 24 . 21 17 21 .'],
  [-5, '19 . 23 . 26 23 19 14'],
];
const minor = [-3, -8];

function themeSong(): Float32Array {
  const notes = song.flatMap(([root, melody], bar): Note[] => {
    const begin = 4 * bar * beat;
    const third = root + (minor.includes(root) ? 3 : 4);
    return [
      ...melody.split(' ').flatMap((pitch, index) => {
        if (pitch === '.') return [];
        const at = begin + (index * beat) / 2;
        return { at, voice: marimba(Number(pitch), 0.24, index % 4 ? 0.62 : 0.8) };
      }),
      ...[0, 1.5, 2, 3.5].map((at, index) => ({
        at: begin + at * beat,
        voice: bass(root - 12 + (index === 3 ? 7 : 0)),
      })),
      ...[0.5, 1.5, 2.5, 3.5].flatMap((at) =>
        [root + 12, third + 12, root + 19].map((pitch) => ({ at: begin + at * beat, voice: pluck(pitch, 0.08, 0.42) })),
      ),
      ...[0, 2].map((at) => ({ at: begin + at * beat, voice: kick(0.6) })),
      ...[0.5, 1, 1.5, 2.5, 3, 3.5].map((at) => ({ at: begin + at * beat, voice: shaker(at % 1 ? 1 : 0.6) })),
    ];
  });
  return mix(4 * song.length * beat, notes, { isLoop: true });
}

/** Ticks for the last three seconds of a question, higher each second. */
const countDown = () =>
  mix(
    3,
    [0, 0.5, 1, 1.5, 2, 2.5].map((at, index) => ({
      at,
      voice: marimba(index % 2 ? 19 : 24 + Math.floor(index / 2), 0.05, 1.6),
    })),
    { isLoop: true },
  );

async function readyGo(): Promise<Float32Array> {
  const said = async (text: string, slowness: number) => {
    const samples = await speak(text, 'woman', slowness);
    return (t: number) => 0.85 * (samples[Math.round(t * speechRate)] ?? 0);
  };
  return mix(2.3, [
    { at: 0.06, voice: kick(0.9) },
    { at: 0.08, voice: await said('Ready?', 1.05) },
    { at: 0.6, voice: rush(0.55, 300, 2400, 0.7) },
    { at: 1.15, voice: kick(1.2) },
    { at: 1.17, voice: await said('Go!', 1.25) },
    ...[12, 16, 19, 24].map((pitch, index) => ({ at: 1.15 + 0.03 * index, voice: marimba(pitch, 0.4, 0.6) })),
  ]);
}

/** The sounds of the challenge game, by their names. */
export const gameSounds = async (): Promise<Record<string, Float32Array>> => ({
  Theme_song: themeSong(),
  Countdown: countDown(),
  Ready_go: await readyGo(),
  Supernova_short: mix(1.1, [
    { at: 0, voice: rush(0.5, 500, 3200, 0.8) },
    ...[12, 19, 24, 31].map((pitch, index) => ({ at: 0.3 + 0.06 * index, voice: marimba(pitch, 0.14, 0.5) })),
  ]),
  Supernova_long: mix(2.3, [
    { at: 0.1, voice: rush(1.3, 2600, 160, 1) },
    ...[12, 8, 5, 0, -4].map((pitch, index) => ({ at: 0.3 + 0.2 * index, voice: marimba(pitch, 0.2, 0.6) })),
    { at: 1.35, voice: kick(1.3) },
    { at: 1.36, voice: bass(-17, 0.4) },
  ]),
  Tape_insert: mix(0.62, [
    { at: 0, voice: shaker(7) },
    { at: 0.02, voice: rush(0.2, 900, 500, 0.35) },
    { at: 0.25, voice: kick(0.5) },
    { at: 0.255, voice: shaker(11) },
    { at: 0.47, voice: shaker(6) },
    { at: 0.472, voice: marimba(31, 0.02, 0.4) },
  ]),
});
