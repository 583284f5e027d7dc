import { type CSSProperties, type ReactNode, useRef } from 'react';
import { KivoGestureDetector } from '~/toolkit/gestures/gesture-detector';
import type { Point } from '~/toolkit/gestures/pointer';
import { StatefulWidget } from '~/toolkit/widget';
import styles from './rich-text-split.module.css';
import type { TextSpanSplit } from './text-span-split';

export interface RichTextSplitProps {
  spans: TextSpanSplit[];
  maxLines: number;
  style?: CSSProperties;
  /** Told of the word and of the middle of its upper edge on the screen; false refuses the tap. */
  onTap?: (line: RichTextSplit, word: string, position: Point) => boolean;
}

const plainTextOf = (spans: TextSpanSplit[]) => spans.map(({ text }) => text).join('');

/**
 * A line of subtitles whose words can be tapped. The tapped word stays marked, and no other can be tapped, until
 * `restore` or another text.
 */
export class RichTextSplit extends StatefulWidget<RichTextSplitProps> {
  /** Where in the line the tapped word begins. */
  private _tappedStart: number | null = null;

  get plainText(): string {
    return plainTextOf(this.props.spans);
  }

  override didUpdateWidget(old: RichTextSplitProps) {
    if (plainTextOf(old.spans) !== this.plainText) this._tappedStart = null;
  }

  restore(): void {
    this.setState(() => {
      this._tappedStart = null;
    });
  }

  private _tap(start: number, word: string, element: HTMLElement) {
    const box = element.getClientRects()[0];
    if (!box || this._tappedStart !== null) return;
    if (!this.props.onTap?.(this, word, { x: box.left + box.width / 2, y: box.top })) return;
    this.setState(() => {
      this._tappedStart = start;
    });
  }

  override build() {
    const { spans, maxLines, style } = this.props;
    let end = 0;
    return (
      <div className={styles.line} style={{ WebkitLineClamp: maxLines, ...style }}>
        {spans.map(({ text, word, look }) => {
          const start = end;
          end += text.length;
          const isTapped = start === this._tappedStart;
          const className = [look && !(isTapped && look === 'keyword') && styles[look], isTapped && styles.tapped]
            .filter(Boolean)
            .join(' ');
          if (word === undefined) {
            return (
              <span key={start} className={className}>
                {text}
              </span>
            );
          }
          return (
            <Word key={start} className={className} onTap={(element) => this._tap(start, word, element)}>
              {text}
            </Word>
          );
        })}
      </div>
    );
  }
}

interface WordProps {
  className: string;
  children: ReactNode;
  onTap(element: HTMLElement): void;
}

function Word({ className, children, onTap }: WordProps) {
  const element = useRef<HTMLSpanElement>(null);
  return (
    <span ref={element} className={className}>
      <KivoGestureDetector className={styles.word} onTap={() => element.current && onTap(element.current)}>
        {children}
      </KivoGestureDetector>
    </span>
  );
}
