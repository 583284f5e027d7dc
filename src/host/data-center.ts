import { hostPort, unlessRefused } from './port';

/** Values that the host reads and writes too. */
export const DataHelper = {
  async putInt(key: string, value: number): Promise<void> {
    await unlessRefused(hostPort().invoke('data_center', 'putInt', { key, value }));
  },

  async getStringExternal(key: string): Promise<string | null> {
    const value = await hostPort().ask('data_center', 'getStringExternal', { key });
    return typeof value === 'string' ? value : null;
  },
};
