import { createRef, type ReactNode } from 'react';
import { KivoGestureDetector } from '../gestures/gesture-detector';
import { StatefulWidget } from '../widget';
import type { ScrollDrag, ScrollPosition } from './position';
import { KivoSpecialScrollable } from './scrollable';
import styles from './scrolling.module.css';

export interface NestedScrollViewProps {
  /** Goes away as the lists scroll, and comes back. */
  header: ReactNode;
  headerHeight: number;
  /** Stays below the header, and at the top once that is gone. */
  pinned: ReactNode;
  pinnedHeight: number;
  /** The tab in sight. */
  activeIndex: number;
  /** What holds the tabs, each in a `NestedTab`. */
  children: ReactNode;
}

/**
 * A header over several lists, which one movement of a finger scrolls away before it goes on in the list. Each list keeps
 * its own place: where one in the middle of its rows comes into sight, the header makes room.
 *
 * The lists fill the whole view and begin with a `NestedInset`. What stands at their top lies at `var(--nested-top)`.
 */
export class NestedScrollView extends StatefulWidget<NestedScrollViewProps> {
  private readonly _box = createRef<HTMLDivElement>();
  private readonly _top = createRef<HTMLDivElement>();
  private readonly _positions = new Map<number, ScrollPosition>();
  /** How far the header has gone. */
  private _shrink = 0;
  /** A finger on the header moves the list below it. */
  private _drag: ScrollDrag | null = null;

  get topHeight(): number {
    return this.props.headerHeight + this.props.pinnedHeight;
  }

  /** Takes in the list of a tab, and gives the function that lets it go. */
  register(index: number, position: ScrollPosition): () => void {
    this._positions.set(index, position);
    const unsubscribe = position.subscribe(() => {
      if (index === this.props.activeIndex) this._follow(position);
    });
    this._align(position);
    return () => {
      unsubscribe();
      if (this._positions.get(index) === position) this._positions.delete(index);
    };
  }

  override didMount() {
    this._paint();
  }

  override didUpdateWidget(old: NestedScrollViewProps) {
    const position = this._positions.get(this.props.activeIndex);
    if (old.activeIndex !== this.props.activeIndex && position) this._follow(position);
  }

  private _follow(position: ScrollPosition) {
    const shrink = Math.max(0, Math.min(position.pixels, this.props.headerHeight));
    if (shrink === this._shrink) return;
    this._shrink = shrink;
    this._paint();
    for (const other of this._positions.values()) if (other !== position) this._align(other);
  }

  /** A list at its beginning stands right below the header, wherever that is. */
  private _align(position: ScrollPosition) {
    if (position.pixels < this.props.headerHeight && position.pixels !== this._shrink) position.jumpTo(this._shrink);
  }

  private _paint() {
    const { headerHeight, pinnedHeight } = this.props;
    this._box.current?.style.setProperty('--nested-top', `${headerHeight - this._shrink + pinnedHeight}px`);
    if (this._top.current) this._top.current.style.transform = `translateY(${-this._shrink}px)`;
  }

  override build() {
    const { header, headerHeight, pinned, pinnedHeight, activeIndex, children } = this.props;
    return (
      <div ref={this._box} className={styles.nested}>
        {children}
        <div ref={this._top} className={styles.nestedTop}>
          <KivoGestureDetector
            excludeFromSemantics
            onVerticalDragStart={(details) => {
              this._drag = this._positions.get(activeIndex)?.drag(details) ?? null;
            }}
            onVerticalDragUpdate={(details) => this._drag?.update(details)}
            onVerticalDragEnd={(details) => this._drag?.end(details)}
          >
            <div style={{ height: headerHeight }}>{header}</div>
            <div style={{ height: pinnedHeight }}>{pinned}</div>
          </KivoGestureDetector>
        </div>
      </div>
    );
  }
}

/** Says which of the lists under a header lies in it. */
export class NestedTab extends StatefulWidget<{ index: number; children: ReactNode }> {
  override build() {
    return this.props.children;
  }
}

/** The beginning of a list under a header: the room that the header takes, and enough content to scroll it away. */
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
