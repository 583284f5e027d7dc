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
/** Milliseconds that the header or footer then takes to slide away. */
const returnTime = 300;

/** A scroll view that refreshes when it is pulled down at its top, and loads more when it is pulled up at its end. */
export class RefreshView extends StatefulWidget<RefreshViewProps> {
  private readonly _states: Record<Side, PullState> = { header: 'idle', footer: 'idle' };
  /** The pixels that header and footer take up around the list: 0 unless they run or have just finished. */
  private readonly _rooms: Record<Side, number> = { header: 0, footer: 0 };
  private readonly _physics = new PullPhysics((side) => Boolean(this._handler(side)));
  private readonly _ownController = new ScrollController();

  private get _controller(): ScrollController {
    return this.props.controller ?? this._ownController;
  }

  private get _extent(): number {
    return this.props.extent ?? 60;
  }

  private _handler(side: Side) {
    return side === 'header' ? this.props.onRefresh : this.props.onLoad;
  }

  /** Refreshes as if the list had been pulled down, from wherever it stands. */
  refresh(): Promise<void> {
    // Scrolls after the build, since only then is there room for the header.
    if (this.props.onRefresh) afterBuild(() => void this._controller.animateTo(-this._extent, 250));
    return this._run('header');
  }

  override onNotification(notification: object): undefined {
    if (!(notification instanceof ScrollUpdateNotification) || notification.depth > 0) return;
    const { metrics, dragDetails } = notification;
    for (const side of ['header', 'footer'] as const) {
      if (this._rooms[side]) continue;
      const pulled =
        side === 'header' ? metrics.minScrollExtent - metrics.pixels : metrics.pixels - metrics.maxScrollExtent;
      if (dragDetails) this._setState(side, pulled >= this._extent ? 'armed' : 'idle');
      else if (this._states[side] === 'armed') void this._run(side);
    }
  }

  /** Scrolls the list. A wheel can't pull, so it loads more if it is turned further at the end. */
  private readonly _onWheel = (delta: number, isPush: boolean): boolean => {
    if (scrollBy(this._controller.position, delta)) return true;
    if (delta < 0 || !this.props.onLoad) return false;
    if (isPush) void this._run('footer');
    return true;
  };

  private _setState(side: Side, state: PullState, room = 0) {
    if (this._states[side] === state && this._rooms[side] === room) return;
    this.setState(() => {
      this._states[side] = state;
      this._rooms[side] = room;
    });
  }

  private async _run(side: Side) {
    const handler = this._handler(side);
    if (!handler || this._rooms[side]) return;
    this._setState(side, 'running', this._extent);
    try {
      await handler();
    } catch (error) {
      reportError(error, 'uncaught');
    }
    this._setState(side, 'finished', this._extent);
    await delay(finishedTime);
    this._setState(side, 'finished');
    await delay(returnTime);
    if (this._states[side] === 'finished' && !this._rooms[side]) this._setState(side, 'idle');
  }

  /**
   * The header or footer, which keys and screen readers press instead of pulling. It is there while `onRefresh` or
   * `onLoad` is given, and longer if a refresh or load is still under way.
   */
  private _buildLabel(side: Side): ReactNode {
    const state = this._states[side];
    if (!this.props[side] || (state === 'idle' && !this._handler(side))) return null;
    return (
      <KivoGestureDetector className={styles[side]} onTap={() => void this._run(side)}>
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
        leading={this._rooms.header}
        trailing={this._rooms.footer}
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
