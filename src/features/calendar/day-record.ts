import type { RespOfGetMyDailyRecord, VocStage } from '~/data/messages';
import { answerOf, type Reply } from '~/data/reply';
import { service } from '~/data/service';
import { AppLogUtil } from '~/host/app-log';
import { Connectivity } from '~/host/connectivity';
import { type LoadFailure, load, retryTime } from '~/kit/pages/load';
import { PagedList } from '~/kit/pages/paged-list';
import { delay } from '~/toolkit/clock';
import { ChangeNotifier } from '~/toolkit/notifier';
import { loadNextVocId, type NextVocId, type VocabularyListBaseLogic } from '../session/vocabulary-list-base-logic';
import type { ClockInData } from './clock-in-data';

const pageSize = 20;

const vocIdOf = (word: VocStage | undefined) => word?.vocInfo?.vocMeta?.vocId;

/** The words that were learned on a day, or those to be reviewed on it. */
export class DayWords extends PagedList<VocStage, number, RespOfGetMyDailyRecord> implements VocabularyListBaseLogic {
  isLoadingMore = false;

  constructor(
    record: DayRecord,
    readonly isLearned: boolean,
  ) {
    super({
      request: (offset) => (offset === null ? record.firstPageReply : record.loadMore(offset, isLearned)),
      read: ({ studyRecord, reviewRecord }, _, offset) => {
        const words = (isLearned ? studyRecord?.vocActionList : reviewRecord?.vocStageList) ?? [];
        // The first answer serves both lists, and has as many words for each as the longer one needs. The shorter one
        // takes no more than it needs itself.
        const rows = offset === null ? words.slice(0, record.countToLoad(isLearned)) : words;
        const next = (offset ?? 0) + rows.length;
        return { rows, next: rows.length && next < totalOf(record.answer, isLearned) ? next : null };
      },
      keyOf: vocIdOf,
    });
  }

  override async loadMore(): Promise<boolean> {
    if (!this.isLoadingMore) AppLogUtil.onEventV3('load_more', { content: 'study_calendar' });
    this._setLoadingMore(true);
    const hasLoaded = await super.loadMore();
    this._setLoadingMore(false);
    return hasLoaded;
  }

  private _setLoadingMore(isLoadingMore: boolean): void {
    this.isLoadingMore = isLoadingMore;
    this.notifyListeners();
  }

  getNextVocId(vocId: bigint): Promise<NextVocId> {
    return loadNextVocId(this, vocIdOf, vocId);
  }
}

/** How many words a list has in all, by the answer for its first page. */
function totalOf(answer: RespOfGetMyDailyRecord | null, isLearned: boolean): number {
  return isLearned ? (answer?.studyRecord?.total ?? 0) : stageCounts(answer).reduce((sum, count) => sum + count, 0);
}

/** How many words there are at each of the four stages of reviewing. */
export function stageCounts(answer: RespOfGetMyDailyRecord | null): number[] {
  const { stageOne = 0, stageTwo = 0, stageThree = 0, stageFour = 0 } = answer?.reviewRecord ?? {};
  return [stageOne, stageTwo, stageThree, stageFour];
}

/** What the learner did on a day, or has to review on a day to come. */
export class DayRecord extends ChangeNotifier {
  /** The day's totals and the first page of its words, from the last answer. A failed load leaves them in place. */
  answer: RespOfGetMyDailyRecord | null = null;
  failure: LoadFailure | null = null;
  isLoading = false;
  firstPageReply: Promise<Reply<RespOfGetMyDailyRecord>> = Promise.resolve(null);
  readonly learned = new DayWords(this, true);
  readonly review = new DayWords(this, false);
  private _stopAwaitingNetwork = () => {};
  private readonly _stopFollowing = [
    this.learned.subscribe(() => this.notifyListeners()),
    this.review.subscribe(() => this.notifyListeners()),
  ];

  constructor(
    private readonly _data: ClockInData,
    readonly day: string,
    /** How many words of each list are enough at first. */
    private readonly _firstWordCount = pageSize,
  ) {
    super();
  }

  /** How many words of a list to load at first. When it loads anew, no fewer than it has. */
  countToLoad(isLearned: boolean): number {
    return (isLearned ? this.learned : this.review).countToRequest(null, this._firstWordCount);
  }

  /** Loads the day, and its month if that isn't loaded yet. The last answer stays until the new one comes. */
  async load(leastTime = 0): Promise<void> {
    this.isLoading = true;
    this.failure = null;
    const hasNewNetwork = Connectivity.watchForNewNetwork();
    const count = Math.max(this.countToLoad(true), this.countToLoad(false));
    const firstReply = service.GetMyDailyRecord({ date: this.day, offset: 0, count }).then((reply) => {
      this.answer = answerOf(reply) ?? this.answer;
      return reply;
    });
    this.firstPageReply = firstReply;
    const month = this._data.monthOf(this.day);
    const [{ failure }, monthFailure] = await Promise.all([
      load(firstReply),
      month && !month.isLoaded ? load(this._data.load(month)).then((loaded) => loaded.failure) : null,
      this.learned.refresh(),
      this.review.refresh(),
      delay(leastTime),
    ]);
    if (firstReply !== this.firstPageReply) return;
    const cause = failure ?? monthFailure;
    if (cause && hasNewNetwork()) {
      await this.load();
      return;
    }
    this.isLoading = false;
    this.failure = cause;
    this._stopAwaitingNetwork();
    if (cause) {
      this._stopAwaitingNetwork = Connectivity.onceConnected(() => {
        if (this.hasListeners) void this.load();
      });
    }
    this.notifyListeners();
  }

  /** Loads again after the learner's tap, and shows the loading bar at once. */
  retry(): void {
    void this.load(retryTime);
    this.notifyListeners();
  }

  loadMore(offset: number, isLearnedPart: boolean): Promise<Reply<RespOfGetMyDailyRecord>> {
    return service.GetMyDailyRecord({ date: this.day, offset, count: pageSize, morePart: isLearnedPart ? 1 : 2 });
  }

  override dispose(): void {
    for (const stop of this._stopFollowing) stop();
    this._stopAwaitingNetwork();
    this.learned.dispose();
    this.review.dispose();
    super.dispose();
  }
}
