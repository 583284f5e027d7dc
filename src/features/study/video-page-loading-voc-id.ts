import { answerOf } from '~/data/reply';
import { service } from '~/data/service';
import { LoadingErrorType } from '~/kit/loading/loading-error-type';
import { ToastUtil } from '~/kit/toasts/toast-util';
import { OrientationState } from '../session/orientation-state';
import { noNextVocId, VocabularyListVideoNotifier } from '../session/vocabulary-list-video-notifier';
import { UnitPage } from './unit-page';

/** Stands for a next word that may exist: its page of the list didn't come. */
const notLoaded = -1n;

/** A word that was looked up, or that stands in a list with others: it asks for no verdict, and begins with its card. */
export class VideoPageLoadingVocId extends UnitPage {
  override initState() {
    this.props.record.inheritedModel.showWordCard();
    super.initState();
  }

  /** A word of a list counts as seen once its unit is there. */
  protected override get loadsAhead(): boolean {
    return false;
  }

  protected override async fetchUnit(): Promise<LoadingErrorType | null> {
    const { pager, record } = this.props;
    const vocId = record.vocIdFromVocabularyBook;
    if (!vocId) {
      ToastUtil.showShortToast('单词id为空');
      return LoadingErrorType.NO_SERVER;
    }
    const nextVocId = this._getNextVocId();
    const response = answerOf(await service.GetVideoUnit({ vocId, packId: pager.bookId }));
    if (!response?.videoUnit && !response?.vocSentence) return LoadingErrorType.NO_SERVER;
    const { videoUnit, vocSentence } = response;
    record.updateData({ videoUnit, vocSentence, nextVocId: await nextVocId });
    pager.updatePagerData(record, { hasMore: this._hasMore });
    return null;
  }

  private get _hasMore(): boolean {
    return (this.props.record.nextVocId ?? 0n) > 0n;
  }

  private async _getNextVocId(): Promise<bigint | undefined> {
    const { pager, record } = this.props;
    if (!pager.occasion.isOfList) return undefined;
    const list = VocabularyListVideoNotifier.sharedInstance;
    return list.getNextVocId(record.vocIdFromVocabularyBook).catch(() => undefined);
  }

  /** At the end of the list there is nothing more to see. */
  protected override async nextPage(): Promise<void> {
    const { pager, record } = this.props;
    if (record.nextVocId === noNextVocId) {
      this.exit();
      return;
    }
    if (record.nextVocId === notLoaded) {
      record.updateData({ nextVocId: await this._getNextVocId() });
      if (this._hasMore) pager.addPage();
    }
    if (pager.currentRecord !== pager.records.at(-1)) {
      pager.nextPage();
      return;
    }
    const failure = record.nextVocId === notLoaded && VocabularyListVideoNotifier.sharedInstance.bizLogic?.failure;
    ToastUtil.showShortToast(failure ? failure.message : '暂无更多单词');
  }

  protected override exit(): void {
    OrientationState.onBack(this, { backToHome: false });
  }
}
