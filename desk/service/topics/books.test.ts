import { expect, test } from 'vitest';
import { dictionary } from '../dictionary';
import { interests } from '../sample/books';
import { themes } from '../sample/themes';
import { TestPhone } from '../service.testing';

const currentBook = async (phone: TestPhone) => (await phone.ask('GetMyStudy')).vocPackage?.pack;
const planOf = async (phone: TestPhone, packId = 0) => (await phone.ask('GetMyPackPlan', { packId })).vocPackageList[0];

async function openWordsOfFirstUnit(phone: TestPhone): Promise<string[]> {
  const { vocList } = await phone.ask('GetVocList', { listType: 1, unitId: 1, count: 100 });
  return vocList.map(({ vocMeta }) => vocMeta?.vocabulary ?? '');
}

test('the book of a saved plan becomes the current one, in the library and on the learn tab', async () => {
  const phone = new TestPhone();
  const { vocPackageList } = await phone.ask('GetMyPackPlan', { packId: 9 });
  expect(vocPackageList).toMatchObject([{ status: 3, vocPackage: { packageId: 9, userPackStatus: 0 } }]);

  const plan = { vocPackage: { packageId: 9 }, planCount: 30, needRemind: 1, remindTime: '07:15', status: 3 };
  await phone.ask('UpdateMyPlan', { plan });
  expect(await currentBook(phone)).toMatchObject({ packageId: 9, userPackStatus: 1 });
  expect(await phone.ask('getUserMeta')).toMatchObject({ remindSetting: 1, remindTime: '07:15' });
  const { dictList, myVocPackageList } = await phone.ask('GetAllVocPackage');
  expect(dictList.filter(({ userPackStatus }) => userPackStatus === 1).map(({ packageId }) => packageId)).toEqual([9]);
  expect(myVocPackageList.map(({ status }) => status)).toEqual([1, 0, 0, 2]);

  await phone.ask('DeleteMyPackage', { packId: 9 });
  expect(await currentBook(phone)).toMatchObject({ packageId: 1 });
  expect(await planOf(phone, 9)).toMatchObject({ status: 3, planCount: 30 });
});

test.each([1, 3, 4])('a new learner begins book %i with its first unit', async (packageId) => {
  const phone = new TestPhone();
  await phone.setScenario('new learner');
  await phone.ask('UpdateMyPlan', { plan: { vocPackage: { packageId }, planCount: 10 } });
  expect(await phone.ask('NextStudyUnit', { reqNext: 1 })).toMatchObject({ taskType: 1, userPackUnit: { id: 1 } });
});

test('a book keeps its plan while another one is studied, but all books share one reminder', async () => {
  const phone = new TestPhone();
  await phone.setScenario('new learner');
  const firstPlan = { vocPackage: { packageId: 5 }, planCount: 15, needRemind: 0, remindTime: '21:30' };
  await phone.ask('UpdateMyPlan', { plan: firstPlan });
  const { videoUnit } = await phone.ask('NextStudyUnit', { reqNext: 1 });
  await phone.ask('NextStudyUnit', { vocId: videoUnit?.vocMeta?.vocId, action: 1 });
  await phone.ask('UpdateMyPlan', {
    plan: { vocPackage: { packageId: 6 }, planCount: 40, needRemind: 1, remindTime: '08:00' },
  });
  expect(await planOf(phone)).toMatchObject({ planCount: 40, needRemind: 1, remindTime: '08:00' });

  const kept = { planCount: 15, userStudyVocCount: 1 };
  expect(await planOf(phone, 5)).toMatchObject({ ...kept, needRemind: 1, remindTime: '08:00', status: 0 });
  await phone.ask('updateUserMeta', { validField: [2], remindTime: '' });
  // A plan that names no reminder leaves it as it was.
  await phone.ask('UpdateMyPlan', { plan: { vocPackage: { packageId: 5 }, planCount: 15 } });
  expect(await planOf(phone)).toMatchObject({ ...kept, needRemind: 0, remindTime: '08:00', status: 1 });
  expect(await phone.ask('getUserMeta')).toMatchObject({ remindSetting: 0, remindTime: '' });
});

test('books that are new to the learner begin with different words, none of which the learner knows', async () => {
  const phone = new TestPhone();
  const lists = [4, 5, 6, 18].map((packId) => phone.ask('GetVocList', { listType: 1, packId, unitId: 1, count: 24 }));
  const units = (await Promise.all(lists)).map(({ vocList }) => vocList);
  expect(new Set(units.map(([first]) => first?.vocMeta?.vocabulary)).size).toBe(lists.length);
  expect(units.flat().filter(({ mastery }) => mastery)).toEqual([]);
});

test('a change to another book and back keeps the counts of words, even if the first book was removed', async () => {
  const phone = new TestPhone();
  const changeBook = (packageId: number) => phone.ask('UpdateMyPlan', { plan: { vocPackage: { packageId } } });
  const wordCounts = async () => {
    const { dailyTotalStudyCount, userStudyVocCount } = (await phone.ask('GetMyStudy')).vocPackage?.userVocPack ?? {};
    return [dailyTotalStudyCount, userStudyVocCount];
  };
  const before = await wordCounts();
  expect(before).toEqual([4, 124]);
  await changeBook(5);
  await phone.ask('DeleteMyPackage', { packId: 1 });
  await changeBook(1);
  expect(await wordCounts()).toEqual(before);
});

test('a book begun anew goes on with its first unit the next day, and the words stay known', async () => {
  const phone = new TestPhone();
  const mastery = async () => {
    const { total, know, remember, master } = await phone.ask('GetMyVocMastery', { packId: 3 });
    return { total, know, remember, master };
  };
  const before = await mastery();
  await phone.ask('NextStudyUnit', { clearCmd: { packId: 3 } });
  expect(await mastery()).toEqual(before);
  const { userStudyVocCount = 0, vocPackage } = (await planOf(phone)) ?? {};
  const totalOf = async (list: object) => (await phone.ask('GetVocList', list)).total;
  expect(await totalOf({ listType: 0 })).toBe(userStudyVocCount);
  expect(await totalOf({ listType: 0, sortType: 5 })).toBe(userStudyVocCount);
  expect(await totalOf({ listType: 1 })).toBe((vocPackage?.vocCount ?? 0) - userStudyVocCount);
  // The list behind the mastery ring has all that the ring counts, also on its later pages.
  const { nextOffset, total } = await phone.ask('GetVocList', { listType: 0, sortType: 5, position: 1, count: 20 });
  expect([total, await totalOf({ listType: 0, sortType: 5, offset: nextOffset })]).toEqual([
    before.total,
    before.total,
  ]);
  phone.headers['x-desk-clock'] = String(Date.parse('2026-05-21T10:00'));
  expect((await phone.ask('GetMyStudy')).vocPackage?.packUnit?.id).toBe(1);
  expect(await phone.ask('NextStudyUnit', { reqNext: 1 })).toMatchObject({ userPackUnit: { id: 1 } });
});

test.each([4, 3])('lowering the daily count to %i words after 4 were learned completes the day', async (planCount) => {
  const phone = new TestPhone();
  await phone.ask('UpdateMyPlan', { plan: { vocPackage: { packageId: 1 }, planCount } });
  const { vocPackage } = await phone.ask('GetMyStudy');
  expect(vocPackage?.userVocPack).toMatchObject({ dailyPlanCount: planCount, dailyTotalStudyCount: 4 });
  const { records } = await phone.ask('monthClockInRecord', { startDate: '2026-05-20', endDate: '2026-05-20' });
  expect(records).toMatchObject([{ planFinish: true }]);
});

test('a book, or one of its units, can be studied again from the start', async () => {
  const phone = new TestPhone();
  const unitsOf = async () => (await phone.ask('GetMyPackPlan', { packId: 3 })).packUnitList;
  const [, second] = await unitsOf();
  await phone.ask('NextStudyUnit', { clearCmd: { packId: 3, unitId: second?.id } });
  expect((await unitsOf()).map(({ status }) => status).slice(0, 3)).toEqual([3, 2, 3]);
  const listed = (listType: number) => phone.ask('GetVocList', { listType, packId: 3, unitId: second?.id, count: 100 });
  const [learned, open] = await Promise.all([0, 1].map(listed));
  expect([learned?.total, open?.total]).toEqual([(await unitsOf())[1]?.learnedCount, second?.vocCount]);
  await phone.ask('NextStudyUnit', { clearCmd: { packId: 3 } });
  expect((await unitsOf()).map(({ status }) => status).slice(0, 3)).toEqual([2, 0, 0]);
  expect(await currentBook(phone)).toMatchObject({ packageId: 3, userPackStatus: 1 });
});

test('an AI book becomes the current one only when it is begun, and is then named after the interests', async () => {
  const phone = new TestPhone();
  const { smartPlan } = await phone.ask('CreateSmartPlan', { smartTags: [2, 5] });
  expect(smartPlan?.smartTags.filter(({ selected }) => selected).map(({ tagText }) => tagText)).toEqual([
    '美食',
    '动物',
  ]);
  expect(smartPlan).toMatchObject({ planCount: 10, vocPackage: { title: 'AI词书' } });
  expect(await currentBook(phone)).toMatchObject({ packageId: 1 });

  const { packageId = 0 } = smartPlan?.vocPackage ?? {};
  await phone.ask('UpdateMyPlan', { plan: { vocPackage: { packageId }, smartTags: [{ tagId: 3, selected: 1 }] } });
  expect(await currentBook(phone)).toMatchObject({ title: 'AI词书 · 电影', isSmartPack: 1 });
});

test.each(interests)('an AI book on $text begins with words about it, those with clips first', async ({ id, text }) => {
  const phone = new TestPhone();
  await phone.setScenario('new learner');
  const { smartPlan } = await phone.ask('CreateSmartPlan', { smartTags: [id] });
  const words = await openWordsOfFirstUnit(phone);
  expect(words).toHaveLength(24);
  expect(themes.get(text)).toEqual(expect.arrayContaining(words));
  const haveClip = words.map((word) => Boolean(dictionary.lookUp(word)?.clip));
  expect(haveClip.lastIndexOf(true)).toBeLessThan(haveClip.indexOf(false));
  expect(smartPlan?.vocPackage?.vocCount).toBe(dictionary.all.length);
});

test('after a change of interests, an AI book teaches words on the new ones, and keeps what was learned', async () => {
  const phone = new TestPhone();
  await phone.setScenario('AI book in its third unit');
  const before = await planOf(phone);
  const packId = before?.vocPackage?.packageId;
  await phone.ask('NextStudyUnit', { forceUnit: { packId, unitId: 9 } });
  // With the same interests, the learner stays in the unit.
  await phone.ask('UpdateMyPlan', { plan: before });
  expect((await phone.ask('GetMyStudy')).vocPackage?.packUnit?.id).toBe(9);

  const smartTags = [7, 2].map((tagId) => ({ tagId, selected: 1 }));
  await phone.ask('UpdateMyPlan', { plan: { vocPackage: before?.vocPackage, smartTags } });
  expect((await openWordsOfFirstUnit(phone)).slice(0, 4)).toEqual(['celebrate', 'rhythm', 'deliver', 'harvest']);
  expect((await phone.ask('NextStudyUnit', { reqNext: 1 })).videoUnit?.vocMeta?.vocabulary).toBe('celebrate');
  expect(await planOf(phone)).toMatchObject({ userStudyVocCount: before?.userStudyVocCount });
});

test('the library has 60 books in 8 sections', async () => {
  const phone = new TestPhone();
  const { dictList } = await phone.ask('GetAllVocPackage');
  expect(new Set(dictList.map(({ packageId }) => packageId)).size).toBe(60);
  expect(new Set(dictList.map(({ label }) => label)).size).toBe(8);
});

test('if all words were learned in one book, other books teach them again, and that book stays finished', async () => {
  const phone = new TestPhone();
  await phone.setScenario('new learner');
  await phone.setScenario('AI book finished');
  const finished = (await currentBook(phone))?.packageId;
  const { dictList } = await phone.ask('GetAllVocPackage');
  for (const { packageId, vocCount } of dictList) {
    // The book teaches its words once more, except those that the learner has called too simple. They count as learned,
    // so the count may begin above 0.
    const { userStudyVocCount = vocCount } = (await planOf(phone, packageId)) ?? {};
    await phone.ask('UpdateMyPlan', { plan: { vocPackage: { packageId } } });
    const dailyPlanCount = Math.min(20, vocCount - userStudyVocCount);
    expect(dailyPlanCount).toBeGreaterThan(5);
    expect(await phone.ask('GetMyStudy')).toMatchObject({
      status: 1,
      vocPackage: { userVocPack: { userStudyVocCount, dailyPlanCount } },
    });
  }
  const { smartPlan } = await phone.ask('CreateSmartPlan', { smartTags: [5] });
  await phone.ask('UpdateMyPlan', { plan: smartPlan });
  expect(await phone.ask('NextStudyUnit', { reqNext: 1 })).toMatchObject({ taskType: 1, userPackUnit: { id: 1 } });
  expect(await planOf(phone, finished)).toMatchObject({ status: 2 });
});

test("a change of the daily count keeps a book's learned words, and only the others are taught", async () => {
  const phone = new TestPhone();
  const { vocList: known } = await phone.ask('GetVocList', { listType: 0, packId: 19, count: 190 });
  for (const planCount of [50, 100, 5]) {
    await phone.ask('UpdateMyPlan', { plan: { vocPackage: { packageId: 19 }, planCount } });
    expect(await planOf(phone)).toMatchObject({ planCount, userStudyVocCount: known.length });
  }
  const taught = (await phone.ask('NextStudyUnit', { reqNext: 1 })).videoUnit?.vocMeta?.vocId;
  expect(taught).toBeDefined();
  expect(known.map(({ vocMeta }) => vocMeta?.vocId)).not.toContain(taught);
});

test('a book whose words were all learned in other books still has words to learn when it is begun', async () => {
  const phone = new TestPhone();
  await phone.setScenario('AI book finished');
  expect(await planOf(phone, 2)).toMatchObject({ status: 0, userStudyVocCount: 320 });
  await phone.ask('UpdateMyPlan', { plan: { vocPackage: { packageId: 2 }, planCount: 20 } });
  expect(await phone.ask('GetMyStudy')).toMatchObject({
    status: 1,
    vocPackage: { userVocPack: { dailyPlanCount: 20 } },
  });
});

test("a small book has words for a new learner, and isn't finished by words learned in other books", async () => {
  const phone = new TestPhone();
  await phone.setScenario('new learner');
  await phone.ask('UpdateMyPlan', { plan: { vocPackage: { packageId: 36 }, planCount: 20 } });
  expect(await phone.ask('NextStudyUnit', { reqNext: 1 })).toMatchObject({ taskType: 1 });
  await phone.setScenario('AI book finished');
  expect(await planOf(phone, 36)).toMatchObject({ status: 0 });
});

test.each([
  ['AI book not begun', { isSmartPack: 1, userPackStatus: 1 }, [0, 0, 0, 0]],
  ['AI book in its third unit', { isSmartPack: 1, userPackStatus: 1 }, [3, 3, 2, 0]],
  ['AI book finished', { isSmartPack: 1, userPackStatus: 2 }, [3, 3, 3, 3]],
  ['book of 5000 words, 4000 learned', { vocCount: 5000, userPackStatus: 1 }, [3, 3, 3, 3]],
])('the state "%s" sets the current book and its units', async (state, book, statuses) => {
  const phone = new TestPhone();
  await phone.setScenario(state);
  const { vocPackageList, packUnitList } = await phone.ask('GetMyPackPlan');
  expect(vocPackageList[0]?.vocPackage).toMatchObject(book);
  expect(packUnitList.slice(0, 4).map(({ status }) => status)).toEqual(statuses);
});
