import { Curves } from '~/toolkit/animation/curves';
import { ChangeNotifier, ValueNotifier } from '~/toolkit/notifier';
import { PageController } from '~/toolkit/scrolling/page-controller';
import { VideoFirstLoadingState as session } from '../session/video-first-loading-state';
import type { VocabularyListBaseLogic } from '../session/vocabulary-list-base-logic';
import { scriptLanguage, type VideoScriptLanguageNotifier } from '../video/video-script-language-notifier';
import { videoPlayingSpeed } from '../video/video-speed-notifier';
import { DialogActionType, LearnStayDialogNotifier } from './learn-stay-dialog-notifier';
import { type Occasion, type OccasionName, occasions } from './occasion';
import { PrefetchHelper } from './prefetch-helper';
import { VideoStudyDataType, VideoStudyDataWrapper } from './video-study-data-wrapper';
import { VocStudyStatus } from './voc-study-status';

const { LOADING_NET_ACTION, LOADING_VOC_ID_ACTION, STUDY_UNIT_DATA } = VideoStudyDataType;

export interface VideoPagerOptions {
  initialData: VideoStudyDataWrapper;
  occasion?: OccasionName;
  bookTitle?: string | undefined;
  bookId?: number | undefined;
  /** Where the clips are shown from, as their analytics call it, such as 'calendar'. */
  videoSource?: string;
  enterFrom?: string;
  isNewUserLanding?: boolean;
  /** The languages of the subtitles; if missing, those that the learner chose last. */
  scriptNotifier?: VideoScriptLanguageNotifier;
  /** The list whose words the pager shows one after the other. */
  list?: VocabularyListBaseLogic | undefined;
  /** Called with the id of each word that the learner comes to. */
  onWordSeen?: ((vocId: bigint) => void) | undefined;
  /** Goes on with the questions, for a clip that was opened from an answer sheet. */
  continueLearn?: (() => void) | undefined;
}

/**
 * What the pages of a pager share: their records, which of them is the current one, and the learner's choice of speed
 * and subtitles.
 */
export class VideoPagerState extends ChangeNotifier {
  readonly bookTitle: string;
  readonly bookId: number;
  readonly videoSource: string;
  readonly enterFrom: string;
  readonly isNewUserLanding: boolean;
  /** Whether the pager goes through words by their ids, and asks for no verdicts. */
  readonly isLoadingFromVocId: boolean;
  readonly occasion: Occasion;
  readonly list: VocabularyListBaseLogic | undefined;
  readonly continueLearn: () => void;

  readonly records: VideoStudyDataWrapper[];
  readonly prefetchHelper = new PrefetchHelper();
  readonly pageController = new PageController();
  currentPageIndex = 0;
  /** The page on which the learner was before the current one; -1 at first. */
  lastPageIndex = -1;
  /** The number of words that have loaded. For a list, it starts again at 0 with each report of study time. */
  videoCount = 0;
  /** The number of pages that a swipe can reach. In a study session, only `nextPage` leads to one that still loads. */
  pageCount = 1;
  private _maxPageIndex = 0;

  readonly scrollingNotifier = new ValueNotifier(false);
  /**
   * The word whose page is in sight; only its clip and its sounds play. Null if there is none, and while the pager
   * turns to another page.
   */
  readonly inSightNotifier = new ValueNotifier<VideoStudyDataWrapper | null>(null);
  private _restingRecord: VideoStudyDataWrapper | null;
  private _isCovered = false;
  /** Asks the page that shows to go on to the next word. */
  readonly nextPageNotifier = new ChangeNotifier();
  readonly dialogNotifier = new LearnStayDialogNotifier();
  readonly scriptNotifier: VideoScriptLanguageNotifier;
  readonly videoSpeedNotifier = videoPlayingSpeed;

  constructor({ initialData, continueLearn, ...options }: VideoPagerOptions) {
    super();
    this.bookTitle = options.bookTitle ?? '';
    this.bookId = options.bookId ?? 0;
    this.videoSource = options.videoSource ?? 'study';
    this.enterFrom = options.enterFrom ?? '';
    this.isNewUserLanding = options.isNewUserLanding ?? false;
    this.list = options.list;
    this.scriptNotifier = options.scriptNotifier ?? scriptLanguage;
    this.continueLearn = () => continueLearn?.();
    this.isLoadingFromVocId = initialData.type === LOADING_VOC_ID_ACTION;
    this.occasion = occasions[options.occasion ?? 'studySession'];
    this.records = [initialData];
    this._restingRecord = initialData;
    this.dialogNotifier.addListener(() => this._updateSight());
    this._updateSight();
    if (initialData.type === STUDY_UNIT_DATA) this.updatePagerData(initialData, { hasMore: true });
  }

  /** Whether something lies over the pages, or the client has left the screen. */
  set isCovered(isCovered: boolean) {
    this._isCovered = isCovered;
    this._updateSight();
  }

  private _setRestingPage(record: VideoStudyDataWrapper | null) {
    if (record === this._restingRecord) return;
    this._restingRecord = record;
    if (record) record.inheritedModel.pageActive = true;
    this._updateSight();
  }

  private _updateSight() {
    const { SHOWING, NEGATIVE_CLICK } = DialogActionType;
    // The clip pauses while the learner is asked whether to leave, and doesn't play again if they do.
    const isLeaving = [SHOWING, NEGATIVE_CLICK].includes(this.dialogNotifier.value);
    this.inSightNotifier.value = this._isCovered || isLeaving ? null : this._restingRecord;
  }

  get currentRecord(): VideoStudyDataWrapper {
    return this.records[this.currentPageIndex] as VideoStudyDataWrapper;
  }

  private get _previousRecord(): VideoStudyDataWrapper | null {
    return this.records[this.lastPageIndex] ?? null;
  }

  private get _canSwipeToEnd(): boolean {
    return this.isLoadingFromVocId || Boolean(this.records.at(-1)?.isLoaded);
  }

  /** Called when the word of a page has loaded. */
  updatePagerData(record: VideoStudyDataWrapper, { hasMore }: { hasMore: boolean }): void {
    this.videoCount++;
    if (!this.isLoadingFromVocId) session.sLogTotalNewLearnedVideoCount++;
    this.pageCount = this.records.length;
    if (hasMore && record === this.records.at(-1)) this.addPage();
    this.notifyListeners();
  }

  /** Adds the page of the word that follows the last one. */
  addPage(): void {
    const last = this.records.at(-1) as VideoStudyDataWrapper;
    if (typeof last.nextVocId === 'bigint') {
      const vocIdFromVocabularyBook = last.nextVocId;
      this.records.push(new VideoStudyDataWrapper(LOADING_VOC_ID_ACTION, { vocIdFromVocabularyBook }));
      this.pageCount++;
    } else {
      this.records.push(new VideoStudyDataWrapper(LOADING_NET_ACTION, {}, last));
    }
    this.notifyListeners();
  }

  /** Turns to the next page, also to one that still loads. */
  nextPage({ animate = true } = {}): void {
    const target = this.currentPageIndex + 1;
    if (target >= this.records.length) return;
    this._setRestingPage(null);
    if (target >= this.pageCount) {
      this.pageCount = target + 1;
      this.notifyListeners();
    }
    if (animate) void this.pageController.animateToPage(target, 300, Curves.fastOutSlowIn);
    else this.pageController.jumpToPage(target);
  }

  /** Called when another page fills most of the screen. True if the learner has been on that page before. */
  onPageChanged(index: number): boolean {
    const wasSeen = index <= this._maxPageIndex;
    this.lastPageIndex = this.currentPageIndex;
    this.currentPageIndex = index;
    this._maxPageIndex = Math.max(index, this._maxPageIndex);
    this._setRestingPage(null);
    this.notifyListeners();
    return wasSeen;
  }

  onScrollStart(): void {
    this.scrollingNotifier.value = true;
  }

  /**
   * The pager has come to rest. The word that the learner has left now shows its word card, unless the learner went
   * back from it before giving a verdict.
   */
  onScrollEnd(): void {
    const { currentPageIndex: current, lastPageIndex: last, currentRecord, _previousRecord: previous } = this;
    if (previous && (last < current || previous.hasVerdict)) previous.inheritedModel.showWordCard();
    // If the learner knows a word, the pager slides to the next one by itself. If they stop it with a finger and stay,
    // the word's card shows.
    if (currentRecord.hasVerdict && !currentRecord.inheritedModel.hideEntryLayer && currentRecord.isLoaded) {
      currentRecord.inheritedModel.showWordCard();
    }
    this.pageCount = Math.max(current + 1, this.records.length - (this._canSwipeToEnd ? 0 : 1));
    this.notifyListeners();
    this.scrollingNotifier.value = false;
    this._setRestingPage(currentRecord);
  }

  /** How many words of this round of study the learner has come to, this one included. 0 while it isn't known. */
  get currentCount(): number {
    const studiedCount = this.currentRecord.videoUnit?.userVocPackage?.studyCountPerRound;
    if (studiedCount !== undefined) return studiedCount + 1;
    const previous = this._previousRecord;
    const previousCount = previous?.videoUnit?.userVocPackage?.studyCountPerRound;
    if (!previous || previousCount === undefined) return 0;
    if (this.currentPageIndex <= this.lastPageIndex) return previousCount;
    if (!previous.nextItemMeta?.posterImgUrl) return 0;
    return previousCount + (previous.studyStatus === VocStudyStatus.TOO_SIMPLE ? 1 : 2);
  }

  /** The number of words in this round of study. */
  get totalCount(): number {
    const unit = this.currentRecord.videoUnit ?? this._previousRecord?.videoUnit;
    return unit?.userVocPackage?.dailyPlanCount ?? 0;
  }
}
