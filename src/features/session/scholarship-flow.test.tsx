import { beforeEach, expect, test } from 'vitest';
import { User } from '~/data/user';
import { TestClient } from '~/kit/client.testing';
import { showDialog } from '~/kit/dialogs/show-dialog';
import { until } from '~/toolkit/touch.testing';
import { FirstCompleteRedPacketDialog } from '../popups/first-complete-red-packet-dialog';

let client: TestClient;

beforeEach(async () => {
  client = new TestClient();
  client.answers = {
    BindInviteRelation: {},
    GetMyStudy: { studyDuration: 300, abParams: { useTargetStyle: 1 } },
    ClockIn: { coins: 2000 },
  };
  await client.show('home learn');
  if (!client.navigator) throw new Error('The test has no pages');
  void showDialog(client.navigator, { builder: () => <FirstCompleteRedPacketDialog coin={2000} /> });
  await until(() => client.find('立即领取'));
});

test('claiming the red packet clocks in once, with a loading sign, and opens the scholarship tab', async () => {
  User.instance.inviteCode = 'KIVO';
  const release = client.holdAnswers();
  await client.press('立即领取');
  await client.press('立即领取');
  await client.see('加载中');
  release();
  await until(() => client.find('home scholarship'));
  expect(client.countRequests('BindInviteRelation')).toBe(1);
  expect(client.countRequests('ClockIn')).toBe(1);
  await until(() => client.loggedEvents('clock_in_success').length);
  expect(client.loggedEvents('clock_in_success')).toEqual([expect.objectContaining({ type: 'user_landing' })]);
  await until(() => !client.find('立即领取'));
});

test('claiming the red packet opens the scholarship tab even if the clock-in fails', async () => {
  client.answers = {};
  await client.press('立即领取');
  await until(() => client.find('home scholarship'));
  expect(client.loggedEvents('clock_in_success')).toEqual([]);
});

test('if a link opens a page during the claim, the scholarship tab opens once that page is closed', async () => {
  const release = client.holdAnswers();
  await client.press('立即领取');
  await client.see('加载中');
  client.open(<p>invitation</p>);
  release();
  await client.seeNoMore('加载中');
  client.navigator.pop();
  await client.see('home scholarship');
});

test('the red packet stays open if the learner claims it without a network, or then doesn’t sign in', async () => {
  client.host.answers['connectivity check'] = 'none';
  await client.press('立即领取');
  await until(() => client.find('网络异常，请检查网络设置'));
  expect(client.loggedEvents('click_button')).toEqual([]);

  client.host.answers['connectivity check'] = 'wifi';
  await User.instance.update({ isLoggedIn: false });
  await client.press('立即领取');
  await until(() => client.opened.length);
  expect(client.opened).toEqual([['//login', expect.objectContaining({ log_enter_from: 'gold_icon_popup' })]]);
  client.navigator?.currentRoute?.close(false);
  await until(() => client.navigator?.routes.length === 2);
  expect(client.find('立即领取')).not.toBeNull();
  expect(client.countRequests('ClockIn')).toBe(0);
});
