import { beforeEach, expect, test } from 'vitest';
import { Position, SortType } from '~/data/messages';
import { TestService } from '~/data/service.testing';
import { LoadingErrorType } from '~/kit/loading/loading-error-type';
import { VocabularyListPageType } from './vocabulary-list-defines';
import { VocabularyListLogic } from './vocabulary-list-logic';

const day = 24 * 60 * 60;
const noon = new Date(2026, 2, 5, 12).getTime() / 1000;

let service: TestService;
let logic: VocabularyListLogic;
let serviceList: [id: number, daysAgo: number][];

const query = (sortType = SortType.TimeDesc) => ({
  pageType: VocabularyListPageType.learned,
  sortType,
  forgetType: Position.Nothing,
});
const shownEntries = () =>
  logic.dataList.map((entry) => (typeof entry === 'string' ? entry : Number(entry.vocMeta?.vocId))).join(' ');

beforeEach(() => {
  service = new TestService();
  logic = new VocabularyListLogic();
  serviceList = Array.from({ length: 50 }, (_, index) => [index + 1, Math.floor(index / 15)]);
  service.answers.GetVocList = ({ offset, count }) => {
    const [start, end] = count > 0 ? [offset, offset + count] : [Math.max(0, offset + count), offset];
    return {
      vocList: serviceList.slice(start, end).map(([id, daysAgo]) => ({
        vocMeta: { vocId: BigInt(id) },
        listTime: noon - daysAgo * day,
      })),
      hasMore: Number(count > 0 ? end < serviceList.length : start > 0),
      nextOffset: end,
      prevOffset: start,
      total: serviceList.length,
    };
  };
});

test('each day has one heading, even if its words come on two pages', async () => {
  serviceList = serviceList.slice(0, 32);
  await logic.requestData(query());
  await logic.requestLoadMore();
  const ids = (from: number, to: number) => serviceList.slice(from, to).map(([id]) => id);
  expect(shownEntries()).toBe(['03月05日', ...ids(0, 15), '03月04日', ...ids(15, 30), '03月03日', 31, 32].join(' '));
  logic.removeFromDataList([31n, 32n]);
  expect(shownEntries()).not.toContain('03月03日');
  expect(logic.total).toBe(30);
});

test('after words are deleted, the next pages neither skip nor repeat a word', async () => {
  await logic.requestData(query(SortType.Alpha));
  serviceList = serviceList.filter(([id]) => id > 3);
  logic.removeFromDataList([1n, 2n, 3n]);
  // A word that another phone has added meanwhile moves everything down.
  serviceList.unshift([99, 0]);
  await logic.requestLoadMore();
  await logic.requestLoadMore();
  expect(shownEntries()).toBe(
    serviceList
      .slice(1)
      .map(([id]) => id)
      .join(' '),
  );
});

test('only the newest request counts, and one page is loaded at a time', async () => {
  const release = service.holdAnswers();
  const older = logic.requestData(query(SortType.Alpha));
  void logic.requestData(query());
  release();
  // The older request, too, ends only once the newer rows are there.
  await older;
  expect(shownEntries()).toMatch(/^03月05日 1 2 /);
  await Promise.all([logic.requestLoadMore(), logic.requestLoadMore()]);
  expect(service.requests('GetVocList').map(({ offset }) => offset)).toEqual([0, 0, 20]);
});

test('getNextVocId() loads the next page if need be, and gives “end” after the last word', async () => {
  await logic.requestData(query());
  expect(await logic.getNextVocId(4n)).toBe(5n);
  const { GetVocList } = service.answers;
  service.answers.GetVocList = { errNo: 5 };
  expect(await logic.getNextVocId(20n)).toMatchObject({ errorType: LoadingErrorType.NO_SERVER });
  service.answers.GetVocList = GetVocList;
  expect(await logic.getNextVocId(20n)).toBe(21n);
  serviceList = serviceList.slice(0, 40);
  await logic.requestData(query());
  await logic.requestLoadMore();
  expect(await logic.getNextVocId(40n)).toBe('end');
});

test("a word that is deleted while a page loads doesn't come back, and no other one is missing", async () => {
  await logic.requestData(query(SortType.Alpha));
  for (const load of [() => logic.requestLoadMore(), () => logic.requestData(query(SortType.Alpha))]) {
    const release = service.holdAnswers();
    const loading = load();
    const deletedIds = serviceList.splice(2, 2).map(([id]) => BigInt(id));
    logic.removeFromDataList(deletedIds);
    release();
    await loading;
  }
  while (logic.hasMore) await logic.requestLoadMore();
  expect(shownEntries()).toBe(serviceList.map(([id]) => id).join(' '));
  expect(logic.total).toBe(serviceList.length);
});

test('words deleted on another phone don’t make the list skip others', async () => {
  await logic.requestData(query(SortType.Alpha));
  serviceList.splice(2, 3);
  while (logic.hasMore) await logic.requestLoadMore();
  expect(logic.dataList).toHaveLength(50);
  expect(logic.total).toBe(47);
});

test('a list that loads again keeps its length, so that nobody loses their place', async () => {
  await logic.requestData(query(SortType.Alpha));
  await logic.requestLoadMore();
  serviceList.unshift([99, 0]);
  await logic.requestData(query(SortType.Alpha));
  expect(shownEntries()).toBe(
    serviceList
      .slice(0, 40)
      .map(([id]) => id)
      .join(' '),
  );
});

test('a list that begins at a mastery level keeps all its rows when it loads again', async () => {
  const levelStart = 30;
  const { GetVocList } = service.answers;
  service.answers.GetVocList = async (request) => {
    const offset = request.position ? levelStart : request.offset;
    return typeof GetVocList === 'function' ? GetVocList({ ...request, offset }) : null;
  };
  const byMastery = { ...query(SortType.NewMastery), forgetType: Position.Know };
  await logic.requestData(byMastery);
  await logic.requestLoadMore('previous');
  const before = shownEntries();
  expect(before).toMatch(/^11 .* 50$/);
  await logic.requestData(byMastery);
  expect(shownEntries()).toBe(before);
  await logic.requestData(query());
  await logic.requestData(byMastery);
  expect(shownEntries()).toMatch(/^31 /);
});

test('if loading again is refused, the old rows stay, unless another order was asked for', async () => {
  await logic.requestData(query());
  const before = shownEntries();
  service.answers.GetVocList = { errNo: 5, errTips: 'busy' };
  expect(await logic.requestData(query())).toMatchObject({ errNo: 5 });
  expect(shownEntries()).toBe(before);
  await logic.requestData(query(SortType.Alpha));
  expect(shownEntries()).toBe('');
  expect(logic.isEmpty).toBe(false);
  service.answers.GetVocList = {};
  await logic.requestData(query());
  expect(logic.isEmpty).toBe(true);
});
