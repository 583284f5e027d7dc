import { create, toBinary } from '@bufbuild/protobuf';
import { afterEach, expect, test } from 'vitest';
import { RespOfGetMyStudySchema } from '~/data/messages';
import { SpUtil } from '~/data/preferences';
import { SpKeys } from '~/data/sp-keys';
import { RecordingHost } from '~/host/host.testing';
import { OKToast } from '~/kit/toasts/ok-toast';
import { ToastManager } from '~/kit/toasts/toast-manager';
import { clock, delay } from '~/toolkit/clock';
import { show } from '~/toolkit/touch.testing';
import { noteFirstDay } from '../session/first-day';
import { LearnData } from '../session/learn-data';
import { dealExcitationToast } from './excitation-toast';

const host = RecordingHost.install();
host.answers['preferences getAll'] = {};
const preferences = await SpUtil.getInstance();
const start = new Date(2026, 4, 10, 12).getTime();
afterEach(() => clock.set(null));

/**
 * The text of the toast that comes some minutes after `start`, when the learner has studied so many seconds and words
 * today; empty if none comes.
 */
async function toastAfter(minutes: number, studyDuration: number, dailyTotalStudyCount: number): Promise<string> {
  clock.set(start + minutes * 60_000);
  const response = create(RespOfGetMyStudySchema, {
    studyDuration,
    userHistory: { maxDailyStudyDuration: 1800, maxDailyStudyVocCount: 100 },
    vocPackage: { userVocPack: { dailyTotalStudyCount } },
  });
  host.answers['wj_network send'] = () => ({
    status_code: 200,
    headers: {},
    body: toBinary(RespOfGetMyStudySchema, response),
  });
  await LearnData.instance.loadingStudyData();
  dealExcitationToast(preferences);
  await delay(20);
  const text = document.querySelector('[aria-live]')?.textContent ?? '';
  ToastManager.dismissAll();
  return text;
}

test('a toast tells of each new record of study time or words once, from the second day on', async () => {
  show(<OKToast>{null}</OKToast>);
  clock.set(start);
  noteFirstDay(preferences);
  expect(await toastAfter(1, 1805, 0)).toBe('');
  const day = 24 * 60;
  expect(await toastAfter(day, 1805, 99)).toBe('');
  expect(await toastAfter(day, 1870, 120)).toMatch('31分钟');
  expect(await toastAfter(day + 2, 1870, 120)).toMatch('120词');
  expect(await toastAfter(day + 4, 1870, 120)).toBe('');
  expect(await toastAfter(day + 5, 1870, 121)).toMatch('121词');
  // A record within a minute of the last toast gets no toast, not even later.
  expect(await toastAfter(day + 5.5, 1870, 122)).toBe('');
  expect(await toastAfter(day + 9, 1870, 122)).toBe('');
  expect(preferences.getInt(SpKeys.maxLearnWordsSp, 0)).toBe(122);
});
