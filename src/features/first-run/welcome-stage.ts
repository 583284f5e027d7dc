/**
 * The stages of the welcome. Each has its part of the clip, except for the result of the vocabulary test, during which
 * the clip rests.
 */
export enum WelcomeStage {
  WELCOME,
  VOCABULARY_RESULT,
  STUDY_PLAN,
  PERMISSION,
}

const { WELCOME, VOCABULARY_RESULT, STUDY_PLAN, PERMISSION } = WelcomeStage;

/** The milliseconds in the clip at which a stage begins, and at which the clip rests until the learner has answered. */
export const stageTimes: Record<WelcomeStage, { start: number; end: number }> = {
  [WELCOME]: { start: 0, end: 18_960 },
  [VOCABULARY_RESULT]: { start: 0, end: 0 },
  [STUDY_PLAN]: { start: 19_640, end: 22_520 },
  [PERMISSION]: { start: 23_200, end: 32_750 },
};

/** The milliseconds in the clip between which the mascot speaks of the vocabulary test. */
export const testDescription = { start: 12_400, end: 19_640 };

export const stageCovers: Record<WelcomeStage, string> = {
  [WELCOME]: 'welcome_cover_0',
  [VOCABULARY_RESULT]: 'welcome_cover_0',
  [STUDY_PLAN]: 'welcome_cover_1',
  [PERMISSION]: 'welcome_cover_2',
};
