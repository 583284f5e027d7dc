/** What all study pages know of the learner's studies. */
export class LearnData {
  static readonly instance = new LearnData();

  /** Whether the study card shows a daily target in place of the plan's progress. */
  useTargetStyleABTest = false;
}
