import { StatefulWidget } from '~/toolkit/widget';
import type { ReplayOptions } from './replay-options';

/** What a study page is to the clip in it: the player and the subtitles find it around them, and tell it what happens. */
export abstract class InheritedVideoStudyWidgetState<P extends object = object> extends StatefulWidget<P> {
  /** What is noted of the word that is being studied. */
  abstract readonly data: { keyWordsPlayed: boolean } | null;
  /** 1 while the word is in the new-words book. */
  abstract isUnknown: number;
  abstract readonly playingToolVisible: boolean;

  /** The picture that hides the clip until it plays. */
  abstract updateImageCover(visible: boolean): void;
  /** Begins to take the time, unless it does already. */
  abstract startRecordDuration(): void;
  /** How much of the clip has played, as a fraction. */
  abstract updateProgressRecord(fraction: number): void;
  abstract logVideoOverEvent(overType: 'auto' | 'manual', sendPauseEvent: boolean): void;

  abstract updatePlayButton(
    isVideoPause: boolean,
    overType: 'auto' | 'manual',
    options?: { forceShowPlayingToolbar?: boolean; sendExtraPauseEvent?: boolean },
  ): void;

  /** Shows the thin seek bar or the tools, which pause the clip. With `forcePauseOrPlay` it changes between them. */
  abstract updateCommonLayerVisible(
    simpleSeekBarVisible: boolean,
    playingToolVisible: boolean,
    options?: { forcePauseOrPlay?: boolean },
  ): void;

  /** What shows once the clip has ended; or, with `isReplay`, plays it again. */
  abstract updateVideoCompleteLayerVisible(visible: boolean, replay?: ReplayOptions): void;
  /** What shows while the focus sentence plays, with the number of its repeats so far. */
  abstract updateFocusVocabularyLayerVisible(visible: boolean, options?: { repeatCount?: number }): void;
  /** What explains the repeats, and pauses the clip. */
  abstract updateRepeatTipsLayerVisible(visible: boolean): void;
}
