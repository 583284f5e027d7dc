import { expect, test } from 'vitest';
import { SpUtil } from '~/data/preferences';
import { SpKeys } from '~/data/sp-keys';
import { TestClient } from '~/kit/client.testing';
import { Finger, middle, until } from '~/toolkit/touch.testing';
import { ExerciseScene } from '../answer-result';
import { AnswerSource, createAsker } from '../asker';
import { ExerciseDataWrapper } from '../exercise-data-wrapper';
import { QuestionPage } from '../question-page';
import { gridSpelling } from '../questions.testing';

test('a fast finger takes every letter on its way, and the word is judged once, at its last letter', async () => {
  const client = new TestClient();
  client.answers.LogVocStudy = {};
  await (await SpUtil.getInstance()).putBool(SpKeys.showGridExerciseGuide, false);
  const [record] = ExerciseDataWrapper.ofAll([gridSpelling('cats', 'catxrsoen', 1n)]) as [ExerciseDataWrapper];
  const asker = createAsker({ scene: ExerciseScene.EXERCISE, source: AnswerSource.exercise, next() {} });
  await client.show(<QuestionPage record={record} asker={asker} />);
  const cells = () => [...client.box.querySelectorAll('[aria-pressed]')];
  const cell = (letter: string) => cells().find(({ textContent }) => textContent === letter) ?? null;
  const middleOf = (letter: string) => middle(cell(letter));
  const spelledText = () => client.box.querySelector('p:last-of-type')?.textContent?.replace(/\s/g, '');

  const finger = await Finger.down(...middleOf('c'));
  // One step from c to t, over the a that lies between them; then back onto the a.
  await finger.move(...middleOf('t'));
  await until(() => spelledText() === 'cat');
  await finger.move(...middleOf('a'));
  await until(() => spelledText() === 'ca');
  for (const letter of 'rsrs') await finger.move(...middleOf(letter));
  await finger.up();
  expect(spelledText()).toBe('cars');
  await client.press('继续学习');
  await until(() => client.box.querySelector('[aria-busy=false]'));
  expect(spelledText()).toBe('');
  for (const letter of 'cats') await client.press(() => cell(letter));
  await client.see('结果3');
  expect(record.wrongTimes).toBe(1);
});
