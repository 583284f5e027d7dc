import { KivoRouter } from '~/kit/router/kivo-router';
import { risingRoute } from '~/kit/router/route-builders';
import type { BuildContext } from '~/toolkit/widget';
import type { VocabularyListBaseLogic } from './vocabulary-list-base-logic';

const wordClipsRoute = '//word_clips';

/** Why the learner opens a word's clip. The buttons and texts of its page depend on that. */
type WordClipsOccasion =
  /** The word stands in `list`, and the learner can go on to the next words of it. */
  | { occasion: 'list'; list: VocabularyListBaseLogic }
  /**
   * A question was about the word. The button that goes on from the clip says `nextText`. It closes the page, and
   * `continueLearn` then goes on with the questions.
   */
  | { occasion: 'answerSheet'; nextText: string; continueLearn: () => void }
  | { occasion: 'search' };

export type WordClipsOptions = WordClipsOccasion & {
  vocId: bigint;
  /** Where the clips are shown from, in the analytics' words. */
  videoSource: string;
  enterFrom: string;
};

/** Shows the clip of a word, and gives the word seen last when the learner comes back. */
export async function openWordClips(context: BuildContext, options: WordClipsOptions): Promise<bigint | null> {
  let lastSeenVocId: bigint | null = null;
  const onWordSeen = (vocId: bigint) => {
    lastSeenVocId = vocId;
  };
  const { enterFrom: log_enter_from, ...word } = options;
  const params = { ...word, log_enter_from, onWordSeen };
  // Over an answer sheet, the page slides up from below.
  if (options.occasion === 'answerSheet') {
    await KivoRouter.navigatorPushBySchema(context, wordClipsRoute, {
      params,
      routeBuilder: (_context, page) => risingRoute(page),
    });
  } else await KivoRouter.navigatorFadePushBySchema(context, wordClipsRoute, { params });
  return lastSeenVocId;
}
