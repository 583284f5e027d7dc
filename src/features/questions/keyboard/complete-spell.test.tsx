import { expect, onTestFinished, test } from 'vitest';
import type { Exercise } from '~/data/messages';
import { TestClient } from '~/kit/client.testing';
import { Finger, middle, pressWithTwoFingers, setScreen, until } from '~/toolkit/touch.testing';
import { updateWindow } from '~/toolkit/window';
import { ExerciseScene } from '../answer-result';
import { AnswerSource, createAsker } from '../asker';
import { ExerciseDataWrapper } from '../exercise-data-wrapper';
import { QuestionPage } from '../question-page';
import { keyboardSpelling } from '../questions.testing';

async function showQuestion(question: Exercise) {
  const client = new TestClient();
  client.answers.LogVocStudy = {};
  const [record] = ExerciseDataWrapper.ofAll([question]) as [ExerciseDataWrapper];
  const asker = createAsker({ scene: ExerciseScene.EXERCISE, source: AnswerSource.exercise, next() {} });
  await client.show(<QuestionPage record={record} asker={asker} />);
  return { client, record };
}

test('to spell “T-bar”, the learner types “tbar”, and can type it again after a mistake', async () => {
  const { client, record } = await showQuestion(keyboardSpelling('T-bar', 1n));
  const type = async (...keys: string[]) => {
    for (const key of keys) await client.press(key);
  };
  const touch = (key: string) => Finger.down(...middle(client.find(key)));
  const spelledText = () => client.box.querySelector('p:last-of-type')?.textContent?.replace(/\s/g, '');

  await type('删除', 't', 'b', 'x', '删除');
  expect(spelledText()).toBe('T-b');
  await pressWithTwoFingers(() => client.find('a'));
  const fingers = [await touch('t'), await touch('删除')];
  for (const finger of fingers) await finger.up();
  expect(spelledText()).toBe('T-bat');
  await client.press('继续学习');
  await until(() => client.box.querySelector('[aria-busy=false]'));
  expect(spelledText()).toBe('-');
  await type('t', 'b', 'a', 'r');
  await client.see('结果3');
  expect(spelledText()).toBe('T-bar');
  expect(record.wrongTimes).toBe(1);
});

test('a long word in a sentence stays on one line, together with the full stop after it', async () => {
  const question = keyboardSpelling('responsibility', 1n);
  question.completeSpell?.stems.unshift('It is your ');
  question.completeSpell?.stems.push('.');
  const { client } = await showQuestion(question);
  const sentence = client.box.querySelector('p:last-of-type') as HTMLElement;
  const top = (piece: Element | null | undefined) => piece?.getBoundingClientRect().top;
  const gaps = [...sentence.querySelectorAll('[role=img]')];
  expect(new Set([...gaps, sentence.lastElementChild].map(top))).toHaveLength(1);
});

const noPadding = { top: 0, right: 0, bottom: 0, left: 0 };

/** Whether an element is neither covered nor scrolled away. */
const isInSight = (element: Element) => element.contains(document.elementFromPoint(...middle(element)));

test.each([
  [390, 420],
  [568, 320],
])('in a window of %i × %i, a long text scrolls to the next empty gap', async (width, height) => {
  await setScreen(width, height);
  const question = keyboardSpelling('ab', 1n);
  const words = 'and so on '.repeat(20);
  if (question.completeSpell) question.completeSpell.stems = [words, '#', ` ${words}`, '#', ` ${words}`];
  const { client } = await showQuestion(question);
  const gaps = () => [...client.box.querySelectorAll('[aria-label=填空]')];
  await until(() => gaps().map(isInSight).join() === 'true,false');
  await client.press('a');
  await until(() => gaps().map(isInSight).join() === 'true');
});

test('on half a screen, the gap of a short sentence and the meaning of its word are both in sight', async () => {
  onTestFinished(() => updateWindow({ padding: noPadding }));
  await setScreen(390, 420);
  updateWindow({ padding: { ...noPadding, top: 44, bottom: 34 } });
  const question = keyboardSpelling('sail', 1n);
  question.completeSpell?.stems.unshift('We ');
  const { client } = await showQuestion(question);
  expect(isInSight(await client.see('填空'))).toBe(true);
  expect((await client.see('sail的意思')).getBoundingClientRect().top).toBeGreaterThan(44 + 44);
});

test('in landscape, a gap and its meaning are in sight together, even if they are on different lines', async () => {
  onTestFinished(() => updateWindow({ padding: noPadding }));
  await setScreen(640, 360);
  updateWindow({ padding: { ...noPadding, bottom: 34 } });
  const question = keyboardSpelling('balance', 1n);
  question.completeSpell?.stems.unshift('It is very hard for anybody to keep a ');
  question.completeSpell?.stems.push(' when they are riding a bike for the very first time.');
  const { client } = await showQuestion(question);
  const meaning = await client.see('（balance的意思）');
  const gap = await client.see('填空');
  const keys = await client.see('q');
  const topOf = (element: Element) => element.getBoundingClientRect().top;
  expect(topOf(meaning)).toBeGreaterThan(topOf(gap));
  await until(() => isInSight(gap) && meaning.getBoundingClientRect().bottom <= topOf(keys));
});
