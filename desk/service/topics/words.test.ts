import { expect, test } from 'vitest';
import { TestPhone } from '../service.testing';

const newest = { listType: 2, count: 20 };

test('a word added to the new-words book heads its list until it is taken out', async () => {
  const phone = new TestPhone();
  const { vocInfo } = await phone.ask('QueryText', { text: 'Penguins,' });
  const vocId = vocInfo?.vocMeta?.vocId ?? 0n;
  const { total } = await phone.ask('GetVocList', newest);

  await phone.ask('AddUnknownVocs', { vocIds: [vocId] });
  const list = await phone.ask('GetVocList', newest);
  expect(list.total).toBe(total + 1);
  expect(list.vocList[0]?.vocMeta?.vocId).toBe(vocId);
  expect(await phone.ask('QueryText', { text: 'penguin' })).toMatchObject({ vocInfo: { isUnknown: 1 } });
  await phone.ask('RemoveUnknownVocs', { vocIds: [vocId] });
  expect(await phone.ask('GetVocList', newest)).toMatchObject({ total });
});

test('a list by mastery begins at the wanted level, and goes on in both directions', async () => {
  const phone = new TestPhone();
  const listFields = { listType: 0, sortType: 5 };
  const first = await phone.ask('GetVocList', { ...listFields, position: 3, count: 20 });
  const before = await phone.ask('GetVocList', { ...listFields, offset: first.prevOffset, count: -20 });
  const after = await phone.ask('GetVocList', { ...listFields, offset: first.nextOffset, count: 20 });
  const levels = [before, first, after].map(({ vocList }) => vocList.map(({ position }) => position));
  expect(levels[1]?.[0]).toBe(3);
  expect(levels[0]?.at(-1)).toBeLessThan(3);
  expect(levels.flat()).toEqual(levels.flat().sort());
});

test('the new-words book is downloaded page by page, and later only what has changed', async () => {
  const phone = new TestPhone();
  await phone.setScenario('650 new words');
  const pages = [];
  let nextCursor = 0n;
  for (let hasMore = true; hasMore; ) {
    const page = await phone.ask('RangeUnknownList', { cursor: nextCursor, count: 300 });
    ({ nextCursor, hasMore } = page);
    pages.push(page.unknownList);
  }
  expect(pages.map((page) => page.length)).toEqual([300, 300, 50]);
  const entries = pages.flat();
  const words = entries.map(({ vocListInfo }) => vocListInfo?.vocMeta?.vocabulary);
  expect(words).toEqual(expect.arrayContaining(['3d', 'Apple', 'apple', '打卡']));
  expect(new Set(entries.map(({ vocListInfo }) => vocListInfo?.vocMeta?.vocId)).size).toBe(650);
  expect(entries.filter(({ status }) => status)).toHaveLength(1);

  const changed = entries[0]?.vocListInfo?.vocMeta?.vocId ?? 0n;
  await phone.ask('RemoveUnknownVocs', { vocIds: [changed] });
  const news = await phone.ask('RangeUnknownList', { cursor: nextCursor, count: 300 });
  expect(news.unknownList).toMatchObject([{ status: 1, vocListInfo: { vocMeta: { vocId: changed } } }]);
});

test.each(['some months in', 'new learner'])(
  'phones load all new words again after a restart of the service, even in the state "%s"',
  async (state) => {
    const { nextCursor: cursor } = await new TestPhone().ask('RangeUnknownList', { count: 300 });
    const phone = new TestPhone();
    await phone.setScenario(state);
    const { nextCursor } = await phone.ask('RangeUnknownList', { cursor, count: 300 });
    expect(nextCursor).toBeGreaterThan(0n);
    expect(nextCursor).toBeLessThan(cursor);
  },
);

test('a long word list is read page by page without a gap, also when words leave it on the way', async () => {
  const phone = new TestPhone();
  await phone.setScenario('book of 5000 words, 4000 learned');
  const listFields = { listType: 0, sortType: 3 };
  const first = await phone.ask('GetVocList', { ...listFields, count: 2000 });
  const rest = await phone.ask('GetVocList', { ...listFields, offset: first.nextOffset, count: 2000 });
  const ids = [...first.vocList, ...rest.vocList].map(({ vocMeta }) => vocMeta?.vocId);
  expect([first.hasMore, rest.hasMore, first.total, new Set(ids).size]).toEqual([1, 0, 4000, 4000]);

  await phone.setScenario('650 new words');
  const page = await phone.ask('GetVocList', { ...newest, sortType: 3 });
  const removedIds = page.vocList.slice(3, 6).map(({ vocMeta }) => vocMeta?.vocId as bigint);
  const [nextRow] = (await phone.ask('GetVocList', { ...newest, sortType: 3, offset: page.nextOffset })).vocList;
  await phone.ask('RemoveUnknownVocs', { vocIds: removedIds });
  const next = await phone.ask('GetVocList', { ...newest, sortType: 3, offset: page.nextOffset - removedIds.length });
  expect(next.vocList[0]?.vocMeta?.vocId).toBe(nextRow?.vocMeta?.vocId);
});

test('an AI book recommends 20 words and three topics, also before it is begun', async () => {
  const phone = new TestPhone();
  await phone.ask('CreateSmartPlan', { smartTags: [5] });
  const { smartVocList } = await phone.ask('GetVocList', { listType: 1 });
  expect(smartVocList.filter((text) => text.startsWith('#'))).toEqual(['#动物', '#旅行', '#美食']);
  expect(smartVocList).toHaveLength(23);
});
