import { SpUtil } from '~/data/preferences';
import { SpKeys } from '~/data/sp-keys';

/** Keeps in mind that the learner has found the switch between today's card and the mastery card. */
export const MasteryTipStrategy = {
  async saveHasShowMasteryTip(): Promise<void> {
    await (await SpUtil.getInstance()).putInt(SpKeys.showMasteryTipKey, -1);
  },

  async saveHasShowLearnCardTip(): Promise<void> {
    await (await SpUtil.getInstance()).putBool(SpKeys.showLearnCardTipKey, false);
  },
};
