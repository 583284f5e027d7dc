import type { VocabularyListBaseLogic } from '../session/vocabulary-list-video-notifier';

/** Leads the clips of a review's wrong words from each word to the next. */
export class WrongWordListLogic implements VocabularyListBaseLogic {
  constructor(private readonly _vocIds: readonly bigint[]) {}

  async getNextVocId(vocId: bigint): Promise<bigint | null> {
    const index = this._vocIds.indexOf(vocId);
    return (index >= 0 && this._vocIds[index + 1]) || null;
  }
}
