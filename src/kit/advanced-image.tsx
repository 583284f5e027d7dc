import type { CSSProperties, ReactNode } from 'react';
import { TickerMode } from '~/toolkit/animation/ticker';
import { Timer } from '~/toolkit/clock';
import { KivoSpecialScrollable } from '~/toolkit/scrolling/scrollable';
import { type BuildContext, StatefulWidget } from '~/toolkit/widget';
import styles from './advanced-image.module.css';
import { NetworkPicture } from './network-picture';

export interface AdvancedImageProps {
  url: string;
  /** Further addresses where the host may find the same picture. */
  urlList?: string[];
  width?: number | string;
  height?: number | string;
  fit?: CSSProperties['objectFit'];
  alignment?: CSSProperties['objectPosition'];
  /** Shows until the picture has come, and for good if it never does. */
  placeHolder?: ReactNode;
  /** Shows in the place of a picture that can't be loaded, unless there is a placeholder or an `errorWidgetBuilder`. */
  error?: ReactNode;
  errorWidgetBuilder?: (context: BuildContext, error: unknown) => ReactNode;
  /** Whether a picture that had to be waited for fades in. */
  useFadeAnimation?: boolean;
  /** Keeps the old picture until the one of a new address has come. */
  gaplessPlayback?: boolean;
  /** The look of the box behind the picture. For a colour alone there is `colorDecoration`. */
  decoration?: CSSProperties;
  colorDecoration?: string;
  /** The look of a box in front of the picture. */
  foregroundDecoration?: CSSProperties;
  className?: string | undefined;
}

/** A picture from the network. */
export class AdvancedImage extends StatefulWidget<AdvancedImageProps> {
  private _picture!: NetworkPicture;
  private _source: string | null = null;
  private _fadesIn = false;
  private _failure: { error: unknown } | null = null;
  private readonly _loadTimer = this.own(new Timer(100, () => this._load()));

  override initState() {
    const { url, urlList, gaplessPlayback } = this.props;
    this._picture = NetworkPicture.at(url, urlList);
    this._picture.addListener(this._onPictureChange);
    if (!gaplessPlayback || this._picture.source) this._source = this._picture.source;
    this._fadesIn = false;
    this._failure = null;
  }

  /**
   * Loads the picture, but not while its page or tab is hidden. When the learner comes back there, a picture that has
   * failed is tried again.
   */
  override didChangeDependencies() {
    this.watch(TickerMode);
    this._load();
  }

  override didUpdateWidget({ url }: AdvancedImageProps) {
    if (url === this.props.url) return;
    this.dispose();
    this.initState();
    this._load();
  }

  override dispose() {
    this._picture.removeListener(this._onPictureChange);
  }

  private _load() {
    if (!TickerMode.enabledFor(this)) return;
    // Waits while a list is flung so fast that many of its pictures will have left the screen when it comes to rest.
    if (this.find(KivoSpecialScrollable)?.position.isRushing) this._loadTimer.start();
    else void this._picture.load();
  }

  private readonly _onPictureChange = () => {
    const { source, failure } = this._picture;
    this.setState(() => {
      this._failure = failure;
      if (!source) return;
      this._source = source;
      this._fadesIn = this.props.useFadeAnimation ?? true;
    });
  };

  /** Sets the image's source without React, which would set it twice: the web view would read the picture each time. */
  private readonly _showPicture = (picture: HTMLImageElement | null) => {
    if (!picture || !this._source) return;
    picture.src = this._source;
    if (this._fadesIn) picture.animate({ opacity: [0, 1] }, 300);
  };

  override build() {
    const { width, height, decoration, colorDecoration, foregroundDecoration, className } = this.props;
    const look = decoration ?? { background: colorDecoration };
    return (
      <div className={`${styles.box} ${className ?? ''}`} style={{ width, height, ...look }}>
        {this._buildContent()}
        {foregroundDecoration && <div className={styles.front} style={foregroundDecoration} />}
      </div>
    );
  }

  private _buildContent(): ReactNode {
    const { fit = 'scale-down', alignment, placeHolder, error, errorWidgetBuilder } = this.props;
    if (this._source) {
      return (
        <img
          key={this._source}
          ref={this._showPicture}
          alt=""
          draggable={false}
          className={styles.picture}
          style={{ objectFit: fit, objectPosition: alignment }}
        />
      );
    }
    if (placeHolder || !this._failure) return placeHolder;
    return errorWidgetBuilder ? errorWidgetBuilder(this, this._failure.error) : error;
  }
}
