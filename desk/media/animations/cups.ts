import { goldenCup, laurel, tick } from '../art/awards';
import { amber, box, coral, cream, type Drawing, ease, green, put, spring, violet, white } from '../art/paint';
import { spark } from '../art/things';
import type { AnimationFile } from './lottie';

/** How something falls to its place, is pressed flat for a moment, and then stands. */
function landing(t: number, from: number, height: number) {
  const falling = ease(t, from - 0.22, from + 0.1) ** 2;
  const high = 1 - 0.24 * (t < from ? 0 : Math.exp(-7 * (t - from)) * Math.sin(17 * (t - from)));
  return {
    up: height * (1 - Math.min(1, falling / ease(from, from - 0.22, from + 0.1) ** 2)),
    scale: [2 - high, high] as const,
  };
}

const blink = (t: number, ...moments: number[]) =>
  1 - Math.max(...moments.map((at) => Math.max(0, 1 - Math.abs(t - at) / 0.09)));

/** Stars that light up around the cup, one after the other, and go on gleaming. */
const stars = (t: number, from: number, places: readonly [x: number, y: number, r: number][]): Drawing[] =>
  places.map(([x, y, r], index) => {
    const lit = spring(t, from + 0.11 * index, 0.5, 0.3);
    return put(
      x,
      y,
      { scale: lit * (1 - 0.25 * Math.sin(5 * (t - from) + index) ** 2), turn: 90 * (1 - lit) },
      spark(0, 0, r, white),
    );
  });

const book = (w: number, color: string, shade: string): Drawing =>
  box(-w / 2, -24, w, 24, 6, color) +
  box(-w / 2 + 12, -18.5, w - 12, 13, 3, cream) +
  box(-w / 2 + 26, -24, 9, 24, 0, shade);

const books = [
  { at: 0.25, x: 0, w: 160, color: violet[4], shade: amber[3] },
  { at: 0.45, x: 7, w: 140, color: green[3], shade: white },
  { at: 0.65, x: -5, w: 126, color: coral[3], shade: amber[2] },
];

/** The books that were learned, and the cup on top of them. */
function awardCup(t: number): Drawing[] {
  const pile = books.map(({ at, x, w, color, shade }, index) => {
    const { up, scale } = landing(t, at, 70);
    return put(101 + x, 250 - 24 * index - up, { scale, fade: ease(t, at - 0.22, at - 0.12) }, book(w, color, shade));
  });
  const { up, scale } = landing(t, 0.98, 110);
  const joy = ease(t, 1.05, 1.2);
  const cup = goldenCup({ open: blink(t, 1.02, 1.75, 2.6), at: [0, -0.5 * joy * (1 - ease(t, 1.6, 1.7))] }, joy);
  return [
    ...pile,
    put(101, 179 - up, { scale: [1.42 * scale[0], 1.42 * scale[1]], fade: ease(t, 0.74, 0.84) }, cup),
    ...stars(t, 1.05, [
      [22, 78, 13],
      [182, 62, 16],
      [40, 34, 9],
      [158, 24, 10],
      [12, 134, 8],
      [192, 122, 9],
    ]),
  ];
}

/** A cup in its wreath; at the end the work is ticked off. */
function reviewCup(t: number): Drawing[] {
  const { up, scale } = landing(t, 0.3, 90);
  const joy = ease(t, 0.4, 0.55);
  const cup = goldenCup(
    { open: blink(t, 0.34, 1.3, 2.3), at: [0.8 * ease(t, 1, 1.1) * (1 - ease(t, 1.7, 1.8)), 0] },
    joy,
  );
  return [
    put(110, 108, {}, laurel(t, 0.42, 84, -1, cream), laurel(t, 0.42, 84, 1, cream)),
    put(110, 174 - up, { scale: [1.4 * scale[0], 1.4 * scale[1]], fade: ease(t, 0.06, 0.16) }, cup),
    put(158, 160, { scale: spring(t, 0.95, 0.5, 0.3), turn: -30 * (1 - spring(t, 0.95, 0.6, 0.4)) }, tick(20)),
    ...stars(t, 0.8, [
      [52, 26, 11],
      [170, 22, 13],
      [110, 12, 8],
    ]),
  ];
}

export const awardCupFile: AnimationFile = {
  width: 202,
  height: 262,
  animations: { awardcup: { seconds: 3, motion: awardCup } },
};

export const reviewCupFile: AnimationFile = {
  width: 220,
  height: 220,
  animations: { 'fuxi-cup': { seconds: 2.8, motion: reviewCup } },
};
