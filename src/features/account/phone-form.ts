import type { AccountError, PhoneProof } from '~/host/account';
import { S } from '~/kit/texts';
import { ToastUtil } from '~/kit/toasts/toast-util';
import { FocusNode, TextEditingController } from '~/toolkit/text/text-field';
import type { BuildContext } from '~/toolkit/widget';
import { CaptchaImageDialog } from './captcha-image-dialog';

/** What a learner fills in to prove that a phone number is theirs. */
export class PhoneForm {
  selectedCountryCode = '+86';
  readonly phone = new TextEditingController();
  readonly phoneFocus = new FocusNode();
  readonly code = new TextEditingController();
  readonly codeFocus = new FocusNode();
  /** The learner's answer to the last captcha, if they gave one. Later requests with the phone number hold it, too. */
  private _captchaAnswer: string | null = null;

  get proof(): PhoneProof {
    return {
      phone: this.selectedCountryCode + this.phone.value,
      smsCode: this.code.value,
      captcha: this._captchaAnswer,
    };
  }

  async handleCaptchaImage(page: BuildContext, image: Uint8Array): Promise<void> {
    this._captchaAnswer = await CaptchaImageDialog.show(page, image);
  }
}

export function showAccountError(error: AccountError | null): void {
  ToastUtil.showShortToast(error?.message || S.tryLater);
}
