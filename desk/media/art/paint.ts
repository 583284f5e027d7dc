/** A piece of SVG text. What is drawn later lies in front. */
export type Drawing = string;

/** The size of a word's picture and clip. */
export const width = 640;
export const height = 360;

/** Colours in steps, from light to dark. `violet[3]`, `green[3]`, `coral[3]` and `night[5]` are the client's own. */
export const violet = ['', '#F1EEFF', '#CFC4FF', '#7659FF', '#5638D6', '#38249A'] as const;
export const night = ['', '#EDEFF8', '#BFC5DC', '#7A82A6', '#4A5070', '#32374E', '#23273B'] as const;
export const green = ['', '#D9F7EC', '#7CE3C2', '#00C888', '#00A06E', '#00704F'] as const;
export const coral = ['', '#FFE3E5', '#FFA9B1', '#F55B6B', '#CF4052', '#97293A'] as const;
export const amber = ['', '#FFF3D9', '#FFDC93', '#FFBA3B', '#EC9413', '#B5690A'] as const;
export const white = '#FFFFFF';
export const cream = '#FFF9F0';
export const wood = ['', '#E9C4A0', '#C78F62', '#96623F', '#6B442D'] as const;

/** The glow around a lamp or a fire in the dark. */
export const lamplight = '#FF9E6B';

/** Colours of hair. */
export const brown = '#6B442D';
export const grey = '#D8DAE6';

export const path = (d: string, fill: string, more = ''): Drawing => `<path d="${d}" fill="${fill}" ${more}/>`;
export const line = (d: string, color: string, thick: number, more = ''): Drawing =>
  `<path d="${d}" fill="none" stroke="${color}" stroke-width="${thick}" stroke-linecap="round" stroke-linejoin="round" ${more}/>`;
export const circle = (x: number, y: number, r: number, fill: string, more = ''): Drawing =>
  `<circle cx="${x}" cy="${y}" r="${r}" fill="${fill}" ${more}/>`;
export const oval = (x: number, y: number, rx: number, ry: number, fill: string, more = ''): Drawing =>
  `<ellipse cx="${x}" cy="${y}" rx="${rx}" ry="${ry}" fill="${fill}" ${more}/>`;
/** A box from its top left corner. */
export const box = (x: number, y: number, w: number, h: number, round: number, fill: string, more = ''): Drawing =>
  `<rect x="${x}" y="${y}" width="${w}" height="${h}" rx="${round}" fill="${fill}" ${more}/>`;

interface Look {
  /** One number, or one for the width and one for the height. */
  scale?: number | readonly [number, number];
  turn?: number;
  flip?: boolean;
  fade?: number;
}

/** Puts drawings, made around their own origin, at a place in the picture. */
export function put(x: number, y: number, look: Look, ...drawings: Drawing[]): Drawing {
  const { scale = 1, turn = 0, flip = false, fade = 1 } = look;
  const [wide, high] = typeof scale === 'number' ? [scale, scale] : scale;
  const transform = `translate(${x.toFixed(2)} ${y.toFixed(2)}) rotate(${turn.toFixed(2)}) scale(${flip ? -wide : wide} ${high})`;
  return `<g transform="${transform}"${fade < 1 ? ` opacity="${Math.max(0, fade).toFixed(3)}"` : ''}>${drawings.join('')}</g>`;
}

let clips = 0;

/** Shows only what lies within a shape. */
export function within(shape: Drawing, ...drawings: Drawing[]): Drawing {
  const id = `within${clips++}`;
  return `<clipPath id="${id}">${shape}</clipPath><g clip-path="url(#${id})">${drawings.join('')}</g>`;
}

/** Something that goes to and fro. */
export const swing = (t: number, period: number, amount: number, shift = 0): number =>
  amount * Math.sin(2 * Math.PI * (t / period + shift));

/** From 0 to 1, softly, between two moments. */
export function ease(t: number, from: number, to: number): number {
  const part = Math.min(1, Math.max(0, (t - from) / (to - from)));
  return part * part * (3 - 2 * part);
}

/** From 0 to 1 as a spring does it: past its end and back, once in `period` seconds, each time by less. */
export function spring(t: number, from: number, period = 0.5, bounce = 0.3): number {
  if (t <= from) return 0;
  const angle = (2 * Math.PI * (t - from)) / period;
  const drag = -Math.log(bounce) / Math.PI;
  return 1 - Math.exp(-drag * angle) * (Math.cos(angle) + drag * Math.sin(angle));
}

/** Numbers that look random, but are the same in every run, so that a picture made anew is the same picture. */
export function scatter(count: number, seed = 1): { a: number; b: number; c: number }[] {
  let state = seed * 7919 + 17;
  const next = () => {
    state = (state * 48271) % 2147483647;
    return state / 2147483647;
  };
  return Array.from({ length: count }, () => ({ a: next(), b: next(), c: next() }));
}

/**
 * A word's picture at a moment, in seconds. `lines` are the moments at which the lines of its clip begin, so that what
 * is told and what is seen happen together; a word without a clip has a still picture.
 */
export type Scene = (t: number, lines: readonly number[]) => Drawing[];
