import { NotificationPlugin } from '~/host/notification';
import { within } from '~/toolkit/clock';
import { targetPlatform } from '~/toolkit/platform';
import { Signal } from '~/toolkit/signal';
import type { BuildContext } from '~/toolkit/widget';
import { type AppLifecycleState, lifecycle } from '~/toolkit/window';
import { ask } from './dialogs/ask';

const allowed = 1;
const undecided = -1;
/** Milliseconds that the phone may take to show its settings. */
const settingsTimeout = 2000;

/** Whether the phone lets the client remind the learner, and the ways to change that. */
export const NotificationPermission = {
  /** A phone that doesn't say counts as one that refuses. */
  async isAllowed(options?: { hasTimeout: boolean }): Promise<boolean> {
    return (await NotificationPlugin.hasPermission(options).catch(() => null)) === allowed;
  },

  /**
   * Asks for the permission if it is missing, and gives whether the client has it in the end. An iPhone that hasn't
   * asked yet shows its own dialog. Otherwise, the phone's settings open, but only if `explain` gives true. By default,
   * `explain` asks the learner.
   */
  async request(context: BuildContext, explain = () => explainSettings(context)): Promise<boolean> {
    const permission = await NotificationPlugin.hasPermission().catch(() => null);
    if (permission === allowed) return true;
    if (permission === undecided && targetPlatform() === 'ios') return NotificationPlugin.reqRecordPermission();
    return (await explain()) && NotificationPermission.visitSettings();
  },

  /** Opens the phone's settings, and tells what the learner has chosen there. */
  async visitSettings(): Promise<boolean> {
    await NotificationPlugin.openNotificationSetting();
    await within(
      settingsTimeout,
      untilState((state) => state !== 'resumed'),
    );
    await untilState((state) => state === 'resumed');
    return NotificationPermission.isAllowed();
  },
};

function explainSettings(context: BuildContext): Promise<boolean> {
  return ask(context, {
    title: '当前推送为关闭状态，无法收到学习提醒，请到设置中开启',
    negative: '暂时不用',
    positive: '去设置',
  });
}

/** Waits until the client is in a wanted state, such as on the screen. */
async function untilState(isWanted: (state: AppLifecycleState) => boolean): Promise<void> {
  const { reached, complete } = new Signal();
  const check = () => {
    if (isWanted(lifecycle.value)) complete();
  };
  const stop = lifecycle.subscribe(check);
  check();
  await reached;
  stop();
}
