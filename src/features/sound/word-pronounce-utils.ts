import type { VocMeta } from '~/data/messages';

/** Finds a word's recording and phonetics in an accent, `type`, or else the first that there are. */
export const WordPronounceUtils = {
  /** Empty if the word has no recording. Of several in the accent asked for, the last counts. */
  getAudioId(type: string, vocMeta: VocMeta | null | undefined): string {
    const pronounces = vocMeta?.pronounces ?? [];
    const found = pronounces.findLast((pronounce) => pronounce.type === type) ?? pronounces[0];
    return found?.audioId ?? '';
  },

  /** Between slashes; empty if the word has no pronunciations. Of several in the accent asked for, the first counts. */
  getPhonetic(type: string, vocMeta: VocMeta | null | undefined): string {
    const pronounces = vocMeta?.pronounces ?? [];
    const found = pronounces.find((pronounce) => pronounce.type === type) ?? pronounces[0];
    return found ? `/${found.phonetic}/` : '';
  },
};
