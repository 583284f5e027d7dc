import { irregularWords } from './sample/irregular-words';

/** The endings that a word of each kind takes. */
const endings: Record<string, string[]> = {
  'n.': ['s', "'s"],
  'pron.': ["'s", "'m", "'re", "'ve", "'ll", "'d"],
  'num.': ['s'],
  'v.': ['s', 'ing', 'ed'],
  'adj.': ['ly', 'er', 'est'],
};

/** How a word and its ending, with a "+" between them, are written together. */
const spelling: [RegExp, string][] = [
  [/(?<=s|x|z|ch|sh)\+s/, 'es'],
  [/(?<=[^aeiou])y\+s/, 'ies'],
  [/(?<=[^aeiou])y\+(?=[el])/, 'i'],
  [/(?<=[^aeiou]l)e\+l|(?<=full)\+l/, ''],
  [/e\+(?=e)/, ''],
  [/ie\+(?=i)/, 'y'],
  [/(?<=.[^eo])e\+(?=i)/, ''],
  [/^([^aeiou]*[aeiou])([^aeiouwxy])\+(?=[ei])/, '$1$2$2'],
  [/\+/, ''],
];

const irregular = new Map(irregularWords.map(([word, ...forms]) => [word, forms]));
const irregularForms = new Set([...irregular.values()].flat());

/** The forms of a word of these kinds, such as "stops", "stopping" and "stopped" of the verb "stop". */
export function formsOf(word: string, kinds: readonly string[]): string[] {
  if (irregularForms.has(word)) return [];
  const own = irregular.get(word);
  const taken = kinds.flatMap((kind) => endings[kind] ?? []).filter((ending) => !own || !/^e/.test(ending));
  const regular = taken.flatMap((ending) => {
    // A longer word doubles its last letter or doesn't: "travelled", "visited".
    const doubled = /.[^aeiou][aeiou][^aeiouwxy]$/.test(word) && /^[ei]/.test(ending) ? [word + word.at(-1)] : [];
    return [word, ...doubled].map((stem) =>
      spelling.reduce((text, [from, to]) => text.replace(from, to), `${stem}+${ending}`),
    );
  });
  return [...(own ?? []), ...regular];
}
