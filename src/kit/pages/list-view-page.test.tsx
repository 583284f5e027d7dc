import { afterEach, beforeEach, expect, test } from 'vitest';
import { delay } from '~/toolkit/clock';
import { setErrorHook } from '~/toolkit/errors';
import { useValue, ValueNotifier } from '~/toolkit/notifier';
import { ScrollController } from '~/toolkit/scrolling/controller';
import { show, swipe } from '~/toolkit/touch.testing';
import { KivoListViewPageState } from './list-view-page';

let page: ListPage;
let calls: string[];
let errors: unknown[];
let previous: ReturnType<typeof setErrorHook>;

beforeEach(() => {
  calls = [];
  errors = [];
  previous = setErrorHook(({ error }) => errors.push(error));
});
afterEach(() => setErrorHook(previous));

class ListPage extends KivoListViewPageState<{ pullsDown?: boolean }> {
  rows = 15;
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
  override buildListItem(index: number) {
    return index < this.rows ? <div style={{ height: 100 }}>row {index}</div> : null;
  }
  override async onListViewRefresh() {
    calls.push('refresh');
    this.rows = 12;
    return true;
  }
  override async onListViewLoadPrevious() {
    calls.push('load previous');
    return true;
  }
  override async onListViewLoadMore() {
    calls.push('load more');
    if (this.fails) throw new Error('offline');
    this.rows += 5;
    return true;
  }
}

const pullUp = () => swipe([200, 700], [200, 200]);
const pullDown = () => swipe([200, 200], [200, 700]);
const label = (text: string) =>
  [...document.querySelectorAll('main [role=button]')].some((e) => e.textContent === text);
const extent = () => page.scrollController.position.maxScrollExtent;
const restingExtent = () => page.rows * 100 - page.scrollController.position.viewportDimension;

test('a pull past the end loads more rows, and a pull at the top does nothing by default', async () => {
  show(<ListPage />);
  await pullDown();
  page.scrollController.jumpTo(10_000);
  await pullUp();
  await delay(300);
  expect(label('正在加载')).toBe(true);
  expect(calls).toEqual([]);
  await delay(900);
  expect(calls).toEqual(['load more']);
  expect(page.rows).toBe(20);
  expect(extent()).toBe(restingExtent());
});

test('a load that fails is reported, leaves the list as it was, and can be tried again', async () => {
  show(<ListPage />);
  page.fails = true;
  page.scrollController.jumpTo(10_000);
  await pullUp();
  await delay(1500);
  expect(errors).toEqual([new Error('offline')]);
  expect(extent()).toBe(restingExtent());
  page.fails = false;
  await pullUp();
  await delay(1200);
  expect(page.rows).toBe(20);
});

test('a refresh from code goes to the top and does what a pull does; refreshing goes before loading earlier rows', async () => {
  show(<ListPage pullsDown />);
  page.scrollController.jumpTo(700);
  page.refreshListView();
  await delay(400);
  expect(page.scrollController.offset).toBe(-60);
  await delay(1000);
  expect(page.scrollController.offset).toBeCloseTo(0);
  await pullDown();
  await delay(1200);
  expect(calls).toEqual(['refresh', 'refresh']);
  expect(extent()).toBe(restingExtent());
});

test('a load that ends after the page is gone draws nothing and fails nowhere', async () => {
  const pages = new ValueNotifier<React.ReactNode>(<ListPage />);
  const Pages = () => useValue(pages);
  show(<Pages />);
  page.scrollController.jumpTo(10_000);
  await pullUp();
  await delay(100);
  pages.value = 'home';
  await delay(1200);
  expect(calls).toEqual(['load more']);
  expect(errors).toEqual([]);
});
