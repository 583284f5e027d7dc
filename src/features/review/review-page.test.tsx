import { beforeEach, expect, test } from 'vitest';
import { service } from '~/data/service';
import { TestClient } from '~/kit/client.testing';
import { pageRoute } from '~/kit/router/route-builders';
import type { Navigator } from '~/toolkit/navigation/navigator';
import { SmartBundle } from '~/toolkit/router/smart-bundle';
import { pressWithTwoFingers, swipe, until } from '~/toolkit/touch.testing';
import { ExerciseType } from '../session/exercise-type';
import { ReviewPage } from './review-page';

const exerciseBlocks = [
  { labelName: '认单词', blockName: '选择释义', exerciseType: 1n },
  { labelName: '拼单词', blockName: '完整拼写', exerciseType: 32n },
  { labelName: '认单词', blockName: '混合题型', exerciseType: 5n },
];

let client: TestClient;

beforeEach(() => {
  client = new TestClient();
  client.answers.GetReviewPage = { reviewVocs: 26, exerciseBlocks };
});

async function openReviewPage() {
  await client.show(<p>home</p>);
  void client.navigator?.push(pageRoute(<ReviewPage bundle={new SmartBundle({})} />));
}

test('kinds of questions stand under their labels, and each begins a review of its own', async () => {
  client.pages['//exercise_review'] = () => <p>questions</p>;
  await openReviewPage();
  await client.see('当前词书待复习26词');
  expect([...client.box.querySelectorAll('section')].map(({ textContent }) => textContent)).toEqual([
    '认单词选择释义混合题型',
    '拼单词完整拼写',
  ]);
  for (const name of ['智能复习', '完整拼写', '混合题型']) {
    await pressWithTwoFingers(() => client.find(name));
    await client.see('questions');
    client.navigator?.pop(true);
  }
  const commonParams = { exercise_review_size: 26, log_enter_from: 'strengthen_review' };
  expect(client.opened.map(([, params]) => params)).toEqual([
    { ...commonParams, exercise_review_type: String(ExerciseType.all) },
    { ...commonParams, exercise_review_type: '32' },
    { ...commonParams, exercise_review_type: '5' },
  ]);
  expect(client.loggedEvents('click_button')).toMatchObject(
    ['smart_review', 'spell_fully', 'smart_review'].map((excercise_type) => ({ excercise_type })),
  );
});

test.each<[string, (navigator: Navigator) => void, string[]]>([
  [
    'closes with the result true leads back to the page where it was chosen',
    (navigator) => navigator.pop(true),
    ['home', 'chooser'],
  ],
  ['is broken off also closes the page where it was chosen', (navigator) => navigator.pop(), ['home']],
  [
    'is replaced by its result page also closes the page where it was chosen',
    (navigator) => void navigator.pushReplacement(pageRoute(<p>result</p>), false),
    ['home', 'result'],
  ],
  [
    'leads to the home page also closes the page where it was chosen',
    (navigator) => navigator.popUntil(({ isFirst }) => isFirst),
    ['home'],
  ],
])('a review that %s', async (_, end, pages) => {
  await openReviewPage();
  await client.press('智能复习');
  await client.see('//exercise_review');
  client.answers.GetReviewPage = { reviewVocs: 6, exerciseBlocks };
  await service.LogVocStudy();
  end(client.navigator as Navigator);
  await until(() => client.navigator?.routes.length === pages.length);
  await client.see(pages.includes('chooser') ? '当前词书待复习6词' : (pages.at(-1) ?? ''));
  expect(client.navigator?.routes).toHaveLength(pages.length);
});

test('if the first load is refused, an error shows; if a later one is refused, the page stays as it is', async () => {
  client.answers.GetReviewPage = { errNo: 5 };
  await openReviewPage();
  await client.see('呀，服务器开小差了');
  client.answers.GetReviewPage = { reviewVocs: 26, exerciseBlocks };
  await client.press('点击重试');
  await client.press('智能复习');
  await client.see('//exercise_review');
  client.answers.GetReviewPage = { errNo: 5 };
  await service.LogVocStudy();
  client.navigator?.pop(true);
  await until(() => client.countRequests('GetReviewPage') === 3);
  await client.press('完整拼写');
  await until(() => client.opened.length === 2);
  expect(client.text).toContain('当前词书待复习26词');
});

test('if no word is due, no review opens', async () => {
  client.answers.GetReviewPage = { exerciseBlocks };
  await openReviewPage();
  await client.press('选择释义');
  await client.see('复习列表空空如也，先去学习吧！');
  expect(client.opened).toEqual([]);
});

test('the title bar fades in over the scrolled page, and the status bar’s icons turn dark', async () => {
  const blocks = Array.from({ length: 12 }, (_, index) => ({ blockName: `题型${index}`, labelName: String(index) }));
  client.answers.GetReviewPage = { reviewVocs: 1, exerciseBlocks: blocks };
  await openReviewPage();
  await client.see('智能复习');
  const icons = () => client.host.argumentsOf('window setStatusBar').at(-1);
  await expect.poll(icons).toMatchObject({ icons: 'light' });
  await until(() => client.navigator?.currentRoute?.animation.value === 1);
  await swipe([150, 450], [150, 150]);
  await until(() => getComputedStyle(client.box.querySelector('[class*=cover] > *') as Element).opacity === '1');
  await expect.poll(icons).toMatchObject({ icons: 'dark' });
});
