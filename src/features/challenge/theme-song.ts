import { VideoPlayerController } from '~/host/video-player-controller';
import { ChangeNotifier } from '~/toolkit/notifier';

/**
 * The song of the challenge game, from the moment in which its hall opens until it closes. The learner may mute it, and
 * a page may keep it off while it lies over the hall. It tells its listeners when it begins and ends.
 */
export class ThemeSongUtil extends ChangeNotifier {
  private static _instance: ThemeSongUtil | null = null;

  static get instance(): ThemeSongUtil {
    ThemeSongUtil._instance ??= new ThemeSongUtil();
    return ThemeSongUtil._instance;
  }

  private readonly _player = VideoPlayerController.asset('assets/challenge/voice/Theme_song.mp3');
  private _isMuted = false;
  private _isDisabled = false;
  private _isPlaying = false;

  private constructor() {
    super();
    this._player.initialize().catch(() => {});
    void this._player.setLooping(true);
  }

  get isPlaying(): boolean {
    return this._isPlaying;
  }

  /**
   * Plays unless the learner has muted it or a page keeps it off. `forceDisableMute` lifts both, `forceEnablePlaying`
   * only the latter.
   */
  play({ forceDisableMute = false, forceEnablePlaying = false } = {}): boolean {
    if (forceDisableMute) this._isMuted = false;
    if (forceDisableMute || forceEnablePlaying) this._isDisabled = false;
    this._setPlaying(!this._isMuted && !this._isDisabled);
    return this._isPlaying;
  }

  /** Pauses. With `disablePlaying` it stays off until that is lifted. */
  pause({ disablePlaying = this._isDisabled } = {}): void {
    this._isDisabled = disablePlaying;
    this._setPlaying(false);
  }

  /** The learner mutes the song. */
  pauseMute(): void {
    this._isMuted = true;
    this._setPlaying(false);
  }

  private _setPlaying(isPlaying: boolean): void {
    if (isPlaying === this._isPlaying) return;
    this._isPlaying = isPlaying;
    void (isPlaying ? this._player.play() : this._player.pause());
    this.notifyListeners();
  }

  /** The next visit begins with a new song, and not muted. */
  override dispose(): void {
    super.dispose();
    void this._player.dispose();
    ThemeSongUtil._instance = null;
  }
}
