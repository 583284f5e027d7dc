import { clock } from '~/toolkit/clock';
import { lifecycle } from '~/toolkit/window';

/** Measures the milliseconds that somebody spends on a page, without those in which the client is in the background. */
export class StayClock {
  private _duration = 0;
  private _startedAt = lifecycle.value === 'paused' ? null : clock.now();
  private readonly _stopFollowing = lifecycle.subscribe(() => {
    if (lifecycle.value === 'paused') this._pause();
    if (lifecycle.value === 'resumed') this._startedAt ??= clock.now();
  });

  private _pause(): void {
    this._duration = this.duration;
    this._startedAt = null;
  }

  get duration(): number {
    return this._duration + (this._startedAt === null ? 0 : clock.now() - this._startedAt);
  }

  restart(): void {
    this._duration = 0;
    this._startedAt &&= clock.now();
  }

  dispose(): void {
    this._stopFollowing();
  }
}
