import { expect, test } from 'vitest';
import { nextBatch, type RecommendEntity } from './recommend-entity';

const guesses = (count: number): RecommendEntity[] =>
  Array.from({ length: count }, (_, position) => ({ position, recommendText: `word ${position}` }));

test.each<[title: string, count: number, searched: number[], batches: number[][]]>([
  ['without recommended searches, the first batch is empty', 0, [], [[]]],
  ['4 recommended searches come in one batch, and the next batch is empty', 4, [], [[0, 1, 2, 3], []]],
  [
    'after the last of 7 recommended searches, the first ones come again',
    7,
    [],
    [[0, 1, 2, 3, 4, 5], [6], [0, 1, 2, 3, 4, 5]],
  ],
  [
    'the last batch of 20 recommended searches is filled up with the first ones',
    20,
    [],
    [
      [0, 1, 2, 3, 4, 5],
      [6, 7, 8, 9, 10, 11],
      [12, 13, 14, 15, 16, 17],
      [18, 19, 0, 1, 2, 3],
    ],
  ],
  ['what the learner has searched for lately isn’t recommended', 9, [1, 8], [[0, 2, 3, 4, 5, 6], [7]]],
])('%s', (_, count, searched, batches) => {
  const all = guesses(count);
  const texts = searched.map((position) => `word ${position}`);
  let shown: RecommendEntity[] = [];
  for (const batch of batches) {
    shown = nextBatch(all, shown, texts);
    expect(shown.map(({ position }) => position)).toEqual(batch);
  }
});

test('a search that the service recommends twice is offered once', () => {
  const [first, second] = guesses(2) as [RecommendEntity, RecommendEntity];
  expect(nextBatch([first, { ...first, position: 1 }, { ...second, position: 2 }], [], [])).toHaveLength(2);
});
