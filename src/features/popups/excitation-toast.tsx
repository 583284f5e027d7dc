import type { SpUtil } from '~/data/preferences';
import { SpKeys } from '~/data/sp-keys';
import { AppLogUtil } from '~/host/app-log';
import { ExcitationToastDialog, ToastType } from '~/kit/toasts/excitation-toast-dialog';
import { ToastUtil } from '~/kit/toasts/toast-util';
import { clock } from '~/toolkit/clock';
import { isFirstDay } from '../session/first-day';
import { LearnData } from '../session/learn-data';

interface DayRecord {
  type: ToastType;
  /** Minutes or words, as the toast shows them. */
  value: number;
  /** Seconds or words, as the analytics count them. */
  mostRecordedValue: number;
}

const pauseBetweenToasts = 60_000;
let lastToastTime = 0;

/**
 * Shows a toast for a new record of study time in a day, or else of words. None comes on the first day on this phone,
 * or within a minute of the last toast.
 */
export function dealExcitationToast(preferences: SpUtil): void {
  const record = takeTimeRecord(preferences) ?? takeWordRecord(preferences);
  const now = clock.now();
  if (!record || isFirstDay(preferences) || now - lastToastTime <= pauseBetweenToasts) return;
  lastToastTime = now;
  const { type, value, mostRecordedValue } = record;
  ToastUtil.showLongToast('', { child: <ExcitationToastDialog type={type} content={String(value)} /> });
  AppLogUtil.onEventV3('toast_show', {
    content: 'motivation_toast',
    type: type === ToastType.TIME ? 'time' : 'vocabulary_cnt',
    most_recorded_value: mostRecordedValue,
  });
}

function takeTimeRecord(preferences: SpUtil): DayRecord | null {
  const record = LearnData.instance.getUserHistoryRecord()?.maxDailyStudyDuration ?? 0;
  const secondsToday = LearnData.instance.getTodayLearnTime();
  const minutes = Math.floor(secondsToday / 60);
  if (!record || secondsToday < record || !storeIfHigher(preferences, SpKeys.maxLearnTimeSp, minutes)) return null;
  return { type: ToastType.TIME, value: minutes, mostRecordedValue: secondsToday };
}

function takeWordRecord(preferences: SpUtil): DayRecord | null {
  const record = LearnData.instance.getUserHistoryRecord()?.maxDailyStudyVocCount ?? 0;
  const wordsToday = LearnData.instance.getDailyVocPackage()?.userVocPack?.dailyTotalStudyCount ?? 0;
  if (!record || wordsToday < record || !storeIfHigher(preferences, SpKeys.maxLearnWordsSp, wordsToday)) return null;
  return { type: ToastType.WORD, value: wordsToday, mostRecordedValue: wordsToday };
}

/** Stores a value that is higher than all before it, even if no toast tells of it. Gives false for any other value. */
function storeIfHigher(preferences: SpUtil, key: string, value: number): boolean {
  if (value <= preferences.getInt(key, 0)) return false;
  void preferences.putInt(key, value);
  return true;
}
