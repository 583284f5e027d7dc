/** How many times faster than in life things move, and are seen. Only tests hurry. */
export const pace = { rate: 1 };
