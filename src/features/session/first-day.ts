import type { SpUtil } from '~/data/preferences';
import { SpKeys } from '~/data/sp-keys';
import { clock } from '~/toolkit/clock';
import { DateUtils } from '~/toolkit/date-utils';

const today = () => DateUtils.chinaFormatDay(clock.date());

/** Whether this is the client's first day on this phone. */
export function isFirstDay(preferences: SpUtil): boolean {
  const firstDay = preferences.getString(SpKeys.firstUserDataSp);
  return !firstDay || firstDay === today();
}

/** Notes the day of the very first start. */
export function noteFirstDay(preferences: SpUtil): void {
  if (!preferences.getString(SpKeys.firstUserDataSp)) void preferences.putString(SpKeys.firstUserDataSp, today());
}
