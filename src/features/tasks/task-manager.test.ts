import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { Outbox } from '~/data/outbox';
import { SpUtil } from '~/data/preferences';
import { Refusal } from '~/data/reply';
import { TestService } from '~/data/service.testing';
import { listenToChanges } from '~/data/service-changes.testing';
import { SpKeys } from '~/data/sp-keys';
import { ToastUtil } from '~/kit/toasts/toast-util';
import { clock } from '~/toolkit/clock';
import { purse } from './purse';
import { TaskManager } from './task-manager';

let learner = 900n;
let service: TestService;
let changes: string[];
const toasts: string[] = [];

const reportedTaskIds = () => service.requests('UpdateScholarshipTask').map(({ taskId }) => taskId);

beforeEach(async () => {
  service = new TestService();
  service.answers.UpdateScholarshipTask = {};
  toasts.length = 0;
  const noteToast = (text: string) => toasts.push(text) as never;
  vi.spyOn(ToastUtil, 'showShortToast').mockImplementation((text) => noteToast(text));
  vi.spyOn(ToastUtil, 'showShortCustomToast').mockImplementation(({ text }) => noteToast(text));
  await service.signIn(++learner);
  changes = listenToChanges();
});
afterEach(() => clock.set(null));

test('exploring a page is paid after ten seconds, but not if the learner leaves it before', async () => {
  vi.useFakeTimers();
  TaskManager.startDiscovery(8);
  TaskManager.startExploreAboutVorel(9);
  await vi.advanceTimersByTimeAsync(9000);
  TaskManager.cancelExploreAboutVorel();
  await vi.advanceTimersByTimeAsync(1000);
  vi.useRealTimers();
  await expect.poll(() => toasts).toEqual(['恭喜完成「探索发现页」任务，\n获得50奖学金~']);
  expect(reportedTaskIds()).toEqual([8]);
  expect(changes).toEqual(['coins']);
});

const isDone = () => {
  const task = { taskId: 7, taskStatus: 0 };
  TaskManager.markReported([task as never]);
  return task.taskStatus === 1;
};

test('a task whose report gets no answer counts as done, and is paid when the report arrives later', async () => {
  service.answers.UpdateScholarshipTask = null;
  TaskManager.startMoreVocPackage(7);
  await TaskManager.reportMoreVocPackage();
  await TaskManager.reportMoreVocPackage();
  expect([toasts.splice(0), isDone(), changes]).toEqual([['奖学金稍后到账'], true, []]);
  service.answers.UpdateScholarshipTask = { coins: 60 };
  await Outbox.instance.settle();
  await Outbox.instance.settle();
  await expect.poll(() => toasts).toEqual(['恭喜完成「添加更多词书」任务，\n获得60奖学金~']);
  expect(reportedTaskIds()).toEqual([7, 7]);
});

test('a task whose report was refused can be done again right away, but is paid only once', async () => {
  service.answers.UpdateScholarshipTask = { errNo: 5, errTips: '稍后再来' };
  for (let count = 1; count <= 2; count++) {
    TaskManager.startMoreVocPackage(7);
    await TaskManager.reportMoreVocPackage();
    await Outbox.instance.settle();
    expect([toasts.splice(0), isDone(), reportedTaskIds().length]).toEqual([['稍后再来'], false, count]);
    // The wallet loads again, since it may have shown the task as done.
    expect(changes.splice(0)).toEqual(['coins']);
  }
  service.answers.UpdateScholarshipTask = { coins: 60 };
  clock.set(clock.now() + 60_000);
  await Outbox.instance.settle();
  await expect.poll(() => toasts).toEqual(['恭喜完成「添加更多词书」任务，\n获得60奖学金~']);
  expect(reportedTaskIds()).toEqual([7, 7, 7]);
});

test('allowing notifications brings coins only if the learner has begun the task for it before', async () => {
  await TaskManager.reportPushAllowed(5);
  expect([toasts, changes]).toEqual([[], []]);
  // As if the client had ended while this learner was in the phone's settings.
  await (await SpUtil.getInstance()).putBool(`${SpKeys.isOpenPushStarted}${++learner}`, true);
  await service.signIn(learner);
  await TaskManager.reportPushAllowed(5);
  expect(toasts).toEqual(['恭喜完成「打开推送通知」任务，\n获得100奖学金~']);
  expect(service.requests('UpdateScholarshipTask')).toMatchObject([
    { taskId: 5, ignoreScholarship: 1 },
    { taskId: 5, ignoreScholarship: 0 },
  ]);
});

test('a refused report that claims a task’s coins still claims them when it is sent again', async () => {
  service.answers.UpdateScholarshipTask = { errNo: 5 };
  TaskManager.startOpenPush(5);
  await TaskManager.reportOpenPush();
  await TaskManager.reportPushAllowed(5);
  expect(reportedTaskIds()).toEqual([5]);
  service.answers.UpdateScholarshipTask = {};
  clock.set(clock.now() + 60_000);
  await Outbox.instance.settle();
  await expect
    .poll(() => service.requests('UpdateScholarshipTask'))
    .toMatchObject([{ ignoreScholarship: 0 }, { ignoreScholarship: 0 }]);
});

test('a learner’s tasks, reports and coins don’t pass to the next learner', async () => {
  service.answers.UpdateScholarshipTask = null;
  TaskManager.startUpdateUserProfile(6);
  TaskManager.startMoreVocPackage(7);
  await TaskManager.reportMoreVocPackage();
  await purse.updateFrom(Promise.resolve({ errNo: 0 }), () => 5000);
  const lateUpdate = purse.updateFrom(Promise.resolve({ errNo: 0 }), () => 4000);
  service.answers.UpdateScholarshipTask = {};
  await service.signIn(++learner);
  await lateUpdate;
  expect(purse.coins).toBeNull();
  expect(TaskManager.updateUserProfileStarted).toBe(false);
  await TaskManager.reportUpdateUserProfile();
  await Outbox.instance.settle();
  expect(reportedTaskIds()).toEqual([7]);
  await service.signIn(learner - 1n);
  await Outbox.instance.settle();
  expect(reportedTaskIds()).toEqual([7, 7]);
});

test('the balance of coins comes from the last request, even if an earlier one is answered after it', async () => {
  let answer = (_: object) => {};
  const slowUpdate = purse.updateFrom(new Promise<object>((resolve) => (answer = resolve)), () => 100);
  await purse.updateFrom(Promise.resolve({}), () => 70);
  answer({});
  await slowUpdate;
  await purse.updateFrom(Promise.resolve(new Refusal(5, '')), () => 0);
  expect(purse.coins).toBe(70);
  expect([purse.canPay(70n), purse.canPay(71)]).toEqual([true, false]);
});
