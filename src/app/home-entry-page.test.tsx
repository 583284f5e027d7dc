import { beforeEach, expect, onTestFinished, test, vi } from 'vitest';
import { SpUtil } from '~/data/preferences';
import { SpKeys } from '~/data/sp-keys';
import { RecordingHost } from '~/host/host.testing';
import '~/kit/theme.css';
import { pageRoute } from '~/kit/router/route-builders';
import { Navigator } from '~/toolkit/navigation/navigator';
import { setTargetPlatform } from '~/toolkit/platform';
import { middle, show, tap, until } from '~/toolkit/touch.testing';
import { HomeEntryPage } from './home-entry-page';
import { homeTabs } from './home-tabs';

for (const tab of homeTabs) {
  tab.build = () => tab.name;
  tab.prepare = undefined;
}
const host = RecordingHost.install();
host.answers['preferences getAll'] = { hasClockInOnThisDeviceBefore: true };
const preferences = await SpUtil.getInstance();

let navigator: Navigator;
let box: HTMLElement;

const find = (text: string) => [...box.querySelectorAll('*')].findLast(({ textContent }) => textContent === text);
const press = async (text: string) => {
  await until(() => find(text) && navigator.currentRoute?.animation.status === 'completed');
  await tap(...middle(find(text) ?? null));
  await until(() => !find(text));
};
const countCalls = (call: string) => host.argumentsOf(call).length;

function start(platform: 'android' | 'ios', permission: number | Error) {
  setTargetPlatform(platform);
  host.answers['notification hasPermission'] = permission;
  box = show(
    <Navigator
      ref={(widget) => {
        if (widget) navigator = widget;
      }}
      initialRoute={() => pageRoute(<HomeEntryPage tab="mine" />)}
    />,
  );
}

const arriveHome = () => until(() => box.querySelectorAll('[role=tab]')[3]?.ariaSelected === 'true');

beforeEach(async () => {
  await preferences.putString(SpKeys.userLandingData, '');
  host.calls.length = 0;
  host.answers['version getVersion'] = '1.0';
  await preferences.putBool(SpKeys.firstStartDialog, true);
  await preferences.putString(SpKeys.notificationDenied, '');
});

test('on iOS, the notice about personal data comes before the home page at the first start only', async () => {
  await preferences.putBool(SpKeys.firstStartDialog, false);
  start('ios', 1);
  await until(() => find('个人信息保护指引'));
  expect(preferences.getBool(SpKeys.firstStartDialog, false)).toBe(true);
  expect(box.querySelector('[role=tab]')).toBeNull();
  await press('我知道了');
  await arriveHome();
  start('ios', 1);
  await arriveHome();
  expect(find('个人信息保护指引')).toBeUndefined();
});

test('on Android, a learner who refuses notifications is asked again only by the next version', async () => {
  const question = '知岚背单词想给你推送消息';
  start('android', 0);
  await arriveHome();
  await until(() => find(question));
  await navigator.maybePop();
  expect(find(question)).toBeDefined();
  await press('不允许');
  await until(() => preferences.getString(SpKeys.notificationDenied) === '1.0');

  start('android', 0);
  await arriveHome();
  expect(navigator.routes).toHaveLength(1);

  host.answers['version getVersion'] = '1.1';
  start('android', -1);
  await press('好');
  await until(() => countCalls('notification openNotificationSetting') === 1);
});

test.each([
  ['on iOS, the system asks for notifications if the learner hasn’t decided yet', -1, 1],
  ['on iOS, the system doesn’t ask for notifications again once the learner has refused them', 0, 0],
])('%s', async (_, permission, prompts) => {
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
  onTestFinished(() => void vi.useRealTimers());
  start('ios', permission);
  await arriveHome();
  await until(() => countCalls('version getVersion'));
  expect(navigator.routes).toHaveLength(1);
  expect(countCalls('notification requestPermission')).toBe(0);
  await vi.advanceTimersByTimeAsync(2000);
  expect(countCalls('notification requestPermission')).toBe(prompts);
});

test('the home page opens even if the permission for notifications can’t be read', async () => {
  vi.spyOn(console, 'error').mockImplementation(() => {});
  start('android', new Error('no answer'));
  await arriveHome();
  expect(countCalls('alog alog_error')).toBe(1);
});

test('a newcomer gets the welcome even if the iPhone never says whether it was shown before', async () => {
  vi.spyOn(console, 'error').mockImplementation(() => {});
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
  onTestFinished(() => void vi.useRealTimers());
  await preferences.putBool(SpKeys.hasClockInOnThisDeviceBefore, false);
  onTestFinished(() => void preferences.putBool(SpKeys.hasClockInOnThisDeviceBefore, true));
  host.answers['data_center getStringExternal'] = () => new Promise(() => {});
  start('ios', 1);
  await until(() => countCalls('data_center getStringExternal'));
  await vi.advanceTimersByTimeAsync(5000);
  await until(() => countCalls('vantel.io/videoPlayer create'));
});

test('a newcomer isn’t asked about notifications before the welcome', async () => {
  const landing = { showWelcome: true, stage: 99, plan: {} };
  await preferences.putString(SpKeys.userLandingData, JSON.stringify(landing));
  start('android', 0);
  await until(() => host.argumentsOf('vantel.io/videoPlayer create').length);
  expect(box.querySelector('[role=tab]')).toBeNull();
  expect(countCalls('notification hasPermission')).toBe(0);
});
