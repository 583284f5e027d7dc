import { expect, test } from 'vitest';
import { TransformerPageController } from './transformer-page-controller';

const middle = 1_000_000_000;

test.each([
  [{}, 3, 3],
  [{ reverse: true }, 19, 0],
  [{ loop: true }, middle, 0],
  [{ loop: true }, middle - 1, 19],
  [{ loop: true }, middle + 20, 0],
  [{ loop: true, reverse: true }, middle - 1, 0],
])('of 20 items with %o, page %i holds item %i', (order, page, item) => {
  const pages = new TransformerPageController({ itemCount: 20, ...order });
  expect(pages.getRenderIndexFromRealIndex(page)).toBe(item);
});

test.each([{}, { reverse: true }, { loop: true }, { loop: true, reverse: true }])(
  'initialPage 7 begins at item 7 with %o',
  (order) => {
    const pages = new TransformerPageController({ initialPage: 7, itemCount: 20, ...order });
    expect(pages.getRenderIndexFromRealIndex(pages.initialPage)).toBe(7);
  },
);
