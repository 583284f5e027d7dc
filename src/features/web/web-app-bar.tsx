import { Picture } from '~/kit/picture';
import { ShareDialog } from '~/kit/share/share-dialog';
import type { IconColor } from '~/kit/status-icons';
import { AnimatedBox } from '~/toolkit/animation/animated-box';
import { AnimationController } from '~/toolkit/animation/controller';
import { KivoGestureDetector } from '~/toolkit/gestures/gesture-detector';
import { getNotchTopPadding } from '~/toolkit/notch';
import { StatefulWidget } from '~/toolkit/widget';
import { windowMetrics } from '~/toolkit/window';
import type { ShareInfo } from './share-info';
import styles from './web-app-bar.module.css';

export interface WebAppBarProps {
  title: string;
  /** Whether the bar lies over the page, transparent and without a title until it fades in. */
  isImmersive: boolean;
  canFade: boolean;
  backBtnStyle: string;
  color: string;
  onLeftIconClick(): void;
  /** Called when the bar has faded in or out, with the colour in which the status icons now stand out. */
  setStatusIcons(color: IconColor): void;
}

/** The bar of an in-app web page, which the page may change. */
export class WebAppBar extends StatefulWidget<WebAppBarProps> {
  private _title = this.props.title;
  private _color = this.props.color;
  private _shareInfo: ShareInfo | null = null;
  private _isTitleVisible = !this.props.isImmersive;
  private readonly _background = this.own(
    new AnimationController({ owner: this, duration: 300, value: this.props.isImmersive ? 0 : 1 }),
  );

  override didUpdateWidget({ color }: WebAppBarProps) {
    if (color !== this.props.color) this._color = this.props.color;
  }

  updateAppBarTitle(title: string): void {
    this.setState(() => {
      this._title = title;
    });
  }

  updateShowShareButton(share: ShareInfo): void {
    this.setState(() => {
      this._shareInfo = share;
    });
  }

  updateBackButtonColor(color: string): void {
    this.setState(() => {
      this._color = color;
    });
  }

  async appShowVantelNavBar(isShown: boolean): Promise<void> {
    if (!this.props.canFade) return;
    const hasFaded = await (isShown ? this._background.forward() : this._background.reverse());
    if (!hasFaded) return;
    this.setState(() => {
      this._isTitleVisible = isShown;
      this._color = isShown ? 'black' : this.props.color;
    });
    this.props.setStatusIcons(this._color === 'white' ? 'light' : 'dark');
  }

  override build() {
    this.follow(windowMetrics);
    const { isImmersive, backBtnStyle, onLeftIconClick } = this.props;
    const isWhite = this._color === 'white';
    const backIcon = backBtnStyle === 'close' ? 'back_close' : 'back_arr';
    const share = this._shareInfo;
    return (
      <header
        className={isImmersive ? styles.immersiveBar : styles.bar}
        style={{ paddingTop: isImmersive ? getNotchTopPadding() : 0 }}
      >
        <AnimatedBox
          className={styles.background}
          animations={[this._background]}
          animate={(box) => {
            box.style.opacity = `${this._background.value}`;
          }}
        />
        <KivoGestureDetector className={styles.icon} aria-label="返回" onTap={onLeftIconClick}>
          <Picture name={isWhite ? backIcon : `${backIcon}_black`} width={28} height={28} />
        </KivoGestureDetector>
        {this._isTitleVisible && <h1 className={styles.title}>{this._title}</h1>}
        {share && (
          <KivoGestureDetector
            className={styles.icon}
            aria-label="分享"
            onTap={() => void ShareDialog.showDialog(this, share)}
          >
            <Picture name={isWhite ? 'share_white' : 'share'} width={28} height={28} />
          </KivoGestureDetector>
        )}
      </header>
    );
  }
}
