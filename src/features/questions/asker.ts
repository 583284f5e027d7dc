import type { Letter } from '~/data/outbox';
import { defaultRedoTimes, Setting } from '~/data/setting';
import { logEventParams } from '../session/exercise-type';
import { AnswerResult, type ExerciseScene } from './answer-result';
import type { AskedWord, ExerciseDataWrapper } from './exercise-data-wrapper';
import { ExerciseLog } from './exercise-log';
import { type SceneRules, scenes } from './scenes';
import { sendStudyLog } from './study-logs';

/** The session in which an answer is given, as the service numbers it. */
export enum AnswerSource {
  exercise = 0,
  review = 2,
  newWordBookReview = 4,
}

interface Session {
  scene: ExerciseScene;
  source: AnswerSource;
  /** Goes on to what follows a question. A second call for the same question, after a double tap, skips nothing. */
  next(question: ExerciseDataWrapper): void;
  /** Whether the session skips answer sheets. Some still show: before another try, or as `mayLeadOnAfter` says. */
  shouldNext(): boolean;
  /** The text of the button that leads on. */
  nextText(): string;
  /** Called whenever the result of a word is settled. */
  answerResult(): void;
}

/** What questions need of the session that asks them. */
export interface Asker extends Session, SceneRules {
  /** How many wrong answers are followed by another try. */
  redoTimes: number;
  /** What the service is told of the answers. */
  readonly answerLogs: Letter<'LogVocStudy'>[];
  /** Settles the result of one word, and tells the service. A word gets only one result in a question. */
  settleWord(question: ExerciseDataWrapper, word: AskedWord, result: AnswerResult): void;
  /** Settles the result of a question, and tells the service of those of its words that have no result yet. */
  settleQuestion(question: ExerciseDataWrapper, result: AnswerResult): void;
}

export function createAsker(session: Pick<Session, 'scene' | 'source' | 'next'> & Partial<Asker>): Asker {
  const answerLogs: Asker['answerLogs'] = [];
  const logAnswer = ({ exercise }: ExerciseDataWrapper, { word }: AskedWord, result: AnswerResult) =>
    answerLogs.push(
      sendStudyLog({
        vocId: word.vocId,
        exerciseType: exercise.exerciseType,
        result,
        source: session.source,
      }),
    );
  const asker: Asker = {
    ...scenes[session.scene],
    redoTimes: defaultRedoTimes,
    answerLogs,
    shouldNext: () => false,
    nextText: () => '继续学习',
    answerResult() {},
    settleWord(question, word, result) {
      if (question.results.has(word.word.vocId)) return;
      question.results.set(word.word.vocId, result);
      asker.answerResult();
      logAnswer(question, word, result);
    },
    settleQuestion(question, result) {
      question.result = result;
      for (const word of question.words) {
        // The words that are left when a match is given up get no result, and so no note in the list that follows. The
        // service is told of them all the same.
        const isUnpaired =
          question.isMatch && result === AnswerResult.unknown && !question.results.has(word.word.vocId);
        if (isUnpaired) logAnswer(question, word, result);
        else asker.settleWord(question, word, result);
      }
      const { quizType, vocabulary } = logEventParams(question.exercise);
      ExerciseLog.appLog(quizType, vocabulary, result, asker.content);
    },
    ...session,
  };
  Setting.instance.getQuestionRedoTimes().then(
    (times) => {
      asker.redoTimes = times;
    },
    () => {},
  );
  return asker;
}
