import { clock, Timer } from '~/toolkit/clock';
import { ChangeNotifier, type Listener } from '~/toolkit/notifier';
import { lifecycle } from '~/toolkit/window';
import { studyDayOf } from './study-day';

/** A part of the learner's data at the service, such as the coins. It notifies when that data may have changed. */
export class ServiceChange extends ChangeNotifier {
  /** How often the data may have changed. An answer may be out of date once this has grown since the request. */
  count = 0;

  override notifyListeners(): void {
    this.count++;
    this.notifyWithoutCounting();
  }

  /** Notifies of changes that `count` already holds. */
  notifyWithoutCounting(): void {
    super.notifyListeners();
  }
}

/** Milliseconds to wait after the end of a study day, since the service's clock may be a little behind the phone's. */
const newDayDelay = 10_000;

/**
 * Also notifies when a new study day begins: a little after 2 o'clock at night, or at the next return to the client.
 */
class DayChange extends ServiceChange {
  private _today = studyDayOf(clock.now()).start;
  private readonly _newDayTimer = new Timer(0, () => this._checkDay());

  constructor() {
    super();
    lifecycle.addListener(() => this._checkDay());
  }

  override addListener(listener: Listener): void {
    this._checkDay();
    super.addListener(listener);
  }

  private _checkDay(): void {
    if (lifecycle.value !== 'resumed') return;
    const { start, end } = studyDayOf(clock.now());
    this._newDayTimer.start(end + newDayDelay - clock.now());
    if (start === this._today) return;
    this._today = start;
    this.notifyListeners();
  }
}

/**
 * The learner's data at the service, in parts. `operations` names the parts that each operation changes, and push
 * messages tell of other changes. A page tells its `Loader` which parts it shows.
 */
export const serviceChanges = {
  /** Which books the learner has, and their plans. */
  books: new ServiceChange(),
  /** What has been learned, how well it is known, and what is due for review. */
  words: new DayChange(),
  /**
   * Which words are in the new-words book, for the page that lists them. To mark a word that is in the book, other
   * pages follow `newWords` in `features/new-words/`.
   */
  newWords: new ServiceChange(),
  /** The day's study time, and the days of clocking in. */
  days: new DayChange(),
  /** The balance, the income, the tasks that can still earn coins, and what was bought with them. */
  coins: new ServiceChange(),
  /** Who has come by the learner's invitation. */
  friends: new ServiceChange(),
  teams: new ServiceChange(),
  /** The rounds of the challenge game. Each day brings new ones. */
  rounds: new DayChange(),
};

/** How often these parts may have changed, all together. */
export const countChanges = (changes: readonly ServiceChange[]) => changes.reduce((sum, { count }) => sum + count, 0);

/** Notifies of a change of every part, since what was loaded may be another learner's. */
export function changeAll(): void {
  for (const change of Object.values(serviceChanges)) change.notifyListeners();
}
