import { Alog } from '~/host/alog';
import { AppSettingMethodChannel } from '~/host/app-setting';
import { hostPort } from '~/host/port';
import { AsyncMutex } from '~/toolkit/async-mutex';
import { ChangeNotifier } from '~/toolkit/notifier';
import { SpUtil } from './preferences';
import { SpKeys } from './sp-keys';

/** Counts the words of the new-words book that the learner has not looked at yet. */
export const NewWordUtil = {
  /** Notifies of each change of the count that the client makes. */
  changeNotifier: new ChangeNotifier(),

  getNewWordCount: () => attempt('getNewWordCount', read),

  /** Changes the count, but never below 0: a word that is taken out of the book may have been looked at already. */
  updateNewWordCount: (change: number) =>
    attempt('setNewWordCount', async () => write(Math.max(0, (await read()) + change))),

  resetNewWordCount: () => attempt('resetWordCount', () => write(0)),
};

const mutex = new AsyncMutex();

/** One operation at a time, so that none works on a count that another is about to replace. */
function attempt(name: string, operation: () => Promise<number>): Promise<number> {
  return mutex.run(() =>
    operation().catch(() => {
      Alog.error('NewWordUtil', `AppSettingMethodChannel --> ${name}  is error !!!`);
      return 0;
    }),
  );
}

/** On Android the host's own preferences hold the count. */
async function read(): Promise<number> {
  if (hostPort().platform !== 'android') return (await SpUtil.getInstance()).getInt(SpKeys.newWordCount, 0);
  const count = Number((await AppSettingMethodChannel.getSharedPreferencesValue(SpKeys.newWordCount)) ?? 0);
  if (!Number.isInteger(count)) throw new TypeError('The host keeps no integer');
  return count;
}

async function write(count: number): Promise<number> {
  if (hostPort().platform === 'android') {
    await AppSettingMethodChannel.saveSharedPreferences(SpKeys.newWordCount, String(count));
  } else {
    void (await SpUtil.getInstance()).putInt(SpKeys.newWordCount, count);
  }
  NewWordUtil.changeNotifier.notifyListeners();
  return count;
}
