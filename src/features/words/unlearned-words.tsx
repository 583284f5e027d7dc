import { Position, SortType, type VocPackage } from '~/data/messages';
import { serviceChanges } from '~/data/service-changes';
import { KivoRequestPageState } from '~/kit/pages/request-page';
import { KivoRouter } from '~/kit/router/kivo-router';
import { LearnData } from '../session/learn-data';
import { NoBook } from '../session/no-book';
import { VocabularyAIUnlearnedWidget } from './vocabulary-ai-unlearned';
import { VocabularyListPageType } from './vocabulary-list-defines';
import { VocabularyListDetail, type VocabularyListDetailProps } from './vocabulary-list-detail';

const config = { type: VocabularyListPageType.not_learned, sortType: SortType.Alpha, forgetType: Position.Nothing };

/** The words of the learner's book that are still to learn. Without a book, a button to the library. */
export class UnlearnedWords extends KivoRequestPageState<Omit<VocabularyListDetailProps, 'config'>> {
  private get _book(): VocPackage | undefined {
    const data = LearnData.instance;
    return data.getDailyVocPackage()?.pack ?? data.getFinishVocPackage()?.vocPackage;
  }

  protected override get shownData() {
    return [serviceChanges.books];
  }

  override createRequestFuture() {
    return LearnData.instance.catchUp();
  }

  private readonly _openLibrary = () => {
    void KivoRouter.navigatorPushBySchema(this, '//voc_package', {
      params: { log_enter_from: 'words_list' },
    });
  };

  override buildResponseWidget() {
    if (!this._book) return <NoBook onOpenLibrary={this._openLibrary} />;
    if (this._book.isSmartPack === 1) return <VocabularyAIUnlearnedWidget />;
    return <VocabularyListDetail {...this.props} config={config} />;
  }

  override build() {
    this.follow(LearnData.instance);
    return this.buildContentWidget();
  }
}
