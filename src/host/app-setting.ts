import { Alog } from './alog';
import { type HostValue, hostPort } from './port';

/** The host application's own preferences. */
export const AppSettingMethodChannel = {
  getSharedPreferencesValue(spKey: string): Promise<HostValue> {
    return hostPort().ask('app_setting', 'get_sp_value', { sp_key: spKey });
  },

  async saveSharedPreferences(spKey: string, spValue: string): Promise<void> {
    await hostPort().ask('app_setting', 'sava_sp', { sp_key: spKey, sp_value: spValue });
  },

  /** For a setting that the host needs itself, such as for the lock screen. A failure is only logged. */
  async copySettingToHost(spKey: string, value: string | boolean, tag: string, step: string): Promise<void> {
    await AppSettingMethodChannel.saveSharedPreferences(spKey, String(value)).catch(() =>
      Alog.error(tag, `${step} --> saveSharedPreferences  is error !!!`),
    );
  },
};
