import { box, circle, type Drawing, ease, line, path, put, white } from '../art/paint';
import type { MovingPicture } from '../film';

const night = '#32374E';
const tile = '#393E56';
const border = '#4C5169';
const quiet = '#727892';
const right = '#26C689';
const font = 'PingFang SC, Noto Sans CJK SC, Noto Sans SC, sans-serif';

const mix = (from: string, to: string, part: number): string =>
  `#${[1, 3, 5]
    .map((at) => {
      const [a = 0, b = 0] = [from, to].map((color) => Number.parseInt(color.slice(at, at + 2), 16));
      return Math.round(a + (b - a) * part)
        .toString(16)
        .padStart(2, '0');
    })
    .join('')}`;

const words = (text: string, x: number, y: number, size: number, color: string, fade = 1): Drawing =>
  `<text x="${x}" y="${y}" font-family="${font}" font-size="${size}" font-weight="500" fill="${color}" opacity="${fade}" text-anchor="middle" dominant-baseline="central">${text}</text>`;

/** A hand whose finger points at the origin. */
const hand = (isDown: number): Drawing =>
  circle(0, 0, 9 + 9 * isDown, white, `opacity="${0.3 * isDown}"`) +
  put(
    2,
    2 + 5 * (1 - isDown),
    { scale: 1.18 - 0.1 * isDown },
    path(
      'M0-7q6 0 6 6v13l15 3.5q7 2 6 9l-2 11.5q-2 7.5-9 7.5H3q-4 0-7-3.5L-16 24q-2-3 1-6 3-2 6.5-.5L-6 20V-1q0-6 6-6z',
      white,
      `stroke="${night}" stroke-width="2.5" stroke-linejoin="round"`,
    ),
    line('M6 12v8m7.5-6v7m7-5v6', '#CBD0DC', 2),
  );

interface Stop {
  at: number;
  x: number;
  y: number;
}

/** Where a finger is that has to be at certain places at certain times. */
function along(t: number, stops: readonly Stop[]): [number, number] {
  const next = stops.findIndex(({ at }) => at > t);
  const [from, to] = next < 0 ? [stops.at(-1), stops.at(-1)] : [stops[Math.max(0, next - 1)], stops[next]];
  if (!from || !to) return [0, 0];
  const part = ease(t, from.at, Math.max(to.at, from.at + 0.001));
  return [from.x + (to.x - from.x) * part, from.y + (to.y - from.y) * part];
}

/** Lets a clip that repeats begin at the second `begin`, so that its cover already shows what to do. */
const around = (seconds: number, begin: number, draw: (t: number) => Drawing[]) => (t: number) =>
  draw((t + begin) % seconds);

const letters = ['g', 'a', 'p', 'o', 'l', 'p', 'm', 'e', 'r'];
/** The cells of "apple". */
const way = [1, 2, 5, 4, 7];

interface GridLayout {
  width: number;
  height: number;
  title: number | null;
  slots: number;
  top: number;
  cell: number;
  gap: number;
}

export const gridSeconds = 5.4;

function grid({ width, height, title, slots, top, cell, gap }: GridLayout): MovingPicture {
  const left = (width - 3 * cell - 2 * gap) / 2;
  const center = (index: number): [number, number] => [
    left + cell / 2 + (index % 3) * (cell + gap),
    top + cell / 2 + Math.floor(index / 3) * (cell + gap),
  ];
  const [begin, step] = [0.7, 0.42];
  const reached = way.map((_, index) => begin + step * index);
  const done = (reached.at(-1) ?? 0) + 0.15;
  const corner = { x: width - 26, y: top + 3 * cell + 2 * gap + 6 };
  const [startX, startY] = center(way[0] ?? 0);
  const stops: Stop[] = [
    { at: 0, ...corner },
    { at: begin - 0.1, x: startX, y: startY },
    ...way.map((index, order) => ({ at: reached[order] ?? 0, x: center(index)[0], y: center(index)[1] })),
    { at: done + 0.35, x: center(7)[0], y: center(7)[1] },
    { at: done + 0.95, ...corner },
  ];

  const draw = (t: number) => {
    const cleared = ease(t, gridSeconds - 0.5, gridSeconds - 0.25);
    const isDown = ease(t, begin - 0.12, begin) * (1 - ease(t, done + 0.1, done + 0.25));
    const finger = along(t, stops);
    const chosen = (order: number) =>
      order < 0 ? 0 : ease(t, (reached[order] ?? 0) - 0.12, reached[order] ?? 0) * (1 - cleared);
    const passed = way.filter((_, order) => t >= (reached[order] ?? 0)).map(center);
    const track = t < done && passed.length > 0 ? [...passed, finger] : passed;
    const isRight = ease(t, done, done + 0.12);
    const swell = 1 + 0.08 * Math.sin(Math.PI * ease(t, done, done + 0.36));
    return [
      box(0, 0, width, height, 0, night),
      title === null ? '' : words('请连线完成单词', width / 2, title, 14, quiet),
      ...way.map((cellIndex, order) => {
        const x = width / 2 + (order - 2) * 30;
        const color = mix(white, '#00C888', isRight);
        return (
          box(x - 12, slots + 17, 24, 2, 1, mix(quiet, color, chosen(order))) +
          put(x, slots, { scale: swell, fade: chosen(order) }, words(letters[cellIndex] ?? '', 0, 0, 26, color))
        );
      }),
      track.length > 1
        ? line(`M${track.map(([x, y]) => `${x} ${y}`).join('L')}`, quiet, 20, `opacity="${(1 - cleared).toFixed(2)}"`)
        : '',
      ...letters.map((letter, index) => {
        const [x, y] = center(index);
        const part = chosen(way.indexOf(index));
        const round = circle(0, 0, cell / 2 - 0.5, mix(night, white, part), `stroke="${mix(border, white, part)}"`);
        return put(
          x,
          y,
          { scale: 1 + 0.08 * Math.sin(Math.PI * part) },
          round,
          words(letter, 0, -1, 25, mix(white, night, part)),
        );
      }),
      put(
        finger[0],
        finger[1],
        { fade: 1 - ease(t, gridSeconds - 0.4, gridSeconds - 0.2) + ease(t, gridSeconds - 0.2, gridSeconds) },
        hand(isDown),
      ),
    ];
  };
  return { width, height, draw: around(gridSeconds, 1.75, draw) };
}

interface Tile {
  text: string;
  pair: number;
  x: number;
  y: number;
}

interface MatchLayout {
  width: number;
  height: number;
  title: number;
  tile: readonly [width: number, height: number];
  tiles: Tile[];
}

export const matchSeconds = 5.7;

function match({ width, height, title, tile: [wide, high], tiles }: MatchLayout): MovingPicture {
  // When a pair's word is tapped, and then its meaning, in seconds.
  const tapped = (pair: number, isWord: boolean) => 0.6 + 1.5 * pair + (isWord ? 0 : 0.65);
  const stops: Stop[] = [{ at: 0, x: width - 30, y: height - 110 }];
  for (const pair of [0, 1, 2]) {
    for (const [order, one] of tiles.filter((each) => each.pair === pair).entries()) {
      const at = tapped(pair, order === 0);
      const place = { x: one.x + 14, y: one.y + 12 };
      stops.push({ at: at - 0.1, ...place }, { at: at + 0.12, ...place });
    }
  }
  stops.push({ at: matchSeconds - 0.7, x: width - 30, y: height - 110 });

  const draw = (t: number) => {
    const isDown = Math.max(
      ...[0, 1, 2].flatMap((pair) =>
        [true, false].map((isWord) => Math.max(0, 1 - Math.abs(t - tapped(pair, isWord)) / 0.13)),
      ),
    );
    const back = ease(t, matchSeconds - 0.6, matchSeconds - 0.3);
    const finger = along(t, stops);
    return [
      box(0, 0, width, height, 0, night),
      words('请依次点击单词和对应的释义', width / 2, title, 14, quiet),
      ...tiles.map(({ text, pair, x, y }) => {
        const isWord = /\w/.test(text);
        const matched = tapped(pair, false);
        const selected = ease(t, tapped(pair, isWord), tapped(pair, isWord) + 0.1);
        const correct = ease(t, matched + 0.04, matched + 0.16);
        const swell = 1 + 0.06 * Math.sin(Math.PI * ease(t, matched, matched + 0.32));
        const gone = ease(t, matched + 0.5, matched + 0.62) * (1 - back);
        const isDim = isWord
          ? Math.max(
              ...[0, 1, 2].map((other) =>
                other === pair
                  ? 0
                  : ease(t, tapped(other, true), tapped(other, true) + 0.1) *
                    (1 - ease(t, tapped(other, false), tapped(other, false) + 0.1)),
              ),
            )
          : 0;
        const isOver = t > matched + 0.7;
        const fill = isOver ? tile : mix(mix(tile, white, selected), right, correct);
        const edge = isOver ? border : mix(mix(border, white, selected), right, correct);
        const ink = isOver ? white : mix(mix(white, night, selected), white, correct);
        return put(
          x,
          y,
          { scale: swell, fade: 1 - gone },
          box(-wide / 2, -high / 2, wide, high, 8, fill, `stroke="${edge}"`),
          words(text, 0, 0, isWord ? 17 : 16, ink, 1 - 0.88 * isDim),
        );
      }),
      put(finger[0], finger[1], {}, hand(isDown)),
    ];
  };
  return { width, height, draw: around(matchSeconds, 0.95, draw) };
}

const pairs = [
  ['apple', '苹果'],
  ['river', '河流'],
  ['cloud', '云朵'],
] as const;
/** The place of each pair's meaning: its row in portrait, its column in landscape. */
const meaningPlaces = [1, 0, 2];

export const gridPortrait = grid({ width: 300, height: 400, title: 30, slots: 68, top: 104, cell: 58, gap: 14 });
export const gridLandscape = grid({ width: 282, height: 316, title: null, slots: 26, top: 56, cell: 52, gap: 12 });

export const matchPortrait = match({
  width: 300,
  height: 400,
  title: 40,
  tile: [122, 62],
  tiles: pairs.flatMap(([word, meaning], pair) => [
    { text: word, pair, x: 81, y: 103 + 76 * pair },
    { text: meaning, pair, x: 219, y: 103 + 76 * (meaningPlaces[pair] ?? 0) },
  ]),
});

export const matchLandscape = match({
  width: 282,
  height: 316,
  title: 34,
  tile: [78, 64],
  tiles: pairs.flatMap(([word, meaning], pair) => [
    { text: word, pair, x: 53 + 88 * pair, y: 96 },
    { text: meaning, pair, x: 53 + 88 * (meaningPlaces[pair] ?? 0), y: 176 },
  ]),
});
