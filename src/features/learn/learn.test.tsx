import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { service } from '~/data/service';
import { serviceChanges } from '~/data/service-changes';
import { User, UserLoginType } from '~/data/user';
import type { HostMap } from '~/host/port';
import { TestClient } from '~/kit/client.testing';
import { untilStill } from '~/kit/rest.testing';
import { HomeTab, HomeTabNotifier } from '~/kit/router/home-tabs';
import { clock, delay } from '~/toolkit/clock';
import { middle, until } from '~/toolkit/touch.testing';
import { lifecycle } from '~/toolkit/window';
import { DialogManager } from '../popups/dialog-manager';
import { ExerciseTarget } from '../rewards/exercise-target';
import { learnRefreshNotifier } from '../session/learn-refresh-notifier';
import { Learn } from './learn';

let client: TestClient;
const seeText = (text: string) => until(() => client.text.includes(text));
const loadCount = () => client.countRequests('GetMyStudy');
const signIn = (userId: bigint) => User.instance.update({ isLoggedIn: true, loginType: UserLoginType.phone, userId });

/** Signs the learner out, and waits until the tab has loaded anew. */
async function signOut(): Promise<void> {
  const before = loadCount();
  await User.instance.update({ isLoggedIn: false });
  await until(() => loadCount() > before);
  await untilStill(client.box);
}

/** An answer to `GetMyStudy`. By the book's title, tests see which answer the tab shows. */
const study = (title: string, fields: object = {}) => ({
  status: 1,
  todayClockIn: 1,
  abParams: { useTargetStyle: 1 },
  vocPackage: { pack: { packageId: 7, title } },
  ...fields,
});

beforeEach(() => {
  client = new TestClient();
  client.answers = { GetMyStudy: study('四级') };
});
afterEach(() => {
  clock.set(null);
  lifecycle.value = 'resumed';
});

function show() {
  const tabs = new HomeTabNotifier();
  tabs.value = HomeTab.learn;
  return client.show(<Learn homeTabNotifier={tabs} />);
}

test.each([
  ['without a word book, the tab offers one, and tells the host that there is none (0)', 0, '添加词书', [0]],
  ['with a word book, the tab offers to study it, and tells the host that there is one (1)', 1, '开始学习', [1]],
  ['with a finished word book, the tab offers it once more, and tells the host so (2)', 2, '再学一次', [2]],
  ['if the service sends an unknown status, the tab offers a word book, and tells the host nothing', 7, '添加词书', []],
])('%s', async (_, status, text, told) => {
  client.answers = { GetMyStudy: study('四级', { status }) };
  await show();
  await seeText(text);
  expect(client.host.argumentsOf('data_center putInt').map((args) => (args as HostMap).value)).toEqual(told);
});

test('the button for a first book stays in place while the picture above it loads', async () => {
  client.answers = { GetMyStudy: { status: 0 } };
  await show();
  const button = await client.see('添加词书');
  const picture = client.box.querySelector('img');
  await until(() => picture?.naturalHeight);
  const place = middle(button);
  picture?.removeAttribute('src');
  expect(middle(button)).toEqual(place);
});

test('without a network the tab says so, and a retry loads it', async () => {
  client.host.answers['connectivity check'] = 'none';
  await show();
  await seeText('点击重试');
  expect(loadCount()).toBe(0);
  client.host.answers['connectivity check'] = 'wifi';
  await client.press('点击重试');
  await seeText('四级');
});

test('the tab repeats a failed load three times, and later failures leave its content on the screen', async () => {
  client.answers = {};
  await show();
  await seeText('点击重试');
  expect(loadCount()).toBe(4);
  client.answers = { GetMyStudy: study('四级') };
  await client.press('点击重试');
  await seeText('四级');
  client.answers = {};
  learnRefreshNotifier.notifyListeners();
  await until(() => loadCount() === 6);
  learnRefreshNotifier.notifyListeners();
  await until(() => loadCount() === 7);
  expect(client.text).toContain('四级');
});

test('the tab loads as soon as the phone’s preferences can be read', async () => {
  client.host.answers['preferences getAll'] = () => Promise.reject(new Error('not yet'));
  await show();
  await until(() => client.host.argumentsOf('preferences getAll').length > 2);
  expect(client.text).not.toContain('四级');
  client.host.answers['preferences getAll'] = {};
  await seeText('四级');
});

test('if leaving or joining a team gets no answer, the tab loads again as soon as there is a network', async () => {
  const inTeam = (teamTips: string) => study('四级', { myTeam: { teamTips } });
  client.answers = { GetMyStudy: inTeam('早起读书会') };
  await show();
  await seeText('早起读书会');
  client.answers = { GetMyStudy: inTeam('加入队伍') };
  await service.LeaveTeam();
  await seeText('加入队伍');

  client.host.answers['connectivity check'] = 'none';
  const checks = () => client.host.argumentsOf('connectivity check').length;
  const before = checks();
  await service.JoinTeam();
  await until(() => checks() > before);
  client.answers = { GetMyStudy: inTeam('早起读书会') };
  expect(client.text).toContain('加入队伍');
  client.host.answers['connectivity check'] = 'wifi';
  client.host.emit('connectivity', 'wifi');
  await seeText('早起读书会');
});

test('study data that couldn’t be loaded anew is loaded once the learner comes back', async () => {
  await show();
  await seeText('四级');
  client.answers = { GetMyStudy: study('六级') };
  client.host.answers['connectivity check'] = 'none';
  const checks = () => client.host.argumentsOf('connectivity check').length;
  const before = checks();
  learnRefreshNotifier.notifyListeners();
  await until(() => checks() > before);
  client.open(<div>a page</div>);
  await client.see('a page');
  client.host.answers['connectivity check'] = 'wifi';
  expect(loadCount()).toBe(1);
  client.navigator.pop();
  await seeText('六级');
});

test('after a review the tab loads again once, when the learner is back', async () => {
  client.answers = { GetMyStudy: study('四级'), LogVocStudy: {} };
  await show();
  await seeText('四级');
  client.open(<div>a review</div>);
  await client.see('a review');
  for (const vocId of [1n, 2n, 3n]) await service.LogVocStudy({ vocId });
  client.answers.GetMyStudy = study('六级');
  expect(loadCount()).toBe(1);
  client.navigator.pop();
  await seeText('六级');
  await untilStill(client.box);
  expect(loadCount()).toBe(2);
});

test.each([
  ['a change of book', () => service.UpdateMyPlan()],
  ['the end of a day’s words', async () => client.open(<ExerciseTarget isNewUser={false} />)],
])('after %s on another page, the tab loads anew even before the learner comes back', async (_, change) => {
  await show();
  await seeText('四级');
  client.open(<div>a page</div>);
  await client.see('a page');
  client.answers = { GetMyStudy: study('六级'), UpdateMyPlan: {}, GetDailyStudyResult: {} };
  await change();
  await seeText('六级');
});

test('popups that become due while another page covers the tab come up when that page closes', async () => {
  const tryShowDialog = vi.spyOn(DialogManager.instance, 'tryShowDialog');
  await show();
  await seeText('四级');
  client.open(<div>a page</div>);
  await client.see('a page');
  tryShowDialog.mockClear();
  client.answers = { GetMyStudy: study('六级') };
  serviceChanges.teams.notifyListeners();
  await seeText('六级');
  expect(tryShowDialog).not.toHaveBeenCalled();
  client.navigator.pop();
  await until(() => tryShowDialog.mock.calls.length);
});

test('study data that arrives after another learner’s sign-in is never shown', async () => {
  const release = client.holdAnswers();
  await show();
  await until(() => loadCount() === 1);
  await signIn(2n);
  client.answers = { GetMyStudy: study('雅思') };
  const staleTextStates = new Set<boolean>();
  const observer = new MutationObserver(() => staleTextStates.add(client.text.includes('四级')));
  observer.observe(client.box, { childList: true, subtree: true, characterData: true });
  release();
  await seeText('雅思');
  observer.disconnect();
  expect([...staleTextStates]).toEqual([false]);
});

test('if something changes during a load, the tab loads again after it', async () => {
  const release = client.holdAnswers();
  await show();
  await until(() => loadCount() === 1);
  client.answers = { GetMyStudy: study('六级') };
  serviceChanges.words.notifyListeners();
  await delay(0);
  release();
  await seeText('六级');
  expect(loadCount()).toBe(2);
});

const enoughStudy = study('四级', { todayClockIn: 0, studyDuration: 300 });

test.each([
  [10, 1],
  [0, 0],
])('after a clock-in that brings %i coins, the tab loads again', async (coins, successes) => {
  client.answers = { GetMyStudy: enoughStudy, ClockIn: { coins } };
  await show();
  await seeText('四级');
  await until(() => loadCount() === 2);
  expect(client.countRequests('ClockIn')).toBe(1);
  await until(() => client.loggedEvents('clock_in_success').length === successes);
});

test('if the load after a clock-in fails, the tab keeps its content and tries again', async () => {
  const answers = [enoughStudy];
  client.answers = {
    ClockIn: { coins: 10 },
    get GetMyStudy() {
      return answers.shift();
    },
  };
  await show();
  await until(() => loadCount() === 4);
  expect(client.text).toContain('四级');
});

test.each([
  ['is refused', { errNo: 1 }, 1],
  ['gets no answer', undefined, 3],
])('a clock-in that %s isn’t logged as a success, and the tab stays as it is', async (_, answer, requests) => {
  client.answers = { GetMyStudy: enoughStudy, ...(answer && { ClockIn: answer }) };
  await show();
  await seeText('四级');
  await until(() => client.countRequests('ClockIn') === requests);
  await untilStill(client.box);
  expect(loadCount()).toBe(1);
  expect(client.loggedEvents('clock_in_success')).toEqual([]);
});

test('a study day ends at 2 o’clock at night: whoever comes back later sees the new one', async () => {
  const comeBack = (day: number, hours: number, minutes: number) => {
    lifecycle.value = 'paused';
    clock.set(new Date(2026, 4, day, hours, minutes).getTime());
    lifecycle.value = 'resumed';
  };
  clock.set(new Date(2026, 4, 10, 8).getTime());
  await show();
  await seeText('四级');
  comeBack(11, 1, 59);
  client.answers = { GetMyStudy: study('六级') };
  comeBack(11, 2, 0);
  await seeText('六级');
  await untilStill(client.box);
  expect(loadCount()).toBe(2);
  client.open(<div>a page</div>);
  await client.see('a page');
  comeBack(12, 8, 0);
  await until(() => loadCount() === 3);
  client.navigator.pop();
  await untilStill(client.box);
  expect(loadCount()).toBe(3);
});

test('a guest is asked to sign in before the challenge and the team', async () => {
  client.answers = { GetMyStudy: study('四级', { myTeam: { schema: 'kivo://my_team' } }) };
  await show();
  await signOut();
  for (const entry of ['我的队伍', '挑战万词王']) {
    await seeText(entry);
    await client.press(entry);
    await seeText('//login');
    await client.navigator?.maybePop();
    await until(() => !client.text.includes('//login'));
  }
  expect(client.opened.map(([route]) => route)).toEqual(['//login', '//login']);
  expect(client.loggedEvents('click_button')).toEqual([]);
});

test.each([
  ['四级', study('四级'), '//my_plan'],
  ['添加词书', { status: 0 }, '//voc_package'],
  ['挑战万词王', study('四级'), '//ChallengeGameEntry'],
])('a guest who taps “%s” gets to its page after signing in', async (text, answer, route) => {
  client.answers = { GetMyStudy: answer };
  await show();
  await signOut();
  await seeText(text);
  await untilStill(client.box);
  await client.press(text);
  await seeText('//login');
  await signIn(2n);
  await untilStill(client.box);
  client.navigator?.pop(true);
  await seeText(route);
});

test('a long team name doesn’t make the review’s card narrower', async () => {
  const teamTips = '今日2人已打卡';
  const widthOfReview = async (name: string) => {
    client.answers = { GetMyStudy: study('四级', { myTeam: { teamTips: name + teamTips } }) };
    await show();
    await seeText(name + teamTips);
    return (await client.see('进阶复习')).clientWidth;
  };
  const usualWidth = await widthOfReview('');
  expect(await widthOfReview('早起读书会'.repeat(4))).toBe(usualWidth);
});
