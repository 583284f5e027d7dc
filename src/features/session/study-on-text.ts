/**
 * What the button for more words says once the day's words are learned. The last words of a book may be fewer than a
 * day's.
 */
export function studyOnText(dailyCount: number, wordsInBook: number, learned: number): string {
  const left = wordsInBook - learned;
  return `再学${left > 0 ? Math.min(dailyCount, left) : dailyCount}个`;
}
