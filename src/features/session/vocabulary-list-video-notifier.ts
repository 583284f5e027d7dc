import type { LoadFailure } from '~/kit/pages/load';

/** A list whose words can be stepped through, clip by clip. */
export interface VocabularyListBaseLogic {
  /** The word after another one; null at the end, and -1 when it can't be loaded. */
  getNextVocId(vocId: bigint): Promise<bigint | null>;
  /** Why the last page of the list didn't come. */
  readonly failure?: LoadFailure | null;
}

/** What stands for the end of a list, where an id is asked for. */
export const noNextVocId = -2n;

/** Joins the clips of a list's words to the list that the learner came from. */
export class VocabularyListVideoNotifier {
  static readonly sharedInstance = new VocabularyListVideoNotifier();

  /** The list that opened a clip last. */
  bizLogic: VocabularyListBaseLogic | null = null;
  /** The word whose clip was seen last, for the list to scroll back to. */
  currentVocId: bigint | null = null;

  /** -2 at the end of the list, and -1 when its next page can't be loaded. */
  async getNextVocId(vocId: bigint): Promise<bigint> {
    if (!this.bizLogic) throw new Error('There is no list to step through');
    return (await this.bizLogic.getNextVocId(vocId)) ?? noNextVocId;
  }
}
