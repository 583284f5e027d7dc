const most = 5;

/** Those of a word's meanings that find room, without empty ones. */
export function focusMeanings(explains: readonly string[]): string[] {
  return explains.slice(0, most).filter(Boolean);
}
