import { clock, Timer } from '~/toolkit/clock';
import { ChangeNotifier, type Listener } from '~/toolkit/notifier';
import { lifecycle } from '~/toolkit/window';
import { studyDayOf } from './study-day';

/** Something that the service has of the learner. It tells when that may have become another than before. */
export class ServiceChange extends ChangeNotifier {
  /** How often it has changed. An answer holds as long as this is what it was when the service was asked. */
  count = 0;

  override notifyListeners(): void {
    this.count++;
    this.tell();
  }

  /** Tells of what was counted before. */
  tell(): void {
    super.notifyListeners();
  }
}

/** The service's clock may be a little behind the phone's. */
const leeway = 10_000;

/** Changes also with the study day: a little after 2 o'clock at night, or at the next return to the client. */
class DayChange extends ServiceChange {
  private _today = studyDayOf(clock.now()).start;
  private readonly _night = new Timer(0, () => this._look());

  constructor() {
    super();
    lifecycle.addListener(() => this._look());
  }

  override addListener(listener: Listener): void {
    this._look();
    super.addListener(listener);
  }

  private _look(): void {
    if (lifecycle.value !== 'resumed') return;
    const { start, end } = studyDayOf(clock.now());
    this._night.start(end + leeway - clock.now());
    if (start === this._today) return;
    this._today = start;
    this.notifyListeners();
  }
}

/**
 * All of it that the client shows. `operations` names what each operation changes, and the service's own messages tell of
 * the rest. Whoever shows some of it names that to a `Loader`.
 */
export const serviceChanges = {
  /** Which books the learner has, and their plans. */
  books: new ServiceChange(),
  /** What has been learned, how well it is known, and what is due for review. */
  words: new DayChange(),
  /** Which words are in the new-words book. The marks on words elsewhere follow `newWords`, in `features/new-words/`. */
  newWords: new ServiceChange(),
  /** The day's study time, and the days of clocking in. */
  days: new DayChange(),
  /** The balance, what has earned coins and could, and what they have bought. */
  coins: new ServiceChange(),
  /** Who has come by the learner's invitation. */
  friends: new ServiceChange(),
  teams: new ServiceChange(),
  /** Of the challenge game. Each day brings new ones. */
  rounds: new DayChange(),
};

/** How often anything of some of it has changed. */
export const countChanges = (changes: readonly ServiceChange[]) => changes.reduce((sum, { count }) => sum + count, 0);

/** Tells of all of it, where what was loaded may have been somebody else's. */
export function changeAll(): void {
  for (const change of Object.values(serviceChanges)) change.notifyListeners();
}
