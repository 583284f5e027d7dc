import { deployment } from '~/host/deployment';
import { ProjectModePlugin } from '~/host/project-mode';
import { ValueNotifier } from '~/toolkit/notifier';
import { Preference } from './preference';
import { SpKeys } from './sp-keys';

/** Whether every element on the screen is outlined. */
export const debugPaintSizeEnabled = new Preference(SpKeys.debugPaintSizeEnabled, false);
/** Whether testers use the service's test environment (PPE). In a build for learners it has no effect. */
export const debugPPEEnabled = new Preference(SpKeys.debugPPEEnabled, true);
/** Whether the client starts with the welcome, also for a learner who isn't new. */
export const forceLandingProcessEnabled = new Preference(SpKeys.forceLandingProcessEnabled, false);
export const webDebuggingEnabled = new Preference(SpKeys.webDebuggingEnabled, false);

/** Whether a tester wants the challenge game to show the answers. Off at every start of the client. */
export const wantsChallengeHint = new ValueNotifier(false);

/** Whether the challenge game shows the answers: only to testers who want that and have chosen the test service. */
export async function challengeHint(): Promise<boolean> {
  if (!(await ProjectModePlugin.isProjectMode())) return false;
  return (await ProjectModePlugin.getServerHost()) === deployment.testServiceHost && wantsChallengeHint.value;
}
