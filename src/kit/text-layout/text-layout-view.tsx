import { type CSSProperties, createRef } from 'react';
import { run } from '~/toolkit/run';
import { KivoSpecialScrollable } from '~/toolkit/scrolling/scrollable';
import { textSizes } from '~/toolkit/text/measure';
import { StatefulWidget } from '~/toolkit/widget';
import { type LayoutAlign, layOutWords } from './lay-out-words';
import styles from './text-layout-view.module.css';
import { type AnswerInfo, WordMode } from './word';

export interface TextLayoutViewProps {
  /** The sentence in pieces. A piece "#" is a gap. */
  title: string[];
  /** What the gaps hold, in their order. */
  answerInfo: AnswerInfo[];
  /** Whether the gaps stand for whole words. Then a line may end beside a gap even where there is no space. */
  hasWordGaps?: boolean;
  /** Without a width, or where there is less room, the sentence is as wide as its parent. */
  width?: number;
  fontSize: number;
  fontWeight?: number;
  fontFamily?: string;
  color?: string;
  align?: LayoutAlign;
  /** The greatest number of lines, unless the gaps need more. An ellipsis stands for the rest. */
  maxLine?: number;
  /** Whether each build scrolls to the first empty gap and to the translation, where the sentence can be scrolled. */
  revealsNextGap?: boolean;
}

/** A word of the sentence, or a gap. */
interface Word extends AnswerInfo {
  isJoined: boolean;
}

/**
 * A sentence with gaps for what the learner answers. As a rule, lines end at spaces; with `hasWordGaps`, also beside
 * gaps.
 */
export class TextLayoutView extends StatefulWidget<TextLayoutViewProps> {
  /** An element as wide as the sentence, but without height, so that its `ResizeObserver` tells only of new widths. */
  private readonly _ruler = createRef<HTMLSpanElement>();
  private _width = 0;

  override didMount() {
    this._updateWidth();
    const observer = new ResizeObserver(() => run('frame', () => this._updateWidth()));
    observer.observe(this._ruler.current as Element);
    this.own(() => observer.disconnect());
  }

  override didBuild() {
    if (!this.props.revealsNextGap) return;
    const sentence = this._ruler.current?.parentElement;
    const gap = sentence?.querySelector('[role=img]');
    if (!sentence || !gap) return;
    // Scrolls to the gap last, so that it is in sight even if there isn't room for the translation as well.
    for (const part of [...sentence.querySelectorAll('[data-mode=Translation]'), gap]) {
      void this.find(KivoSpecialScrollable)?.reveal(part, { milliseconds: 0, room: 8 });
    }
  }

  private _updateWidth() {
    const width = this._ruler.current?.offsetWidth ?? 0;
    if (width === this._width) return;
    this.setState(() => {
      this._width = width;
    });
  }

  private _splitIntoWords(): Word[] {
    const answers = this.props.answerInfo.values();
    const boundary = this.props.hasWordGaps ? wordBoundary : / /;
    let lastCharacter = ' ';
    return this.props.title.flatMap((piece): Word | Word[] => {
      const isJoined = !boundary.test(lastCharacter + piece.slice(0, 1));
      lastCharacter = piece.slice(-1);
      if (piece.trim() === '#') {
        const answer = answers.next().value ?? emptyGap;
        return { ...answer, isJoined: isJoined && answer.wordMode !== WordMode.Translation };
      }
      const words = piece.replaceAll('\n', '').split(' ');
      return words.map((text, index) => ({
        wordMode: WordMode.Normal,
        span: { text },
        // A line doesn't begin with a closing mark, such as a full stop.
        isJoined: (isJoined && index === 0) || closingMark.test(words.slice(index).find(Boolean) ?? ''),
      }));
    });
  }

  private _measureWords(words: Word[]) {
    const { fontSize, fontWeight, fontFamily } = this.props;
    const font = { fontSize, fontWeight, fontFamily };
    const texts = words.map((word) => ({ ...word, text: word.span.text, style: { ...font, ...word.span.style } }));
    return textSizes(texts).map(({ wordMode, text, style, slotWidth, isJoined, width, height }) => ({
      wordMode,
      text,
      style,
      length: slotWidth ?? width,
      isJoined,
      isAlwaysShown: isGap(wordMode),
      height: slotWidth === undefined ? Math.ceil(height) : 0,
      textIndent: slotWidth === undefined ? 0 : (slotWidth - width) / 2,
      isAtLineBottom: wordMode === WordMode.Translation,
    }));
  }

  private _layOut() {
    const words = this._measureWords([...this._splitIntoWords(), ellipsis]);
    const last = words.pop() as (typeof words)[number];
    return layOutWords(words, { ...this.props, width: this._width, ellipsis: last });
  }

  override build() {
    const { width, color = '#fff' } = this.props;
    const ruler = <span ref={this._ruler} className={styles.ruler} />;
    // The first build only measures the width. The next one follows before the browser draws.
    if (!this._width) {
      return (
        <p className={styles.sentence} style={{ width }}>
          {ruler}
        </p>
      );
    }
    const { words, lineHeight, height } = this._layOut();
    const style = { width, height, color, '--line-height': `${lineHeight}px` };
    return (
      <p className={styles.sentence} style={style as CSSProperties}>
        {ruler}
        {words.map(({ wordMode, text, style, x, y, length, textIndent }) => (
          <span
            key={`${x} ${y}`}
            className={isGap(wordMode) ? styles.gap : styles.word}
            data-mode={wordMode}
            style={{ ...style, left: x, top: y, width: length, textIndent }}
            {...(isGap(wordMode) && !text.trim() && { role: 'img', 'aria-label': '填空' })}
          >
            {/* Without the space, a screen reader would run this word and the next one together. */}
            {`${text} `}
          </span>
        ))}
      </p>
    );
  }
}

/**
 * Matches the last character of a piece and the first one of the next if a line may end between them: if one is a
 * space, or if both are letters, digits or gaps.
 */
const wordBoundary = / |^[\p{L}\p{N}#]{2}$/u;
const closingMark = /^[.,;:!?…·)”’，。；：！？）]+$/;
const emptyGap: AnswerInfo = { wordMode: WordMode.Answer, span: { text: '   ' } };
const ellipsis: Word = { wordMode: WordMode.Normal, span: { text: '...' }, isJoined: false };

const isGap = (mode: WordMode) => mode !== WordMode.Normal && mode !== WordMode.Translation;
