import { afterEach, beforeEach, expect, onTestFinished, test, vi } from 'vitest';
import { TestService } from '~/data/service.testing';
import { RecordingHost } from '~/host/host.testing';
import { clock, delay } from '~/toolkit/clock';
import { setErrorHook } from '~/toolkit/errors';
import { useValue, ValueNotifier } from '~/toolkit/notifier';
import { ScrollController } from '~/toolkit/scrolling/controller';
import { show, swipe, until } from '~/toolkit/touch.testing';
import { lifecycle } from '~/toolkit/window';
import { KivoListViewPageState } from './list-view-page';
import { PagedList } from './paged-list';

let page: ListPage;
let calls: string[];
let errors: unknown[];
let buildCount: number;
let previousErrorHook: ReturnType<typeof setErrorHook>;

beforeEach(() => {
  RecordingHost.install();
  calls = [];
  errors = [];
  previousErrorHook = setErrorHook(({ error }) => errors.push(error));
});
afterEach(() => setErrorHook(previousErrorHook));

class ListPage extends KivoListViewPageState<{ pullsDown?: boolean }> {
  rowCount = 15;
  fails = false;
  override scrollController = new ScrollController();

  override initState() {
    page = this;
    super.initState();
  }
  override createRequestFuture() {
    return null;
  }
  override get supportRefresh() {
    return this.props.pullsDown ?? false;
  }
  override get supportLoadPrevious() {
    return this.props.pullsDown ?? false;
  }
  override get itemCount() {
    return this.rowCount;
  }
  override buildListItem(index: number) {
    buildCount++;
    return <div style={{ height: 100 }}>row {index}</div>;
  }
  override async onListViewRefresh() {
    calls.push('refresh');
    this.rowCount = 12;
    return true;
  }
  override async onListViewLoadPrevious() {
    calls.push('load previous');
    return true;
  }
  override async onListViewLoadMore() {
    calls.push('load more');
    if (this.fails) throw new Error('offline');
    this.rowCount += 5;
    return true;
  }
}

const pullUp = () => swipe([200, 700], [200, 200]);
const pullDown = () => swipe([200, 200], [200, 700]);
const hasLabel = (text: string) =>
  [...document.querySelectorAll('main [role=button]')].some((e) => e.textContent === text);
/** Whether the footer takes up no room, so that the list can't be scrolled past its last row. */
const isFooterGone = () => {
  const { maxScrollExtent, viewportDimension } = page.scrollController.position;
  return maxScrollExtent === page.rowCount * 100 - viewportDimension;
};

test('a pull past the end loads more rows, and a pull at the top does nothing by default', async () => {
  show(<ListPage />);
  await pullDown();
  page.scrollController.jumpTo(10_000);
  await pullUp();
  await until(() => hasLabel('正在加载'));
  expect(calls).toEqual([]);
  await until(() => hasLabel('加载结束'));
  await until(isFooterGone);
  expect(calls).toEqual(['load more']);
  expect(page.rowCount).toBe(20);
});

test('a long list that is drawn again builds only the rows near its visible part', async () => {
  show(<ListPage />);
  page.setState(() => {
    page.rowCount = 3000;
  });
  await until(() => page.scrollController.position.maxScrollExtent > 200_000);
  buildCount = 0;
  page.setState();
  await until(() => buildCount);
  expect(buildCount).toBeLessThan(20);
});

test('a load that fails is reported, leaves the list as it was, and can be tried again', async () => {
  show(<ListPage />);
  page.fails = true;
  page.scrollController.jumpTo(10_000);
  await pullUp();
  await until(() => errors.length);
  expect(errors).toEqual([new Error('offline')]);
  await until(isFooterGone);
  page.fails = false;
  await pullUp();
  await until(() => page.rowCount === 20);
});

test('if a list can both refresh and load earlier rows, a pull at its top refreshes it', async () => {
  show(<ListPage pullsDown />);
  page.scrollController.jumpTo(700);
  page.refreshListView();
  await until(() => page.scrollController.offset === -60);
  await until(() => Math.abs(page.scrollController.offset) < 0.01);
  await pullDown();
  await until(() => calls.length === 2 && isFooterGone());
  expect(calls).toEqual(['refresh', 'refresh']);
});

test('a load that ends after the page is gone causes no error', async () => {
  const pages = new ValueNotifier<React.ReactNode>(<ListPage />);
  const Pages = () => useValue(pages);
  show(<Pages />);
  page.scrollController.jumpTo(10_000);
  await pullUp();
  await until(() => hasLabel('正在加载'));
  pages.value = 'home';
  await until(() => calls.length);
  // Longer than the footer would need to say that the load has ended, and to slide away.
  await delay(600);
  expect(calls).toEqual(['load more']);
  expect(errors).toEqual([]);
});

function showWords(request: () => Promise<string[] | null>) {
  class WordsPage extends KivoListViewPageState<object, string[]> {
    protected override readonly list = this.own(
      new PagedList<string, number, string[]>({
        request,
        read: (rows) => ({ rows, next: null }),
        keyOf: (row) => row,
      }),
    );
    protected override buildListItem(index: number) {
      return <p>{this.list.rows[index]}</p>;
    }
    /** Shows the list even after a failure, so that a test can see whether old rows are still there. */
    protected override errorWidget() {
      return <section>{this.buildRefreshListView()}</section>;
    }
  }
  return show(<WordsPage />);
}

test('a list without shownData doesn’t load anew when another study day begins', async () => {
  onTestFinished(() => clock.set(null));
  const request = vi.fn(async () => ['abandon']);
  const box = showWords(request);
  await until(() => box.querySelector('p'));
  lifecycle.value = 'paused';
  clock.set(clock.now() + 86_400_000);
  lifecycle.value = 'resumed';
  expect(request).toHaveBeenCalledTimes(1);
});

test('for another learner, a list loads anew, and drops the old rows even if that fails', async () => {
  const service = new TestService();
  await service.signIn(1n);
  const request = vi.fn<() => Promise<string[] | null>>(async () => ['abandon']);
  const box = showWords(request);
  await until(() => box.querySelector('p'));
  request.mockResolvedValue(null);
  await service.signIn(1n);
  expect(request).toHaveBeenCalledTimes(1);
  await service.signIn(2n);
  await until(() => box.querySelector('section'));
  expect(box.querySelector('p')).toBeNull();
  expect(request).toHaveBeenCalledTimes(2);
});
