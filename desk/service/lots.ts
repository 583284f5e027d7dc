/** Brings things into an order that looks drawn by lot, and is the same one for the same seed. */
export function drawLots<Item>(items: readonly Item[], seed: string): Item[] {
  let state = [...seed].reduce((hash, letter) => (hash * 31 + letter.charCodeAt(0)) % 2147483647, 7);
  const lots = items.map((item) => {
    state = (state * 48271) % 2147483647;
    return { item, lot: state };
  });
  return lots.sort((a, b) => a.lot - b.lot).map(({ item }) => item);
}
