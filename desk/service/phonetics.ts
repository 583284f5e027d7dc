type Rule = [spelling: RegExp, sound: string];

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

/**
 * Reads phonetics that stand for both accents: "aː" as in "glass" and "ɒː" as in "dog", which Americans say otherwise,
 * "(j)" as in "new", which they leave out, and every r. Where that isn't enough, a slash parts British from American.
 */
export function readPhonetics(text: string): { uk: string; us: string } {
  const [uk = '', us] = text.split('/');
  return us ? { uk, us } : { uk: pronounce(uk, british), us: pronounce(uk, american) };
}

const pronounce = (text: string, rules: Rule[]): string =>
  rules.reduce((result, [spelling, sound]) => result.replace(spelling, sound), text);
