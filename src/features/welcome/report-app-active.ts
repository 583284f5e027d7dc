import { forceLandingProcessEnabled } from '~/data/debug-settings';
import type { RespOfUserLaunch } from '~/data/messages';
import { SpUtil } from '~/data/preferences';
import { answerOf } from '~/data/reply';
import { service } from '~/data/service';
import { SpKeys } from '~/data/sp-keys';
import { Alog } from '~/host/alog';
import { processId } from '~/host/device';
import { clock, Timer } from '~/toolkit/clock';
import { hasClockedInHere } from '../session/landing-checker';
import { LearnData } from '../session/learn-data';

const tag = 'vantel_main';
const retryDelay = 500;
const maxAttempts = 3;

/** Attempts that the running report has left; all of them until `reportAppActive` is first called. */
let attemptsLeft = maxAttempts;

/** When the service last took this client's report, in milliseconds since the epoch; 0 if it hasn't taken one yet. */
export let reportAppActiveTimeStamp = 0;

/** Tells the service that the app was opened: once for each process of the app, or again when forced. */
export async function reportAppActive({ forceReport = false } = {}): Promise<void> {
  if (forceReport) attemptsLeft = maxAttempts;
  if (attemptsLeft !== maxAttempts) return;
  // Counted before anything is awaited, so that a second call doesn't report as well.
  attemptsLeft--;
  try {
    if (!forceReport && !(await isNewProcess())) {
      attemptsLeft = 0;
      return;
    }
    await sendReport();
  } catch (error) {
    giveUp(error);
  }
}

/** Whether the app was opened anew. If only the client was loaded again, the app's process is still the same. */
async function isNewProcess(): Promise<boolean> {
  const preferences = await SpUtil.getInstance();
  const currentProcessId = await processId();
  if (preferences.getInt(SpKeys.vantelAppProcessId, 0) === currentProcessId) return false;
  void preferences.putInt(SpKeys.vantelAppProcessId, currentProcessId);
  return true;
}

async function sendReport(): Promise<void> {
  const answer = answerOf(await service.reportUserLaunch({ defaultParam: 1 }));
  if (answer) {
    await takeLaunchAnswer(answer);
    return;
  }
  Alog.info(tag, '_reportAppActive failed');
  if (attemptsLeft <= 0) return;
  Timer.run(retryDelay, () => {
    Alog.info(tag, '_reportAppActive start retry');
    attemptsLeft--;
    sendReport().catch(giveUp);
  });
}

async function takeLaunchAnswer({ abParams, skipLanding, userClockIn }: RespOfUserLaunch): Promise<void> {
  Alog.info(tag, '_reportAppActive success');
  attemptsLeft = 0;
  reportAppActiveTimeStamp = clock.now();
  LearnData.instance.takeTargetStyle(abParams?.useTargetStyle === 1);
  const preferences = await SpUtil.getInstance();
  if (forceLandingProcessEnabled.value) {
    void preferences.putBool(SpKeys.isAppInstalledBeforeOnDevice, false);
    hasClockedInHere.value = false;
    return;
  }
  void preferences.putBool(SpKeys.isAppInstalledBeforeOnDevice, skipLanding === 1);
  if (!hasClockedInHere.value) hasClockedInHere.value = userClockIn > 0;
}

function giveUp(error: unknown): void {
  attemptsLeft = 0;
  Alog.error(tag, error instanceof Error ? error.message : '_reportAppActive error');
}
