import type { AccountError, AccountSMSCodeType } from '~/host/account';
import { Picture } from '~/kit/picture';
import { KivoRouter } from '~/kit/router/kivo-router';
import { ToastUtil } from '~/kit/toasts/toast-util';
import { clock, PeriodicTimer } from '~/toolkit/clock';
import { KivoGestureDetector } from '~/toolkit/gestures/gesture-detector';
import { routeOf } from '~/toolkit/navigation/route-view';
import { TextField } from '~/toolkit/text/text-field';
import { StatefulWidget } from '~/toolkit/widget';
import { CountryCodePage } from './country-code-page';
import { LoginBusiness } from './login-business';
import styles from './phone-field.module.css';
import type { PhoneForm } from './phone-form';

const secondsBetweenCodes = 60;

export interface PhoneFieldProps {
  form: PhoneForm;
  codeType: AccountSMSCodeType;
  /** Called if no code was sent, unless the host first wants a captcha answered. */
  onRefused(error: AccountError | null): void;
  className?: string | undefined;
  autofocus?: boolean;
}

/** A field for a phone number, with buttons to choose its dialling code and to have a code sent to the number. */
export class PhoneField extends StatefulWidget<PhoneFieldProps> {
  private _isSendingCode = false;
  private _countdownSeconds = 0;
  private _codeSentAt = 0;
  private readonly _countdownTimer = this.own(new PeriodicTimer(1000, () => this._countDown()));

  private readonly _chooseCountry = async () => {
    const code = await KivoRouter.navigatorPushByWidget(this, <CountryCodePage />);
    if (typeof code !== 'string' || !code) return;
    this.setState(() => {
      this.props.form.selectedCountryCode = code;
    });
  };

  private readonly _sendCode = async () => {
    const { form, codeType } = this.props;
    if (this._isSendingCode || this._countdownTimer.isActive) return;
    if (!form.phone.value) {
      ToastUtil.showShortToast('请填写手机号');
      return;
    }
    this._setSendingCode(true);
    const { phone, captcha } = form.proof;
    const { success, captchaImageData, error } = await LoginBusiness.sendSMSCode(phone, codeType, captcha);
    this._setSendingCode(false);
    if (captchaImageData) await form.handleCaptchaImage(this, captchaImageData);
    else if (success) this._onCodeSent();
    else this.props.onRefused(error);
  };

  private _setSendingCode(isSending: boolean) {
    this.setState(() => {
      this._isSendingCode = isSending;
    });
  }

  private _onCodeSent() {
    ToastUtil.showShortToast('已发送验证码');
    if (!routeOf(this)?.isActive) return;
    this._codeSentAt = clock.now();
    this.setState(() => {
      this._countdownSeconds = secondsBetweenCodes;
    });
    this._countdownTimer.start();
    this.props.form.codeFocus.requestFocus();
  }

  private _countDown() {
    // Counted by the clock, since the phone stops the client's timers while the learner reads the code in another app.
    const passed = Math.round(clock.since(this._codeSentAt) / 1000);
    if (passed > secondsBetweenCodes) this._countdownTimer.cancel();
    this.setState(() => {
      this._countdownSeconds = Math.max(0, secondsBetweenCodes - passed);
    });
  }

  private get _sendButtonText(): string {
    if (this._isSendingCode) return '正在获取中';
    return this._countdownSeconds ? `${this._countdownSeconds}秒后重新获取` : '获取验证码';
  }

  override build() {
    const { form, className, autofocus = false } = this.props;
    return (
      <div className={[styles.field, className].join(' ')}>
        <KivoGestureDetector
          className={styles.country}
          aria-label={`国家地区代码 ${form.selectedCountryCode}`}
          onTap={this._chooseCountry}
        >
          {form.selectedCountryCode}
          <Picture name="login_down_arrow" width={16} height={16} />
        </KivoGestureDetector>
        <TextField
          className={styles.number}
          controller={form.phone}
          focusNode={form.phoneFocus}
          autofocus={autofocus}
          placeholder="手机号"
          inputMode="tel"
        />
        <KivoGestureDetector
          className={this._countdownSeconds ? styles.waiting : styles.send}
          aria-disabled={this._isSendingCode || this._countdownSeconds > 0}
          onTap={this._sendCode}
        >
          {this._sendButtonText}
        </KivoGestureDetector>
      </div>
    );
  }
}
