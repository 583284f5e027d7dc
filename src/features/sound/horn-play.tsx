import { type CSSProperties, createRef } from 'react';
import { AppLogUtil } from '~/host/app-log';
import { Connectivity } from '~/host/connectivity';
import { TextToSpeechPlugin } from '~/host/text-to-speech';
import { VideoPlayerController, type VideoStatusListener } from '~/host/video-player-controller';
import { TwoFrameSwitch } from '~/kit/display/two-frame-switch';
import { LifecycleState } from '~/kit/pages/lifecycle-state';
import { ToastUtil } from '~/kit/toasts/toast-util';
import { Timer } from '~/toolkit/clock';
import { KivoGestureDetector } from '~/toolkit/gestures/gesture-detector';
import { isClientAway } from '~/toolkit/window';

export interface HornPlayProps {
  /** The service's id of the sound. Without one the phone speaks `voc`. */
  audioId: string;
  voc?: string | undefined;
  /** How often it plays by itself. */
  autoPlayCount?: number;
  /** Whether the automatic plays begin when the horn is first shown, or back in sight. True by default. */
  autoPlayWhenInit?: boolean;
  w?: number;
  h?: number;
  padding?: CSSProperties['padding'];
  /** The picture at rest, and the two that take turns while the horn plays. Give all three or none. */
  horn1?: string;
  horn2?: string;
  horn3?: string;
  logParams?: Record<string, string>;
  onPlay?: () => void;
  /** Called with true when the horn begins to move, and with false when it comes to rest or can't begin. */
  onMove?: (isMoving: boolean) => void;
  /** Called when the phone begins to play the sound, or to say `voc`. */
  onSound?: () => void;
  /** Called when a play has ended by itself and no automatic play follows. */
  onPlayComplete?: () => void;
  onPlayFail?: () => void;
  /** Leaves taps to the widget around the horn, which plays it through a `ref`. */
  shouldIgnoreTap?: boolean;
}

interface PlayOptions {
  /** Parameters of the analytics event, in the place of `logParams`. */
  externalLogParams?: Record<string, string>;
  isAuto?: boolean;
  /** Whether this play ends the run of automatic plays; true by default. */
  resetPlayCount?: boolean;
}

/** The horn that began to play last, until it is told to stop. No other can sound. */
let lastHorn: HornPlay | null = null;
/** Grows whenever all horns are silenced. A horn that was about to sound then stays silent. */
let silenceCount = 0;

/** The loudspeaker that says a word or a sentence. */
export class HornPlay extends LifecycleState<HornPlayProps> implements VideoStatusListener {
  /** Stops whatever horn sounds. */
  static silence(this: void): void {
    silenceCount++;
    void lastHorn?.stop();
  }

  private _controller: VideoPlayerController | null = null;
  private readonly _frames = createRef<TwoFrameSwitch>();
  /** How many of the automatic plays are used up. From `_autoPlayCount` on, no other follows. */
  private _playCount = 0;
  private _isPlaying = false;
  /** Grows with each play and stop. An earlier play that still waits for the phone then goes no further. */
  private _commandNumber = 0;

  private get _autoPlayCount(): number {
    return this.props.autoPlayCount ?? 0;
  }

  override initState() {
    super.initState();
    if (this.props.autoPlayWhenInit ?? true) this.startAutoPlayIfNecessary();
  }

  override didUpdateWidget(old: HornPlayProps) {
    if (old.audioId !== this.props.audioId) {
      void this.stop();
      this._releasePlayer();
    }
    if (this._autoPlayCount && this._autoPlayCount !== (old.autoPlayCount ?? 0)) {
      this._playCount = 0;
      if (this.props.autoPlayWhenInit ?? true) this.startAutoPlayIfNecessary();
    }
  }

  override dispose() {
    super.dispose();
    void this.stop();
    this._releasePlayer();
  }

  override onPause() {
    void this.stop();
  }

  /** Begins the automatic plays that had to wait while the page was out of sight. */
  override onResume() {
    if (!this._isPlaying && (this.props.autoPlayWhenInit ?? true)) this.startAutoPlayIfNecessary();
  }

  /** Begins the automatic plays, unless they are used up. */
  startAutoPlayIfNecessary(): void {
    if (this._playCount >= this._autoPlayCount) return;
    Timer.run(0, () => {
      if (this.isInSight && !isClientAway()) this._playAutomatically();
    });
  }

  private _playAutomatically() {
    this.play({ isAuto: true, resetPlayCount: false });
  }

  play({ externalLogParams, isAuto = false, resetPlayCount = true }: PlayOptions = {}): void {
    if (resetPlayCount) this._playCount = this._autoPlayCount;
    const params = externalLogParams ?? this.props.logParams;
    AppLogUtil.onEventV3('click_button', {
      ...params,
      type: isAuto ? 'auto' : 'click',
      button_type: params?.button_type ?? 'vocabulary_play',
    });
    void this._startSound();
  }

  private async _startSound() {
    const [commandNumber, silenceNumber] = [++this._commandNumber, silenceCount];
    if (this._isPlaying) this._rewind();
    const { audioId, voc } = this.props;
    if (!audioId && !voc) return;
    const connectivity = await Connectivity.checkOrNone();
    if (commandNumber !== this._commandNumber || silenceNumber !== silenceCount) return;
    if (isClientAway()) {
      this._endThisPlay();
      return;
    }
    if (connectivity === 'none') {
      ToastUtil.showShortToast('暂无网络');
      this._end();
      return;
    }
    if (lastHorn !== this) void lastHorn?.stop();
    lastHorn = this;
    this.props.onPlay?.();
    this._beginPlay();
    this._playCount++;
    if (audioId) {
      this._controller ??= this._createPlayer(audioId);
      this._controller.play().catch(() => commandNumber === this._commandNumber && this._giveUp());
    } else {
      this.props.onSound?.();
      await TextToSpeechPlugin.play(voc);
      if (commandNumber === this._commandNumber) this.onCompleted();
    }
  }

  private _beginPlay() {
    this._isPlaying = true;
    this._setMoving(true);
  }

  private _setMoving(isMoving: boolean) {
    if (isMoving) this._frames.current?.forward();
    else this._frames.current?.reset();
    this.props.onMove?.(isMoving);
  }

  onPlayingCallBack(): void {
    // Moves the horn again if a late report, of the end of the play before, has brought it to rest.
    if (lastHorn === this && !this._isPlaying) this._beginPlay();
    this.props.onSound?.();
  }

  private _createPlayer(audioId: string): VideoPlayerController {
    const controller = VideoPlayerController.videoId(audioId);
    controller.addStatusListener(this);
    controller.initialize().catch(() => this._giveUp());
    return controller;
  }

  private _releasePlayer() {
    void this._controller?.dispose();
    this._controller = null;
  }

  private _rewind() {
    void this._controller?.pause();
    void this._controller?.seekTo(0);
  }

  onCompleted(): void {
    const isLast = this._playCount >= this._autoPlayCount;
    if (!isLast && !isClientAway()) {
      this._setMoving(false);
      this._playAutomatically();
      return;
    }
    this._endThisPlay();
    if (isLast) this.props.onPlayComplete?.();
  }

  onFailed(message: string): void {
    this._giveUp();
    this.props.onPlayFail?.();
    AppLogUtil.onEventV3('client_monitor_msg', {
      content: this._autoPlayCount ? 'vocabulary_autoplay_fail' : 'vocabulary_manualplay_fail',
      reson: message || 'onFailed',
    });
  }

  /** Ends the play, and disposes of the player, which would fail again. The next play makes a new one. */
  private _giveUp() {
    this._releasePlayer();
    this._end();
  }

  /** Ends the play, and the automatic plays that were to follow. */
  private _end() {
    this._playCount = this._autoPlayCount;
    this._endThisPlay();
  }

  /** Ends this play alone. If the learner has left the client, `onResume` begins the automatic plays that remain. */
  private _endThisPlay() {
    this._isPlaying = false;
    this._setMoving(false);
  }

  async stop(): Promise<void> {
    this._commandNumber++;
    if (lastHorn !== this) return;
    lastHorn = null;
    if (this._isPlaying) this._end();
    if (this._controller) this._rewind();
    else await TextToSpeechPlugin.stop();
  }

  private readonly _toggle = () => {
    if (this._isPlaying) void this.stop();
    else this.play();
  };

  override build() {
    const { w = 28, h = 28, padding, horn1, horn2, horn3, voc, shouldIgnoreTap } = this.props;
    const pictures = horn1 && horn2 && horn3 ? [horn1, horn2, horn3] : ['horn_1', 'horn_2', 'horn_3'];
    const [normal, first, second] = pictures as [string, string, string];
    const frames = (
      <TwoFrameSwitch
        ref={this._frames}
        normalAsset={normal}
        firstFrameAsset={first}
        secondFrameAsset={second}
        width={w}
        height={h}
      />
    );
    if (shouldIgnoreTap) return <div style={{ padding }}>{frames}</div>;
    return (
      <KivoGestureDetector style={{ padding }} aria-label={`播放发音 ${voc ?? ''}`.trim()} onTap={this._toggle}>
        {frames}
      </KivoGestureDetector>
    );
  }
}
