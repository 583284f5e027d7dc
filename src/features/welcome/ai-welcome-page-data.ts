import { SpUtil } from '~/data/preferences';
import { SpKeys } from '~/data/sp-keys';

/** How far the learner has come with the introduction to the AI word book, in the numbers that phones store. */
export enum AIWelcomePageStage {
  beginning,
  /** The learner has gone on to study. */
  end,
}

export const AIWelcomePageData = {
  async saveStage(stage: AIWelcomePageStage): Promise<void> {
    const preferences = await SpUtil.getInstance();
    await preferences.putInt(SpKeys.aiWelcomePage, stage);
  },
};
