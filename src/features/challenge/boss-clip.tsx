import type { ReactNode } from 'react';
import { VideoPlayerController, type VideoStatusListener } from '~/host/video-player-controller';
import { LifecycleState } from '~/kit/pages/lifecycle-state';
import { Timer } from '~/toolkit/clock';
import { routeObserver } from '~/toolkit/navigation/route-observer';
import { VideoPlayerWidget } from '../video/video-player-widget';
import type { VideoScenarioType } from '../video/video-scenario-type';
import styles from './boss-clip.module.css';

export interface BossClipProps {
  /** The service's id of the clip; empty for an opponent who says nothing. */
  vid: string;
  /** Hides the clip until it plays. */
  cover: ReactNode;
  /** Milliseconds until `onOver` is called if there is no clip. */
  timeWithoutClip: number;
  videoScenarioType: VideoScenarioType;
  /** Called at most once: with true when the clip has played to its end, with false if that fails or there is none. */
  onOver(hasPlayed: boolean): void;
}

/** Milliseconds that a clip in sight may take to begin before it is given up. */
export const clipStartTimeout = 3000;

/** The full-screen clip in which an opponent speaks before or after a round. If it doesn't begin, it is given up. */
export class BossClip extends LifecycleState<BossClipProps> implements VideoStatusListener {
  private readonly _controller = this.props.vid ? VideoPlayerController.videoId(this.props.vid) : null;
  private _isCovered = true;
  private _isClipOver = false;
  private readonly _endTimer = this.own(new Timer(clipStartTimeout, () => this._end(false)));

  override initState() {
    super.initState();
    if (this.isInSight) this._startEndTimer();
    this._controller?.addStatusListener(this);
    this._controller?.addListener(this._onChange);
  }

  private _startEndTimer() {
    this._endTimer.start(this._controller ? clipStartTimeout : this.props.timeWithoutClip);
  }

  private readonly _onChange = () => {
    if (!this._isCovered || !this._controller?.value.isPlaying) return;
    this._endTimer.cancel();
    this.setState(() => {
      this._isCovered = false;
    });
  };

  onCompleted(): void {
    this._end(true);
  }

  onFailed(): void {
    this._end(false);
  }

  private _end(hasPlayed: boolean) {
    if (this._isClipOver || !this.mounted) return;
    this._isClipOver = true;
    this._endTimer.cancel();
    if (!hasPlayed) void this._controller?.pause();
    this.props.onOver(hasPlayed);
  }

  protected override onPause() {
    this._endTimer.cancel();
  }

  /**
   * Plays on, since `VideoPlayerWidget` may have paused the clip. The controller's `value` may not tell that yet, so it
   * isn't checked.
   */
  protected override onResume() {
    if (this._isClipOver) return;
    if (this._isCovered) this._startEndTimer();
    void this._controller?.play();
  }

  override build() {
    const { vid, cover, videoScenarioType } = this.props;
    return (
      <>
        {this._controller && (
          <VideoPlayerWidget
            videoId={vid}
            controller={this._controller}
            needsLooping={false}
            videoScenarioType={videoScenarioType}
            videoRouteObserver={routeObserver}
            autoPlay
            aspectRatio={0.5625}
          />
        )}
        {this._isCovered && <div className={styles.cover}>{cover}</div>}
        <div className={styles.shade} />
      </>
    );
  }
}
