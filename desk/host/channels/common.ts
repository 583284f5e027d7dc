import { fetchPicture } from '../internet';
import type { Phone } from '../phone';
import { readText } from '../values';

/** "common": data about the app and the phone, remote settings, and pictures to save. */
export function provideCommon(phone: Phone): void {
  const { identity, settings } = phone;
  const versionCode = () => `${settings.value.appVersion.replaceAll('.', '')}0`;
  const parameters = () => ({
    device_id: identity.deviceId,
    iid: identity.installId,
    device_platform: settings.value.platform,
    version_name: settings.value.appVersion,
    version_code: versionCode(),
    channel: 'desk',
  });
  phone.provide('common', {
    getAppInfo: () => ({ ...parameters(), update_version_code: versionCode(), sid: identity.sessionId }),
    getNetworkCommonParams: parameters,
    getFeedbackParams: () => ({ ...parameters(), os_version: navigator.userAgent }),
    getAppSettingItemByKey: (args) => {
      const { appConfig, goldCoin } = settings.value;
      return { app_config: appConfig, glod_coin: goldCoin }[readText(args, 'key')];
    },
    clearCache: () => null,
    save_photo_gallery: (args) => savePicture(phone, readText(args, 'image_url')),
  });
  // A host on Android sends the device id once it knows it.
  if (phone.platform === 'android') phone.emit('com.lumavox.kivo/router', { deviceId: identity.deviceId });

  let previous = settings.value;
  settings.addListener(() => {
    const { appConfig, goldCoin } = settings.value;
    if (appConfig !== previous.appConfig || goldCoin !== previous.goldCoin)
      void phone.call('common', 'settings_update');
    previous = settings.value;
  });
}

/** Saves a picture in the browser's folder for downloads, which takes the place of the phone's gallery. */
async function savePicture(phone: Phone, address: string): Promise<boolean> {
  const response = await fetchPicture(phone, address);
  if (!response.ok) return false;
  const link = document.createElement('a');
  link.href = URL.createObjectURL(await response.blob());
  link.download = address.split('/').pop() ?? 'picture';
  link.click();
  URL.revokeObjectURL(link.href);
  return true;
}
