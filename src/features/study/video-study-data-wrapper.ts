import type { ItemMeta, RespOfNextStudyUnit, VideoUnit, VocMeta, VocSentence } from '~/data/messages';
import type { NextVocId } from '../session/vocabulary-list-base-logic';
import { InheritedVideoModel } from './inherited-video-model';
import { VocStudyStatus } from './voc-study-status';

/** How a page of a pager comes by its word. */
export enum VideoStudyDataType {
  /** The service looks the word up by its id. */
  LOADING_VOC_ID_ACTION = 'LOADING_VOC_ID_ACTION',
  /** The phone has kept the word. */
  LOADING_DB_ACTION = 'LOADING_DB_ACTION',
  /** The service chooses the next word. */
  LOADING_NET_ACTION = 'LOADING_NET_ACTION',
  /** The page is opened with the word. */
  STUDY_UNIT_DATA = 'STUDY_UNIT_DATA',
}

interface StudyData {
  videoUnit?: VideoUnit | undefined;
  /** The word with its sentences, for one that has no clip. */
  vocSentence?: VocSentence | undefined;
  /** The kind of unit that the service sends next. */
  nextTaskType?: number;
  vocIdFromVocabularyBook?: bigint;
  /** What comes after this word in its list. */
  nextVocId?: NextVocId | undefined;
  nextItemMeta?: ItemMeta | undefined;
  /** The text of the button that goes on from the clip. */
  nextUnitTips?: string;
  nextVocMeta?: VocMeta | undefined;
}

/** One page of a pager: its word, the learner's verdict, and which layers show. It outlives the page's widgets. */
export class VideoStudyDataWrapper {
  videoUnit: VideoUnit | null = null;
  vocSentence: VocSentence | null = null;
  nextTaskType = 0;
  readonly vocIdFromVocabularyBook: bigint = 0n;
  nextVocId: NextVocId = 'end';
  nextItemMeta: ItemMeta | null = null;
  nextUnitTips = '';
  nextVocMeta: VocMeta | null = null;

  readonly inheritedModel = new InheritedVideoModel();
  /** Whether the clip has come to the sentence with the word, or has ended. */
  keyWordsPlayed = false;
  /** The service has not taken the verdict yet. */
  needReportStudy = true;
  enterPageLogged = false;
  hasPlayer = false;
  private _studyStatus = VocStudyStatus.NONE;

  constructor(
    readonly type: VideoStudyDataType,
    data: StudyData = {},
    /** The page before this one, which may have announced this page's word. */
    private readonly _previous: VideoStudyDataWrapper | null = null,
  ) {
    this.updateData(data);
  }

  /** Takes the service's answer to the request for the next word. */
  takeUnit({ videoUnit, nextTaskType, nextItemMeta, nextUnitTips, nextVocMeta }: RespOfNextStudyUnit): this {
    const announcedVocId = this.vocMeta?.vocId;
    this.updateData({ videoUnit, nextTaskType, nextItemMeta, nextUnitTips, nextVocMeta });
    // Now that this page has its unit, the page before needn't announce the word any more.
    if (this._previous) Object.assign(this._previous, { nextItemMeta: null, nextVocMeta: null });
    // This word wasn't announced, so the learner can't have said anything of it yet.
    if (this.vocMeta?.vocId !== announcedVocId) {
      this._studyStatus = VocStudyStatus.NONE;
      Object.assign(this.inheritedModel, new InheritedVideoModel());
    }
    return this;
  }

  /** Fields that are missing in `data` stay as they were. */
  updateData(data: StudyData): void {
    for (const [name, value] of Object.entries(data)) if (value !== undefined) Object.assign(this, { [name]: value });
  }

  get isLoaded(): boolean {
    return Boolean(this.videoUnit ?? this.vocSentence);
  }

  get studyStatus(): VocStudyStatus {
    return this._studyStatus;
  }

  /** A verdict that the service has taken is final. */
  set studyStatus(status: VocStudyStatus) {
    if (this.needReportStudy) this._studyStatus = status;
  }

  get hasVerdict(): boolean {
    return this._studyStatus !== VocStudyStatus.NONE;
  }

  /** The word. Until its unit has come, the one that the page before has announced. */
  get vocMeta(): VocMeta | null {
    if (!this.isLoaded) return this._previous?.nextVocMeta ?? null;
    return (this.videoUnit ?? this.vocSentence?.vocInfo)?.vocMeta ?? null;
  }

  get itemMeta(): ItemMeta | null {
    if (!this.isLoaded) return this._previous?.nextItemMeta ?? null;
    return this.videoUnit?.itemDetail?.itemMeta ?? null;
  }
}
