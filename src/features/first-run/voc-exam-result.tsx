import type { RespOfGetVocExamResult, VocPackage } from '~/data/messages';
import { service } from '~/data/service';
import { AppLogUtil } from '~/host/app-log';
import { LoadingErrorDefault } from '~/kit/loading/loading-error-default';
import type { LoadFailure } from '~/kit/pages/load';
import { KivoRequestPageState } from '~/kit/pages/request-page';
import { Picture } from '~/kit/picture';
import { StatusIcons } from '~/kit/status-icons';
import { KivoGestureDetector } from '~/toolkit/gestures/gesture-detector';
import { KivoSingleChildScrollView } from '~/toolkit/scrolling/scroll-view';
import { bookFixedAspectRatio } from '../books/dictionary-widget';
import { BookRow, bookRowHeight, inRowsOfThree } from './book-row';
import { GradualRows } from './gradual-rows';
import type { InheritedWelcomeWidget } from './inherited-welcome-widget';
import { loadBookPlan } from './load-book-plan';
import { takeVocabularyExam } from './take-vocabulary-exam';
import styles from './voc-exam-result.module.css';

const sideMargins = 72;

/** The sentence that tells a learner which books suit them. */
function recommendationFor(vocSize: number): string {
  const lower = Math.ceil(vocSize / 500) * 500;
  const upper = lower + Math.ceil(vocSize / 2000) * 1000;
  return `词汇量${lower}-${upper}的词书最适合你哦！`;
}

interface VocExamResultProps {
  welcome: InheritedWelcomeWidget;
}

/** How many words a newcomer knows, and word books to choose from, first those that suit them. */
export class VocExamResult extends KivoRequestPageState<VocExamResultProps, RespOfGetVocExamResult> {
  private readonly _shownBookIds = new Set<number>();

  protected override createRequestFuture() {
    return service.GetVocExamResult({});
  }

  protected override errorWidget({ errorType }: LoadFailure) {
    return <LoadingErrorDefault errorType={errorType} retryCallback={this.retry} />;
  }

  private _logBook(event: 'show_book' | 'select_book', { title }: VocPackage, vocSize: number, isRecommended: boolean) {
    AppLogUtil.onEventV3(event, { book_type: title, word_cnt: vocSize, is_recommend: Number(isRecommended) });
  }

  private readonly _testAgain = () =>
    this.act(async () => {
      const params = { log_content: 'vocabulary_test', log_enter_from: 'test_again' };
      if (await takeVocabularyExam(this, params)) {
        this.refreshPage();
        return;
      }
      const enter_from = 'vocabulary_test_quit';
      AppLogUtil.onEventV3('enter_page', { content: 'landing_book_choice', enter_from });
    });

  private _chooseBook(book: VocPackage, vocSize: number, isRecommended: boolean) {
    return this.act(async () => {
      this._logBook('select_book', book, vocSize, isRecommended);
      const chosen = await loadBookPlan(this, book);
      if (!chosen || !this.mounted) return;
      const enter_from = `vocabulary_test_result_${isRecommended ? 'rec' : 'norm'}`;
      AppLogUtil.onEventV3('enter_page', { content: 'initial_book_setting', enter_from });
      await this.props.welcome.choosePlan(chosen.plan, { isFromExamResult: true });
    });
  }

  private _buildCard(title: string, books: VocPackage[], vocSize: number, isRecommended: boolean) {
    for (const book of books) {
      if (this._shownBookIds.has(book.packageId)) continue;
      this._shownBookIds.add(book.packageId);
      this._logBook('show_book', book, vocSize, isRecommended);
    }
    const rows = inRowsOfThree(books).map((row) => (
      <BookRow
        key={row[0]?.packageId}
        books={row}
        margin={sideMargins}
        aspectRatio={bookFixedAspectRatio}
        maxTitleLines={1}
        showStudyNum={isRecommended}
        showRecommendTag={isRecommended}
        onBook={(book) => this._chooseBook(book, vocSize, isRecommended)}
      />
    ));
    return (
      <section className={styles.card}>
        <h3>{title}</h3>
        <GradualRows rows={rows} rowHeight={bookRowHeight} />
      </section>
    );
  }

  protected override buildResponseWidget(result: RespOfGetVocExamResult | null) {
    if (!result) return null;
    const { vocSize, recommendVocPacks, otherVocPacks } = result;
    return (
      <div className={styles.result}>
        <div className={styles.size}>
          你的词汇量为<b>{vocSize}</b>
          <KivoGestureDetector className={styles.again} onTap={this._testAgain}>
            重新测试
            <Picture name="right_arrow" width={8} height={12} />
          </KivoGestureDetector>
        </div>
        <p className={styles.recommendation}>{recommendationFor(vocSize)}</p>
        <div className={styles.books}>
          <KivoSingleChildScrollView>
            <div className={styles.cards}>
              {this._buildCard('为你推荐', recommendVocPacks, vocSize, true)}
              {this._buildCard('更多单词书', otherVocPacks, vocSize, false)}
            </div>
          </KivoSingleChildScrollView>
        </div>
      </div>
    );
  }

  protected override build() {
    return (
      <div className={styles.layer}>
        <StatusIcons color="dark" />
        {this.buildContentWidget()}
      </div>
    );
  }
}
