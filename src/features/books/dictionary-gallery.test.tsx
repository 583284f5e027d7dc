import { expect, test } from 'vitest';
import { TestClient } from '~/kit/client.testing';
import { S } from '~/kit/texts';
import { SmartBundle } from '~/toolkit/router/smart-bundle';
import { until } from '~/toolkit/touch.testing';
import { DictionaryGallery } from './dictionary-gallery';

const book = (packageId: number) => ({ packageId, title: `book ${packageId}`, label: 'all' });

test('the library stays open if changing the book fails; a change that is being saved can’t be cancelled', async () => {
  const client = new TestClient();
  client.answers = {
    GetAllVocPackage: {
      dictList: [book(2), book(3)],
      myVocPackageList: [{ vocPackage: { ...book(1), userPackStatus: 1 }, planCount: 15 }],
    },
    UpdateMyPlan: { errNo: 5, errTips: 'not now' },
  };
  await client.show(<div>home learn</div>);
  client.open(<DictionaryGallery bundle={new SmartBundle({})} />);
  await client.press('book 2');
  await client.press('确定');
  await client.see('not now');
  await client.seeNoMore('确定');

  client.answers.UpdateMyPlan = {};
  const release = client.holdAnswers();
  await client.press('book 3');
  await client.press('确定');
  // The page below the dialog is hidden from screen readers, but the loading sign isn't.
  expect((await client.see('加载中')).closest('[aria-hidden]')).toBeNull();
  await client.press('取消');
  await client.navigator.maybePop();
  expect(client.find('确定')).not.toBeNull();
  release();
  await until(() => client.text === 'home learn');
  expect(client.requests('UpdateMyPlan').map(({ plan }) => plan?.vocPackage?.packageId)).toEqual([2, 3]);
});

test('the library lists a new AI book after the book that is being studied', async () => {
  const client = new TestClient();
  const aiBook = (packageId: number) => ({ ...book(packageId), isSmartPack: 1 });
  client.answers = {
    GetAllVocPackage: {
      myVocPackageList: [
        { vocPackage: { ...book(1), userPackStatus: 1 } },
        { vocPackage: { ...aiBook(2), userPackStatus: 2 }, smartTags: [{ tagId: 1, selected: 1 }] },
      ],
    },
    GetMyPackPlan: {},
    CreateSmartPlan: { smartPlan: { vocPackage: aiBook(3) } },
  };
  await client.show(<DictionaryGallery bundle={new SmartBundle({})} />);
  await client.see('book 1');
  client.answers.GetAllVocPackage = null;
  await client.press(S.dialogs.makeSmartBook);
  await client.see('book 3');
  expect(client.text.match(/book \d/g)).toEqual(['book 1', 'book 3', 'book 2']);
});
