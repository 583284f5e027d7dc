import { create } from '@bufbuild/protobuf';
import type { ReactNode } from 'react';
import { beforeEach, expect, test } from 'vitest';
import { RespOfClockInSchema } from '~/data/messages';
import { TestClient } from '~/kit/client.testing';
import { showDialog } from '~/kit/dialogs/show-dialog';
import type { Navigator } from '~/toolkit/navigation/navigator';
import { middle, tap, until } from '~/toolkit/touch.testing';
import { FirstInvitationDialog } from '../invites/first-invitation-dialog';
import { InviteSuccessDialog } from '../invites/invite-success-dialog';
import { ClockInSuccessDialog } from './clock-in-success-dialog';
import { MakeAIPlanDialog } from './make-ai-plan-dialog';

let client: TestClient;
let isClosed: boolean;
const navigator = () => client.navigator as Navigator;
const routeCount = () => navigator().routes.length;
const press = (label: string) => client.press(() => client.box.querySelector(`[aria-label=${label}]`));

async function open(popup: ReactNode): Promise<void> {
  void showDialog(navigator(), { builder: () => popup }).then(() => {
    isClosed = true;
  });
  await until(() => client.box.querySelector('[role=dialog] [role=button]'));
}

beforeEach(async () => {
  client = new TestClient();
  isClosed = false;
  await client.show('home');
});

const friends = (inviteNum: number, schema: string) => ({
  inviteNum,
  coinNum: inviteNum * 50,
  button: `看看${inviteNum}`,
  schema,
});

test('the card of new friends adds up the friends of all messages, and its button opens their last link', async () => {
  await open(<InviteSuccessDialog data={[friends(1, '//invite_friends'), friends(2, '')]} />);
  expect(client.text).toContain('你已成功邀请了 3 个好友');
  expect(client.text).toContain('获得奖学金150');
  await client.press('看看2');
  await until(() => client.opened.length);
  expect(client.opened[0]?.[0]).toBe('//invite_friends');
  expect(isClosed).toBe(false);
});

test('without a link, the button on the card of new friends closes it', async () => {
  await open(<InviteSuccessDialog data={[friends(1, '')]} />);
  await client.press('看看1');
  await until(() => isClosed);
  expect(client.opened).toEqual([]);
});

test('a tap on the invitation picture closes it and opens its link, or does nothing if it has no link', async () => {
  await open(<FirstInvitationDialog url="" schema="" />);
  await press('邀请好友');
  expect([isClosed, routeCount()]).toEqual([false, 2]);
  await press('关闭');
  await until(() => isClosed && !client.box.querySelector('[role=dialog]'));

  isClosed = false;
  await open(<FirstInvitationDialog url="" schema="//invite_friends" />);
  await press('邀请好友');
  await until(() => isClosed);
  expect(client.opened).toEqual([
    [
      '//invite_friends',
      expect.objectContaining({
        log_enter_from: 'popup',
        log_content: 'invite_friends',
        enable_intercept_back_press: false,
      }),
    ],
  ]);
  expect(routeCount()).toBe(2);
});

test('the clock-in card stays open after the learner has shared it', async () => {
  const share = { title: '第7天', description: '一起学', thumbUrl: 'thumb', pageUrl: 'page' };
  await open(<ClockInSuccessDialog data={create(RespOfClockInSchema, { conseClockInDays: 7, share })} />);
  await press('分享到微信朋友圈');
  await until(() => client.find('分享成功'));
  await press('分享给微信好友');
  await until(() => client.loggedEvents('share_to_platform').length === 2);
  expect(client.loggedEvents('share_to_platform')).toEqual([
    { content_type: 'daily_mission', platform: 'moment' },
    { content_type: 'daily_mission', platform: 'wechat' },
  ]);
  expect(isClosed).toBe(false);
});

test('the offer of an AI book closes only by its buttons, and the introduction takes its place', async () => {
  void MakeAIPlanDialog.showDialog(navigator());
  await until(() => client.find('定制专属AI单词书'));
  await tap(10, 10);
  await tap(...middle(client.find('AI智能单词书，越学越懂你')));
  expect(routeCount()).toBe(2);
  await client.press('定制专属AI单词书');
  await until(() => client.opened.length);
  expect(client.opened).toEqual([['//ai_book_intro', expect.objectContaining({ log_enter_from: 'make_ai_book' })]]);
  await until(() => client.find('//ai_book_intro'));
  expect(routeCount()).toBe(2);
  expect(client.loggedEvents('notice_popup_show')).toEqual([{ content: 'make_ai_book' }]);
});
