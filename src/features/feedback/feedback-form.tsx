import { createRef, type ReactNode } from 'react';
import { LoadingBar } from '~/kit/loading/loading-bar';
import { KivoGestureDetector } from '~/toolkit/gestures/gesture-detector';
import type { ScrollController } from '~/toolkit/scrolling/controller';
import { ClampingScrollPhysics } from '~/toolkit/scrolling/physics';
import { KivoSingleChildScrollView } from '~/toolkit/scrolling/scroll-view';
import { KivoSpecialScrollable } from '~/toolkit/scrolling/scrollable';
import { fittingFontSize } from '~/toolkit/text/measure';
import { FocusNode, hideKeyboard, type TextEditingController, TextField } from '~/toolkit/text/text-field';
import { StatefulWidget } from '~/toolkit/widget';
import { windowMetrics } from '~/toolkit/window';
import styles from './feedback-form.module.css';

const physics = new ClampingScrollPhysics();
const maxLength = 100;

export interface FeedbackFormProps {
  /** Whether the form is being sent, and so can't be changed. */
  isSending: boolean;
  children: ReactNode;
  /** The button below the part that scrolls. */
  button?: ReactNode;
  controller?: ScrollController;
}

/** A form that the learner fills in and sends. A tap beside its fields closes the keyboard. */
export function FeedbackForm({ isSending, children, button, controller }: FeedbackFormProps) {
  return (
    <LoadingBar initialShow={isSending} isDarkTheme hasBackground>
      <KivoGestureDetector
        className={isSending ? styles.resting : styles.form}
        excludeFromSemantics
        onTap={hideKeyboard}
      >
        <KivoSingleChildScrollView className={styles.scroll ?? ''} physics={physics} controller={controller}>
          <div className={styles.content}>{children}</div>
        </KivoSingleChildScrollView>
        {button && <div className={styles.foot}>{button}</div>}
      </KivoGestureDetector>
    </LoadingBar>
  );
}

export const FormTitle = ({ children }: { children: string }) => <h2 className={styles.title}>{children}</h2>;
export const FormLabel = ({ children }: { children: string }) => <h3 className={styles.label}>{children}</h3>;

export interface ChoicesProps<T> {
  choices: readonly { value: T; label: string }[];
  /** The ticked choices, in the order in which they were ticked. */
  ticked: readonly T[];
  onChanged(ticked: T[]): void;
  rowGap?: number;
}

/** The greatest length of a choice's text, in pixels: two lines, less what the first one may leave empty at its end. */
const maxChoiceTextWidth = () => 2 * ((windowMetrics.value.width - 66) / 3 - 16) - 14;

/** Pills of which any number can be ticked. */
export function Choices<T extends string | number>({ choices, ticked, onChanged, rowGap = 14 }: ChoicesProps<T>) {
  return (
    <div className={styles.choices} style={{ rowGap }}>
      {choices.map(({ value, label }) => {
        const others = ticked.filter((other) => other !== value);
        const isTicked = others.length < ticked.length;
        return (
          <KivoGestureDetector
            key={value}
            className={styles.choice}
            style={{ fontSize: fittingFontSize(label, maxChoiceTextWidth(), 10, { fontSize: 14, fontWeight: 500 }) }}
            role="checkbox"
            aria-checked={isTicked}
            onTap={() => onChanged(isTicked ? others : [...others, value])}
          >
            <span>{label}</span>
          </KivoGestureDetector>
        );
      })}
    </div>
  );
}

export interface TextBoxProps {
  text: TextEditingController;
  placeholder: string;
  /** Whether the count leaves out blanks at either end. */
  trimsCount?: boolean;
  /** Whether the enter key closes the keyboard, and begins no new line. */
  isDoneByEnter?: boolean;
  /** A picture of 64 × 64 pixels, in the lower left corner. */
  children?: ReactNode;
}

/** A text field for a few sentences, with a count of their characters. */
export class TextBox extends StatefulWidget<TextBoxProps> {
  private readonly _focus = this.own(new FocusNode());
  private readonly _end = createRef<HTMLDivElement>();
  private _height = 0;

  override didMount() {
    this._height = this._focus.element?.offsetHeight ?? 0;
  }

  /** Keeps the end of the box above the keyboard when the box has grown with its text. */
  override didBuild() {
    const height = this._focus.element?.offsetHeight ?? 0;
    if (height > this._height && this._end.current) void this.find(KivoSpecialScrollable)?.reveal(this._end.current);
    this._height = height;
  }

  override build() {
    const { text, placeholder, trimsCount, isDoneByEnter, children } = this.props;
    const typed = this.follow(text);
    const counted = trimsCount ? typed.trim() : typed;
    return (
      <div className={styles.box}>
        <TextField
          controller={text}
          focusNode={this._focus}
          isMultiline
          maxLength={maxLength}
          placeholder={placeholder}
          className={children ? styles.textOverPicture : styles.text}
          {...(isDoneByEnter && { enterKeyHint: 'done', onSubmitted: hideKeyboard })}
        />
        <div ref={this._end} className={styles.under}>
          {children}
          <p className={styles.count}>
            {[...counted].length}/{maxLength}
          </p>
        </div>
      </div>
    );
  }
}
