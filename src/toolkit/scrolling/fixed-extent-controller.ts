import { type Curve, Curves, clamp } from '../animation/curves';
import { ScrollController } from './controller';

/** Turns a `ListWheelScrollView` to an item, and tells which one is in the middle. */
export class FixedExtentScrollController extends ScrollController {
  /** An item's height in pixels. The wheel sets it. */
  itemExtent = 0;
  private _targetItem = 0;

  constructor(readonly initialItem = 0) {
    super();
  }

  /** The item in the middle, also while the wheel turns. */
  get selectedItem(): number {
    if (!this.hasClients || !this.position.viewportDimension) return this.initialItem;
    const { pixels, minScrollExtent, maxScrollExtent } = this.position;
    return Math.round(clamp(pixels, minScrollExtent, maxScrollExtent) / this.itemExtent);
  }

  jumpToItem(item: number): void {
    this.jumpTo(item * this.itemExtent);
  }

  animateToItem(item: number, milliseconds = 300, curve: Curve = Curves.ease): Promise<boolean> {
    return this.animateTo(item * this.itemExtent, milliseconds, curve);
  }

  /**
   * Turns the wheel by some items. While it still turns from an earlier call, they count from the item where that ends.
   */
  turnBy(items: number): void {
    const { activity, minScrollExtent, maxScrollExtent } = this.position;
    const from = activity === 'driven' ? this._targetItem : this.selectedItem;
    this._targetItem = clamp(from + items, minScrollExtent / this.itemExtent, maxScrollExtent / this.itemExtent);
    void this.animateToItem(this._targetItem, 150);
  }
}
