import { AppSettingMethodChannel } from '~/host/app-setting';
import { hostPort } from '~/host/port';
import { clock } from '~/toolkit/clock';
import { DateUtils } from '~/toolkit/date-utils';
import { Preference } from './preference';
import { SpKeys } from './sp-keys';

export type Pronunciation = 'US' | 'UK';

/** The pronunciation in use, by which pages choose a word's sound and phonetics. */
export const pronunciationPrefer = new Preference<Pronunciation>(SpKeys.pronunciation, 'US', 'phone', ['US', 'UK']);

export async function savePronunciationPrefer(pronunciation: Pronunciation): Promise<void> {
  pronunciationPrefer.value = pronunciation;
  await copyPronunciationPrefer('_setPronunciation');
}

/**
 * Copies the pronunciation to an Android host's own preferences. `step` names the occasion in the log if that fails.
 */
export async function copyPronunciationPrefer(step: string): Promise<void> {
  if (hostPort().platform !== 'android') return;
  await AppSettingMethodChannel.copySettingToHost(
    SpKeys.pronunciationPrefer,
    pronunciationPrefer.value,
    'MineSettingsPage',
    step,
  );
}

/** Whether words that the learner doesn't know are added to the new-words book automatically. */
export const addsUnknownWords = new Preference(SpKeys.autoAdd, false);
/**
 * Whether new words are explained without playing their clips first. The service keeps this too, and its value counts.
 */
export const skipVideo = new Preference(SpKeys.skipVideo, false);

const exerciseRightCount = new Preference<string>(SpKeys.exerciseRightNum, '', 'learner');
const reviewRightCount = new Preference<string>(SpKeys.reviewRightNum, '', 'learner');

/** How many answers in a row were right today: one count for exercises, another for reviews. */
export const exerciseRightNum = () => readTodaysCount(exerciseRightCount);
export const saveExerciseRightNum = (count: number) => saveTodaysCount(exerciseRightCount, count);
export const reviewRightNum = () => readTodaysCount(reviewRightCount);
export const saveReviewRightNum = (count: number) => saveTodaysCount(reviewRightCount, count);

const normalComplete = new Preference(SpKeys.normalComplete, false);

/** Whether the video that praises the learner for the first completed day was shown. */
export const getNormalCompleteFlag = () => normalComplete.read();
export const saveNormalCompleteFlag = () => normalComplete.save(true);

const countDownShownDay = new Preference<string>(SpKeys.learnCountDownShow, '');

/** Notes that the count-down before the exercises was shown today. */
export const saveCountDownShowFlag = () => countDownShownDay.save(today());

const today = () => DateUtils.apiDayFormat(clock.date());

/** A count is stored with its day, and is 0 on any other. */
async function readTodaysCount(setting: Preference<string>): Promise<number> {
  const [day, count] = (await setting.read()).split('@');
  if (day !== today() || count === undefined) return 0;
  if (/^\d+$/.test(count)) return Number(count);
  console.log(`"${count}" is no count`);
  return 0;
}

const saveTodaysCount = (setting: Preference<string>, count: number) => setting.save(`${today()}@${count}`);
