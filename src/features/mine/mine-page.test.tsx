import { beforeEach, expect, onTestFinished, test, vi } from 'vitest';
import { NewWordUtil } from '~/data/new-word-util';
import { User, UserLoginType } from '~/data/user';
import { TestClient } from '~/kit/client.testing';
import { untilStill } from '~/kit/rest.testing';
import { HomeTab, HomeTabNotifier } from '~/kit/router/home-tabs';
import { until } from '~/toolkit/touch.testing';
import { MessageManager, MessageType } from '../push/message-manager';
import { LandingChecker } from '../session/landing-checker';
import { MinePage } from './mine-page';

let client: TestClient;
let tab: HomeTabNotifier;

beforeEach(() => {
  client = new TestClient();
  client.answers.GetMine = { totalClockIn: 36, totalVocs: 820 };
  client.host.answers['version getVersion'] = '1.2.0';
  tab = new HomeTabNotifier();
  tab.value = HomeTab.mine;
});

const show = async () => {
  await client.show(<MinePage homeTabNotifier={tab} />);
  await client.see('当前版本：V1.2.0');
};

test('the learner’s figures stay after a quick return or a failed load, and never show to anybody else', async () => {
  await show();
  await client.see('820');
  tab.value = HomeTab.learn;
  tab.value = HomeTab.mine;
  await untilStill(client.box);
  expect(client.countRequests('GetMine')).toBe(1);
  client.answers.GetMine = null;
  await User.instance.update({ isLoggedIn: false });
  await until(() => client.text.includes('登录后奖学金天天领哦～'));
  expect(client.text).not.toContain('820');
  await client.signIn(2n);
  await until(() => client.countRequests('GetMine') === 2);
  expect(client.text).not.toContain('820');
  await client.signIn(1n);
  await client.see('820');
});

test('after a visit to the new-words book, the count of learned words is up to date', async () => {
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
  onTestFinished(() => void vi.useRealTimers());
  await client.show(<MinePage homeTabNotifier={tab} />);
  await vi.waitFor(() => expect(client.text).toContain('820'));
  vi.advanceTimersByTime(5000);
  vi.useRealTimers();
  await client.press('生词本');
  await client.see('//vocabulary_book');
  client.answers.GetMine = { totalClockIn: 36, totalVocs: 821 };
  client.navigator?.pop();
  await client.see('821');
});

test('if the stored profile can’t be read, the learner is shown as a guest', async () => {
  client.host.answers['preferences getAll'] = { user_info: '{"isLog' };
  client.signIn = async () => {
    User.instance.isLoggedIn = null;
  };
  await show();
  await until(() => client.text.includes('登录后奖学金天天领哦～'));
});

test('a tap on the version tells that there is no update, or that looking for one failed', async () => {
  client.host.answers['version hasNewVersion'] = true;
  client.host.answers['version update'] = new Error('no answer');
  await show();
  await client.see('NEW');
  await client.press('当前版本：V1.2.0');
  await client.see('请稍后重试');
  expect(client.find('NEW')).not.toBeNull();
  client.host.answers['version update'] = false;
  await client.press('当前版本：V1.2.0');
  await client.see('当前已经是最新版本');
  await until(() => !client.find('NEW'));
});

test('a guest who opens the invite code or the feedback page is first asked to sign in', async () => {
  await show();
  await User.instance.update({ isLoggedIn: false });
  for (const [row, enterFrom] of [
    ['邀请码', 'home_page'],
    ['意见反馈', 'home_page'],
  ] as const) {
    await client.press(row);
    await client.see('//login');
    expect(client.opened.at(-1)).toMatchObject(['//login', { log_enter_from: enterFrom }]);
    client.navigator?.pop();
    await until(() => !client.find('//login'));
  }
  await User.instance.update({ isLoggedIn: true, loginType: UserLoginType.phone, userId: 1n });
  await client.press('邀请码');
  await client.see('//invite_code');
});

test('a newly invited friend and new words show at once, without another request', async () => {
  await show();
  const message = { userId: 1n, messageId: 1n, sendTime: null, expireTime: null, status: 0 };
  const messageType = MessageType.InviteSuccessPopup;
  await MessageManager.instance.onMessageArrive({ ...message, messageType, payload: '{"invite_num":1}' });
  await client.see('有新邀请成功的好友');
  client.host.platform = 'ios';
  await NewWordUtil.updateNewWordCount(2);
  await client.see('新加生词2个');
  await LandingChecker.updateClockInOnThisDevice();
  await client.signOut();
  await client.see('登录后可保存学习进度');
  expect(client.countRequests('GetMine')).toBe(1);
});
