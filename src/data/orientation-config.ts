import { SpUtil } from './preferences';
import { SpKeys } from './sp-keys';

/** Whether the learner wants study pages upright. */
export const OrientationConfig = {
  async saveOrientation(isPortrait: boolean): Promise<void> {
    await (await SpUtil.getInstance()).putBool(SpKeys.orientation, isPortrait);
  },
};
