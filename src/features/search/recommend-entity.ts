/** A word that the learner may want to look up, with its place in the service's list. */
export interface RecommendEntity {
  position: number;
  recommendText: string;
}

const batchSize = 6;

/**
 * The words that come after those on the screen, and at the end of the list the first ones again. None of them is on
 * the screen already, or was searched for lately.
 */
export function nextBatch(
  guesses: readonly RecommendEntity[],
  shownGuesses: readonly RecommendEntity[],
  searchedTexts: readonly string[],
): RecommendEntity[] {
  const start = shownGuesses.at(-1)?.position ?? 0;
  const isAtEnd = start === guesses.length - 1;
  const excluded = new Set([...searchedTexts, ...shownGuesses.map(({ recommendText }) => recommendText)]);
  const batch: RecommendEntity[] = [];
  for (const guess of isAtEnd ? guesses : [...guesses.slice(start), ...guesses]) {
    if (batch.length === batchSize) break;
    if (excluded.has(guess.recommendText)) continue;
    excluded.add(guess.recommendText);
    batch.push(guess);
  }
  return batch;
}
