import { provideAccount } from './channels/account';
import { provideCommon } from './channels/common';
import { provideDevices } from './channels/devices';
import { provideImage } from './channels/image';
import { provideLog } from './channels/log';
import { provideNetwork } from './channels/network';
import { providePlayer } from './channels/player';
import { provideProjectMode } from './channels/project-mode';
import { providePushChannel } from './channels/push-channel';
import { provideSpeech } from './channels/speech';
import { provideStorage } from './channels/storage';
import { provideSystem } from './channels/system';
import { provideWebView } from './channels/web-view';
import { Screen } from './channels/window';
import { Databases } from './databases/databases';
import { Desk } from './desk';
import { type AppProcess, Phone } from './phone';
import type { Settings } from './settings';
import { claimFolder, Storage } from './storage';

/** The process of a page that holds more than the client, such as a test. It can't be ended. */
const endlessProcess: AppProcess = {
  id: 1,
  exit: () => {},
  restart: () => {
    throw new Error('Only the page /client can start the client again');
  },
};

interface StartOptions {
  settings?: Partial<Settings>;
  process?: AppProcess;
  /** The folder of the phone's files. By default, the one that `claimFolder` gives. */
  folder?: string;
}

/** Puts a phone into the page: `window.kivoHost` for the client, and `window.desk` for whoever tests it. */
export async function startDesk(options: StartOptions = {}): Promise<Desk> {
  const folder = options.folder ?? (await claimFolder());
  const firstStart = await isNewPhone(folder, options.settings?.firstStart);
  const phone = new Phone(folder, options.process ?? endlessProcess, { ...options.settings, firstStart });
  for (const provide of [
    provideAccount,
    provideCommon,
    provideDevices,
    provideImage,
    provideLog,
    provideNetwork,
    providePlayer,
    provideProjectMode,
    providePushChannel,
    provideSpeech,
    provideStorage,
    provideSystem,
    provideWebView,
  ]) {
    provide(phone);
  }
  window.kivoHost = phone;
  window.desk = new Desk(phone, new Screen(phone));
  return window.desk;
}

/** Whether the phone began as a new one. With `shouldBeNew`, any other phone is erased, which makes it a new one. */
async function isNewPhone(folder: string, shouldBeNew = false): Promise<boolean> {
  const storage = new Storage(folder);
  if (shouldBeNew && !storage.get('is_new')) {
    storage.clear();
    await new Databases(folder).erase();
    storage.set('is_new', true);
  }
  return storage.get('is_new') === true;
}

/** For tests: a phone that keeps nothing yet. Unless `firstStart` is set, its learner has studied for months. */
export function startFreshDesk(settings: Partial<Settings> = {}): Promise<Desk> {
  return startDesk({ settings, folder: `test-${crypto.randomUUID()}` });
}
