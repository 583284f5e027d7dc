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
import type { Animation } from './lottie';
import { readSvg, type SvgNode } from './svg-node';

const colors = [amber[3], green[3], coral[3], white, violet[2], amber[2]];

const chances = scatter(200, 29);

/** Numbers from 0 to 1 that lie evenly, though in no order that the eye would find. */
function evenly(index: number): [number, number, number] {
  const { a = 0, b = 0, c = 0 } = chances[100 + index] ?? {};
  return [(index * 0.7549 + 0.16 * a) % 1, (index * 0.5698 + 0.2 * b) % 1, c];
}

/** How a piece is thrown: at the second `when`, from `at` to `to`, where the air stops it. From there it sails down. */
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
      const look = {
        turn: 360 * a + (b - 0.5) * 420 * t,
        scale: [1, 0.56 + 0.44 * Math.cos(2 * Math.PI * (c + t * (0.8 + 0.7 * b)))] as const,
        fade: isThere ? 1 - ease(time, seconds - 0.6 - 0.4 * a, seconds - 0.4 * a) : 0,
      };
      return put(x, y, look, piece(size * (0.75 + 0.5 * b), index));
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

interface ConfettiFile {
  width: number;
  height: number;
  animation: Animation;
}

// As wide as the widest phone is at this height: a narrower one shows the middle.
const [width, height] = [475, 844];

export const confettiFiles: Record<string, ConfettiFile> = {
  portrait: { width, height, animation: confetti(3.6, height, 13, poppers(46, width, height, 460)) },
  ring: { width, height, animation: confetti(3.6, height, 16, burst(46, width, height, [width / 2, 430])) },
  landscape: { width: 812, height: 375, animation: confetti(3.2, 375, 11, poppers(46, 812, 375, 300)) },
};

const short = (text: string) => text.replace(/\d+\.\d+/g, (number) => Number(number).toFixed(1));

/** The outline of a piece, and its colour. What has a thickness is drawn as a line. */
function lookOf({ tag, attributes }: SvgNode): object {
  const { d, fill, stroke, ...rest } = attributes;
  if (d) return { path: short(d), color: stroke, thick: Number(short(rest['stroke-width'] ?? '')) };
  const [r = 0, rx = 0, w = 0, h = 0] = ['r', 'rx', 'width', 'height'].map((name) => Number(rest[name] ?? 0));
  const disc = `M${-r} 0a${r} ${r} 0 1 1 ${2 * r} 0a${r} ${r} 0 1 1 ${-2 * r} 0`;
  const corner = (x: number, y: number, endX: number, endY: number) => `q${x} ${y} ${endX} ${endY}`;
  const sheet =
    `M${rx - w / 2} ${-h / 2}h${w - 2 * rx}${corner(rx, 0, rx, rx)}v${h - 2 * rx}${corner(0, rx, -rx, rx)}` +
    `h${2 * rx - w}${corner(-rx, 0, -rx, -rx)}v${2 * rx - h}${corner(0, -rx, rx, -rx)}`;
  return { path: short(tag === 'circle' ? disc : sheet), color: fill };
}

/** The client moves each piece straight from place to place. At this many a second, its way looks round. */
const placesPerSecond = 15;

/** What each piece looks like, and where it is from moment to moment. */
export function piecesOf({ width, height, animation: { seconds, motion } }: ConfettiFile): object {
  const moments = Array.from({ length: seconds * placesPerSecond + 1 }, (_, index) =>
    readSvg(motion(index / placesPerSecond).join('')),
  );
  const pieces = moments[0]?.map(({ children }, index) => ({
    ...lookOf(children[0] as SvgNode),
    places: moments.map((pieces) => {
      const { transform = '', opacity = '1' } = pieces[index]?.attributes ?? {};
      const [x = 0, y = 0, turn = 0, , high = 1] = transform.match(/-?[\d.]+(?:e-?\d+)?/g)?.map(Number) ?? [];
      return [x, y, turn, high, Number(opacity)].map((value, index) => Number(value.toFixed(index < 3 ? 1 : 2)));
    }),
  }));
  return { width, height, seconds, pieces };
}
