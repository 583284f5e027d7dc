import type { CSSProperties, ReactNode } from 'react';
import { Timer } from '~/toolkit/clock';
import { type BuildContext, StatefulWidget } from '~/toolkit/widget';
import { Picture } from '../picture';
import styles from './loading.module.css';

export interface LoadingBarProps {
  /** What the animation lies over. Without it the bar is the animation alone, in the middle of its parent. */
  children?: ReactNode;
  initialShow?: boolean;
  /** Whether the animation lies on something dark, such as a clip. */
  isDarkTheme?: boolean;
  /** Puts the animation on a dark rounded box. */
  hasBackground?: boolean;
  width?: number;
  height?: number;
  /** The padding of the area in whose middle the animation lies. */
  loadingMargin?: CSSProperties['padding'];
  loadingText?: string;
}

/** The client's loading animation. Widgets in it (`LoadingBar.of`) or its owner (by a `ref`) switch it on and off. */
export class LoadingBar extends StatefulWidget<LoadingBarProps> {
  private _isShown = Boolean(this.props.initialShow);
  private readonly _showTimer = this.own(new Timer(0, () => this._setShown(true)));

  /** The nearest loading bar around a widget, if there is any. */
  static of(context: BuildContext | null | undefined): LoadingBar | null {
    return context?.find(LoadingBar) ?? null;
  }

  /** Shows the animation at once, or after `delay` milliseconds unless `hideLoading` comes first. */
  showLoading(delay = 0): void {
    if (delay && !this._isShown) this._showTimer.start(delay);
    else this._setShown(true);
  }

  hideLoading(): void {
    this._setShown(false);
  }

  private _setShown(isShown: boolean): void {
    this._showTimer.cancel();
    if (isShown === this._isShown) return;
    this.setState(() => {
      this._isShown = isShown;
    });
  }

  override didUpdateWidget({ initialShow }: LoadingBarProps) {
    if (Boolean(initialShow) !== Boolean(this.props.initialShow)) this._isShown = Boolean(this.props.initialShow);
  }

  override build() {
    const { children, loadingMargin } = this.props;
    const layer = (
      <div className={children ? styles.above : styles.alone} style={{ padding: loadingMargin }}>
        {this._isShown && this._buildLoading()}
      </div>
    );
    if (!children) return layer;
    return (
      <div className={styles.bar}>
        {children}
        {layer}
      </div>
    );
  }

  private _buildLoading() {
    const { isDarkTheme, hasBackground, width = 28, height = 28, loadingText } = this.props;
    const look = isDarkTheme ? 'dark' : 'light';
    return (
      <div className={hasBackground ? styles.box : undefined} role="status" aria-label={loadingText || '加载中'}>
        <div className={styles.frames} style={{ width, height }}>
          {[1, 2, 3].map((frame) => (
            <Picture key={frame} name={`loading_${look}_${frame}`} width={width} height={height} />
          ))}
        </div>
        {loadingText && <p style={{ color: isDarkTheme ? '#fff' : '#000' }}>{loadingText}</p>}
      </div>
    );
  }
}
