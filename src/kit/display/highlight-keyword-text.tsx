import type { CSSProperties } from 'react';
import styles from './highlight-keyword-text.module.css';

export interface HighlightKeyWordTextProps {
  data: string;
  keyword?: string | null | undefined;
  style?: CSSProperties;
  /** A text that needs more lines is cut, with an ellipsis. */
  maxLines?: number;
  keywordColor?: string;
  keywordBackgroundColor?: string;
}

/** A text in which a keyword stands out wherever it occurs, in capitals or not. */
export function HighlightKeyWordText({
  data,
  keyword,
  style,
  maxLines,
  keywordColor = '#FF9800',
  keywordBackgroundColor,
}: HighlightKeyWordTextProps) {
  const look = { color: keywordColor, backgroundColor: keywordBackgroundColor };
  return (
    <p className={maxLines ? styles.cut : undefined} style={{ ...style, WebkitLineClamp: maxLines }}>
      {splitAtKeyword(data, keyword).map(({ text, start, isKeyword }) => (
        <span key={start} style={isKeyword ? look : undefined}>
          {text}
        </span>
      ))}
    </p>
  );
}

function splitAtKeyword(data: string, keyword: string | null | undefined) {
  if (!keyword) return [{ text: data, start: 0, isKeyword: false }];
  const keywordPattern = keyword.replace(/[.*+?^${}()|[\]\\]/g, '\\$&');
  let start = 0;
  const runs = data.split(new RegExp(`(${keywordPattern})`, 'i')).map((text, index) => {
    const run = { text, start, isKeyword: index % 2 === 1 };
    start += text.length;
    return run;
  });
  return runs.filter(({ text }) => text);
}
