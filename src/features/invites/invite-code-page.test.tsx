import { beforeEach, expect, test } from 'vitest';
import { userEvent } from 'vitest/browser';
import { serviceChanges } from '~/data/service-changes';
import { SmartBundle } from '~/toolkit/router/smart-bundle';
import { until } from '~/toolkit/touch.testing';
import { DeskClient } from '~desk/client.testing';
import { InviteCodePage } from './invite-code-page';

let client: DeskClient;

beforeEach(async () => {
  client = await DeskClient.start();
});

test("a friend's code is accepted once, and brings coins and a place in the friend's team", async () => {
  await client.desk.setScenario('no team');
  client.open(<InviteCodePage bundle={new SmartBundle({ invite_code: '12' })} />);
  await client.press('提交');
  await client.see('邀请码不存在，请检查后重新输入');
  client.navigator.pop();
  client.open(<InviteCodePage bundle={new SmartBundle({ invite_code: 'KIVO88' })} />);
  await client.press('提交');
  await client.see('提交成功');
  await client.press('加入');
  await client.see('已加入');
  expect((await client.desk.coinTotals()).balance).toBe(7000);
  client.navigator.pop();
  await client.see('发送给好友，获得邀请奖励');
  expect(client.find('填写好友邀请码')).toBeNull();
});

test("a friend's code that the service has accepted counts even if its answer is lost", async () => {
  client.open(<InviteCodePage bundle={new SmartBundle({ invite_code: 'KIVO88' })} />);
  await client.desk.setScenario('BindInvitationByCode', [{ $sample: true, $status: 500 }]);
  await client.press('提交');
  await client.see('提交成功');
  await client.see('发送给好友，获得邀请奖励');
  expect((await client.desk.coinTotals()).balance).toBe(7000);
});

test.each([
  ['the same code counts as submitted', 'KIVO88', '提交成功'],
  ['another code is refused', 'KIVO99', '你已经填写过邀请码了'],
])('after a code was accepted but the answer lost, %s, and the field disappears', async (_, code, message) => {
  client.open(<InviteCodePage bundle={new SmartBundle({ invite_code: 'KIVO88' })} />);
  await client.see('提交');
  await client.desk.setScenario('BindInvitationByCode', [{ $sample: true, $status: 500 }]);
  await client.desk.setScenario('GetMyInviteInfo', [{ $status: 500 }, { $status: 500 }]);
  await client.press('提交');
  await client.see('请稍后重试');
  await userEvent.fill(client.box.querySelector('input') as Element, code);
  await client.press('提交');
  await client.see(message);
  await client.seeNoMore('填写好友邀请码');
});

test('an invite code can be submitted even if the host never tells how sharing has ended', async () => {
  await client.desk.setScenario('GetMyInviteInfo', { $sample: true, share: null, shareBackup: 'KIVO88' });
  client.desk.presetAnswer('share', 'do_share', () => new Promise(() => {}));
  client.open(<InviteCodePage bundle={new SmartBundle({ invite_code: 'KIVO88' })} />);
  await client.press('我的邀请码');
  await client.press('复制邀请码并邀请好友');
  await until(() => client.desk.calls.some(({ method }) => method === 'do_share'));
  await client.press('填写好友邀请码');
  await client.press('提交');
  await client.see('提交成功');
});

test('a friend who joins while the learner types a code is counted, and what was typed stays', async () => {
  client.open(<InviteCodePage bundle={new SmartBundle({})} />);
  await client.press('我的邀请码');
  const friendCount = async () => Number(/我已成功邀请 (\d+) 人/.exec(client.text)?.[1]);
  const countBefore = await until(friendCount);
  await client.press('填写好友邀请码');
  const field = () => client.box.querySelector('input') as HTMLInputElement;
  await userEvent.fill(field(), 'KIVO8');
  await client.desk.setScenario('a friend has come');
  serviceChanges.friends.notifyListeners();
  await until(async () => (await friendCount()) === countBefore + 1);
  expect(field().value).toBe('KIVO8');
  expect(document.activeElement).toBe(field());
  expect(client.countRequests('GetMyInviteInfo')).toBe(2);
});

test('coins that the service leaves out are shown as 0', async () => {
  await client.desk.setScenario('GetMyInviteInfo', { myInviteCode: 'KIVO12', invitePeople: [{ nickName: '小满' }] });
  client.open(<InviteCodePage bundle={new SmartBundle({})} />);
  await client.see('累计获得0');
});
