import { run } from '~/toolkit/run';
import { type HostMap, type HostValue, hostPort, isHostMap } from './port';

const orNull = (answer: Promise<HostValue>) => answer.catch(() => null);

const ask = (method: string, args?: HostMap) => orNull(hostPort().ask('common', method, args));

const askForMap = async (method: string): Promise<HostMap | null> => {
  const answer = await ask(method);
  return isHostMap(answer) ? answer : null;
};

/** The host's small services. A call that fails gives nothing. */
export const CommonPlugin = {
  getAppInfo: () => askForMap('getAppInfo'),

  /** What the host adds to every request of its own. */
  getNetworkCommonParams: () => askForMap('getNetworkCommonParams'),

  /** What the service wants to know of the phone along with a learner's feedback. */
  getFeedbackParams: () => askForMap('getFeedbackParams'),

  getAppSettingItemByKey: (key: string) => ask('getAppSettingItemByKey', { key }),

  savePhotoGallery: async (imageUrl: string) =>
    (await orNull(hostPort().invoke('common', 'save_photo_gallery', { image_url: imageUrl }))) === true,

  /** Whether the host could do it. */
  clearCache: (): Promise<boolean> =>
    hostPort()
      .invoke('common', 'clearCache')
      .then(
        () => true,
        () => false,
      ),

  /** Answers the calls that the host makes on this channel. */
  prepare(onSettingsUpdate: () => void): void {
    hostPort().handle('common', (method) => {
      if (method !== 'settings_update') return false;
      run('uncaught', onSettingsUpdate);
      return true;
    });
  },
};
