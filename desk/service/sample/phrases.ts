import type { Entry } from '../entries';

/** Makes phrases such as "accurate adventure" from the words of a dictionary, for books larger than it is. */
export function phrasesFrom(entries: readonly Entry[], count: number): Entry[] {
  const adjectives = entries.filter(({ meta }) => /^adj\. [^；（]+的(；|$)/.test(meta.explains[0] ?? ''));
  const nouns = entries.filter(({ meta }) => /^n\. /.test(meta.explains[0] ?? ''));
  return Array.from({ length: count }, (_, index) => {
    const turn = Math.floor(index / adjectives.length);
    const adjective = adjectives[index % adjectives.length] as Entry;
    const noun = nouns[(index * 7 + turn) % nouns.length] as Entry;
    const explains = [`phr. ${meaningOf(adjective)}${meaningOf(noun)}`];
    const id = 9_200_000_000_000_000_000n + BigInt(index);
    const vocabulary = `${adjective.meta.vocabulary} ${noun.meta.vocabulary}`;
    return { id, meta: { vocId: id, vocabulary, explains, primaryExplains: explains }, examples: [], clip: null };
  });
}

const meaningOf = ({ meta }: Entry): string => /^\S+ ([^；（]+)/.exec(meta.explains[0] ?? '')?.[1] ?? '';
