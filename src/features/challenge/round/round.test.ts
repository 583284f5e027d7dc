import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { Outbox } from '~/data/outbox';
import { TestService } from '~/data/service.testing';
import { choice, exercise, match } from '../../questions/questions.testing';
import { gameOf } from '../game.testing';
import { GameStatus, Round } from './round';

let service: TestService;
let answers: boolean[];

beforeEach(async () => {
  service = new TestService();
  await service.signIn();
  service.answers.ReportGameResult = { gameStatus: 1 };
  answers = [];
  vi.useFakeTimers();
});
afterEach(() => vi.useRealTimers());

const threeQuestions = [choice('apple', 1n), choice('pear', 2n), match('one', 'two')];

function begin(exerciseList = threeQuestions) {
  const round = new Round(gameOf(exerciseList), (isRight) => answers.push(isRight));
  round.start();
  return round;
}
const reports = () => service.requests('ReportGameResult');

test('a round is won with the right answer to its last question, and is reported only once', async () => {
  const round = begin();
  for (const option of ['A', 'B', '']) {
    expect(round.takesAnswer).toBe(true);
    round.answer(true, option);
    round.answer(false);
    vi.advanceTimersByTime(1000);
  }
  round.leave();
  round.dispose();
  vi.useRealTimers();
  await vi.waitFor(() => expect(reports()).toHaveLength(1));
  expect(answers).toEqual([true, true, true]);
  expect(reports()).toMatchObject([
    {
      gameStatus: GameStatus.won,
      gameExerciseList: [
        { vocIds: [1n], result: 1, option: 'A', exerciseType: 1n },
        { vocIds: [2n], result: 1, option: 'B', exerciseType: 1n },
        { result: 1, option: '', exerciseType: 128n },
      ],
    },
  ]);
});

test('if the time for a question runs out, that counts as a wrong answer, even while the phone sleeps', async () => {
  const round = begin();
  vi.advanceTimersByTime(10_900);
  expect(round.takesAnswer).toBe(true);
  // While a phone sleeps, its clock goes on, but its timers don't.
  vi.setSystemTime(Date.now() + 60_000);
  vi.advanceTimersByTime(1000);
  expect(round.status).toBe(GameStatus.lost);
  vi.useRealTimers();
  await vi.waitFor(() =>
    expect(reports()).toMatchObject([{ gameStatus: GameStatus.lost, gameExerciseList: [{ result: 2, option: '' }] }]),
  );
});

test('after a pause, the learner has as much time left for the question as before', () => {
  const round = begin();
  vi.advanceTimersByTime(4000);
  round.isPaused.value = true;
  vi.advanceTimersByTime(60_000);
  expect(round.countDown.timeLeft).toBe(7000);
  round.isPaused.value = false;
  vi.advanceTimersByTime(6900);
  expect(round.status).toBeNull();
  vi.advanceTimersByTime(200);
  expect(round.status).toBe(GameStatus.lost);
});

test('a round that the learner leaves is lost, and the answers given so far are reported', async () => {
  const round = begin();
  round.answer(true, 'A');
  round.leave();
  vi.advanceTimersByTime(5000);
  expect(round.questionIndex).toBe(0);
  vi.useRealTimers();
  await vi.waitFor(() => expect(reports()).toMatchObject([{ gameStatus: 2, gameExerciseList: [{ result: 1 }] }]));
});

test('if another learner signs in during a round, it is reported as lost once its player comes back', async () => {
  const round = begin();
  vi.useRealTimers();
  await service.signIn(2n);
  round.dispose();
  await Outbox.instance.sendAll();
  expect(reports()).toEqual([]);
  await service.signIn(1n);
  await Outbox.instance.sendAll();
  expect(reports()).toMatchObject([{ gameStatus: GameStatus.lost }]);
});

test('questions that the game can’t show are left out', () => {
  const round = begin([exercise({ exerciseType: 2n }), choice('apple', 1n, { options: [] }), choice('pear', 2n)]);
  expect(round.question).toMatchObject({ val: ['pear'] });
  expect(round.isLastQuestion).toBe(true);
});
