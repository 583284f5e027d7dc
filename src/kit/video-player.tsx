import type { CSSProperties } from 'react';
import { hostPort } from '~/host/port';
import type { VideoPlayerController } from '~/host/video-player-controller';
import { StatefulWidget } from '~/toolkit/widget';
import styles from './video-player.module.css';

export interface VideoPlayerProps {
  controller: VideoPlayerController;
  fit?: 'cover' | 'contain' | 'fill';
  /** Width divided by height, until a notification of the controller brings the clip's own ratio. */
  aspectRatio?: number | undefined;
}

/** Shows the picture of a player, in all the room that this widget gets. Until there is a picture, it is black. */
export class VideoPlayer extends StatefulWidget<VideoPlayerProps> {
  private _textureId: number | null = null;
  private _aspectRatio: number | null = null;

  override initState() {
    const { controller, aspectRatio } = this.props;
    this._textureId = controller.textureId;
    this._aspectRatio = aspectRatio ?? controller.value.aspectRatio;
    controller.addListener(this._onControllerChange);
  }

  override didUpdateWidget(old: VideoPlayerProps) {
    const { controller, aspectRatio } = this.props;
    if (controller !== old.controller) {
      old.controller.removeListener(this._onControllerChange);
      this.initState();
    } else if (aspectRatio !== old.aspectRatio) {
      this._aspectRatio = aspectRatio ?? this._aspectRatio;
    }
  }

  override dispose() {
    this.props.controller.removeListener(this._onControllerChange);
  }

  private readonly _onControllerChange = () => {
    const { textureId, value } = this.props.controller;
    const ratio = value.aspectRatio ?? this._aspectRatio;
    if (textureId === this._textureId && ratio === this._aspectRatio) return;
    this.setState(() => {
      this._textureId = textureId;
      this._aspectRatio = ratio;
    });
  };

  private readonly _showPicture = (box: HTMLDivElement | null) => {
    if (this._textureId !== null) box?.append(hostPort().view(this._textureId));
  };

  override build() {
    const { controller, fit = 'cover' } = this.props;
    if (this._textureId === null || this._aspectRatio === null) return <div className={styles.view} />;
    const { rotate } = controller;
    return (
      <div className={styles.view}>
        <div className={`${styles.frame} ${styles[fit]}`} style={{ '--ratio': this._aspectRatio } as CSSProperties}>
          <div
            key={this._textureId}
            ref={this._showPicture}
            className={rotate % 2 ? styles.sideways : styles.upright}
            style={{ rotate: `${rotate * 90}deg` }}
          />
        </div>
      </div>
    );
  }
}
