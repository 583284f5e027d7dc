import type { ReactNode } from 'react';
import { autoAdd, pronunciationPrefer, savePronunciationPrefer } from '~/data/study-flags';
import { AppLogUtil } from '~/host/app-log';
import { KivoCustomAppBar } from '~/kit/app-bar';
import { kivoShowModalBottomSheet } from '~/kit/dialogs/bottom-sheet';
import { Picture } from '~/kit/picture';
import { KivoScaffold } from '~/kit/scaffold';
import { ScreenUtil } from '~/kit/screen-util';
import { KivoCupertinoSwitch } from '~/kit/switch';
import { ToastUtil } from '~/kit/toasts/toast-util';
import { KivoGestureDetector } from '~/toolkit/gestures/gesture-detector';
import { routeOf } from '~/toolkit/navigation/route-view';
import { WillPopScope } from '~/toolkit/navigation/will-pop-scope';
import { StatefulWidget } from '~/toolkit/widget';
import { LearnSetting } from '../../session/learn-setting';
import styles from './learn-settings-page.module.css';
import { accentNames, PronunciationPreferDialog } from './pronunciation-prefer-dialog';

/** How to study, set while studying. The page closes with [auto-add, skip video, pronunciation]. */
export class LearnSettingsPage extends StatefulWidget<{ entryFrom: string }> {
  private _skipVideoEnabled = LearnSetting.isSkipVideo;
  private _isSaving = false;

  override initState() {
    ScreenUtil.setStatusBarDarkMode(false);
    AppLogUtil.onEventV3('enter_page', { content: 'study_setting', enter_from: this.props.entryFrom });
    this.own(pronunciationPrefer.subscribe(() => this.setState()));
    this.own(autoAdd.subscribe(() => this.setState()));
  }

  override dispose() {
    ScreenUtil.setStatusBarDarkMode(true);
  }

  private readonly _setAutoAdd = (isOn: boolean) => {
    autoAdd.value = isOn;
    logSwitch('auto_add_to_new_words_book', isOn);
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
    routeOf(this)?.close([autoAdd.value, this._skipVideoEnabled, pronunciationPrefer.value]);
    return false;
  };

  override build() {
    return (
      <WillPopScope onWillPop={this._leave}>
        <KivoScaffold
          appBar={<KivoCustomAppBar titleText="学习设置" onLeftActionTab={this._leave} />}
          body={
            <>
              <KivoGestureDetector className={styles.row} onTap={this._onTapPronunciationPrefer}>
                <h2>发音偏好</h2>
                <span className={styles.value}>{accentNames[pronunciationPrefer.value]}</span>
                <Picture name="right_arr_gray" width={16} height={16} />
              </KivoGestureDetector>
              <SwitchRow
                title="自动加入生词本"
                note="选为“不认识”的单词将自动加入生词本"
                value={autoAdd.value}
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

interface SwitchRowProps {
  title: string;
  note?: ReactNode;
  value: boolean;
  onChanged(value: boolean): void;
}

function SwitchRow({ title, note, value, onChanged }: SwitchRowProps) {
  return (
    <div className={note ? styles.tallRow : styles.row}>
      <div className={styles.texts}>
        <h2>{title}</h2>
        {note && <p>{note}</p>}
      </div>
      <KivoCupertinoSwitch aria-label={title} activeColor="#7659ff" value={value} onChanged={onChanged} />
    </div>
  );
}

function logSwitch(buttonType: string, isOn: boolean): void {
  AppLogUtil.onEventV3('click_button', { button_type: buttonType, status: isOn ? 'open' : 'close' });
}
