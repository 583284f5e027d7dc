import { clock } from '~/toolkit/clock';

/** How long and how far a clip has played since `start`. */
export class PlayRecord {
  private _startedAt = 0;
  private _fraction = 0;

  start(): void {
    if (this._startedAt) return;
    this._startedAt = clock.now();
    this._fraction = 0;
  }

  progress(fraction: number): void {
    this._fraction = Math.max(this._fraction, Math.min(1, Math.round(fraction * 100) / 100));
  }

  /** Ends the record and returns it: null if the clip hasn't played since the last call. */
  end(): { percent: number; duration: number } | null {
    const record = { percent: this._fraction, duration: clock.now() - this._startedAt };
    const hasPlayed = this._startedAt > 0;
    this._startedAt = 0;
    this._fraction = 0;
    return hasPlayed ? record : null;
  }
}
