import { Preference } from './preference';
import { SpKeys } from './sp-keys';

/** Whether study pages were last turned to portrait. */
export const prefersPortrait = new Preference(SpKeys.orientation, true);

export const OrientationConfig = {
  saveOrientation: (isPortrait: boolean): Promise<boolean> => prefersPortrait.save(isPortrait),
};
