import { afterAll, beforeEach, expect, onTestFinished, test, vi } from 'vitest';
import { MessageDB } from '~/data/message-db';
import { listenToChanges } from '~/data/service-changes.testing';
import { User, UserLoginType } from '~/data/user';
import { RecordingHost } from '~/host/host.testing';
import { clock } from '~/toolkit/clock';
import { Databases } from '~desk/host/databases/databases';
import { MessageManager, MessageType } from './message-manager';

const files = new Databases(`test-${crypto.randomUUID()}`);
const host = RecordingHost.install();
host.answers['preferences getAll'] = {};
host.openDatabase = (name) => files.open(name);
afterAll(() => files.erase());

const ann = 9007199254740993n;
const bob = ann + 1n;
const signIn = (userId: bigint) => User.instance.update({ isLoggedIn: true, loginType: UserLoginType.phone, userId });

let manager: MessageManager;
let lastId = 9007199254740993n;

/** Has a message arrive that was sent later than those before it, and gives its id. */
async function receive(messageType: MessageType, payload: object | string, change = {}): Promise<bigint> {
  const messageId = ++lastId;
  await manager.onMessageArrive({
    userId: ann,
    messageId,
    messageType,
    payload: typeof payload === 'string' ? payload : JSON.stringify(payload),
    sendTime: Number(messageId - ann),
    expireTime: clock.now() + 60_000,
    status: 0,
    ...change,
  });
  return messageId;
}

/** Has the manager begin anew, as after a restart of the client, with only what the phone keeps. */
async function restart(): Promise<void> {
  manager.reload();
  await MessageManager.getInstance();
}

const invitation = (inviteNum: number) => ({ invite_num: inviteNum, coin_num: 50, button: '去看看', schema: '//mine' });
const inviteCounts = () => manager.getInviteSuccessData().map((data) => data.inviteNum);

beforeEach(async () => {
  await signIn(ann);
  manager = await MessageManager.getInstance();
  for (const type of [1, 2, 3, 4]) await (await MessageDB.getInstance()).updateStatusByType(type, ann);
  await restart();
});

test('unread messages come back after a restart, until they are read', async () => {
  await receive(MessageType.TeamStudyRemind, { content: '早', avatar_url: 'c', reminders: ['小红'] });
  await receive(MessageType.TeamStudyRemind, { content: '快来', avatar_url: 'a', reminders: ['小明'] });
  await receive(MessageType.TeamStudyRemind, { content: '学习啦', avatar_url: 'b', reminders: ['小红', '小刚'] });
  await receive(MessageType.InviteSuccessPopup, invitation(1));
  await receive(MessageType.TeamPopup, { content: '新队友' });
  for (const beforeCheck of [async () => {}, restart]) {
    await beforeCheck();
    expect(manager.getRemindData()).toEqual({
      avatarUrl: 'b',
      content: '学习啦',
      reminders: ['小红', '小刚', '小明'],
    });
    expect(manager.getInviteSuccessData()).toEqual([{ inviteNum: 1, coinNum: 50, button: '去看看', schema: '//mine' }]);
    expect(manager.getGroupData()).toBe('新队友');
  }
  await Promise.all([manager.readRemindMessage(), manager.readInviteSuccessMessage(), manager.readGroupMessage()]);
  for (const beforeCheck of [async () => {}, restart]) {
    await beforeCheck();
    expect([manager.getRemindData(), manager.getInviteSuccessData(), manager.getGroupData()]).toEqual([null, [], null]);
  }
});

test('each type of message notifies of the data that it changes', async () => {
  const heard = listenToChanges();
  onTestFinished(manager.popupNotifier.subscribe(() => heard.push('pop-up')));
  const notifiedAfter = async (type: number, payload = {}) => {
    heard.length = 0;
    await receive(type, payload);
    return heard.join(', ');
  };
  expect(await notifiedAfter(MessageType.TeamPopup)).toBe('coins, teams, pop-up');
  expect(await notifiedAfter(MessageType.InviteSuccessPopup)).toBe('coins, friends, pop-up');
  expect(await notifiedAfter(7)).toBe('coins, pop-up');
  expect(await notifiedAfter(MessageType.MyTeamRedDot)).toBe('coins, teams');
});

test('an unreadable message is logged once, counts as read, and holds up no other', async () => {
  await receive(MessageType.InviteSuccessPopup, invitation(2));
  await receive(MessageType.InviteSuccessPopup, { ...invitation(3), coin_num: 'many' });
  await receive(MessageType.InviteSuccessPopup, '{"invite_num":');
  host.calls.length = 0;
  expect([inviteCounts(), inviteCounts()]).toEqual([[2], [2]]);
  expect(host.argumentsOf('alog alog_error')).toHaveLength(2);
  await restart();
  expect(inviteCounts()).toEqual([2]);
  expect(host.argumentsOf('alog alog_error')).toHaveLength(2);
});

test('a message sent twice is listed once, and one that comes while others are marked read stays unread', async () => {
  const messageId = await receive(MessageType.InviteSuccessPopup, invitation(4));
  await receive(MessageType.InviteSuccessPopup, invitation(4), { messageId });
  expect(inviteCounts()).toEqual([4]);
  await Promise.all([manager.readInviteSuccessMessage(), receive(MessageType.InviteSuccessPopup, invitation(5))]);
  expect(inviteCounts()).toEqual([5]);
  await restart();
  expect(inviteCounts()).toEqual([5]);
});

test('a message isn’t shown once it has expired, even if that was before it arrived', async () => {
  const expireTime = clock.now() + 60_000;
  await receive(MessageType.InviteSuccessPopup, invitation(6), { expireTime });
  expect(inviteCounts()).toEqual([6]);
  clock.set(expireTime);
  await receive(MessageType.InviteSuccessPopup, invitation(7), { expireTime });
  expect(inviteCounts()).toEqual([]);
  clock.set(null);
});

test('each learner sees their own messages alone', async () => {
  await receive(MessageType.TeamPopup, { content: '给安的' });
  const onPopup = vi.fn();
  const unsubscribe = manager.popupNotifier.subscribe(onPopup);
  await receive(MessageType.TeamPopup, { content: '给波的' }, { userId: bob });
  expect(onPopup).not.toHaveBeenCalled();
  unsubscribe();
  expect(manager.getGroupData()).toBe('给安的');

  // Bob signs in while Ann's messages are being loaded.
  const { openDatabase } = host;
  host.openDatabase = async (name) => {
    await signIn(bob);
    return openDatabase(name);
  };
  await restart();
  host.openDatabase = openDatabase;
  expect(manager.getGroupData()).toBeNull();
  await restart();
  expect(manager.getGroupData()).toBe('给波的');
});

test('the red dot of the team follows the newest message that says anything about it', async () => {
  const isRedDotShown = () => manager.myTeamRedDot.value;
  await receive(MessageType.MyTeamRedDot, { show_red_dot: true });
  await receive(MessageType.MyTeamRedDot, { show_red_dot: null });
  expect(isRedDotShown()).toBe(true);
  await restart();
  expect(isRedDotShown()).toBe(true);
  await receive(MessageType.MyTeamRedDot, { show_red_dot: false });
  expect(isRedDotShown()).toBe(false);
  await restart();
  expect(isRedDotShown()).toBe(false);
});

test('a message that the phone cannot store is shown all the same', async () => {
  const { openDatabase } = host;
  host.openDatabase = () => Promise.reject(new Error('The phone is full'));
  await receive(MessageType.TeamPopup, { content: '满' });
  host.openDatabase = openDatabase;
  expect(manager.getGroupData()).toBe('满');
});
