import { clamp } from '~/toolkit/animation/curves';
import { PeriodicTimer } from '~/toolkit/clock';
import { runGuarded } from '~/toolkit/errors';
import { type Listener, ValueNotifier } from '~/toolkit/notifier';
import { Signal } from '~/toolkit/signal';
import { listenToHost } from './listen';
import {
  type HostError,
  type HostMap,
  type HostPort,
  type HostValue,
  hostPort,
  isHostMap,
  unlessRefused,
} from './port';
import { VideoPlayerValue } from './video-player-value';

/**
 * Where a clip or a sound comes from: a file of the client (`asset`), a web address (`network`), a file of the phone
 * (`file`), or the service, which knows it by an id (`videoId`, or `pelorin` for an id with addresses).
 */
export type DataSourceType = 'asset' | 'network' | 'file' | 'pelorin' | 'videoId';

interface DataSourceOptions {
  /** The package that an `asset` belongs to; null for one of the client's own. */
  package?: string | null;
  /** The addresses of a `pelorin` clip. */
  uri?: string | null;
  urls?: string[] | null;
}

/** Hears of single events of a player, such as the end of the clip. The player's value only shows its state. */
export interface VideoStatusListener {
  onPlayCallBack?(timestamp: number): void;
  onPlayingCallBack?(timestamp: number): void;
  onCompleted?(isLoop: boolean): void;
  onBufferingStart?(): void;
  onBufferingEnd?(): void;
  onFailed?(message: string): void;
}

/**
 * The client's handle on one player of the host, for one clip or sound. Commands may be given at any time: they wait
 * until there is a player, and are dropped when there will be none. All times are in milliseconds.
 */
export class VideoPlayerController extends ValueNotifier<VideoPlayerValue> {
  /** The id under which the host shows the picture; null while there is no player. */
  textureId: number | null = null;
  /** Whether the host plays with the phone's own player. */
  isSystemPlayer: boolean | null = null;
  /** The quarter turns, clockwise, that the picture needs to stand upright. */
  rotate = 0;

  private _host!: HostPort;
  private _progressUpdateInterval = 500;
  private _positionPoll: PeriodicTimer | null = null;
  private _creation: Promise<HostValue> | null = null;
  private _disposal: Promise<void> | null = null;
  private _stopListening: (() => void) | null = null;
  private _statusListeners: VideoStatusListener[] = [];
  /** Completes when the host has made the player, and also when it is clear that there will be none. */
  private readonly _createdSignal = new Signal();
  /** Completes when the clip is loaded, and also when it is clear that it won't be. */
  private readonly _initializedSignal = new Signal();

  constructor(
    readonly dataSource: string,
    readonly dataSourceType: DataSourceType,
    private readonly _options: DataSourceOptions = {},
  ) {
    // The listeners hear of each value that is set, even if nothing in it has changed.
    super(new VideoPlayerValue(), () => false);
  }

  static asset(path: string, options?: Pick<DataSourceOptions, 'package'>): VideoPlayerController {
    return new VideoPlayerController(path, 'asset', options);
  }

  static videoId(id: string): VideoPlayerController {
    return new VideoPlayerController(id, 'videoId');
  }

  get isDisposed(): boolean {
    return this._disposal !== null;
  }

  /** Has the host make the player, so call this only once. It doesn't wait until the clip is loaded. */
  async initialize(): Promise<void> {
    if (this.isDisposed) return;
    this._host = hostPort();
    prepareChannel(this._host);
    this._creation = this._host.invoke(channel, 'create', this._describeSource());
    try {
      const { textureId, isSystemPlayer, rotate } = (await this._creation) as HostMap;
      if (this.isDisposed) return;
      this.textureId = textureId as number;
      this.isSystemPlayer = isSystemPlayer as boolean;
      this.rotate = Number(rotate ?? 0);
      this._stopListening = listenToHost(
        `vantel.io/videoPlayer/videoEvents${textureId}`,
        (event) => this._onEvent(event as HostMap),
        (error) => this._onError(error),
      );
    } finally {
      this._createdSignal.complete();
      if (this.textureId === null) this._initializedSignal.complete();
    }
  }

  async play(): Promise<void> {
    await this._createdSignal.reached;
    if (this.textureId === null) return;
    const timestamp = Number((await this._host.invoke(channel, 'play', { textureId: this.textureId })) ?? 0);
    this._tellListeners((listener) => listener.onPlayCallBack?.(timestamp));
  }

  pause(): Promise<void> {
    return this._sendOnceCreated('pause');
  }

  /** Waits until the clip is loaded, and tells whether the player has gone to the position. */
  async seekTo(position: number): Promise<boolean> {
    await this._initializedSignal.reached;
    const { duration } = this.value;
    if (this.textureId === null || duration === null) return false;
    const target = clamp(position, 0, duration);
    const answer = this._call('seekTo', { location: Math.trunc(target) });
    this._changeValue({ position: target });
    return (await answer) === true;
  }

  async playWithStartTime(position: number): Promise<void> {
    await this._createdSignal.reached;
    if (this.textureId === null) return;
    const answer = this._call('playWithStartTime', { location: Math.trunc(position) });
    this._changeValue({ position });
    await answer;
  }

  setLooping(isLooping: boolean): Promise<void> {
    this._changeValue({ isLooping });
    return this._sendOnceCreated('setLooping', { looping: isLooping });
  }

  setSpeed(speed: number): Promise<void> {
    this._changeValue({ speed });
    return this._sendOnceCreated('setSpeed', { speed });
  }

  setMute(mute: boolean): Promise<void> {
    return this._sendOnceCreated('setMute', { mute });
  }

  /** The player's present position; null while there is no player. */
  async position(): Promise<number | null> {
    return this.textureId === null ? null : Number((await this._call('position')) ?? 0);
  }

  /** Sets how often the value's position is updated while the clip plays, from the next start of playing on. */
  setProgressUpdateInterval(milliseconds: number): void {
    if (milliseconds > 0) this._progressUpdateInterval = milliseconds;
  }

  addStatusListener(listener: VideoStatusListener): void {
    this._statusListeners.push(listener);
  }

  removeStatusListener(listener: VideoStatusListener): void {
    const index = this._statusListeners.indexOf(listener);
    if (index >= 0) this._statusListeners.splice(index, 1);
  }

  override addListener(listener: Listener): void {
    if (!this.isDisposed) super.addListener(listener);
  }

  /** Releases the host's player, also one that is still being made. Further calls wait for the same release. */
  override dispose(): Promise<void> {
    this._disposal ??= this._release();
    return this._disposal;
  }

  private async _release(): Promise<void> {
    super.dispose();
    this._positionPoll?.cancel();
    this._stopListening?.();
    this._statusListeners = [];
    this.textureId = null;
    this._createdSignal.complete();
    this._initializedSignal.complete();
    const player = await this._creation?.catch(() => null);
    if (isHostMap(player)) await unlessRefused(this._host.invoke(channel, 'dispose', { textureId: player.textureId }));
  }

  private _describeSource(): HostMap {
    const { dataSource, dataSourceType: type } = this;
    const { package: assetPackage = null, uri = null, urls = null } = this._options;
    switch (type) {
      case 'asset':
        return { type, asset: dataSource, package: assetPackage };
      case 'network':
      case 'file':
        return { type, uri: dataSource };
      case 'pelorin':
        return { type, videoId: dataSource, urls, uri };
      case 'videoId':
        return { type, videoId: dataSource };
    }
  }

  private _call(method: string, args?: HostMap): Promise<HostValue> {
    return unlessRefused(this._host.invoke(channel, method, { textureId: this.textureId, ...args }));
  }

  private async _sendOnceCreated(method: string, args?: HostMap): Promise<void> {
    await this._createdSignal.reached;
    if (this.textureId !== null) await this._call(method, args);
  }

  private _changeValue(change: Parameters<VideoPlayerValue['copyWith']>[0]): void {
    this.value = this.value.copyWith(change);
  }

  private _tellListeners(event: (listener: VideoStatusListener) => void): void {
    for (const listener of [...this._statusListeners]) runGuarded('listener', () => event(listener));
  }

  private _onEvent(event: HostMap): void {
    switch (event.event) {
      case 'initialized':
        this._changeValue({ duration: Number(event.duration), size: sizeOf(event) });
        void this._sendOnceCreated('setLooping', { looping: this.value.isLooping });
        if (this.value.volume !== null) void this._sendOnceCreated('setVolume', { volume: this.value.volume });
        this._initializedSignal.complete();
        break;
      case 'completed':
        if (!event.isLoop) this._positionPoll?.cancel();
        this._tellListeners((listener) => listener.onCompleted?.(Boolean(event.isLoop)));
        break;
      case 'playbackState':
        this._onPlaybackState(event);
        break;
      case 'bufferingUpdate':
        this._changeValue({ buffered: (event.values as number[][]).map(([start = 0, end = 0]) => ({ start, end })) });
        break;
      case 'bufferingStart':
        this._changeValue({ isBuffering: true });
        this._tellListeners((listener) => listener.onBufferingStart?.());
        break;
      case 'bufferingEnd':
        this._changeValue({ isBuffering: false });
        this._tellListeners((listener) => listener.onBufferingEnd?.());
        break;
      case 'videoSizeChanged':
        this._changeValue({ size: sizeOf(event) });
        break;
      case 'dispose':
        void this.dispose();
        break;
    }
  }

  private _onPlaybackState({ state, timestamp }: HostMap): void {
    this._positionPoll?.cancel();
    if (state === 'playing') {
      this._tellListeners((listener) => listener.onPlayingCallBack?.(Number(timestamp ?? 0)));
      this._changeValue({ playbackState: state });
      this._pollPosition();
    } else if (state === 'paused') {
      this._changeValue({ playbackState: state });
    } else if (state === 'stopped') {
      this._changeValue({ playbackState: state, position: 0 });
    }
  }

  private _pollPosition(): void {
    // A listener that was just told that the clip plays may have disposed of the player.
    if (this.isDisposed) return;
    this._positionPoll = new PeriodicTimer(this._progressUpdateInterval, async () => {
      const position = await this.position();
      if (position !== null) this._changeValue({ position });
    });
    this._positionPoll.start();
  }

  private _onError({ message, details }: HostError): void {
    const useCache = !isHostMap(details) || details.useCache !== false;
    this.value = VideoPlayerValue.erroneous(message, { useCache });
    this._positionPoll?.cancel();
    this._initializedSignal.complete();
    this._tellListeners((listener) => listener.onFailed?.(message));
  }
}

const sizeOf = ({ width, height }: HostMap) => ({ width: Number(width), height: Number(height) });

const channel = 'vantel.io/videoPlayer';
let isChannelReady = false;

function prepareChannel(host: HostPort): void {
  if (isChannelReady) return;
  isChannelReady = true;
  void unlessRefused(host.invoke(channel, 'init'));
}
