import { eyes, friendBody, happyEyes, smile } from '../art/friends';
import { amber, coral, type Drawing, ease, green, line, put, spring, swing, violet, white } from '../art/paint';
import type { AnimationFile } from './lottie';

const colors = [amber[3], green[3], white, coral[3], amber[3], green[3], coral[3]];

/** Sparks that fly out of the middle in a half circle, and are gone. */
const sparks = (t: number): Drawing[] =>
  colors.map((color, index) => {
    const angle = Math.PI * (1.04 + (0.92 * index) / (colors.length - 1));
    const way = 1 - (1 - ease(t, 0.1, 0.62)) ** 2;
    const distance = 9 + (index % 2 ? 15 : 18) * way;
    const size = ease(t, 0.08, 0.2) * (1 - ease(t, 0.42, 0.72));
    const look = { turn: (angle * 180) / Math.PI, scale: [size * (1.3 - 0.5 * way), size] as const };
    return put(
      32.5 + distance * Math.cos(angle),
      27 + distance * Math.sin(angle),
      look,
      line('M-2.6 0H2.6', color, 2.6),
    );
  });

const arm = (t: number, side: number): Drawing => {
  const up = spring(t, 0.16, 0.5, 0.35);
  const wave = swing(t, 0.36, 16 * ease(t, 0.3, 0.45) * (1 - ease(t, 0.9, 1.25)));
  return put(13 * side, -13, { turn: side * (120 - 96 * up + wave) }, line('M0 0V-10', violet[3], 5));
};

/** A friend who jumps up for joy. */
function great(t: number): Drawing[] {
  const grown = spring(t, 0, 0.42, 0.3);
  const hop = Math.max(0, Math.sin((Math.PI * (t - 0.34)) / 0.3)) * (t > 0.34 && t < 0.64 ? 1 : 0);
  const landing = 0.16 * Math.sin(Math.PI * ease(t, 0.62, 0.82));
  const high = grown * (1 + 0.06 * hop - landing);
  const joy = ease(t, 0.3, 0.36) * (1 - ease(t, 1.12, 1.18));
  return [
    ...sparks(t),
    put(
      32.5,
      46 - 6 * hop,
      { scale: [Math.min(1.15, grown * (1.6 - 0.6 * high)), high] },
      arm(t, -1),
      arm(t, 1),
      friendBody(28, 33, violet[3]),
      put(0, -20, { fade: 1 - joy }, eyes(6)),
      put(0, -19.5, { fade: joy }, happyEyes(6)),
      put(0, -10.5, { scale: 1 + 0.25 * joy }, smile(7, white, 1.9)),
    ),
  ];
}

export default {
  width: 65,
  height: 54,
  animations: { great: { seconds: 1.5, motion: great } },
} satisfies AnimationFile;
