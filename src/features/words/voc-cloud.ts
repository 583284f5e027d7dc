import { textWidth } from '~/toolkit/text/measure';

const defaultWords =
  'learn inflate kinetic explorer always mindful catch time xerox entertain miss uphill tech rate extinguish coffee internet start pragmatic comedy economic proton profit market system subtract obsess progress prime creative'.split(
    ' ',
  );
const defaultTags = [
  '#动物萌宠',
  '#科技与科学',
  '#人际交流',
  '#日常生活',
  '#休闲娱乐',
  '#饮食文化',
  '#运动健康',
  '#职场攻略',
  '#地道表达',
];

const wordCount = 16;
const tagCount = 3;
const rowHeight = 46;
/** The least distance between two labels of a row, in pixels. When labels drift, it can shrink by up to 10. */
const labelGap = 18;
/** For each row, the pixels between its outer labels and the edges of the screen. */
const rowInsets = [108, 58, 38, 18, 38, 58, 90];
const colors = ['50 55 78', 'var(--accent-dark-rgb)'];

export interface CloudLabel {
  text: string;
  x: number;
  y: number;
  fontSize: number;
  color: string;
}

const randomUpTo = (most: number) => Math.floor(Math.random() * (most + 1));

function shuffled<T>(items: readonly T[]): T[] {
  const left = [...items];
  return items.map(() => left.splice(randomUpTo(left.length - 1), 1)[0] as T);
}

/** Seven rows of three texts, some of them empty. If the service has sent too few, default ones are added. */
export function cloudRows(texts: readonly string[]): string[][] {
  let words = texts.filter((text) => !text.startsWith('#'));
  let tags = texts.filter((text) => text.startsWith('#'));
  if (words.length < wordCount) words = [...words, ...defaultWords];
  if (tags.length < tagCount) tags = [...tags, ...defaultTags];
  const [tag0 = '', tag1 = '', tag2 = ''] = shuffled(tags);
  const w = shuffled(words)
    .slice(0, wordCount)
    .sort((a, b) => a.length - b.length);
  const word = (index: number) => w[index] ?? '';
  return [
    ['', word(15), ''],
    shuffled([word(0), word(14), tag0]),
    shuffled([word(1), word(13), tag1]),
    [word(2), word(3), word(12)],
    shuffled([word(11), word(4), tag2]),
    [word(5), word(10), word(6)],
    [word(7), '', word(9)],
  ];
}

function fontSizeOf(row: number): number {
  return [20, 20 + randomUpTo(3), 22 + randomUpTo(3), 30 + randomUpTo(6)][row % 4] as number;
}

/** The labels of a cloud, each at the place from which it drifts and to which it returns. */
export function layOutCloud(rows: readonly string[][], width: number): CloudLabel[] {
  return rows.flatMap((texts, row) => {
    const inset = rowInsets[row] ?? 0;
    const wantedLabels = texts.map((text) => {
      const fontSize = fontSizeOf(row);
      const opacity = (20 * (row % 4) + 20 * (1 + randomUpTo(1))) / 100;
      const color = `rgb(${colors[randomUpTo(1)]} / ${opacity})`;
      return { text, fontSize, color, size: textWidth(text, { fontSize, fontWeight: 600 }) };
    });
    // Long words shrink on a narrow screen, so that none covers another.
    const room = width - 2 * inset - 2 * labelGap;
    const scale = Math.min(1, room / wantedLabels.reduce((sum, { size }) => sum + size, 0));
    const labels = wantedLabels.map((label) => ({
      ...label,
      fontSize: label.fontSize * scale,
      size: label.size * scale,
    }));
    const [left, middle, right] = labels as [(typeof labels)[0], (typeof labels)[0], (typeof labels)[0]];
    const isInnerRow = row > 0 && row < 6;
    const gapStart = isInnerRow ? inset + left.size : 0;
    const gapEnd = isInnerRow ? width - inset - right.size : width;
    const places = [inset, (gapStart + gapEnd - middle.size) / 2, width - inset - right.size];
    return labels.map(({ size: _size, ...label }, column) => ({
      ...label,
      x: places[column] ?? 0,
      y: rowHeight * row + Math.max(0, 40 - label.fontSize),
    }));
  });
}

/** How far a label drifts next: two to five pixels to one side, and two to five up or down. */
export function driftTarget(): { x: number; y: number } {
  const offset = () => (2 + randomUpTo(3)) * (randomUpTo(1) ? 1 : -1);
  return { x: offset(), y: offset() };
}
