import { pictureOfSize } from '~/data/image-storage';
import type { Boss } from '~/data/messages';
import { VideoPlayerController } from '~/host/video-player-controller';
import { AdvancedImage } from '~/kit/advanced-image';
import { LifecycleState } from '~/kit/pages/lifecycle-state';
import { Picture } from '~/kit/picture';
import { routeObserver } from '~/toolkit/navigation/route-observer';
import { windowMetrics } from '~/toolkit/window';
import { VideoPlayerWidget } from '../../video/video-player-widget';
import { VideoScenarioType } from '../../video/video-scenario-type';
import { VideoUtil } from '../../video/video-util';
import styles from './challenge-game-intro-video.module.css';
import type { ChallengeRoleSwitchNotifier } from './role-switch-notifier';

interface ChallengeGameIntroVideoProps {
  /** Undefined on the last page, which stands for opponents who are yet to come. */
  boss: Boss | undefined;
  roleSwitchNotifier: ChallengeRoleSwitchNotifier;
}

/**
 * One opponent on the screen of the hall's arcade machine: a picture, then a clip that starts from the beginning each
 * time the learner turns to this opponent.
 */
export class ChallengeGameIntroVideo extends LifecycleState<ChallengeGameIntroVideoProps> {
  private readonly _controller = this.props.boss ? VideoPlayerController.videoId(this.props.boss.bossVid) : null;
  /**
   * Whether the hall showed this opponent already when this page was built. The clip then begins by itself; otherwise,
   * `_onSwitch` starts it.
   */
  private readonly _autoPlay = this._isShown;
  private _isCovered = true;

  private get _isShown(): boolean {
    return this.props.boss?.bossId === this.props.roleSwitchNotifier.value;
  }

  override initState() {
    super.initState();
    if (!this._controller) return;
    this._controller.addListener(this._onChange);
    this.own(this.props.roleSwitchNotifier.subscribe(this._onSwitch));
  }

  private readonly _onChange = () => {
    if (!this._controller?.value.isPlaying) return;
    // Pauses a clip that begins too late: the learner has turned to another opponent, or something covers the hall.
    if (!this._isShown || !this.isInSight) void this._controller.pause();
    if (!this._isCovered) return;
    this.setState(() => {
      this._isCovered = false;
    });
  };

  private readonly _onSwitch = () => {
    if (this._isShown) VideoUtil.seekToRelativePosition(this._controller, { realPosition: 0 });
    else if (this._controller?.value.isPlaying) void this._controller.pause();
  };

  /** Starts the clip, or lets it play on. While the hall is out of sight, the clip neither starts nor plays. */
  protected override onResume() {
    const isToPlay = this._isCovered || this._controller?.value.playbackState === 'paused';
    if (this._isShown && isToPlay) void this._controller?.play();
  }

  override build() {
    const { boss } = this.props;
    return (
      <div className={styles.screen}>
        {boss && this._controller && (
          <VideoPlayerWidget
            videoId={boss.bossVid}
            controller={this._controller}
            needsLooping={false}
            videoScenarioType={VideoScenarioType.EXERCISE_GUIDE}
            videoRouteObserver={routeObserver}
            delayInit={this._autoPlay}
            autoPlay={this._autoPlay}
            aspectRatio={262 / 296}
          />
        )}
        {this._isCovered && <div className={styles.cover}>{this._buildCover()}</div>}
      </div>
    );
  }

  private _buildCover() {
    const { bossImage } = this.props.boss ?? {};
    if (!bossImage) return <Picture name="challenge_entry_role_default" width="100%" height="100%" fit="cover" />;
    const scale = (windowMetrics.value.width - 40) / 334;
    return (
      <AdvancedImage
        url={pictureOfSize(bossImage, 262 * scale, 296 * scale)}
        width="100%"
        height="100%"
        fit="cover"
        placeHolder={<Picture name="challenge_entry_role_bg" width="100%" height="100%" fit="cover" />}
      />
    );
  }
}
