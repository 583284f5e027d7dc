export type PlaybackState = 'playing' | 'paused' | 'stopped';

/** A part of a clip that is buffered. */
export interface DurationRange {
  start: number;
  end: number;
}

type Fields = Omit<VideoPlayerValue, 'isPlaying' | 'aspectRatio' | 'copyWith'>;

/** The fields to change. A known value can't become null again. */
type Change = { [Field in keyof Fields]?: NonNullable<Fields[Field]> };

/** What a player does at one moment. All times are in milliseconds. */
export class VideoPlayerValue {
  /** Null until the clip is loaded, and after a failure. */
  readonly duration: number | null = null;
  readonly position: number = 0;
  readonly buffered: readonly DurationRange[] = [];
  readonly playbackState: PlaybackState = 'stopped';
  readonly isLooping: boolean = false;
  readonly isBuffering: boolean = false;
  /** Null leaves the volume to the host. */
  readonly volume: number | null = null;
  readonly errorDescription: string | null = null;
  readonly size: { readonly width: number; readonly height: number } | null = null;
  /** Whether a failed clip may still be played from what the host has kept of it. */
  readonly useCache: boolean = true;
  readonly speed: number = 1;

  constructor(fields: Partial<Fields> = {}) {
    Object.assign(this, fields);
  }

  static erroneous(errorDescription: string, { useCache = true } = {}): VideoPlayerValue {
    return new VideoPlayerValue({ errorDescription, useCache });
  }

  get isPlaying(): boolean {
    return this.playbackState === 'playing';
  }

  /** Null until the clip is loaded, after a failure, and for a sound, which has no picture. */
  get aspectRatio(): number | null {
    return this.size?.width && this.size.height ? this.size.width / this.size.height : null;
  }

  copyWith(change: Change): VideoPlayerValue {
    return new VideoPlayerValue({ ...this, ...change });
  }
}
