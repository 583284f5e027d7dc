import { clock, Timer } from '~/toolkit/clock';
import { ChangeNotifier } from '~/toolkit/notifier';

/** A countdown that tells its listeners of each second. Time in the background counts as well. */
export class CountDown extends ChangeNotifier {
  private _endsAt: number | null = null;
  private readonly _timer = new Timer(0, () => this._tick());

  constructor(private _timeLeft: number) {
    super();
  }

  /** In milliseconds. */
  get timeLeft(): number {
    return this._endsAt === null ? this._timeLeft : Math.max(0, this._endsAt - clock.now());
  }

  get secondsLeft(): number {
    return Math.ceil(this.timeLeft / 1000);
  }

  get isRunning(): boolean {
    return this._endsAt !== null;
  }

  start(): void {
    if (this.isRunning) return;
    this._endsAt = clock.now() + this._timeLeft;
    this._tick();
  }

  /** Stops the countdown. `start` goes on with the time that is left. */
  stop(): void {
    if (!this.isRunning) return;
    this._timeLeft = this.timeLeft;
    this._endsAt = null;
    this._timer.cancel();
    this.notifyListeners();
  }

  private _tick(): void {
    if (this.timeLeft) this._timer.start((this.timeLeft % 1000) + 1);
    this.notifyListeners();
  }

  override dispose(): void {
    this._timer.cancel();
    super.dispose();
  }
}
