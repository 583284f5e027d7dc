import { SpUtil } from '~/data/preferences';
import { SpKeys } from '~/data/sp-keys';
import { pronunciationPrefer, savePronunciationPrefer } from '~/data/study-flags';
import { AppLogUtil } from '~/host/app-log';
import { KivoCustomAppBar } from '~/kit/app-bar';
import { kivoShowModalBottomSheet } from '~/kit/dialogs/bottom-sheet';
import { MineCellText, MineCellWidget } from '~/kit/mine-cell';
import { KivoScaffold } from '~/kit/scaffold';
import { ScreenUtil } from '~/kit/screen-util';
import { SwitchRow } from '~/kit/switch-row';
import { ToastUtil } from '~/kit/toasts/toast-util';
import { routeOf } from '~/toolkit/navigation/route-view';
import { WillPopScope } from '~/toolkit/navigation/will-pop-scope';
import { StatefulWidget } from '~/toolkit/widget';
import { LearnSetting } from '../../session/learn-setting';
import { accentNames, PronunciationPreferDialog } from './pronunciation-prefer-dialog';

/** How to study, set while studying. The page closes with [auto-add, skip video, pronunciation]. */
export class LearnSettingsPage extends StatefulWidget<{ entryFrom: string }> {
  private _autoAddEnabled = false;
  private _skipVideoEnabled = LearnSetting.isSkipVideo;
  private _isSaving = false;

  override initState() {
    ScreenUtil.setStatusBarDarkMode(false);
    AppLogUtil.onEventV3('enter_page', { content: 'study_setting', enter_from: this.props.entryFrom });
    this.own(pronunciationPrefer.subscribe(() => this.setState()));
    void this._initSetting();
  }

  override dispose() {
    ScreenUtil.setStatusBarDarkMode(true);
  }

  private async _initSetting() {
    const preferences = await SpUtil.getInstance();
    this.setState(() => {
      this._autoAddEnabled = preferences.getBool(SpKeys.autoAdd, false);
    });
  }

  private readonly _setAutoAdd = async (isOn: boolean) => {
    this.setState(() => {
      this._autoAddEnabled = isOn;
    });
    logSwitch('auto_add_to_new_words_book', isOn);
    void (await SpUtil.getInstance()).putBool(SpKeys.autoAdd, isOn);
  };

  private readonly _setSkipVideo = async (isOn: boolean) => {
    if (this._isSaving) return;
    this._isSaving = true;
    logSwitch('skip_video', isOn);
    const failure = await LearnSetting.save(isOn);
    this._isSaving = false;
    if (failure) ToastUtil.showShortToast(failure);
    this.setState(() => {
      this._skipVideoEnabled = LearnSetting.isSkipVideo;
    });
  };

  private readonly _onTapPronunciationPrefer = async () => {
    const choice = await kivoShowModalBottomSheet(this, { builder: () => <PronunciationPreferDialog /> });
    if (choice === 'US' || choice === 'UK') void savePronunciationPrefer(choice);
  };

  private readonly _leave = () => {
    routeOf(this)?.close([this._autoAddEnabled, this._skipVideoEnabled, pronunciationPrefer.value]);
    return false;
  };

  override build() {
    return (
      <WillPopScope onWillPop={this._leave}>
        <KivoScaffold
          appBar={<KivoCustomAppBar titleText="学习设置" onLeftActionTab={this._leave} />}
          body={
            <>
              <MineCellWidget
                title="发音偏好"
                contentWidget={<MineCellText>{accentNames[pronunciationPrefer.value]}</MineCellText>}
                onTap={this._onTapPronunciationPrefer}
              />
              <SwitchRow
                title="自动加入生词本"
                note="选为“不认识”的单词将自动加入生词本"
                value={this._autoAddEnabled}
                onChanged={this._setAutoAdd}
              />
              <SwitchRow title="学单词跳过视频播放" value={this._skipVideoEnabled} onChanged={this._setSkipVideo} />
            </>
          }
        />
      </WillPopScope>
    );
  }
}

function logSwitch(buttonType: string, isOn: boolean): void {
  AppLogUtil.onEventV3('click_button', { button_type: buttonType, status: isOn ? 'open' : 'close' });
}
