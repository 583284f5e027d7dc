import { run } from '~/toolkit/run';
import { type HostMap, type HostValue, hostPort, isHostMap } from './port';

/** The host's small services. A call that fails gives nothing. */
const call = (method: string, args?: HostMap): Promise<HostValue> =>
  hostPort()
    .invoke('common', method, args)
    .catch(() => null);

const callForMap = async (method: string): Promise<HostMap | null> => {
  const answer = await call(method);
  return isHostMap(answer) ? answer : null;
};

export const CommonPlugin = {
  getAppInfo: () => callForMap('getAppInfo'),

  /** What the host adds to every request of its own. */
  getNetworkCommonParams: () => callForMap('getNetworkCommonParams'),

  /** What the service wants to know of the phone along with a learner's feedback. */
  getFeedbackParams: () => callForMap('getFeedbackParams'),

  getAppSettingItemByKey: (key: string) => call('getAppSettingItemByKey', { key }),

  savePhotoGallery: async (imageUrl: string) => (await call('save_photo_gallery', { image_url: imageUrl })) === true,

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
