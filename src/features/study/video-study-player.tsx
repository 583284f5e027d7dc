import { routeObserver } from '~/toolkit/navigation/route-observer';
import { StatefulWidget } from '~/toolkit/widget';
import { VideoPlayerWidget } from '../video/video-player-widget';
import { VideoScenarioType } from '../video/video-scenario-type';
import { InheritedVideoStudyWidget } from './inherited-video-study-widget';
import { VideoLayers } from './video-layers';
import styles from './video-study-player.module.css';

/** The player of a word's clip, with the layers over it. */
export class VideoStudyPlayer extends StatefulWidget {
  override didMount() {
    InheritedVideoStudyWidget.of(this)?.start();
  }

  override build() {
    const controller = InheritedVideoStudyWidget.of(this)?.controller;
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
