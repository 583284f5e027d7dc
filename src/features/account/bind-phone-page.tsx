import { User } from '~/data/user';
import { type AccountError, AccountSMSCodeType } from '~/host/account';
import { AppLogUtil } from '~/host/app-log';
import { KivoCornflowerButton } from '~/kit/cornflower-button';
import { KivoDialog, type KivoDialogProps } from '~/kit/dialogs/kivo-dialog';
import { showDialog } from '~/kit/dialogs/show-dialog';
import { KivoBasePageState } from '~/kit/pages/base-page';
import type { PageBundle } from '~/kit/router/routes';
import { S } from '~/kit/texts';
import { ToastUtil } from '~/kit/toasts/toast-util';
import { KivoGestureDetector } from '~/toolkit/gestures/gesture-detector';
import { onceUncovered } from '~/toolkit/navigation/once-uncovered';
import { routeOf } from '~/toolkit/navigation/route-view';
import { KivoSingleChildScrollView } from '~/toolkit/scrolling/scroll-view';
import { TextField } from '~/toolkit/text/text-field';
import styles from './bind-phone-page.module.css';
import { LoginBusiness } from './login-business';
import { PhoneField } from './phone-field';
import { PhoneForm, showAccountError } from './phone-form';

const phoneBoundText = '无法完成本次操作，此手机号已被绑定到其他帐号';
const phoneLoginNeededText =
  '为保证安全性，只有使用手机号登录的用户才能进行换绑操作。检测到您为非手机号登录用户，不能进行换绑操作。';

/** What the page closes with, unless the learner just leaves it. */
export interface BindPhoneResult {
  bindSuccess: boolean;
  /** A number that has an account already, to which the learner wants to sign in. */
  countryCode?: string;
  phoneNumber?: string;
}

declare module '~/kit/router/routes' {
  interface Routes {
    '//mobile_phone_bind': { profileKey?: string; log_enter_from?: string };
  }
}

/** Gives the learner's account its first phone number, or changes the number. */
export class BindPhonePage extends KivoBasePageState<{ bundle: PageBundle<'//mobile_phone_bind'> }> {
  private readonly _form = new PhoneForm();
  /** The key of a sign-in that still needs a phone number, or else empty. */
  private readonly _profileKey = this.props.bundle.getString('profileKey');
  private readonly _isFirstPhone = this._profileKey !== '' || !User.instance.phone;
  private readonly _actionText = this._isFirstPhone ? '绑定' : '换绑';
  private _isBinding = false;

  override initState() {
    super.initState();
    AppLogUtil.onEventV3('mobile_bind_show', { enter_from: this.props.bundle.getString('log_enter_from') });
  }

  protected override get title() {
    return `${this._actionText}手机号`;
  }

  private get _codeType(): AccountSMSCodeType {
    if (this._profileKey) return AccountSMSCodeType.QuickLogin;
    return this._isFirstPhone ? AccountSMSCodeType.BindPhone : AccountSMSCodeType.ChangePhone;
  }

  private readonly _unfocus = () => {
    this._form.phoneFocus.unfocus();
    this._form.codeFocus.unfocus();
  };

  private readonly _handleSendSmsCodeError = (error: AccountError | null) => {
    if (hasCodeOrMessage(error, '1039', '为保证帐号安全，请使用手机验证码登录')) {
      void this._explain({ title: '温馨提醒', message: phoneLoginNeededText });
    } else if (!hasCodeOrMessage(error, '1001', phoneBoundText)) {
      showAccountError(error);
    } else if (this._isFirstPhone) {
      void this._explain({
        title: '此手机号已经注册过知岚背单词，请直接登录',
        positive: '直接登录',
        positiveCallBack: () => this._loginDirectly(),
        negative: S.cancel,
      });
    } else {
      void this._explain({ title: phoneBoundText });
    }
  };

  private async _explain(dialog: KivoDialogProps) {
    if (!(await onceUncovered(this))) return;
    await showDialog(this, { builder: () => <KivoDialog positive="知道了" {...dialog} /> });
  }

  private _close(result: BindPhoneResult) {
    routeOf(this)?.close(result);
  }

  private _loginDirectly() {
    const { selectedCountryCode, phone } = this._form;
    this._close({ countryCode: selectedCountryCode, phoneNumber: phone.value, bindSuccess: false });
  }

  private readonly _bind = async () => {
    const { phone, code, proof } = this._form;
    if (this._isBinding) return;
    if (!phone.value || !code.value) {
      ToastUtil.showShortToast(phone.value ? '请填写验证码' : '请填写手机号');
      return;
    }
    this._unfocus();
    this._setBinding(true);
    const outcome = await (this._isFirstPhone
      ? LoginBusiness.bindWithPhone(this, proof, this._profileKey)
      : LoginBusiness.changeToPhone(proof));
    this._setBinding(false);
    if (!outcome) return;
    const { success, captchaImageData, error } = outcome;
    if (captchaImageData) {
      await this._form.handleCaptchaImage(this, captchaImageData);
    } else if (success) {
      ToastUtil.showShortSuccessToast(`已${this._actionText}`);
      this._close({ bindSuccess: true });
    } else if (error && ['1041', '1030'].includes(error.code)) {
      void this._explain({ title: '该手机号已绑定了其他微信号，无法再次绑定', positive: '重新填写' });
    } else {
      showAccountError(error);
    }
  };

  private _setBinding(isBinding: boolean) {
    this.setState(() => {
      this._isBinding = isBinding;
    });
  }

  protected override buildContentWidget() {
    return (
      <KivoGestureDetector className={styles.page} excludeFromSemantics onTap={this._unfocus}>
        <KivoSingleChildScrollView>
          <div className={styles.column}>
            <p className={styles.hint}>请输入你要{this._actionText}的手机号，并进行验证</p>
            <PhoneField
              className={styles.field}
              form={this._form}
              codeType={this._codeType}
              onRefused={this._handleSendSmsCodeError}
              autofocus
            />
            <TextField
              className={styles.field}
              controller={this._form.code}
              focusNode={this._form.codeFocus}
              placeholder="输入验证码"
              inputMode="tel"
            />
            <KivoCornflowerButton
              text={this._isBinding ? `${this._actionText}中` : this.title}
              onPressed={this._bind}
            />
          </div>
        </KivoSingleChildScrollView>
      </KivoGestureDetector>
    );
  }
}

function hasCodeOrMessage(error: AccountError | null, code: string, message: string): boolean {
  return error !== null && (error.code === code || error.message.includes(message));
}
