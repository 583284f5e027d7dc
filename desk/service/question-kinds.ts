/** The kinds of questions, by the numbers that the messages have for them. Each is a bit, so that a sum names several. */
export const choice = 1n;
export const wordForSentence = 4n;
export const sentence = 8n;
export const groups = 16n;
export const keyboard = 32n;
export const grid = 64n;
export const match = 128n;

export const everyKind = choice + wordForSentence + sentence + groups + keyboard + grid + match;
