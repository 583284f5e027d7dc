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
  /** Where the learner is, such as "3/10". It follows the title, and shows also where that has no room. */
  position: string;
  settingsLabel: string;
  onSettings(): void;
}

/** The bar over questions. */
export function QuestionBar({ title, position, settingsLabel, ...actions }: QuestionBarProps) {
  const { onBackPressed, onFeedback, onSettings } = actions;
  return (
    <div className={styles.bar}>
      <div>
        <KivoGestureDetector className={styles.button} aria-label="关闭" onTap={onBackPressed}>
          <Picture name="x_icon" width={28} height={28} />
        </KivoGestureDetector>
      </div>
      <h1>
        <span>{title}</span>
        {position}
      </h1>
      <div>
        {onFeedback && <ReportLink className={styles.report} onTap={onFeedback} />}
        <KivoGestureDetector className={styles.button} aria-label={settingsLabel} onTap={onSettings}>
          <Picture name="learn_setting" width={28} height={28} />
        </KivoGestureDetector>
      </div>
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
    const position = `${Math.min(this.follow(page) + 1, exercisesLen)}/${exercisesLen}`;
    const settings = { settingsLabel: '学习设置', onSettings: this._openSettings };
    return <QuestionBar title="单词巩固" position={position} {...settings} {...actions} />;
  }
}
