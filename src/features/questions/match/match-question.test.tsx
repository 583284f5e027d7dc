import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { SpUtil } from '~/data/preferences';
import { SpKeys } from '~/data/sp-keys';
import { TestClient } from '~/kit/client.testing';
import { clock } from '~/toolkit/clock';
import {
  isPlaceSeen,
  moveAsInLife,
  pathFrom,
  placeToPress,
  pressWithTwoFingers,
  tapFirst,
  until,
} from '~/toolkit/touch.testing';
import { ExerciseScene } from '../answer-result';
import { AnswerSource, createAsker } from '../asker';
import { ExerciseDataWrapper } from '../exercise-data-wrapper';
import { QuestionPage } from '../question-page';
import { match } from '../questions.testing';

const next = vi.fn();
const answerResult = vi.fn();
let client: TestClient;

async function showQuestion(record: ExerciseDataWrapper, scene = ExerciseScene.EXERCISE) {
  const asker = createAsker({ scene, source: AnswerSource.exercise, next, answerResult });
  await client.show(<QuestionPage record={record} asker={asker} />);
}

const newRecord = (...words: string[]) => ExerciseDataWrapper.ofAll([match(...words)])[0] as ExerciseDataWrapper;

/** Touches one tile after the other, as slowly as a learner who thinks. */
async function press(...tiles: string[]) {
  for (const tile of tiles) {
    clock.set(clock.now() + 1000);
    await client.press(tile);
  }
}

const loggedIdsAndResults = () =>
  client.requests('LogVocStudy').map(({ vocId, exercisePart }) => [Number(vocId), exercisePart?.result]);

beforeEach(async () => {
  client = new TestClient();
  client.answers.LogVocStudy = {};
  await (await SpUtil.getInstance()).putBool(SpKeys.showMatchExerciseGuide, false);
});

afterEach(() => {
  vi.clearAllMocks();
  clock.set(null);
});

test('a match sends the result of each word, and shows it for all words but those given up', async () => {
  client.host.answers['common getAppSettingItemByKey'] = '{"question_redo_times":1}';
  const record = newRecord('melt', 'calm', 'dig', 'owe');
  await showQuestion(record);
  await press('melt', 'melt的意思');
  await press('甲', 'calm', 'calm', 'calm的意思');
  await press('dig', '甲', 'dig', 'owe的意思', 'dig', 'dig的意思');
  await press('不清楚答案');
  for (const tip of ['结果1', '结果3', '结果2']) await client.see(tip);
  // The list has no note on "owe", which was given up.
  expect(client.find('结果0')).toBeNull();
  expect(answerResult).toHaveBeenCalledTimes(3);
  await expect.poll(loggedIdsAndResults).toEqual([
    [1, 1],
    [2, 3],
    [3, 2],
    [4, 0],
  ]);
  await client.press('继续学习');
  expect(next).toHaveBeenCalledWith(record);
});

test('a double tap on a tile counts once, and a finished match is still finished when it is reopened', async () => {
  const record = newRecord('melt', 'calm');
  await showQuestion(record, ExerciseScene.REVIEW);
  await pressWithTwoFingers(() => client.find('melt'));
  await until(() => client.find('melt')?.closest('[aria-pressed=true]'));
  await pressWithTwoFingers(() => client.find('melt的意思'));
  // Puts the phone's clock back, after which tiles must still take taps.
  clock.set(clock.now() - 3_600_000);
  await press('calm', 'calm的意思');
  await until(() => !client.find('不清楚答案'));
  await expect.poll(loggedIdsAndResults).toEqual([
    [1, 1],
    [2, 1],
  ]);
  await showQuestion(record, ExerciseScene.REVIEW);
  await client.see('继续学习');
  expect(client.find('不清楚答案')).toBeNull();
  expect(client.text).not.toContain('结果');
});

test('a double tap that gives up a match doesn’t hit the button that appears in the same place', async () => {
  await moveAsInLife();
  await showQuestion(newRecord('melt', 'calm'));
  const place = await placeToPress(() => client.find('不清楚答案'));
  const countsAgain = await tapFirst(...place);
  const isSeen = (element: Element) => getComputedStyle(element).opacity === '1';
  await until(() => client.find('继续学习') && pathFrom(client.find('继续学习')).every(isSeen));
  const time = performance.now();
  expect(document.elementFromPoint(...place)?.textContent).toBe('继续学习');
  expect(countsAgain(600)).toBe(false);
  expect(isPlaceSeen(...place, time + 300)).toBe(true);
});
