import { AppLogUtil } from '~/host/app-log';
import { LearnData } from '../session/learn-data';
import { AnswerResult } from './answer-result';
import { AnswerSource } from './asker';
import { sendStudyLog } from './study-logs';

const texts = {
  [AnswerResult.unknown]: 'unknown',
  [AnswerResult.success]: 'success',
  [AnswerResult.fail]: 'fail',
  [AnswerResult.sec_success]: 'sec_success',
  [AnswerResult.easy]: 'too_easy',
};

/** Tells of answers: the analytics of each question, the service of each word. Nobody need wait for it. */
export const ExerciseLog = {
  appLog(quizType: string, vocabulary: string, result: AnswerResult, source = AnswerSource.exercise): void {
    AppLogUtil.onEventV3('click_button', {
      button_type: 'exercise_quiz',
      result: texts[result],
      quiz_type: quizType,
      vocabulary,
      book_type: LearnData.instance.getPackInfo()?.title ?? '',
      content: source === AnswerSource.exercise ? 'exercise_quiz' : 'exercise_review',
    });
  },

  updateLog(vocId: bigint, exerciseType: bigint, result: AnswerResult, source = AnswerSource.exercise): void {
    void sendStudyLog({ vocId, exerciseType, result, source });
  },
};
