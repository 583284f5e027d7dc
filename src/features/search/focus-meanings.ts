const mostMeanings = 5;

/** As many of a word's meanings as there is room for, without empty ones. */
export function focusMeanings(explains: readonly string[]): string[] {
  return explains.slice(0, mostMeanings).filter(Boolean);
}
