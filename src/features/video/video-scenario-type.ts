/** Where a clip is shown. */
export enum VideoScenarioType {
  DISCOVER_LIST_ITEM = 'DISCOVER_LIST_ITEM',
  DISCOVER_DETAIL_PAGE = 'DISCOVER_DETAIL_PAGE',
  STUDY_SCREEN_PORTRAIT = 'STUDY_SCREEN_PORTRAIT',
  STUDY_SCREEN_LAND = 'STUDY_SCREEN_LAND',
  /** After the very first study. */
  STUDY_FIRST_COMPLETE = 'STUDY_FIRST_COMPLETE',
  /** The exercise guide, and the introduction to the challenge. */
  EXERCISE_GUIDE = 'EXERCISE_GUIDE',
  WELCOME_PORTRAIT_SCREEN = 'WELCOME_PORTRAIT_SCREEN',
  CHALLENGE_GAME_READY_GO = 'CHALLENGE_GAME_READY_GO',
  CHALLENGE_GAME_RESULT = 'CHALLENGE_GAME_RESULT',
}

const { STUDY_SCREEN_LAND, STUDY_SCREEN_PORTRAIT } = VideoScenarioType;

export const isStudyScenario = (type: VideoScenarioType) =>
  type === STUDY_SCREEN_PORTRAIT || type === STUDY_SCREEN_LAND;
