import { createRef, type ReactNode } from 'react';
import { clamp } from '../animation/curves';
import { KivoGestureDetector } from '../gestures/gesture-detector';
import { StatefulWidget } from '../widget';
import { wholePixels } from '../window';
import type { ScrollDrag, ScrollPosition } from './position';
import { KivoSpecialScrollable, scrollBy } from './scrollable';
import styles from './scrolling.module.css';
import { wheelStep } from './wheel';

export interface NestedScrollViewProps {
  /** Lies above the tabs. It scrolls out of sight and back together with the beginning of the list. */
  header: ReactNode;
  headerHeight: number;
  /** Lies below the header, and stays at the top when the header is out of sight. */
  pinned: ReactNode;
  pinnedHeight: number;
  activeIndex: number;
  /** The pager of the tabs. Each tab with a list is in a `NestedTab`. */
  children: ReactNode;
}

const glideMilliseconds = 200;

/**
 * A header over tabs with lists. A swipe scrolls the header away first, and then the list. Each list keeps its own
 * place, so the header goes away when a tab opens whose list is scrolled down. On a tab without a list, a swipe moves
 * only the header.
 *
 * The content of each list has to be in a `NestedInset`, which needs the list's height: if the list doesn't fill the
 * whole view, it has to be in a box with `container-type: size`. What else a tab shows has to begin at
 * `var(--nested-top)`, the lower edge of `pinned`.
 */
export class NestedScrollView extends StatefulWidget<NestedScrollViewProps> {
  private readonly _box = createRef<HTMLDivElement>();
  private readonly _positions = new Map<number, ScrollPosition>();
  /** How many pixels of the header have scrolled out of sight. */
  private _hiddenHeaderHeight = 0;
  /** For a finger outside the list, as on the header: `_hold` stops the list, and `_drag` scrolls it. */
  private _hold: { cancel(): void } | undefined;
  private _drag: ScrollDrag | undefined;

  get topHeight(): number {
    return this.props.headerHeight + this.props.pinnedHeight;
  }

  private get _activePosition(): ScrollPosition | undefined {
    return this._positions.get(this.props.activeIndex);
  }

  /** Lets the list of a tab move the header, and the header move the list. Returns a function that ends this. */
  register(index: number, position: ScrollPosition): () => void {
    this._positions.set(index, position);
    const unsubscribe = position.subscribe(() => {
      if (index === this.props.activeIndex) this._hideHeader(position.pixels);
    });
    this._alignWithHeader(position);
    return () => {
      unsubscribe();
      if (this._positions.get(index) === position) this._positions.delete(index);
    };
  }

  override didMount() {
    this._paint();
  }

  override didUpdateWidget(old: NestedScrollViewProps) {
    const position = this._activePosition;
    if (old.activeIndex !== this.props.activeIndex && position) this._hideHeader(position.pixels, glideMilliseconds);
  }

  private _hideHeader(wanted: number, milliseconds = 0) {
    const hiddenHeight = clamp(wanted, 0, this.props.headerHeight);
    if (hiddenHeight === this._hiddenHeaderHeight) return;
    this._hiddenHeaderHeight = hiddenHeight;
    this._paint(milliseconds);
    for (const position of this._positions.values())
      if (position !== this._activePosition) this._alignWithHeader(position, milliseconds);
  }

  private _scrollBy(distance: number) {
    if (this._activePosition) scrollBy(this._activePosition, distance);
    else this._hideHeader(this._hiddenHeaderHeight + distance);
  }

  /** Lets a list that is at its beginning start directly below the header, however much of the header shows. */
  private _alignWithHeader(position: ScrollPosition, milliseconds = 0) {
    if (position.pixels <= this.props.headerHeight) void position.animateTo(this._hiddenHeaderHeight, milliseconds);
  }

  private _paint(milliseconds = 0) {
    const style = this._box.current?.style;
    style?.setProperty('transition', `--nested-top ${milliseconds}ms`);
    style?.setProperty('--nested-top', `${this.topHeight - wholePixels(this._hiddenHeaderHeight)}px`);
  }

  private readonly _onWheel = ({ nativeEvent }: { nativeEvent: WheelEvent }) => {
    const { axis, delta } = wheelStep(nativeEvent);
    if (axis === 'vertical') this._scrollBy(delta);
  };

  override build() {
    const { header, headerHeight, pinned, pinnedHeight, children } = this.props;
    return (
      <div ref={this._box} className={styles.nested} onWheel={this._onWheel}>
        <KivoGestureDetector
          style={{ height: '100%' }}
          excludeFromSemantics
          onVerticalDragDown={() => {
            this._hold = this._activePosition?.hold();
          }}
          onVerticalDragCancel={() => this._hold?.cancel()}
          onVerticalDragStart={() => {
            this._drag = this._activePosition?.drag();
          }}
          onVerticalDragUpdate={(details) => {
            if (this._drag) this._drag.update(details);
            else this._scrollBy(-details.primaryDelta);
          }}
          onVerticalDragEnd={(details) => this._drag?.end(details)}
        >
          {children}
          <div className={styles.nestedTop}>
            <div style={{ height: headerHeight }}>{header}</div>
            <div style={{ height: pinnedHeight }}>{pinned}</div>
          </div>
        </KivoGestureDetector>
      </div>
    );
  }
}

/** Tells the list inside it which tab of the `NestedScrollView` it belongs to. */
export class NestedTab extends StatefulWidget<{ index: number; children: ReactNode }> {
  override build() {
    return this.props.children;
  }
}

/** Wraps the content of a tab's list. Leaves room for the header, and is high enough to scroll the header away. */
export class NestedInset extends StatefulWidget<{ children: ReactNode }> {
  override didMount() {
    const view = this.find(NestedScrollView);
    const position = this.find(KivoSpecialScrollable)?.position;
    const index = this.find(NestedTab)?.props.index;
    if (view && position && index !== undefined) this.own(view.register(index, position));
  }

  override build() {
    const view = this.find(NestedScrollView);
    if (!view) return this.props.children;
    const minHeight = `calc(100cqh + ${view.props.headerHeight}px)`;
    return <div style={{ paddingTop: view.topHeight, minHeight }}>{this.props.children}</div>;
  }
}
