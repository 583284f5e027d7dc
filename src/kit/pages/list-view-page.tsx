import { type CSSProperties, createRef, type Key, type ReactNode } from 'react';
import type { Reply } from '~/data/reply';
import { delay } from '~/toolkit/clock';
import type { ScrollController } from '~/toolkit/scrolling/controller';
import { LazyList } from '~/toolkit/scrolling/lazy-list';
import { RefreshView } from '~/toolkit/scrolling/refresh-view';
import { ToastUtil } from '../toasts/toast-util';
import type { LoadFailure } from './load';
import { loadMoreTexts, loadPreviousTexts, PullLabel, refreshTexts } from './pull-label';
import { KivoRequestPageState } from './request-page';

/** Milliseconds between a pull and its request. A loading label that is gone sooner would only flicker. */
const pullDelay = 500;

/** What a list page needs of a `PagedList`. */
interface PagedRows<T> {
  readonly rows: readonly unknown[];
  readonly hasMore: boolean;
  readonly failure: LoadFailure | null;
  refresh(): Promise<Reply<T>>;
  loadMore(): Promise<boolean>;
}

/**
 * A page with a list that is pulled down to refresh, or to load what comes before, and pulled up to load more. Its rows
 * are those of a `PagedList`. A page that keeps its items itself overrides the handlers of the pulls (`onListView…`),
 * which change the items and tell whether the page has to be built anew.
 */
export abstract class KivoListViewPageState<P extends object = object, T = unknown> extends KivoRequestPageState<P, T> {
  protected readonly list: PagedRows<T> | undefined;
  /** For pages that scroll the list themselves. */
  protected scrollController: ScrollController | undefined;
  readonly #refreshView = createRef<RefreshView>();

  protected get supportRefresh(): boolean {
    return false;
  }
  protected get supportLoadMore(): boolean {
    return this.list?.hasMore ?? true;
  }
  /**
   * Whether a pull down loads earlier rows, for a list that opens in the middle of its data. With `supportRefresh`, a
   * pull down refreshes instead.
   */
  protected get supportLoadPrevious(): boolean {
    return false;
  }
  /** Why the rows that were asked for last didn't come, which a toast says after a pull; null if they did. */
  protected get pullFailure(): LoadFailure | null {
    return this.list?.failure ?? null;
  }
  protected get listViewPadding(): CSSProperties['padding'] {
    return undefined;
  }

  /** How many rows there are. Only those near the visible part of the list are built. */
  protected get itemCount(): number {
    return this.list?.rows.length ?? 0;
  }
  /** Builds a row. Not needed by a page that gives `buildRefreshListView` other content. */
  protected buildListItem(_index: number): ReactNode {
    return null;
  }
  /** The key of a row. Rows with a state of their own need it to keep that state when other rows come and go. */
  protected itemKey(_index: number): Key | undefined {
    return undefined;
  }

  protected override createRequestFuture(): Promise<Reply<T>> | null {
    return this.list?.refresh() ?? null;
  }

  protected async onListViewRefresh(): Promise<boolean> {
    await this.list?.refresh();
    return this.supportRefresh;
  }
  protected async onListViewLoadPrevious(): Promise<boolean> {
    return this.supportLoadPrevious;
  }
  protected async onListViewLoadMore(): Promise<boolean> {
    return (await this.list?.loadMore()) ?? false;
  }

  protected override dispose() {
    this.scrollController?.dispose();
    super.dispose();
  }

  /** Refreshes as if the learner had pulled the list down. */
  refreshListView(): void {
    void this.#refreshView.current?.refresh();
  }

  protected override buildResponseWidget(_data: T | null): ReactNode {
    return this.buildRefreshListView();
  }

  /** The scroll view that can be pulled, with the page's rows in it, or with other content. */
  protected buildRefreshListView(child: ReactNode = this.#buildListView()): ReactNode {
    const { supportLoadMore } = this;
    const canPullDown = this.supportRefresh || this.supportLoadPrevious;
    const headerTexts = this.supportLoadPrevious ? loadPreviousTexts : refreshTexts;
    return (
      <RefreshView
        ref={this.#refreshView}
        controller={this.scrollController}
        onRefresh={canPullDown ? this.#pullDown : undefined}
        onLoad={supportLoadMore ? this.#pullUp : undefined}
        header={(state) => <PullLabel state={state} texts={headerTexts} hasMore={canPullDown} direction="down" />}
        footer={(state) => <PullLabel state={state} texts={loadMoreTexts} hasMore={supportLoadMore} direction="up" />}
      >
        {child}
      </RefreshView>
    );
  }

  #buildListView(): ReactNode {
    return (
      <div style={{ padding: this.listViewPadding }}>
        <LazyList
          itemCount={this.itemCount}
          itemKey={(index) => this.itemKey(index)}
          itemBuilder={(index) => this.buildListItem(index)}
        />
      </div>
    );
  }

  readonly #pullDown = () =>
    this.#pull(() => (this.supportRefresh ? this.onListViewRefresh() : this.onListViewLoadPrevious()));

  readonly #pullUp = () => this.#pull(() => this.onListViewLoadMore());

  async #pull(handler: () => Promise<boolean>) {
    await delay(pullDelay);
    if (await handler()) this.setState();
    if (this.mounted && this.pullFailure) ToastUtil.showShortToast(this.pullFailure.message);
  }
}
