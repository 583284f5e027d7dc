import { beforeEach, expect, test, vi } from 'vitest';
import { RecordingHost } from '~/host/host.testing';
import { getUserAgent } from './user-agent';

let host: RecordingHost;
let VersionHelper: typeof import('./version-helper').VersionHelper;

beforeEach(async () => {
  host = RecordingHost.install();
  host.answers['preferences getAll'] = {};
  vi.resetModules();
  ({ VersionHelper } = await import('./version-helper'));
});

test('an installation is new until its first update', async () => {
  const runs = [];
  for (const version of ['A', 'A', '', 'B', 'B', 'C']) {
    host.answers['version getVersion'] = version;
    runs.push(await VersionHelper.isNewInstalledApp());
  }
  expect(runs).toEqual([true, true, true, false, false, false]);
  expect(host.argumentsOf('preferences set')).toEqual([
    { key: 'appCurrentVersion', value: 'A' },
    { key: 'appOldVersion', value: 'A' },
    { key: 'appCurrentVersion', value: 'B' },
    { key: 'appOldVersion', value: 'A' },
    { key: 'appCurrentVersion', value: 'C' },
    { key: 'appOldVersion', value: 'B' },
  ]);
});

test('if the host can’t be asked, hasNewVersion() is false, and the stored answer stays', async () => {
  host.answers['version hasNewVersion'] = true;
  expect(await VersionHelper.hasNewVersion()).toBe(true);
  host.answers['version hasNewVersion'] = new Error('offline');
  expect(await VersionHelper.hasNewVersion()).toBe(false);
  expect(host.argumentsOf('preferences set')).toEqual([{ key: 'has_new_ver', value: true }]);
});

test.each([
  ['the user agent names the app’s version and platform', '2.3.1', 'lumavox/2.3.1 (android)'],
  ['the user agent has no version if the host tells none', new Error('no version'), 'lumavox/ (android)'],
])('%s', async (_, version, userAgent) => {
  host.answers['version getVersion'] = version;
  expect(await getUserAgent()).toBe(userAgent);
});
