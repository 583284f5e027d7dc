import { Account } from '~/host/account';
import { Picture } from '~/kit/picture';
import { KivoGestureDetector } from '~/toolkit/gestures/gesture-detector';
import { targetPlatform } from '~/toolkit/platform';
import { StatefulWidget } from '~/toolkit/widget';
import styles from './other-platforms.module.css';

/** Signs in by an account of another platform, where the phone knows that platform. */
export class OtherPlatforms extends StatefulWidget<{ onWechat(): void; onApple(): void }> {
  private _hasWechat = targetPlatform() === 'android';
  private _hasApple = false;

  override initState() {
    if (targetPlatform() === 'ios') void this._ask();
  }

  private async _ask() {
    const hasWechat = await Account.isWXAppInstalled();
    const hasApple = await Account.supportAppleLogin();
    this.setState(() => {
      this._hasWechat = hasWechat;
      this._hasApple = hasApple;
    });
  }

  override build() {
    const { onWechat, onApple } = this.props;
    return (
      <div className={this._hasWechat && this._hasApple ? styles.pair : styles.row}>
        {this._hasWechat && <PlatformButton icon="login_wx_icon" text="通过微信登录" onTap={onWechat} />}
        {this._hasApple && <PlatformButton icon="login_apple_icon" text="通过Apple登录" onTap={onApple} />}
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
