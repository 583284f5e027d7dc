import { autoAdd, pronunciationPrefer } from '~/data/study-flags';
import { AppLogUtil } from '~/host/app-log';
import { KivoCustomAppBar } from '~/kit/app-bar';
import { KivoScaffold } from '~/kit/scaffold';
import { routeOf } from '~/toolkit/navigation/route-view';
import { WillPopScope } from '~/toolkit/navigation/will-pop-scope';
import { StatefulWidget } from '~/toolkit/widget';
import { LearnSetting } from '../../session/learn-setting';
import { StudySettingRows } from './study-setting-rows';

/** How to study, set while studying. The page closes with [auto-add, skip video, pronunciation]. */
export class LearnSettingsPage extends StatefulWidget<{ entryFrom: string }> {
  override initState() {
    AppLogUtil.onEventV3('enter_page', { content: 'study_setting', enter_from: this.props.entryFrom });
  }

  private readonly _leave = () => {
    routeOf(this)?.close([autoAdd.value, LearnSetting.isSkipVideo, pronunciationPrefer.value]);
    return false;
  };

  override build() {
    return (
      <WillPopScope onWillPop={this._leave}>
        <KivoScaffold
          appBar={<KivoCustomAppBar titleText="学习设置" onLeftActionTab={this._leave} />}
          body={<StudySettingRows />}
        />
      </WillPopScope>
    );
  }
}
