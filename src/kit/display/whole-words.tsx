import type { CSSProperties } from 'react';
import styles from './whole-words.module.css';

interface WholeWordsProps {
  text: string;
  as?: 'p' | 'h2';
  className?: string | undefined;
  style?: CSSProperties;
}

/** A text of a few lines, which don't end within a word if that can be avoided. */
export function WholeWords({ text, as: Text = 'p', className = '', style }: WholeWordsProps) {
  const fill = (element: HTMLElement | null) => {
    if (element) fillLines(element, text);
  };
  return <Text ref={fill} className={`${styles.text} ${className}`} style={style} />;
}

/** Keeps lines from beginning with the dot between two parts of a title. */
export const joinDots = (text: string) => text.replaceAll(' ·', '\u00a0·');

/** Breaks lines after clauses. If the text doesn't fit then, breaks them between words; if need be, anywhere. */
function fillLines(element: HTMLElement, text: string): void {
  const joined = joinDots(text);
  element.dataset.breaks = 'between words';
  element.textContent = joined;
  if (fits(element)) return;
  element.replaceChildren(...markWords(joined));
  if (fits(element)) return;
  element.textContent = joined;
  element.dataset.breaks = 'anywhere';
}

/** Whether the text fits into its box. Both heights are rounded, so they may differ by a pixel. */
const fits = ({ scrollHeight, clientHeight, scrollWidth, clientWidth }: HTMLElement) =>
  scrollHeight <= clientHeight + 1 && scrollWidth <= clientWidth;

/** The client's name. The segmenter's dictionary doesn't have it, so a line could end within it. */
const clientName = '知岚背单词';

type Word = Pick<Intl.SegmentData, 'segment' | 'isWordLike'>;

/** Marks where lines may break between two words. */
function markWords(text: string): (string | Node)[] {
  // The segmenter is made only for the few texts that need it: its dictionary takes a slow phone 100 ms.
  const segmenter = new Intl.Segmenter('zh', { granularity: 'word' });
  const words = text.split(clientName).flatMap((part, index): Word[] => {
    const between: Word[] = index ? [{ segment: clientName, isWordLike: true }] : [];
    return [...between, ...segmenter.segment(part)];
  });
  return words.flatMap(({ segment, isWordLike }, index) => {
    const isBetweenWords = isWordLike && words[index - 1]?.isWordLike;
    return isBetweenWords ? [document.createElement('wbr'), segment] : segment;
  });
}
