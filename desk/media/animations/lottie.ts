import { readFileSync } from 'node:fs';
import type { Drawing } from '../art/paint';
import { outlinesOf } from './outline';
import { readSvg, type SvgNode } from './svg-node';
import { type Property, trackOf } from './track';

/** The drawings of an animation at a moment, in seconds. They are always the same; only how they are `put` changes. */
export type Motion = (t: number) => Drawing[];

export interface Animation {
  seconds: number;
  motion: Motion;
}

export interface AnimationFile {
  width: number;
  height: number;
  animations: Record<string, Animation>;
}

const framesPerSecond = 60;
const still = (k: number | number[]): Property => ({ a: 0, k });
const number = (node: SvgNode, name: string, otherwise = 0) => Number(node.attributes[name] ?? otherwise);

function colorOf(text: string): Property {
  const channels = [1, 3, 5].map((at) => Number.parseInt(text.slice(at, at + 2), 16) / 255);
  if (!/^#[\da-f]{6}$/i.test(text)) throw new Error(`Not a colour that an animation can have: ${text}`);
  return still(channels.map((channel) => Number(channel.toFixed(3))));
}

function geometryOf(node: SvgNode): object[] {
  switch (node.tag) {
    case 'path':
      return outlinesOf(node.attributes.d ?? '').map((k) => ({ ty: 'sh', ks: { a: 0, k } }));
    case 'circle':
    case 'ellipse': {
      const radius = number(node, 'r');
      const size = [2 * number(node, 'rx', radius), 2 * number(node, 'ry', radius)];
      return [{ ty: 'el', p: still([number(node, 'cx'), number(node, 'cy')]), s: still(size) }];
    }
    case 'rect': {
      const size = [number(node, 'width'), number(node, 'height')] as const;
      const middle = [number(node, 'x') + size[0] / 2, number(node, 'y') + size[1] / 2];
      return [{ ty: 'rc', p: still(middle), s: still([...size]), r: still(number(node, 'rx')) }];
    }
    default:
      throw new Error(`An animation can't show <${node.tag}>.`);
  }
}

function paintOf(node: SvgNode): object {
  const { fill = '#000000', stroke } = node.attributes;
  const opacity = still(100 * number(node, 'opacity', 1));
  if (fill !== 'none') return { ty: 'fl', c: colorOf(fill), o: opacity, r: 1 };
  return { ty: 'st', c: colorOf(stroke ?? ''), o: opacity, w: still(number(node, 'stroke-width')), lc: 2, lj: 2 };
}

/** Where a group is at each frame. */
function placesOf(groups: SvgNode[], shift: number) {
  const moments = groups.map(({ attributes: { transform = '', opacity = '1' } }) => {
    const [x = 0, y = 0, turn = 0, wide = 1, high = 1] = transform.match(/-?[\d.]+(?:e-?\d+)?/g)?.map(Number) ?? [];
    return { at: [x, y], turn: [turn], scale: [100 * wide, 100 * high], fade: [100 * Number(opacity)] };
  });
  const track = (name: 'at' | 'turn' | 'scale' | 'fade', tolerance: number) =>
    trackOf(
      moments.map((moment) => moment[name]),
      tolerance,
      shift,
    );
  return {
    p: track('at', 0.25),
    a: still([0, 0]),
    s: track('scale', 0.6),
    r: track('turn', 0.6),
    o: track('fade', 1.5),
  };
}

/** The same element at each frame as one shape. */
function shapeOf(moments: SvgNode[], shift: number): object {
  const [node] = moments;
  if (!node) throw new Error('A shape without a frame.');
  if (node.tag === 'g')
    return { ty: 'gr', it: [...shapesOf(moments, shift), { ty: 'tr', ...placesOf(moments, shift) }] };
  if (moments.some(({ attributes }) => JSON.stringify(attributes) !== JSON.stringify(node.attributes))) {
    throw new Error(`Only what is put somewhere can move: ${JSON.stringify(node)}`);
  }
  return {
    ty: 'gr',
    it: [...geometryOf(node), paintOf(node), { ty: 'tr', ...placesOf([{ ...node, attributes: {} }], shift) }],
  };
}

/** What lies in front comes first. */
function shapesOf(parents: SvgNode[], shift: number): object[] {
  const children = parents[0]?.children ?? [];
  return children
    .map((_, index) =>
      shapeOf(
        parents.map((parent) => parent.children[index]).filter((child) => child !== undefined),
        shift,
      ),
    )
    .reverse();
}

const isSeen = ({ attributes }: SvgNode) =>
  Number(attributes.opacity ?? 1) > 0 && !/scale\((0 |\S+ 0\))/.test(attributes.transform ?? '');

/** A layer for each drawing, there only while it is to be seen. */
function layersOf({ seconds, motion }: Animation, shift: number): object[] {
  const count = Math.round(seconds * framesPerSecond);
  const frames = Array.from({ length: count + 1 }, (_, frame) => readSvg(motion(frame / framesPerSecond).join('')));
  const drawings = frames[0] ?? [];
  return drawings.map((_, index) => {
    const moments = frames.map((frame) => frame[index]).filter((node) => node !== undefined);
    if (moments.length !== frames.length) throw new Error('Something comes or goes. Fade it instead.');
    const first = Math.max(0, moments.findIndex(isSeen) - 1);
    const last = Math.min(count, moments.findLastIndex(isSeen) + 1);
    const seen = moments.slice(first, last + 1);
    if (seen[0]?.tag !== 'g') throw new Error('Every drawing of an animation has to be put somewhere.');
    const layer = { ip: shift + first, op: shift + last, st: 0, ks: placesOf(seen, shift + first) };
    const [child] = seen[0].children;
    if (child?.tag !== 'image') return { ty: 4, ...layer, shapes: shapesOf(seen, shift + first) };
    const middle = still([number(child, 'width') / 2, number(child, 'height') / 2]);
    return { ty: 2, refId: child.attributes.href, ...layer, ks: { ...layer.ks, a: middle } };
  });
}

/** A picture of the client's own within an animation, around its middle. It has to be the only thing that is put. */
export const picture = (name: string, w: number, h: number): Drawing =>
  `<image href="${name}" width="${w}" height="${h}"/>`;

/** The pictures of an animation, which are stored in its own file. */
function assetsOf({ animations }: AnimationFile): object[] {
  const images = Object.values(animations).flatMap(({ motion }) =>
    readSvg(motion(0).join('')).flatMap(({ children }) => children),
  );
  return images
    .filter(({ tag }) => tag === 'image')
    .map((node) => {
      const id = node.attributes.href ?? '';
      const svg = readFileSync(new URL(`../../../assets/images/${id}.svg`, import.meta.url));
      const p = `data:image/svg+xml;base64,${svg.toString('base64')}`;
      return { id, w: number(node, 'width'), h: number(node, 'height'), u: '', p, e: 1 };
    });
}

/** One file with all its animations, one after the other. */
export function lottieOf(name: string, file: AnimationFile): object {
  const { width, height, animations } = file;
  const markers: { tm: number; cm: string; dr: number }[] = [];
  const layers: object[] = [];
  let now = 0;
  for (const [cm, animation] of Object.entries(animations)) {
    const dr = Math.round(animation.seconds * framesPerSecond);
    markers.push({ tm: now, cm, dr });
    layers.push(...layersOf(animation, now));
    now += dr;
  }
  return {
    v: '5.13.0',
    nm: name,
    fr: framesPerSecond,
    ip: 0,
    op: now,
    w: width,
    h: height,
    assets: assetsOf(file),
    markers,
    layers: layers.reverse().map((layer, index) => ({ ind: index + 1, ...layer })),
  };
}
