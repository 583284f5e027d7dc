import { AppSettingMethodChannel } from '~/host/app-setting';
import { hostPort } from '~/host/port';
import { clock } from '~/toolkit/clock';
import { DateUtils } from '~/toolkit/date-utils';
import { Preference } from './preference';
import { SpUtil } from './preferences';
import { SpKeys } from './sp-keys';
import { User } from './user';

export type Pronunciation = 'US' | 'UK';

/** The pronunciation in use, by which pages choose a word's sound and phonetics. */
export const pronunciationPrefer = new Preference<Pronunciation>(SpKeys.pronunciation, 'US', 'phone', ['US', 'UK']);

export async function savePronunciationPrefer(pronunciation: Pronunciation): Promise<void> {
  pronunciationPrefer.value = pronunciation;
  await copyPronunciationPrefer('_setPronunciation');
}

/** The words on an Android phone's lock screen sound as those here. */
export async function copyPronunciationPrefer(step: string): Promise<void> {
  if (hostPort().platform !== 'android') return;
  await AppSettingMethodChannel.copy(SpKeys.pronunciationPrefer, pronunciationPrefer.value, 'MineSettingsPage', step);
}

/** Words that are judged unknown go into the new-words book by themselves. */
export const autoAdd = new Preference(SpKeys.autoAdd, false);
/** New words come without their clip first. The service keeps this too, and what it says counts. */
export const skipVideo = new Preference(SpKeys.skipVideo, false);

/** How many answers in a row were right today, in exercises and in reviews. */
export const exerciseRightNum = () => readToday(SpKeys.exerciseRightNum);
export const saveExerciseRightNum = (count: number) => saveToday(SpKeys.exerciseRightNum, count);
export const reviewRightNum = () => readToday(SpKeys.reviewRightNum);
export const saveReviewRightNum = (count: number) => saveToday(SpKeys.reviewRightNum, count);

/** Whether the video that ends the very first exercise session was shown. */
export async function getNormalCompleteFlag(): Promise<boolean> {
  return (await SpUtil.getInstance()).getBool(SpKeys.normalComplete, false);
}

export async function saveNormalCompleteFlag(): Promise<void> {
  void (await SpUtil.getInstance()).putBool(SpKeys.normalComplete, true);
}

/** Notes that today's exercises were introduced. */
export async function saveCountDownShowFlag(): Promise<void> {
  void (await SpUtil.getInstance()).putString(SpKeys.learnCountDownShow, today());
}

const today = () => DateUtils.apiDayFormat(clock.date());
const ofLearner = (key: string) => `${key}${User.instance.userId ?? ''}`;

/** A count is stored with its day, and is 0 on any other. */
async function readToday(key: string): Promise<number> {
  const text = (await SpUtil.getInstance()).getString(ofLearner(key));
  const [day, count] = text?.split('@') ?? [];
  if (day !== today() || count === undefined) return 0;
  if (/^\d+$/.test(count)) return Number(count);
  console.log(`"${count}" is no count`);
  return 0;
}

async function saveToday(key: string, count: number): Promise<void> {
  void (await SpUtil.getInstance()).putString(ofLearner(key), `${today()}@${count}`);
}
