import { memo, type ReactNode } from 'react';
import { LoadingBar } from '~/kit/loading/loading-bar';
import { KivoGestureDetector } from '~/toolkit/gestures/gesture-detector';
import { routeObserver } from '~/toolkit/navigation/route-observer';
import { useReading } from '~/toolkit/notifier';
import { windowMetrics } from '~/toolkit/window';
import { VideoPlayerWidget } from '../video/video-player-widget';
import type { VideoScenarioType } from '../video/video-scenario-type';
import styles from './clip-frame.module.css';
import type { InheritedVideoBaseWidget } from './inherited-video-base-widget';
import { VideoItemUtil } from './video-item-util';

export interface ClipFrameProps {
  clip: InheritedVideoBaseWidget;
  videoScenarioType: VideoScenarioType;
  /** What lies over the clip. Touches go to the player below, unless a layer takes them. */
  children: ReactNode;
}

/** `memo` spares the player all changes of the layers over the clip. */
const Player = memo(VideoPlayerWidget);

/** A clip and the layers over it. While the clip has no player, an empty box takes the taps that play it. */
export function ClipFrame({ clip, videoScenarioType, children }: ClipFrameProps) {
  const { controller, loadingBar } = clip;
  const height = useReading(windowMetrics, VideoItemUtil.getVideoHeight);
  const player = controller ? (
    <Player
      controller={controller}
      needsLooping={false}
      videoRouteObserver={routeObserver}
      videoScenarioType={videoScenarioType}
    />
  ) : (
    <KivoGestureDetector className={styles.empty} aria-label="播放或暂停视频" onTap={() => clip.onClipTap()} />
  );
  return (
    <div style={{ height }}>
      <LoadingBar ref={loadingBar} isDarkTheme>
        {player}
        <div className={styles.layers}>{children}</div>
      </LoadingBar>
    </div>
  );
}
