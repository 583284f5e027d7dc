import { beforeEach, expect, test, vi } from 'vitest';
import { RecordingHost } from '~/host/host.testing';

let host: RecordingHost;
let userModule: typeof import('./user');

const record = {
  isLoggedIn: true,
  loginType: 1,
  phone: '138****0000',
  fullPhoneNum: '+8613800000000',
  name: '小明',
  avatarUrl: null,
  genderType: 2,
  userId: 9223372036854775807n,
  third_platforms: [{ platform: 'weixin', platformScreenName: 'ming', id: 9007199254740993n }],
};
const recordText = JSON.stringify(record, (_, value) => (typeof value === 'bigint' ? `#${value}#` : value)).replaceAll(
  /"#|#"/g,
  '',
);
const storedTexts = () => host.argumentsOf('preferences set').map((args) => (args as { value: string }).value);

beforeEach(async () => {
  host = RecordingHost.install();
  vi.resetModules();
  userModule = await import('./user');
  vi.spyOn(console, 'log').mockImplementation(() => {});
});

function userStoredAs(text: string | null): InstanceType<typeof userModule.User> {
  host.answers['preferences getAll'] = text === null ? {} : { user_info: text };
  return new userModule.User();
}

test('the stored user is read whole, and stored the same again', async () => {
  const user = userStoredAs(recordText);
  expect(await user.isLogin()).toBe(true);
  expect(user).toMatchObject({
    loginType: userModule.UserLoginType.wechat,
    genderType: userModule.UserGenderType.female,
    userId: 9223372036854775807n,
    name: '小明',
  });
  expect(user.thirdPlatformName(userModule.UserThirdPlatformType.wexin)).toBe('ming');
  expect(user.thirdPlatformName(userModule.UserThirdPlatformType.apple)).toBeNull();
  expect(user.loginNotifier.value).toBeNull();
  await user.updateWithRemoveThirdPlatform(userModule.UserThirdPlatformType.apple);
  expect(storedTexts()).toEqual([recordText]);
});

test.each([
  ['no record', null, false],
  ['the record of a sign-out', '{"isLoggedIn":false}', false],
  ['a list instead of the user', '["isLoggedIn"]', null],
])('nobody is signed in if the phone keeps %s', async (_, text, isLoggedIn) => {
  const user = userStoredAs(text);
  expect(await user.isLogin()).toBe(false);
  expect(user.isLoggedIn).toBe(isLoggedIn);
});

test.each([
  ['name', '"小明"', '7', { fullPhoneNum: '+8613800000000', name: null, userId: null }],
  ['userId', '9223372036854775807', '"42"', { name: '小明', userId: null, thirdPlatforms: null }],
  ['third_platforms', '[{', '[1,{', { userId: 9223372036854775807n, thirdPlatforms: null }],
])(
  'if `%s` in the stored user has the wrong type, only the fields before it are read',
  async (_, value, wrong, fields) => {
    const user = userStoredAs(recordText.replace(value, wrong));
    expect(await user.isLogin()).toBe(true);
    expect(user).toMatchObject(fields);
    expect(console.log).toHaveBeenCalledWith(expect.stringMatching(/^user _readFromDisk error: /));
  },
);

test('loginNotifier notifies of each sign-in and sign-out, and of the first edit after a sign-in', async () => {
  const user = userStoredAs(null);
  const heard = vi.fn();
  user.loginNotifier.addListener(() => heard(user.loginNotifier.value, storedTexts().length));
  const signedIn = user.update({
    isLoggedIn: true,
    loginType: userModule.UserLoginType.phone,
    userId: 42n,
    name: 'Ann',
  });
  expect(user).toMatchObject({ isLoggedIn: true, userId: 42n });
  await signedIn;
  user.inviteCode = 'K1';
  const edited = user.update({ name: 'Bea', avatarUrl: null });
  expect(user.name).toBe('Bea');
  await edited;
  await user.update({ name: 'Cat' });
  expect(user).toMatchObject({ name: 'Cat', userId: 42n });
  await user.update({ isLoggedIn: false });
  expect(user).toMatchObject({ name: null, userId: null, inviteCode: null, thirdPlatforms: null });
  expect(storedTexts().at(-1)).toBe('{"isLoggedIn":false}');
  expect(heard.mock.calls).toEqual([
    [true, 1],
    [null, 2],
    [false, 4],
  ]);
});

test('an edit before the stored user is loaded changes only the edited field', async () => {
  const user = userStoredAs(recordText);
  await user.update({ name: 'Ann' });
  expect(storedTexts()).toEqual([recordText.replace('小明', 'Ann')]);

  vi.resetModules();
  userModule = await import('./user');
  await userStoredAs('{').update({ name: 'Ann' });
  expect(storedTexts()).toHaveLength(1);
});

test('a learner who signs in while the stored user is loading stays signed in', async () => {
  const user = userStoredAs('{"isLoggedIn":false}');
  const initialization = user.initialize();
  await user.update({ isLoggedIn: true, loginType: userModule.UserLoginType.apple });
  await initialization;
  expect(user.isLoggedIn).toBe(true);
  expect(storedTexts().at(-1)).toMatch('"isLoggedIn":true');
});

test('when another learner signs in, the previous learner’s name and phone number are cleared', async () => {
  const user = userStoredAs(recordText);
  await user.initialize();
  await user.update({ isLoggedIn: true, userId: record.userId, phone: '1' });
  expect(user).toMatchObject({ phone: '1', name: '小明', fullPhoneNum: '+8613800000000' });
  await user.update({ isLoggedIn: true, userId: 42n, phone: '2' });
  expect(user).toMatchObject({
    phone: '2',
    name: null,
    fullPhoneNum: null,
    loginType: userModule.UserLoginType.wechat,
  });
});

test('isAnotherLearner is true if a different learner signs in, but not if the same one signs in again', async () => {
  const user = new userModule.User();
  host.answers['preferences getAll'] = new Error('busy');
  await user.initialize();
  host.answers['preferences getAll'] = { user_info: recordText };
  await user.initialize();
  const heard: boolean[] = [];
  user.learnerNotifier.addListener(() => heard.push(user.learnerNotifier.isAnotherLearner));
  await user.update({ isLoggedIn: false });
  await user.update({ isLoggedIn: true, loginType: userModule.UserLoginType.phone, userId: record.userId });
  await user.update({ isLoggedIn: true, userId: 42n });
  expect(heard).toEqual([false, false, true]);
});
