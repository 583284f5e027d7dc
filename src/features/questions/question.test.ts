import { beforeEach, expect, test, vi } from 'vitest';
import { TestService } from '~/data/service.testing';
import { exerciseRightNum, saveExerciseRightNum } from '~/data/study-flags';
import { ExerciseScene } from './answer-result';
import { AnswerSource, createAsker } from './asker';
import { ExerciseDataWrapper } from './exercise-data-wrapper';
import { Question, type QuestionRules, type Verdict } from './question';
import { choice } from './questions.testing';
import { scenes } from './scenes';

const shortPauses = { right: 5, retry: 5, final: 5, unknown: 0, cleared: 5 };
const rules: QuestionRules = { form: 'choice', mayLeadOnAfter: 'all' };

let service: TestService;
let verdicts: Verdict[];
let closeSheet: () => void;
let userId = 500n;

const next = vi.fn();

function newQuestion({ record = newRecord(), skipsAnswers = false } = {}) {
  const asker = createAsker({
    scene: ExerciseScene.EXERCISE,
    source: AnswerSource.exercise,
    next,
    shouldNext: () => skipsAnswers,
    pauses: { ...scenes[ExerciseScene.EXERCISE].pauses, choice: shortPauses },
  });
  return new Question(record, asker, rules, (verdict) => {
    verdicts.push(verdict);
    return new Promise<void>((resolve) => {
      closeSheet = resolve;
    });
  });
}

const newRecord = () => ExerciseDataWrapper.ofAll([choice('apple', 7n)])[0] as ExerciseDataWrapper;

const loggedResults = () => service.requests('LogVocStudy').map(({ exercisePart }) => exercisePart?.result);

const untilSheet = (count: number) => expect.poll(() => verdicts).toHaveLength(count);

beforeEach(async () => {
  service = new TestService();
  service.answers.LogVocStudy = {};
  verdicts = [];
  next.mockClear();
  await service.signIn(++userId);
});

type Step = 'right' | 'wrong' | 'give up';

test.each<[name: string, steps: Step[], result: number, last: Verdict]>([
  ['answered right', ['right'], 1, { canContinue: true, result: 'correct', times: 1 }],
  [
    'answered right at the third try',
    ['wrong', 'wrong', 'right'],
    3,
    { canContinue: true, result: 'correct', times: 3 },
  ],
  [
    'answered wrong four times',
    ['wrong', 'wrong', 'wrong', 'wrong'],
    2,
    { canContinue: true, result: 'wrong', times: 4 },
  ],
  ['given up at the second try', ['wrong', 'give up'], 0, { canContinue: true, result: 'not_sure', times: 2 }],
])('the service is told once that a question was %s', async (_, steps, result, last) => {
  const question = newQuestion();
  for (const [index, step] of steps.entries()) {
    await expect.poll(() => question.isOpen).toBe(true);
    expect(loggedResults()).toEqual([]);
    const takeStep = () => (step === 'give up' ? question.giveUp() : question.judge(step === 'right'));
    takeStep();
    // Further answers to the same try don't count.
    question.judge(true);
    question.giveUp();
    question.markTooEasy();
    await untilSheet(index + 1);
    takeStep();
    closeSheet();
  }
  await expect.poll(() => question.isFinished).toBe(true);
  question.judge(false);
  expect(verdicts.at(-1)).toEqual(last);
  await expect.poll(() => loggedResults()).toEqual([result]);
  expect(service.loggedEvents('click_button')).toHaveLength(1);
  expect(next).not.toHaveBeenCalled();
});

test('a session that skips answer sheets still shows one before another try at the question', async () => {
  service.host.answers['common getAppSettingItemByKey'] = '{"question_redo_times":1}';
  const question = newQuestion({ skipsAnswers: true });
  await expect.poll(() => question.asker.redoTimes).toBe(1);
  question.judge(false);
  await untilSheet(1);
  expect(next).not.toHaveBeenCalled();
  closeSheet();
  await expect.poll(() => question.isOpen).toBe(true);
  question.judge(false);
  await expect.poll(() => next).toHaveBeenCalledWith(question.record);
  expect(verdicts).toHaveLength(1);
});

test('a question that was left after a wrong try still counts that try when it opens again', async () => {
  const leftQuestion = newQuestion();
  leftQuestion.judge(false);
  leftQuestion.dispose();
  const question = newQuestion({ record: leftQuestion.record });
  question.judge(true);
  await untilSheet(1);
  expect(verdicts).toEqual([{ canContinue: true, result: 'correct', times: 2 }]);
  const reopened = newQuestion({ record: leftQuestion.record });
  expect(reopened.isFinished).toBe(true);
});

test('right answers in a row are counted until an answer is wrong', async () => {
  await saveExerciseRightNum(4);
  const question = newQuestion();
  question.judge(true);
  await expect.poll(() => question.rightNum).toBe(5);
  newQuestion().judge(false);
  await expect.poll(() => exerciseRightNum()).toBe(0);
});
