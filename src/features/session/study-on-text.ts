/** What the button for another round says. The last words of a book may be fewer than a day's. */
export const studyOnText = (dailyCount: number, wordsInBook: number, learned: number): string =>
  `再学${Math.min(dailyCount, wordsInBook - learned)}个`;
