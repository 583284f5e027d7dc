import { expect, test } from 'vitest';
import type { Exercise } from '~/data/messages';
import { TestClient } from '~/kit/client.testing';
import { middle, setScreen, until } from '~/toolkit/touch.testing';
import { ExerciseScene } from './answer-result';
import { AnswerSource, createAsker } from './asker';
import { ExerciseDataWrapper } from './exercise-data-wrapper';
import { QuestionPage } from './question-page';
import { choice, gridSpelling, keyboardSpelling, letterGroups, sentence } from './questions.testing';

async function showQuestion(exercise: Exercise): Promise<TestClient> {
  const client = new TestClient();
  client.answers.LogVocStudy = {};
  const [record] = ExerciseDataWrapper.ofAll([exercise]) as [ExerciseDataWrapper];
  const asker = createAsker({ scene: ExerciseScene.EXERCISE, source: AnswerSource.exercise, next() {} });
  await client.show(<QuestionPage record={record} asker={asker} />);
  return client;
}

test.each([
  ['a sentence with gaps', sentence(1n), [1, 0]],
  ['a question with letter groups', letterGroups(1n), [1, 0, 2]],
])('on a short phone, the praise for a right answer stands above the text of %s', async (_, exercise, rightPieces) => {
  await setScreen(375, 667);
  const client = await showQuestion(exercise);
  for (const piece of rightPieces) {
    await client.press(() => client.box.querySelectorAll('[aria-pressed]')[piece] as Element);
  }
  const praise = () => client.box.querySelector('[aria-label^=答对了]');
  await until(praise);
  const [, firstLine] = middle(client.box.querySelector('[aria-busy] p') as Element);
  expect(firstLine).toBeGreaterThan(praise()?.getBoundingClientRect().bottom as number);
});

test.each([
  ['the options of a choice', choice('apple', 1n)],
  ['the letters of a grid', gridSpelling('cats', 'catxrsoen', 1n)],
  ['the keys for a spelling', keyboardSpelling('cats', 1n)],
])('on half a screen, %s aren’t cut off at the sides', async (_, exercise) => {
  await setScreen(412, 300);
  const client = await showQuestion(exercise);
  const buttons = [...client.box.querySelectorAll('[role=button]')].map((button) => button.getBoundingClientRect());
  expect(Math.min(...buttons.map(({ left }) => left))).toBeGreaterThan(0);
  expect(Math.max(...buttons.map(({ right }) => right))).toBeLessThan(412);
});

test.each([
  ['a question with options', choice('apple', 1n)],
  ['a sentence with gaps', sentence(1n)],
  ['a question with letter groups', letterGroups(1n)],
])('in landscape, the button to give up %s is 120 px wide', async (_, exercise) => {
  await setScreen(844, 390);
  const client = await showQuestion(exercise);
  const button = (await client.see('不清楚答案')).closest('[role=button]');
  expect(button?.getBoundingClientRect().width).toBe(120);
});

test('an open question changes its layout when the phone is turned', async () => {
  const client = await showQuestion(keyboardSpelling('cats', 1n));
  await client.see('请根据上下文完成拼写');
  await setScreen(844, 390);
  await client.seeNoMore('请根据上下文完成拼写');
  await setScreen(390, 844);
  await client.see('请根据上下文完成拼写');
});
