import type { ItemMeta, VideoUnit, VocMeta, VocSentence } from '~/data/messages';
import { InheritedVideoModel } from './inherited-video-model';
import { VocStudyStatus } from './voc-study-status';

/** How a page of the study run comes by its word. */
export enum VideoStudyDataType {
  /** The service looks the word up by its id. */
  LOADING_VOC_ID_ACTION = 'LOADING_VOC_ID_ACTION',
  /** The phone has kept it. */
  LOADING_DB_ACTION = 'LOADING_DB_ACTION',
  /** The service chooses the next one. */
  LOADING_NET_ACTION = 'LOADING_NET_ACTION',
  /** It is there. */
  STUDY_UNIT_DATA = 'STUDY_UNIT_DATA',
}

interface StudyData {
  videoUnit?: VideoUnit | null | undefined;
  /** The word with its sentences, for one that has no clip. */
  vocSentence?: VocSentence | null | undefined;
  nextTaskType?: number;
  vocIdFromVocabularyBook?: bigint;
  /** The word after this one in a list. */
  nextVocId?: bigint | undefined;
  isFirstLoading?: boolean;
  /** The word is said once as its card comes. */
  initialAutoPlay?: boolean;
  nextItemMeta?: ItemMeta | undefined;
  /** What the button says that leads on from this page. */
  nextUnitTips?: string;
  nextVocMeta?: VocMeta | undefined;
}

/** One page of the study run: its word, what the learner decided, and how it was left. It outlives the page's widgets. */
export class VideoStudyDataWrapper {
  videoUnit: VideoUnit | null = null;
  vocSentence: VocSentence | null = null;
  nextTaskType = 0;
  readonly vocIdFromVocabularyBook: bigint = 0n;
  nextVocId: bigint | null = null;
  isFirstLoading = false;
  initialAutoPlay = false;
  nextItemMeta: ItemMeta | null = null;
  nextUnitTips = '';
  nextVocMeta: VocMeta | null = null;

  readonly inheritedModel = new InheritedVideoModel();
  /** The word was shown or spoken. */
  keyWordsPlayed = false;
  /** The service has not taken the verdict yet. */
  needReportStudy = true;
  enterPageLogged = false;
  private _studyStatus = VocStudyStatus.NONE;

  constructor(
    readonly type: VideoStudyDataType,
    data: StudyData = {},
  ) {
    this.updateData(data);
  }

  /** What is left out, or is nothing, stays as it was. */
  updateData(data: StudyData): void {
    const given = Object.entries(data).filter(([, value]) => value !== undefined && value !== null);
    Object.assign(this, Object.fromEntries(given));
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

  get vocMeta(): VocMeta | null {
    return (this.videoUnit ? this.videoUnit.vocMeta : this.vocSentence?.vocInfo?.vocMeta) ?? null;
  }

  get itemMeta(): ItemMeta | null {
    return this.videoUnit?.itemDetail?.itemMeta ?? null;
  }
}
