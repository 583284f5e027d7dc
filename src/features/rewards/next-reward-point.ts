import type { ClockInPoint } from '~/data/messages';

export interface NextRewardPoint {
  point: ClockInPoint;
  /** How many days after today the learner gets it, if they clock in every day. */
  days: number;
}

/**
 * The reward that comes next; after the last one, the path begins anew. Today's own reward isn't next, whether or not
 * the learner has clocked in for it. Also sorts `points` by their days.
 */
export function getNextRewardPoint(
  points: ClockInPoint[],
  continueClockInDays: number,
  todayIsClocked: boolean,
): NextRewardPoint | null {
  const today = todayIsClocked ? continueClockInDays : continueClockInDays + 1;
  const [first] = points.sort((a, b) => a.pointDays - b.pointDays);
  const next = points.find(({ pointDays }) => pointDays > today);
  if (next) return { point: next, days: next.pointDays - today };
  return first ? { point: first, days: first.pointDays } : null;
}
