type Rule = [spelling: RegExp, sound: string];

/** How a word is said in London and in New York. */
export interface Sounds {
  uk: string;
  us: string;
}

const british: Rule[] = [
  [/\(j\)/g, 'j'],
  [/aː/g, 'ɑː'],
  [/ɒː/g, 'ɒ'],
  // An r is heard only before a vowel.
  [/r(?![aeiuæɑɒɔəɜɪʊʌ])/g, ''],
];

const american: Rule[] = [
  [/\(j\)/g, ''],
  [/aː/g, 'æ'],
  [/ɒː/g, 'ɔː'],
  [/ɒ/g, 'ɑː'],
  [/əʊ/g, 'oʊ'],
  [/(?<!a)([ɪeʊ])ər/g, '$1r'],
  [/ʌr/g, 'ɜːr'],
];

/** How the lexicon writes sounds, and how everybody else does. */
const signs: Rule[] = [
  [/\^/g, 'g'],
  // Only the first way to say a word counts.
  [/\\.*|[;/].*|\. .*|(?<=.),[\s'-].*|\(r\)|[()?@]/g, ''],
  [/\./g, 'ˌ'],
  [/['’]/g, 'ˈ'],
  [/,/g, 'ˌ'],
  [/:/g, 'ː'],
  [/ә/g, 'ə'],
  [/əj(?!u:)/g, 'əu'],
  [/[єε]/g, 'e'],
  [/g/g, 'ɡ'],
  [/əː/g, 'ɜː'],
  [/ɒː/g, 'ɔː'],
  [/ɒi/g, 'ɔɪ'],
  [/i(?![ː]|$)/g, 'ɪ'],
  [/(?<=[eaɔ])i$/g, 'ɪ'],
  [/u(?!ː)/g, 'ʊ'],
  [/^(ˈ?)hw/, '$1w'],
  [/(?<=[tdnsθz])j(?=uː|ʊə)/g, '(j)'],
  [/ɒ(?=[ŋfθsɡ])/g, 'ɒː'],
];

/** Where Americans say an r or an "æ" that the lexicon, which is British, doesn't tell: the letters do. */
const fromLetters: [letters: RegExp, ...Rule][] = [
  [/r/, /(ɜː|eə|aɪə|aʊə|ɪə(?=$|[rɪ])|ʊə(?=$|r))(?!r)/g, '$1r'],
  [/[ao]r(?![aeiouyr])|[ou]re|our|oor|oar/, /ɔː(?!r)/g, 'ɔːr'],
  [/ar(?![aeiouyr])|ear/, /ɑː(?!r)/g, 'ɑːr'],
  [/a(?![lhr]|ther)/, /ɑː(?!r)/g, 'aː'],
  [/re?s?$/, /(?<!r)ə(?=z?$)/g, 'ər'],
  [/[eo]r[^aeiouyr]/, /^([^ɜɔ]*?[^ˈˌr])ə(?=[^rnlɪi])(?!.*[ɜɔ]ː)/, '$1ər'],
];

/**
 * Reads phonetics that stand for both accents: "aː" as in "glass" and "ɒː" as in "dog", which Americans say otherwise,
 * "(j)" as in "new", which they leave out, and every r. Where that isn't enough, a slash parts British from American.
 */
export function readPhonetics(text: string): Sounds {
  const [uk = '', us] = text.split('/');
  return us ? { uk, us } : { uk: pronounce(uk, british), us: pronounce(uk, american) };
}

/** Reads the phonetics of a word of the lexicon. */
export function readBritish(phonetic: string, word: string): Sounds {
  const told = fromLetters.filter(([letters]) => letters.test(word)).map(([, ...rule]): Rule => rule);
  return readPhonetics(pronounce(phonetic, [...signs, ...told]));
}

const pronounce = (text: string, rules: Rule[]): string =>
  rules.reduce((result, [spelling, sound]) => result.replace(spelling, sound), text);
