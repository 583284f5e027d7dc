import type {
  DailyVocPackage,
  FinishVocPackageStat,
  RespOfCreateSmartPlan,
  RespOfGetMyPackPlan,
  RespOfGetMyStudy,
  RespOfGetMyVocMastery,
  SmartTag,
  UserHistoryRecord,
  UserVocPackage,
  VocPackage,
} from '~/data/messages';
import { Maker } from '~/data/once';
import { Outbox } from '~/data/outbox';
import { answerOf, Refusal, type Reply } from '~/data/reply';
import { service } from '~/data/service';
import { countChanges, serviceChanges } from '~/data/service-changes';
import { User } from '~/data/user';
import { Timer } from '~/toolkit/clock';
import { reportError } from '~/toolkit/errors';
import { ChangeNotifier } from '~/toolkit/notifier';
import { addedBookId, TaskManager } from '../tasks/task-manager';
import { StudyTime } from './study-time';

/** Milliseconds after `startLoading` in which `loadingStudyData` takes over its load, and doesn't begin another. */
const firstLoadLifetime = 5000;

type Interest = Pick<SmartTag, 'tagId' | 'selected'>;

/** A book's plan, in the form in which the service answers `CreateSmartPlan`. */
type CreatedPlan = Pick<RespOfCreateSmartPlan, 'smartPlan'>;

const createBookMaker = () =>
  new Maker(
    listPlans,
    ({ smartPlan }: CreatedPlan) => smartPlan?.vocPackage?.packageId,
    ({ smartPlan }) => (smartPlan?.vocPackage?.isSmartPack === 1 ? nameOf(chosenIds(smartPlan.smartTags)) : null),
  );

async function listPlans(): Promise<Reply<CreatedPlan[]>> {
  const reply = await service.GetMyPackPlan({});
  if (!reply || reply instanceof Refusal) return reply;
  return reply.vocPackageList.map((smartPlan) => ({ smartPlan }));
}

interface StudyLoad {
  answer: Promise<RespOfGetMyStudy | null>;
  /** The count of `studyChanges` when the service was asked; null before that. */
  changeCount: number | null;
}

const isOutdated = ({ changeCount }: StudyLoad) => changeCount !== null && changeCount !== countChanges(studyChanges);

/** The changes that make the service's answer about the learner's studies out of date. */
export const studyChanges = [serviceChanges.books, serviceChanges.words, serviceChanges.days, serviceChanges.teams];

/** Whether all words of this round of study are learned, so that another round may start. */
export const isRoundDone = ({ dailyPlanCount, dailyTotalStudyCount, remainCountPerRound }: UserVocPackage) =>
  dailyPlanCount > 0 && dailyTotalStudyCount > 0 && remainCountPerRound <= 0;

/**
 * What all study pages know of the learner's studies. It keeps the last good answers of the service, and tells its
 * listeners of each new one.
 */
export class LearnData extends ChangeNotifier {
  static readonly instance = new LearnData();

  /** Whether the learner has just finished a unit of the book, so that study goes on in the next one. */
  isCrossUnitLearn = false;
  /** Whether the study screens show a daily target in place of the plan's progress. */
  useTargetStyleABTest = true;

  private _myStudyResp: RespOfGetMyStudy | null = null;
  /** The count of `studyChanges` when the service was asked for `_myStudyResp`. */
  private _changeCount = 0;
  private _vocPackage: VocPackage | null = null;
  private _vocMastery: { packId: number; response: RespOfGetMyVocMastery } | null = null;
  private _currentLoad: StudyLoad | null = null;
  private _firstLoad: StudyLoad | null = null;
  private _bookMaker = createBookMaker();

  private constructor() {
    super();
    User.instance.learnerNotifier.addListener(() => this._forgetLearner());
  }

  /** Nothing of one learner may show up for the next. */
  private _forgetLearner(): void {
    this._myStudyResp = null;
    this._vocPackage = null;
    this._currentLoad = null;
    this._firstLoad = null;
    this._vocMastery = null;
    this._bookMaker = createBookMaker();
    this.isCrossUnitLearn = false;
    this.notifyListeners();
  }

  /**
   * Begins the first load while the client still builds its first page. If `loadingStudyData` is called soon after, it
   * gives the answer to this load.
   */
  startLoading(): void {
    const first = this._beginLoad();
    this._firstLoad = first;
    Timer.run(firstLoadLifetime, () => {
      if (this._firstLoad === first) this._firstLoad = null;
    });
  }

  /**
   * Loads the study data; null if that fails. Calls during a load share its answer, unless something has changed since
   * the service was asked.
   */
  loadingStudyData(): Promise<RespOfGetMyStudy | null> {
    if (!this._currentLoad || isOutdated(this._currentLoad)) {
      const loading = this._firstLoad && !isOutdated(this._firstLoad) ? this._firstLoad : this._beginLoad();
      this._firstLoad = null;
      this._currentLoad = loading;
      void loading.answer.finally(() => {
        if (this._currentLoad === loading) this._currentLoad = null;
      });
    }
    return this._currentLoad.answer;
  }

  private _beginLoad(): StudyLoad {
    const load: StudyLoad = { changeCount: null, answer: this._load((count) => (load.changeCount = count)) };
    load.answer = load.answer.catch((error) => {
      reportError(error, 'uncaught');
      return null;
    });
    return load;
  }

  private async _load(onAsk: (changeCount: number) => void): Promise<RespOfGetMyStudy | null> {
    await User.instance.initialize();
    const isSameLearner = User.instance.watchLearner();
    await StudyTime.recover();
    await Outbox.instance.settle();
    const changeCount = countChanges(studyChanges);
    onAsk(changeCount);
    const response = answerOf(await service.GetMyStudy({ reqPart: 1n }));
    if (!response || !isSameLearner()) return null;
    // The answer to a later request has come first, and is newer than this one.
    if (changeCount < this._changeCount) return this._myStudyResp;
    if (StudyTime.takeDayTotal(response.studyDuration)) void Outbox.instance.sendAll();
    this.useTargetStyleABTest = response.abParams?.useTargetStyle === 1;
    this._myStudyResp = response;
    this._changeCount = changeCount;
    this.notifyListeners();
    return response;
  }

  /** Gives the study data. Loads it only if there is none yet, or if something has changed since the last load. */
  async catchUp(): Promise<RespOfGetMyStudy | null> {
    const isUpToDate = this._myStudyResp && this._changeCount === countChanges(studyChanges);
    return (!isUpToDate && (await this.loadingStudyData())) || this._myStudyResp;
  }

  /** Takes `useTargetStyleABTest` from the answer to the launch report, unless study data has told it already. */
  takeTargetStyle(isTargetStyle: boolean): void {
    if (!this._myStudyResp) this.useTargetStyleABTest = isTargetStyle;
  }

  getDailyVocPackage(): DailyVocPackage | null {
    return this._myStudyResp?.vocPackage ?? null;
  }

  async getDailyVocPackageAndLoadingIfEmpty(): Promise<DailyVocPackage | null> {
    if (!this.getDailyVocPackage()) await this.loadingStudyData();
    return this.getDailyVocPackage();
  }

  getFinishVocPackage(): FinishVocPackageStat | null {
    return this._myStudyResp?.finishVocPackage ?? null;
  }

  getUserHistoryRecord(): UserHistoryRecord | null {
    return this._myStudyResp?.userHistory ?? null;
  }

  /** The counts of words: today's, those of this round of study, and those learned in the whole book. */
  getUserVocPackage(): UserVocPackage | null {
    return this._myStudyResp?.userVocPack ?? this.getDailyVocPackage()?.userVocPack ?? null;
  }

  /** Today's study time in seconds. */
  getTodayLearnTime(): number {
    return this._myStudyResp?.studyDuration ?? 0;
  }

  isCompletedClockIn({ defaultValue = false } = {}): boolean {
    return this._myStudyResp ? this._myStudyResp.todayClockIn > 0 : defaultValue;
  }

  /** Whether today's plan is done, and another round of study may start. */
  isStudyAgain(): boolean {
    const words = this.getUserVocPackage();
    return words !== null && isRoundDone(words) && (this.useTargetStyleABTest || this.isCompletedClockIn());
  }

  /** The given book, or else the one that the learner studies; between two books, the last one. */
  getPackInfo(vocPackage?: VocPackage | null): VocPackage | null {
    this._vocPackage =
      vocPackage ?? this.getDailyVocPackage()?.pack ?? this.getFinishVocPackage()?.vocPackage ?? this._vocPackage;
    return this._vocPackage;
  }

  /** Whether a book is the one being studied. True for any book while the study data names none, or has yet to come. */
  isBeingStudied(book: VocPackage | undefined): boolean {
    const today = this.getDailyVocPackage();
    return !today || today.pack?.packageId === book?.packageId;
  }

  async loadMyPackPlan(packId: number | null): Promise<Reply<RespOfGetMyPackPlan>> {
    return packId === null ? null : service.GetMyPackPlan({ packId });
  }

  /** Loads how well the learner knows the words of a book. Null if the load fails. */
  async loadVocMasteryData(packId: number | null): Promise<RespOfGetMyVocMastery | null> {
    if (packId === null) return null;
    const isSameLearner = User.instance.watchLearner();
    const response = answerOf(await service.GetMyVocMastery({ packId }));
    if (!isSameLearner()) return null;
    if (response || packId !== this._vocMastery?.packId) this._vocMastery = response && { packId, response };
    this.notifyListeners();
    return response;
  }

  /** What `loadVocMasteryData` has loaded for a book, or null. Only one book's answer is kept. */
  getVocMastery(packId: number | null): RespOfGetMyVocMastery | null {
    return this._vocMastery?.packId === packId ? this._vocMastery.response : null;
  }

  /**
   * The first step of `requestCreateAIBook`: loads the books that the learner has. A page that has to load something
   * else too calls this first, and hands the result in as `preparation`.
   */
  prepareAIBook() {
    return this._bookMaker.prepare();
  }

  /**
   * Has the service make a word book for the interests that the learner picked. A second try after a lost answer makes
   * no second book.
   */
  async requestCreateAIBook(
    interests: readonly Interest[] = [],
    preparation = this.prepareAIBook(),
  ): Promise<Reply<CreatedPlan>> {
    const smartTags = chosenIds(interests);
    const request = () => service.CreateSmartPlan({ smartTags });
    const reply = await this._bookMaker.make(nameOf(smartTags), request, preparation);
    const book = answerOf(reply)?.smartPlan?.vocPackage;
    // Lets the book finish the task of adding books when its plan is saved, even if the service already lists it as the
    // learner's own by then.
    if (book && TaskManager.moreVocPackageStarted) addedBookId.value = book.packageId;
    return reply;
  }
}

const chosenIds = (interests: readonly Interest[] = []) =>
  interests.filter(({ selected }) => selected === 1).map(({ tagId }) => tagId);

/** A name for a choice of interests. The order in which they were chosen makes no difference. */
const nameOf = (interests: readonly number[]) => [...interests].sort().join();
