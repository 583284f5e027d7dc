import { type HostValue, hostPort } from './port';

/** The host application's own preferences. */
export const AppSettingMethodChannel = {
  getSharedPreferencesValue(spKey: string): Promise<HostValue> {
    return hostPort().invoke('app_setting', 'get_sp_value', { sp_key: spKey });
  },

  async saveSharedPreferences(spKey: string, spValue: string): Promise<void> {
    await hostPort().invoke('app_setting', 'sava_sp', { sp_key: spKey, sp_value: spValue });
  },
};
