import type { ReactNode } from 'react';
import { delay } from '../clock';
import { reportError } from '../errors';
import { KivoGestureDetector } from '../gestures/gesture-detector';
import { afterBuild } from '../run';
import { StatefulWidget } from '../widget';
import { ScrollController } from './controller';
import { ScrollUpdateNotification } from './notifications';
import { AlwaysScrollableScrollPhysics, BouncingScrollPhysics, type ScrollMetrics } from './physics';
import { KivoSingleChildScrollView, type ScrollViewProps } from './scroll-view';
import { scrollBy } from './scrollable';
import styles from './scrolling.module.css';

/** How far a pull at one end of a list has got. */
export type PullState = 'idle' | 'armed' | 'running' | 'finished';

export interface RefreshViewProps extends Omit<ScrollViewProps, 'leading' | 'trailing' | 'physics' | 'onWheel'> {
  /** Runs after a pull down at the top; without it, pulling there does nothing. */
  onRefresh?: (() => Promise<unknown>) | undefined;
  /** Runs after a pull up at the end. */
  onLoad?: (() => Promise<unknown>) | undefined;
  header?: (state: PullState) => ReactNode;
  footer?: (state: PullState) => ReactNode;
  /** Pixels to pull until the list refreshes or loads. The header or footer takes as much room while that goes on. */
  extent?: number;
}

type Side = 'header' | 'footer';

/** Milliseconds that the header or footer stays after a refresh or load has ended. */
const finishedTime = 200;
/** Milliseconds that the header or footer then has to slide away, before it is idle again. */
const returnTime = 300;

/** A scroll view that refreshes when it is pulled down at its top, and loads more when it is pulled up at its end. */
export class RefreshView extends StatefulWidget<RefreshViewProps> {
  private readonly _pullStates: Record<Side, PullState> = { header: 'idle', footer: 'idle' };
  /** The pixels that header and footer take up around the list: 0 unless they run or have just finished. */
  private readonly _labelHeights: Record<Side, number> = { header: 0, footer: 0 };
  private readonly _physics = new PullPhysics((side) => Boolean(this._handlerOf(side)));
  private readonly _ownController = new ScrollController();

  private get _controller(): ScrollController {
    return this.props.controller ?? this._ownController;
  }

  private get _pullExtent(): number {
    return this.props.extent ?? 60;
  }

  private _handlerOf(side: Side) {
    return side === 'header' ? this.props.onRefresh : this.props.onLoad;
  }

  /** Refreshes as if the list had been pulled down, from wherever it stands. */
  refresh(): Promise<void> {
    // Scrolls after the build, since only then is there room for the header.
    if (this.props.onRefresh) afterBuild(() => void this._controller.animateTo(-this._pullExtent, 250));
    return this._runHandler('header');
  }

  override onNotification(notification: object): undefined {
    if (!(notification instanceof ScrollUpdateNotification) || notification.depth > 0) return;
    const { metrics, dragDetails } = notification;
    for (const side of ['header', 'footer'] as const) {
      if (this._labelHeights[side]) continue;
      const pulledPixels =
        side === 'header' ? metrics.minScrollExtent - metrics.pixels : metrics.pixels - metrics.maxScrollExtent;
      if (dragDetails) this._setPullState(side, pulledPixels >= this._pullExtent ? 'armed' : 'idle');
      else if (this._pullStates[side] === 'armed') void this._runHandler(side);
    }
  }

  /** Scrolls the list. A wheel can't pull, so it loads more if it is turned further at the end. */
  private readonly _onWheel = (delta: number, isPush: boolean): boolean => {
    if (scrollBy(this._controller.position, delta)) return true;
    if (delta < 0 || !this.props.onLoad) return false;
    if (isPush) void this._runHandler('footer');
    return true;
  };

  private _setPullState(side: Side, state: PullState, room = 0) {
    if (this._pullStates[side] === state && this._labelHeights[side] === room) return;
    this.setState(() => {
      this._pullStates[side] = state;
      this._labelHeights[side] = room;
    });
  }

  private async _runHandler(side: Side) {
    const handler = this._handlerOf(side);
    if (!handler || this._labelHeights[side]) return;
    this._setPullState(side, 'running', this._pullExtent);
    try {
      await handler();
    } catch (error) {
      reportError(error, 'uncaught');
    }
    this._setPullState(side, 'finished', this._pullExtent);
    await delay(finishedTime);
    this._setPullState(side, 'finished');
    await delay(returnTime);
    if (this._pullStates[side] === 'finished' && !this._labelHeights[side]) this._setPullState(side, 'idle');
  }

  /**
   * The header or footer, which keys and screen readers press instead of pulling. It is there while `onRefresh` or
   * `onLoad` is given, and longer if a refresh or load is still under way.
   */
  private _buildLabel(side: Side): ReactNode {
    const state = this._pullStates[side];
    if (!this.props[side] || (state === 'idle' && !this._handlerOf(side))) return null;
    return (
      <KivoGestureDetector className={styles[side]} onTap={() => void this._runHandler(side)}>
        {this.props[side](state)}
      </KivoGestureDetector>
    );
  }

  override build() {
    const { children, header, footer, onRefresh, onLoad, extent, className, ...view } = this.props;
    return (
      <KivoSingleChildScrollView
        {...view}
        className={[styles.refreshView, className].join(' ')}
        controller={this._controller}
        physics={this._physics}
        onWheel={this._onWheel}
        leading={this._labelHeights.header}
        trailing={this._labelHeights.footer}
      >
        {this._buildLabel('header')}
        {children}
        {this._buildLabel('footer')}
      </KivoSingleChildScrollView>
    );
  }
}

/** Lets a finger pull the list past an end where that refreshes or loads. Otherwise the list stops at its ends. */
class PullPhysics extends AlwaysScrollableScrollPhysics {
  private readonly _pullingPhysics = new BouncingScrollPhysics();

  constructor(private readonly _canPull: (side: Side) => boolean) {
    super();
  }

  override applyPhysicsToUserOffset(metrics: ScrollMetrics, offset: number): number {
    return this._pullingPhysics.applyPhysicsToUserOffset(metrics, offset);
  }

  override applyBoundaryConditions(metrics: ScrollMetrics, pixels: number): number {
    const side = pixels < metrics.minScrollExtent ? 'header' : 'footer';
    return metrics.activity === 'drag' && this._canPull(side) ? 0 : super.applyBoundaryConditions(metrics, pixels);
  }
}
