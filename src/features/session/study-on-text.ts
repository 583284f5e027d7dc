/**
 * What the button for more words says once the day's words are learned. The last words of a book may be fewer than a
 * day's.
 */
export function studyOnText(dailyCount: number, wordsInBook: number, learnedCount: number): string {
  const leftCount = wordsInBook - learnedCount;
  return `再学${leftCount > 0 ? Math.min(dailyCount, leftCount) : dailyCount}个`;
}
