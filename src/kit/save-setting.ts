import type { Preference } from '~/data/preference';
import { S } from './texts';
import { ToastUtil } from './toasts/toast-util';

/**
 * Switches a setting that the phone keeps, and gives whether the phone stored it. If not, the old value returns, and a
 * toast tells the learner.
 */
export async function saveSetting(setting: Preference<boolean>, isOn: boolean): Promise<boolean> {
  if (await setting.save(isOn)) return true;
  if (setting.value === isOn) setting.value = !isOn;
  ToastUtil.showShortToast(S.tryLater);
  return false;
}
