import { HostError, type HostMap, type HostValue } from '~/host/port';
import { delay } from '~/toolkit/clock';
import { reachAddress } from '../internet';
import type { Phone } from '../phone';
import { readBoolean, readNumber, readText } from '../values';

type PlaybackState = 'playing' | 'paused' | 'stopped';

/**
 * Seconds that a halted clip has to move to count as playing again, if no event says so. It may still move a little
 * while it halts.
 */
const leastMove = 0.2;

/** "vantel.io/videoPlayer": the clips and sounds of the client, each with an event channel of its own. */
export function providePlayer(phone: Phone): void {
  const players = new Map<number, Player>();
  const playerOf = (args: HostValue): Player => {
    const found = players.get(readNumber(args, 'textureId'));
    if (!found) throw new HostError('no_player', 'There is no such player');
    return found;
  };

  phone.provide('vantel.io/videoPlayer', {
    init: () => null,
    create: (args) => {
      const created = new Player(phone, () => locate(phone, args));
      players.set(created.id, created);
      return { textureId: created.id, isSystemPlayer: phone.platform === 'ios', rotate: 0 };
    },
    play: (args) => playerOf(args).play(),
    pause: (args) => playerOf(args).pause(),
    seekTo: (args) => playerOf(args).seekTo(readNumber(args, 'location')),
    playWithStartTime: (args) => {
      playerOf(args).seekTo(readNumber(args, 'location'));
      return playerOf(args).play();
    },
    setLooping: (args) => {
      playerOf(args).video.loop = readBoolean(args, 'looping');
    },
    setVolume: (args) => {
      playerOf(args).video.volume = readNumber(args, 'volume');
    },
    setSpeed: (args) => {
      // A clip that isn't loaded yet will play at its `defaultPlaybackRate`.
      const { video } = playerOf(args);
      video.defaultPlaybackRate = video.playbackRate = readNumber(args, 'speed');
    },
    setMute: (args) => {
      playerOf(args).video.muted = readBoolean(args, 'mute');
    },
    position: (args) => playerOf(args).position,
    dispose: async (args) => {
      const disposed = playerOf(args);
      players.delete(disposed.id);
      disposed.pause();
      await runBesideClient(() => disposed.dispose());
    },
  });
}

/** Does work that a phone does outside the page. The benchmark leaves out all tasks of `scheduler.postTask`. */
const runBesideClient = (work: () => void): Promise<void> =>
  'scheduler' in globalThis ? scheduler.postTask(work) : delay(0).then(work);

/** Where the browser finds a clip or sound. */
async function locate(phone: Phone, args: HostValue): Promise<string> {
  // Lets the client's code run on first, since a phone does this work beside it.
  await delay(0);
  switch (readText(args, 'type')) {
    case 'file':
      return URL.createObjectURL(phone.files.get(readText(args, 'uri')));
    case 'asset':
      // Files of the client's own came with it, and need no network.
      return `/${readText(args, 'asset')}`;
    case 'videoId':
      return reachAddress(phone, `/media/${encodeURIComponent(readText(args, 'videoId'))}`);
    default:
      return reachAddress(phone, readText(args, 'uri'));
  }
}

/**
 * One clip or sound. The client hears of a change only after the call that caused it: `pause` gets its answer before
 * "paused" is reported.
 */
class Player {
  readonly id: number;
  readonly video = document.createElement('video');
  private _state: PlaybackState = 'stopped';
  private _isPlayWanted = false;
  private _isSeeking = false;
  private _isBuffering = false;
  private _hasFailed = false;
  private readonly _disposal = new AbortController();

  constructor(
    private readonly _phone: Phone,
    private readonly _locate: () => Promise<string>,
  ) {
    this.id = _phone.addView(this.video);
    const { video } = this;
    video.playsInline = true;
    video.preload = 'auto';
    video.style.cssText = 'display: block; width: 100%; height: 100%; object-fit: fill;';
    video.onloadedmetadata = () => {
      this._emit('initialized', { duration: Math.round(video.duration * 1000), ...this._size });
      video.onresize = () => this._emit('videoSizeChanged', this._size);
    };
    const reportPlaying = () => {
      this._setBuffering(false);
      this._changeState('playing');
    };
    video.onplaying = reportPlaying;
    video.onpause = () => {
      if (!this._isPlayWanted) {
        this._setBuffering(false);
        this._changeState('paused');
        return;
      }
      // The browser also pauses a clip by itself: when it ends, or when its element is moved to another place of the
      // page. After a move, it has to play on.
      if (!video.ended) this.play();
    };
    video.onended = () => {
      this._isPlayWanted = false;
      this._changeState('stopped');
      this._emit('completed', { isLoop: false });
    };
    video.onseeking = () => {
      // A looping element never ends: it goes back to its start of its own accord.
      if (video.loop && !this._isSeeking) this._emit('completed', { isLoop: true });
    };
    video.onseeked = () => {
      this._isSeeking = false;
    };
    video.onwaiting = () => {
      if (this._hasFailed) return;
      this._setBuffering(true);
      // After a jump, WebKit on Linux plays on without an event that tells of it.
      const start = video.currentTime;
      video.ontimeupdate = () => {
        // After a failure, Firefox still plays the data that it has.
        if (this._hasFailed || video.paused || Math.abs(video.currentTime - start) <= leastMove) return;
        video.ontimeupdate = null;
        reportPlaying();
      };
    };
    video.oncanplay = () => this._setBuffering(false);
    video.onprogress = () => this._emit('bufferingUpdate', { values: this._buffered });
    video.onerror = () => this._fail(video.error?.message || 'The clip cannot be played');
    void this._load();
  }

  private async _load(): Promise<void> {
    this._hasFailed = false;
    try {
      const address = await this._locate();
      await runBesideClient(() => {
        const { aborted } = this._disposal.signal;
        URL.revokeObjectURL(aborted ? address : this.video.src);
        if (aborted) return;
        this.video.src = address;
        if (this._isPlayWanted) this.play();
      });
    } catch (error) {
      if (!this._disposal.signal.aborted) this._fail(String(error));
    }
  }

  /** In milliseconds. A clip that has ended stands at its start. */
  get position(): number {
    return this._state === 'stopped' && this.video.ended ? 0 : Math.round(this.video.currentTime * 1000);
  }

  /** Also gives the clip's position, in seconds. */
  play(): number {
    this._isPlayWanted = true;
    // Tries again to load a clip that has failed, since the network may be back.
    if (this._hasFailed) void this._load();
    const { video } = this;
    video.play().catch((error: DOMException) => {
      if (error.name !== 'NotAllowedError') return;
      // Until the first touch, the browser plays clips only without sound.
      video.muted = true;
      addEventListener('pointerup', () => (video.muted = false), { once: true, signal: this._disposal.signal });
      video.play();
    });
    return video.currentTime;
  }

  pause(): void {
    this._isPlayWanted = false;
    this.video.pause();
  }

  seekTo(milliseconds: number): boolean {
    const { video } = this;
    if (video.readyState === HTMLMediaElement.HAVE_NOTHING) {
      // WebKit would stand still if it were given a time before the clip is loaded.
      video.addEventListener('canplay', () => this.seekTo(milliseconds), { once: true });
      return true;
    }
    this._isSeeking = true;
    video.currentTime = milliseconds / 1000;
    return true;
  }

  dispose(): void {
    this._isPlayWanted = false;
    this._disposal.abort();
    URL.revokeObjectURL(this.video.src);
    this.video.removeAttribute('src');
    this.video.load();
    this._phone.removeView(this.id);
  }

  private get _size(): HostMap {
    return { width: this.video.videoWidth, height: this.video.videoHeight };
  }

  private get _buffered(): number[][] {
    const { buffered } = this.video;
    return Array.from({ length: buffered.length }, (_, index) =>
      [buffered.start(index), buffered.end(index)].map((seconds) => Math.round(seconds * 1000)),
    );
  }

  private _changeState(state: PlaybackState): void {
    if (state === this._state) return;
    this._state = state;
    this._emit('playbackState', state === 'playing' ? { state, timestamp: this.video.currentTime } : { state });
  }

  private _setBuffering(isBuffering: boolean): void {
    if (isBuffering === this._isBuffering) return;
    this._isBuffering = isBuffering;
    this._emit(isBuffering ? 'bufferingStart' : 'bufferingEnd');
  }

  private get _channel(): string {
    return `vantel.io/videoPlayer/videoEvents${this.id}`;
  }

  private _emit(event: string, entries: object = {}): void {
    this._tell(() => this._phone.emit(this._channel, { event, ...entries }));
  }

  /**
   * Tells the client of an event in a task of its own, since a phone plays clips outside the page. Once the player is
   * released, the client hears no more.
   */
  private _tell(event: () => void): void {
    void delay(0).then(() => {
      if (!this._disposal.signal.aborted) event();
    });
  }

  private _fail(message: string): void {
    this._hasFailed = true;
    this._isPlayWanted = false;
    this._isBuffering = false;
    this._state = 'stopped';
    this._tell(() => this._phone.emitError(this._channel, new HostError('player_error', message, { useCache: true })));
  }
}
