import { frameTime } from '../clock';

/** No two turns follow each other sooner. */
const turnPause = 400;
/** After so long without a step, whatever comes is a new push. */
const restTime = 150;
/** A slower step, in pixels a frame, is no push. */
const leastSpeed = 4;

/**
 * Tells which steps of a wheel begin a push, for what each push does once: turn a page, say. A notch of a mouse's wheel is
 * one. So is a swipe on a touch pad, though its steps go on for a second or two after the fingers have left, ever slower.
 */
export class WheelTurns {
  private _movedAt = Number.NEGATIVE_INFINITY;
  private _turnedAt = Number.NEGATIVE_INFINITY;
  /** How slow it has become since the last turn. Fingers that push again make it faster than that. */
  private _ebb = 0;

  /** The time is that of the wheel: a page that is busy hears of a step too late, and then of several as one. */
  isTurn(delta: number, time: number): boolean {
    const pause = time - this._movedAt;
    this._movedAt = time;
    const hasRested = pause > restTime;
    const speed = Math.abs(delta) / (hasRested ? 1 : Math.max(1, pause / frameTime));
    if (hasRested) this._ebb = 0;
    const hasJustTurned = time - this._turnedAt <= turnPause;
    const isTurn = !hasJustTurned && speed > 2 * this._ebb + leastSpeed;
    if (isTurn) this._turnedAt = time;
    this._ebb = isTurn || hasJustTurned ? speed : Math.min(this._ebb, speed);
    return isTurn;
  }
}
