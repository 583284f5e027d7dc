import { SpUtil } from '~/data/preferences';
import { SpKeys } from '~/data/sp-keys';
import { AppLogUtil } from '~/host/app-log';
import { Picture } from '~/kit/picture';
import { KivoGestureDetector } from '~/toolkit/gestures/gesture-detector';
import { StatefulWidget } from '~/toolkit/widget';
import { ScriptLanguage } from '../../video/script-language';
import { VideoUtil } from '../../video/video-util';
import type { VideoPagerState } from '../video-pager-state';

const looks = {
  [ScriptLanguage.ZH_EN]: { picture: 'script_en_zh_dark', label: '中英字幕' },
  [ScriptLanguage.EN]: { picture: 'script_en_dark', label: '英文字幕' },
  [ScriptLanguage.NONE]: { picture: 'script_none_dark', label: '无字幕' },
};

/** Chooses the subtitles of all clips of a pager. */
export class ScriptButton extends StatefulWidget<{ pager: VideoPagerState; className?: string | undefined }> {
  override initState() {
    this.own(this.props.pager.scriptNotifier.subscribe(() => this.setState()));
  }

  private readonly _switch = async () => {
    const { scriptNotifier } = this.props.pager;
    const language = VideoUtil.switchScriptLanguage(scriptNotifier.value);
    scriptNotifier.value = language;
    AppLogUtil.onEventV3('click_button', {
      content: 'video_play_detail',
      button_type: 'caption',
      caption_result: language.replace('ScriptLanguage.', ''),
      enter_from: 'daily_study',
    });
    await (await SpUtil.getInstance()).putString(SpKeys.scriptLanguage, language);
  };

  override build() {
    const { picture, label } = looks[this.props.pager.scriptNotifier.value];
    return (
      <KivoGestureDetector className={this.props.className} aria-label={label} onTap={this._switch}>
        <Picture name={picture} width={28} height={28} />
      </KivoGestureDetector>
    );
  }
}
