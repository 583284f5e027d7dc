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

/** Milliseconds on a page after which the learner has explored it. */
const explorationTime = 10_000;

interface Reward {
  taskName: string;
  coins: number;
  /** Remembers that the learner was paid for the task. */
  isPaid?: Preference<boolean>;
}

/**
 * Whether the learner was paid for allowing notifications, or for completing the profile. Once such a task is done, the
 * list of tasks shows it only if it was paid or is being paid.
 */
export const isGetCoinByPush = new Preference(SpKeys.isGetCoinByPush, false, 'learner');
export const isGetProfileCoin = new Preference(SpKeys.isGetProfileCoin, false, 'learner');

export const noBook = -1;
/**
 * The id of the book that the learner is adding, else `noBook`. It finishes the task of adding books once its plan is
 * saved, even if that takes several tries.
 */
export const addedBookId = new Preference(SpKeys.addedBook, noBook, 'learner');

/**
 * Whether the learner has begun the task of allowing notifications. It is stored, since the phone may end the client
 * while the learner is in the phone's settings.
 */
const isOpenPushStarted = new Preference(SpKeys.isOpenPushStarted, false, 'learner');

/** A task that the learner has begun, and finishes elsewhere. */
class TaskUnderWay {
  private _startedTask: { taskId: number; isSameLearner: () => boolean } | null = null;
  private readonly _timer = new Timer(explorationTime, () => void this.finish());

  constructor(private readonly _reward: Reward) {}

  get isStarted(): boolean {
    return this._startedTask?.isSameLearner() ?? false;
  }

  start(taskId: number): void {
    this.cancel();
    this._startedTask = { taskId, isSameLearner: User.instance.watchLearner() };
  }

  /** Starts a task that is finished by staying on a page for ten seconds. */
  startExploration(taskId: number): void {
    this.start(taskId);
    this._timer.start();
  }

  cancel(): void {
    this._startedTask = null;
    this._timer.cancel();
  }

  async finish(): Promise<void> {
    const taskId = this.isStarted && this._startedTask?.taskId;
    this.cancel();
    if (typeof taskId === 'number') await updateScholarshipTask(taskId, this._reward);
  }
}

const profileTask = new TaskUnderWay({ taskName: '添加昵称和头像', coins: 100, isPaid: isGetProfileCoin });
const bookTask = new TaskUnderWay({ taskName: '添加更多词书', coins: 50 });
const pushTask = new TaskUnderWay({ taskName: '打开推送通知', coins: 100, isPaid: isGetCoinByPush });
const discoveryTask = new TaskUnderWay({ taskName: '探索发现页', coins: 50 });
const aboutTask = new TaskUnderWay({ taskName: '深入了解知岚', coins: 50 });

const reportNotifier = new ChangeNotifier();

/**
 * Carries the scholarship tasks under way from page to page, and reports those that are done. Reports wait in the
 * outbox; no task is paid before the service has taken its report.
 */
export const TaskManager = {
  /** Notifies when a task is reported as done. */
  reportNotifier,

  /** Marks tasks as done whose reports the service has neither taken nor refused yet. */
  markReported(tasks: readonly ScholarshipTask[]): void {
    for (const task of tasks) if (unrefusedReportOf(task.taskId)) task.taskStatus = 1;
  },

  /** Whether the outbox still has a report that asks for coins for this task. */
  isBeingPaid: (taskId: number): boolean => reportOf(taskId)?.request.ignoreScholarship === 0,

  startUpdateUserProfile: (taskId: number) => profileTask.start(taskId),
  cancelUpdateUserProfile: () => profileTask.cancel(),
  reportUpdateUserProfile: () => profileTask.finish(),
  get updateUserProfileStarted(): boolean {
    return profileTask.isStarted;
  },

  startMoreVocPackage: (taskId: number) => bookTask.start(taskId),
  cancelMoreVocPackage: () => bookTask.cancel(),
  reportMoreVocPackage: () => bookTask.finish(),
  get moreVocPackageStarted(): boolean {
    return bookTask.isStarted;
  },

  startDiscovery: (taskId: number) => discoveryTask.startExploration(taskId),
  cancelDiscover: () => discoveryTask.cancel(),

  startExploreAboutVorel: (taskId: number) => aboutTask.startExploration(taskId),
  cancelExploreAboutVorel: () => aboutTask.cancel(),

  startOpenPush(taskId: number): void {
    pushTask.start(taskId);
    isOpenPushStarted.value = true;
  },
  cancelOpenPush(): void {
    pushTask.cancel();
    isOpenPushStarted.value = false;
  },
  reportOpenPush(): Promise<void> {
    isOpenPushStarted.value = false;
    return pushTask.finish();
  },
  get openPushStarted(): boolean {
    return pushTask.isStarted;
  },

  /**
   * Reports the task of allowing notifications as done, since they are allowed. The learner is paid only if they have
   * allowed them for the task.
   */
  async reportPushAllowed(taskId: number): Promise<void> {
    // An earlier report isn't replaced, even if the service has refused it: it may still bring a reward.
    if (reportOf(taskId)) return;
    if (!isOpenPushStarted.value) return updateScholarshipTask(taskId, null);
    pushTask.start(taskId);
    return TaskManager.reportOpenPush();
  },

  /** Reports a task that is done as soon as its page is opened. */
  reportWebView: (taskId: number) => updateScholarshipTask(taskId),
};

/** The report of a task, while it is in the outbox. */
const reportOf = (taskId: number) =>
  Outbox.instance.lettersOf('UpdateScholarshipTask').find(({ request }) => request.taskId === taskId);

/** As `reportOf`, but undefined if the service has refused the report: the task can then be done again. */
const unrefusedReportOf = (taskId: number) => {
  const report = reportOf(taskId);
  return report?.content.refused ? undefined : report;
};

/**
 * Reports a task as done. With a `reward`, a toast tells of the coins; without one, they come silently. Null asks for
 * no coins.
 */
async function updateScholarshipTask(taskId: number, reward?: Reward | null): Promise<void> {
  const isSameLearner = User.instance.watchLearner();
  const request = { taskId, ignoreScholarship: Number(reward === null) };
  const options = { subject: `task ${taskId}`, replacesOlder: true };
  const letter = unrefusedReportOf(taskId) ?? Outbox.instance.put('UpdateScholarshipTask', request, options);
  reportNotifier.notifyListeners();
  void letter.answer.then(({ coins }) => {
    if (!reward || !isSameLearner()) return;
    void reward.isPaid?.save(true);
    const text = `恭喜完成「${reward.taskName}」任务，\n获得${coins || reward.coins}奖学金~`;
    ToastUtil.showShortCustomToast({ picture: 'coin', text });
  });
  const reply = await letter.deliver();
  if (answerOf(reply) || reward === null || !isSameLearner()) return;
  if (reward) ToastUtil.showShortToast(reply?.errTips || '奖学金稍后到账');
  // The service has refused the report: pages load the tasks again, and show this one as still to be done.
  if (reply) serviceChanges.coins.notifyListeners();
}

// A report that asks for no coins doesn't change them, so pages needn't load again.
Outbox.onTaken('UpdateScholarshipTask', ({ request }) => {
  if (!request.ignoreScholarship) serviceChanges.coins.notifyListeners();
});
