import { KivoRouter } from '~/kit/router/kivo-router';
import { risingRoute } from '~/kit/router/route-builders';
import type { BuildContext } from '~/toolkit/widget';

export const wordClipsRoute = '//word_clips';

export interface WordClipsOptions {
  vocId: bigint;
  /** Where the clips are shown from, in the analytics' words. */
  videoSource: string;
  enterFrom: string;
  /** How the page that asks goes on, where the clips can lead on. */
  continueLearn?: () => void;
  /** What the button says that leads on so. */
  nextText?: string;
  isOrientationDisabled?: boolean;
}

/** Shows the clip of one word, and those that follow it in its list. It ends when the learner comes back. */
export async function openWordClips(context: BuildContext, options: WordClipsOptions): Promise<void> {
  const params = { ...options };
  // Over an answer sheet, the page comes up as the sheet did.
  if (options.continueLearn) {
    await KivoRouter.navigatorPushBySchema(context, wordClipsRoute, {
      params,
      routeBuilder: (_context, page) => risingRoute(page),
    });
  } else await KivoRouter.navigatorFadePushBySchema(context, wordClipsRoute, { params });
}
