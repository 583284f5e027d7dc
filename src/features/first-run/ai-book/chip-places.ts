const [width, height, gap] = [104, 44, 16];

/** How many chips each of the three rows holds. What is left over goes to the first rows. */
function chipsPerRow(count: number): number[] {
  const [whole, rest] = [Math.floor(count / 3), count % 3];
  return [whole + Number(rest >= 1), whole + Number(rest === 2), whole];
}

/**
 * The place of each chip in three rows, and the size of them all. With up to eight chips, the last row is shifted to
 * the right.
 */
export function placeChips(count: number): { places: { x: number; y: number }[]; width: number; height: number } {
  const places = chipsPerRow(count).flatMap((length, row) => {
    const start = row === 2 && count <= 8 ? gap + (width + gap) / 2 : gap;
    return Array.from({ length }, (_, index) => ({ x: start + index * (width + gap), y: row * (height + gap) }));
  });
  return {
    places,
    width: places.length ? Math.max(...places.map(({ x }) => x)) + width + gap : 0,
    height: places.length ? Math.max(...places.map(({ y }) => y)) + height : 0,
  };
}
