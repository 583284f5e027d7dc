import { expect, test } from 'vitest';
import { TestClient } from '~/kit/client.testing';
import { Finger, middle, pressWithTwoFingers, until } from '~/toolkit/touch.testing';
import { ExerciseScene } from '../answer-result';
import { AnswerSource, createAsker } from '../asker';
import { ExerciseDataWrapper } from '../exercise-data-wrapper';
import { QuestionPage } from '../question-page';
import { typed } from '../questions.testing';

test('a word is typed without its capital and its hyphen, and once for each try', async () => {
  const client = new TestClient();
  client.answers.LogVocStudy = {};
  const [record] = ExerciseDataWrapper.ofAll([typed('T-bar', 1n)]) as [ExerciseDataWrapper];
  const asker = createAsker({ scene: ExerciseScene.EXERCISE, source: AnswerSource.exercise, next() {} });
  await client.show(<QuestionPage record={record} asker={asker} />);
  const type = async (...keys: string[]) => {
    for (const key of keys) await client.press(key);
  };
  const touch = (key: string) => Finger.down(...middle(client.find(key)));
  const spelled = () => client.box.querySelector('p:last-of-type')?.textContent?.replace(/\s/g, '');

  await type('删除', 't', 'b', 'x', '删除');
  expect(spelled()).toBe('T-b');
  await pressWithTwoFingers(() => client.find('a'));
  const fingers = [await touch('t'), await touch('删除')];
  for (const finger of fingers) await finger.up();
  expect(spelled()).toBe('T-bat');
  await client.press('继续学习');
  await until(() => client.box.querySelector('[aria-busy=false]'));
  expect(spelled()).toBe('-');
  await type('t', 'b', 'a', 'r');
  await client.see('结果3');
  expect(spelled()).toBe('T-bar');
  expect(record.wrongTimes).toBe(1);
});

test('a long word after others keeps to one line, with the mark behind it', async () => {
  const client = new TestClient();
  const question = typed('responsibility', 1n);
  question.completeSpell?.stems.unshift('It is your ');
  question.completeSpell?.stems.push('.');
  const [record] = ExerciseDataWrapper.ofAll([question]) as [ExerciseDataWrapper];
  const asker = createAsker({ scene: ExerciseScene.EXERCISE, source: AnswerSource.exercise, next() {} });
  await client.show(<QuestionPage record={record} asker={asker} />);
  const sentence = client.box.querySelector('p:last-of-type') as HTMLElement;
  const top = (piece: Element | null | undefined) => piece?.getBoundingClientRect().top;
  const gaps = [...sentence.querySelectorAll('[role=img]')];
  expect(new Set([...gaps, sentence.lastElementChild].map(top))).toHaveLength(1);
});
