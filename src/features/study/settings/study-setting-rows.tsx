import { addsUnknownWords, pronunciationPrefer, savePronunciationPrefer, skipVideo } from '~/data/study-flags';
import { AppLogUtil } from '~/host/app-log';
import { MineCellText, MineCellWidget } from '~/kit/mine-cell';
import { saveSetting } from '~/kit/save-setting';
import { SwitchRow } from '~/kit/switch-row';
import { ToastUtil } from '~/kit/toasts/toast-util';
import { StatefulWidget } from '~/toolkit/widget';
import { LearnSetting } from '../../session/learn-setting';
import { accentNames, PronunciationPreferDialog } from './pronunciation-prefer-dialog';

/** The rows that show the settings for studying, and change them. */
export class StudySettingRows extends StatefulWidget {
  private readonly _onTapPronunciationPrefer = async () => {
    const choice = await PronunciationPreferDialog.show(this);
    if (choice) void savePronunciationPrefer(choice);
  };

  private readonly _setAutoAdd = (isOn: boolean) => {
    void saveSetting(addsUnknownWords, isOn);
    logSwitch('auto_add_to_new_words_book', isOn);
  };

  private readonly _setSkipVideo = async (isOn: boolean) => {
    logSwitch('skip_video', isOn);
    const failure = await ToastUtil.showLoadingWhile(this, LearnSetting.save(isOn));
    if (failure) ToastUtil.showShortToast(failure);
  };

  override build() {
    return (
      <>
        <MineCellWidget
          title="发音偏好"
          contentWidget={<MineCellText>{accentNames[this.follow(pronunciationPrefer)]}</MineCellText>}
          onTap={this._onTapPronunciationPrefer}
        />
        <SwitchRow
          title="自动加入生词本"
          note="选为“不认识”的单词将自动加入生词本"
          value={this.follow(addsUnknownWords)}
          onChanged={this._setAutoAdd}
        />
        <SwitchRow title="学单词跳过视频播放" value={this.follow(skipVideo)} onChanged={this._setSkipVideo} />
      </>
    );
  }
}

function logSwitch(buttonType: string, isOn: boolean): void {
  AppLogUtil.onEventV3('click_button', { button_type: buttonType, status: isOn ? 'open' : 'close' });
}
