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
import { addedBook, TaskManager } from '../tasks/task-manager';
import { StudyTime } from './study-time';

/** How long the answer to the very first question may wait for whoever needs it. */
const firstAnswerLife = 5000;

type Interest = Pick<SmartTag, 'tagId' | 'selected'>;

/** The plan of a book, as the service's answer brings that of a new one. */
type CreatedPlan = Pick<RespOfCreateSmartPlan, 'smartPlan'>;

const makerOfBooks = () =>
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
  /** How often what it tells of had changed when the service was asked; null before that. */
  changeCount: number | null;
}

const isOutdated = ({ changeCount }: StudyLoad) => changeCount !== null && changeCount !== countChanges(studyChanges);

/** What the service's answer about the learner's studies tells of. */
export const studyChanges = [serviceChanges.books, serviceChanges.words, serviceChanges.days, serviceChanges.teams];

/** Whether all words of the round are learned, so that another one may start. */
export const isRoundDone = ({ dailyPlanCount, dailyTotalStudyCount, remainCountPerRound }: UserVocPackage) =>
  dailyPlanCount > 0 && dailyTotalStudyCount > 0 && remainCountPerRound <= 0;

/**
 * What all study pages know of the learner's studies. It keeps the last good answers of the service, and tells of each new
 * one.
 */
export class LearnData extends ChangeNotifier {
  static readonly instance = new LearnData();

  /** The running study session goes on into the next unit of the book. */
  isCrossUnitLearn = false;
  /** Whether the study screens show a daily target in place of the plan's progress. */
  useTargetStyleABTest = true;

  private _myStudyResp: RespOfGetMyStudy | null = null;
  /** How often anything that it tells of had changed when it was asked for. */
  private _changeCount = 0;
  private _vocPackage: VocPackage | null = null;
  private _vocMastery: { packId: number; response: RespOfGetMyVocMastery } | null = null;
  private _loading: StudyLoad | null = null;
  private _first: StudyLoad | null = null;
  private _bookMaker = makerOfBooks();

  private constructor() {
    super();
    User.instance.learnerNotifier.addListener(() => this._forget());
  }

  /** Nothing of one learner may show up for the next. */
  private _forget(): void {
    this._myStudyResp = null;
    this._vocPackage = null;
    this._loading = null;
    this._first = null;
    this._vocMastery = null;
    this._bookMaker = makerOfBooks();
    this.isCrossUnitLearn = false;
    this.notifyListeners();
  }

  /** Begins the first load while the client still builds its first page. Whoever asks soon gets its answer. */
  startLoading(): void {
    const first = this._begin();
    this._first = first;
    Timer.run(firstAnswerLife, () => {
      if (this._first === first) this._first = null;
    });
  }

  /** Loads the study state; whoever asks while a load is under way shares its answer. Null when there is none. */
  loadingStudyData(): Promise<RespOfGetMyStudy | null> {
    if (!this._loading || isOutdated(this._loading)) {
      const loading = this._first && !isOutdated(this._first) ? this._first : this._begin();
      this._first = null;
      this._loading = loading;
      void loading.answer.finally(() => {
        if (this._loading === loading) this._loading = null;
      });
    }
    return this._loading.answer;
  }

  private _begin(): StudyLoad {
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
    // A later one was faster.
    if (changeCount < this._changeCount) return this._myStudyResp;
    if (StudyTime.settle(response.studyDuration)) void Outbox.instance.sendAll();
    this.useTargetStyleABTest = response.abParams?.useTargetStyle === 1;
    this._myStudyResp = response;
    this._changeCount = changeCount;
    this.notifyListeners();
    return response;
  }

  /** Gives the last good state, and loads it only where there is none, or where something of it has changed since. */
  async catchUp(): Promise<RespOfGetMyStudy | null> {
    const isUpToDate = this._myStudyResp && this._changeCount === countChanges(studyChanges);
    return (!isUpToDate && (await this.loadingStudyData())) || this._myStudyResp;
  }

  /** The report of the launch tells of it too. Once the study data has come, that counts no more. */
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

  /** The counts of today's words. */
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

  /** Today's plan is done, and another round may start. */
  isStudyAgain(): boolean {
    const words = this.getUserVocPackage();
    return words !== null && isRoundDone(words) && (this.useTargetStyleABTest || this.isCompletedClockIn());
  }

  /** The learner's word book; between two books, the last one. */
  getPackInfo(vocPackage?: VocPackage | null): VocPackage | null {
    this._vocPackage =
      vocPackage ?? this.getDailyVocPackage()?.pack ?? this.getFinishVocPackage()?.vocPackage ?? this._vocPackage;
    return this._vocPackage;
  }

  /** Whether a book is the one being studied. Nobody knows before the learn tab has its data. */
  isStudied(book: VocPackage | undefined): boolean {
    const today = this.getDailyVocPackage();
    return !today || today.pack?.packageId === book?.packageId;
  }

  async loadMyPackPlan(packId: number | null): Promise<Reply<RespOfGetMyPackPlan>> {
    return packId === null ? null : service.GetMyPackPlan({ packId });
  }

  /** Loads how well the learner knows the words of a book. Null when there is no answer, or a failure. */
  async loadVocMasteryData(packId: number | null): Promise<RespOfGetMyVocMastery | null> {
    if (packId === null) return null;
    const isSameLearner = User.instance.watchLearner();
    const response = answerOf(await service.GetMyVocMastery({ packId }));
    if (!isSameLearner()) return null;
    if (response || packId !== this._vocMastery?.packId) this._vocMastery = response && { packId, response };
    this.notifyListeners();
    return response;
  }

  /** What the last load gave, if it was of this book. */
  getVocMastery(packId: number | null): RespOfGetMyVocMastery | null {
    return this._vocMastery?.packId === packId ? this._vocMastery.response : null;
  }

  /** What `requestCreateAIBook` begins with, for whoever has something else to ask for at the same time. */
  prepareAIBook() {
    return this._bookMaker.prepare();
  }

  /** Has the service make a word book for the interests that the learner picked: one, though its answer may get lost. */
  async requestCreateAIBook(
    interests: readonly Interest[] = [],
    preparation = this.prepareAIBook(),
  ): Promise<Reply<CreatedPlan>> {
    const smartTags = chosenIds(interests);
    const request = () => service.CreateSmartPlan({ smartTags });
    const reply = await this._bookMaker.make(nameOf(smartTags), request, preparation);
    const book = answerOf(reply)?.smartPlan?.vocPackage;
    // It is new, though the service may list it among the learner's own at once.
    if (book && TaskManager.moreVocPackageStarted) addedBook.value = book.packageId;
    return reply;
  }
}

const chosenIds = (interests: readonly Interest[] = []) =>
  interests.filter(({ selected }) => selected === 1).map(({ tagId }) => tagId);

/** The same for the same interests, in whichever order they were chosen. */
const nameOf = (interests: readonly number[]) => [...interests].sort().join();
