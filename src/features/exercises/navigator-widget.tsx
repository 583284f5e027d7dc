import { AppLogUtil } from '~/host/app-log';
import { Picture } from '~/kit/picture';
import { KivoRouter } from '~/kit/router/kivo-router';
import { KivoGestureDetector } from '~/toolkit/gestures/gesture-detector';
import type { ValueListenable } from '~/toolkit/notifier';
import { StatefulWidget } from '~/toolkit/widget';
import { ReportLink } from '../feedback/report-link';
import styles from './navigator-widget.module.css';

interface BarActions {
  onBackPressed(): void;
  /** Reports that something is wrong with the question. */
  onFeedback?(): void;
}

export interface QuestionBarProps extends BarActions {
  title: string;
  settingsLabel: string;
  onSettings(): void;
}

/** The bar over questions. */
export function QuestionBar({ title, settingsLabel, onBackPressed, onFeedback, onSettings }: QuestionBarProps) {
  return (
    <div className={styles.bar}>
      <KivoGestureDetector aria-label="关闭" onTap={onBackPressed}>
        <Picture name="x_icon" width={28} height={28} />
      </KivoGestureDetector>
      <h1>{title}</h1>
      {onFeedback && <ReportLink className={styles.feedback} onTap={onFeedback} />}
      <KivoGestureDetector aria-label={settingsLabel} onTap={onSettings}>
        <Picture name="learn_setting" width={28} height={28} />
      </KivoGestureDetector>
    </div>
  );
}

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
    const title = `单词巩固${Math.min(this.follow(page) + 1, exercisesLen)}/${exercisesLen}`;
    return <QuestionBar title={title} settingsLabel="学习设置" onSettings={this._openSettings} {...actions} />;
  }
}
