import { type Curve, Curves, clamp } from '../animation/curves';
import { ScrollController } from './controller';

/** Moves a wheel by its items. */
export class FixedExtentScrollController extends ScrollController {
  /** Set by the wheel. */
  itemExtent = 0;
  private _target = 0;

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

  /** Turns by some items, counted from where the wheel is already going. */
  turnBy(items: number): void {
    const { activity, minScrollExtent, maxScrollExtent } = this.position;
    const from = activity === 'driven' ? this._target : this.selectedItem;
    this._target = clamp(from + items, minScrollExtent / this.itemExtent, maxScrollExtent / this.itemExtent);
    void this.animateToItem(this._target, 150);
  }
}
