import { beforeEach, expect, onTestFinished, test, vi } from 'vitest';
import { AwardType } from '~/data/messages';
import { listenToChanges } from '~/data/service-changes.testing';
import { TestClient } from '~/kit/client.testing';
import { pageRoute } from '~/kit/router/route-builders';
import { clock } from '~/toolkit/clock';
import { middle, tap, tapHastily, until } from '~/toolkit/touch.testing';
import { ClockInManager } from '../session/clock-in-manager';
import { ExerciseCompleted } from './exercise-completed';

let client: TestClient;
const clockInWithCoins = { coins: 50, conseClockInDays: 5, teamMember: 1, titleTips: '再接再厉' };
const giftDay = {
  ...clockInWithCoins,
  teamIsFull: 1,
  clockInPath: [{ pointDays: 5, pointType: AwardType.Gift, pointCoins: 50 }],
};
const share = { title: 'Kivo', pageUrl: 'https://kivo.example' };
const isHome = () => client.navigator?.routes.length === 1;

async function open() {
  await client.show('home');
  client.navigator?.push(pageRoute(<ExerciseCompleted isNewUser={false} />));
}

beforeEach(() => {
  client = new TestClient();
});

test('a refused clock-in can be tried again, and only the accepted one is logged as a success', async () => {
  client.answers.ClockIn = { errNo: 1 };
  await open();
  await client.press('点击重试');
  await until(() => client.countRequests('ClockIn') === 2);
  client.answers.ClockIn = { clockInDays: 34, userVocPack: { dailyStudyCount: 12 } };
  await client.press('点击重试');
  await client.see('每天多学一点，必然一直领先');
  expect(client.text).toContain('今日学习12词累计学习34天');
  await until(() => client.loggedEvents('clock_in_success').length);
  expect(client.loggedEvents('clock_in_success')).toMatchObject([{ type: 'again_study' }]);
});

test('if the service sent no page to share, sharing fails and says so', async () => {
  client.answers.ClockIn = { clockInDays: 34 };
  await open();
  await client.press('分享给微信好友');
  await client.see('分享失败');
});

test.each([50, 0])(
  'if the page closes before the clock-in is answered, %i coins are left for the learn tab to show',
  async (coins) => {
    client.answers.ClockIn = { coins };
    const release = client.holdAnswers();
    await open();
    await until(() => client.countRequests('ClockIn'));
    await client.press('关闭');
    await until(isHome);
    const changes = listenToChanges();
    release();
    await until(() => changes.includes('days'));
    expect(ClockInManager.instance.getClockInfo()?.coins ?? 0).toBe(coins);
    ClockInManager.instance.clearData();
  },
);

test('closing the page after a clock-in with coins asks the learner once whether to invite friends', async () => {
  client.answers.ClockIn = clockInWithCoins;
  client.answers.GetInviteInfo = { share };
  await open();
  await client.see('奖励说明');
  await until(() => client.countRequests('GetInviteInfo'));
  await client.press('关闭');
  await client.see('你的队伍空荡荡，邀请好友一起学习赢10倍奖学金吧～');
  await client.navigator?.maybePop();
  await client.press('立即邀请');
  await client.see('邀请好友组队，最多拿10倍奖学金');
  await client.press('取消');
  await until(() => client.navigator?.routes.length === 2);
  await client.press('关闭');
  await until(isHome);
});

test('a refused invitation shows the service’s reason; the countdown for more coins follows the clock', async () => {
  const now = clock.now();
  client.answers.ClockIn = { ...clockInWithCoins, remainSeconds: 3725, teamMember: 3 };
  client.answers.GetInviteInfo = { errNo: 5, errTips: '活动还没有开始', share };
  await open();
  await client.press('邀请好友，可翻10倍');
  await client.see('活动还没有开始');
  expect(client.text).toMatch(/还有1时2分\d+秒/);
  clock.set(now + 3_600_000);
  await until(() => /还有0时[12]分\d+秒/.test(client.text));
  clock.set(null);
});

test('a gift opens by itself, and a double tap closes only the gift', async () => {
  client.answers.ClockIn = { ...giftDay, coinTimes: 3 };
  await open();
  await client.see('神秘礼盒');
  const button = await client.see('我收下啦');
  await until(() => client.find('神秘礼盒') === null);
  expect(client.text).toContain('获得150已翻3倍我收下啦');
  const place = middle(button);
  await tap(...place);
  await tapHastily(...place);
  await until(() => client.find('我收下啦') === null);
  expect(client.navigator?.routes.length).toBe(2);
});

test('a gift that the back key closes as soon as it opens doesn’t open again', async () => {
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
  onTestFinished(() => void vi.useRealTimers());
  client.answers.ClockIn = giftDay;
  await open();
  await client.see('神秘礼盒');
  await vi.advanceTimersByTimeAsync(2500);
  await client.see('我收下啦');
  await client.navigator?.maybePop();
  await client.seeNoMore('我收下啦');
  await vi.advanceTimersByTimeAsync(2500);
  expect(client.navigator?.routes).toHaveLength(2);
});
