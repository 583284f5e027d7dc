import { createRef, type Key, type ReactElement, type ReactNode } from 'react';
import { frameTime, Timer } from '../clock';
import { afterBuild, run } from '../run';
import { StatefulWidget } from '../widget';
import { windowMetrics } from '../window';
import type { ScrollPosition } from './position';
import { KivoSpecialScrollable } from './scrollable';

export interface LazyListProps {
  itemBuilder(index: number): ReactNode;
  itemCount: number;
  /**
   * The key of an item, by which its row keeps its state when items before it come or go. With an `itemExtent` as well,
   * the list then also scrolls, so that the rows in sight don't move on the screen. At its beginning, it doesn't.
   */
  itemKey?: ((index: number) => Key | undefined) | undefined;
  /** The heights of the items where they are known beforehand, so that any place of the list can be jumped to. */
  itemExtent?: ((index: number) => number) | undefined;
  /** Whether more items will come in before the first one, which then doesn't count as the list's beginning. */
  hasPrevious?: boolean | undefined;
}

/**
 * Rows are built up to `fullOverscan` pixels above and below the window. The next ones are built once less than
 * `leastOverscan` pixels are left there: few large builds cost less than many small ones.
 */
const fullOverscan = 250;
const leastOverscan = 100;

/** A row's exact height. When a row above is removed, padding takes its place, and mustn't shift the rows below. */
const heightOf = (row: Element) => Number.parseFloat(getComputedStyle(row).height) || 0;

const rowKeyFor = (itemKey: Key | undefined) => `own ${itemKey}`;

/** Rows inside a vertical scroll view, of which only those near the window exist. */
export class LazyList extends StatefulWidget<LazyListProps> {
  private readonly _box = createRef<HTMLDivElement>();
  private readonly _rows = createRef<HTMLDivElement>();
  private _position: ScrollPosition | null = null;
  private _itemHeights: (number | undefined)[] = [];
  /** Where each item begins, as far as worked out. If an item changes its size, the offsets after it are dropped. */
  private _offsets = [0];
  /** The height of all items together, in part estimated. */
  private _totalHeight = 0;
  private _drawnHeight = 0;
  private _rowsByIndex = new Map<number, ReactElement>();
  private _firstItem = 0;
  /** The index after the last row that is built. */
  private _endItem = 0;
  private _itemCount = 0;
  private _hasCountChanged = false;
  private _listTop = 0;
  /** Whether `_listTop`, where the list begins in the scrolled content, counts as up to date. */
  private _isListTopKnown = false;
  /** The `maxScrollExtent` when `_listTop` was measured. Once it differs, `_listTop` may have changed, too. */
  private _measuredMaxExtent = 0;
  /** The height of an item that hasn't been measured yet: the average of the first rows. */
  private _estimatedItemHeight = 64;
  private _hasMeasuredRows = false;
  private _laidOutHeight = 0;
  /** Pixels above and below the window in which rows are built. A new list first builds only what the window shows. */
  private _overscan = 0;
  private readonly _overscanTimer = this.own(
    new Timer(frameTime, () => {
      this._overscan = fullOverscan;
      this._update();
    }),
  );
  private readonly _measureTimer = this.own(new Timer(frameTime, () => this._measureRows()));
  private readonly _buildTimer = this.own(new Timer(0, () => this._buildMissingRows()));

  private _itemHeight(index: number): number {
    return this._itemHeights[index] ?? this.props.itemExtent?.(index) ?? this._estimatedItemHeight;
  }

  private _offsetOf(index: number): number {
    const offsets = this._offsets;
    for (let i = offsets.length; i <= index; i++) offsets.push((offsets[i - 1] as number) + this._itemHeight(i - 1));
    return offsets[index] as number;
  }

  private _addUpHeights() {
    this._offsets = [0];
    this._totalHeight = this._offsetOf(this._itemCount);
  }

  private _setItemHeight(index: number, size: number) {
    this._totalHeight += size - this._itemHeight(index);
    this._itemHeights[index] = size;
    this._offsets.length = Math.min(this._offsets.length, index + 1);
  }

  override initState() {
    this._position = this.find(KivoSpecialScrollable)?.position ?? null;
    this._itemCount = this.props.itemCount;
    this._addUpHeights();
    if (this._position) this.own(this._position.subscribe(() => this._update()));
    if (!this._awaitsListTop) this._chooseRows();
  }

  override didUpdateWidget({ hasPrevious }: LazyListProps) {
    // With `itemExtent`, the list most likely still begins at the same place. That is checked only after the frame,
    // when measuring is cheap.
    if (this.props.itemExtent && this._isListTopKnown) this._measureTimer.start();
    else this._isListTopKnown = false;
    const offsetsToKeep = this._offsetsToKeep(hasPrevious);
    this._rowsByIndex.clear();
    const { itemCount } = this.props;
    this._hasCountChanged ||= itemCount !== this._itemCount;
    this._itemCount = itemCount;
    this._addUpHeights();
    this._keepInPlace(offsetsToKeep);
    this._chooseRows();
  }

  /** Where the rows in the window begin, by their keys, so that `_keepInPlace` can hold them there. */
  private _offsetsToKeep(hasPrevious = false): ReadonlyMap<string | null, number> {
    const { itemExtent, itemKey } = this.props;
    const isAtBeginning = !hasPrevious && (this._position?.pixels ?? 0) <= this._listTop;
    if (!itemExtent || !itemKey || isAtBeginning) return new Map();
    const { first, last } = this._itemsWithin(0);
    const rows = [...this._rowsByIndex].filter(([index]) => index >= first && index < last);
    return new Map(rows.map(([index, { key }]) => [key, this._offsetOf(index)]));
  }

  /** Scrolls by as much as the shown rows have moved, so that they stay in place. The row that moved least counts. */
  private _keepInPlace(offsetsToKeep: ReadonlyMap<string | null, number>) {
    if (!offsetsToKeep.size || !this._position) return;
    const shifts: number[] = [];
    for (let index = 0; index < this._itemCount; index++) {
      const oldOffset = offsetsToKeep.get(rowKeyFor(this.props.itemKey?.(index)));
      if (oldOffset !== undefined) shifts.push(this._offsetOf(index) - oldOffset);
    }
    const [shift = 0] = shifts.sort((a, b) => Math.abs(a) - Math.abs(b));
    this._position.correctTo(this._position.pixels + shift);
  }

  override didMount() {
    const observer = new ResizeObserver(() => run('frame', () => this._measureRows()));
    // Without `itemExtent`, each new row has to be measured. So the observer watches the box of the rows, which grows
    // with each row below: padding takes the place of rows that are removed above.
    observer.observe((this.props.itemExtent ? this._box : this._rows).current as HTMLDivElement, {
      box: 'border-box',
    });
    this.own(() => observer.disconnect());
    // Measures after the build, since the scrolling box around the list is mounted only after the list itself.
    afterBuild(() => this._measureRows());
    this._overscanTimer.start();
  }

  override didBuild() {
    // Measures only what can't wait, since measuring here holds up each frame of a scroll. Rows that come in below are
    // measured at the frame's end.
    const isFirstRowMeasured = this.props.itemExtent || this._itemHeights[this._firstItem] !== undefined;
    if (!this._isListTopKnown || !isFirstRowMeasured) this._measureRows();
    if (this._totalHeight === this._laidOutHeight || this._position?.isScrolling.value) return;
    this._laidOutHeight = this._totalHeight;
    this.find(KivoSpecialScrollable)?.layout();
  }

  /** Whether to wait with the rows until it is known where the list begins. Otherwise, many could be built in vain. */
  private get _awaitsListTop(): boolean {
    return Boolean(this.props.itemExtent) && !this._isListTopKnown;
  }

  private _update() {
    if (this._awaitsListTop) return;
    if (this.props.itemExtent && this._position?.maxScrollExtent !== this._measuredMaxExtent) {
      this._isListTopKnown = false;
      afterBuild(() => this._measureRows());
      return;
    }
    // Builds within this frame only if a row in sight is missing: a frame that moves the list has little time left.
    // Rows above and below the window are built right after it.
    if (this._lacksRows(0)) this._buildMissingRows();
    else if (this._lacksRows(leastOverscan) && !this._buildTimer.isActive) this._buildTimer.start();
  }

  private _buildMissingRows() {
    if (this._chooseRows()) this.setState();
  }

  /** Whether rows are missing in the window, or within `room` pixels above and below it. */
  private _lacksRows(room: number): boolean {
    const { first, last } = this._itemsWithin(room);
    return first < this._firstItem || last > this._endItem;
  }

  /** The items in the window, and in `room` pixels above and below it. `last` is the index after them. */
  private _itemsWithin(room: number) {
    const start = (this._position?.pixels ?? 0) - this._listTop - room;
    const end = start + (this._position?.viewportDimension || windowMetrics.value.height) + 2 * room;
    let first = Math.max(0, Math.min(this._firstItem, this._itemCount - 1));
    while (first > 0 && this._offsetOf(first) >= start) first--;
    while (first < this._itemCount - 1 && this._offsetOf(first + 1) < start) first++;
    let last = first;
    while (last < this._itemCount && this._offsetOf(last) < end) last++;
    return { first, last };
  }

  /** Chooses the rows to build, and tells whether they are others than before. */
  private _chooseRows(): boolean {
    const { first, last } = this._itemsWithin(this._overscan);
    if (first === this._firstItem && last === this._endItem) return false;
    this._firstItem = first;
    this._endItem = last;
    return true;
  }

  /**
   * Measures where the list begins and, without `itemExtent`, how high its rows are. If a row above the window has
   * another height than expected, the list scrolls by the difference, so that the rows in sight don't move. It doesn't
   * if items have been added or removed.
   */
  private _measureRows() {
    const position = this._position;
    const box = this._box.current;
    const rows = this._rows.current;
    const scrollable = this.find(KivoSpecialScrollable);
    if (!position || !box || !rows || !scrollable) return;
    const windowTop = scrollable.element.getBoundingClientRect().top;
    this._listTop = box.getBoundingClientRect().top - windowTop + position.pixels;
    this._isListTopKnown = true;
    this._measuredMaxExtent = position.maxScrollExtent;
    if (this.props.itemExtent) {
      this._update();
      return;
    }
    const sizes = [...rows.children].map(heightOf);
    const isFirstTime = !this._hasMeasuredRows && sizes.length > 0;
    if (isFirstTime) {
      this._hasMeasuredRows = true;
      this._estimatedItemHeight = Math.max(1, sizes.reduce((sum, size) => sum + size) / sizes.length);
      this._addUpHeights();
    }
    let offset = this._listTop + this._offsetOf(this._firstItem);
    let shift = 0;
    let hasChanged = isFirstTime;
    for (const [i, size] of sizes.entries()) {
      const index = this._firstItem + i;
      const expectedHeight = this._itemHeight(index);
      if (this._itemHeights[index] !== size) {
        hasChanged ||= size !== expectedHeight;
        this._setItemHeight(index, size);
        if (offset + expectedHeight <= position.pixels) shift += size - expectedHeight;
      }
      offset += expectedHeight;
    }
    const hasSameItemCount = !this._hasCountChanged;
    this._hasCountChanged = false;
    if (!hasChanged) return;
    if (shift && hasSameItemCount) position.correctTo(position.pixels + shift);
    // The list gets its new height with the next build. That can wait if the list is high enough to scroll to the end
    // of these rows, where more are built.
    const hasRoomBelow = this._endItem < this._itemCount && this._offsetOf(this._endItem) < this._drawnHeight;
    if (!isFirstTime && !shift && hasRoomBelow) {
      this._update();
      return;
    }
    this._chooseRows();
    this.setState();
  }

  /** The key of an item's row: the item's own, or its index where it has none or another row has the same. */
  private _keyOf(index: number): string {
    const itemKey = this.props.itemKey?.(index);
    const key = rowKeyFor(itemKey);
    const isTaken = itemKey === undefined || [...this._rowsByIndex.values()].some((row) => row.key === key);
    return isTaken ? `${index}` : key;
  }

  private _buildRow(index: number): ReactNode {
    let row = this._rowsByIndex.get(index);
    if (!row) {
      row = <div key={this._keyOf(index)}>{this.props.itemBuilder(index)}</div>;
      this._rowsByIndex.set(index, row);
    }
    return row;
  }

  override build() {
    this._drawnHeight = this._totalHeight;
    const rows: ReactNode[] = [];
    for (let index = this._firstItem; index < this._endItem; index++) rows.push(this._buildRow(index));
    for (const index of this._rowsByIndex.keys()) {
      if (index < this._firstItem || index >= this._endItem) this._rowsByIndex.delete(index);
    }
    return (
      <div ref={this._box} style={{ height: this._totalHeight, contain: 'layout' }}>
        {/* Padding replaces the rows above, so that those that stay needn't be laid out and painted anew. */}
        <div ref={this._rows} style={{ paddingTop: this._offsetOf(this._firstItem) }}>
          {rows}
        </div>
      </div>
    );
  }
}
