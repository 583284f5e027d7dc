import { KivoRouter } from '~/kit/router/kivo-router';
import type { BuildContext } from '~/toolkit/widget';

export const wordClipsRoute = '//word_clips';

export interface WordClipsOptions {
  vocId: bigint;
  /** Where the clips are shown from, in the analytics' words. */
  videoSource: string;
  enterFrom: string;
  /** How the page that asks goes on, where the clips can lead on. */
  continueLearn?: () => void;
  isOrientationDisabled?: boolean;
}

/** Shows the clip of one word, and those that follow it in its list. It ends when the learner comes back. */
export async function openWordClips(context: BuildContext, options: WordClipsOptions): Promise<void> {
  await KivoRouter.navigatorFadePushBySchema(context, wordClipsRoute, { params: { ...options } });
}
