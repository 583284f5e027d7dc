import { createRef, type ReactNode } from 'react';
import { Timer } from '~/toolkit/clock';
import { KivoGestureDetector } from '~/toolkit/gestures/gesture-detector';
import { routeOf } from '~/toolkit/navigation/route-view';
import { ScrollController } from '~/toolkit/scrolling/controller';
import { KivoSingleChildScrollView } from '~/toolkit/scrolling/scroll-view';
import { Scrollbar } from '~/toolkit/scrolling/scrollbar';
import { StatefulWidget } from '~/toolkit/widget';
import { windowMetrics } from '~/toolkit/window';
import { WholeWords } from '../display/whole-words';
import styles from './kivo-dialog.module.css';
import { pressDialogButton } from './press-dialog-button';
import { TextList, type TextListProps } from './text-list';

export interface KivoDialogProps {
  title?: string | null | undefined;
  /** Up to six lines of text, shown instead of a `messageWidget`. */
  message?: string | null | undefined;
  messageBold?: boolean;
  /** The body in the place of a `message`. It scrolls if it is too high. */
  messageWidget?: ReactNode;
  /** The text of the right button; without it, the left button takes the whole width. */
  positive?: string | undefined;
  positiveBgColor?: string | undefined;
  positiveTextColor?: string | undefined;
  positiveCallBack?: (() => void) | undefined;
  /** The text of the left button. */
  negative?: string | undefined;
  negativeBgColor?: string | undefined;
  negativeTextColor?: string | undefined;
  negativeCallBack?: (() => void) | undefined;
  /** Whether a button closes the dialog before it runs its action. */
  automaticPop?: boolean;
  /** Blurs the page behind the dialog. */
  blur?: boolean;
  /** Whether a tap on the card beside its buttons closes the dialog, unless `automaticPop` is false. */
  dismissOnTouchContentArea?: boolean;
}

export type TextListDialogProps = Omit<KivoDialogProps, 'message' | 'messageWidget'> & TextListProps;

/** The client's dialog: a white card with a title, a body and up to two buttons. Subclasses can replace each part. */
export class KivoDialog<P extends KivoDialogProps = KivoDialogProps> extends StatefulWidget<P> {
  private readonly _scrollController = this.own(new ScrollController());
  private readonly _box = createRef<HTMLDivElement>();
  private readonly _body = createRef<HTMLDivElement>();
  private readonly _measureTimer = this.own(new Timer(50, () => this._updateFade()));
  private _isBodyFaded = false;

  static textListStyle({ contents, prefixTypes, urlLinkRanges, linkOnTaps, ...dialog }: TextListDialogProps) {
    const list = { contents, prefixTypes, urlLinkRanges, linkOnTaps };
    return <KivoDialog {...dialog} messageWidget={<TextList {...list} />} />;
  }

  override didMount() {
    this._measureTimer.start();
    this._scrollController.addListener(() => this._updateFade());
    this.own(windowMetrics.subscribe(() => this._measureTimer.start()));
  }

  /** Closes this dialog, even if another one lies above it. */
  protected close(result?: unknown): void {
    routeOf(this)?.close(result);
  }

  protected positiveButtonPressed(): void {
    this._pressButton(true, this.props.positiveCallBack);
  }

  protected negativeButtonPressed(): void {
    this._pressButton(false, this.props.negativeCallBack);
  }

  private _pressButton(result: boolean, action: (() => void) | undefined): void {
    pressDialogButton(this, action, { automaticPop: this._popsItself, result });
  }

  private get _popsItself(): boolean {
    return this.props.automaticPop ?? true;
  }

  override build(): ReactNode {
    return <div className={this.props.blur ? styles.blurred : styles.frame}>{this.main()}</div>;
  }

  protected main(): ReactNode {
    return (
      <KivoGestureDetector
        className={styles.card}
        excludeFromSemantics
        onTap={() => {
          if (this.props.dismissOnTouchContentArea && this._popsItself) this.close();
        }}
      >
        {this.props.title && this.title()}
        {this.content()}
        {this.bottomButton()}
      </KivoGestureDetector>
    );
  }

  protected title(): ReactNode {
    return <WholeWords as="h2" className={styles.title} text={this.props.title ?? ''} />;
  }

  protected content(): ReactNode {
    const { title, message, messageBold, messageWidget } = this.props;
    const marginTop = title ? 16 : 40;
    if (message) {
      const style = { marginTop, fontWeight: messageBold ? 600 : 400 };
      return <WholeWords className={styles.message} style={style} text={message} />;
    }
    if (!messageWidget) return null;
    return (
      <div ref={this._box} className={styles.body} style={{ marginTop, maxHeight: this._maxBodyHeight }}>
        <KivoSingleChildScrollView className={styles.scroll} controller={this._scrollController}>
          <div ref={this._body}>{messageWidget}</div>
        </KivoSingleChildScrollView>
        <Scrollbar controller={this._scrollController} />
        {this._isBodyFaded && <div className={styles.fade} />}
      </div>
    );
  }

  private get _maxBodyHeight(): number {
    return this.props.title ? 308 : 340;
  }

  /** Shows or hides the fade at the end of a long body. */
  private _updateFade(): void {
    const bodyHeight = this._body.current?.offsetHeight ?? 0;
    const boxHeight = this._box.current?.offsetHeight ?? 0;
    const visibleHeight = boxHeight < bodyHeight ? boxHeight : this._maxBodyHeight;
    const isFaded =
      bodyHeight > visibleHeight - 8 && this._scrollController.offset <= Math.max(0, bodyHeight - visibleHeight - 20);
    if (isFaded === this._isBodyFaded) return;
    this.setState(() => {
      this._isBodyFaded = isFaded;
    });
  }

  protected bottomButton(): ReactNode {
    const { negative, positive } = this.props;
    return (
      <div className={styles.buttons}>
        {negative !== undefined && this.negativeButton()}
        {positive !== undefined && this.positiveButton()}
      </div>
    );
  }

  protected negativeButton(): ReactNode {
    const { negative, negativeBgColor, negativeTextColor } = this.props;
    if (!negative) return <div className={styles.blank} />;
    return (
      <KivoGestureDetector
        className={styles.negative}
        style={{ background: negativeBgColor, color: negativeTextColor }}
        onTap={() => this.negativeButtonPressed()}
      >
        {negative}
      </KivoGestureDetector>
    );
  }

  protected positiveButton(): ReactNode {
    const { positive, positiveBgColor, positiveTextColor } = this.props;
    if (!positive) return <div className={styles.blank} />;
    return (
      <KivoGestureDetector
        className={styles.positive}
        style={{ background: positiveBgColor, color: positiveTextColor }}
        onTap={() => this.positiveButtonPressed()}
      >
        {positive}
      </KivoGestureDetector>
    );
  }
}
