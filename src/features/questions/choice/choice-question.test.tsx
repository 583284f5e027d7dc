import { expect, test } from 'vitest';
import { TestClient } from '~/kit/client.testing';
import { until } from '~/toolkit/touch.testing';
import { lifecycle } from '~/toolkit/window';
import { ExerciseScene } from '../answer-result';
import { AnswerSource, createAsker } from '../asker';
import { ExerciseDataWrapper } from '../exercise-data-wrapper';
import { QuestionPage } from '../question-page';
import { choice } from '../questions.testing';
import { scenes } from '../scenes';

const pauses = {
  ...scenes[ExerciseScene.REVIEW].pauses,
  choice: { right: 0, retry: 0, final: 0, unknown: 0, cleared: 0 },
};

async function showQuestion(init?: Parameters<typeof choice>[2]) {
  const client = new TestClient();
  client.answers.LogVocStudy = {};
  const [record] = ExerciseDataWrapper.ofAll([choice('apple', 1n, init)]) as [ExerciseDataWrapper];
  const asker = createAsker({ scene: ExerciseScene.REVIEW, source: AnswerSource.review, pauses, next() {} });
  await client.show(<QuestionPage record={record} asker={asker} />);
  return client;
}

test('a word without a recording is spoken by the phone, and again for each try', async () => {
  const client = await showQuestion({ qaType: 3, val: [''], rightVocMeta: { vocabulary: 'apple', vocId: 1n } });
  const spokenTexts = () => client.host.argumentsOf('text_to_speech play');
  await until(() => spokenTexts().length === 1);
  await client.press('甲');
  await client.press('继续学习');
  await until(() => spokenTexts().length === 2);
  expect(spokenTexts()).toEqual([{ text: 'apple' }, { text: 'apple' }]);
  expect(client.loggedEvents('click_button')).toMatchObject([{ type: 'auto' }, { type: 'click' }]);
});

test('the answer sheet waits until a learner who has left the app is back', async () => {
  const client = await showQuestion();
  lifecycle.value = 'paused';
  await client.press('甲');
  await until(() => client.box.querySelector('[aria-busy=true]'));
  expect(client.find('查看单词详情')).toBeNull();
  lifecycle.value = 'resumed';
  await client.see('查看单词详情');
  // The role makes screen readers say the verdict to learners who don't see the colours.
  expect(client.find('答错了')?.role).toBe('status');
});
