import { beforeEach, expect, test } from 'vitest';
import { Outbox } from '~/data/outbox';
import { TestClient } from '~/kit/client.testing';
import { pageRoute } from '~/kit/router/route-builders';
import { SmartBundle } from '~/toolkit/router/smart-bundle';
import type { RouteParams } from '~/toolkit/router/uri-util';
import { pressWithTwoFingers, until } from '~/toolkit/touch.testing';
import { choice } from '../questions/questions.testing';
import { ExerciseType } from '../session/exercise-type';
import { ENTRY_FROM_CALENDAR, ENTRY_FROM_MINE, ENTRY_FROM_STUDY } from '../session/review-entry';
import { saveReviewSetting } from '../session/review-setting';
import { ExerciseReviewPage } from './exercise-review';

const { all } = ExerciseType;

const reviewPage = {
  exerciseBlocks: [
    { blockName: '选择释义', exerciseType: 1n },
    { blockName: '看句子选词', exerciseType: 4n },
  ],
};

let client: TestClient;

/** Opens a review over a page that lies over the home page. */
async function open(params: RouteParams = {}) {
  await client.show(<div>home</div>);
  void client.navigator?.push(pageRoute(<div>list</div>));
  void client.navigator?.push(pageRoute(<ExerciseReviewPage bundle={new SmartBundle(params)} />));
}

const pressTwice = (name: string) => pressWithTwoFingers(() => client.find(name));

/** Switches off one kind of questions in the review's settings. */
async function switchOff(kind: string) {
  await client.press('复习设置');
  await client.press('自定义复习');
  await client.press(kind);
  await client.press('确认设置');
}

const askedTypes = () => client.requests('GetAdvancedExercises').map(({ exerciseCapable }) => exerciseCapable);

beforeEach(async () => {
  client = new TestClient();
  await saveReviewSetting(false, { isCustom: false, exerciseTypes: all });
  client.answers = {
    LogVocStudy: {},
    GetReviewPage: reviewPage,
    GetAdvancedResult: { title: '全部答对' },
    GetAdvancedExercises: ({ exerciseCapable }) => ({
      title: '复习',
      index: 17,
      count: 20,
      exerciseList: ['a', 'b', 'c', 'd'].map((word, index) => choice(`${word}${exerciseCapable}`, BigInt(index + 1))),
    }),
  };
});

test('one question follows the other up to the quota, however often the buttons are tapped', async () => {
  await open({ log_enter_from: ENTRY_FROM_MINE });
  for (const [heading, button] of [
    ['复习18/20', '继续学习'],
    ['复习19/20', '继续学习'],
    ['复习20/20', '完成复习'],
  ] as const) {
    await client.see(heading);
    await pressTwice('不清楚答案');
    await pressTwice(button);
  }
  await client.see('全部答对');
  expect(client.countRequests('GetAdvancedResult')).toBe(1);
  expect(client.requests('GetAdvancedExercises')).toMatchObject([{ exerciseCapable: all, source: 1 }]);
  expect(client.requests('LogVocStudy')).toMatchObject([1n, 2n, 3n].map((vocId) => ({ vocId, source: 4 })));
});

test('the result waits until the service has taken this review’s answers, but not for earlier ones', async () => {
  const takenVocIds: bigint[] = [];
  let takesAnswers = false;
  client.answers.LogVocStudy = ({ vocId }) => {
    if (!takesAnswers || vocId === 9n) return { errNo: 5 };
    takenVocIds.push(vocId);
    return {};
  };
  client.answers.GetAdvancedExercises = { index: 19, count: 20, exerciseList: [choice('signal', 1n)] };
  client.answers.GetAdvancedResult = () => ({ title: `答了${takenVocIds.length}词` });
  const earlierLetter = Outbox.instance.put('LogVocStudy', { vocId: 9n });
  await open();
  await client.press('不清楚答案');
  await client.press('完成复习');
  await client.see('点击重试');
  takesAnswers = true;
  await client.press('点击重试');
  await client.see('答了1词');
  earlierLetter.drop();
});

test.each([
  ['questions are', 'GetAdvancedExercises'],
  ['result is', 'GetAdvancedResult'],
] as const)('a review can be closed while its %s still loading', async (_, operation) => {
  client.answers.GetAdvancedExercises = { exerciseList: [], index: 20 };
  client.answers[operation] = () => new Promise(() => {});
  await open();
  await until(() => client.countRequests(operation));
  await client.press('关闭');
  await until(() => client.navigator.routes.length === 1);
});

test('newly chosen kinds of questions come at once, also if the choice changes during the load', async () => {
  await open();
  await client.see(`a${all}`);
  const release = client.holdAnswers();
  await switchOff('选择释义');
  await until(() => askedTypes().length === 2);
  await switchOff('看句子选词');
  release();
  await client.see(`a${all - 5n}`);
  await until(() => !client.find(`a${all}`));
  expect(askedTypes()).toEqual([all, all - 1n, all - 5n]);
});

test('if the settings didn’t load at first, a tap on them tries again, and opens them or says why not', async () => {
  client.answers.GetReviewPage = { errNo: 5, errTips: '稍等一下' };
  await open();
  await client.press('复习设置');
  await client.see('稍等一下');
  client.answers.GetReviewPage = reviewPage;
  await pressTwice('复习设置');
  await client.see('智能复习');
  expect(client.navigator.routes).toHaveLength(4);
});

test('if new questions load while an answer sheet is open, its button doesn’t skip the first of them', async () => {
  await open();
  await client.see(`a${all}`);
  const release = client.holdAnswers();
  await switchOff('选择释义');
  await client.press('不清楚答案');
  await client.see('查看单词详情');
  release();
  await client.see(`a${all - 1n}`);
  await client.press('继续学习');
  await until(() => !client.find('查看单词详情'));
  await client.press('不清楚答案');
  await client.press('继续学习');
  await client.see(`b${all - 1n}`);
  expect(client.requests('LogVocStudy').map(({ vocId }) => vocId)).toEqual([1n, 1n]);
});

test('a failed load can be tried again, and leaves the present question in place', async () => {
  const { GetAdvancedExercises } = client.answers;
  client.host.answers['connectivity check'] = 'none';
  client.answers.GetReviewPage = null;
  await open();
  await client.see('网络未连接，请检查网络设置');
  client.host.answers['connectivity check'] = 'wifi';
  client.answers.GetReviewPage = reviewPage;
  await client.press('点击重试');
  await client.see(`a${all}`);
  client.answers.GetAdvancedExercises = { errNo: 5, errTips: '稍等一下' };
  await switchOff('选择释义');
  await client.see('稍等一下');
  await client.see(`a${all}`);
  client.answers.GetAdvancedExercises = GetAdvancedExercises;
  await client.press('复习设置');
  await client.press('确认设置');
  await client.see(`a${all - 1n}`);
});

test.each([
  ['from the learn tab leads to the home page', ENTRY_FROM_STUDY, 1],
  ['from the new-words book leads back there', ENTRY_FROM_MINE, 2],
  ['from the calendar leads back there', ENTRY_FROM_CALENDAR, 2],
])('closing a review that was opened %s', async (_, entry, pagesLeft) => {
  await open({ log_enter_from: entry });
  await client.see(`a${all}`);
  await pressTwice('关闭');
  await until(() => !client.find(`a${all}`));
  expect(client.navigator?.routes).toHaveLength(pagesLeft);
  expect(client.loggedEvents('click_button')).toMatchObject([{ button_type: 'quit_exercise' }]);
});
