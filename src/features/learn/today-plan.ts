import type { RespOfGetMyStudy } from '~/data/messages';
import { isRoundDone, LearnData } from '../session/learn-data';
import { studyOnText } from '../session/study-on-text';

/** Whether the learner has clocked in today, and nothing is left of the day's plan for the word book. */
export function isTodayDone({ vocPackage }: RespOfGetMyStudy): boolean {
  const { userVocPack, needReviewCount = 0 } = vocPackage ?? {};
  return LearnData.instance.isCompletedClockIn() && (userVocPack?.dailyRemainCount ?? 0) <= 0 && needReviewCount <= 0;
}

export function studyButtonLabel(data: RespOfGetMyStudy): string {
  const { pack, userVocPack: words } = data.vocPackage ?? {};
  const isTargetStyle = LearnData.instance.useTargetStyleABTest;
  if (!words || (isTargetStyle ? words.dailyTotalStudyCount : words.dailyStudyCount) === 0) return '开始学习';
  if (!(isTargetStyle ? isRoundDone(words) : isTodayDone(data))) return '继续学习';
  return studyOnText(words.dailyPlanCount, pack?.vocCount ?? 0, words.userStudyVocCount);
}
