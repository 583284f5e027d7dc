import type { ScholarshipTask } from '~/data/messages';
import { Outbox } from '~/data/outbox';
import { Preference } from '~/data/preference';
import { answerOf } from '~/data/reply';
import { serviceChanges } from '~/data/service-changes';
import { SpKeys } from '~/data/sp-keys';
import { User } from '~/data/user';
import { ToastUtil } from '~/kit/toasts/toast-util';
import { Timer } from '~/toolkit/clock';
import { ChangeNotifier } from '~/toolkit/notifier';

/** Whoever stays that long on a page has explored it. */
const explorationTime = 10_000;

interface Reward {
  taskName: string;
  coins: number;
  /** Remembers that the learner was paid for the task. */
  isPaid?: Preference<boolean>;
}

/** Whether the learner was paid for allowing notifications, or for a profile; else those tasks needn't be shown. */
export const isGetCoinByPush = new Preference(SpKeys.isGetCoinByPush, false, 'learner');
export const isGetProfileCoin = new Preference(SpKeys.isGetProfileCoin, false, 'learner');

export const noBook = -1;
/** A book that is new to the learner counts for the task of more books once it is begun, whichever try brought it. */
export const addedBook = new Preference(SpKeys.addedBook, noBook, 'learner');

/** The learner has left for the phone's settings to allow notifications. The phone may end the client meanwhile. */
const isOpenPushStarted = new Preference(SpKeys.isOpenPushStarted, false, 'learner');

/** A task that the learner has begun, and finishes on another page. */
class TaskUnderWay {
  private _begun: { taskId: number; isOfLearner: () => boolean } | null = null;
  private readonly _timer = new Timer(explorationTime, () => void this.finish());

  constructor(private readonly _reward: Reward) {}

  get isStarted(): boolean {
    return this._begun?.isOfLearner() ?? false;
  }

  start(taskId: number): void {
    this.cancel();
    this._begun = { taskId, isOfLearner: User.instance.watchLearner() };
  }

  /** The task is to stay on a page for a while. */
  startExploration(taskId: number): void {
    this.start(taskId);
    this._timer.start();
  }

  cancel(): void {
    this._begun = null;
    this._timer.cancel();
  }

  async finish(): Promise<void> {
    const taskId = this.isStarted && this._begun?.taskId;
    this.cancel();
    if (typeof taskId === 'number') await updateScholarshipTask(taskId, this._reward);
  }
}

const profile = new TaskUnderWay({ taskName: '添加昵称和头像', coins: 100, isPaid: isGetProfileCoin });
const books = new TaskUnderWay({ taskName: '添加更多词书', coins: 50 });
const push = new TaskUnderWay({ taskName: '打开推送通知', coins: 100, isPaid: isGetCoinByPush });
const discovery = new TaskUnderWay({ taskName: '探索发现页', coins: 50 });
const about = new TaskUnderWay({ taskName: '深入了解知岚', coins: 50 });

const reportNotifier = new ChangeNotifier();

/**
 * Carries the scholarship tasks under way from page to page, and reports those that are done. Reports wait in line until
 * the service has taken them; only then is a task paid.
 */
export const TaskManager = {
  /** Tells that a task was done. */
  reportNotifier,

  /** What the learner has done counts as done, also while its report still waits. */
  markReported(tasks: readonly ScholarshipTask[]): void {
    for (const task of tasks) if (unrefusedReportOf(task.taskId)) task.taskStatus = 1;
  },

  /** Whether a reward is on its way. */
  isBeingPaid: (taskId: number): boolean => reportOf(taskId)?.request.ignoreScholarship === 0,

  startUpdateUserProfile: (taskId: number) => profile.start(taskId),
  cancelUpdateUserProfile: () => profile.cancel(),
  reportUpdateUserProfile: () => profile.finish(),
  get updateUserProfileStarted(): boolean {
    return profile.isStarted;
  },

  startMoreVocPackage: (taskId: number) => books.start(taskId),
  cancelMoreVocPackage: () => books.cancel(),
  reportMoreVocPackage: () => books.finish(),
  get moreVocPackageStarted(): boolean {
    return books.isStarted;
  },

  startDiscovery: (taskId: number) => discovery.startExploration(taskId),
  cancelDiscover: () => discovery.cancel(),

  startExploreAboutVorel: (taskId: number) => about.startExploration(taskId),
  cancelExploreAboutVorel: () => about.cancel(),

  startOpenPush(taskId: number): void {
    push.start(taskId);
    isOpenPushStarted.value = true;
  },
  cancelOpenPush(): void {
    push.cancel();
    isOpenPushStarted.value = false;
  },
  reportOpenPush(): Promise<void> {
    isOpenPushStarted.value = false;
    return push.finish();
  },
  get openPushStarted(): boolean {
    return push.isStarted;
  },

  /** Ends the task where notifications turn out to be allowed. That brings nothing to those who didn't do it for the task. */
  async reportPushAllowed(taskId: number): Promise<void> {
    // The first report, which may bring a reward, counts, also while the service refuses it.
    if (reportOf(taskId)) return;
    if (!isOpenPushStarted.value) return updateScholarshipTask(taskId, null);
    push.start(taskId);
    return TaskManager.reportOpenPush();
  },

  /** A page that only had to be opened. */
  reportWebView: (taskId: number) => updateScholarshipTask(taskId),
};

/** The report of a task, for as long as the service hasn't taken it. */
const reportOf = (taskId: number) =>
  Outbox.instance.lettersOf('UpdateScholarshipTask').find(({ request }) => request.taskId === taskId);

/** One that the service has refused leaves the task to be done again. */
const unrefusedReportOf = (taskId: number) => {
  const report = reportOf(taskId);
  return report?.content.refused ? undefined : report;
};

/** Reports a task as done. Null stands for no reward; one that isn't named is paid without a word. */
async function updateScholarshipTask(taskId: number, reward?: Reward | null): Promise<void> {
  const isSameLearner = User.instance.watchLearner();
  const request = { taskId, ignoreScholarship: Number(reward === null) };
  const options = { subject: `task ${taskId}`, replacesOlder: true };
  const letter = unrefusedReportOf(taskId) ?? Outbox.instance.put('UpdateScholarshipTask', request, options);
  reportNotifier.notifyListeners();
  void letter.taken.then(({ coins }) => {
    if (!reward || !isSameLearner()) return;
    void reward.isPaid?.save(true);
    const text = `恭喜完成「${reward.taskName}」任务，\n获得${coins || reward.coins}奖学金~`;
    ToastUtil.showShortCustomToast({ picture: 'coin', text });
  });
  const reply = await letter.deliver();
  if (answerOf(reply) || reward === null || !isSameLearner()) return;
  if (reward) ToastUtil.showShortToast(reply?.errTips || '奖学金稍后到账');
  // Where it was refused, the task is still to be done.
  if (reply) serviceChanges.coins.notifyListeners();
}

// What brings nothing changes nothing, and a load that follows it would find the same again.
Outbox.onTaken('UpdateScholarshipTask', ({ request }) => {
  if (!request.ignoreScholarship) serviceChanges.coins.notifyListeners();
});
