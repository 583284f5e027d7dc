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

const fails = new Error('The phone is busy');

/** The calls as every phone's host expects them, odd spellings included, and what the caller gets if the host fails. */
test.each<[call: string, args: HostValue, make: () => Promise<unknown>, onFailure: unknown]>([
  ['common getAppInfo', undefined, () => CommonPlugin.getAppInfo(), null],
  ['common getAppSettingItemByKey', { key: 'a' }, () => CommonPlugin.getAppSettingItemByKey('a'), null],
  ['common save_photo_gallery', { image_url: 'a' }, () => CommonPlugin.savePhotoGallery('a'), false],
  ['common clearCache', undefined, () => CommonPlugin.clearCache(), false],
  ['text_to_speech play', { text: 'owl' }, () => TextToSpeechPlugin.play('owl'), undefined],
  ['text_to_speech stop', undefined, () => TextToSpeechPlugin.stop(), undefined],
  ['data_center putInt', { key: 'a', value: 1 }, () => DataHelper.putInt('a', 1), fails],
  ['data_center getStringExternal', { key: 'a' }, () => DataHelper.getStringExternal('a'), fails],
  ['app_setting get_sp_value', { sp_key: 'a' }, () => AppSettingMethodChannel.getSharedPreferencesValue('a'), fails],
  [
    'app_setting sava_sp',
    { sp_key: 'a', sp_value: '1' },
    () => AppSettingMethodChannel.saveSharedPreferences('a', '1'),
    fails,
  ],
  [
    'app_permission check_permission_lock_screen',
    undefined,
    () => AppPermissionMethodChannel.checkLockScreenPermission(),
    fails,
  ],
  [
    'app_permission check_permission',
    { permissionName: 'a' },
    () => AppPermissionMethodChannel.checkPermission('a'),
    fails,
  ],
  ['app_permission entry_system_setting', undefined, () => AppPermissionMethodChannel.enterSystemSetting(), fails],
  ['notification hasPermission', undefined, () => NotificationPlugin.hasPermission(), fails],
  ['notification requestPermission', undefined, () => NotificationPlugin.reqRecordPermission(), fails],
  ['notification openNotificationSetting', undefined, () => NotificationPlugin.openNotificationSetting(), fails],
  ['chivox openPermissionSetting', undefined, () => ChivoxHelper.openPermissionSetting(), fails],
])('%s: the host gets the arguments, the caller the failure or a default', async (call, args, make, onFailure) => {
  const host = RecordingHost.install();
  host.answers[call] = fails;
  expect(await make().catch((error) => error)).toBe(onFailure);
  expect(host.calls).toEqual([[call, args]]);
});

test('an empty text isn’t spoken', async () => {
  const host = RecordingHost.install();
  await TextToSpeechPlugin.play('');
  expect(host.calls).toEqual([]);
});
