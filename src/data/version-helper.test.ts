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
  ['2.3.1', 'lumavox/2.3.1 (android)'],
  [new Error('no version'), 'lumavox/ (android)'],
])('with the version %s the client calls itself %s', async (version, userAgent) => {
  host.answers['version getVersion'] = version;
  expect(await getUserAgent()).toBe(userAgent);
});
