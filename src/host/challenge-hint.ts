import { ValueNotifier } from '~/toolkit/notifier';
import { deployment } from './deployment';
import { ProjectModePlugin } from './project-mode';

/** Set by testers who want the challenge game to tell them the answers. It is off at every start. */
export const wantsChallengeHint = new ValueNotifier(false);

/** Whether the challenge game tells the answers, which it does on the test environment alone. */
export async function challengeHint(): Promise<boolean> {
  if (!(await ProjectModePlugin.isProjectMode())) return false;
  return (await ProjectModePlugin.getServerHost()) === deployment.testServiceHost && wantsChallengeHint.value;
}
