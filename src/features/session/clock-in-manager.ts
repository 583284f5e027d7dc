import type { RespOfClockIn } from '~/data/messages';
import { Setting } from '~/data/setting';
import { User } from '~/data/user';
import { AppLogUtil } from '~/host/app-log';
import { Connectivity } from '~/host/connectivity';
import { clock } from '~/toolkit/clock';
import { GetCoin } from './get-coin';
import { LearnData } from './learn-data';
import { studyDayOf } from './study-day';

export interface ClockInOptions {
  /** Where the clock-in came from, for the analytics. */
  clockInType?: string;
}

/** Clocks the learner in once the day's study time is enough, and keeps the answer until its card was shown. */
export class ClockInManager {
  static readonly instance = new ClockInManager();

  private _response: RespOfClockIn | null = null;
  private _storedAt = 0;

  private constructor() {
    User.instance.learnerNotifier.addListener(() => this.clearData());
  }

  /** Gives the answer when this very call clocked the learner in, and coins came with it. */
  async clockInTime(
    isClockIn: boolean,
    learnTime: number,
    { clockInType = 'clock_in_scholarship' }: ClockInOptions = {},
  ): Promise<RespOfClockIn | null> {
    if (!(await User.instance.isLogin())) return null;
    const isSameLearner = User.instance.watchLearner();
    const minutes = await Setting.instance.getClockInThresholdTimeMinutes();
    const isDue = LearnData.instance.useTargetStyleABTest && !isClockIn && learnTime >= minutes * 60;
    if (!isDue || !isSameLearner()) return null;
    const response = await this._clockIn().catch(() => null);
    if (response?.errNo !== 0 || response.coins <= 0 || !isSameLearner()) return null;

    GetCoin.clockInSuccessLog(response, clockInType).catch((error) => console.error(error));
    AppLogUtil.onEventV3('notice_popup_show', {
      content: 'continue_clock_in',
      continue_day: String(response.conseClockInDays),
      coins: String(response.coins),
    });
    this._response = response;
    this._storedAt = clock.now();
    return response;
  }

  private async _clockIn(): Promise<RespOfClockIn | null> {
    return (await Connectivity.check()) === 'none' ? null : GetCoin.clockIn();
  }

  /** The clock-in whose card is still to be shown, if it is of today. */
  getClockInfo(): RespOfClockIn | null {
    const { start, end } = studyDayOf(clock.now());
    return this._storedAt >= start && this._storedAt < end ? this._response : null;
  }

  clearData(): void {
    this._response = null;
    this._storedAt = 0;
  }
}
