import { AppLogUtil } from '~/host/app-log';
import { KivoRouter } from '~/kit/router/kivo-router';
import type { ValueListenable } from '~/toolkit/notifier';
import { StatefulWidget } from '~/toolkit/widget';
import { type BarActions, QuestionBar } from '../questions/question-bar';

export interface NavigatorWidgetProps extends BarActions {
  /** The index of the question in sight. */
  page: ValueListenable<number>;
  exercisesLen: number;
}

/** The bar over the questions of a study unit. */
export class NavigatorWidget extends StatefulWidget<NavigatorWidgetProps> {
  private readonly _openSettings = () => {
    AppLogUtil.onEventV3('click_button', { button_type: 'study_setting', content: 'exercise_review' });
    void KivoRouter.navigatorPushBySchema(this, '//learn_settings', { params: { log_enter_from: 'exercise_review' } });
  };

  override build() {
    const { page, exercisesLen, ...actions } = this.props;
    const position = `${Math.min(this.follow(page) + 1, exercisesLen)}/${exercisesLen}`;
    const settings = { settingsLabel: '学习设置', onSettings: this._openSettings };
    return <QuestionBar title="单词巩固" position={position} {...settings} {...actions} />;
  }
}
