import type { ValueNotifier } from '~/toolkit/notifier';
import { StatefulWidget } from '~/toolkit/widget';
import type { ReplayOptions } from './replay-options';

/** What a video of the discovery pages is to the clip in it: the player and the subtitles find it around them. */
export abstract class InheritedVideoBaseWidgetState<P extends object = object> extends StatefulWidget<P> {
  abstract readonly playingToolbarLayerVisible: boolean;
  /** While true, a list starts clips by itself as it scrolls. */
  abstract readonly enableScrollAutoPlayNotifier: ValueNotifier<boolean> | null;

  /** The picture that hides the clip until it plays. */
  abstract updateImageCover(visible: boolean): void;
  /** Begins to take the time, unless it does already. */
  abstract startRecordDuration(): void;
  /** How much of the clip has played, as a fraction. */
  abstract updateProgressRecord(fraction: number): void;
  abstract logVideoOverEvent(overType: 'auto' | 'manual', sendPauseEvent: boolean): void;
  abstract updatePlayButton(isPlayButtonPause: boolean, options?: { sendExtraPauseEvent?: boolean }): void;
  /** Shows the toolbar, which pauses the clip. With `forcePauseOrPlay` the clip changes between playing and pausing. */
  abstract updatePlayingToolbarLayerVisible(visible: boolean, options?: { forcePauseOrPlay?: boolean }): void;
  /** What shows once the clip has ended; or, with `isReplay`, plays it again. */
  abstract updateCompleteLayerVisible(visible: boolean, replay?: ReplayOptions): void;
  /** What shows while the focus sentence plays, with the number of its repeats so far. */
  abstract updateVideoRepeatThreeTimesLayerVisible(visible: boolean, options?: { repeatCount?: number }): void;
  /** Takes the end of the clip into its own hands, as the details page does. */
  onCompleted?(isLoop: boolean): void;
}
