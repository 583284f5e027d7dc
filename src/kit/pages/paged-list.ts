import type { Reply } from '~/data/reply';
import { User } from '~/data/user';
import { ChangeNotifier } from '~/toolkit/notifier';
import { type LoadFailure, load } from './load';

export type Direction = 'next' | 'previous';

export interface Page<Row, Cursor> {
  rows: readonly Row[];
  /** The cursor of the page that follows in the direction that was asked for; null if there is none. */
  next: Cursor | null;
  /** The cursor of the page before the first one that was loaded, for a list that opens in its middle. */
  previous?: Cursor | null;
}

export interface PagedListSource<Row, Cursor, Answer> {
  /** Asks for the page at a cursor, or for the first one. */
  request(cursor: Cursor | null, direction: Direction): Promise<Reply<Answer>>;
  read(answer: Answer, direction: Direction, cursor: Cursor | null): Page<Row, Cursor>;
  /** What identifies a row. If a list changes between two requests, the service may send a row twice. */
  keyOf(row: Row): unknown;
  /** For cursors that count rows: gives the new cursor when `count` rows before it have been taken out. */
  moveUp?(cursor: Cursor, count: number): Cursor;
}

/**
 * Rows that come from the service page by page. A page that didn't come can be asked for again. When another learner
 * signs in, the widget that shows the rows has to `refresh` them. A `Loader` around the list does that by itself.
 */
export class PagedList<Row, Cursor = number, Answer = unknown> extends ChangeNotifier {
  rows: readonly Row[] = [];
  /** Why the page that was asked for last didn't come; null if it did. */
  failure: LoadFailure | null = null;
  private _cursors: Record<Direction, Cursor | null> = { next: null, previous: null };
  private _firstPage: Promise<Reply<Answer>> | null = null;
  private _isFirstPageThere = false;
  /** The pages under way, at most one in each direction. */
  private _loads: { [direction in Direction]?: Promise<boolean> } = {};
  /** The keys of all rows taken out so far. */
  private readonly _removedKeys: unknown[] = [];
  private _isSameLearner = User.instance.watchLearner();

  constructor(private readonly _source: PagedListSource<Row, Cursor, Answer>) {
    super();
  }

  /** Whether there may be more rows in a direction. False until the first page has come. */
  hasMoreIn(direction: Direction): boolean {
    return this._cursors[direction] !== null;
  }

  get hasMore(): boolean {
    return this.hasMoreIn('next');
  }

  /** Whether the service has answered, and there is no row at all. */
  get isEmpty(): boolean {
    return this._isFirstPageThere && this.rows.length === 0 && !this.hasMore;
  }

  /** How many rows to ask for. If the list loads anew, no fewer than it has, so that it keeps its scroll position. */
  countToRequest(cursor: Cursor | null, pageSize: number): number {
    return cursor === null ? Math.max(pageSize, this.rows.length) : pageSize;
  }

  /** Forgets all rows, because the list is about to show others. */
  clear(): void {
    this.rows = [];
    this._isFirstPageThere = false;
    this._cursors = { next: null, previous: null };
    this.notifyListeners();
  }

  /**
   * Loads the first page. Until it is there the old rows stay, unless they are another learner's. Answers to earlier
   * requests don't count any more; an earlier `refresh` gives the answer of this one.
   */
  refresh(): Promise<Reply<Answer>> {
    if (!this._isSameLearner()) this.clear();
    this._isSameLearner = User.instance.watchLearner();
    this._loads = {};
    this.failure = null;
    const firstPage: Promise<Reply<Answer>> = this._requestPage(null, 'next').then(({ reply, page, failure }) => {
      if (firstPage !== this._firstPage) return this._firstPage;
      this.failure = failure;
      if (page) {
        this._isFirstPageThere = true;
        this.rows = [];
        this._addPage(page, 'next');
        this._cursors.previous = page.previous ?? null;
      }
      this.notifyListeners();
      return reply;
    });
    this._firstPage = firstPage;
    return firstPage;
  }

  /** Loads the page after the last row, or before the first one. Tells whether it came. */
  loadMore(direction: Direction = 'next'): Promise<boolean> {
    const loads = this._loads;
    loads[direction] ??= this._loadMore(direction).finally(() => {
      delete loads[direction];
    });
    return loads[direction];
  }

  private async _loadMore(direction: Direction): Promise<boolean> {
    const firstPage = this._firstPage;
    await firstPage;
    const cursor = this._cursors[direction];
    if (firstPage !== this._firstPage || cursor === null) return false;
    const { page, failure } = await this._requestPage(cursor, direction);
    if (firstPage !== this._firstPage) return false;
    this.failure = failure;
    if (page) this._addPage(page, direction);
    this.notifyListeners();
    return page !== null;
  }

  /** Asks for a page, and leaves out the rows that were removed while the answer was on its way. */
  private async _requestPage(cursor: Cursor | null, direction: Direction) {
    const removedBefore = this._removedKeys.length;
    const request = this._source.request(cursor, direction);
    const { data, failure } = await load(request);
    if (data === null) return { reply: await request, page: null, failure };
    const { rows, next, previous } = this._source.read(data, direction, cursor);
    const removed = this._removedKeys.slice(removedBefore);
    const page: Page<Row, Cursor> = {
      rows: rows.filter((row) => !removed.includes(this._source.keyOf(row))),
      next: this._moveCursorUp(next, removed.length),
      previous: previous ?? null,
    };
    return { reply: data, page, failure };
  }

  private _addPage({ rows, next }: Page<Row, Cursor>, direction: Direction): void {
    const heldKeys = new Set(this.rows.map(this._source.keyOf));
    const newRows = rows.filter((row) => !heldKeys.has(this._source.keyOf(row)));
    this.rows = direction === 'next' ? [...this.rows, ...newRows] : [...newRows, ...this.rows];
    this._cursors[direction] = next;
  }

  private _moveCursorUp(cursor: Cursor | null, count: number): Cursor | null {
    return cursor === null || !count ? cursor : (this._source.moveUp?.(cursor, count) ?? cursor);
  }

  /** Takes rows out, here and in answers that are still on their way. */
  remove(keys: readonly unknown[]): void {
    const count = this.rows.length;
    this._removedKeys.push(...keys);
    this.rows = this.rows.filter((row) => !keys.includes(this._source.keyOf(row)));
    this._cursors.next = this._moveCursorUp(this._cursors.next, count - this.rows.length);
    this.notifyListeners();
  }
}
