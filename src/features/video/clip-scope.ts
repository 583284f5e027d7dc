import type { Subtitle } from '~/data/messages';
import type { VideoPlayerController } from '~/host/video-player-controller';
import type { ValueListenable } from '~/toolkit/notifier';
import { StatefulWidget } from '~/toolkit/widget';
import { PlayRecord } from './play-record';
import type { ReplayOptions } from './replay-options';
import type { ScriptLanguage } from './script-language';
import { type Clip, VideoLogEventHelper } from './video-log-event-helper';

/**
 * How many lengths of the clip a record of playing may last. A longer one isn't reported, since the clip has probably
 * stood still in between.
 */
const maxLengths = 3;

/**
 * The widget around a clip, on a study page, in a list or in a pager. The player, the subtitles and the controls find
 * it in the tree above them, and tell it what happens to the clip. It decides what that means on its page.
 */
export abstract class ClipScope<P extends object = object> extends StatefulWidget<P> {
  private readonly _playRecord = new PlayRecord();

  /** The clip's player. Null if there is no clip, or while it has no player. */
  abstract readonly controller: VideoPlayerController | null;
  /** The line that holds the studied word. */
  abstract readonly focusSentence: Subtitle | null;
  /** The clip's length in milliseconds, as the service has it. */
  abstract readonly duration: number | null;
  /** The clip as the analytics know it. */
  protected abstract readonly clip: Clip;
  abstract readonly scriptNotifier: ValueListenable<ScriptLanguage>;
  /** Null where clips only play at their own speed. */
  abstract readonly videoSpeedNotifier: ValueListenable<number> | null;

  /** Shows or hides the picture that covers the clip until it plays. */
  abstract updateImageCover(visible: boolean): void;
  abstract onClipTap(): void;
  /** The clip was paused without a tap on it, because another page covers it, say. */
  abstract onClipPaused(): void;
  /** The card of a looked-up word opens or closes. The clip has to wait while it is open. */
  abstract onLookUp(isOpen: boolean): void;
  /** The clip has ended, and no card with a looked-up word is open over it. */
  abstract onClipCompleted(): void;
  abstract onClipFailed(): void;
  /** The learner has let go of the seek bar, at a fraction of the clip. */
  abstract onClipSought(fraction: number): void;
  /** Plays the clip again after its end, from its beginning or another position. */
  abstract replay(options: ReplayOptions): void;
  /** Is told whether the focus sentence plays now, and if so, how often it has been repeated. */
  onFocusSentence(_isPlaying: boolean, _repeatCount: number): void {}
  /** Explains that the focus sentence comes three times, and pauses the clip for it. */
  explainRepeats?(): void;

  protected override initState() {
    if (this.videoSpeedNotifier) this.own(this.videoSpeedNotifier.subscribe(() => this.applySpeed()));
    this.applySpeed();
  }

  protected override dispose() {
    this.logVideoOverEvent('manual', false);
  }

  /** Sets the chosen speed, which a new player doesn't know yet. */
  protected applySpeed(): void {
    const speed = this.videoSpeedNotifier?.value ?? 1;
    if (speed > 0 && this.controller && speed !== this.controller.value.speed) void this.controller.setSpeed(speed);
  }

  /** Begins to measure how long the clip plays, unless that has begun already. */
  startRecordDuration(): void {
    this._playRecord.start();
  }

  /** Notes how far the clip has played, as a fraction. */
  updateProgressRecord(fraction: number): void {
    this._playRecord.progress(fraction);
  }

  logVideoPlayEvent({ playType = 'manual' as 'auto' | 'manual', sendReplayEvent = false } = {}): void {
    const event = { ...this.clip, playType };
    void VideoLogEventHelper.logVideoPlay(event);
    if (sendReplayEvent) VideoLogEventHelper.logVideoReplay(event);
  }

  /**
   * Reports how long and how far the clip has played, and ends the record of that. With `alsoPause`, the same is
   * reported as a pause, too.
   */
  logVideoOverEvent(overType: 'auto' | 'manual', alsoPause: boolean): void {
    const record = this._playRecord.end();
    if (!record || record.duration > maxLengths * (this.duration ?? 0)) return;
    const event = { ...this.clip, ...record, overType };
    VideoLogEventHelper.logVideoOver(event);
    if (alsoPause) VideoLogEventHelper.logVideoPause(event);
  }
}
