import { laurel, medalDisc, thumbUp } from '../art/awards';
import { eyes, happyEyes, smile } from '../art/friends';
import { amber, coral, type Drawing, ease, green, line, night, path, put, spring, violet } from '../art/paint';
import type { AnimationFile, Motion } from './lottie';

const colors = [coral[3], green[3], amber[3], violet[3]];
const [x, y, r] = [69, 50, 34];

/** Sparks that fly out of the medal as it lands. */
const sparks = (t: number): Drawing[] =>
  Array.from({ length: 10 }, (_, index) => {
    const angle = Math.PI * (1 + (index + 0.5) / 10);
    const distance = 34 + 24 * (1 - (1 - ease(t, 0.16, 0.7)) ** 3);
    const scale = ease(t, 0.14, 0.24) * (1 - ease(t, 0.45, 0.8));
    const color = colors[index % colors.length] ?? amber[3];
    const look = { turn: (180 * angle) / Math.PI, scale };
    return put(
      x + 1.15 * distance * Math.cos(angle),
      y + distance * Math.sin(angle),
      look,
      line('M-3 0H3', color, 3.4),
    );
  });

const ribbon = (t: number, side: number): Drawing =>
  put(
    x + 13 * side,
    y + 20,
    { turn: side * (-34 + 12 * spring(t, 0.2, 0.6, 0.4)), scale: [1, spring(t, 0.12, 0.5, 0.3)] },
    path('M-9 0H9V28L0 21L-9 28z', side < 0 ? coral[3] : '#D8435A'),
  );

/** A medal that pops up, with its sign. */
const medal =
  (sign: Motion): Motion =>
  (t) => [
    ...sparks(t),
    put(x, y, {}, laurel(t, 0.3, 43, -1, amber[2]), laurel(t, 0.3, 43, 1, amber[2])),
    ribbon(t, -1),
    ribbon(t, 1),
    put(x, y, { scale: spring(t, 0, 0.46, 0.2), turn: -40 * (1 - spring(t, 0, 0.75, 0.4)) }, medalDisc(r), ...sign(t)),
  ];

const face: Motion = (t) => {
  const joy = ease(t, 0.5, 0.56) * (1 - ease(t, 1.4, 1.46));
  return [
    put(0, -4, { fade: 1 - joy }, eyes(10)),
    put(0, -3, { fade: joy }, happyEyes(10, night[5])),
    put(0, 11, { scale: 1 + 0.2 * joy }, smile(12, night[5], 3.4)),
  ];
};

const thumb: Motion = (t) => {
  const up = spring(t, 0.3, 0.55, 0.4);
  return [put(-1, 1, { scale: 0.95 * ease(t, 0.26, 0.36), turn: -8 - 70 * (1 - up) }, thumbUp())];
};

export default {
  width: 138,
  height: 100,
  animations: { badge: { seconds: 2, motion: medal(face) }, thumbup: { seconds: 2, motion: medal(thumb) } },
} satisfies AnimationFile;
