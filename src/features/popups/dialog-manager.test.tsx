import { create, toBinary } from '@bufbuild/protobuf';
import { afterAll, beforeEach, expect, test } from 'vitest';
import { RespOfCheckFirstInvitationSchema, RespOfClockInSchema, RespOfGetMyStudySchema } from '~/data/messages';
import { SpUtil } from '~/data/preferences';
import { SpKeys } from '~/data/sp-keys';
import { User, UserLoginType } from '~/data/user';
import { RecordingHost } from '~/host/host.testing';
import type { HostMap } from '~/host/port';
import { rootNavigator } from '~/kit/router/root-navigator';
import { clock, delay } from '~/toolkit/clock';
import { Navigator } from '~/toolkit/navigation/navigator';
import { BackGestureCustomerPageRoute } from '~/toolkit/navigation/page-route';
import { show, press as touch, until } from '~/toolkit/touch.testing';
import { Databases } from '~desk/host/databases/databases';
import { FirstInvitationDialogData } from '../invites/first-invitation-dialog-data';
import { MessageManager, MessageType } from '../push/message-manager';
import { ClockInManager } from '../session/clock-in-manager';
import { FirstCompleteRedPacketDialogData } from '../session/first-complete-red-packet-dialog-data';
import { DialogInPageType } from './dialog-in-page-type';
import { DialogManager } from './dialog-manager';

const files = new Databases(`test-${crypto.randomUUID()}`);
const host = RecordingHost.install();
host.answers['preferences getAll'] = {};
host.openDatabase = (name) => files.open(name);
afterAll(() => files.erase());

const { tabLearn, unknownPage } = DialogInPageType;
const manager = DialogManager.instance;
const preferences = await SpUtil.getInstance();

const home = () => new BackGestureCustomerPageRoute({ builder: () => 'home' });
const signIn = (userId: bigint) => User.instance.update({ isLoggedIn: true, loginType: UserLoginType.phone, userId });

const popupText = () => document.querySelector('[role=dialog]')?.textContent ?? null;
const expectPopup = (text: RegExp | string) => expect.poll(popupText).toMatch(text);
const expectNoPopup = async () => {
  await delay(1500);
  expect(popupText()).toBeNull();
};
const press = async (button: string) => {
  await touch(() => document.querySelector(`[role=dialog] ${button}`));
  await until(() => popupText() === null);
};
const closeButton = '[aria-label=关闭]';

function arriveAt(page: DialogInPageType) {
  manager.setCurrentPageType(unknownPage);
  manager.setCurrentPageType(page);
}

let lastId = 0n;
async function receiveMessage(messageType: MessageType, payload: object) {
  await MessageManager.instance.onMessageArrive({
    userId: 1n,
    messageId: ++lastId,
    messageType,
    payload: JSON.stringify(payload),
    sendTime: Number(lastId),
    expireTime: clock.now() + 60_000,
    status: 0,
  });
}
const receiveInviteSuccess = () =>
  receiveMessage(MessageType.InviteSuccessPopup, { invite_num: 1, coin_num: 50, button: '好的' });
const inviteText = /成功邀请了 1 个好友.*奖学金50/;

beforeEach(async () => {
  await signIn(1n);
  show(<Navigator ref={rootNavigator} initialRoute={home} />);
});

test('of two pop-ups that are due one comes up, and the other waits for its turn', async () => {
  await receiveMessage(MessageType.TeamPopup, { content: '新队友来了' });
  await receiveInviteSuccess();
  arriveAt(tabLearn);
  await expectPopup(inviteText);
  arriveAt(tabLearn);
  await press(closeButton);
  await expectNoPopup();
  arriveAt(tabLearn);
  await expectPopup('新队友来了');
  await press('[role=button]');
  expect(MessageManager.instance.getGroupData()).toBeNull();
});

test('if the stored messages can’t be read, other pop-ups still come up', async () => {
  const { openDatabase } = host;
  host.openDatabase = () => {
    throw new Error('The file is broken');
  };
  MessageManager.instance.clear();
  FirstCompleteRedPacketDialogData.needShow = true;
  arriveAt(tabLearn);
  await expectPopup('恭喜你完成了今日学习');
  await press(closeButton);
  expect(FirstCompleteRedPacketDialogData.needShow).toBe(false);
  host.openDatabase = openDatabase;
});

test('after a pop-up was closed together with all pages, the next one still comes up', async () => {
  await receiveInviteSuccess();
  arriveAt(tabLearn);
  await expectPopup(inviteText);
  void rootNavigator.current?.pushAndRemoveUntil(home(), () => false);
  await until(() => popupText() === null);
  await receiveInviteSuccess();
  arriveAt(tabLearn);
  await expectPopup(inviteText);
  await press(closeButton);
});

test('if the learner leaves the home page before a due pop-up has opened, it still comes up later', async () => {
  void preferences.putInt(SpKeys.canShowInvitationDialogTime, clock.now() - 1);
  FirstInvitationDialogData.invitationData = create(RespOfCheckFirstInvitationSchema, { firstInvitationDialog: 'a' });
  manager.setColdStart();
  arriveAt(tabLearn);
  await delay(100);
  manager.setCurrentPageType(unknownPage);
  await expectNoPopup();
  arriveAt(tabLearn);
  await expectPopup('');
  await press(closeButton);
  expect(preferences.getInt(SpKeys.canShowInvitationDialogTime, 0)).toBe(-1);
});

test('another sign-in closes the clock-in card, and the new learner’s own still comes up', async () => {
  const study = create(RespOfGetMyStudySchema, { abParams: { useTargetStyle: 1 } });
  const clockIn = create(RespOfClockInSchema, { coins: 20, conseClockInDays: 7 });
  host.answers['wj_network send'] = (request) => ({
    status_code: 200,
    headers: {},
    body: String((request as HostMap).url).includes('clock_in')
      ? toBinary(RespOfClockInSchema, clockIn)
      : toBinary(RespOfGetMyStudySchema, study),
  });
  for (const learner of [2n, 1n]) {
    await signIn(learner);
    await ClockInManager.instance.clockInTime(false, 300);
  }
  arriveAt(tabLearn);
  await expectPopup('连续学习7天');
  await signIn(2n);
  await until(() => popupText() === null);
  arriveAt(tabLearn);
  await expectPopup('连续学习7天');
  await press(closeButton);
  expect(ClockInManager.instance.getClockInfo()).toBeNull();
});
