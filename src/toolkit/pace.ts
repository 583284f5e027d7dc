/**
 * How many times as fast as in life each `Ticker` runs, and people are assumed to see what has moved. Only tests change
 * it.
 */
export const pace = { rate: 1 };
