import { Account } from '~/host/account';
import { KivoDialog, type KivoDialogProps } from '~/kit/dialogs/kivo-dialog';
import { showDialog } from '~/kit/dialogs/show-dialog';
import { S } from '~/kit/texts';
import { ToastUtil } from '~/kit/toasts/toast-util';
import { KivoGestureDetector } from '~/toolkit/gestures/gesture-detector';
import { onceUncovered } from '~/toolkit/navigation/once-uncovered';
import { TextEditingController, TextField } from '~/toolkit/text/text-field';
import type { BuildContext } from '~/toolkit/widget';
import styles from './captcha-image-dialog.module.css';

const title = '请输入图片中的字符';

/** Shows a picture of some characters, and has the learner type them, to prove that they are a person. */
export class CaptchaImageDialog extends KivoDialog<KivoDialogProps & { image: Uint8Array }> {
  private readonly _answer = new TextEditingController();
  private _imageUrl = toObjectUrl(this.props.image);

  /**
   * Gives what the learner has typed; null if they have left the dialog or the page. If another page lies over `page`,
   * the dialog opens only once that has closed.
   */
  static async show(page: BuildContext, image: Uint8Array): Promise<string | null> {
    if (!(await onceUncovered(page))) return null;
    const dialog = <CaptchaImageDialog image={image} title={title} negative={S.cancel} positive="确定" />;
    return (await showDialog<string>(page, { builder: () => dialog })) ?? null;
  }

  override dispose() {
    super.dispose();
    URL.revokeObjectURL(this._imageUrl);
  }

  protected override negativeButtonPressed() {
    this.close();
  }

  protected override positiveButtonPressed() {
    this.close(this._answer.value);
  }

  private readonly _submit = (text: string) => {
    if (text) this.close(text);
    else ToastUtil.showShortToast(title);
  };

  private readonly _loadNewImage = async () => {
    const image = await Account.refreshCaptcha().then(
      ({ success, captchaImageData }) => success && captchaImageData,
      () => null,
    );
    if (!this.mounted) return;
    if (!image) {
      ToastUtil.showShortToast('请重试刷新');
      return;
    }
    this.setState(() => {
      URL.revokeObjectURL(this._imageUrl);
      this._imageUrl = toObjectUrl(image);
    });
  };

  protected override content() {
    return (
      <div className={styles.content}>
        <KivoGestureDetector aria-label="换一张图片" onTap={this._loadNewImage}>
          <img className={styles.image} src={this._imageUrl} alt="" />
        </KivoGestureDetector>
        <TextField
          className={styles.answer}
          controller={this._answer}
          aria-label={title}
          enterKeyHint="done"
          autofocus
          onSubmitted={this._submit}
        />
      </div>
    );
  }
}

function toObjectUrl(image: Uint8Array): string {
  return URL.createObjectURL(new Blob([image as Uint8Array<ArrayBuffer>]));
}
