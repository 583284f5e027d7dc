import {
  amber,
  box,
  circle,
  coral,
  type Drawing,
  ease,
  green,
  line,
  put,
  scatter,
  swing,
  violet,
  white,
} from '../art/paint';
import type { Animation, AnimationFile } from './lottie';

const colors = [amber[3], green[3], coral[3], white, violet[2], amber[2]];

const chances = scatter(200, 29);

/** Numbers from 0 to 1 that lie evenly, though in no order that the eye would find. */
function evenly(index: number): [number, number, number] {
  const { a = 0, b = 0, c = 0 } = chances[100 + index] ?? {};
  return [(index * 0.7549 + 0.16 * a) % 1, (index * 0.5698 + 0.2 * b) % 1, c];
}

/** A piece is thrown from one place, so that the air stops it at another; from there it sails down. */
interface Throw {
  at: readonly [number, number];
  to: readonly [number, number];
  when: number;
}

function piece(size: number, index: number): Drawing {
  const color = colors[Math.floor(index * 0.618 * colors.length) % colors.length] ?? white;
  if (index % 7 === 3) return circle(0, 0, 0.4 * size, color);
  if (index % 7 === 5) {
    const wave = `M${-size} 0q${size / 2} ${-size} ${size} 0q${size / 2} ${size} ${size} 0`;
    return line(wave, color, 0.34 * size);
  }
  return box(-0.62 * size, -0.36 * size, 1.24 * size, 0.72 * size, 0.16 * size, color);
}

/** Paper that is thrown, turns over in the air and sails down. */
export function confetti(seconds: number, height: number, size: number, throws: Throw[]): Animation {
  const motion = (time: number) =>
    throws.map(({ at, to, when }, index) => {
      const [a, b, c] = evenly(index + 40);
      const t = Math.max(0, time - when);
      const flown = 1 - Math.exp(-t / 0.3);
      const sunk = (0.21 + 0.13 * a) * height * (t - 0.3 * flown);
      const x = at[0] + (to[0] - at[0]) * flown + swing(t, 1.6 + b, 0.03 * height * ease(t, 0.2, 1.2), c);
      const y = at[1] + (to[1] - at[1]) * flown + sunk;
      const isThere = time >= when && y < height + size;
      const place = {
        turn: 360 * a + (b - 0.5) * 420 * t,
        scale: [1, 0.56 + 0.44 * Math.cos(2 * Math.PI * (c + t * (0.8 + 0.7 * b)))] as const,
        fade: isThere ? 1 - ease(time, seconds - 0.6 - 0.4 * a, seconds - 0.4 * a) : 0,
      };
      return put(x, y, place, piece(size * (0.75 + 0.5 * b), index));
    });
  return { seconds, motion };
}

/** Two poppers beside the page, each for its own side and a little more. */
const poppers = (count: number, width: number, height: number, at: number): Throw[] =>
  Array.from({ length: count }, (_, index) => {
    const [a, b, c] = evenly(index);
    const fromLeft = index % 2 === 0;
    const far = 0.66 * width * a;
    return {
      at: [fromLeft ? -10 : width + 10, at],
      to: [fromLeft ? far : width - far, (0.75 * b - 0.25) * height],
      when: 0.14 * c,
    };
  });

/** Everything bursts out of one place. */
export const burst = (count: number, width: number, height: number, at: readonly [number, number]): Throw[] =>
  Array.from({ length: count }, (_, index) => {
    const [a, b, c] = evenly(index);
    return { at, to: [width * a, (0.95 * b - 0.35) * height], when: 0.08 * c };
  });

// As wide as the widest phone is at this height: a narrower one shows the middle.
const [width, height] = [475, 844];

export const confettiPortrait: AnimationFile = {
  width,
  height,
  animations: { 'confetti shu 2': confetti(3.6, height, 13, poppers(46, width, height, 460)) },
};

export const confettiPortraitBig: AnimationFile = {
  width,
  height,
  animations: { 'confetti shu 2': confetti(3.6, height, 16, burst(46, width, height, [width / 2, 430])) },
};

export const confettiLandscape: AnimationFile = {
  width: 812,
  height: 375,
  animations: { confetti: confetti(3.2, 375, 11, poppers(46, 812, 375, 300)) },
};
