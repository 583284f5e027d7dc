import { expect, test } from 'vitest';
import { ease, spring } from '../art/paint';
import { trackOf } from './track';

/** What a player shows at a frame. */
function valueAt({ k }: ReturnType<typeof trackOf>, frame: number): number {
  if (typeof k === 'number') return k;
  const keyframes = k as { t: number; s: number[]; o?: { y: number[] }; i?: { y: number[] } }[];
  const index = Math.min(
    keyframes.length - 2,
    keyframes.findLastIndex(({ t }) => t <= frame),
  );
  const [from, to] = [keyframes[index], keyframes[index + 1]];
  if (!from || !to) throw new Error(`Nothing at ${frame}`);
  const u = (frame - from.t) / (to.t - from.t);
  const [c = 0, d = 0] = [from.o?.y[0], from.i?.y[0]];
  const part = 3 * (1 - u) ** 2 * u * c + 3 * (1 - u) * u ** 2 * d + u ** 3;
  return (from.s[0] ?? 0) + ((to.s[0] ?? 0) - (from.s[0] ?? 0)) * part;
}

test.each<[string, (t: number) => number, number]>([
  ['a value that never changes', () => 7, 0],
  ['a steady turn', (t) => 90 * t, 2],
  ['a spring', (t) => 100 * spring(t, 0.2, 0.5, 0.3), 26],
  ['a swing that ends where it began', (t) => 40 * Math.sin(Math.PI * t), 16],
  ['a fall that is stopped', (t) => 300 * Math.min(0.49, t ** 2), 12],
  ['a rest and then a quick rise', (t) => (t < 1 ? 0 : 100 * ease(t, 1, 1.2)), 12],
])('trackOf() needs few keyframes to follow %s', (_, motion, most) => {
  const samples = Array.from({ length: 121 }, (_, frame) => [motion(frame / 60)]);
  const track = trackOf(samples, 0.25, 30);
  for (const [frame, [value = 0]] of samples.entries()) {
    expect(Math.abs(valueAt(track, 30 + frame) - value), `frame ${frame}`).toBeLessThan(0.3);
  }
  expect(Array.isArray(track.k) ? track.k.length : 0).toBeLessThanOrEqual(most);
});
