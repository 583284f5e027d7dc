import { answerOf } from '~/data/reply';
import { service } from '~/data/service';
import { LoadingErrorType } from '~/kit/loading/loading-error-type';
import { ToastUtil } from '~/kit/toasts/toast-util';
import { OrientationState } from '../session/orientation-state';
import { UnitPage } from './unit-page';

/** A word that is only looked at. The page asks for no verdict, and begins with the word card. */
export class VideoPageLoadingVocId extends UnitPage {
  override initState() {
    this.props.record.inheritedModel.showWordCard();
    super.initState();
  }

  /** Doesn't load ahead, since `videoCount` counts each word that has loaded as seen. */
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
    const nextVocId = pager.list?.getNextVocId(vocId);
    const response = answerOf(await service.GetVideoUnit({ vocId, packId: pager.bookId }));
    if (!response?.videoUnit && !response?.vocSentence) return LoadingErrorType.NO_SERVER;
    const { videoUnit, vocSentence } = response;
    record.updateData({ videoUnit, vocSentence, nextVocId: await nextVocId });
    pager.updatePagerData(record, { hasMore: typeof record.nextVocId === 'bigint' });
    return null;
  }

  /** Turns to the next word. If the list is known to end here, closes the page. */
  protected override nextPage() {
    return this.act(async () => {
      const { pager, record } = this.props;
      if (record.nextVocId === 'end') {
        this.exit();
        return;
      }
      if (pager.list && typeof record.nextVocId === 'object') {
        // The next words of the list couldn't be loaded before, and may come now.
        const next = pager.list.getNextVocId(record.vocIdFromVocabularyBook);
        const nextVocId = await ToastUtil.showLoadingWhile(this, next);
        record.updateData({ nextVocId });
        if (typeof nextVocId !== 'bigint') {
          this.setState();
          ToastUtil.showShortToast(nextVocId === 'end' ? '暂无更多单词' : nextVocId.message);
          return;
        }
        pager.addPage();
      }
      pager.nextPage();
    });
  }

  protected override exit(): void {
    OrientationState.onBack(this, { backToHome: false });
  }
}
