import { expect, test } from 'vitest';
import { TestClient } from '~/kit/client.testing';
import { SmartBundle } from '~/toolkit/router/smart-bundle';
import { until } from '~/toolkit/touch.testing';
import { DictionaryGallery } from './dictionary-gallery';

test('of the books that a learner confirms the last one counts, and the former one once that is cancelled', async () => {
  const client = new TestClient();
  const book = (packageId: number) => ({ packageId, title: `book ${packageId}`, label: 'all' });
  let answer = (_reply: object | null = {}) => {};
  client.answers = {
    GetAllVocPackage: {
      dictList: [book(2), book(3)],
      myVocPackageList: [{ vocPackage: { ...book(1), userPackStatus: 1 }, planCount: 15 }],
    },
    GetLikePackType: { packTypes: ['crime'] },
    UpdateMyPlan: { errNo: 5, errTips: 'not now' },
  };
  const saved = () => client.requests('UpdateMyPlan').map(({ plan }) => plan?.vocPackage?.packageId);
  const confirm = async (book: string) => {
    await client.press(book);
    await client.press('确定');
  };
  await client.show(<div>home learn</div>);
  client.open(<DictionaryGallery bundle={new SmartBundle({})} />);
  await confirm('book 2');
  await client.see('not now');
  await client.seeNoMore('确定');

  client.answers.UpdateMyPlan = () =>
    new Promise((resolve) => {
      answer = (reply = {}) => resolve(reply);
    });
  await confirm('book 2');
  await client.press('取消');
  await confirm('book 3');
  expect(saved()).toEqual([2, 2]);
  answer();
  await until(() => saved().length === 3);
  answer(null);
  await client.see('词书可能已更换');
  await until(() => saved().length === 4);
  await client.press('取消');
  await client.press('催更词书');
  answer();
  await until(() => saved().length === 5);
  answer();
  await client.press('crime');
  client.navigator.pop();

  await confirm('book 3');
  await until(() => saved().length === 6);
  answer();
  await until(() => client.text === 'home learn');
  expect(saved()).toEqual([2, 2, 1, 3, 1, 3]);
});
