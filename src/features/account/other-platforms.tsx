import { Account } from '~/host/account';
import { Picture } from '~/kit/picture';
import { KivoGestureDetector } from '~/toolkit/gestures/gesture-detector';
import { targetPlatform } from '~/toolkit/platform';
import { StatefulWidget } from '~/toolkit/widget';
import styles from './other-platforms.module.css';

/** The buttons to sign in by WeChat or by Apple: on Android that of WeChat, on iOS those that the phone offers. */
export class OtherPlatforms extends StatefulWidget<{ onWechat(): void; onApple(): void }> {
  private _wechatInstalled = targetPlatform() === 'android';
  private _appleLoginSupported = false;

  override initState() {
    if (targetPlatform() !== 'ios') return;
    // Each button appears once the host has said that its platform is there, however late that is.
    void Account.isWXAppInstalled().then((isInstalled) =>
      this.setState(() => {
        this._wechatInstalled = isInstalled;
      }),
    );
    void Account.supportAppleLogin().then((isSupported) =>
      this.setState(() => {
        this._appleLoginSupported = isSupported;
      }),
    );
  }

  override build() {
    const { onWechat, onApple } = this.props;
    return (
      <div className={this._wechatInstalled && this._appleLoginSupported ? styles.pair : styles.row}>
        {this._wechatInstalled && <PlatformButton icon="login_wx_icon" text="通过微信登录" onTap={onWechat} />}
        {this._appleLoginSupported && <PlatformButton icon="login_apple_icon" text="通过Apple登录" onTap={onApple} />}
      </div>
    );
  }
}

function PlatformButton({ icon, text, onTap }: { icon: string; text: string; onTap(): void }) {
  return (
    <KivoGestureDetector className={styles.button} onTap={onTap}>
      <Picture name={icon} width={20} height={20} />
      {text}
    </KivoGestureDetector>
  );
}
