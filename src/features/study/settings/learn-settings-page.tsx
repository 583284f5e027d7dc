import { AppLogUtil } from '~/host/app-log';
import { KivoCustomAppBar } from '~/kit/app-bar';
import { KivoScaffold } from '~/kit/scaffold';
import { StatefulWidget } from '~/toolkit/widget';
import { StudySettingRows } from './study-setting-rows';

declare module '~/kit/router/routes' {
  interface Routes {
    '//learn_settings': { log_enter_from?: string };
  }
}

/** The settings for studying, as a page that is opened during a study session. */
export class LearnSettingsPage extends StatefulWidget<{ entryFrom: string }> {
  override initState() {
    AppLogUtil.onEventV3('enter_page', { content: 'study_setting', enter_from: this.props.entryFrom });
  }

  override build() {
    return <KivoScaffold appBar={<KivoCustomAppBar titleText="学习设置" />} body={<StudySettingRows />} />;
  }
}
