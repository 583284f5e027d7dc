import { skipVideo } from '~/data/study-flags';
import { AppLogUtil } from '~/host/app-log';
import { Connectivity } from '~/host/connectivity';
import { LoadingBar } from '~/kit/loading/loading-bar';
import { LoadingError } from '~/kit/loading/loading-error';
import { LoadingErrorType } from '~/kit/loading/loading-error-type';
import { Navigator } from '~/toolkit/navigation/navigator';
import { StatefulWidget } from '~/toolkit/widget';
import { BlurredPoster } from '../video/blurred-poster';
import { posterAddress } from './cards/poster-address';
import { EntryVocabularyLayer } from './entry-vocabulary-layer';
import { DialogActionType } from './learn-stay-dialog-notifier';
import { StudyVerdicts } from './study-verdicts';
import styles from './unit-page.module.css';
import type { VideoPagerState } from './video-pager-state';
import type { VideoStudyDataWrapper } from './video-study-data-wrapper';
import { VideoStudyPage } from './video-study-page';
import { VocStudyStatus } from './voc-study-status';

export interface UnitPageProps {
  pager: VideoPagerState;
  record: VideoStudyDataWrapper;
}

/**
 * The page of one word. In a study session, it begins with the card that asks for a verdict. If the learner knows the
 * word, the next page follows, else the clip, or with `skipVideo` the word card. A verdict that is given before the
 * word's unit has loaded takes effect once it has.
 */
export abstract class UnitPage extends StatefulWidget<UnitPageProps> {
  private _error: LoadingErrorType | null = null;
  private _hasEntryCard = true;

  private _isUnitRequested = false;

  /** The page's name in the developers' log. */
  protected readonly traceName: string = 'VideoPageLoadingCache';

  /** Whether the unit is loaded as soon as an edge of the page shows, and not only once the page has come to rest. */
  protected get loadsAhead(): boolean {
    return true;
  }

  /** Loads the word's unit into the record. Gives the error if that fails, else null. */
  protected abstract fetchUnit(): Promise<LoadingErrorType | null>;

  private get _isCurrent(): boolean {
    return this.props.pager.currentRecord === this.props.record;
  }

  /** Lets the developers follow what became of a page. */
  protected trace(message: string): void {
    const { pager, record } = this.props;
    const position = pager.records.indexOf(record);
    void AppLogUtil.onEventForDev(`mainLearn ${this.traceName}`, `${message} - position ${position}`).catch(() => {});
  }

  override initState() {
    this.trace('initState');
    const { pager } = this.props;
    this.own(pager.nextPageNotifier.subscribe(() => this._isCurrent && this.nextPage()));
    this.own(pager.scrollingNotifier.subscribe(this._onScroll));
    this._loadIfDue();
  }

  override dispose() {
    this.trace('dispose');
  }

  private _loadIfDue() {
    const { pager, record } = this.props;
    const isDue = this.loadsAhead || (this._isCurrent && !pager.scrollingNotifier.value);
    if (this._isUnitRequested || record.isLoaded || !isDue) return;
    this._isUnitRequested = true;
    void this._loadingData();
  }

  private async _loadingData() {
    let error = (await Connectivity.isWorthATry()) ? await this.fetchUnit() : LoadingErrorType.NO_SERVER;
    if (error && (await Connectivity.checkOrNone()) === 'none') error = LoadingErrorType.NO_NETWORK;
    if (error) this.trace('预取数据返回失败，直接展示错误页面');
    this.setState(() => {
      this._error = error;
    });
    const { studyStatus, isLoaded, hasVerdict } = this.props.record;
    if (isLoaded && hasVerdict) StudyVerdicts.send(this.props.record);
    if (isLoaded && studyStatus.isSkipped && this._isCurrent && this.mounted) {
      this.trace('当前已经在loading页面，直接跳下一页不需要动画');
      this.props.pager.nextPage({ animate: false });
    }
  }

  private readonly _onScroll = () => {
    this._loadIfDue();
    if (this._hasEntryCard && this.props.record.inheritedModel.hideEntryLayer) this.setState();
  };

  private readonly _retryCallback = () => {
    this.setState(() => {
      this._error = null;
    });
    void this._loadingData();
  };

  /** Asks the learner whether to leave the study session. */
  protected exit(): void {
    void Navigator.of(this)?.maybePop();
  }

  private readonly _onVerdict = (status: VocStudyStatus) => {
    const { pager, record } = this.props;
    const showsClip = !status.isSkipped;
    const isLeaving = pager.dialogNotifier.value === DialogActionType.SHOWING;
    if (!this._isCurrent || (showsClip && isLeaving)) return;
    StudyVerdicts.give(record, status);
    if (showsClip) {
      this._showVideo();
    } else {
      this.trace('click button to next page');
      this.nextPage();
    }
  };

  private _showVideo() {
    const { pager, record } = this.props;
    this.trace('click button to show video');
    if (!record.isLoaded) this.trace('预取数据还没有回来，自动播放已经完成，显示loading');
    this.setState(() => {
      Object.assign(record.inheritedModel, {
        hideEntryLayer: true,
        entryVocabularyLayerVisible: false,
        videoCompleteLayerVisible: skipVideo.value,
        pageActive: true,
      });
    });
    pager.notifyListeners();
  }

  protected nextPage(): unknown {
    const { pager, record } = this.props;
    if (!record.hasVerdict) StudyVerdicts.give(record, VocStudyStatus.UNKNOWN);
    this.trace(record.isLoaded ? 'do nextPage' : '预取数据还没有回来，当前页显示loading，数据回来后跳转到下一页');
    return record.isLoaded ? pager.nextPage() : this.setState();
  }

  protected override build() {
    const { pager, record } = this.props;
    const poster = record.itemMeta?.posterImgUrl;
    return (
      <div className={styles.page}>
        {poster && <BlurredPoster key={poster} address={posterAddress(poster)} />}
        {this._buildContent(pager, record)}
      </div>
    );
  }

  private _buildContent(pager: VideoPagerState, record: VideoStudyDataWrapper) {
    const { isLoaded, hasVerdict, vocMeta, inheritedModel } = record;
    this._hasEntryCard = !inheritedModel.hideEntryLayer;
    if (isLoaded && !this._hasEntryCard) return <VideoStudyPage pager={pager} data={record} />;
    if (vocMeta && (isLoaded || (vocMeta.vocabulary && !hasVerdict))) {
      return <EntryVocabularyLayer pager={pager} data={record} onVerdict={this._onVerdict} />;
    }
    if (!this._error) return <LoadingBar isDarkTheme initialShow />;
    return (
      <LoadingError
        errorType={this._error}
        positiveCallback={this._retryCallback}
        negativeCallback={() => this.exit()}
      />
    );
  }
}
