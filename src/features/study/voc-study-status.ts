/** What the learner says of a word, in the service's numbers. */
export class VocStudyStatus {
  static readonly NONE = new VocStudyStatus(0, 0);
  static readonly KNOWN = new VocStudyStatus(1, 1);
  static readonly UNKNOWN = new VocStudyStatus(2, 2);
  static readonly UNCERTAIN = new VocStudyStatus(3, 5);
  static readonly TOO_SIMPLE = new VocStudyStatus(4, 4);

  private constructor(
    readonly actionType: number,
    readonly reqType: number,
  ) {}

  /** Whether the learner knows the word, so that its clip and its word card are skipped. */
  get isSkipped(): boolean {
    return this === VocStudyStatus.KNOWN || this === VocStudyStatus.TOO_SIMPLE;
  }
}
