/**
 * How many times as fast as normal each `Ticker` runs. The times for which taps are ignored after a movement or another
 * tap are as many times shorter. Only tests change it.
 */
export const pace = { rate: 1 };
