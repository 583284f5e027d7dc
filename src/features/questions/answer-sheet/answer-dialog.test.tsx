import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { pronunciationPrefer } from '~/data/study-flags';
import { TestClient } from '~/kit/client.testing';
import { pressWithTwoFingers, until } from '~/toolkit/touch.testing';
import { ExerciseScene } from '../answer-result';
import { AnswerSource, createAsker } from '../asker';
import { ExerciseDataWrapper } from '../exercise-data-wrapper';
import { QuestionPage } from '../question-page';
import { choice } from '../questions.testing';

const next = vi.fn();
let client: TestClient;

beforeEach(async () => {
  client = new TestClient();
  client.answers = { LogVocStudy: {}, AddUnknownVocs: {} };
  const [record] = ExerciseDataWrapper.ofAll([choice('apple', 1n)]);
  const asker = createAsker({ scene: ExerciseScene.EXERCISE, source: AnswerSource.exercise, next });
  await client.show(<QuestionPage record={record as ExerciseDataWrapper} asker={asker} />);
});

afterEach(() => next.mockClear());

test('a word added to the new-words book on the answer sheet is still marked when the sheet reopens', async () => {
  pronunciationPrefer.value = 'UK';
  await client.press('不清楚答案');
  await client.see('英 /ˈæpəl/');
  await client.see('结果0');
  await client.press('添加至生词本');
  await client.see('从生词本移除');
  client.navigator?.pop();
  await client.press('查看单词释义');
  await client.see('从生词本移除');
  expect(next).not.toHaveBeenCalled();
});

test("a double tap opens the word's clip once, and the clip's button goes on to the next question", async () => {
  await client.press('不清楚答案');
  await pressWithTwoFingers(() => client.find('查看单词详情'));
  await until(() => client.opened.length);
  expect(client.opened).toMatchObject([['//word_clips', { vocId: 1n, occasion: 'answerSheet' }]]);
  client.navigator?.pop();
  const [, params = {}] = client.opened[0] ?? [];
  (params.continueLearn as () => void)();
  expect(next).toHaveBeenCalledOnce();
  await until(() => !client.find('习题例句'));
});
