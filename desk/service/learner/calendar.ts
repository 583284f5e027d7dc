import { AwardType } from '~/data/messages';
import { shuffle } from '../shuffle';
import { dayAfter, daysBetween } from './days';
import type { Plan, StudyRound } from './learner';

/** What the learner did on one day. */
export interface Day {
  /** The words learned, each with the learner's verdict: 1 known, 2 unknown, 3 uncertain, 4 too simple. */
  learnedWords: Map<bigint, number>;
  /** The words reviewed, each with the stage that it had before the answer (see `stageOf`). */
  reviewedWords: Map<bigint, { stage: number; isRight: boolean }>;
  /** The day's last round in each book. */
  studyRounds: Map<Plan, StudyRound>;
  /** The study time. */
  seconds: number;
  isPlanDone: boolean;
  clockIn: ClockIn | null;
}

export interface ClockIn {
  coins: number;
  award: AwardType;
  /** By what the coins have been multiplied so far; 0 before they are paid. It grows when teammates clock in. */
  paidRate: number;
  /** The team whose clock-ins multiply the coins. Another team that the learner joins on the same day doesn't. */
  teamId?: bigint;
}

/** The reward on the last of `pointDays` days that were clocked in without a break. */
interface Reward {
  pointType: AwardType;
  pointDays: number;
  pointCoins: number;
}

const ordinaryCoins = 20;
const giftCoins = [200, 300, 500];
/** After so many days in a row the rewards begin anew. */
const rewardCycleDays = 28;

/** The coins grow through the first week, and each week ends with a gift, drawn by lot. */
function rewardOf(pointDays: number, date: string): Reward {
  const day = 1 + ((pointDays - 1) % rewardCycleDays);
  if (day % 7 === 0) return { pointType: AwardType.Gift, pointDays, pointCoins: shuffle(giftCoins, date)[0] ?? 0 };
  return { pointType: AwardType.Coin, pointDays, pointCoins: ordinaryCoins + (day < 7 ? 5 * day : 0) };
}

export const isSpecialReward = ({ pointCoins }: Reward): boolean => pointCoins > ordinaryCoins;

/** How many words were learned on a day, without those that were too simple. */
export const countLearnedWords = ({ learnedWords }: Day): number =>
  [...learnedWords.values()].filter((verdict) => verdict !== 4).length;

export const newDay = (): Day => ({
  learnedWords: new Map(),
  reviewedWords: new Map(),
  studyRounds: new Map(),
  seconds: 0,
  isPlanDone: false,
  clockIn: null,
});

export class Calendar {
  readonly days = new Map<string, Day>();

  /** The record of a day. If there is none yet, it is begun. */
  openDay(date: string): Day {
    const day = this.days.get(date) ?? newDay();
    this.days.set(date, day);
    return day;
  }

  /** The learner's records: the most seconds and the most words of a day. Undefined before any study time. */
  get dailyMaxima(): { maxDailyStudyDuration: number; maxDailyStudyVocCount: number } | undefined {
    const days = [...this.days.values()].filter(({ seconds }) => seconds);
    if (!days.length) return undefined;
    return {
      maxDailyStudyDuration: Math.max(...days.map(({ seconds }) => seconds)),
      maxDailyStudyVocCount: Math.max(...days.map(countLearnedWords)),
    };
  }

  get clockInCount(): number {
    return [...this.days.values()].filter((day) => day.clockIn).length;
  }

  /** How many days were clocked in without a break, up to this one. */
  streakUpTo(date: string): number {
    let count = 0;
    while (this.days.get(dayAfter(date, -count))?.clockIn) count++;
    return count;
  }

  /** What clocking in on a day brings, if the learner misses no day from today until then. */
  rewardOn(date: string, today = date): Reward {
    const last = this.days.get(today)?.clockIn ? today : dayAfter(today, -1);
    return rewardOf(this.streakUpTo(last) + daysBetween(last, date), date);
  }

  /** The special rewards of the 28-day cycle in which a day falls, if the learner misses no day until then. */
  clockInPath(date: string, today = date): Reward[] {
    const { pointDays } = this.rewardOn(date, today);
    const first = pointDays - ((pointDays - 1) % rewardCycleDays);
    const cycle = Array.from({ length: rewardCycleDays }, (_, index) => first + index);
    return cycle.map((days) => rewardOf(days, dayAfter(date, days - pointDays))).filter(isSpecialReward);
  }
}
