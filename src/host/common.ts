import { run } from '~/toolkit/run';
import { type HostMap, type HostValue, hostPort, isHostMap } from './port';

const orNull = (answer: Promise<HostValue>) => answer.catch(() => null);

const ask = (method: string, args?: HostMap) => orNull(hostPort().ask('common', method, args));

const mapOrNull = async (answer: Promise<HostValue>): Promise<HostMap | null> => {
  const value = await orNull(answer);
  return isHostMap(value) ? value : null;
};

const askForMap = (method: string) => mapOrNull(hostPort().ask('common', method));

/** The host's small services. A call that fails gives null or false. */
export const CommonPlugin = {
  /** The ids that the push connection needs. Without a timeout, since without these ids no messages come. */
  getAppInfo: () => mapOrNull(hostPort().invoke('common', 'getAppInfo')),

  /** What the client adds to the addresses of the service's web pages, as query parameters. */
  getNetworkCommonParams: () => askForMap('getNetworkCommonParams'),

  /** What the service wants to know of the phone along with a learner's feedback. */
  getFeedbackParams: () => askForMap('getFeedbackParams'),

  getAppSettingItemByKey: (key: string) => ask('getAppSettingItemByKey', { key }),

  savePhotoGallery: async (imageUrl: string) =>
    (await orNull(hostPort().invoke('common', 'save_photo_gallery', { image_url: imageUrl }))) === true,

  clearCache: (): Promise<boolean> =>
    hostPort()
      .invoke('common', 'clearCache')
      .then(
        () => true,
        () => false,
      ),

  /** Calls back whenever the host's remote settings have changed. */
  prepare(onSettingsUpdate: () => void): void {
    hostPort().handle('common', (method) => {
      if (method !== 'settings_update') return false;
      run('uncaught', onSettingsUpdate);
      return true;
    });
  },
};
