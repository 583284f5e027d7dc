/** How many times faster than in life things move, and a person is assumed to see them. Only tests change it. */
export const pace = { rate: 1 };
