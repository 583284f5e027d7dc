import { clock, Timer } from '~/toolkit/clock';
import { ChangeNotifier, type Listener } from '~/toolkit/notifier';
import { lifecycle } from '~/toolkit/window';

/** The hour at which one study day ends and the next begins. */
const firstHour = 2;
/** The service's clock may be a little behind the phone's. */
const leeway = 10_000;

/** The study day around a moment, from 2 o'clock to 2 o'clock, in milliseconds since the epoch. */
export function studyDayOf(time: number): { start: number; end: number } {
  const now = new Date(time);
  const day = now.getDate() - (now.getHours() < firstHour ? 1 : 0);
  const beginOf = (date: number) => new Date(now.getFullYear(), now.getMonth(), date, firstHour).getTime();
  return { start: beginOf(day), end: beginOf(day + 1) };
}

/** Whether a moment lies in the study day that it is now. */
export const isToday = (time: number) => studyDayOf(time).start === studyDayOf(clock.now()).start;

/**
 * Tells when another study day may have begun: at each return to the client, and a little after 2 o'clock at night. Who
 * shows what was asked for on an earlier one, by `isToday`, loads anew. So what fails is repeated at the next return.
 */
class StudyDayWatch extends ChangeNotifier {
  private readonly _night = new Timer(0, () => this._look());

  constructor() {
    super();
    lifecycle.addListener(() => this._look());
  }

  override addListener(listener: Listener): void {
    super.addListener(listener);
    this._awaitNight();
  }

  private _look(): void {
    this._awaitNight();
    if (lifecycle.value === 'resumed') this.notifyListeners();
  }

  private _awaitNight(): void {
    const now = clock.now();
    this._night.start(studyDayOf(now).end + leeway - now);
  }
}

export const studyDayWatch = new StudyDayWatch();
