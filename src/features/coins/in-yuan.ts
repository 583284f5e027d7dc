/** Writes an amount in yuan, with at least one decimal: 3.0, 12.5, 19.99. */
export const inYuan = (cents: number): string => (cents % 100 ? String(cents / 100) : (cents / 100).toFixed(1));
