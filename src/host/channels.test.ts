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
test.each<[call: string, args: HostValue, make: () => Promise<unknown>, onFailure: unknown]>([
  ['common getAppInfo', undefined, () => CommonPlugin.getAppInfo(), null],
  ['common getAppSettingItemByKey', { key: 'a' }, () => CommonPlugin.getAppSettingItemByKey('a'), null],
  ['common save_photo_gallery', { image_url: 'a' }, () => CommonPlugin.savePhotoGallery('a'), false],
  ['common clearCache', undefined, () => CommonPlugin.clearCache(), false],
  ['text_to_speech play', { text: 'owl' }, () => TextToSpeechPlugin.play('owl'), undefined],
  ['text_to_speech stop', undefined, () => TextToSpeechPlugin.stop(), undefined],
  ['data_center putInt', { key: 'a', value: 1 }, () => DataHelper.putInt('a', 1), failure],
  ['data_center getStringExternal', { key: 'a' }, () => DataHelper.getStringExternal('a'), failure],
  ['app_setting get_sp_value', { sp_key: 'a' }, () => AppSettingMethodChannel.getSharedPreferencesValue('a'), failure],
  [
    'app_setting sava_sp',
    { sp_key: 'a', sp_value: '1' },
    () => AppSettingMethodChannel.saveSharedPreferences('a', '1'),
    failure,
  ],
  [
    'app_permission check_permission_lock_screen',
    undefined,
    () => AppPermissionMethodChannel.checkLockScreenPermission(),
    failure,
  ],
  [
    'app_permission check_permission',
    { permissionName: 'a' },
    () => AppPermissionMethodChannel.checkPermission('a'),
    failure,
  ],
  ['app_permission entry_system_setting', undefined, () => AppPermissionMethodChannel.enterSystemSetting(), failure],
  ['notification hasPermission', undefined, () => NotificationPlugin.hasPermission(), failure],
  ['notification requestPermission', undefined, () => NotificationPlugin.reqRecordPermission(), failure],
  ['notification openNotificationSetting', undefined, () => NotificationPlugin.openNotificationSetting(), failure],
  ['chivox openPermissionSetting', undefined, () => ChivoxHelper.openPermissionSetting(), failure],
])(
  '“%s” is sent with its arguments; if it fails, the caller gets the error or a default',
  async (call, args, make, onFailure) => {
    const host = RecordingHost.install();
    host.answers[call] = failure;
    expect(await make().catch((error) => error)).toBe(onFailure);
    expect(host.calls).toEqual([[call, args]]);
  },
);

test('an empty text isn’t spoken', async () => {
  const host = RecordingHost.install();
  await TextToSpeechPlugin.play('');
  expect(host.calls).toEqual([]);
});
