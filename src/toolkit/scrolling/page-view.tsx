import type { ReactNode } from 'react';
import { Timer } from '../clock';
import type { DragStartBehavior } from '../gestures/drag';
import { Movement } from '../stillness';
import { StatefulWidget } from '../widget';
import { wholePixels } from '../window';
import {
  ScrollEndNotification,
  ScrollNotification,
  ScrollStartNotification,
  ScrollUpdateNotification,
} from './notifications';
import { PageController } from './page-controller';
import { type Axis, ambientScrollPhysics, PageScrollPhysics, type ScrollPhysics } from './physics';
import type { ScrollPosition } from './position';
import { KivoSpecialScrollable, type ScrollRejectCallback } from './scrollable';
import styles from './scrolling.module.css';

export interface PageViewProps {
  itemBuilder(index: number): ReactNode;
  /** Without it, the pages go on without an end. */
  itemCount?: number | undefined;
  scrollDirection?: Axis;
  reverse?: boolean;
  controller?: PageController | undefined;
  physics?: ScrollPhysics | undefined;
  pageSnapping?: boolean;
  onPageChanged?: ((index: number) => void) | undefined;
  dragStartBehavior?: DragStartBehavior;
  rejectGestureConfig?: ScrollRejectCallback | undefined;
  /** Keeps pages, with their state, once they have been built: all, or those for which the function returns true. */
  keepAlive?: boolean | ((index: number) => boolean);
  /** How many pages on each side are built while the pager rests, so that a swipe finds them ready. */
  pagesAhead?: number;
  /**
   * The index at which a page is drawn, if not its own. So a distant page can come to lie beside the present one, and
   * the pager slides straight to it.
   */
  drawnIndexOf?: ((index: number) => number) | undefined;
  /** Stands still in front of the pages. A swipe that begins there turns them all the same. */
  front?: ReactNode;
  /** Styles a page by its distance from the middle of the view, in pages: 0 in the middle, 1 for the next page. */
  transformPage?: (element: HTMLElement, distance: number) => void;
}

const sharedController = new PageController();
/** The number of pages of a pager without an `itemCount`. */
const endlessPageCount = 2_000_000_000;
/** Milliseconds that a pager has to stand still before it removes the pages that lie just beyond `pagesAhead`. */
const clearDelay = 250;
/** Milliseconds after `clearDelay` until the pager builds `pagesAhead`, so that one frame doesn't have to do both. */
const buildAheadDelay = 50;

/** The length of a page, rounded down to whole pixels of the screen, so that pages placed by it leave no gap. */
function lengthOf(page: Element, isVertical: boolean): number {
  const { width, height } = getComputedStyle(page);
  return Math.floor(Number.parseFloat(isVertical ? height : width) * devicePixelRatio) / devicePixelRatio || 0;
}

/** A pager: pages that the finger turns. Builds only those in sight, unless `pagesAhead` or `keepAlive` is set. */
export class KivoSpecialPageView extends StatefulWidget<PageViewProps> {
  private readonly _pageElements = new Map<number, HTMLDivElement>();
  private readonly _items = new Map<number, ReactNode>();
  private readonly _keptPages = new Set<number>();
  private readonly _movement = new Movement();
  private _position: ScrollPosition | null = null;
  private _firstPage = 0;
  private _lastPage = 0;
  private _reportedPage = 0;
  private _state: 'turning' | 'clearing' | 'ready' = 'turning';
  private readonly _idleTimer = this.own(
    new Timer(clearDelay, () => {
      if (!this.props.pagesAhead) return;
      const wasTurning = this._state === 'turning';
      this._state = wasTurning ? 'clearing' : 'ready';
      if (wasTurning) this._idleTimer.start(buildAheadDelay);
      this.setState();
    }),
  );
  private readonly _buildTimer = this.own(new Timer(0, () => this.setState()));
  private _physics!: ScrollPhysics;

  get controller(): PageController {
    return this.props.controller ?? sharedController;
  }

  private get _pageCount(): number {
    return this.props.itemCount ?? endlessPageCount;
  }

  override initState() {
    this._reportedPage = this.controller.initialPage;
    this._firstPage = this._lastPage = this.controller.initialPage;
    this._choosePhysics();
  }

  override didUpdateWidget(old: PageViewProps) {
    this._items.clear();
    if (old.physics !== this.props.physics || old.pageSnapping !== this.props.pageSnapping) this._choosePhysics();
  }

  private _choosePhysics() {
    const physics = this.props.physics ?? ambientScrollPhysics();
    this._physics =
      this.props.pageSnapping === false ? physics : new PageScrollPhysics(physics, () => this._pageExtent);
  }

  private _viewportLength = 0;
  /** Pixels from one drawn page to the next; 0 until a page is measured. Not `_pageExtent`, which may be rounded up. */
  private _pageLength = 0;

  private get _pageExtent(): number {
    return this._viewportLength * this.controller.viewportFraction;
  }

  /** The page in the middle stays there when the view changes its size. */
  private readonly _measure = (viewport: number, position: ScrollPosition) => {
    this._position = position;
    if (viewport !== this._viewportLength) {
      const page = this._viewportLength ? position.pixels / this._pageExtent : this.controller.initialPage;
      this._viewportLength = viewport;
      this._pageLength = 0;
      // An animated turn counts in pages, and so needs no correction.
      if (position.activity !== 'driven') position.correctTo(page * this._pageExtent);
    }
    return { min: 0, max: Math.max(0, this._pageCount - 1) * this._pageExtent };
  };

  private readonly _paint = (position: ScrollPosition) => {
    if (!this._pageExtent) return;
    const page = position.pixels / this._pageExtent;
    const reach = (1 / this.controller.viewportFraction - 1) / 2;
    const first = Math.max(0, Math.floor(page - reach + 0.0001));
    const last = Math.min(this._pageCount - 1, Math.ceil(page + reach - 0.0001));
    if (first !== this._firstPage || last !== this._lastPage) {
      this._firstPage = first;
      this._lastPage = last;
      // The frame that moves the pages has little time left. So a page that comes in is built only after it.
      if (position.isScrolling.value) this._buildTimer.start();
      else this.setState();
    }
    this._layOut();
  };

  private _layOut() {
    const position = this._position;
    if (!position) return;
    const inset = (this._viewportLength - this._pageExtent) / 2;
    const { drawnIndexOf = (index: number) => index } = this.props;
    const isVertical = this.props.scrollDirection === 'vertical';
    const page = position.pixels / this._pageExtent || 0;
    for (const [index, element] of this._pageElements) {
      this._pageLength ||= lengthOf(element, isVertical);
      const distance = drawnIndexOf(index) - page;
      const offset = wholePixels((distance * this._pageLength + inset) * (this.props.reverse ? -1 : 1));
      element.style.transform = isVertical ? `translate3d(0, ${offset}px, 0)` : `translate3d(${offset}px, 0, 0)`;
      const isInSight = Math.abs(distance) * this._pageExtent < this._pageExtent + 2 * inset;
      element.style.visibility = isInSight ? '' : 'hidden';
      this.props.transformPage?.(element, index - page);
    }
  }

  override didBuild() {
    this._layOut();
  }

  override didMount() {
    this._idleTimer.start();
  }

  override onNotification(notification: object): undefined {
    if (!(notification instanceof ScrollNotification) || notification.depth > 0) return;
    if (notification instanceof ScrollStartNotification) {
      this._state = 'turning';
      this._idleTimer.cancel();
    }
    if (notification instanceof ScrollEndNotification) this._idleTimer.start();
    if (!(notification instanceof ScrollUpdateNotification) || !this._pageExtent) return;
    const exactPage = notification.metrics.pixels / this._pageExtent;
    this._movement.to(exactPage, this._pageElements.values());
    const page = Math.round(exactPage);
    if (page === this._reportedPage) return;
    this._reportedPage = page;
    this.props.onPageChanged?.(page);
  }

  /**
   * Turns to the page before or after, and tells whether there is one. `isMeant` is false for the later steps of a
   * swipe on a touch pad, which turns only one page. A key that is held down waits for the end of each turn.
   */
  private readonly _turnPage = (distance: number, isMeant = this._position?.activity !== 'driven'): boolean => {
    const target = Math.round(this.controller.page) + Math.sign(distance);
    if (target < 0 || target >= this._pageCount) return false;
    if (isMeant) void this.controller.animateToPage(target, 250);
    return true;
  };

  private readonly _refOf = (index: number) => (element: HTMLDivElement | null) => {
    if (!element) return;
    this._pageElements.set(index, element);
    return () => {
      this._pageElements.delete(index);
    };
  };

  private _buildPage(index: number): ReactNode {
    let page = this._items.get(index);
    if (page === undefined) {
      const side = this.props.scrollDirection === 'vertical' ? 'height' : 'width';
      const style = { [side]: `${this.controller.viewportFraction * 100}%` };
      page = (
        <div key={index} ref={this._refOf(index)} className={styles.page} style={style}>
          {this.props.itemBuilder(index)}
        </div>
      );
      this._items.set(index, page);
    }
    return page;
  }

  override build() {
    const { scrollDirection = 'horizontal', reverse, keepAlive, dragStartBehavior, rejectGestureConfig } = this.props;
    const isKeptAlive = typeof keepAlive === 'function' ? keepAlive : () => Boolean(keepAlive);
    const { pagesAhead = 0, transformPage } = this.props;
    const keptPagesPerSide = pagesAhead && this._state === 'turning' ? pagesAhead + 1 : pagesAhead;
    const isNear = (index: number) =>
      index >= this._firstPage - keptPagesPerSide && index <= this._lastPage + keptPagesPerSide;
    for (const index of this._keptPages) if (!isKeptAlive(index) && !isNear(index)) this._keptPages.delete(index);
    const reach = this._state === 'ready' ? pagesAhead : 0;
    const last = Math.min(this._lastPage + reach, this._pageCount - 1);
    for (let index = Math.max(0, this._firstPage - reach); index <= last; index++) this._keptPages.add(index);
    for (const index of this._items.keys()) if (!this._keptPages.has(index)) this._items.delete(index);
    return (
      <KivoSpecialScrollable
        className={transformPage && styles[scrollDirection]}
        axis={scrollDirection}
        reverse={reverse}
        controller={this.controller}
        physics={this._physics}
        dragStartBehavior={dragStartBehavior}
        rejectGestureConfig={rejectGestureConfig}
        measure={this._measure}
        paint={this._paint}
        onWheel={this._turnPage}
        onKey={this._turnPage}
        front={this.props.front}
      >
        {[...this._keptPages].sort((a, b) => a - b).map((index) => this._buildPage(index))}
      </KivoSpecialScrollable>
    );
  }
}
