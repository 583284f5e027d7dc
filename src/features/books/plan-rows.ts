export const dailyCountStep = 5;
export const mostDailyWords = 100;

/** A choice of how many words to learn a day, and the days that the rest of the book then takes. */
export interface PlanRow {
  dailyCount: number;
  finishDays: number;
  /** How many days after today the last day of study is. */
  daysAhead: number;
}

export function planRows(wordsLeft: number, learnedTodayCount = 0): PlanRow[] {
  if (wordsLeft <= -dailyCountStep) return [];
  const rows: PlanRow[] = [];
  for (let dailyCount = dailyCountStep; dailyCount <= mostDailyWords; dailyCount += dailyCountStep) {
    const daysFor = (words: number) => Math.max(1, Math.ceil(words / dailyCount));
    // Adds the words learned today, up to the daily count. Without them, the last day would come nearer while the
    // learner studies.
    const daysAhead = daysFor(wordsLeft + Math.min(learnedTodayCount, dailyCount)) - 1;
    rows.push({ dailyCount, finishDays: daysFor(wordsLeft), daysAhead });
    if (dailyCount >= wordsLeft) break;
  }
  return rows;
}

/** The index of the row that comes nearest to a plan. */
export function rowOf(dailyCount: number, rows: readonly PlanRow[]): number {
  return Math.max(0, Math.min(rows.length, Math.round(dailyCount / dailyCountStep)) - 1);
}
