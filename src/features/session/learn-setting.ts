import type { RespOfGetUserMeta } from '~/data/messages';
import { answerOf, type Reply } from '~/data/reply';
import { skipVideo } from '~/data/study-flags';
import { User } from '~/data/user';
import { UserMeta } from '~/data/user-meta';
import { load } from '~/kit/pages/load';

/** Keeps `skipVideo` as the service has it. */
export const LearnSetting = {
  /** The setting of one learner is none of the next one's. */
  async reload(): Promise<void> {
    skipVideo.value = false;
    await LearnSetting.load();
  },

  /** Takes the setting from the service, and gives all that it answered; without an answer, that of the last time counts. */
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
