import type { ReactNode } from 'react';
import { pace } from '../pace';
import { run } from '../run';
import { StatefulWidget } from '../widget';

/**
 * Pauses the animations whose owners lie inside it while `enabled` is false. Afterwards, those that had begun are where
 * they would be without the pause, and the others begin.
 */
export class TickerMode extends StatefulWidget<{ enabled: boolean; children: ReactNode }> {
  /** When a `TickerMode` around this one changes, tells the widgets that watch this one. */
  override didChangeDependencies() {
    if (this.watch(TickerMode)) this.setState();
  }

  override didUpdateWidget({ enabled }: { enabled: boolean }) {
    if (enabled !== this.props.enabled) this.setState();
  }

  override didBuild() {
    if (this.props.enabled) requestFrame();
  }

  override build() {
    return this.props.children;
  }

  static enabledFor(owner: StatefulWidget<object>): boolean {
    for (let mode = owner.find(TickerMode); mode; mode = mode.find(TickerMode)) {
      if (!mode.props.enabled) return false;
    }
    return true;
  }
}

/**
 * Milliseconds that an animation counts as having run at its first frame. With 0, that frame would show no change, and
 * each answer to a touch would come a frame late.
 */
const firstFrameTime = 1000 / 60;

const activeTickers = new Set<Ticker>();
let isFrameRequested = false;

function requestFrame(): void {
  if (isFrameRequested || !activeTickers.size) return;
  isFrameRequested = true;
  requestAnimationFrame(onFrame);
}

function onFrame(now: number): void {
  isFrameRequested = false;
  const awakeTickers = [...activeTickers].filter((ticker) => ticker.isAwake);
  if (!awakeTickers.length) return;
  run('frame', () => {
    for (const ticker of awakeTickers) ticker.tick(now);
  });
  requestFrame();
}

/** Calls back once a frame, with the milliseconds since its start. All tickers share one loop. */
export class Ticker {
  private _start: number | null = null;

  /** A ticker with an owner doesn't call back while a `TickerMode` around the owner pauses it. */
  constructor(
    private readonly _onTick: (elapsed: number) => void,
    private readonly _owner?: StatefulWidget<object>,
  ) {}

  get isAwake(): boolean {
    return !this._owner?.mounted || TickerMode.enabledFor(this._owner);
  }

  start(): void {
    this._start = null;
    activeTickers.add(this);
    requestFrame();
  }

  stop(): void {
    activeTickers.delete(this);
  }

  tick(now: number): void {
    if (!activeTickers.has(this)) return;
    this._start ??= now - firstFrameTime;
    this._onTick((now - this._start) * pace.rate);
  }
}
