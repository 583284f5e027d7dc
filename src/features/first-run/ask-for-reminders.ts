import { AppLogUtil } from '~/host/app-log';
import { NotificationPlugin } from '~/host/notification';
import { delay } from '~/toolkit/clock';
import { targetPlatform } from '~/toolkit/platform';
import type { BuildContext } from '~/toolkit/widget';
import type { PermissionAnswers } from '../welcome/permission-dialog';

/**
 * A learner's answer to the question about reminders. After `wanted`, notifications still have to be allowed in the
 * phone's settings, which have been opened for that.
 */
export type ReminderAnswer = 'allowed' | 'refused' | 'wanted';

type ShowDialog = (context: BuildContext, answers: PermissionAnswers) => Promise<void>;

const [allowed, refused, undecided] = [1, 0, -1];
const logParams = { content: 'push_setting' };

/**
 * Asks whether the client may remind the learner: by an iPhone's own question if that can still be asked, else by a
 * dialog. Null if the dialog was closed without an answer.
 */
export async function askForReminders(context: BuildContext, showDialog: ShowDialog): Promise<ReminderAnswer | null> {
  const permission = await NotificationPlugin.hasPermission().catch(() => refused);
  const isSystemAsking = permission === undecided && targetPlatform() === 'ios';
  AppLogUtil.onEventV3('notice_popup_show', logParams);
  const isWanted = isSystemAsking
    ? await NotificationPlugin.reqRecordPermission().catch(() => false)
    : await askInDialog(context, showDialog);
  if (isWanted === null) return null;
  AppLogUtil.onEventV3(isWanted ? 'notice_popup_confirm' : 'notice_popup_cancel', logParams);
  if (!isWanted) return 'refused';
  if (isSystemAsking || permission === allowed) return 'allowed';
  void NotificationPlugin.openNotificationSetting();
  return 'wanted';
}

async function askInDialog(context: BuildContext, showDialog: ShowDialog): Promise<boolean | null> {
  let answer: boolean | null = null;
  await showDialog(context, {
    positiveListener: () => {
      answer = true;
    },
    negativeListener: () => {
      answer = false;
    },
  });
  // Waits for the answer: the dialog calls the listeners of its buttons only after it has closed.
  await delay(0);
  return answer;
}
