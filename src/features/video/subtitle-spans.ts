import type { Subtitle } from '~/data/messages';
import { splitText, type TextSpanSplit } from './text-span-split';

export type SubtitleSide = 'source' | 'target';

interface Marks {
  /** The line that holds the studied word, while it plays. */
  focusSentence: Subtitle | null;
  focusVocabulary: string;
  searchKeyword: string;
  isTappable: boolean;
}

/** Cuts the English or the Chinese text of a line into words to tap, marked words, and what lies between them. */
export function spansOf(line: Subtitle, side: SubtitleSide, marks: Marks): TextSpanSplit[] {
  const { focusSentence, focusVocabulary, searchKeyword: keyword, isTappable } = marks;
  const split = (text: string) => splitText(text, { isSourceText: side === 'source', keyword, isTappable });
  const focus = line[side] && focusSentence && focusVocabulary && findFocus(focusSentence, side, focusVocabulary);
  if (!focus) return split(line[side]);
  const text = focusSentence[side];
  return [
    ...split(text.slice(0, focus.start)),
    {
      text: text.slice(focus.start, focus.end),
      word: side === 'source' && isTappable ? focusVocabulary : undefined,
      look: 'focus',
    },
    ...split(text.slice(focus.end)),
  ];
}

/** Finds the studied word in its sentence: where the service says that it stands, or else by a search for the word. */
export function findFocus(
  sentence: Subtitle,
  side: SubtitleSide,
  vocabulary: string,
): { start: number; end: number } | null {
  const text = sentence[side];
  const [mark] = sentence.vocabularys;
  const isSource = side === 'source';
  const start = (isSource ? mark?.startIndex : mark?.transStartIndex) ?? 0;
  const end = (isSource ? mark?.endIndex : mark?.transEndIndex) ?? 0;
  if (0 <= start && start < end && end <= text.length) return { start, end };
  const searchedText = isSource ? vocabulary.toLowerCase() : mark?.trans;
  const foundIndex = searchedText ? (isSource ? text.toLowerCase() : text).indexOf(searchedText) : -1;
  return searchedText && foundIndex >= 0 ? { start: foundIndex, end: foundIndex + searchedText.length } : null;
}
