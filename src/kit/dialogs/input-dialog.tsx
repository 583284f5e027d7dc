import { KivoGestureDetector } from '~/toolkit/gestures/gesture-detector';
import { routeOf } from '~/toolkit/navigation/route-view';
import { FocusNode, TextEditingController, TextField } from '~/toolkit/text/text-field';
import { type BuildContext, StatefulWidget } from '~/toolkit/widget';
import { windowMetrics } from '~/toolkit/window';
import { KivoCornflowerButton } from '../cornflower-button';
import styles from './input-dialog.module.css';
import { UIUtil } from './show-dialog';

/** Asks for a name, or another short line, in a panel that sits on the keyboard. */
export class InputDialog extends StatefulWidget {
  /** Gives the text without blanks around it; undefined if the learner closes the panel without submitting one. */
  static show(context: BuildContext): Promise<string | undefined> {
    return UIUtil.showDialogWithoutSafeArea(context, { barrierDismissible: true, builder: () => <InputDialog /> });
  }

  private readonly _textController = this.own(new TextEditingController());
  private readonly _focusNode = this.own(new FocusNode());
  /** The height of the keyboard, in pixels. When the keyboard goes, the panel isn't redrawn, and so stays in place. */
  private _bottomInset = windowMetrics.value.viewInsets.bottom;

  override initState() {
    this.own(
      windowMetrics.subscribe(() => {
        this._bottomInset = windowMetrics.value.viewInsets.bottom;
        if (this._bottomInset) this.setState();
      }),
    );
  }

  private get _canSubmit(): boolean {
    return this._textController.value.trim() !== '';
  }

  private readonly _submit = () => {
    if (this._canSubmit) routeOf(this)?.close(this._textController.value.trim());
  };

  override build() {
    this.follow(this._textController);
    return (
      <KivoGestureDetector
        className={styles.panel}
        style={{ marginBottom: this._bottomInset, paddingBottom: this._bottomInset ? 0 : 'var(--safe-bottom)' }}
        excludeFromSemantics
        onTap={() => this._focusNode.requestFocus()}
      >
        <TextField
          className={styles.field}
          controller={this._textController}
          focusNode={this._focusNode}
          autofocus
          maxLength={20}
          enterKeyHint="done"
          aria-label="名称"
          onSubmitted={this._submit}
        />
        <div className={styles.foot}>
          支持中英文，数字(20个字内)
          <KivoCornflowerButton
            text="提交"
            width={60}
            height={36}
            fontSize={14}
            isEnabled={this._canSubmit}
            backgroundColor={this._canSubmit ? 'var(--accent)' : '#9ca2b3'}
            onPressed={this._submit}
          />
        </div>
      </KivoGestureDetector>
    );
  }
}
