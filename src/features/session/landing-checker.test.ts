import { expect, test, vi } from 'vitest';
import { RecordingHost } from '~/host/host.testing';
import type { HostMap } from '~/host/port';

async function onPhone(platform: 'android' | 'ios', preferences: HostMap | Error, shown: string | Error = '') {
  const host = RecordingHost.install();
  host.answers['preferences getAll'] = preferences;
  host.answers['data_center getStringExternal'] = shown;
  vi.resetModules();
  (await import('~/toolkit/platform')).setTargetPlatform(platform);
  return (await import('./landing-checker')).LandingChecker;
}

test.each([
  ['a new Android phone gets the welcome', 'android', {}, '', false],
  ['on Android, the iOS mark of an earlier app doesn’t count', 'android', {}, '1.0', false],
  ['on Android, an earlier app makes the welcome needless', 'android', { skipLandingOfInstalledBefore: 1 }, '', true],
  ['on Android, only a mark of 1 stands for an earlier app', 'android', { skipLandingOfInstalledBefore: 2 }, '', false],
  ['on Android, a clock-in makes the welcome needless', 'android', { hasClockInOnThisDeviceBefore: true }, '', true],
  ['an Android phone that can’t read its preferences gets the welcome', 'android', new Error('no answer'), '', false],
  ['on iOS, the Android mark of an earlier app doesn’t count', 'ios', { skipLandingOfInstalledBefore: 1 }, '', false],
  ['on iOS, an earlier app makes the welcome needless', 'ios', {}, '1.0', true],
  ['an iPhone that doesn’t tell of earlier apps gets the welcome', 'ios', {}, new Error('no answer'), false],
  [
    'on iOS, a clock-in makes the welcome needless, even if the phone doesn’t tell of earlier apps',
    'ios',
    { hasClockInOnThisDeviceBefore: true },
    new Error('no answer'),
    true,
  ],
  [
    'on iOS, an earlier app makes the welcome needless, even if the preferences can’t be read',
    'ios',
    new Error('no answer'),
    '1.0',
    true,
  ],
] as const)('%s', async (_, platform, preferences, shown, isSkipped) => {
  const checker = await onPhone(platform, preferences, shown);
  expect(await checker.shouldSkipLanding()).toBe(isSkipped);
});

test('three study sessions need no sign-in, but only until somebody has clocked in', async () => {
  const fresh = await onPhone('android', {});
  const answers = [];
  for (let i = 0; i < 5; i++) answers.push(await fresh.shouldSkipLoginCheck());
  expect(answers).toEqual([true, true, true, false, false]);

  const used = await onPhone('android', { new_user_skip_login_check_times: 1 });
  await used.updateClockInOnThisDevice();
  expect([await used.shouldSkipLoginCheck(), await used.shouldSkipLanding()]).toEqual([false, true]);
});
