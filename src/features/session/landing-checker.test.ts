import { expect, test, vi } from 'vitest';
import { RecordingHost } from '~/host/host.testing';
import type { HostMap } from '~/host/port';

async function checkerOnPhone(
  platform: 'android' | 'ios',
  preferences: HostMap | Error,
  shownVersion: string | Error = '',
) {
  const host = RecordingHost.install();
  host.answers['preferences getAll'] = preferences;
  host.answers['data_center getStringExternal'] = shownVersion;
  vi.resetModules();
  (await import('~/toolkit/platform')).setTargetPlatform(platform);
  return (await import('./landing-checker')).LandingChecker;
}

test.each([
  ['a new Android phone gets the welcome', 'android', {}, '', false],
  ['on Android, the iOS mark of an earlier installation doesn’t count', 'android', {}, '1.0', false],
  [
    'on Android, an earlier installation makes the welcome needless',
    'android',
    { skipLandingOfInstalledBefore: 1 },
    '',
    true,
  ],
  [
    'on Android, only a mark of 1 stands for an earlier installation',
    'android',
    { skipLandingOfInstalledBefore: 2 },
    '',
    false,
  ],
  ['on Android, a clock-in makes the welcome needless', 'android', { hasClockInOnThisDeviceBefore: true }, '', true],
  ['an Android phone that can’t read its preferences gets the welcome', 'android', new Error('no answer'), '', false],
  [
    'on iOS, the Android mark of an earlier installation doesn’t count',
    'ios',
    { skipLandingOfInstalledBefore: 1 },
    '',
    false,
  ],
  ['on iOS, an earlier installation makes the welcome needless', 'ios', {}, '1.0', true],
  [
    'an iPhone that doesn’t say whether the app was installed before gets the welcome',
    'ios',
    {},
    new Error('no answer'),
    false,
  ],
  [
    'on iOS, a clock-in makes the welcome needless, even if the phone doesn’t say whether the app was installed before',
    'ios',
    { hasClockInOnThisDeviceBefore: true },
    new Error('no answer'),
    true,
  ],
  [
    'on iOS, an earlier installation makes the welcome needless, even if the preferences can’t be read',
    'ios',
    new Error('no answer'),
    '1.0',
    true,
  ],
] as const)('%s', async (_, platform, preferences, shownVersion, isSkipped) => {
  const checker = await checkerOnPhone(platform, preferences, shownVersion);
  expect(await checker.shouldSkipLanding()).toBe(isSkipped);
});

test('three study sessions need no sign-in, but only until somebody has clocked in', async () => {
  const freshChecker = await checkerOnPhone('android', {});
  const answers = [];
  for (let i = 0; i < 5; i++) answers.push(await freshChecker.shouldSkipLoginCheck());
  expect(answers).toEqual([true, true, true, false, false]);

  const usedChecker = await checkerOnPhone('android', { new_user_skip_login_check_times: 1 });
  await usedChecker.updateClockInOnThisDevice();
  expect([await usedChecker.shouldSkipLoginCheck(), await usedChecker.shouldSkipLanding()]).toEqual([false, true]);
});
