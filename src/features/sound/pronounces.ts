import type { Pronounce } from '~/data/messages';
import { pronunciationPrefer } from '~/data/study-flags';

const labels: Record<string, string> = { UK: '英 ', US: '美 ' };

/** The pronunciation in the learner's accent, or else the first one. */
export function preferredPronounce(pronounces: Pronounce[]): Pronounce | undefined {
  return pronounces.find(({ type }) => type === pronunciationPrefer.value) ?? pronounces[0];
}

/** The accent's name, and the phonetics between slashes; in the learner's own accent with spaces around them. */
export function phoneticOf(pronounces: Pronounce[]): string {
  const { type = '', phonetic = '' } = preferredPronounce(pronounces) ?? {};
  const text = type === pronunciationPrefer.value ? ` ${phonetic} ` : phonetic;
  return `${labels[type] ?? ''}/${text}/`;
}
