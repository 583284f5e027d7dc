import { expect, test } from 'vitest';
import { TransformerPageController } from './transformer-page-controller';

const middle = 1_000_000_000;

test.each([
  { order: {}, page: 3, item: 3 },
  { order: { reverse: true }, page: 19, item: 0 },
  { order: { loop: true }, page: middle, item: 0 },
  { order: { loop: true }, page: middle - 1, item: 19 },
  { order: { loop: true }, page: middle + 20, item: 0 },
  { order: { loop: true, reverse: true }, page: middle - 1, item: 0 },
])('of 20 items, $order, page $page holds item $item', ({ order, page, item }) => {
  const pages = new TransformerPageController({ itemCount: 20, ...order });
  expect(pages.getRenderIndexFromRealIndex(page)).toBe(item);
});

test.each([{}, { reverse: true }, { loop: true }, { loop: true, reverse: true }])('begins at item 7: %o', (order) => {
  const pages = new TransformerPageController({ initialPage: 7, itemCount: 20, ...order });
  expect(pages.getRenderIndexFromRealIndex(pages.initialPage)).toBe(7);
});
