import type { ReactNode } from 'react';
import { delay } from '../clock';
import { reportError } from '../errors';
import { StatefulWidget } from '../widget';
import { ScrollUpdateNotification } from './notifications';
import { AlwaysScrollableScrollPhysics, BouncingScrollPhysics, type ScrollMetrics } from './physics';
import { KivoSingleChildScrollView, type ScrollViewProps } from './scroll-view';
import styles from './scrolling.module.css';

/** How far a pull at one end of a list has got. */
export type PullState = 'idle' | 'armed' | 'running' | 'finished';

export interface RefreshViewProps extends Omit<ScrollViewProps, 'leading' | 'trailing' | 'physics'> {
  /** Runs after a pull down at the top; without it, pulling there does nothing. */
  onRefresh?: (() => Promise<unknown>) | undefined;
  /** Runs after a pull up at the end. */
  onLoad?: (() => Promise<unknown>) | undefined;
  header?: (state: PullState) => ReactNode;
  footer?: (state: PullState) => ReactNode;
  /** How far to pull, which is also the room that header and footer take while they run. */
  extent?: number;
  finishedMilliseconds?: number;
}

type Side = 'header' | 'footer';

/** A scroll view that refreshes when it is pulled down at its top, and loads more when it is pulled up at its end. */
export class RefreshView extends StatefulWidget<RefreshViewProps> {
  private readonly _states: Record<Side, PullState> = { header: 'idle', footer: 'idle' };
  private readonly _physics = new PullPhysics((side) => Boolean(this._handler(side)));

  private get _extent(): number {
    return this.props.extent ?? 60;
  }

  private _handler(side: Side) {
    return side === 'header' ? this.props.onRefresh : this.props.onLoad;
  }

  /** Refreshes as if the list had been pulled down. */
  refresh(): Promise<void> {
    return this._run('header');
  }

  override onNotification(notification: object): undefined {
    if (!(notification instanceof ScrollUpdateNotification) || notification.depth > 0) return;
    const { metrics, dragDetails } = notification;
    for (const side of ['header', 'footer'] as const) {
      const state = this._states[side];
      if (state === 'running' || state === 'finished') continue;
      const pulled =
        side === 'header' ? metrics.minScrollExtent - metrics.pixels : metrics.pixels - metrics.maxScrollExtent;
      if (dragDetails) this._setState(side, pulled >= this._extent ? 'armed' : 'idle');
      else if (state === 'armed') void this._run(side);
    }
  }

  private _setState(side: Side, state: PullState) {
    if (this._states[side] === state) return;
    this.setState(() => {
      this._states[side] = state;
    });
  }

  private async _run(side: Side) {
    const handler = this._handler(side);
    if (!handler || this._states[side] === 'running') return;
    this._setState(side, 'running');
    try {
      await handler();
    } catch (error) {
      reportError(error, 'uncaught');
    }
    this._setState(side, 'finished');
    await delay(this.props.finishedMilliseconds ?? 200);
    this._setState(side, 'idle');
  }

  private _room(side: Side): number {
    const state = this._states[side];
    return state === 'running' || state === 'finished' ? this._extent : 0;
  }

  override build() {
    const { children, header, footer, onRefresh, onLoad, extent, finishedMilliseconds, ...view } = this.props;
    return (
      <KivoSingleChildScrollView
        {...view}
        physics={this._physics}
        leading={this._room('header')}
        trailing={this._room('footer')}
      >
        {onRefresh && header && <div className={styles.header}>{header(this._states.header)}</div>}
        {children}
        {onLoad && footer && <div className={styles.footer}>{footer(this._states.footer)}</div>}
      </KivoSingleChildScrollView>
    );
  }
}

/** Gives way to the finger at an end that something can be pulled out of, and to nothing else. */
class PullPhysics extends AlwaysScrollableScrollPhysics {
  private readonly _giving = new BouncingScrollPhysics();

  constructor(private readonly _canPull: (side: Side) => boolean) {
    super();
  }

  override applyPhysicsToUserOffset(metrics: ScrollMetrics, offset: number): number {
    return this._giving.applyPhysicsToUserOffset(metrics, offset);
  }

  override applyBoundaryConditions(metrics: ScrollMetrics, pixels: number): number {
    const side = pixels < metrics.minScrollExtent ? 'header' : 'footer';
    return metrics.activity === 'drag' && this._canPull(side) ? 0 : super.applyBoundaryConditions(metrics, pixels);
  }
}
