import { create, fromBinary, toBinary } from '@bufbuild/protobuf';
import { beforeEach, expect, onTestFinished, test, vi } from 'vitest';
import { Gender, ReqOfUpdateUserSchema, RespOfUpdateUserSchema } from '~/data/messages';
import { Outbox } from '~/data/outbox';
import { replyTimeout } from '~/data/reply';
import { User, UserGenderType, UserLoginType } from '~/data/user';
import { RecordingHost } from '~/host/host.testing';
import { HostError, type HostMap, type HostValue } from '~/host/port';
import { delay } from '~/toolkit/clock';
import { type BuildContext, StatefulWidget } from '~/toolkit/widget';
import { followSentNickname } from './given-name';
import { LoginBusiness } from './login-business';

class ClosedPage extends StatefulWidget {
  override build() {
    return null;
  }
}

const host = RecordingHost.install();
followSentNickname();
const user = User.instance;
const closedPage = new ClosedPage({});
const openPage = { find: () => ({ props: { route: { isActive: true } } }) } as unknown as BuildContext;
const accountChannel = 'plugins.corvane.io/account_method';
const profile = { screenName: 'old name', mobile: '+86139', userID: 42n };
const signIn = () => user.update({ isLoggedIn: true, loginType: UserLoginType.wechat, userId: 42n, name: 'Ann' });

/** Lets a call wait until the test answers it. */
function hold(call: string): (answer: HostValue) => void {
  let settle = (_answer: HostValue) => {};
  const answer = new Promise<HostValue>((resolve) => {
    settle = resolve;
  });
  host.answers[call] = () => answer;
  return settle;
}

function serviceSays(errNo: number, errTips = ''): HostValue {
  return {
    status_code: 200,
    body: toBinary(RespOfUpdateUserSchema, create(RespOfUpdateUserSchema, { errNo, errTips })),
  };
}

function fakeTimeouts() {
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
  onTestFinished(() => void vi.useRealTimers());
}

/** The next run of the client, with what this one has kept. */
async function startAgain() {
  const kept = host.argumentsOf('preferences set').map((entry) => entry as HostMap);
  host.answers['preferences getAll'] = Object.fromEntries(kept.map(({ key, value }) => [key, value]));
  vi.resetModules();
  const [{ LoginBusiness: nextRun }, { User: NextUser }] = await Promise.all([
    import('./login-business'),
    import('~/data/user'),
  ]);
  return { nextRun, NextUser };
}

/** Signs in, but the network fails before the client has read the account. The host then still has to sign out. */
async function signInHalfWay() {
  await user.update({ isLoggedIn: false });
  host.answers['connectivity check'] = 'none';
  host.answers[`${accountChannel} loginWithApple`] = { success: true };
  host.answers[`${accountChannel} getUserProfile`] = new HostError('-106', 'no network');
  host.answers[`${accountChannel} logout`] = new HostError('-106', 'no network');
  fakeTimeouts();
  onTestFinished(async () => {
    host.answers[`${accountChannel} logout`] = { success: true };
    await vi.advanceTimersByTimeAsync(5000);
  });
  expect(await LoginBusiness.loginWithApple(openPage)).toMatchObject({ success: false });
}

beforeEach(async () => {
  vi.spyOn(console, 'log').mockImplementation(() => {});
  host.calls.length = 0;
  host.answers = {
    'preferences getAll': {},
    'connectivity check': 'wifi',
    [`${accountChannel} renewAccountSession`]: {},
    [`${accountChannel} getUserProfile`]: profile,
    [`${accountChannel} logout`]: { success: true },
  };
  await signIn();
});

test('a renewed session updates the phone number, and keeps the name and the way of signing in', async () => {
  await LoginBusiness.renewAccountSession(closedPage);
  expect(user).toMatchObject({ name: 'Ann', phone: '+86139', loginType: UserLoginType.wechat });
});

test.each([
  ['has expired is signed out', 'renewAccountSession', 'session_expired', false, { success: true }],
  ['expires after its renewal is signed out', 'getUserProfile', 'session_expired', false, { success: true }],
  ['the host has lost is signed out', 'renewAccountSession', '-5011', false, new HostError('-5011', 'no session')],
  ['can’t be renewed for lack of a network stays signed in', 'renewAccountSession', '-106', true, { success: true }],
])('a learner whose session %s', async (_, operation, code, isLoggedIn, signOutAnswer) => {
  host.answers[`${accountChannel} ${operation}`] = new HostError(code, '');
  host.answers[`${accountChannel} logout`] = signOutAnswer;
  await LoginBusiness.renewAccountSession(closedPage);
  expect(user.isLoggedIn).toBe(isLoggedIn);
});

test('renewAccountSession() throws if the profile can’t be read, but the learner stays signed in', async () => {
  host.answers[`${accountChannel} getUserProfile`] = new HostError('-1', 'no account');
  await expect(LoginBusiness.renewAccountSession(closedPage)).rejects.toThrow('no account');
  expect(user.isLoggedIn).toBe(true);
});

test.each([
  [
    'a session renewal',
    `${accountChannel} renewAccountSession`,
    () => LoginBusiness.renewAccountSession(closedPage),
    {},
  ],
  ['a change of phone number', `${accountChannel} changePhoneNumber`, changePhone, { success: true }],
  ['a WeChat binding', `${accountChannel} bindWechat`, () => LoginBusiness.bindWechat(), { success: true }],
  ['a profile edit', 'wj_network send', () => LoginBusiness.updateUserProfile({ name: 'Bea' }), serviceSays(0)],
  [
    'a request with the name typed at the sign-in',
    'wj_network send',
    () => LoginBusiness.sendNickname('Bea'),
    serviceSays(0),
  ],
  ['a sign-out', `${accountChannel} logout`, () => LoginBusiness.logout(), { success: true }],
])('a late answer to %s doesn’t change the learner who signed in meanwhile', async (_, call, begin, answer) => {
  const settle = hold(call);
  const end = begin();
  await expect.poll(() => host.argumentsOf(call)).toHaveLength(1);
  await user.update({ isLoggedIn: false });
  await user.update({ isLoggedIn: true, loginType: UserLoginType.phone, userId: 7n, name: 'Cat' });
  settle(answer);
  await end;
  expect(user).toMatchObject({ isLoggedIn: true, userId: 7n, name: 'Cat', phone: null });
});

test('a sign-in whose page has closed signs nobody in, and the host signs out again', async () => {
  await user.update({ isLoggedIn: false });
  host.answers[`${accountChannel} loginWithApple`] = { success: true };
  expect(await LoginBusiness.loginWithApple(closedPage)).toBeNull();
  expect(user.isLoggedIn).toBe(false);
  expect(host.argumentsOf(`${accountChannel} logout`)).toHaveLength(1);
});

test('letters wait until the account of a sign-in has loaded, even if its page has closed', async () => {
  host.answers[`${accountChannel} loginWithApple`] = { success: true };
  const settle = hold(`${accountChannel} getUserProfile`);
  const end = LoginBusiness.loginWithApple(closedPage);
  await expect.poll(() => host.argumentsOf(`${accountChannel} getUserProfile`)).toHaveLength(1);
  expect(Outbox.instance.isHeld).toBe(true);
  settle(profile);
  await end;
  await expect.poll(() => Outbox.instance.isHeld).toBe(false);
});

test('a sign-in whose account can’t be read fails, and the host signs out', async () => {
  await user.update({ isLoggedIn: false });
  host.answers[`${accountChannel} loginWithApple`] = { success: true };
  host.answers[`${accountChannel} getUserProfile`] = new HostError('-1', 'no network');
  expect(await LoginBusiness.loginWithApple(closedPage)).toMatchObject({ success: false });
  expect(host.argumentsOf(`${accountChannel} logout`)).toHaveLength(1);
});

test('a sign-in fails if the host never gives its account, and the host signs out', async () => {
  await user.update({ isLoggedIn: false });
  host.answers[`${accountChannel} loginWithApple`] = { success: true };
  hold(`${accountChannel} getUserProfile`);
  fakeTimeouts();
  const end = LoginBusiness.loginWithApple(openPage);
  await vi.advanceTimersByTimeAsync(replyTimeout);
  expect(await end).toMatchObject({ success: false });
  expect(host.argumentsOf(`${accountChannel} logout`)).toHaveLength(1);
});

test.each([
  ['later', 'first'],
  ['earlier', 'last'],
])('a sign-in that succeeds after its page has closed is undone, even if another one fails %s', async (_, order) => {
  await user.update({ isLoggedIn: false });
  const settleWechat = hold(`${accountChannel} loginWithWechat`);
  const settleApple = hold(`${accountChannel} loginWithApple`);
  const ends = [LoginBusiness.loginWithWechat(closedPage), LoginBusiness.loginWithApple(closedPage)];
  const steps = [() => settleWechat({ success: true }), () => settleApple({ success: false })];
  for (const step of order === 'first' ? steps : steps.reverse()) {
    step();
    await delay(0);
  }
  await Promise.all(ends);
  expect(host.argumentsOf(`${accountChannel} logout`)).toHaveLength(1);
});

test('a sign-in that succeeds late, without a phone number, signs out whoever signed in meanwhile', async () => {
  const settle = hold(`${accountChannel} loginWithWechat`);
  const end = LoginBusiness.loginWithWechat(closedPage);
  await user.update({ isLoggedIn: true, loginType: UserLoginType.phone, userId: 7n, phone: '+86137' });
  host.answers[`${accountChannel} getUserProfile`] = { userID: 42n, mobile: null };
  settle({ success: true });
  expect(await end).toBeNull();
  expect(user.isLoggedIn).toBe(false);
  expect(host.argumentsOf(`${accountChannel} logout`)).toHaveLength(1);
});

test.each<[string, () => HostValue]>([
  ['fails to load', () => Promise.reject(new HostError('-106', 'no network')) as never],
  ['arrives', () => profile],
])(
  'if a learner signs in while another’s profile is loading, they stay signed in, even if that profile then %s',
  async (_, loadLateProfile) => {
    await user.update({ isLoggedIn: false });
    host.answers[`${accountChannel} loginWithWechat`] = { success: true };
    host.answers[`${accountChannel} loginWithApple`] = { success: true };
    const settle = hold(`${accountChannel} getUserProfile`);
    const firstSignIn = LoginBusiness.loginWithWechat(openPage);
    await expect.poll(() => host.argumentsOf(`${accountChannel} getUserProfile`).length).toBe(1);
    host.answers[`${accountChannel} getUserProfile`] = { ...profile, userID: 7n };
    expect(await LoginBusiness.loginWithApple(openPage)).toMatchObject({ success: true });
    settle(loadLateProfile());
    expect(await firstSignIn).toBeNull();
    expect(user).toMatchObject({ isLoggedIn: true, userId: 7n });
    expect(host.argumentsOf(`${accountChannel} logout`)).toEqual([]);
  },
);

const signedOutEvent = { type: 1, status: false };

test.each([
  ['has signed out', { success: true }, {}],
  ['says that the session is over', new HostError('session_expired', ''), {}],
  ['has said that nobody is signed in', { success: false }, signedOutEvent],
])('a failed sign-out is repeated, also after a restart, until the host %s', async (_, answer, event) => {
  await signInHalfWay();
  host.answers[`${accountChannel} loginWithWechat`] = { success: false };
  await LoginBusiness.loginWithWechat(openPage);
  await vi.advanceTimersByTimeAsync(60_000);
  expect(Outbox.instance.isHeld).toBe(true);

  const { nextRun, NextUser } = await startAgain();
  const hasEnded = vi.fn();
  void nextRun.settleEarlierSignIn().then(hasEnded);
  await vi.advanceTimersByTimeAsync(60_000);
  expect(hasEnded).not.toHaveBeenCalled();
  host.answers[`${accountChannel} getUserProfile`] = profile;
  host.answers[`${accountChannel} logout`] = answer;
  host.emit('plugins.corvane.io/account_event', event);
  host.emit('connectivity', 'wifi');
  await vi.waitUntil(() => hasEnded.mock.calls.length);
  expect(NextUser.instance.isLoggedIn).toBe(false);
  expect(host.argumentsOf('preferences set').at(-1)).toEqual({ key: 'openSignIn', value: -1 });
});

test('the host signs out even if the phone doesn’t give its preferences', async () => {
  hold('preferences getAll');
  vi.resetModules();
  const { LoginBusiness: nextRun } = await import('./login-business');
  void nextRun.endSession();
  await expect.poll(() => host.argumentsOf(`${accountChannel} logout`)).toHaveLength(1);
});

test('a failed sign-in doesn’t cancel an owed sign-out that the phone told of only after the start', async () => {
  host.answers['preferences getAll'] = { openSignIn: -2 };
  host.answers[`${accountChannel} loginWithApple`] = { success: false };
  vi.resetModules();
  const { LoginBusiness: nextRun } = await import('./login-business');
  const { unsettledSignIn, owedSignOut } = await import('./learner-change');
  await unsettledSignIn.read();
  await nextRun.loginWithApple(openPage);
  expect(unsettledSignIn.value).toBe(owedSignOut.kind);
});

test('a learner who signs in while an earlier sign-out is still being repeated stays signed in', async () => {
  await signInHalfWay();
  const signOutCount = host.argumentsOf(`${accountChannel} logout`).length;
  const settle = hold(`${accountChannel} loginWithPhoneAndSMSCode`);
  const end = LoginBusiness.loginWithSMSCode(openPage, { phone: '+86138', smsCode: '1111', captcha: null });
  await vi.advanceTimersByTimeAsync(10_000);
  host.answers[`${accountChannel} getUserProfile`] = profile;
  settle({ success: true });
  expect(await end).toMatchObject({ success: true });
  // The outbox sends again at once.
  await vi.waitUntil(() => !Outbox.instance.isHeld);
  await vi.advanceTimersByTimeAsync(60_000);
  expect(host.argumentsOf(`${accountChannel} logout`)).toHaveLength(signOutCount);
  expect(user.userId).toBe(42n);
});

test.each([
  ['a learner', { isLoggedIn: true, userId: 7n, name: 'Cat' }],
  ['a guest', { isLoggedIn: false }],
])('if the client ended while %s was signing in, its next run gets the account from the host', async (_, before) => {
  await user.update(before);
  hold(`${accountChannel} loginWithWechat`);
  void LoginBusiness.loginWithWechat(closedPage);
  await expect.poll(() => host.argumentsOf(`${accountChannel} loginWithWechat`)).toHaveLength(1);

  host.answers[`${accountChannel} getUserProfile`] = new HostError('-1', 'no network');
  host.answers['connectivity check'] = new HostError('-1', 'unknown');
  fakeTimeouts();
  const { nextRun, NextUser } = await startAgain();
  const end = nextRun.settleEarlierSignIn();
  await vi.waitUntil(() => host.argumentsOf(`${accountChannel} getUserProfile`).length);
  // The host names the account during another sign-in, which then fails.
  const settle = hold(`${accountChannel} loginWithPhoneAndSMSCode`);
  const otherSignIn = nextRun.loginWithSMSCode(openPage, { phone: '+86138', smsCode: '1111', captcha: null });
  host.answers[`${accountChannel} getUserProfile`] = profile;
  await vi.advanceTimersByTimeAsync(5000);
  expect(NextUser.instance.userId).not.toBe(42n);
  settle({ success: false });
  expect(await otherSignIn).toMatchObject({ success: false });
  await vi.advanceTimersByTimeAsync(5000);
  await end;
  expect(NextUser.instance).toMatchObject({ userId: 42n, name: 'old name', loginType: UserLoginType.wechat });
  expect(host.argumentsOf('preferences set')).toContainEqual({ key: 'openSignIn', value: -1 });
});

test('a guest’s sign-in from before a restart isn’t settled until the host has been asked, whoever signs in', async () => {
  host.answers['preferences getAll'] = { openSignIn: 1 };
  host.answers[`${accountChannel} getUserProfile`] = new HostError('-1', 'no network');
  host.answers[`${accountChannel} loginWithApple`] = { success: true };
  fakeTimeouts();
  vi.resetModules();
  const { LoginBusiness: nextRun } = await import('./login-business');
  void nextRun.settleEarlierSignIn();
  await vi.waitUntil(() => host.argumentsOf(`${accountChannel} getUserProfile`).length);
  host.answers[`${accountChannel} getUserProfile`] = profile;
  await nextRun.loginWithApple(openPage);
  await vi.advanceTimersByTimeAsync(0);
  const settled = { key: 'openSignIn', value: -1 };
  expect(host.argumentsOf('preferences set')).not.toContainEqual(settled);
  await vi.advanceTimersByTimeAsync(5000);
  expect(host.argumentsOf('preferences set')).toContainEqual(settled);
});

test('a sign-in that the host completes only after a restart of the client still counts', async () => {
  await user.update({ isLoggedIn: false });
  hold(`${accountChannel} loginWithWechat`);
  void LoginBusiness.loginWithWechat(closedPage);
  await expect.poll(() => host.argumentsOf(`${accountChannel} loginWithWechat`)).toHaveLength(1);
  host.answers[`${accountChannel} getUserProfile`] = new HostError('session_expired', '');
  const { nextRun: secondRun } = await startAgain();
  await secondRun.settleEarlierSignIn();
  host.answers[`${accountChannel} loginWithPhoneAndSMSCode`] = { success: false };
  await secondRun.loginWithSMSCode(openPage, { phone: '+86138', smsCode: '1111', captcha: null });
  const { nextRun, NextUser } = await startAgain();
  // The host doesn't answer now. `settleEarlierSignIn` must end all the same, since the run before has already waited
  // for the WeChat sign-in in vain.
  hold(`${accountChannel} getUserProfile`);
  await nextRun.settleEarlierSignIn();
  expect(NextUser.instance.isLoggedIn).toBe(false);

  host.answers[`${accountChannel} getUserProfile`] = profile;
  fakeTimeouts();
  host.emit('plugins.corvane.io/account_event', { type: 1, status: true });
  await vi.advanceTimersByTimeAsync(1000);
  await vi.waitUntil(() => NextUser.instance.isLoggedIn);
  expect(NextUser.instance).toMatchObject({ userId: 42n, loginType: UserLoginType.wechat });
});

test('settleEarlierSignIn() ends even if the host can’t name the learner yet, and signs them in later', async () => {
  await user.update({ isLoggedIn: true, userId: 7n });
  host.answers[`${accountChannel} getUserProfile`] = new HostError('-1', 'no network');
  host.answers['connectivity check'] = 'none';
  fakeTimeouts();
  let hasEnded = false;
  void LoginBusiness.settleEarlierSignIn().then(() => {
    hasEnded = true;
  });
  await vi.advanceTimersByTimeAsync(60_000);
  expect(hasEnded).toBe(false);
  host.answers['connectivity check'] = 'wifi';
  await vi.advanceTimersByTimeAsync(25_000);
  expect(hasEnded).toBe(true);
  host.answers[`${accountChannel} getUserProfile`] = profile;
  await vi.advanceTimersByTimeAsync(5000);
  expect(user.userId).toBe(42n);
});

test('a sign-in succeeds even if the phone never confirms a change of its preferences', async () => {
  hold('preferences set');
  host.answers[`${accountChannel} loginWithWechat`] = { success: true };
  expect(await LoginBusiness.loginWithWechat(openPage)).toMatchObject({ success: true });
});

test('binding WeChat succeeds, though the account can’t be read afterwards', async () => {
  host.answers[`${accountChannel} bindWechat`] = { success: true };
  host.answers[`${accountChannel} getUserProfile`] = new HostError('-1', 'no network');
  expect(await LoginBusiness.bindWechat()).toMatchObject({ success: true });
  expect(user).toMatchObject({ isLoggedIn: true, name: 'Ann' });
});

test('a sign-out that the host refuses fails, unless the session has expired', async () => {
  host.answers[`${accountChannel} logout`] = { success: false };
  expect(await LoginBusiness.logout()).toMatchObject({ success: false });
  expect(user.isLoggedIn).toBe(true);
  host.answers[`${accountChannel} logout`] = new HostError('session_expired', '');
  expect(await LoginBusiness.logout()).toMatchObject({ success: true, error: null });
  expect(user.isLoggedIn).toBe(false);
});

test('a profile edit takes effect only if the service accepts it, and always sends the name', async () => {
  const avatar = 'https://pictures.example/a/c.jpg';
  host.answers['wj_network send'] = serviceSays(3, '昵称已被使用');
  expect(await LoginBusiness.updateUserProfile({ name: 'Bea' })).toEqual({ success: false, message: '昵称已被使用' });
  host.answers['wj_network send'] = { status_code: 500, body: null };
  expect(await LoginBusiness.updateUserProfile({ name: 'Bea' })).toEqual({ success: false, message: '请稍后重试' });
  expect(user.name).toBe('Ann');
  host.answers['wj_network send'] = serviceSays(0);
  expect(await LoginBusiness.updateUserProfile({ avatar, gender: UserGenderType.female })).toMatchObject({
    success: true,
  });
  expect(user).toMatchObject({ name: 'Ann', avatarUrl: avatar, genderType: UserGenderType.female });
  const { body } = host.argumentsOf('wj_network send').at(-1) as { body: Uint8Array };
  expect(fromBinary(ReqOfUpdateUserSchema, body)).toMatchObject({ nickname: 'Ann', avatarUri: 'c.jpg', gender: 2 });
});

test('an edit of the name drops an unsent name from the sign-in, and an edit of the gender keeps it', async () => {
  host.answers['wj_network send'] = (request) => {
    const { nickname } = fromBinary(ReqOfUpdateUserSchema, (request as { body: Uint8Array }).body);
    return nickname === 'Bea' ? { status_code: 500 } : serviceSays(0);
  };
  await LoginBusiness.sendNickname('Bea');
  const unsentRequests = () => Outbox.instance.lettersOf('updateUser').map(({ request }) => request);
  expect(await LoginBusiness.updateUserProfile({ gender: UserGenderType.male })).toMatchObject({ success: true });
  expect(unsentRequests()).toEqual([{ nickname: 'Bea', gender: Gender.Male }]);
  expect(await LoginBusiness.updateUserProfile({ name: 'Cleo' })).toMatchObject({ success: true });
  expect(unsentRequests()).toEqual([]);
  expect(user.name).toBe('Cleo');
});

function changePhone() {
  return LoginBusiness.changeToPhone({ phone: '+86138', smsCode: '6688', captcha: null });
}
