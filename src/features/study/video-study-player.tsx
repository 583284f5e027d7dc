import { LifecycleState } from '~/kit/pages/lifecycle-state';
import { routeObserver } from '~/toolkit/navigation/route-observer';
import { routeOf } from '~/toolkit/navigation/route-view';
import { targetPlatform } from '~/toolkit/platform';
import type { AppLifecycleState } from '~/toolkit/window';
import { VideoPlayerWidget } from '../video/video-player-widget';
import { VideoScenarioType } from '../video/video-scenario-type';
import { InheritedVideoStudyWidget } from './inherited-video-study-widget';
import { VideoLayers } from './video-layers';
import styles from './video-study-player.module.css';

/** The frame of a clip that is studied. The clip waits while something covers its page or the client is out of sight. */
export class VideoStudyPlayer extends LifecycleState {
  private _hub: InheritedVideoStudyWidget | null = null;

  override didChangeDependencies() {
    super.didChangeDependencies();
    this._hub = InheritedVideoStudyWidget.of(this, { listen: true });
  }

  override didMount() {
    this._hub?.start();
  }

  override didPushNext(): void {
    this._hub?.hold('cover');
  }

  override didPopNext(): void {
    if (routeOf(this)?.isCurrent) this._hub?.release('cover');
  }

  protected override didChangeAppLifecycleState(state: AppLifecycleState): void {
    const isAway = state === 'paused' || (state === 'inactive' && targetPlatform() === 'ios');
    if (isAway) this._hub?.hold('background');
    if (state === 'resumed') this._hub?.release('background');
  }

  override build() {
    const controller = this._hub?.controller;
    return (
      <div className={styles.frame}>
        {controller && (
          <VideoPlayerWidget
            controller={controller}
            needsLooping={false}
            videoScenarioType={VideoScenarioType.STUDY_SCREEN_PORTRAIT}
            videoRouteObserver={routeObserver}
          />
        )}
        <VideoLayers />
      </div>
    );
  }
}
