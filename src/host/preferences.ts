import { type HostMap, type HostPort, type HostValue, isHostMap } from './port';

/** What a phone keeps for the client: booleans, numbers, texts and lists of texts, each under a key. */
export const PhonePreferences = {
  async readAll(phone: HostPort): Promise<HostMap> {
    const values = await phone.invoke('preferences', 'getAll');
    if (!isHostMap(values)) throw new TypeError('The phone gives no preferences');
    return values;
  },

  async store(phone: HostPort, key: string, value: HostValue): Promise<boolean> {
    return (await phone.invoke('preferences', 'set', { key, value })) === true;
  },
};
