import { create } from '@bufbuild/protobuf';
import { beforeEach, expect, onTestFinished, test } from 'vitest';
import { type Exercise, RespOfNextStudyUnitSchema } from '~/data/messages';
import { SpUtil } from '~/data/preferences';
import { SpKeys } from '~/data/sp-keys';
import type { HostMap } from '~/host/port';
import { TestClient } from '~/kit/client.testing';
import {
  Finger,
  middle,
  moveAsInLife,
  placeToPress,
  pressWithTwoFingers,
  swipe,
  tapFirst,
  tapHastily,
  until,
} from '~/toolkit/touch.testing';
import { ExerciseScene } from '../questions/answer-result';
import { choice, sentence } from '../questions/questions.testing';
import { scenes } from '../questions/scenes';
import { VideoFirstLoadingState as session } from '../session/video-first-loading-state';
import { ExerciseMain } from './exercise-main';

let client: TestClient;

async function open(exerciseList: Exercise[], nextTaskType = 1) {
  const response = create(RespOfNextStudyUnitSchema, { nextTaskType, exerciseUnit: { exerciseList } });
  const sessionParams = { isNewUserLanding: false, log_enter_from: 'test', bookTitle: '', bookId: 3 };
  await client.show(<ExerciseMain response={response} sessionParams={sessionParams} />);
}

/** The word's id and the result of each answer that was reported to the service. */
const loggedAnswers = () =>
  client.requests('LogVocStudy').map(({ vocId, exercisePart }) => [Number(vocId), exercisePart?.result]);

const pressTwice = (name: string) => pressWithTwoFingers(() => client.find(name));

const openedRoutes = () => client.opened.map(([route]) => route);

beforeEach(async () => {
  client = new TestClient();
  client.answers.LogVocStudy = {};
  let players = 0;
  client.host.answers['vantel.io/videoPlayer create'] = (): HostMap => ({
    textureId: ++players,
    isSystemPlayer: false,
  });
});

test('one question follows the other, and each is answered once, however often it is tapped', async () => {
  await open([choice('apple', 1n), choice('pear', 2n), sentence(3n)]);
  await client.see('单词巩固1/3');
  await pressTwice('甲');
  await pressTwice('继续学习');
  await until(() => client.box.querySelector('[aria-busy=false]'));
  await pressTwice('apple的意思');
  await pressTwice('继续学习');
  await client.see('单词巩固2/3');
  await pressTwice('太简单，不再出现');
  await client.see('单词巩固3/3');
  await client.press('sail');
  await client.press('stars');
  await client.press('继续学习');
  await until(() => client.opened.length);
  expect(loggedAnswers()).toEqual([
    [1, 3],
    [2, 4],
    [3, 1],
  ]);
  expect(client.opened).toMatchObject([['//video_pager', { nextTaskType: 1, log_enter_from: 'test' }]]);
});

test('a hasty second tap neither answers nor skips a question that has just come in', async () => {
  await open([choice('apple', 1n), choice('pear', 2n)]);
  const tapAgain = (name: string) => tapHastily(...middle(client.find(name)));
  await client.press('不清楚答案');
  await client.see('查看单词详情');
  await tapAgain('不清楚答案');
  await client.press('继续学习');
  await client.see('pear');
  await tapAgain('不清楚答案');
  await tapAgain('太简单，不再出现');
  await client.press('pear的意思');
  await until(() => loggedAnswers().length === 2);
  expect(loggedAnswers()).toEqual([
    [1, 0],
    [2, 1],
  ]);
});

test('a second tap on “go on” doesn’t give up the question that follows, even almost a second later', async () => {
  await open([choice('apple', 1n), choice('pear', 2n)]);
  await client.press('不清楚答案');
  const place = await placeToPress(() => client.find('继续学习'));
  await moveAsInLife();
  const countsAgain = await tapFirst(...place);
  await until(() => document.elementFromPoint(...place)?.textContent === '不清楚答案');
  expect(countsAgain(990)).toBe(false);
});

test('after a swipe back, a question is as the learner left it, and leads on to the next one', async () => {
  await open([choice('apple', 1n), choice('pear', 2n), choice('plum', 3n)]);
  await client.press('不清楚答案');
  await client.press('继续学习');
  await client.see('pear');
  await until(() => !client.find('apple'));
  await swipe([300, 300], [20, 300]);
  await swipe([60, 300], [340, 300]);
  await client.see('单词巩固1/3');
  await until(() => !client.find('pear'));
  await client.press('乙');
  await client.press('查看单词释义');
  await client.press('继续学习');
  await client.see('单词巩固2/3');
  await client.press('pear的意思');
  await until(() => loggedAnswers().length === 2);
  expect(loggedAnswers()).toEqual([
    [1, 0],
    [2, 1],
  ]);
  expect(client.loggedEvents('enter_page')).toHaveLength(2);
  expect(client.loggedEvents('slide_vocabulary_card')).toMatchObject([
    { button_type: 'slide_before', vocabulary: 'apple' },
    { button_type: 'slide_next', vocabulary: 'pear' },
  ]);
});

test('a swipe that begins on the title bar leads back to the question before', async () => {
  await open([choice('apple', 1n), choice('pear', 2n)]);
  await client.press('不清楚答案');
  await client.press('继续学习');
  const title = await client.see('单词巩固2/2');
  await until(() => !client.find('apple'));
  const [x, y] = middle(title);
  await swipe([x - 100, y], [x + 150, y]);
  await client.see('单词巩固1/2');
});

test('a swipe back right after an answer keeps its answer sheet from opening', async () => {
  const { choice: pauses } = scenes[ExerciseScene.EXERCISE].pauses;
  const { right } = pauses;
  onTestFinished(() => void Object.assign(pauses, { right }));
  // Otherwise a slow machine would show the answer sheet before the swipe begins.
  pauses.right = 3000;
  await open([choice('apple', 1n), choice('pear', 2n)]);
  await client.press('不清楚答案');
  await client.press('继续学习');
  await client.see('pear');
  await until(() => !client.find('apple'));
  await client.press('pear的意思');
  const finger = await Finger.down(60, 300);
  await finger.glide(340, 300);
  await until(() => !client.box.querySelector('[aria-busy=true]'));
  await finger.up();
  await client.see('单词巩固1/2');
  await until(() => !client.find('pear'));
  expect(client.find('查看单词详情')).toBeNull();
});

test('a study unit without questions opens //video_pager by itself', async () => {
  await open([]);
  await until(() => client.opened.length);
  expect(openedRoutes()).toEqual(['//video_pager']);
});

test.each([
  ['on the learner’s first day', '//first_complete_video', true, false],
  ['on a later day', '//study_completed', false, false],
  ['after the sign-in has expired', '//video_pager', false, true],
])('the day’s last question %s leads to %s', async (_, route, isFirst, isSignedOut) => {
  await (await SpUtil.getInstance()).putBool(SpKeys.normalComplete, !isFirst);
  await client.signIn();
  session.begin({ sBookId: 3 });
  await open([choice('apple', 1n)], 3);
  if (isSignedOut) await client.signOut();
  await client.press('不清楚答案');
  await pressTwice('继续学习');
  await until(() => client.opened.length);
  expect(openedRoutes()).toEqual([route]);
});
