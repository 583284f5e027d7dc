import type { VideoPlayerController, VideoStatusListener } from '~/host/video-player-controller';
import { LifecycleState } from '~/kit/pages/lifecycle-state';
import { Picture } from '~/kit/picture';
import { S } from '~/kit/texts';
import { KivoGestureDetector } from '~/toolkit/gestures/gesture-detector';
import { isLandscape } from '~/toolkit/window';
import { findScript, type ScriptWrapper } from '../../welcome/script-wrapper';
import styles from './complete-video-layers.module.css';

export interface CompleteVideoLayersProps {
  controller: VideoPlayerController;
  subtitles: readonly ScriptWrapper[];
  /** Called once, when the clip is over or skipped. */
  videoCompletedListener(): void;
}

/** The subtitles of a clip, the button to skip it, and the picture that covers it until it plays. */
export class CompleteVideoLayers extends LifecycleState<CompleteVideoLayersProps> implements VideoStatusListener {
  private _subtitle: ScriptWrapper | null = null;
  private _isCoverShown = true;
  private _isCompleted = false;

  override initState() {
    super.initState();
    this._listenToPlayer();
  }

  private _listenToPlayer() {
    const { controller } = this.props;
    controller.addStatusListener(this);
    this.own(controller.subscribe(this._onPlayerChange));
  }

  override didUpdateWidget({ controller }: CompleteVideoLayersProps) {
    if (controller === this.props.controller) return;
    this._subtitle = null;
    this._listenToPlayer();
  }

  /** The player pauses under another page and when the client leaves the screen, but doesn't play on by itself. */
  protected override onResume() {
    if (!this._isCompleted) void this.props.controller.play();
  }

  private readonly _onPlayerChange = () => {
    const { isPlaying, position } = this.props.controller.value;
    const subtitle = isPlaying ? findScript(this.props.subtitles, position) : this._subtitle;
    const isCoverShown = this._isCoverShown && !isPlaying;
    if (subtitle === this._subtitle && isCoverShown === this._isCoverShown) return;
    this.setState(() => {
      this._subtitle = subtitle;
      this._isCoverShown = isCoverShown;
    });
  };

  onCompleted(): void {
    if (this._isCompleted) return;
    this._isCompleted = true;
    this.props.videoCompletedListener();
  }

  private readonly _skip = () => {
    void this.props.controller.pause();
    this.onCompleted();
  };

  override build() {
    return (
      <div className={styles.layers}>
        {this._isCoverShown && (
          <Picture
            name={isLandscape() ? 'welcome_cover_3' : 'welcome_cover_3_portrait'}
            width="100%"
            height="100%"
            fit="cover"
          />
        )}
        <div className={styles.subtitles}>
          <p>{this._subtitle?.english}</p>
          <p>{this._subtitle?.chinese}</p>
        </div>
        <KivoGestureDetector className={styles.skip} onTap={this._skip}>
          {S.study.skip}
        </KivoGestureDetector>
      </div>
    );
  }
}
