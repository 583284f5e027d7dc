/** How a word is said in London and in New York. */
export interface Sounds {
  uk: string;
  us: string;
}

type Rule = [spelling: RegExp, sound: string];

const vowels = 'aeiuæɑɒɔəɜɪʊʌ';
const vowel = `[${vowels}]`;
const consonants = `[^${vowels}ːˈ ]+`;

/** Signs that stand for both accents, and the sounds that they have in London and in New York. */
const accents: [both: RegExp, uk: string, us: string][] = [
  [/\(j\)/g, 'j', ''], // new
  [/aː/g, 'ɑː', 'æ'], // glass
  [/ɒː/g, 'ɒ', 'ɔː'], // dog
  [/ɒ/g, 'ɒ', 'ɑː'], // stop
  [/əʊ/g, 'əʊ', 'oʊ'], // go
  [/ʌr/g, 'ʌr', 'ɜːr'], // hurry
  [/(?<![aeɔo])([ɪeʊ])ər/g, '$1ər', '$1r'], // hear, but not fire
  [RegExp(`r(?![ˈˌ]?${vowel})`, 'g'), '', 'r'], // car, but not very
];

/** How the lexicon writes sounds, and how everybody else does. */
const signs: Rule[] = [
  [/(?<=.)(;|[.,]([\s']|.*-)).*/, ''], // chance tʃæns. tʃɑ:ns: the first way is enough
  [/[()/-]/g, ''], // Mr 'mistә(r)
  [/'/g, 'ˈ'], // about ә'baut
  [/[.,]/g, 'ˌ'], // understand .ʌndә'stænd
  [/:/g, 'ː'], // see si:
  [/[әoɚ]|\\+/g, 'ə'], // the ðә, go gou, quirky 'kw\\:ki
  [/[єεɛ]/g, 'e'], // air єә
  [/[\^g]/g, 'ɡ'], // get get, God ^ɔd
  [/c/g, 'k'], // enclave en'cleiv
  [/y/g, 'i'], // simultaneously simәl'teiniәsly
  [/əː/g, 'ɜː'], // bird bә:d
  [/ɔ/g, 'ɒ'], // lots lɔts
  [/ɒ(?=[ːiɪ])/g, 'ɔ'], // all ɒ:l, boy bɒi
  [/əj/g, 'əu'], // knowingly 'nәjiŋli
  [RegExp(`j(?!j|${vowel})`, 'g'), 'u'], // woods wjdz
  [/(?<=[aeɔ])i/g, 'ɪ'], // day dei
  [/(?<![^ˈˌ]{3})i(?=ə)/g, 'ɪ'], // near niә, but not area 'єәriә
  [/i(?![ːə]|$)/g, 'ɪ'], // in in, but not happy 'hæpi
  [/u(?!ː)/g, 'ʊ'], // good gud
  [/hw/g, 'w'], // what hwɒt
];

/** Where Americans say another sound, puts a sign for both accents (see `accents`). The lexicon is only British. */
const americanSounds: Rule[] = [
  [/(?<=[tdnsθz])j(?=uː|ʊər)/g, '(j)'], // student, during
  [/ɒ(?=[ŋfr]|[sɡθ]t?$)/g, 'ɒː'], // long, office, forest, cost
  [/ɑː(?=[fsθn]|mp)/g, 'aː'], // half, ask, path, answer, sampling
];

/**
 * Adds each r that only Americans say. In the spelling, it stands at the end of the word or before a consonant, as in
 * "modern". Among the sounds, it goes after a long vowel ("concerned"), or else after an ə. An ə right after another r
 * gets none ("different").
 */
function addAmericanRs(sounds: string, word: string): string {
  let result = sounds;
  for (const [, consonant = ''] of word.matchAll(/(?<=[aeiou])r+e?(ph|[^aeiouyr\W]| )/gi)) {
    const next = /ph|[cgqstx]/.test(consonant) ? '[dfɡkstzðθʃʒ]' : consonant;
    const weak = `(?<!r)ə(?!.*[ɜɔɑ]ː${next})`;
    result = result.replace(RegExp(`([ɜɔɑ]ː|${weak})(?=[ˈˌ]?${next})`), '$&r');
  }
  return /re?$/i.test(word) ? result.replace(/(?<=[əː])$/, 'r') : result;
}

/**
 * The weak ending of "secretary" and "territory", which Americans say in full. That of "salary" comes right after the
 * stress, and stays weak.
 */
const weakEnding = RegExp(`(?<=ˈ.*${vowel}ː?${consonants}${vowel}+${consonants})əri$`);

/** Reads phonetics that stand for both accents. Where that isn't enough, a slash parts British from American. */
export function readPhonetics(text: string): Sounds {
  let [uk = '', us = uk] = text.split('/');
  if (text.includes('/')) return { uk, us };
  for (const [both, british, american] of accents) {
    uk = uk.replace(both, british);
    us = us.replace(both, american);
  }
  return { uk, us };
}

/** Reads the phonetics of a word of the lexicon. */
export function readBritish(phonetic: string, word: string): Sounds {
  const { uk, us } = readPhonetics(applyRules(addAmericanRs(applyRules(phonetic, signs), word), americanSounds));
  // In words such as "imagery", Americans keep the weak ending.
  if (/[^nt]ery$/i.test(word)) return { uk, us };
  return { uk, us: us.replace(weakEnding, /ory$/i.test(word) ? 'ɔːri' : 'eri') };
}

const applyRules = (text: string, rules: Rule[]): string =>
  rules.reduce((result, [spelling, sound]) => result.replace(spelling, sound), text);
