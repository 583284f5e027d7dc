import {
  amber,
  circle,
  coral,
  type Drawing,
  ease,
  green,
  line,
  oval,
  path,
  put,
  scatter,
  spring,
  swing,
  violet,
  white,
} from '../art/paint';
import { go, ready } from './letters';
import type { AnimationFile, Motion } from './lottie';

const chunky = (outline: string, fill: string, edge: string): Drawing =>
  put(0, 5, {}, line(outline, edge, 26)) + line(outline, white, 14) + path(outline, fill);

/** When the voice says "go". */
const goAt = 1.15;
const colors = [amber[3], white, coral[3], green[3], amber[3], white];

/** One word drops in and makes way for the next, which bursts open. */
const readyGo: Motion = (t) => [
  ...Array.from({ length: 18 }, (_, index) => {
    const angle = (2 * Math.PI * index) / 18;
    const way = 1 - (1 - ease(t, goAt, goAt + 0.75)) ** 3;
    const distance = 60 + (index % 2 ? 118 : 92) * way;
    const size = ease(t, goAt, goAt + 0.08) * (1 - ease(t, goAt + 0.3, goAt + 0.8));
    const look = { turn: (angle * 180) / Math.PI, scale: [size * (1.4 - 0.6 * way), size] as const };
    return put(
      187.5 + distance * 1.1 * Math.cos(angle),
      155 + distance * Math.sin(angle),
      look,
      line('M-11 0H11', colors[index % colors.length] ?? white, 9),
    );
  }),
  put(
    187.5,
    188 - 190 * (1 - spring(t, 0.05, 0.5, 0.22)),
    {
      scale: 1 + 0.05 * swing(t, 0.5, 1) * ease(t, 0.5, 0.7) + 0.5 * ease(t, goAt - 0.12, goAt),
      fade: ease(t, 0.04, 0.1) * (1 - ease(t, goAt - 0.12, goAt)),
    },
    chunky(ready, violet[3], violet[5]),
  ),
  put(
    187.5,
    208,
    {
      scale: 0.3 + 0.7 * spring(t, goAt, 0.42, 0.32) + 0.8 * ease(t, 2.05, 2.25),
      turn: -5 * spring(t, goAt, 0.5, 0.3),
      fade: ease(t, goAt, goAt + 0.04) * (1 - ease(t, 2.05, 2.25)),
    },
    chunky(go, coral[3], coral[5]),
  ),
];

/** A flame that pushes the bar between learner and opponent to the right. Its head is where the bar's halves meet. */
const push =
  (seconds: number, tones: readonly [string, string, string]): Motion =>
  (t) => {
    const [outer, inner, spark] = tones;
    const there = ease(t, 0, 0.12) * (1 - ease(t, seconds - 0.3, seconds));
    const flicker = 1 + swing(t, 0.13, 0.09) + swing(t, 0.31, 0.06);
    return [
      ...scatter(12, 5).map(({ a, b, c }) => {
        const age = (t * (1.6 + a) + b) % 1;
        const size = there * Math.sin(Math.PI * age);
        return put(90 - 88 * age, 35 + (c - 0.5) * (22 + 34 * age), { scale: size }, circle(0, 0, 2.2 + 2 * a, spark));
      }),
      put(
        86,
        35,
        { scale: [there * flicker, there * (2 - flicker)] },
        path(
          'M14 0C14 -20 -6 -25 -24 -19Q-40 -15 -74 -12Q-52 -6 -80 0Q-52 6 -74 12Q-40 15 -24 19C-6 25 14 20 14 0z',
          outer,
        ),
        path('M9 0C9 -13 -6 -16 -18 -12Q-30 -8 -52 -4Q-36 0 -52 4Q-30 8 -18 12C-6 16 9 13 9 0z', inner),
        oval(-2, 0, 7, 8, white),
      ),
    ];
  };

const mirrored =
  (motion: Motion, width: number): Motion =>
  (t) => [put(width, 0, { flip: true }, ...motion(t))];

const pile = [
  ...[-72, -36, 0, 36, 72].map((x, index) => ({ x, y: 0, when: 0.05 * index })),
  ...[-54, -18, 18, 54].map((x, index) => ({ x, y: -19, when: 0.3 + 0.05 * index })),
  ...[-36, 0, 36].map((x, index) => ({ x, y: -38, when: 0.52 + 0.05 * index })),
  ...[-18, 18].map((x, index) => ({ x, y: -57, when: 0.7 + 0.05 * index })),
  { x: 0, y: -76, when: 0.85 },
];

const coin = (): Drawing =>
  oval(0, 5, 24, 12, '#E07F00') +
  oval(0, 0, 24, 12, '#F8A100') +
  oval(0, -1, 17, 8, '#FFC640') +
  oval(-4, -3, 7, 2, '#FFE08A');

/** Coins that fall onto each other until they are a pile, which then glitters. */
const coinsPile: Motion = (t) => [
  ...pile.map(({ x, y, when }) => {
    const fall = Math.min(1, Math.max(0, (t - when) / 0.32));
    const bounce =
      t - when > 0.32 ? 9 * Math.abs(Math.sin((t - when - 0.32) * 14)) * Math.exp(-(t - when - 0.32) * 9) : 0;
    return put(150 + x, 168 + y - 190 * (1 - fall ** 2) - bounce, { fade: ease(t, when, when + 0.06) }, coin());
  }),
  ...[
    [92, 120, 1.2],
    [206, 96, 1.45],
    [150, 62, 1.7],
  ].map(([x = 0, y = 0, at = 0]) =>
    put(
      x,
      y,
      { scale: ease(t, at, at + 0.15) * (1 - ease(t, at + 0.25, at + 0.5)), turn: 60 * t },
      path('M0 -13Q2 -2 13 0Q2 2 0 13Q-2 2 -13 0Q-2 -2 0 -13z', white),
    ),
  ),
];

/** Rays that turn behind the coins. They end as they began. */
const rays: Motion = (t) => [
  put(
    150,
    100,
    { turn: (360 / 12) * (t / 4) },
    ...Array.from({ length: 12 }, (_, index) => put(0, 0, { turn: 30 * index }, path('M0 0L-15 -96H15z', '#FFF1D2'))),
  ),
  put(150, 100, {}, circle(0, 0, 56, '#FFF8EA')),
];

export const readyGoFile: AnimationFile = {
  width: 375,
  height: 310,
  animations: { 'ready+go': { seconds: 2.3, motion: readyGo } },
};

const yellow = push(1.1, [amber[4], amber[2], amber[3]]);
const blue = push(2.3, ['#1D8FD1', '#9BDCFF', '#37B8FF']);

export const pushFile: AnimationFile = {
  width: 105,
  height: 70,
  animations: {
    'progress-y': { seconds: 1.1, motion: yellow },
    'progress-b': { seconds: 2.3, motion: mirrored(blue, 105) },
  },
};

export const coinsFile: AnimationFile = {
  width: 300,
  height: 200,
  animations: { light: { seconds: 4, motion: rays }, coin: { seconds: 2.3, motion: coinsPile } },
};
