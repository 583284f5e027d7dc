import type { RespOfGetMyStudy } from '~/data/messages';
import { LearnData } from '../session/learn-data';
import { studyOnText } from '../session/study-on-text';

/** Whether nothing of today's plan for the word book is left. */
export function isTodayDone({ vocPackage }: RespOfGetMyStudy): boolean {
  const { userVocPack, needReviewCount = 0 } = vocPackage ?? {};
  return LearnData.instance.isCompletedClockIn() && (userVocPack?.dailyRemainCount ?? 0) <= 0 && needReviewCount <= 0;
}

/** What the button that starts to study says. */
export function studyButtonLabel(data: RespOfGetMyStudy): string {
  const {
    userStudyVocCount = 0,
    dailyTotalStudyCount = 0,
    dailyStudyCount = 0,
    dailyPlanCount = 0,
    remainCountPerRound = 0,
  } = data.vocPackage?.userVocPack ?? {};
  const isTarget = LearnData.instance.useTargetStyleABTest;
  if ((isTarget ? dailyTotalStudyCount : dailyStudyCount) === 0) return '开始学习';
  const isRoundDone = dailyPlanCount > 0 && dailyTotalStudyCount > 0 && remainCountPerRound <= 0;
  if (!(isTarget ? isRoundDone : isTodayDone(data))) return '继续学习';
  return studyOnText(dailyPlanCount, data.vocPackage?.pack?.vocCount ?? 0, userStudyVocCount);
}
