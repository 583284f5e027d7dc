import { AwardType } from '~/data/messages';
import { dayAfter } from './days';

/** What the learner did on one day. */
export interface Day {
  /** The words learned, each with the learner's verdict: 1 known, 2 unknown, 3 uncertain, 4 too simple. */
  learned: Map<bigint, number>;
  /** The words reviewed, each with its stage. */
  reviewed: Map<bigint, { stage: number; isRight: boolean }>;
  seconds: number;
  isPlanDone: boolean;
  /** `times` is what the coins were multiplied by. */
  clockIn: { coins: number; award: AwardType; times?: number } | null;
}

/** The rewards for clocking in day after day. */
export const clockInPath = [
  { pointType: AwardType.Coin, pointDays: 2, pointCoins: 20 },
  { pointType: AwardType.Coin, pointDays: 4, pointCoins: 30 },
  { pointType: AwardType.Coin, pointDays: 6, pointCoins: 50 },
  { pointType: AwardType.Coin, pointDays: 8, pointCoins: 60 },
  { pointType: AwardType.Coin, pointDays: 10, pointCoins: 100 },
  { pointType: AwardType.Gift, pointDays: 15, pointCoins: 200 },
  { pointType: AwardType.Gift, pointDays: 20, pointCoins: 300 },
];

export const newDay = (): Day => ({
  learned: new Map(),
  reviewed: new Map(),
  seconds: 0,
  isPlanDone: false,
  clockIn: null,
});

export class Calendar {
  readonly days = new Map<string, Day>();

  /** The record of a day, to write in. */
  open(date: string): Day {
    const day = this.days.get(date) ?? newDay();
    this.days.set(date, day);
    return day;
  }

  /** The longest day, and the one with the most words; nothing before there has been any. */
  get best(): { maxDailyStudyDuration: number; maxDailyStudyVocCount: number } | undefined {
    const days = [...this.days.values()].filter(({ seconds }) => seconds);
    if (!days.length) return undefined;
    return {
      maxDailyStudyDuration: Math.max(...days.map(({ seconds }) => seconds)),
      maxDailyStudyVocCount: Math.max(...days.map(({ learned }) => learned.size)),
    };
  }

  get clockInCount(): number {
    return [...this.days.values()].filter((day) => day.clockIn).length;
  }

  /** The days clocked in without a break, up to this one. */
  streakUpTo(date: string): number {
    let count = 0;
    while (this.days.get(dayAfter(date, -count))?.clockIn) count++;
    return count;
  }
}
