import { expect, test } from 'vitest';
import { TestClient } from '~/kit/client.testing';
import { placeToPress, tapFirst, until } from '~/toolkit/touch.testing';
import { ExerciseScene } from '../answer-result';
import { AnswerSource, createAsker } from '../asker';
import { ExerciseDataWrapper } from '../exercise-data-wrapper';
import { QuestionPage } from '../question-page';
import { letterGroups } from '../questions.testing';

let client: TestClient;

async function showQuestion([record] = ExerciseDataWrapper.ofAll([letterGroups(1n)])) {
  client = new TestClient();
  client.answers.LogVocStudy = {};
  const asker = createAsker({ scene: ExerciseScene.REVIEW, source: AnswerSource.review, next() {} });
  await client.show(<QuestionPage record={record as ExerciseDataWrapper} asker={asker} />);
  return record as ExerciseDataWrapper;
}

const groupAt = (index: number) => client.box.querySelectorAll('[aria-pressed]')[index] as Element;
const pressGroup = (index: number) => client.press(() => groupAt(index));

/** The letters in the cells. In the page's text, they stand between the meaning and the groups. */
const word = () => client.text.match(/香蕉(.*)nabananas/)?.[1];

test('letter groups fill the cells from the left, can be taken out, and equal ones are interchangeable', async () => {
  const record = await showQuestion();
  for (const [index, assembled] of [
    [2, 'na'],
    [0, 'nana'],
    [0, 'na'],
    [1, 'bana'],
    [0, 'banana'],
  ] as const) {
    await pressGroup(index);
    await until(() => word() === assembled);
  }
  expect(record.result).toBe(1);
});

test('a double tap on a letter group puts it in, and doesn’t take it out again', async () => {
  await showQuestion();
  const countsAgain = await tapFirst(...(await placeToPress(() => groupAt(2))));
  await until(() => word() === 'na');
  expect(countsAgain(390)).toBe(false);
});

test('a wrong word is cleared for another try, and a right one still shows when the question reopens', async () => {
  const record = await showQuestion();
  for (const index of [1, 0, 3]) await pressGroup(index);
  await until(() => word() === 'bananas');
  await client.press('继续学习');
  await until(() => word() === '');
  for (const index of [1, 2, 0]) await pressGroup(index);
  await client.press('继续学习');
  await client.see('查看单词释义');
  await showQuestion([record]);
  await client.see('查看单词释义');
  expect(word()).toBe('banana');
});
