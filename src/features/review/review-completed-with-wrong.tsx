import type { VocInfo } from '~/data/messages';
import { AppLogUtil } from '~/host/app-log';
import { BackButtonStyle, KivoCustomAppBar } from '~/kit/app-bar';
import { ask } from '~/kit/dialogs/ask';
import { Picture } from '~/kit/picture';
import { ToastUtil } from '~/kit/toasts/toast-util';
import { TopCover } from '~/kit/top-cover';
import { clamp } from '~/toolkit/animation/curves';
import { KivoGestureDetector } from '~/toolkit/gestures/gesture-detector';
import { useValue } from '~/toolkit/notifier';
import { ScrollController } from '~/toolkit/scrolling/controller';
import { BouncingScrollPhysics } from '~/toolkit/scrolling/physics';
import { KivoSingleChildScrollView } from '~/toolkit/scrolling/scroll-view';
import { fittingFontSize } from '~/toolkit/text/measure';
import { windowMetrics } from '~/toolkit/window';
import { addToNewWords, newWords } from '../new-words/new-words-book';
import { openWordClips } from '../session/open-word-clips';
import { nextVocIdIn } from '../session/vocabulary-list-base-logic';
import styles from './review-completed-with-wrong.module.css';
import { ReviewSummary } from './review-summary';
import { WrongWordCell } from './wrong-word-cell';

const vocIdOf = ({ vocMeta }: VocInfo) => vocMeta?.vocId ?? 0n;

/** The result of a review with wrong answers. It lists their words, which can be added to the new-words book. */
export class ReviewCompletedWithWrong extends ReviewSummary {
  private readonly _scrollController = this.own(new ScrollController());
  /** The words with wrong answers, each once, though the service may list a word twice. */
  private readonly _wrongVocs = [...new Map(this.props.result.wrongVocs.map((word) => [vocIdOf(word), word])).values()];
  private _isAddingAll = false;

  override initState() {
    const { wrong, total } = this.props.result;
    const rate = 1 - wrong / total;
    this.logShow(Number.isInteger(rate) ? rate.toFixed(1) : String(rate), 'show');
  }

  private get _vocIdsToAdd(): bigint[] {
    return this._wrongVocs.filter((word) => !newWords.has(vocIdOf(word), word.isUnknown)).map(vocIdOf);
  }

  private readonly _askToAddAll = async () => {
    const vocIds = this._vocIdsToAdd;
    if (!vocIds.length || this._isAddingAll) return;
    const title = `确定将${vocIds.length}个单词全部加入生词本吗？`;
    if (await ask(this, { title, positive: '确定' })) await this.addAllToNewWords(vocIds);
  };

  async addAllToNewWords(vocIds: bigint[]): Promise<void> {
    this._isAddingAll = true;
    const failure = await addToNewWords(vocIds);
    this._isAddingAll = false;
    if (!failure) {
      AppLogUtil.onEventV3('click_button', { button_type: 'add_to_new_words_book', position: 'review_result' });
    }
    ToastUtil.showShortToast(failure || '已添加至生词本');
  }

  private readonly _jumpToVideoPage = (vocId: bigint) =>
    this.act(async () => {
      const source = this.props.isNewWordBookReview ? 'new_words_book_review_result' : 'review_result';
      AppLogUtil.onEventV3('enter_page', { content: 'words_video_detail', enter_from: source });
      const list = { getNextVocId: async (id: bigint) => nextVocIdIn(this._wrongVocs.map(vocIdOf), id) };
      await openWordClips(this, { vocId, occasion: 'list', list, videoSource: source, enterFrom: source });
    });

  protected override buildContent() {
    return (
      <>
        <KivoSingleChildScrollView controller={this._scrollController} physics={new BouncingScrollPhysics()}>
          <div className={styles.scrolled}>
            <header className={styles.header}>
              <Title text={this.props.result.title} />
              <p>{this.getTipsText()}</p>
              <Picture name="medal" width={120} height={130} />
            </header>
            {this._buildSheet()}
          </div>
        </KivoSingleChildScrollView>
        <TopCover controller={this._scrollController} opacityAt={computeOpacity} builder={this._buildAppBar} />
      </>
    );
  }

  private _buildSheet() {
    const { result, isNewWordBookReview } = this.props;
    return (
      <section className={styles.sheet}>
        <div className={styles.heading}>
          <h2>本组错题回顾</h2>
          {!isNewWordBookReview && this._buildAddAllButton()}
          <p>{result.tips}</p>
        </div>
        {this._wrongVocs.map((vocInfo) => (
          <WrongWordCell
            key={String(vocIdOf(vocInfo))}
            vocInfo={vocInfo}
            isNewWordBookReview={isNewWordBookReview}
            onTap={() => void this._jumpToVideoPage(vocIdOf(vocInfo))}
          />
        ))}
      </section>
    );
  }

  private _buildAddAllButton() {
    this.follow(newWords);
    const isDone = !this._vocIdsToAdd.length;
    return (
      <KivoGestureDetector className={isDone ? styles.allAdded : styles.addAll} onTap={this._askToAddAll}>
        {isDone ? '已全部加入生词本' : '一键加入生词本'}
      </KivoGestureDetector>
    );
  }

  private readonly _buildAppBar = (_opacity: number, isWhite: boolean) => (
    <KivoCustomAppBar
      backButtonStyle={isWhite ? BackButtonStyle.CLOSE_BLACK : BackButtonStyle.CLOSE_WHITE}
      onLeftActionTab={this.backToHomepage}
    />
  );
}

/** The opacity of the title bar: 0 until the page has scrolled by the status bar's height, 1 after 20 pixels more. */
function computeOpacity(offset: number): number {
  const { top } = windowMetrics.value.padding;
  return offset > top + 20 ? 1 : clamp((offset - top) / 80, 0, 1);
}

/** The title. Where it is too long for the room beside the medal, its letters are smaller. */
function Title({ text }: { text: string }) {
  const room = useValue(windowMetrics).width - 152;
  return <h1 style={{ fontSize: fittingFontSize(text, room, 18, { fontSize: 34, fontWeight: 600 }) }}>{text}</h1>;
}
