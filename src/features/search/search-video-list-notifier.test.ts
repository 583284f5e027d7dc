import { beforeEach, expect, test } from 'vitest';
import { SpUtil } from '~/data/preferences';
import { TestService } from '~/data/service.testing';
import { SpKeys } from '~/data/sp-keys';
import { LoadType } from '../clips/base-video-list-notifier';
import { cellOf } from '../clips/clips.testing';
import { SearchVideoListNotifier } from './search-video-list-notifier';

const { FIRST_LOAD, LOAD_MORE } = LoadType;

let service: TestService;
let notifier: SearchVideoListNotifier;

const history = async () => (await SpUtil.getInstance()).getStringList(SpKeys.searchHistory);

beforeEach(async () => {
  service = new TestService();
  notifier = new SearchVideoListNotifier();
  await (await SpUtil.getInstance()).putStringList(SpKeys.searchHistory, []);
});

const apple = { vocMeta: { vocabulary: 'apple', explains: ['1', '2', '3', '4', '5', '6'] } };
const cells = [cellOf('a')];

test.each([
  [
    'a known English word lists the word, similar ones and clips',
    'apple',
    { mark: 1, hit: apple, miss: [{ vocabulary: 'apply' }], cells },
    'WORD SUGGEST VIDEO_HEADER VIDEO',
  ],
  ['an unknown English word lists similar ones', 'appel', { mark: 1, miss: [{ vocabulary: 'apple' }] }, 'SUGGEST'],
  [
    'a Chinese word lists the English words for it',
    '苹果',
    { mark: 0, explainVocs: { explain: '苹果', vocMetas: [{ vocabulary: 'apple' }] } },
    'EXPLAIN',
  ],
  ['a text that no word fits lists nothing', 'zzz', { mark: 0 }, ''],
  [
    'a sentence lists its translation and clips',
    'An apple.',
    { mark: 2, transalteResult: '一个苹果。', cells },
    'TRANSALTE VIDEO_HEADER VIDEO',
  ],
  ['a text without a translation lists nothing', 'An', { mark: 2 }, ''],
])('a search for %s', async (_, searchKey, answer, rows) => {
  service.answers.search = answer;
  expect(await notifier.search(searchKey, FIRST_LOAD)).toBe(true);
  const types = notifier.getSearchDataList().map(({ cellType }) => cellType);
  expect(types.join(' ')).toBe(rows);
});

test.each([
  ['names the word that was searched for', 'apple', 1, 'apple的相关视频'],
  ['names a text of 30 letters', 'a'.repeat(30), 1, `${'a'.repeat(30)}的相关视频`],
  ['leaves out a text of 31 letters', 'a'.repeat(31), 1, '相关视频'],
  ['leaves out a translated sentence', 'An apple.', 2, '相关视频'],
])('the heading over the clips %s', async (_, searchKey, mark, subTitle) => {
  service.answers.search = { mark, cells };
  await notifier.search(searchKey, FIRST_LOAD);
  expect(notifier.getSearchDataList()).toContainEqual({ cellType: 'VIDEO_HEADER', subTitle });
});

test('more clips are requested from where the last ones ended, and only once at a time', async () => {
  service.answers.search = { mark: 1, hit: apple, cells, nextOffset: 20, hasMore: 1 };
  await notifier.search('apple', FIRST_LOAD);
  service.answers.search = { mark: 0, cells: [cellOf('b')], nextOffset: 30, hasMore: 1 };
  await Promise.all([notifier.acquireData({ loadType: LOAD_MORE }), notifier.acquireData({ loadType: LOAD_MORE })]);
  expect(service.requests('search')).toMatchObject([
    { keyword: 'apple', offset: 0, count: 20 },
    { keyword: 'apple', offset: 20, count: 10 },
  ]);
  expect([notifier.cellList.length, notifier.mark, notifier.hasMore]).toEqual([2, 1, true]);
  service.answers.search = { cells, hasMore: 1 };
  await notifier.acquireData({ loadType: LOAD_MORE });
  expect([notifier.cellList.length, notifier.hasMore]).toEqual([2, false]);
});

test('a search that is answered after a newer one changes nothing', async () => {
  let release = () => {};
  service.answers.search = async ({ keyword }) => {
    if (keyword === 'old') await new Promise<void>((resolve) => (release = resolve));
    return { mark: 2, transalteResult: `${keyword}!`, cells: [cellOf(keyword)] };
  };
  const oldSearch = notifier.search('old', FIRST_LOAD);
  await expect.poll(() => service.countRequests('search')).toBe(1);
  await notifier.search('new', FIRST_LOAD);
  release();
  expect(await oldSearch).toBe(false);
  expect([notifier.searchKey, notifier.translateResult, notifier.cellList.map(({ vid }) => vid)]).toEqual([
    'new',
    'new!',
    ['new'],
  ]);
  expect(await history()).toEqual(['new???new!']);
});

test('after a refused search, the last result stays, and failure.message has the reason', async () => {
  service.answers.search = { mark: 1, hit: apple, cells };
  await notifier.search('apple', FIRST_LOAD);
  service.answers.search = { errNo: 3, errTips: '请稍候' };
  expect(await notifier.search('pear', FIRST_LOAD)).toBe(false);
  expect([notifier.searchKey, notifier.hit?.vocMeta?.vocabulary, notifier.failure?.message]).toEqual([
    'apple',
    'apple',
    '请稍候',
  ]);
});

test('the history keeps the last twenty searches, each text once, with a short meaning', async () => {
  const old = Array.from({ length: 20 }, (_, index) => `word${index}???x`);
  await (await SpUtil.getInstance()).putStringList(SpKeys.searchHistory, [
    ...old.slice(0, 10),
    'apple???old',
    ...old.slice(11),
  ]);
  service.answers.search = { mark: 1, hit: apple };
  await notifier.search('apple', FIRST_LOAD);
  expect(await history()).toEqual([...old.slice(1, 10), ...old.slice(11), 'apple???1；2；3；4；5；']);
  service.answers.search = { mark: 0 };
  await notifier.search('zzz', FIRST_LOAD);
  expect((await history())?.at(-1)).toBe('apple???1；2；3；4；5；');
});

test('what a search has found is logged', async () => {
  service.answers.search = { mark: 1, miss: [{ vocabulary: 'apple' }], cells };
  await notifier.search('appel', FIRST_LOAD, { entryFrom: 'discovery' });
  expect(service.loggedEvents('client_monitor_msg')).toEqual([
    {
      content: 'search',
      enter_from: 'discovery',
      word_result_type: 'associative_voacbulary',
      vido_result: 1,
      type: 'english_to_chinese',
    },
  ]);
});
