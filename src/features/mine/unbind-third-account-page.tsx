import { User, UserThirdPlatformType } from '~/data/user';
import { AppLogUtil } from '~/host/app-log';
import { KivoCornflowerButton } from '~/kit/cornflower-button';
import { KivoDialog } from '~/kit/dialogs/kivo-dialog';
import { showDialog } from '~/kit/dialogs/show-dialog';
import { FadingText } from '~/kit/display/fading-text';
import { KivoBasePageState } from '~/kit/pages/base-page';
import { Picture } from '~/kit/picture';
import { S } from '~/kit/texts';
import { ToastUtil } from '~/kit/toasts/toast-util';
import { routeOf } from '~/toolkit/navigation/route-view';
import { LoginBusiness } from '../account/login-business';
import styles from './unbind-third-account-page.module.css';

/** The page of the WeChat account with which the learner can sign in. It closes once the account is unbound. */
export class UnbindThirdAccountPage extends KivoBasePageState {
  /** The name of the WeChat account, kept to be shown while the page closes after the account was unbound. */
  private _name: string | null = null;

  override get title() {
    return '微信号';
  }

  override initState() {
    super.initState();
    AppLogUtil.onEventV3('enter_page', { content: 'wechat_page' });
  }

  private readonly _unbind = () =>
    void this.act(async () => {
      AppLogUtil.onEventV3('click_button', { content: 'wechat_page', button_type: 'unbind_wechat' });
      if (!User.instance.phone) {
        ToastUtil.showShortToast('请先前往绑定手机号');
        return;
      }
      const answer = await this._confirm();
      if (answer === undefined) return;
      const buttonType = answer ? 'ensure' : 'cancel';
      AppLogUtil.onEventV3('click_button', { content: 'unbind_wechat', button_type: buttonType });
      if (!answer) return;
      const outcome = await ToastUtil.showLoadingWhile(this, LoginBusiness.bindWechat({ isBind: false }));
      if (!outcome) return;
      ToastUtil.showShortToast(outcome.success ? '解绑成功' : '解绑失败');
      if (outcome.success) routeOf(this)?.close();
    });

  /** Gives undefined if the learner closes the dialog without an answer. */
  private _confirm(): Promise<boolean | undefined> {
    AppLogUtil.onEventV3('notice_popup_show', { content: 'unbind_wechat' });
    return showDialog<boolean>(this, {
      barrierDismissible: true,
      builder: () => (
        <KivoDialog title="解绑确认" message="解绑后当前账号无法再用微信登录" negative={S.cancel} positive="解除绑定" />
      ),
    });
  }

  override buildContentWidget() {
    this.follow(User.instance.profileNotifier);
    this._name = User.instance.thirdPlatformName(UserThirdPlatformType.wexin) ?? this._name;
    return (
      <div className={styles.page}>
        {this._buildNameSection()}
        <KivoCornflowerButton text="解绑微信" onPressed={this._unbind} />
      </div>
    );
  }

  private _buildNameSection() {
    return (
      <div className={styles.card}>
        <Picture name="wx_friend" width={48} height={48} />
        <div className={styles.texts}>
          <FadingText>当前绑定的微信号为</FadingText>
          <FadingText className={styles.name}>{this._name}</FadingText>
        </div>
      </div>
    );
  }
}
