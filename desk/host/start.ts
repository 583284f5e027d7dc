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
import { Desk } from './desk';
import { type AppProcess, Phone } from './phone';
import type { Settings } from './settings';
import { claimFolder } from './storage';

/** Of a page that holds more than the client, such as a test. */
const process: AppProcess = {
  id: 1,
  exit: () => {},
  restart: () => {
    throw new Error('Only the page /client can start the client again');
  },
};

interface Start {
  settings?: Partial<Settings>;
  process?: AppProcess;
  /** Where the phone keeps its files. Without a name, where this page kept them before. */
  folder?: string;
}

/** Puts a phone into the page: `window.kivoHost` for the client, and `window.desk` for whoever tests it. */
export async function startDesk(start: Start = {}): Promise<Desk> {
  const phone = new Phone(start.folder ?? (await claimFolder()), start.process ?? process, start.settings ?? {});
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

/** A phone on which the app has just been installed, for a test. */
export function startFreshDesk(settings: Partial<Settings> = {}): Promise<Desk> {
  return startDesk({ settings, folder: `test-${crypto.randomUUID()}` });
}
