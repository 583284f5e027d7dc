const step = 5;
const mostWords = 100;

/** A choice of how many words to learn a day, and the days that the rest of the book then takes. */
export interface PlanRow {
  dailyCount: number;
  finishDays: number;
}

export function planRows(wordsLeft: number): PlanRow[] {
  if (wordsLeft <= -step) return [];
  const rows: PlanRow[] = [];
  for (let dailyCount = step; dailyCount <= mostWords; dailyCount += step) {
    rows.push({ dailyCount, finishDays: Math.max(1, Math.ceil(wordsLeft / dailyCount)) });
    if (dailyCount >= wordsLeft) break;
  }
  return rows;
}

/** The row that comes nearest to a plan. */
export function rowOf(dailyCount: number, rows: readonly PlanRow[]): number {
  return Math.max(0, Math.min(rows.length, Math.round(dailyCount / step)) - 1);
}
