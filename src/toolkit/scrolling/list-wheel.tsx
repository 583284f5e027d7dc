import type { KeyboardEvent, PointerEvent, ReactNode } from 'react';
import { clamp } from '../animation/curves';
import { StatefulWidget } from '../widget';
import { FixedExtentScrollController } from './fixed-extent-controller';
import { ScrollUpdateNotification } from './notifications';
import { ambientScrollPhysics, FixedExtentScrollPhysics, type ScrollPhysics } from './physics';
import type { ScrollPosition } from './position';
import { KivoSpecialScrollable } from './scrollable';
import styles from './scrolling.module.css';

export interface ListWheelProps {
  children: ReactNode[];
  itemExtent: number;
  controller?: FixedExtentScrollController | undefined;
  /** After the last item comes the first again. */
  looping?: boolean | undefined;
  /** The cylinder's diameter, as a multiple of the wheel's height. */
  diameterRatio?: number | undefined;
  perspective?: number | undefined;
  /** How far the cylinder's middle lies to the right of the viewer, as a share of the wheel's width. */
  offAxisFraction?: number | undefined;
  /** The factor by which the item in the middle is enlarged. */
  magnification?: number | undefined;
  /** Told of each item that comes to the middle, also while the wheel still turns. */
  onSelectedItemChanged?: ((item: number) => void) | undefined;
  className?: string | undefined;
  'aria-label'?: string | undefined;
}

/** Items on a cylinder that the finger turns, and that rests with one of them in the middle. */
export class ListWheelScrollView extends StatefulWidget<ListWheelProps> {
  private readonly _ownController = new FixedExtentScrollController();
  private readonly _items = new Map<number, HTMLDivElement>();
  private _physics!: ScrollPhysics;
  private _itemExtent = 0;
  private _selectedItem = 0;
  private _reportedItem = 0;
  /** How many items can be in sight on either side of the middle. */
  private _reach = 0;
  private _wheelRemainder = 0;

  get controller(): FixedExtentScrollController {
    return this.props.controller ?? this._ownController;
  }

  private get _childCount(): number {
    return this.props.children.length;
  }

  /** The index of the child at a place of the wheel. If the wheel is looping, its places go on without an end. */
  private _childIndexAt(item: number): number {
    return this.props.looping ? ((item % this._childCount) + this._childCount) % this._childCount : item;
  }

  override initState() {
    this._selectedItem = this._reportedItem = this.controller.initialItem;
    this._physics = new FixedExtentScrollPhysics(ambientScrollPhysics(), this.props.itemExtent);
  }

  override didUpdateWidget(old: ListWheelProps) {
    if (old.itemExtent === this.props.itemExtent) return;
    this._physics = new FixedExtentScrollPhysics(ambientScrollPhysics(), this.props.itemExtent);
  }

  override didMount() {
    this._setValueText();
  }

  override didBuild() {
    this._placeItems();
    this._setValueText();
  }

  /** The item in the middle stays there when the items change their size. */
  private readonly _measure = (viewport: number, position: ScrollPosition) => {
    const { itemExtent, looping } = this.props;
    const reach = Math.ceil((viewport / itemExtent + 1) / 2);
    if (reach !== this._reach) {
      this.setState(() => {
        this._reach = reach;
      });
    }
    this.controller.itemExtent = itemExtent;
    if (itemExtent !== this._itemExtent) {
      this._itemExtent = itemExtent;
      position.correctTo(this._selectedItem * itemExtent);
    }
    if (looping && this._childCount) return { min: -Infinity, max: Infinity };
    return { min: 0, max: Math.max(0, this._childCount - 1) * itemExtent };
  };

  private readonly _paint = () => {
    const selected = this.controller.selectedItem;
    if (selected !== this._selectedItem) {
      this.setState(() => {
        this._selectedItem = selected;
      });
    }
    this._placeItems();
  };

  private _placeItems() {
    const { pixels, viewportDimension: height } = this.controller.position;
    const { itemExtent, diameterRatio = 2, perspective = 0.003, magnification = 1 } = this.props;
    const radius = (height * diameterRatio) / 2;
    const edgeAngle = Math.asin(1 / Math.max(1, diameterRatio));
    for (const [item, element] of this._items) {
      const distance = item * itemExtent - pixels;
      const scale = 1 + (magnification - 1) * Math.max(0, 1 - Math.abs(distance) / itemExtent);
      const rotation = `translateZ(${-radius}px) rotateX(${(-distance / height) * 2 * edgeAngle}rad) translateZ(${radius}px)`;
      element.style.transform = `perspective(${1 / perspective}px) ${rotation} scale(${scale})`;
      element.style.visibility = Math.abs(distance) < (height + itemExtent) / 2 ? '' : 'hidden';
    }
  }

  /** Gives screen readers the text of the item in the middle. */
  private _setValueText() {
    const item = this._items.get(this._selectedItem);
    item?.closest('[role=slider]')?.setAttribute('aria-valuetext', item.textContent);
  }

  override onNotification(notification: object): undefined {
    if (!(notification instanceof ScrollUpdateNotification) || notification.depth > 0) return;
    const item = this.controller.selectedItem;
    if (item === this._reportedItem) return;
    this._reportedItem = item;
    this.props.onSelectedItemChanged?.(this._childIndexAt(item));
  }

  /** Turns by at most one item for each event, however many pixels a notch of a mouse's wheel sends. */
  private readonly _onWheel = (delta: number): boolean => {
    const { itemExtent } = this.props;
    this._wheelRemainder += clamp(delta, -itemExtent, itemExtent);
    const items = Math.trunc(this._wheelRemainder / itemExtent);
    this._wheelRemainder -= items * itemExtent;
    if (items) this.controller.turnBy(items);
    return true;
  };

  private readonly _onKeyDown = (event: KeyboardEvent) => {
    const child = this._childIndexAt(this._selectedItem);
    const itemsByKey: Record<string, number> = {
      ArrowDown: 1,
      ArrowRight: 1,
      ArrowUp: -1,
      ArrowLeft: -1,
      PageDown: this._reach,
      PageUp: -this._reach,
      Home: -child,
      End: this._childCount - 1 - child,
    };
    const items = itemsByKey[event.key];
    if (items === undefined || !this._childCount) return;
    event.preventDefault();
    this.controller.turnBy(items);
  };

  /** A click focuses the wheel, for the arrow keys. A touch doesn't, or it would close the phone's keyboard. */
  private readonly _onPointerDown = (event: PointerEvent<HTMLElement>) => {
    if (event.pointerType === 'mouse') event.currentTarget.focus({ preventScroll: true });
  };

  private readonly _refOf = (item: number) => (element: HTMLDivElement | null) => {
    if (!element) return;
    this._items.set(item, element);
    return () => {
      this._items.delete(item);
    };
  };

  private _buildItems(): ReactNode[] {
    const { children, itemExtent, offAxisFraction = 0 } = this.props;
    const first = this._selectedItem - this._reach;
    const last = this._selectedItem + this._reach;
    const items: ReactNode[] = [];
    for (let item = first; item <= last; item++) {
      const child = children[this._childIndexAt(item)];
      if (child === undefined) continue;
      const style = {
        height: itemExtent,
        marginTop: -itemExtent / 2,
        transformOrigin: `${(0.5 - offAxisFraction) * 100}% 50%`,
      };
      items.push(
        <div key={item} ref={this._refOf(item)} className={styles.wheelItem} style={style}>
          {child}
        </div>,
      );
    }
    return items;
  }

  override build() {
    return (
      <div
        className={[styles.wheel, this.props.className].join(' ')}
        role="slider"
        tabIndex={0}
        aria-label={this.props['aria-label']}
        aria-valuemin={0}
        aria-valuemax={Math.max(0, this._childCount - 1)}
        aria-valuenow={this._childIndexAt(this._selectedItem)}
        onKeyDown={this._onKeyDown}
        onPointerDown={this._onPointerDown}
      >
        <KivoSpecialScrollable
          axis="vertical"
          controller={this.controller}
          physics={this._physics}
          measure={this._measure}
          paint={this._paint}
          onWheel={this._onWheel}
          onKey={this._onWheel}
        >
          {this._buildItems()}
        </KivoSpecialScrollable>
      </div>
    );
  }
}
