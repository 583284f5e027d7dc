import { createRef, type HTMLAttributes } from 'react';
import { Timer } from '../clock';
import { bindGestures } from '../gestures/gesture-binding';
import { KivoTapGestureRecognizer } from '../gestures/tap';
import { ValueNotifier } from '../notifier';
import { targetPlatform } from '../platform';
import { run } from '../run';
import { StatefulWidget } from '../widget';
import { takeFocus } from './field-to-come';
import styles from './text-field.module.css';

/** An iPhone enlarges the whole page for a field with smaller letters, and nobody could make it small again. */
const smallestIosFontSize = 16;
/** Milliseconds after a field was left in which an iPhone settles the letters that were still being composed there. */
const settlingTime = 300;

/** The text of a field, readable and writable from outside. */
export class TextEditingController extends ValueNotifier<string> {
  constructor(text = '') {
    super(text);
  }
}

/** Gives a field the focus and tells whether it has it. */
export class FocusNode extends ValueNotifier<boolean> {
  element: HTMLElement | null = null;

  constructor() {
    super(false);
  }

  requestFocus(): void {
    this.element?.focus();
  }

  unfocus(): void {
    this.element?.blur();
  }
}

/** Takes the focus from the field that has it, so that the keyboard closes. */
export function hideKeyboard(): void {
  (document.activeElement as HTMLElement | null)?.blur();
}

/** Judges letters that a keyboard is still composing: it may make Chinese of them, or leave them as they are. */
export interface Composition {
  /**
   * Whether the field takes the letters into its text at once. If not, it waits until they are composed, or until it
   * loses the focus.
   */
  countsAsTyped(letters: string): boolean;
  /** Takes the text that the letters have become. */
  settle(text: string): void;
}

export interface TextFieldProps {
  controller?: TextEditingController;
  focusNode?: FocusNode;
  onChanged?: ((text: string) => void) | undefined;
  /** Called when the learner presses the enter key, unless that begins a new line. */
  onSubmitted?: ((text: string) => void) | undefined;
  /** Says what stays of a text that somebody typed, such as its digits alone. */
  filter?: ((text: string) => string) | undefined;
  /** Without it, letters that are being composed count as typed. */
  composition?: Composition | undefined;
  /** The most characters that the field takes. Beyond that, what was typed last is cut, not the text's end. */
  maxLength?: number;
  /** Lets the text have several lines. The enter key begins a new one, unless `enterKeyHint` says otherwise. */
  isMultiline?: boolean;
  autofocus?: boolean;
  enabled?: boolean;
  placeholder?: string;
  inputMode?: HTMLAttributes<HTMLElement>['inputMode'];
  enterKeyHint?: 'done' | 'go' | 'next' | 'search' | 'send';
  className?: string | undefined;
  style?: React.CSSProperties;
  'aria-label'?: string;
}

/** A field to type in. While letters are being composed into Chinese, what it shows is neither filtered nor cut. */
export class TextField extends StatefulWidget<TextFieldProps> {
  private readonly _element = createRef<HTMLInputElement & HTMLTextAreaElement>();
  private readonly _ownController = new TextEditingController();
  /** Wins the taps on the field, so that the boxes around it don't react to them. */
  private readonly _tapRecognizer = new KivoTapGestureRecognizer();
  /** Whether the keyboard is composing letters. If the text were set meanwhile, WebKit would take no more letters. */
  private _isComposing = false;
  /**
   * Runs for a moment after the learner has left the field while letters were being composed. These letters were taken
   * as typed. An iPhone settles them only now, and may report that as new input, which is ignored until the timer ends.
   */
  private readonly _settleTimer = this.own(new Timer(settlingTime, () => this._endComposition()));
  /**
   * How many characters stand behind those typed last. `_cutToMaxLength` needs this to cut only what was typed. It is
   * noted at each input, since the caret may have moved by the end of a composition.
   */
  private _lengthBehindInput = 0;
  private _unbindGestures = () => {};

  private get _controller(): TextEditingController {
    return this.props.controller ?? this._ownController;
  }

  private readonly _showText = () => {
    const field = this._element.current;
    const text = this._controller.value;
    if (!field || withoutGaps(field.value) === text || this._isComposing) return;
    const caret = caretIn(text, field);
    field.value = text;
    if (document.activeElement === field) field.setSelectionRange(caret, caret);
  };

  override initState() {
    this._tapRecognizer.callbacks = { onTap: () => {} };
    this._controller.addListener(this._showText);
  }

  override didUpdateWidget(old: TextFieldProps) {
    (old.controller ?? this._ownController).removeListener(this._showText);
    this._controller.addListener(this._showText);
  }

  override didMount() {
    const field = this._element.current as HTMLInputElement & HTMLTextAreaElement;
    const { focusNode, autofocus } = this.props;
    if (focusNode) focusNode.element = field;
    this._unbindGestures = bindGestures(field, { recognizers: () => [this._tapRecognizer] });
    if (targetPlatform() === 'ios' && Number.parseFloat(getComputedStyle(field).fontSize) < smallestIosFontSize) {
      field.style.fontSize = `${smallestIosFontSize}px`;
    }
    this._showText();
    const typed = autofocus && takeFocus(field);
    if (typed) this._acceptInput(this._controller.value + typed);
  }

  override didBuild() {
    this._showText();
  }

  override dispose() {
    this._unbindGestures();
    this._tapRecognizer.dispose();
    this._controller.removeListener(this._showText);
    const { focusNode } = this.props;
    if (focusNode) focusNode.element = null;
  }

  private _acceptInput(value: string) {
    const { filter, onChanged } = this.props;
    const typed = withoutGaps(value);
    const text = this._cutToMaxLength(filter ? filter(typed) : typed);
    if (text === this._controller.value) {
      this._showText();
      return;
    }
    run('pointer', () => {
      this._controller.value = text;
      onChanged?.(text);
    });
  }

  private _endComposition() {
    this._settleTimer.cancel();
    this._isComposing = false;
    this._showText();
  }

  /** Cuts the end of what was typed, and nothing of what the learner had written before. */
  private _cutToMaxLength(text: string): string {
    const { maxLength = Number.POSITIVE_INFINITY } = this.props;
    const excess = [...text].length - maxLength;
    if (excess <= 0) return text;
    const end = text.length - this._lengthBehindInput;
    return [...text.slice(0, end)].slice(0, -excess).join('') + text.slice(end);
  }

  private _onFocus(hasFocus: boolean) {
    const { focusNode } = this.props;
    if (!focusNode) return;
    run('pointer', () => {
      focusNode.value = hasFocus;
    });
  }

  override build() {
    const { isMultiline, enabled = true, className, style, placeholder, inputMode, enterKeyHint } = this.props;
    const Field = isMultiline ? 'textarea' : 'input';
    return (
      <Field
        ref={this._element}
        className={[styles.field, className].join(' ')}
        style={style}
        disabled={!enabled}
        placeholder={placeholder}
        inputMode={inputMode}
        enterKeyHint={enterKeyHint}
        aria-label={this.props['aria-label'] ?? placeholder}
        autoComplete="off"
        autoCapitalize="off"
        autoCorrect="off"
        spellCheck={false}
        onFocus={() => this._onFocus(true)}
        onBlur={({ currentTarget, relatedTarget }) => {
          if (this._isComposing) {
            this._acceptInput(currentTarget.value);
            this._settleTimer.start();
          }
          // Removes the caret. If it stayed behind, the browser would look for it in each frame from now on.
          if (!relatedTarget && document.activeElement !== currentTarget) getSelection()?.removeAllRanges();
          this._onFocus(false);
        }}
        onCompositionEnd={({ currentTarget, data }) => {
          this.props.composition?.settle(data);
          if (!this._settleTimer.isActive) this._acceptInput(currentTarget.value);
          this._endComposition();
        }}
        onInput={({ currentTarget, nativeEvent }) => {
          if (this._settleTimer.isActive) return;
          const { data, isComposing } = nativeEvent as InputEvent;
          // Counts from the end of the selection: dropped text is selected, and so are letters that an iPhone composes.
          this._lengthBehindInput = withoutGaps(currentTarget.value.slice(currentTarget.selectionEnd ?? 0)).length;
          // Read from each input, since `compositionstart` isn't enough: an iPhone sends none for letters that are
          // still being composed when the learner comes back to the field.
          this._isComposing = isComposing;
          const mustWait = isComposing && this.props.composition?.countsAsTyped(data ?? '') === false;
          if (!mustWait) this._acceptInput(currentTarget.value);
        }}
        onKeyDown={(event) => {
          const startsLine = isMultiline && !enterKeyHint;
          // The code 229 means that an input method takes the key for itself.
          if (event.key !== 'Enter' || startsLine || event.keyCode === 229) return;
          if (isMultiline) event.preventDefault();
          run('pointer', () => this.props.onSubmitted?.(this._controller.value));
        }}
      />
    );
  }
}

/** An iPhone puts narrow spaces between letters that may become Chinese, and leaves them there if they don't. */
const withoutGaps = (text: string) => text.replaceAll('\u2006', '');

/**
 * Where the caret belongs in a field's new text: before the characters that followed it until now. If these were cut
 * off, it stays behind those that preceded it.
 */
function caretIn(text: string, { value, selectionEnd }: HTMLInputElement): number {
  const caret = selectionEnd ?? 0;
  const isEndCut = !text.endsWith(value.slice(caret)) && text.startsWith(value.slice(0, caret));
  return isEndCut ? caret : Math.max(0, caret + text.length - value.length);
}
