import { create, toBinary } from '@bufbuild/protobuf';
import { expect, test } from 'vitest';
import { RespOfCheckFirstInvitationSchema, RespOfGetMyStudySchema } from '~/data/messages';
import { SpUtil } from '~/data/preferences';
import { SpKeys } from '~/data/sp-keys';
import { User, UserLoginType } from '~/data/user';
import { RecordingHost } from '~/host/host.testing';
import { clock } from '~/toolkit/clock';
import { FirstInvitationDialogData } from '../invites/first-invitation-dialog-data';
import { MessageManager } from '../push/message-manager';
import { FirstCompleteRedPacketDialogData } from '../session/first-complete-red-packet-dialog-data';
import { LearnData } from '../session/learn-data';
import { DialogInPageType } from './dialog-in-page-type';
import { homePopups, type PopupMoment } from './home-popups';

const host = RecordingHost.install();
host.answers['preferences getAll'] = {};
const preferences = await SpUtil.getInstance();
const popupNames = ['red packet', 'invitation', 'friends', 'clock-in', 'team', 'reminder', 'record', 'plan'];

async function loadStudy(fields: object) {
  const body = toBinary(RespOfGetMyStudySchema, create(RespOfGetMyStudySchema, fields));
  host.answers['wj_network send'] = () => ({ status_code: 200, headers: {}, body });
  await LearnData.instance.loadingStudyData();
}

/** A message of each type that brings a pop-up. */
const everyMessage = {
  getInviteSuccessData: () => [{ inviteNum: 1, coinNum: 50, button: '', schema: '' }],
  getGroupData: () => '新队友来了',
  getRemindData: () => ({ avatarUrl: '', content: '', reminders: [] }),
} as unknown as MessageManager;

function duePopup(change: Partial<PopupMoment>): string | undefined {
  const moment: PopupMoment = {
    pageType: DialogInPageType.tabLearn,
    isColdStart: true,
    isLogin: true,
    preferences,
    messages: MessageManager.instance,
    newUserCoin: 2000,
    disableShowExcitationToast: true,
    ...change,
  };
  return popupNames[homePopups.findIndex((popup) => popup.isDue(moment))];
}

test('of the pop-ups that may come up on a page, the most important is due first', async () => {
  await User.instance.update({ isLoggedIn: true, loginType: UserLoginType.phone, userId: 1n });
  await loadStudy({ abParams: { useTargetStyle: 1 } });
  const messages = everyMessage;
  FirstCompleteRedPacketDialogData.setNeedShow();
  expect(duePopup({ messages })).toBe('red packet');
  FirstCompleteRedPacketDialogData.needShow = false;
  expect(duePopup({ messages })).toBe('friends');
  expect(duePopup({ messages, isLogin: false })).toBeUndefined();
  expect(duePopup({ messages, pageType: DialogInPageType.tabMine })).toBe('reminder');
  expect(duePopup({ messages, pageType: DialogInPageType.myTeamPage })).toBeUndefined();
  expect(duePopup({ disableShowExcitationToast: false })).toBe('record');
});

test('the invitation pop-up is due a day after arm(), or once the clock was put back by more than a day', () => {
  FirstInvitationDialogData.invitationData = create(RespOfCheckFirstInvitationSchema, { firstInvitationDialog: 'a' });
  const start = clock.now();
  FirstInvitationDialogData.arm(preferences);
  expect(duePopup({})).toBeUndefined();
  clock.set(start + 86_500_000);
  expect(duePopup({})).toBe('invitation');
  clock.set(start - 86_500_000);
  expect(duePopup({})).toBe('invitation');
  clock.set(null);
  FirstInvitationDialogData.disarm(preferences);
  expect(duePopup({})).toBeUndefined();
});

test('a reminder from teammates is due every three minutes at most, until the learner has clocked in', async () => {
  const onMineTab = { messages: everyMessage, pageType: DialogInPageType.tabMine };
  await loadStudy({});
  void preferences.putInt(SpKeys.lastLearnRemindShowTime, clock.now() - 179_000);
  expect(duePopup(onMineTab)).toBeUndefined();
  void preferences.putInt(SpKeys.lastLearnRemindShowTime, clock.now() - 181_000);
  expect(duePopup(onMineTab)).toBe('reminder');
  void preferences.putInt(SpKeys.lastLearnRemindShowTime, clock.now() + 86_400_000);
  expect(duePopup(onMineTab)).toBe('reminder');
  await loadStudy({ todayClockIn: 1 });
  expect(duePopup(onMineTab)).toBeUndefined();
});

test('a learner without an AI book is offered one, once, after a clock-in', async () => {
  await loadStudy({ todayClockIn: 0 });
  expect(duePopup({})).toBeUndefined();
  await loadStudy({ todayClockIn: 1, vocPackage: { pack: { isSmartPack: 1 } } });
  expect(duePopup({})).toBeUndefined();
  await loadStudy({ todayClockIn: 1 });
  expect(duePopup({})).toBe('plan');
  for (const key of [SpKeys.hasMakeAIPlanBefore, SpKeys.hasShowMakeAIPlanDialog]) {
    void preferences.putBool(key, true);
    expect(duePopup({})).toBeUndefined();
    void preferences.putBool(key, false);
  }
});
