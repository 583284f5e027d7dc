import { afterEach, expect, test } from 'vitest';
import type { Exercise } from '~/data/messages';
import { TestClient } from '~/kit/client.testing';
import { clock } from '~/toolkit/clock';
import { until } from '~/toolkit/touch.testing';
import { choice, letterGroups, match, sentence } from '../../questions/questions.testing';
import { gameOf } from '../game.testing';
import { GameStatus, Round } from '../round/round';
import { questionPages, rightAnswerText } from './question-pages';

let client: TestClient;
let round: Round;
afterEach(() => clock.set(null));

async function showQuestion(exercise: Exercise) {
  client = new TestClient();
  client.answers.ReportGameResult = { gameStatus: 1 };
  round = new Round(gameOf([exercise]), () => {});
  const QuestionPage = questionPages.get(exercise.exerciseType);
  await client.show(QuestionPage && <QuestionPage round={round} />);
}

/** Taps the options at these places. The clock moves on between taps, as a match ignores quick taps on one side. */
async function choose(places: readonly number[]) {
  for (const place of places) {
    await client.press(() => client.box.querySelectorAll('[role=button]')[place] ?? null);
    clock.set(clock.now() + 900);
  }
}

test.each([
  [
    'in the last question, a right choice wins the round, and a wrong one loses it for good',
    choice('apple', 1n),
    [0],
    [1],
    'apple的意思',
  ],
  [
    'in the last question, a sentence with the right words wins the round, and one with wrong words loses it',
    sentence(1n),
    [1, 0],
    [0, 1],
    '[sail, stars]',
  ],
  [
    'in the last question, a word put together rightly wins the round, and a wrong one loses it for good',
    letterGroups(1n),
    [1, 0, 2],
    [1, 0, 3],
    '[ba, na, na]',
  ],
  // A wrong pair only costs time, so a match has no wrong answer.
  [
    'in the last question, a match wins the round even after a wrong pair',
    match('one', 'two'),
    [0, 4, 0, 3, 1, 4],
    null,
    '1:2/2:3/',
  ],
])('%s', async (_, exercise, right, wrong, answer) => {
  await showQuestion(exercise);
  expect(rightAnswerText(round.question)).toBe(answer);
  await choose(right);
  await until(() => round.status === GameStatus.won && client.countRequests('ReportGameResult') === 1);
  if (!wrong) return;
  await showQuestion(exercise);
  await choose(wrong);
  await until(() => round.status === GameStatus.lost && client.countRequests('ReportGameResult') === 1);
  await choose(right);
  expect(client.countRequests('ReportGameResult')).toBe(1);
});

test('after a choice, each option shows the percentage of learners who chose it', async () => {
  await showQuestion(choice('apple', 1n, { options: ['苹果', '梨', '桃'], optionsCount: [3, 5, 1] }));
  await choose([2]);
  for (const share of ['30%', '50%', '20%']) await client.see(share);
});
