/**
 * The speed of all animations: 1 in life, and 8 for eight times as fast. The times in which taps are ignored, after a
 * movement or another tap, get shorter with it. Only tests change it.
 */
export const pace = { rate: 1 };
