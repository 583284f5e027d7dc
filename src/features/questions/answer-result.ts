/** The result of a question or of one of its words, as the service numbers it. */
export enum AnswerResult {
  unknown,
  success,
  fail,
  /** A right answer that came after wrong ones. */
  sec_success,
  easy,
}

/** The sessions that ask questions. Each counts its own right answers in a row. */
export enum ExerciseScene {
  EXERCISE = 'EXERCISE',
  REVIEW = 'REVIEW',
}
