import { VideoPlayerController } from '~/host/video-player-controller';
import { ChangeNotifier } from '~/toolkit/notifier';

/**
 * The song of the challenge game, which ends when the game's hall closes. The learner may mute it, and a page over the
 * hall may keep it off. Its listeners are told when it starts or stops.
 */
export class ThemeSongUtil extends ChangeNotifier {
  /** All halls share one song: a link may open a second hall above the first. */
  static readonly instance = new ThemeSongUtil();

  /** Null before the song first plays, and after its hall has closed. */
  private _player: VideoPlayerController | null = null;
  private _isMuted = false;
  private _isDisabled = false;
  private _isPlaying = false;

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

  /** Pauses the song. With `disablePlaying`, it stays off until `play` gets one of its options or the hall closes. */
  pause({ disablePlaying = this._isDisabled } = {}): void {
    this._isDisabled = disablePlaying;
    this._setPlaying(false);
  }

  /** Mutes the song until the learner unmutes it or its hall closes. */
  pauseMute(): void {
    this._isMuted = true;
    this._setPlaying(false);
  }

  private _setPlaying(isPlaying: boolean): void {
    if (isPlaying === this._isPlaying) return;
    this._isPlaying = isPlaying;
    this._player ??= createPlayer();
    void (isPlaying ? this._player.play() : this._player.pause());
    this.notifyListeners();
  }

  /** Ends the song, as its hall closes. The listeners stay, since a hall below this one may play it again, unmuted. */
  override dispose(): void {
    this._isMuted = false;
    this.pause({ disablePlaying: false });
    void this._player?.dispose();
    this._player = null;
  }
}

function createPlayer(): VideoPlayerController {
  const player = VideoPlayerController.asset('assets/challenge/voice/Theme_song.mp3');
  player.initialize().catch(() => {});
  void player.setLooping(true);
  return player;
}
