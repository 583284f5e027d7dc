import { circle, type Drawing, line, night, oval, path, put, white } from './paint';

export interface Look {
  /** How far the eyes are open, from 0 to 1. */
  open?: number;
  /** Where the eyes look: from -1, left or up, to 1, right or down. */
  at?: readonly [number, number];
}

/** Two big eyes around the origin, `r` high from their middle. */
export const eyes = (r: number, { open = 1, at: [x, y] = [0, 0] }: Look = {}): Drawing =>
  [-1.02, 1.02]
    .map((side) =>
      put(
        side * r,
        0,
        { scale: [1, Math.max(0.1, open)] },
        oval(0, 0, 0.77 * r, r, white),
        put(
          0.28 * r * x,
          0.42 * r * y,
          {},
          circle(0, 0.12 * r, 0.43 * r, night[5]),
          circle(0.16 * r, -0.06 * r, 0.15 * r, white),
        ),
      ),
    )
    .join('');

/** Eyes that are shut for joy. */
export const happyEyes = (r: number, color: string = white): Drawing =>
  line(
    [-1.02, 1.02].map((side) => `M${side * r - 0.62 * r} ${0.3 * r}q${0.62 * r} ${-0.95 * r} ${1.24 * r} 0`).join(''),
    color,
    0.36 * r,
  );

export const smile = (wide: number, color: string = white, thick = wide * 0.2): Drawing =>
  line(`M${-wide / 2} 0q${wide / 2} ${wide / 2} ${wide} 0`, color, thick);

/** A round-headed fellow who stands on the origin. */
export function friendBody(wide: number, high: number, color: string): Drawing {
  const r = wide / 2;
  const foot = 0.3 * r;
  const [head, round, soft] = [1.15 * r, 0.6 * r, 0.5 * r];
  const top = `M0 ${-high}c${round} 0 ${r} ${soft} ${r} ${head}`;
  const feet = `V${-foot}q0 ${foot} ${-foot} ${foot}H${foot - r}q${-foot} 0 ${-foot} ${-foot}`;
  return path(`${top}${feet}V${-high + head}c0 ${soft - head} ${r - round} ${-head} ${r} ${-head}z`, color);
}
