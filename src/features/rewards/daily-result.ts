import { AwardType, type RespOfGetDailyStudyResult } from '~/data/messages';

export interface DailyResultOptions {
  /** Study time that isn't in the service's count. */
  unreportedSeconds: number;
  /** Whether this is the first day of use, on which every study time would be a record. */
  isFirstDay: boolean;
  /** The minutes of study that a clock-in needs. */
  clockInMinutes: number;
}

/** What the page at the end of a day's study says: its texts, and the facts behind them. */
export class DailyResult {
  private readonly _seconds: number;

  constructor(
    readonly response: RespOfGetDailyStudyResult,
    private readonly _options: DailyResultOptions,
  ) {
    this._seconds = response.dailyStudyDruation + _options.unreportedSeconds;
  }

  get isBookFinished(): boolean {
    return this.response.userPackPlan?.status === 2;
  }

  get isUnitFinished(): boolean {
    return this.response.packUnit?.status === 3;
  }

  get hasReview(): boolean {
    return this.response.forceReview === 1;
  }

  get isTargetMet(): boolean {
    return this.response.dailyVocCount >= this._planCount;
  }

  get minutes(): number {
    return Math.max(1, Math.floor(this._seconds / 60));
  }

  get title(): string {
    if (this.isBookFinished) return 'Congratulations!';
    if (this.isUnitFinished) return '恭喜你完成整个Unit';
    return this._isMoreThanPlanned ? '每次多学一点，必然一直领先' : '恭喜你学完今日单词';
  }

  get titleSize(): number {
    if (this.isBookFinished) return 30;
    return this._isMoreThanPlanned ? 24 : 28;
  }

  get subtitle(): string {
    if (this.isBookFinished) return '恭喜你已学完整本词书!';
    const studiedText = `今日累计学习${this.minutes}分钟`;
    return this._isRecord ? `${studiedText}，\n刷新了你的个人纪录唷~` : studiedText;
  }

  /** The line on the card with the day's coins. */
  get description(): string {
    const studiedText = `今日累计学习${this.minutes}分钟，`;
    if (this._isRecord) return `${studiedText}刷新了你的个人纪录~`;
    return studiedText + (this.isUnitFinished ? '已学完整个Unit' : '已学完目标单词');
  }

  /** What is still to be done for today's clock-in, and what that gives. */
  get clockInAhead(): { minutes: number; award: 'gift' | 'coins'; coins: number } | null {
    const { awardType, estimateCoins } = this.response;
    const minutes = this._options.clockInMinutes - this.minutes;
    if (this.isBookFinished || minutes <= 0) return null;
    return { minutes, award: awardType === AwardType.Gift ? 'gift' : 'coins', coins: estimateCoins };
  }

  private get _planCount(): number {
    return this.response.userPackPlan?.planCount ?? 0;
  }

  private get _isMoreThanPlanned(): boolean {
    return this.response.dailyVocCount > this._planCount;
  }

  private get _isRecord(): boolean {
    const { record } = this.response;
    return !this._options.isFirstDay && record !== undefined && this._seconds >= record.maxDailyStudyDuration;
  }
}
