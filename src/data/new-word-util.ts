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

  getNewWordCount: () => runAlone('getNewWordCount', readCount),

  /** Changes the count, but never below 0: a word that is taken out of the book may have been looked at already. */
  updateNewWordCount: (change: number) =>
    runAlone('setNewWordCount', async () => writeCount(Math.max(0, (await readCount()) + change))),

  resetNewWordCount: () => runAlone('resetWordCount', () => writeCount(0)),
};

const mutex = new AsyncMutex();

/** One operation at a time, so that none works on a count that another is about to replace. */
function runAlone(name: string, operation: () => Promise<number>): Promise<number> {
  return mutex.run(() =>
    operation().catch(() => {
      Alog.error('NewWordUtil', `AppSettingMethodChannel --> ${name}  is error !!!`);
      return 0;
    }),
  );
}

/** On Android the host's own preferences hold the count. */
async function readCount(): Promise<number> {
  if (hostPort().platform !== 'android') return (await SpUtil.getInstance()).getInt(SpKeys.newWordCount, 0);
  const count = Number((await AppSettingMethodChannel.getSharedPreferencesValue(SpKeys.newWordCount)) ?? 0);
  if (!Number.isInteger(count)) throw new TypeError('The host keeps no integer');
  return count;
}

async function writeCount(count: number): Promise<number> {
  if (hostPort().platform === 'android') {
    await AppSettingMethodChannel.saveSharedPreferences(SpKeys.newWordCount, String(count));
  } else {
    void (await SpUtil.getInstance()).putInt(SpKeys.newWordCount, count);
  }
  NewWordUtil.changeNotifier.notifyListeners();
  return count;
}
