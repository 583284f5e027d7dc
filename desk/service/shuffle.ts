/** The same seed always gives the same order. */
export function shuffle<Item>(items: readonly Item[], seed: string): Item[] {
  let state = [...seed].reduce((hash, letter) => (hash * 31 + letter.charCodeAt(0)) % 2147483647, 7);
  const lots = items.map((item) => {
    state = (state * 48271) % 2147483647;
    return { item, lot: state };
  });
  return lots.sort((a, b) => a.lot - b.lot).map(({ item }) => item);
}
