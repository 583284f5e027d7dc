import type { BuildContext } from '~/toolkit/widget';
import { InheritedVideoBaseWidgetState } from './inherited-video-base-widget-state';
import { InheritedVideoStudyWidgetState } from './inherited-video-study-widget-state';
import { isStudyScenario, type VideoScenarioType } from './video-scenario-type';

export interface VideoHosts {
  study: InheritedVideoStudyWidgetState | null;
  item: InheritedVideoBaseWidgetState | null;
}

/** The page around a clip: a study page, a video of the discovery pages, or one that wants to know nothing. */
export function findVideoHosts(context: BuildContext, type: VideoScenarioType): VideoHosts {
  return isStudyScenario(type)
    ? { study: context.find(InheritedVideoStudyWidgetState), item: null }
    : { study: null, item: context.find(InheritedVideoBaseWidgetState) };
}
