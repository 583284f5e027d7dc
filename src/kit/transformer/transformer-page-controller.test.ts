import { expect, test } from 'vitest';
import { TransformerPageController } from './transformer-page-controller';

const middle = 1_000_000_000;

test.each([
  ['each page holds the item of the same index', {}, 3, 3],
  ['the last page of a reversed pager holds the first item', { reverse: true }, 19, 0],
  ['the middle page of a looping pager holds the first item', { loop: true }, middle, 0],
  ['in a looping pager, the last item comes before the first', { loop: true }, middle - 1, 19],
  ['in a looping pager, the first item comes after the last', { loop: true }, middle + 20, 0],
  ['in a reversed looping pager, the last item comes after the first', { loop: true, reverse: true }, middle - 1, 0],
])('%s', (_, order, page, item) => {
  const pages = new TransformerPageController({ itemCount: 20, ...order });
  expect(pages.getRenderIndexFromRealIndex(page)).toBe(item);
});

test.each([
  ['a pager', {}],
  ['a reversed pager', { reverse: true }],
  ['a looping pager', { loop: true }],
  ['a reversed looping pager', { loop: true, reverse: true }],
])('%s begins with the item that initialPage names', (_, order) => {
  const pages = new TransformerPageController({ initialPage: 7, itemCount: 20, ...order });
  expect(pages.getRenderIndexFromRealIndex(pages.initialPage)).toBe(7);
});
