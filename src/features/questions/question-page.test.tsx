import { afterEach, expect, test } from 'vitest';
import { page } from 'vitest/browser';
import { TestClient } from '~/kit/client.testing';
import { middle, until } from '~/toolkit/touch.testing';
import { updateWindow } from '~/toolkit/window';
import { ExerciseScene } from './answer-result';
import { AnswerSource, createAsker } from './asker';
import { ExerciseDataWrapper } from './exercise-data-wrapper';
import { QuestionPage } from './question-page';
import { letterGroups, sentence } from './questions.testing';

async function setScreen(width: number, height: number) {
  await page.viewport(width, height);
  updateWindow({ width, height });
}

afterEach(() => setScreen(390, 844));

test.each([
  ['a sentence', sentence(1n), [1, 0]],
  ['letter groups', letterGroups(1n), [1, 0, 2]],
])('on a short phone the praise covers nothing of %s', async (_, exercise, rightPieces) => {
  await setScreen(375, 667);
  const client = new TestClient();
  client.answers.LogVocStudy = {};
  const [record] = ExerciseDataWrapper.ofAll([exercise]) as [ExerciseDataWrapper];
  const asker = createAsker({ scene: ExerciseScene.EXERCISE, source: AnswerSource.exercise, next() {} });
  await client.show(<QuestionPage record={record} asker={asker} />);
  for (const piece of rightPieces) {
    await client.press(() => client.box.querySelectorAll('[aria-pressed]')[piece] as Element);
  }
  const praise = () => client.box.querySelector('[aria-label^=答对了]');
  await until(praise);
  const [, firstLine] = middle(client.box.querySelector('[aria-busy] p') as Element);
  expect(firstLine).toBeGreaterThan(praise()?.getBoundingClientRect().bottom as number);
});
