import { runGuarded } from '../errors';
import { ChangeNotifier, type ValueListenable } from '../notifier';
import type { StatefulWidget } from '../widget';
import { type Curve, Curves, clamp, lerp } from './curves';
import { Ticker } from './ticker';

export type AnimationStatus = 'dismissed' | 'forward' | 'reverse' | 'completed';

export interface AnimationOptions {
  /**
   * The widget that the animation belongs to. While that widget's page or tab is hidden, the animation pauses: see
   * `TickerMode`.
   */
  owner?: StatefulWidget<object>;
  /** Milliseconds for the whole way from 0 to the upper bound. */
  duration?: number;
  value?: number;
  upperBound?: number;
}

/** One run of the animation: how long it takes, and the value at each time. Times are in milliseconds. */
interface Run {
  duration: number;
  valueAt(time: number): number;
}

/** A number that moves in time, from 0 to an upper bound (by default 1) and back. */
export class AnimationController extends ChangeNotifier implements ValueListenable<number> {
  duration: number;
  readonly upperBound: number;

  private _value: number;
  private _status: AnimationStatus;
  private _currentRun: Run | null = null;
  private _resolveRun: ((finished: boolean) => void) | null = null;
  private readonly _statusListeners = new Set<(status: AnimationStatus) => void>();
  private readonly _ticker: Ticker;

  constructor(options: AnimationOptions = {}) {
    super();
    this.duration = options.duration ?? 300;
    this.upperBound = options.upperBound ?? 1;
    this._value = clamp(options.value ?? 0, 0, this.upperBound);
    this._status = this._value === this.upperBound ? 'completed' : 'dismissed';
    this._ticker = new Ticker((elapsed) => this._tick(elapsed), options.owner);
  }

  get value(): number {
    return this._value;
  }

  /** Jumps to a value and stops what was running. */
  set value(value: number) {
    this.stop();
    this._setValue(value);
    if (this._value === 0) this._setStatus('dismissed');
    else if (this._value === this.upperBound) this._setStatus('completed');
    else this._setStatus(this._status === 'reverse' ? 'reverse' : 'forward');
  }

  get status(): AnimationStatus {
    return this._status;
  }

  get isAnimating(): boolean {
    return this._currentRun !== null;
  }

  addStatusListener(listener: (status: AnimationStatus) => void): void {
    this._statusListeners.add(listener);
  }

  /** Runs to the upper bound. Gives true once it is there, or false if the run was stopped or replaced before. */
  forward(from?: number): Promise<boolean> {
    if (from !== undefined) this.value = from;
    return this._animate('forward', this.upperBound, this._fractionTo(this.upperBound) * this.duration, Curves.linear);
  }

  reverse(from?: number): Promise<boolean> {
    if (from !== undefined) this.value = from;
    return this._animate('reverse', 0, this._fractionTo(0) * this.duration, Curves.linear);
  }

  animateTo(target: number, duration?: number, curve: Curve = Curves.linear): Promise<boolean> {
    return this._animate('forward', target, duration ?? this._fractionTo(target) * this.duration, curve);
  }

  animateBack(target: number, duration?: number, curve: Curve = Curves.linear): Promise<boolean> {
    return this._animate('reverse', target, duration ?? this._fractionTo(target) * this.duration, curve);
  }

  /** Runs over and over, back and forth when `reverse` is set, until it is stopped or another run begins. */
  repeat({ reverse = false, period = this.duration } = {}): void {
    const offset = (this._value / this.upperBound) * period;
    void this._start('forward', {
      duration: Infinity,
      valueAt: (time) => {
        const turns = (time + offset) / period;
        const turnFraction = turns % 1;
        return this.upperBound * (reverse && Math.floor(turns) % 2 === 1 ? 1 - turnFraction : turnFraction);
      },
    });
  }

  stop(): void {
    this._ticker.stop();
    this._currentRun = null;
    const resolveRun = this._resolveRun;
    this._resolveRun = null;
    resolveRun?.(false);
  }

  override dispose(): void {
    this.stop();
    this._statusListeners.clear();
    super.dispose();
  }

  private _fractionTo(target: number): number {
    return Math.abs(target - this._value) / this.upperBound;
  }

  private _animate(direction: 'forward' | 'reverse', target: number, duration: number, curve: Curve): Promise<boolean> {
    const end = clamp(target, 0, this.upperBound);
    if (duration <= 0 || end === this._value) {
      this.stop();
      this._setValue(end);
      this._setStatus(direction === 'forward' ? 'completed' : 'dismissed');
      return Promise.resolve(true);
    }
    const begin = this._value;
    return this._start(direction, {
      duration,
      valueAt: (time) => (time < duration ? lerp(begin, end, curve(time / duration)) : end),
    });
  }

  private _start(direction: 'forward' | 'reverse', run: Run): Promise<boolean> {
    this.stop();
    this._currentRun = run;
    this._ticker.start();
    const result = new Promise<boolean>((resolve) => {
      this._resolveRun = resolve;
    });
    this._setStatus(direction);
    return result;
  }

  private _tick(elapsed: number): void {
    const run = this._currentRun;
    if (!run) return;
    this._setValue(run.valueAt(elapsed));
    if (elapsed < run.duration || this._currentRun !== run) return;
    this._ticker.stop();
    this._currentRun = null;
    const resolveRun = this._resolveRun;
    this._resolveRun = null;
    this._setStatus(this._status === 'reverse' ? 'dismissed' : 'completed');
    resolveRun?.(true);
  }

  private _setValue(value: number): void {
    const next = clamp(value, 0, this.upperBound);
    if (next === this._value) return;
    this._value = next;
    this.notifyListeners();
  }

  private _setStatus(status: AnimationStatus): void {
    if (status === this._status) return;
    this._status = status;
    for (const listener of [...this._statusListeners]) runGuarded('listener', () => listener(status));
  }
}
