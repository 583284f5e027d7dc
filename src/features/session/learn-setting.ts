import type { RespOfGetUserMeta } from '~/data/messages';
import { SpUtil } from '~/data/preferences';
import { answerOf, type Reply } from '~/data/reply';
import { SpKeys } from '~/data/sp-keys';
import { User } from '~/data/user';
import { UserMeta } from '~/data/user-meta';
import { failureOf } from '~/kit/failure-of';
import { ValueNotifier } from '~/toolkit/notifier';

const skipVideo = new ValueNotifier(false);

/** How the learner wants to study, as far as a running session asks. */
export const LearnSetting = {
  /** New words come without their clip first. */
  get isSkipVideo(): boolean {
    return skipVideo.value;
  },

  set isSkipVideo(isSkipVideo: boolean) {
    skipVideo.value = isSkipVideo;
  },

  subscribe: (listener: () => void) => skipVideo.subscribe(listener),

  /** The setting of one learner is none of the next one's. */
  async reload(): Promise<void> {
    LearnSetting.isSkipVideo = false;
    void (await SpUtil.getInstance()).putBool(SpKeys.skipVideo, false);
    await LearnSetting.load();
  },

  /** Takes the setting from the service, and gives all that it answered; without an answer, that of the last time counts. */
  async load(): Promise<Reply<RespOfGetUserMeta>> {
    const isSameLearner = User.instance.watchLearner();
    const reply = await UserMeta.load();
    if (!isSameLearner()) return null;
    const preferences = await SpUtil.getInstance();
    const answer = answerOf(reply);
    if (answer) void preferences.putBool(SpKeys.skipVideo, answer.skipVideo === 1);
    LearnSetting.isSkipVideo = preferences.getBool(SpKeys.skipVideo, false);
    return reply;
  },

  /** Changes the setting once the service has it. Gives what to tell the learner if that fails, else an empty text. */
  async save(isSkipVideo: boolean): Promise<string> {
    const isSameLearner = User.instance.watchLearner();
    const failure = failureOf(await UserMeta.save('skipVideo', isSkipVideo ? 1 : 2));
    if (failure || !isSameLearner()) return failure;
    LearnSetting.isSkipVideo = isSkipVideo;
    void (await SpUtil.getInstance()).putBool(SpKeys.skipVideo, isSkipVideo);
    return '';
  },
};
