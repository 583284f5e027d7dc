import { afterEach, beforeEach, expect, test } from 'vitest';
import { RecordingHost } from '~/host/host.testing';
import { type Platform, setTargetPlatform } from '~/toolkit/platform';
import { ScreenUtil } from './screen-util';

let host: RecordingHost;

beforeEach(() => {
  host = RecordingHost.install();
});
afterEach(() => setTargetPlatform('other'));

test('the host is told of a screen setting only when that changes, or with forceShow', () => {
  ScreenUtil.showStatusBar();
  ScreenUtil.keepOn(false);
  expect(host.calls).toEqual([]);
  for (const isDark of [false, false, true, true]) ScreenUtil.setStatusBarDarkMode(isDark);
  ScreenUtil.hideStatusBar();
  ScreenUtil.hideStatusBar();
  ScreenUtil.showStatusBar();
  ScreenUtil.showStatusBar({ forceShow: true });
  expect(host.argumentsOf('window setStatusBar')).toEqual([
    { icons: 'dark', isVisible: true },
    { icons: 'light', isVisible: true },
    { icons: 'light', isVisible: false },
    { icons: 'light', isVisible: true },
    { icons: 'light', isVisible: true },
  ]);
  for (const isOn of [true, true, false]) ScreenUtil.keepOn(isOn);
  expect(host.argumentsOf('window keepAwake')).toEqual([true, false]);
});

test.each<[Platform, string]>([
  ['android', 'landscapeLeft'],
  ['ios', 'landscapeRight'],
])('on %s the screen turns to %s, and back', (platform, landscape) => {
  setTargetPlatform(platform);
  ScreenUtil.setLandscapeOrientation();
  ScreenUtil.setPortraitOrientation();
  expect(host.argumentsOf('window setOrientations')).toEqual([[landscape], ['portrait']]);
});
