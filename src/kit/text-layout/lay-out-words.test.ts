import { expect, test } from 'vitest';
import { layOutWords, type MeasuredWord } from './lay-out-words';

interface Case {
  name: string;
  /** The lengths of the words. */
  words: number[];
  /** The indexes of the words that are joined to the word before them. */
  joined?: number[];
  /** The index of the word that is always shown. */
  gap?: number;
  options?: Partial<Parameters<typeof layOutWords>[1]>;
  /** The places of the words that are shown, and of an ellipsis after them, as "x,y". */
  places: string[];
  height: number;
}

const cases: Case[] = [
  { name: 'a text without words has no height', words: [], places: [], height: 0 },
  { name: 'words that just fit stay on one line', words: [40, 55], places: ['0,0', '45,0'], height: 26 },
  { name: 'a word that doesn’t fit goes to the next line', words: [40, 56], places: ['0,0', '0,30'], height: 56 },
  {
    name: 'an empty word takes only the space after it',
    words: [10, 0, 10],
    places: ['0,0', '15,0', '20,0'],
    height: 26,
  },
  {
    name: 'a first word wider than the box begins on the second line',
    words: [120, 10],
    places: ['0,30', '0,60'],
    height: 86,
  },
  {
    name: 'joined words go to the next line together',
    words: [60, 20, 20, 20],
    joined: [2, 3],
    places: ['0,0', '0,30', '25,30', '50,30'],
    height: 56,
  },
  {
    name: 'joined words are parted if no line can hold them all',
    words: [60, 30, 30, 30],
    joined: [1, 2, 3],
    places: ['0,0', '0,30', '35,30', '70,30'],
    height: 56,
  },
  {
    name: 'a text that just fits into the allowed lines has no ellipsis',
    words: [90, 90],
    options: { maxLine: 2 },
    places: ['0,0', '0,30'],
    height: 56,
  },
  {
    name: 'the ellipsis stands after the last word that fits, if there is room',
    words: [90, 60, 60],
    options: { maxLine: 2 },
    places: ['0,0', '0,30', '65,30'],
    height: 56,
  },
  {
    name: 'the ellipsis takes the place of the last word that fits, if there is no room after that',
    words: [90, 40, 45, 60],
    options: { maxLine: 2 },
    places: ['0,0', '0,30', '45,30'],
    height: 56,
  },
  {
    name: 'the ellipsis takes the place of a word that fills the last line',
    words: [60, 90, 60],
    options: { maxLine: 2 },
    places: ['0,0', '0,30'],
    height: 56,
  },
  {
    name: 'the ellipsis stands after a gap that fills the last line, not in its place',
    words: [60, 90, 60],
    gap: 1,
    options: { maxLine: 2 },
    places: ['0,0', '0,30', '95,30'],
    height: 56,
  },
  {
    name: 'centred lines have the same room on both sides',
    words: [40, 35, 50, 110],
    options: { align: 'center' },
    places: ['10,0', '55,0', '25,30', '-5,60'],
    height: 86,
  },
  {
    name: 'right-aligned lines reach the right edge',
    words: [40, 35, 50],
    options: { align: 'right' },
    places: ['20,0', '65,0', '50,30'],
    height: 56,
  },
];

test.each(cases.map((layout) => [layout.name, layout] as const))(
  '%s',
  (_, { words, joined = [], gap, options, places, height }) => {
    const layout = layOutWords(
      words.map(
        (length, index): MeasuredWord => ({
          length,
          height: 20,
          isJoined: joined.includes(index),
          isAlwaysShown: index === gap,
        }),
      ),
      { width: 100, ellipsis: { length: 12, height: 20 }, ...options },
    );
    expect(layout.words.map(({ x, y }) => `${x},${y}`)).toEqual(places);
    expect(layout.height).toBe(height);
  },
);

test('all lines are as high as the tallest word or ellipsis; a translation stands at the bottom of its line', () => {
  const ellipsis = { length: 12, height: 29 };
  const words = [
    { length: 90, height: 20 },
    { length: 30, height: 17, isAtLineBottom: true },
    { length: 30, height: 0 },
  ];
  const layout = layOutWords(words, { width: 100, ellipsis });
  expect(layout.lineHeight).toBe(29);
  expect(layout.words.map(({ y }) => y)).toEqual([0, 34 + 12, 34]);
  expect(layout.height).toBe(34 + 29 + 1);
});
