import { Curves } from '~/toolkit/animation/curves';
import { ChangeNotifier, ValueNotifier } from '~/toolkit/notifier';
import { PageController } from '~/toolkit/scrolling/page-controller';
import { LearnStayDialogNotifier } from '../session/learn-stay-dialog-notifier';
import { ScriptLanguage } from '../video/script-language';
import { LearningSetting } from './learning-setting';
import { VideoStudyDataType, VideoStudyDataWrapper } from './video-study-data-wrapper';
import { VocStudyStatus } from './voc-study-status';

const { LOADING_NET_ACTION, LOADING_VOC_ID_ACTION, STUDY_UNIT_DATA } = VideoStudyDataType;

export interface VideoPagerOptions {
  initialData?: VideoStudyDataWrapper | undefined;
  bookTitle?: string;
  bookId?: number;
  scriptLanguage?: ScriptLanguage;
  /** The page, in the words of the clips' analytics. */
  videoSource?: string;
  enterFrom?: string;
  isNewUserLanding?: boolean;
  /** How the page goes on that shows its word's clip in a pager. */
  continueLearn?: (() => void) | undefined;
}

/**
 * What the pages of a pager share: their records, where the learner is among them, and what the learner has chosen. It
 * tells its listeners when the words, the place or the count have changed.
 */
export class VideoPagerState extends ChangeNotifier {
  readonly bookTitle: string;
  readonly bookId: number;
  readonly videoSource: string;
  readonly enterFrom: string;
  readonly isNewUserLanding: boolean;
  /** The pager goes through words by their ids, and asks for no verdicts. */
  readonly isLoadingFromVocId: boolean;
  readonly continueLearn: () => void;

  readonly records: VideoStudyDataWrapper[];
  readonly pageController = new PageController();
  currentPageIndex = 0;
  lastPageIndex = -1;
  /** The words that have come so far. */
  videoCount = 0;

  readonly scrollingNotifier = new ValueNotifier(false);
  /** The page that came up last. */
  readonly onPageChangedNotifier = new ValueNotifier(-1);
  /** Asks the page that shows to go on to the next word. */
  readonly nextPageNotifier = new ChangeNotifier();
  readonly dialogNotifier = new LearnStayDialogNotifier();
  readonly scriptNotifier: ValueNotifier<ScriptLanguage>;
  /** The speed chosen in this pager; 0 until there is one. */
  readonly videoSpeedNotifier = new ValueNotifier(0);
  readonly learningSetting = new LearningSetting();

  constructor(options: VideoPagerOptions = {}) {
    super();
    const { initialData, continueLearn } = options;
    this.bookTitle = options.bookTitle ?? '';
    this.bookId = options.bookId ?? 0;
    this.videoSource = options.videoSource ?? 'study';
    this.enterFrom = options.enterFrom ?? '';
    this.isNewUserLanding = options.isNewUserLanding ?? false;
    this.continueLearn = () => continueLearn?.();
    this.scriptNotifier = new ValueNotifier(options.scriptLanguage ?? ScriptLanguage.ZH_EN);
    this.isLoadingFromVocId = initialData?.type === LOADING_VOC_ID_ACTION;
    this.records = [initialData ?? new VideoStudyDataWrapper(LOADING_NET_ACTION)];
    if (initialData?.type === STUDY_UNIT_DATA) this.updatePagerData(0, { hasMore: true });
  }

  get currentRecord(): VideoStudyDataWrapper {
    return this.records[this.currentPageIndex] as VideoStudyDataWrapper;
  }

  private get _lastRecord(): VideoStudyDataWrapper | null {
    return this.records[this.lastPageIndex] ?? null;
  }

  get hasNextPage(): boolean {
    return this.currentPageIndex < this.records.length - 1;
  }

  /** Takes the news that the word of a page has come, and adds the next page behind the last one. */
  updatePagerData(position: number, { hasMore, nextVocId = 0n }: { hasMore: boolean; nextVocId?: bigint }): void {
    this.videoCount++;
    if (hasMore && position === this.records.length - 1) {
      const next = this.isLoadingFromVocId
        ? new VideoStudyDataWrapper(LOADING_VOC_ID_ACTION, { vocIdFromVocabularyBook: nextVocId })
        : new VideoStudyDataWrapper(LOADING_NET_ACTION);
      this.records.push(next);
    }
    this.notifyListeners();
  }

  /** Slides on to the next page. */
  nextPage(): void {
    void this.pageController.animateToPage(this.currentPageIndex + 1, 300, Curves.fastOutSlowIn);
  }

  /** How many words of today the learner has come to, this one included. 0 while it isn't known. */
  get currentCount(): number {
    const studied = this.currentRecord.videoUnit?.userVocPackage?.studyCountPerRound;
    if (studied !== undefined) return studied + 1;
    const last = this._lastRecord;
    const before = last?.videoUnit?.userVocPackage?.studyCountPerRound;
    if (!last || before === undefined) return 0;
    if (this.currentPageIndex <= this.lastPageIndex) return before;
    if (!last.nextItemMeta?.posterImgUrl) return 0;
    return before + (last.studyStatus === VocStudyStatus.TOO_SIMPLE ? 1 : 2);
  }

  /** How many words today has. */
  get totalCount(): number {
    const unit = this.currentRecord.videoUnit ?? this._lastRecord?.videoUnit;
    return unit?.userVocPackage?.dailyPlanCount ?? 0;
  }
}
