import type { HostMap } from '~/host/port';
import type { Phone } from '../phone';
import type { StoredValue } from '../storage';
import { readNumber, readText } from '../values';

/** The values that the client keeps on the phone, and those that it shares with the host. */
export function provideStorage(phone: Phone): void {
  const preferences = phone.storage.part('preferences');
  phone.provide('preferences', {
    // On Android, this tells whether the learner has used the app before, and so needs no welcome.
    getAll: () => ({ skipLandingOfInstalledBefore: Number(!phone.settings.value.firstStart), ...preferences.all() }),
    set: (args) => {
      preferences.set(readText(args, 'key'), (args as HostMap).value as StoredValue);
      return true;
    },
  });

  const hostPreferences = phone.storage.part('host_preferences');
  phone.provide('app_setting', {
    sava_sp: (args) => hostPreferences.set(readText(args, 'sp_key'), readText(args, 'sp_value')),
    get_sp_value: (args) => {
      const key = readText(args, 'sp_key');
      const value = hostPreferences.get(key);
      // The client writes this value as text and reads it as a number.
      return key === 'newWordCount' ? Number(value ?? 0) : value;
    },
  });

  const sharedValues = phone.storage.part('data_center');
  phone.provide('data_center', {
    putInt: (args) => sharedValues.set(readText(args, 'key'), readNumber(args, 'value')),
    getStringExternal: (args) => {
      const key = readText(args, 'key');
      const { firstStart, appVersion } = phone.settings.value;
      // On iOS, a text under this key tells that the learner needs no welcome.
      if (key === 'new_landing_shown_ver') return firstStart ? '' : appVersion;
      return sharedValues.get(key);
    },
  });
}
