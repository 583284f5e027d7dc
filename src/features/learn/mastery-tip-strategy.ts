import { SpUtil } from '~/data/preferences';
import { SpKeys } from '~/data/sp-keys';

/** Notes on the phone that the learner has used the switch between the day's numbers and the mastery card. */
export const MasteryTipStrategy = {
  async saveHasShowMasteryTip(): Promise<void> {
    await (await SpUtil.getInstance()).putInt(SpKeys.showMasteryTipKey, -1);
  },

  async saveHasShowLearnCardTip(): Promise<void> {
    await (await SpUtil.getInstance()).putBool(SpKeys.showLearnCardTipKey, false);
  },
};
