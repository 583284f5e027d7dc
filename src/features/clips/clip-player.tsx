import { KivoGestureDetector } from '~/toolkit/gestures/gesture-detector';
import { routeObserver } from '~/toolkit/navigation/route-observer';
import { VideoPlayerWidget } from '../video/video-player-widget';
import type { VideoScenarioType } from '../video/video-scenario-type';
import type { InheritedVideoBaseWidget } from './inherited-video-base-widget';

export interface ClipPlayerProps {
  clip: InheritedVideoBaseWidget;
  videoScenarioType: VideoScenarioType;
}

/** The picture of a clip, or the place where it will be. A tap plays and pauses. */
export function ClipPlayer({ clip, videoScenarioType }: ClipPlayerProps) {
  const { controller } = clip;
  if (controller) {
    return (
      <VideoPlayerWidget
        controller={controller}
        needsLooping={false}
        videoRouteObserver={routeObserver}
        videoScenarioType={videoScenarioType}
      />
    );
  }
  const style = { height: '100%' };
  return <KivoGestureDetector style={style} aria-label="播放或暂停视频" onTap={() => clip.onClipTap()} />;
}
