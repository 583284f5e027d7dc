import { deployment } from '~/host/deployment';
import { ProjectModePlugin } from '~/host/project-mode';
import { ValueNotifier } from '~/toolkit/notifier';
import { Preference } from './preference';
import { SpKeys } from './sp-keys';

/** What testers switch on the debug pages. */
export const debugPaintSizeEnabled = new Preference(SpKeys.debugPaintSizeEnabled, false);
/** Requests go to the test environment. */
export const debugPPEEnabled = new Preference(SpKeys.debugPPEEnabled, true);
/** Everybody begins as a new learner does. */
export const forceLandingProcessEnabled = new Preference(SpKeys.forceLandingProcessEnabled, false);
export const webDebuggingEnabled = new Preference(SpKeys.webDebuggingEnabled, false);

/** The challenge game tells the answers. It is off at every start. */
export const wantsChallengeHint = new ValueNotifier(false);

/** Whether it does so, which it can on the test environment alone. */
export async function challengeHint(): Promise<boolean> {
  if (!(await ProjectModePlugin.isProjectMode())) return false;
  return (await ProjectModePlugin.getServerHost()) === deployment.testServiceHost && wantsChallengeHint.value;
}
