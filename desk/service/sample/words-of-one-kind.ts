/**
 * Nouns, verbs and adjectives that are nothing else, so that they can't fill a gap which another kind of word leaves. Many
 * words can, as the dictionary doesn't tell all that they are: "the delay", "to benefit".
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

/** Fit for no such gap at all. */
export const littleWords = ['between', 'without', 'meanwhile'];
