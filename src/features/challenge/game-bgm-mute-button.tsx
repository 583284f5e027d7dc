import { AppLogUtil } from '~/host/app-log';
import { Picture } from '~/kit/picture';
import { KivoGestureDetector } from '~/toolkit/gestures/gesture-detector';
import { StatefulWidget } from '~/toolkit/widget';
import { ThemeSongUtil } from './theme-song';

export class GameBgmMuteButton extends StatefulWidget<{ className?: string | undefined }> {
  private readonly _song = ThemeSongUtil.instance;

  private readonly _toggle = () => {
    const { isPlaying } = this._song;
    if (isPlaying) this._song.pauseMute();
    else this._song.play({ forceDisableMute: true });
    AppLogUtil.onEventV3('click_button', { button_type: 'game_sound', select_type: isPlaying ? 'close' : 'open' });
  };

  override build() {
    const { isPlaying } = this.follow(this._song);
    return (
      <KivoGestureDetector
        className={this.props.className}
        aria-label={isPlaying ? '关闭音乐' : '打开音乐'}
        onTap={this._toggle}
      >
        <Picture
          name={isPlaying ? 'challenge_bgm_mute_button' : 'challenge_bgm_unmute_button'}
          width={36}
          height={36}
        />
      </KivoGestureDetector>
    );
  }
}
