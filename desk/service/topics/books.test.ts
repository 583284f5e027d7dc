import { expect, test } from 'vitest';
import { TestPhone } from '../service.testing';

const currentBook = async (phone: TestPhone) => (await phone.ask('GetMyStudy')).vocPackage?.pack;

test('the book of a saved plan is studied from then on, in the library and on the learn tab', async () => {
  const phone = new TestPhone();
  const { vocPackageList } = await phone.ask('GetMyPackPlan', { packId: 9 });
  expect(vocPackageList).toMatchObject([{ status: 3, vocPackage: { packageId: 9, userPackStatus: 0 } }]);

  const plan = { vocPackage: { packageId: 9 }, planCount: 30, needRemind: 1, remindTime: '07:15' };
  await phone.ask('UpdateMyPlan', { plan });
  expect(await currentBook(phone)).toMatchObject({ packageId: 9, userPackStatus: 1 });
  expect(await phone.ask('getUserMeta')).toMatchObject({ remindSetting: 1, remindTime: '07:15' });
  const { dictList } = await phone.ask('GetAllVocPackage');
  expect(dictList.filter(({ userPackStatus }) => userPackStatus === 1).map(({ packageId }) => packageId)).toEqual([9]);

  await phone.ask('DeleteMyPackage', { packId: 9 });
  expect(await currentBook(phone)).toMatchObject({ packageId: 1 });
});

test('a book made to measure keeps the interests that it was made from', async () => {
  const phone = new TestPhone();
  const { smartPlan } = await phone.ask('CreateSmartPlan', { smartTags: [2, 5] });
  expect(smartPlan?.smartTags.filter(({ selected }) => selected).map(({ tagText }) => tagText)).toEqual([
    '美食',
    '动物',
  ]);
  expect(await currentBook(phone)).toMatchObject({ packageId: smartPlan?.vocPackage?.packageId, isSmartPack: 1 });
});
