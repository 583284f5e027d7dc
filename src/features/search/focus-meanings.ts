const mostMeanings = 5;

/** The first few meanings of a word, without empty ones. */
export function focusMeanings(explains: readonly string[]): string[] {
  return explains.slice(0, mostMeanings).filter(Boolean);
}
