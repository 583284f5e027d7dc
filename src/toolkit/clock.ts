import { run } from './run';

/** Tells the whole client the date and time, so that tests and the desk can set another time. */
class Clock {
  private _offset = 0;
  private _passedTime = 0;

  /** Milliseconds since the epoch. */
  now(): number {
    return Date.now() + this._offset;
  }

  date(): Date {
    return new Date(this.now());
  }

  /**
   * Milliseconds between now and a stored time. Never below 0, even if the stored time lies in the future because the
   * phone's clock was put back.
   */
  since(time: number): number {
    return Math.abs(this.now() - time);
  }

  /**
   * Milliseconds by a clock that doesn't jump when the phone's clock is set. Only the difference between two readings
   * means anything.
   */
  steady(): number {
    return Math.trunc(performance.timeOrigin + performance.now()) + this._passedTime;
  }

  /** Lets the clock show another time, from which it runs on; null brings back the machine's own time. */
  set(time: number | null): void {
    this._offset = time === null ? 0 : time - Date.now();
    if (time === null) this._passedTime = 0;
  }

  /** Puts the clock forward, and `steady` with it, as if that much time had passed. */
  pass(milliseconds: number): void {
    this._offset += milliseconds;
    this._passedTime += milliseconds;
  }
}

export const clock = new Clock();

/** Milliseconds from one frame to the next, at 60 frames a second. */
export const frameTime = 17;

/** Milliseconds that are kept free to draw what has just changed. Work that can wait starts after that. */
export const drawingTime = 34;

/** Runs a callback once, some time after `start`. If `start` is called again before, the wait begins anew. */
export class Timer {
  private _handle: ReturnType<typeof setTimeout> | undefined;

  constructor(
    private readonly _milliseconds: number,
    private readonly _callback: () => void,
  ) {}

  static run(milliseconds: number, callback: () => void): Timer {
    const timer = new Timer(milliseconds, callback);
    timer.start();
    return timer;
  }

  get isActive(): boolean {
    return this._handle !== undefined;
  }

  start(milliseconds = this._milliseconds): void {
    clearTimeout(this._handle);
    this._handle = setTimeout(() => {
      this._handle = undefined;
      run('timer', this._callback);
    }, milliseconds);
  }

  cancel(): void {
    clearTimeout(this._handle);
    this._handle = undefined;
  }
}

export class PeriodicTimer {
  private _handle: ReturnType<typeof setInterval> | undefined;

  constructor(
    private readonly _milliseconds: number,
    private readonly _callback: () => void,
  ) {}

  get isActive(): boolean {
    return this._handle !== undefined;
  }

  start(): void {
    clearInterval(this._handle);
    this._handle = setInterval(() => run('timer', this._callback), this._milliseconds);
  }

  cancel(): void {
    clearInterval(this._handle);
    this._handle = undefined;
  }
}

/** Waits some milliseconds; with 0, until the next turn of the event loop. */
export function delay(milliseconds: number): Promise<void> {
  return new Promise((resolve) => setTimeout(resolve, milliseconds));
}

/** What a promise gives, or null when that takes too long. */
export function within<T>(milliseconds: number, promise: Promise<T>): Promise<T | null> {
  return new Promise((resolve, reject) => {
    const timer = Timer.run(milliseconds, () => resolve(null));
    promise.then(resolve, reject).finally(() => timer.cancel());
  });
}
