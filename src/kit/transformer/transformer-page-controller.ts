import { PageController } from '~/toolkit/scrolling/page-controller';

interface ItemOrder {
  itemCount: number;
  /** Whether the first item follows the last one, in both directions. */
  loop?: boolean | undefined;
  /** Whether the first page holds the last item. */
  reverse?: boolean | undefined;
}

/** The middle page of a loop, near which it begins. On both sides are so many pages that nobody reaches an end. */
const loopMiddle = 1_000_000_000;

/** Knows which page holds which item. The owner counts items (render index), the pager counts pages (real index). */
export class TransformerPageController extends PageController {
  private _itemOrder: ItemOrder;

  constructor({ initialPage = 0, ...order }: ItemOrder & { initialPage?: number | undefined }) {
    super(toRealIndex(initialPage, order));
    this._itemOrder = order;
  }

  set itemCount(itemCount: number) {
    this._itemOrder = { ...this._itemOrder, itemCount };
  }

  getRealIndexFromRenderIndex(index: number): number {
    return toRealIndex(index, this._itemOrder);
  }

  getRenderIndexFromRealIndex(index: number): number {
    const { itemCount, loop, reverse } = this._itemOrder;
    if (itemCount === 0) return 0;
    const item = loop ? (((index - loopMiddle) % itemCount) + itemCount) % itemCount : index;
    return reverse ? itemCount - 1 - item : item;
  }

  getRealItemCount(): number {
    const { itemCount, loop } = this._itemOrder;
    return loop && itemCount ? itemCount + 2 * loopMiddle : itemCount;
  }
}

function toRealIndex(index: number, { itemCount, loop, reverse }: ItemOrder): number {
  const item = reverse ? itemCount - 1 - index : index;
  return loop ? item + loopMiddle : item;
}
