import { SpUtil } from '~/data/preferences';
import { service } from '~/data/service';
import { SpKeys } from '~/data/sp-keys';
import { User } from '~/data/user';
import { failureOf } from '~/kit/failure-of';

/** Which field of the learner's settings a request changes. */
const skipVideoField = 4;

/** How the learner wants to study, as far as a running session asks. */
export const LearnSetting = {
  /** New words come without their clip first. */
  isSkipVideo: false,

  /** The setting of one learner is none of the next one's. */
  async reload(): Promise<void> {
    LearnSetting.isSkipVideo = false;
    void (await SpUtil.getInstance()).putBool(SpKeys.skipVideo, false);
    await LearnSetting.load();
  },

  /** Takes the setting from the service; where there is no answer, from the last time. */
  async load(): Promise<void> {
    const isSameLearner = User.instance.watchLearner();
    const response = await service.getUserMeta();
    if (!isSameLearner()) return;
    const preferences = await SpUtil.getInstance();
    if (response?.errNo === 0) void preferences.putBool(SpKeys.skipVideo, response.skipVideo === 1);
    LearnSetting.isSkipVideo = preferences.getBool(SpKeys.skipVideo, false);
  },

  /** Changes the setting once the service has it. Gives what to tell the learner if that fails, else an empty text. */
  async save(isSkipVideo: boolean): Promise<string> {
    const isSameLearner = User.instance.watchLearner();
    const failure = failureOf(
      await service.updateUserMeta({ skipVideo: isSkipVideo ? 1 : 2, validField: [skipVideoField] }),
    );
    if (failure || !isSameLearner()) return failure;
    LearnSetting.isSkipVideo = isSkipVideo;
    void (await SpUtil.getInstance()).putBool(SpKeys.skipVideo, isSkipVideo);
    return '';
  },
};
