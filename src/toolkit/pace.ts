/**
 * How fast all things move, and people are assumed to see them: 1 is as in life, 8 is eight times as fast. Only tests
 * change it.
 */
export const pace = { rate: 1 };
