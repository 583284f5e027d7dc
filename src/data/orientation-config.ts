import { Preference } from './preference';
import { SpKeys } from './sp-keys';

/** Whether the learner wants study pages upright. */
export const prefersPortrait = new Preference(SpKeys.orientation, true);

export const OrientationConfig = {
  saveOrientation: (isPortrait: boolean): Promise<boolean> => prefersPortrait.save(isPortrait),
};
