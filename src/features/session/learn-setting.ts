import type { RespOfGetUserMeta } from '~/data/messages';
import { answerOf, type Reply } from '~/data/reply';
import { skipVideo } from '~/data/study-flags';
import { User } from '~/data/user';
import { UserMeta } from '~/data/user-meta';
import { load } from '~/kit/pages/load';

/** Keeps `skipVideo` as the service has it. */
export const LearnSetting = {
  /** For another learner: forgets the last one's setting, and loads the new one's. */
  async reload(): Promise<void> {
    skipVideo.value = false;
    await LearnSetting.load();
  },

  /** Loads the setting, and gives the service's whole answer. Without an answer, the setting stays as it was. */
  async load(): Promise<Reply<RespOfGetUserMeta>> {
    const isSameLearner = User.instance.watchLearner();
    const reply = await UserMeta.load();
    if (!isSameLearner()) return null;
    const answer = answerOf(reply);
    if (answer) skipVideo.value = answer.skipVideo === 1;
    return reply;
  },

  /** Changes the setting once the service has it. Gives what to tell the learner if that fails, else an empty text. */
  async save(isSkipVideo: boolean): Promise<string> {
    const isSameLearner = User.instance.watchLearner();
    const { failure } = await load(UserMeta.save('skipVideo', isSkipVideo ? 1 : 2));
    if (!failure && isSameLearner()) skipVideo.value = isSkipVideo;
    return failure?.message ?? '';
  },
};
