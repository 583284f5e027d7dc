import { SpUtil } from '~/data/preferences';
import { service } from '~/data/service';
import { SpKeys } from '~/data/sp-keys';

/** How the learner wants to study, as far as a running session asks. */
export const LearnSetting = {
  /** New words come without their clip first. */
  isSkipVideo: false,

  /** Takes the setting from the service; where there is no answer, from the last time. */
  async load(): Promise<void> {
    const response = await service.getUserMeta();
    const preferences = await SpUtil.getInstance();
    if (response?.errNo === 0) void preferences.putBool(SpKeys.skipVideo, response.skipVideo === 1);
    LearnSetting.isSkipVideo = preferences.getBool(SpKeys.skipVideo, false);
  },
};
