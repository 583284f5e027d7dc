/** How a question ended, as the service counts it. */
export enum AnswerResult {
  unknown,
  success,
  fail,
  /** Right after wrong answers. */
  sec_success,
  easy,
}

/** Whose right answers in a row are counted. */
export enum ExerciseScene {
  EXERCISE = 'EXERCISE',
  REVIEW = 'REVIEW',
}
