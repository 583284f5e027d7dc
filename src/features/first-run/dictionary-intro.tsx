import type { RespOfGetAllVocPackage, VocPackage } from '~/data/messages';
import { answerOf } from '~/data/reply';
import { service } from '~/data/service';
import { serviceChanges } from '~/data/service-changes';
import { AppLogUtil } from '~/host/app-log';
import { KivoCustomAppBar } from '~/kit/app-bar';
import { LoadingErrorDefault } from '~/kit/loading/loading-error-default';
import type { LoadFailure } from '~/kit/pages/load';
import { KivoRequestPageState } from '~/kit/pages/request-page';
import { KivoScaffold } from '~/kit/scaffold';
import { StatusIcons } from '~/kit/status-icons';
import { KivoSingleChildScrollView } from '~/toolkit/scrolling/scroll-view';
import type { BuildContext } from '~/toolkit/widget';
import { BookRow, bookRowHeight, inRowsOfThree } from './book-row';
import styles from './dictionary-intro.module.css';
import { GradualRows } from './gradual-rows';
import { type BookPlan, loadBookPlan } from './load-book-plan';

const sideMargins = 54;

interface DictionaryIntroProps {
  /** Whether this is a page of its own with a title bar, and not a layer of the welcome. */
  showAppBar?: boolean;
  /** Goes on with the plan for the chosen book. Until the promise resolves, no other book can be chosen. */
  onChosen(chosen: BookPlan, dictionary: BuildContext): Promise<unknown>;
}

/** All word books of the service, from which a newcomer chooses one to begin with. */
export class DictionaryIntro extends KivoRequestPageState<DictionaryIntroProps, RespOfGetAllVocPackage> {
  /** Loads again when the learner's books change, since the covers show which book is being studied. */
  protected override get shownData() {
    return [serviceChanges.books];
  }

  protected override async createRequestFuture() {
    const reply = await service.GetAllVocPackage({});
    return answerOf(reply)?.dictList.length === 0 ? null : reply;
  }

  protected override errorWidget({ errorType }: LoadFailure) {
    return <LoadingErrorDefault errorType={errorType} retryCallback={this.retry} />;
  }

  private readonly _chooseBook = (book: VocPackage) =>
    this.act(async () => {
      const enter_from = 'landing_book_choice';
      AppLogUtil.onEventV3('enter_page', { content: 'book_plan_initial', enter_from });
      const chosen = await loadBookPlan(this, book);
      if (!chosen || !this.mounted) return;
      AppLogUtil.onEventV3('enter_page', { content: 'initial_book_setting', enter_from });
      await this.props.onChosen(chosen, this);
    });

  protected override buildResponseWidget(response: RespOfGetAllVocPackage | null) {
    const booksByLabel = new Map<string, VocPackage[]>();
    for (const book of response?.dictList ?? [])
      booksByLabel.set(book.label, [...(booksByLabel.get(book.label) ?? []), book]);
    const rows = [...booksByLabel].flatMap(([label, books]) => [
      <h3 key={label}>{label}</h3>,
      ...inRowsOfThree(books).map((row) => (
        <BookRow key={row[0]?.packageId} books={row} margin={sideMargins} onBook={this._chooseBook} />
      )),
    ]);
    return (
      <KivoSingleChildScrollView>
        <div className={styles.list}>
          <GradualRows rows={rows} rowHeight={bookRowHeight} />
        </div>
      </KivoSingleChildScrollView>
    );
  }

  protected override build() {
    const content = (
      <div className={styles.page}>
        <h2>选一本想学的单词书吧</h2>
        <p className={styles.note}>之后还可以进行单词书修改</p>
        <div className={styles.content}>{this.buildContentWidget()}</div>
      </div>
    );
    if (this.props.showAppBar) return <KivoScaffold appBar={<KivoCustomAppBar />} body={content} />;
    return (
      <div className={styles.layer}>
        <StatusIcons color="dark" />
        {content}
      </div>
    );
  }
}
