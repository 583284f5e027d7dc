import { Preference } from './preference';
import { SpKeys } from './sp-keys';

/** What testers switch on the debug pages. */
export const debugPaintSizeEnabled = new Preference(SpKeys.debugPaintSizeEnabled, false);
/** Requests go to the test environment. */
export const debugPPEEnabled = new Preference(SpKeys.debugPPEEnabled, true);
/** Everybody begins as a new learner does. */
export const forceLandingProcessEnabled = new Preference(SpKeys.forceLandingProcessEnabled, false);
export const webDebuggingEnabled = new Preference(SpKeys.webDebuggingEnabled, false);
