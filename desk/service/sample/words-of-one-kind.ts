/**
 * Words that are only nouns, only verbs or only adjectives, but for rare uses such as "to frequent". So they hardly
 * ever fit a gap for another part of speech. This can't be looked up: the dictionary doesn't tell all parts of speech,
 * as in "to crowd" or "the decrease".
 */
export const wordsOfOneKind = `
accident activity ancestor architect candidate ceremony citizen creature galaxy glacier habit incident kingdom laboratory
microscope miracle opinion opportunity passenger victory
achieve admire apologize arrive behave belong borrow celebrate communicate complain congratulate convince describe
discover discuss donate emerge encourage explain forgive hesitate ignore imagine introduce invent obey organize protect
accurate awkward careful curious delicate diligent eager elegant enormous fragile frequent generous grateful honest
jealous loyal magnificent mysterious numerous precious
`
  .trim()
  .split(/\s+/);

/** Words that can't fill a gap for a noun, a verb or an adjective. */
export const littleWords = ['between', 'without', 'meanwhile'];
