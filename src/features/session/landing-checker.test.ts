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
  [
    'an Android phone gets the welcome even if it has the iOS record of an earlier installation',
    'android',
    {},
    '1.0',
    false,
  ],
  [
    'an Android phone that had the app before gets no welcome',
    'android',
    { skipLandingOfInstalledBefore: 1 },
    '',
    true,
  ],
  [
    'an Android phone whose record of an earlier installation is 2 instead of 1 gets the welcome',
    'android',
    { skipLandingOfInstalledBefore: 2 },
    '',
    false,
  ],
  [
    'an Android phone on which somebody has clocked in gets no welcome',
    'android',
    { hasClockInOnThisDeviceBefore: true },
    '',
    true,
  ],
  ['an Android phone that can’t read its preferences gets the welcome', 'android', new Error('no answer'), '', false],
  [
    'an iPhone gets the welcome even if it has the Android record of an earlier installation',
    'ios',
    { skipLandingOfInstalledBefore: 1 },
    '',
    false,
  ],
  ['an iPhone that had the app before gets no welcome', 'ios', {}, '1.0', true],
  [
    'an iPhone that doesn’t say whether it had the app before gets the welcome',
    'ios',
    {},
    new Error('no answer'),
    false,
  ],
  [
    'an iPhone on which somebody has clocked in gets no welcome, even if it doesn’t say whether it had the app before',
    'ios',
    { hasClockInOnThisDeviceBefore: true },
    new Error('no answer'),
    true,
  ],
  [
    'an iPhone that had the app before gets no welcome, even if its preferences can’t be read',
    'ios',
    new Error('no answer'),
    '1.0',
    true,
  ],
] as const)('%s', async (_, platform, preferences, shownVersion, isSkipped) => {
  const checker = await checkerOnPhone(platform, preferences, shownVersion);
  expect(await checker.shouldSkipLanding()).toBe(isSkipped);
});

test('a new phone allows three study sessions without a sign-in, but none after a clock-in', async () => {
  const freshChecker = await checkerOnPhone('android', {});
  const answers = [];
  for (let i = 0; i < 5; i++) answers.push(await freshChecker.shouldSkipLoginCheck());
  expect(answers).toEqual([true, true, true, false, false]);

  const usedChecker = await checkerOnPhone('android', { new_user_skip_login_check_times: 1 });
  await usedChecker.updateClockInOnThisDevice();
  expect([await usedChecker.shouldSkipLoginCheck(), await usedChecker.shouldSkipLanding()]).toEqual([false, true]);
});
