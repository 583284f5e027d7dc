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
  ['android', {}, '', false],
  ['android', {}, '1.0', false],
  ['android', { skipLandingOfInstalledBefore: 1 }, '', true],
  ['android', { skipLandingOfInstalledBefore: 2 }, '', false],
  ['android', { hasClockInOnThisDeviceBefore: true }, '', true],
  ['android', new Error('no answer'), '', false],
  ['ios', { skipLandingOfInstalledBefore: 1 }, '', false],
  ['ios', {}, '1.0', true],
  ['ios', {}, new Error('no answer'), false],
  ['ios', { hasClockInOnThisDeviceBefore: true }, new Error('no answer'), true],
  ['ios', new Error('no answer'), '1.0', true],
] as const)('on %s, with preferences %o and new_landing_shown_ver "%s", the welcome is skipped: %s', async (...row) => {
  const [platform, preferences, shown, isSkipped] = row;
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
