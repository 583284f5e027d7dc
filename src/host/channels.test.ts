import { expect, test } from 'vitest';
import { AppPermissionMethodChannel } from './app-permission';
import { AppSettingMethodChannel } from './app-setting';
import { ChivoxHelper } from './chivox';
import { CommonPlugin } from './common';
import { DataHelper } from './data-center';
import { RecordingHost } from './host.testing';
import { NotificationPlugin } from './notification';
import type { HostValue } from './port';
import { TextToSpeechPlugin } from './text-to-speech';

const failure = new Error('The phone is busy');

/** The calls as every phone's host expects them, odd spellings included, and what the caller gets if the host fails. */
test.each<[call: string, onFailure: unknown, args: HostValue, make: () => Promise<unknown>]>([
  ['common getAppInfo', null, undefined, () => CommonPlugin.getAppInfo()],
  ['common getAppSettingItemByKey', null, { key: 'a' }, () => CommonPlugin.getAppSettingItemByKey('a')],
  ['common save_photo_gallery', false, { image_url: 'a' }, () => CommonPlugin.savePhotoGallery('a')],
  ['common clearCache', false, undefined, () => CommonPlugin.clearCache()],
  ['text_to_speech play', undefined, { text: 'owl' }, () => TextToSpeechPlugin.play('owl')],
  ['text_to_speech stop', undefined, undefined, () => TextToSpeechPlugin.stop()],
  ['data_center putInt', failure, { key: 'a', value: 1 }, () => DataHelper.putInt('a', 1)],
  ['data_center getStringExternal', failure, { key: 'a' }, () => DataHelper.getStringExternal('a')],
  ['app_setting get_sp_value', failure, { sp_key: 'a' }, () => AppSettingMethodChannel.getSharedPreferencesValue('a')],
  [
    'app_setting sava_sp',
    failure,
    { sp_key: 'a', sp_value: '1' },
    () => AppSettingMethodChannel.saveSharedPreferences('a', '1'),
  ],
  [
    'app_permission check_permission_lock_screen',
    failure,
    undefined,
    () => AppPermissionMethodChannel.checkLockScreenPermission(),
  ],
  [
    'app_permission check_permission',
    failure,
    { permissionName: 'a' },
    () => AppPermissionMethodChannel.checkPermission('a'),
  ],
  ['app_permission entry_system_setting', failure, undefined, () => AppPermissionMethodChannel.enterSystemSetting()],
  ['notification hasPermission', failure, undefined, () => NotificationPlugin.hasPermission()],
  ['notification requestPermission', failure, undefined, () => NotificationPlugin.reqRecordPermission()],
  ['notification openNotificationSetting', failure, undefined, () => NotificationPlugin.openNotificationSetting()],
  ['chivox openPermissionSetting', failure, undefined, () => ChivoxHelper.openPermissionSetting()],
])('“%s” is sent with its arguments; if that fails, the caller gets: %s', async (call, onFailure, args, makeCall) => {
  const host = RecordingHost.install();
  host.answers[call] = failure;
  expect(await makeCall().catch((error) => error)).toBe(onFailure);
  expect(host.calls).toEqual([[call, args]]);
});

test('an empty text isn’t spoken', async () => {
  const host = RecordingHost.install();
  await TextToSpeechPlugin.play('');
  expect(host.calls).toEqual([]);
});
