import type { RespOfClockIn } from '~/data/messages';
import { Preference } from '~/data/preference';
import { readKept } from '~/data/read-kept';
import { orDefault, Setting } from '~/data/setting';
import { SpKeys } from '~/data/sp-keys';
import { isToday } from '~/data/study-day';
import { User } from '~/data/user';
import { AppLogUtil } from '~/host/app-log';
import { Connectivity } from '~/host/connectivity';
import { clock } from '~/toolkit/clock';
import { packJson } from '~/toolkit/json';
import { GetCoin } from './get-coin';
import { LearnData } from './learn-data';

export interface ClockInOptions {
  /** What kind of clock-in it is, in the analytics' words. */
  clockInType?: string;
}

interface KeptClockIn {
  response: RespOfClockIn;
  storedAt: number;
}

/** The clock-in whose card is still to be shown. */
const keptClockIn = new Preference<string>(SpKeys.clockInCard, '', 'learner');

/**
 * With a daily target, clocks the learner in once the day's study time is enough. Keeps the answer to a clock-in until
 * its card was shown.
 */
export class ClockInManager {
  static readonly instance = new ClockInManager();

  /** The number of clock-ins that `clockInTime` has made since the client started. */
  count = 0;
  private _lastClockIn: Promise<unknown> = Promise.resolve();

  private constructor() {}

  /** Clocks the learner in if that is due. Gives the answer only if this very call did so, and coins came with it. */
  async clockInTime(
    isClockIn: boolean,
    learnTime: number,
    { clockInType = 'clock_in_scholarship' }: ClockInOptions = {},
  ): Promise<RespOfClockIn | null> {
    const { count } = this;
    if (!(await User.instance.isLogin())) return null;
    const isSameLearner = User.instance.watchLearner();
    const minutes = await orDefault(Setting.instance.getClockInThresholdTimeMinutes());
    const needsClockIn = !isClockIn || (await GetCoin.isClockInUnanswered());
    const isDue = LearnData.instance.useTargetStyleABTest && needsClockIn && learnTime >= minutes * 60;
    if (!isDue || !isSameLearner()) return null;
    const response = await this._clockInOnce(count, isSameLearner);
    if (!response || response.coins <= 0 || !isSameLearner()) return null;

    GetCoin.clockInSuccessLog(response, clockInType).catch((error) => console.error(error));
    AppLogUtil.onEventV3('notice_popup_show', {
      content: 'continue_clock_in',
      continue_day: String(response.conseClockInDays),
      coins: String(response.coins),
    });
    this.keepUntilShown(response);
    return response;
  }

  /**
   * Clocks the learner in, after any clock-in that is still under way. Does nothing if `this.count` is no longer
   * `count`: then another call has clocked the learner in.
   */
  private _clockInOnce(count: number, isSameLearner: () => boolean): Promise<RespOfClockIn | null> {
    const clockIn = this._lastClockIn.then(async () => {
      if (this.count !== count || !isSameLearner() || (await Connectivity.checkOrNone()) === 'none') return null;
      const response = await GetCoin.clockIn();
      if (response) this.count++;
      return response;
    });
    this._lastClockIn = clockIn.catch(() => {});
    return clockIn.catch(() => null);
  }

  /** Keeps a clock-in until its card was shown: also over a restart of the client, but only for today. */
  keepUntilShown(response: RespOfClockIn): void {
    keptClockIn.value = packJson({ response, storedAt: clock.now() } satisfies KeptClockIn);
  }

  /** The clock-in whose card is still to be shown, if it is of today. */
  getClockInfo(): RespOfClockIn | null {
    const kept = readKept<KeptClockIn>(keptClockIn.value, ({ response }) => Boolean(response));
    return kept && isToday(kept.storedAt) ? kept.response : null;
  }

  clearData(): void {
    keptClockIn.value = '';
  }
}
