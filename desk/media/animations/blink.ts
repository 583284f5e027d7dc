import { eyes, type Look } from '../art/friends';
import { amber, coral, type Drawing, ease, line, path, put, spring, swing, white } from '../art/paint';
import type { Animation, AnimationFile } from './lottie';

const [width, height] = [200, 100];
const r = 33;

type Face = (t: number) => Drawing;

const inMiddle = (seconds: number, face: Face): Animation => ({
  seconds,
  motion: (t) => [put(width / 2, height / 2, {}, face(t))],
});

/** The animations in which a face appears and disappears. */
const comingAndGoing = (name: string, face: Drawing): Record<string, Animation> => ({
  [`${name}-appear`]: inMiddle(0.25, (t) => put(0, 0, { scale: spring(t, 0, 0.3, 0.1) * ease(t, 0, 0.05) }, face)),
  [`${name}-disappear`]: inMiddle(0.25, (t) =>
    put(0, 0, { scale: 1 - ease(t, 0, 0.2), fade: 1 - ease(t, 0.1, 0.2) }, face),
  ),
});

const watching = (seconds: number, look: (t: number) => Look) => inMiddle(seconds, (t) => eyes(r, look(t)));
const lid = (t: number, at: number, time = 0.2) => 1 - Math.max(0, 1 - Math.abs(t - at) / time) ** 0.6;
const glance = (t: number, from: number, to: number) => ease(t, from, from + 0.16) * (1 - ease(t, to - 0.16, to));

/** `blink-01` to `blink-04` begin and end with open eyes that look ahead, so that any may follow any other. */
export const blinkEye: AnimationFile = {
  width,
  height,
  animations: {
    'blink-appear': inMiddle(0.25, (t) => put(0, 0, { scale: [1, ease(t, 0, 0.2)], fade: ease(t, 0, 0.08) }, eyes(r))),
    'blink-01': watching(0.483, (t) => ({ open: lid(t, 0.24) })),
    'blink-02': watching(0.566, (t) => ({ open: Math.min(lid(t, 0.15, 0.13), lid(t, 0.41, 0.13)) })),
    'blink-03': watching(1.833, (t) => ({
      at: [glance(t, 0.9, 1.8) - glance(t, 0.05, 0.95), -0.2 * glance(t, 0.05, 1.8)],
      open: lid(t, 0.92, 0.13),
    })),
    'blink-04': watching(2.033, (t) => ({
      at: [0.6 * glance(t, 0.1, 1.2), -glance(t, 0.1, 1.2) + 0.5 * glance(t, 1.25, 1.75)],
      open: Math.min(lid(t, 1.24, 0.13), lid(t, 1.85, 0.15)),
    })),
    'blink-disappear': inMiddle(0.25, (t) =>
      put(0, 0, { scale: [1, 1 - ease(t, 0, 0.18)], fade: 1 - ease(t, 0.12, 0.2) }, eyes(r)),
    ),
  },
};

const pair = (shape: Drawing, lean = 0, scale = 1): Drawing =>
  [-1, 1].map((side) => put(side * 1.28 * r, 0, { turn: side * lean, scale }, shape)).join('');

const points = Array.from({ length: 10 }, (_, index) => {
  const angle = (Math.PI * (index - 2.5)) / 5;
  const distance = r * (index % 2 ? 0.46 : 0.88);
  return `${(distance * Math.cos(angle)).toFixed(1)} ${(distance * Math.sin(angle) + 1).toFixed(1)}`;
}).join('L');
const star = path(`M${points}z`, amber[3]) + line(`M${points}z`, amber[3], 8) + line('M-11 -8L-5 -10', white, 4);

export const blinkStar: AnimationFile = {
  width,
  height,
  animations: {
    ...comingAndGoing('star', pair(star)),
    'star-02': inMiddle(1.15, (t) =>
      pair(star, 72 * ease(t, 0.1, 0.9), 1 + 0.14 * Math.sin(Math.PI * ease(t, 0, 1.1))),
    ),
  },
};

const heart =
  path('M0 30C-52 -2 -38 -36 -16 -32C-6 -30 0 -22 0 -15C0 -22 6 -30 16 -32C38 -36 52 -2 0 30z', coral[3]) +
  line('M-22 -13Q-21 -21 -14 -22', white, 4.5);

export const blinkHeart: AnimationFile = {
  width,
  height,
  animations: {
    ...comingAndGoing('heart', pair(heart)),
    'heart-02': inMiddle(0.4, (t) => pair(heart, 0, 1 + swing(t, 0.4, 0.06) + 0.06 * Math.sin((Math.PI * t) / 0.4))),
  },
};
