import { AppLogUtil } from '~/host/app-log';
import { LearnData } from '../session/learn-data';
import { AnswerResult } from './answer-result';

const texts = {
  [AnswerResult.unknown]: 'unknown',
  [AnswerResult.success]: 'success',
  [AnswerResult.fail]: 'fail',
  [AnswerResult.sec_success]: 'sec_success',
  [AnswerResult.easy]: 'too_easy',
};

export const ExerciseLog = {
  /** Tells the analytics how a question went. */
  appLog(quizType: string, vocabulary: string, result: AnswerResult, content: string): void {
    AppLogUtil.onEventV3('click_button', {
      button_type: 'exercise_quiz',
      result: texts[result],
      quiz_type: quizType,
      vocabulary,
      book_type: LearnData.instance.getPackInfo()?.title ?? '',
      content,
    });
  },
};
