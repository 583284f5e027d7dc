import { User, UserLoginType } from '~/data/user';
import { type AccountError, AccountSMSCodeType } from '~/host/account';
import { AppLogUtil } from '~/host/app-log';
import { KivoAppBarBackButton, KivoCustomAppBar } from '~/kit/app-bar';
import { KivoCornflowerButton } from '~/kit/cornflower-button';
import { Picture } from '~/kit/picture';
import { KivoRouter } from '~/kit/router/kivo-router';
import type { PageBundle } from '~/kit/router/routes';
import { KivoScaffold } from '~/kit/scaffold';
import { ToastUtil } from '~/kit/toasts/toast-util';
import { KivoGestureDetector } from '~/toolkit/gestures/gesture-detector';
import { onceUncovered } from '~/toolkit/navigation/once-uncovered';
import { routeOf } from '~/toolkit/navigation/route-view';
import { KivoSingleChildScrollView } from '~/toolkit/scrolling/scroll-view';
import { FocusNode, TextEditingController, TextField } from '~/toolkit/text/text-field';
import { StatefulWidget } from '~/toolkit/widget';
import { ClipboardManager } from '../invites/clipboard-manager';
import { AgreementRow } from './agreement-row';
import type { BindPhoneResult } from './bind-phone-page';
import { InviteCodeTip } from './invite-code-tip';
import { type AccountOutcome, LoginBusiness } from './login-business';
import styles from './login-page.module.css';
import { OtherPlatforms } from './other-platforms';
import { PhoneField } from './phone-field';
import { PhoneForm, showAccountError } from './phone-form';

const platformLogNames = {
  [UserLoginType.phone]: 'mobile',
  [UserLoginType.wechat]: 'weixin',
  [UserLoginType.apple]: 'apple',
};

/** The host's error code if the learner has cancelled the sign-in on the other platform. */
const cancelledCodes: Partial<Record<UserLoginType, string>> = {
  [UserLoginType.wechat]: '3',
  [UserLoginType.apple]: '1001',
};

declare module '~/kit/router/routes' {
  interface Routes {
    '//login': { log_enter_from?: string; log_position?: string };
  }
}

/** Signs the learner in, by a code or by an account of another platform, and then closes with true. */
export class LoginPage extends StatefulWidget<{ bundle: PageBundle<'//login'> }> {
  private readonly _enterFrom = this.props.bundle.getString('log_enter_from');
  private readonly _form = new PhoneForm();
  private readonly _nickname = new TextEditingController();
  private readonly _nicknameFocus = new FocusNode();
  private readonly _inviteCode = new TextEditingController();
  private readonly _inviteCodeFocus = new FocusNode();
  private _clipboardInviteCode: string | null = null;
  private _agreementChecked = false;
  private _isThirdPartyLoginShown = true;
  private _isRequestingLogin = false;
  private _isBindingPhone = false;

  override initState() {
    void this._checkClipboard();
    const position = this.props.bundle.getString('log_position');
    AppLogUtil.onEventV3('auth_login_show', { enter_from: this._enterFrom, position });
  }

  private async _checkClipboard() {
    const code = await ClipboardManager.sharedManager.checkIfClipboardTextIsInviteCode();
    if (!code || !this.mounted) return;
    this.setState(() => {
      this._clipboardInviteCode = code;
      this._inviteCode.value = code;
    });
    AppLogUtil.onEventV3('invitation_code_show', { content: 'auth_login_show' });
  }

  private readonly _unfocusAllNodes = () => {
    const { phoneFocus, codeFocus } = this._form;
    for (const field of [phoneFocus, codeFocus, this._nicknameFocus, this._inviteCodeFocus]) field.unfocus();
  };

  private readonly _toggleAgreement = () => {
    this._unfocusAllNodes();
    this.setState(() => {
      this._agreementChecked = !this._agreementChecked;
    });
  };

  /** Tells the learner what they still have to fill in or tick to sign in by a code; null if nothing is missing. */
  private get _missingInput(): string | null {
    if (!this.follow(this._form.phone)) return '请填写手机号';
    if (!this.follow(this._form.code)) return '请填写验证码';
    return this._agreementChecked ? null : '尚未同意“用户协议”和“隐私政策”';
  }

  private readonly _loginWithCode = async () => {
    if (this._isRequestingLogin) return;
    if (this._missingInput) {
      ToastUtil.showShortToast(this._missingInput);
      return;
    }
    this._unfocusAllNodes();
    const outcome = await this._showLoading(LoginBusiness.loginWithSMSCode(this, this._form.proof));
    await this._handleLoginResult(UserLoginType.phone, outcome);
  };

  private readonly _loginWithWechat = async () => {
    if (this._isRequestingLogin) return;
    const login = LoginBusiness.loginWithWechat(this);
    AppLogUtil.onEventV3('click_button', { button_type: 'auth_login_wechat', enter_from: this._enterFrom });
    // Shows no loading sign: the learner may come back from WeChat without an answer, and has to be able to go on here.
    await this._handleLoginResult(UserLoginType.wechat, await login);
  };

  private readonly _loginWithApple = async () => {
    if (this._isRequestingLogin) return;
    const outcome = await this._showLoading(LoginBusiness.loginWithApple(this));
    await this._handleLoginResult(UserLoginType.apple, outcome);
  };

  private async _showLoading<T>(login: Promise<T>): Promise<T> {
    this._setRequestingLogin(true);
    const outcome = await ToastUtil.showLoadingWhile(this, login, '正在登录');
    this._setRequestingLogin(false);
    return outcome;
  }

  private _setRequestingLogin(isRequesting: boolean) {
    this.setState(() => {
      this._isRequestingLogin = isRequesting;
    });
  }

  private async _handleLoginResult(loginType: UserLoginType, outcome: AccountOutcome | null) {
    if (!outcome) return;
    const { success, captchaImageData, error } = outcome;
    // Waits while another page, such as the agreement, lies over this one, since nothing should open over that.
    await onceUncovered(this);
    if (captchaImageData) await this._form.handleCaptchaImage(this, captchaImageData);
    else if (success) await this._onSignedIn(loginType);
    else if (error?.profileKey) await this._forceBindPhoneNumber(loginType, error.profileKey);
    else this._onFailure(loginType, error);
  }

  private _onFailure(loginType: UserLoginType, error: AccountError | null) {
    const isCancelled = error !== null && error.code === cancelledCodes[loginType];
    if (error) {
      const reason = isCancelled && loginType === UserLoginType.wechat ? 'authority' : 'login';
      AppLogUtil.onEventV3('auth_login_failed', { ...this._logParamsOf(loginType), reason });
    }
    if (!isCancelled) showAccountError(error);
  }

  private async _onSignedIn(loginType: UserLoginType) {
    ClipboardManager.sharedManager.clearCheckInviteCodeCache();
    if (!User.instance.phone) {
      await this._forceBindPhoneNumber(loginType);
      return;
    }
    const name = this._nickname.value;
    if (name) await this._showLoading(LoginBusiness.sendNickname(name));
    await this._finishSignIn(loginType);
  }

  private async _finishSignIn(loginType: UserLoginType) {
    // Waits until nothing lies over this page. Otherwise the page for which the learner has signed in would open over
    // that.
    await onceUncovered(this);
    // Set only now: `User` drops the invite code when another learner signs in.
    if (this._inviteCode.value) User.instance.inviteCode = this._inviteCode.value;
    ToastUtil.showShortToast('登录成功');
    AppLogUtil.onEventV3('auth_login_succeed', this._logParamsOf(loginType));
    routeOf(this)?.close(true);
  }

  private _logParamsOf(loginType: UserLoginType) {
    return { platform: platformLogNames[loginType], enter_from: this._enterFrom };
  }

  /** Asks for the phone number that each account needs. Whoever gives none doesn't stay signed in. */
  private async _forceBindPhoneNumber(loginType: UserLoginType, profileKey = '') {
    // A second tap on the WeChat button leads here as well, but one page for the number is enough.
    if (this._isBindingPhone) return;
    this._isBindingPhone = true;
    const params = { profileKey, log_enter_from: this._enterFrom };
    const isHere = routeOf(this)?.isActive;
    const result = isHere && (await KivoRouter.navigatorPushBySchema(this, '//mobile_phone_bind', { params }));
    this._isBindingPhone = false;
    const { bindSuccess, countryCode, phoneNumber } = (result ?? {}) as Partial<BindPhoneResult>;
    const user = User.instance;
    if (bindSuccess && user.phone) {
      await this._finishSignIn(loginType);
      return;
    }
    if (user.isLoggedIn && !user.phone) {
      ToastUtil.showLongToast('请用手机号登录');
      await LoginBusiness.endSession();
    }
    if (!phoneNumber || !countryCode) return;
    // The number already has an account, and the learner has chosen to sign in to it by a code.
    this.setState(() => {
      this._form.phone.value = phoneNumber;
      this._form.selectedCountryCode = countryCode;
      this._isThirdPartyLoginShown = false;
    });
  }

  private _buildBody() {
    return (
      <div className={styles.body}>
        <div className={styles.area}>
          <KivoSingleChildScrollView>
            <div className={styles.column}>
              <h1 className={styles.greeting}>
                Hello
                <Picture name="mine_smile_face" width={36} height={36} />
              </h1>
              <PhoneField
                className={styles.field}
                form={this._form}
                codeType={AccountSMSCodeType.QuickLogin}
                onRefused={showAccountError}
              />
              <TextField
                className={styles.field}
                controller={this._form.code}
                focusNode={this._form.codeFocus}
                placeholder="输入验证码"
                inputMode="tel"
              />
              {this._clipboardInviteCode && this._buildOptionalFields(this._clipboardInviteCode)}
              <AgreementRow isChecked={this._agreementChecked} onTap={this._toggleAgreement} />
              <KivoCornflowerButton
                text={this._isRequestingLogin ? '登录中' : '登录 / 注册'}
                isEnabled={!this._missingInput}
                onPressed={this._loginWithCode}
                onDisabledPressed={this._loginWithCode}
              />
              {this._isThirdPartyLoginShown && (
                <OtherPlatforms onWechat={this._loginWithWechat} onApple={this._loginWithApple} />
              )}
            </div>
          </KivoSingleChildScrollView>
        </div>
      </div>
    );
  }

  private _buildOptionalFields(clipboardInviteCode: string) {
    return (
      <>
        <TextField
          className={styles.field}
          controller={this._nickname}
          focusNode={this._nicknameFocus}
          placeholder="起个昵称（选填）"
        />
        <TextField
          className={styles.field}
          controller={this._inviteCode}
          focusNode={this._inviteCodeFocus}
          placeholder="好友邀请码（选填）"
        />
        <InviteCodeTip code={clipboardInviteCode} />
      </>
    );
  }

  override build() {
    return (
      <KivoGestureDetector className={styles.page} excludeFromSemantics onTap={this._unfocusAllNodes}>
        <KivoScaffold
          appBar={<KivoCustomAppBar leftAction={<KivoAppBarBackButton.closeIcon />} />}
          body={this._buildBody()}
          resizeToAvoidBottomInset={false}
        />
      </KivoGestureDetector>
    );
  }
}
