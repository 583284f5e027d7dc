import type { UserVocPackagePlan } from '~/data/messages';
import { KivoCornflowerButton } from '~/kit/cornflower-button';
import { FadeAnimation, FadeType } from '~/kit/motion/fade-animation';
import { NotificationPermission } from '~/kit/notification-permission';
import { chooseTime } from '~/kit/pickers/choose-time';
import { Picture } from '~/kit/picture';
import { S } from '~/kit/texts';
import { KivoGestureDetector } from '~/toolkit/gestures/gesture-detector';
import { StatefulWidget } from '~/toolkit/widget';
import { DailyCountSlider, dailyCountOf } from '../books/daily-count-slider';
import { LandingStageData } from '../welcome/landing-stage-data';
import type { InheritedWelcomeWidget } from './inherited-welcome-widget';
import styles from './study-plan.module.css';
import { WelcomeStage } from './welcome-stage';

const defaultRemindTime = '20:00';

/** A newcomer's first plan: how many words a day, and when to be reminded. */
export class StudyPlan extends StatefulWidget<{ welcome: InheritedWelcomeWidget; plan: UserVocPackagePlan }> {
  private _dailyCount = dailyCountOf(this.props.plan);
  private _remindTime = this.props.plan.remindTime || defaultRemindTime;

  private get _totalStudyDays(): number {
    const { vocPackage, userStudyVocCount } = this.props.plan;
    const wordsLeft = (vocPackage?.vocCount ?? 0) - userStudyVocCount;
    return Math.ceil(Math.max(0, wordsLeft) / this._dailyCount);
  }

  private readonly _chooseTime = () =>
    chooseTime(this, this._remindTime, (time) =>
      this.setState(() => {
        this._remindTime = time;
      }),
    );

  private readonly _start = () =>
    this.act(async () => {
      const { welcome, plan } = this.props;
      const change = { planCount: this._dailyCount, remindTime: this._remindTime };
      Object.assign(plan, change);
      await LandingStageData.updateRemindTimeAndPlayCount(change);
      if (await NotificationPermission.isAllowed()) {
        plan.needRemind = 1;
        await welcome.jumpToStudy();
      } else {
        welcome.show({ studyPlanVisible: false });
        welcome.handleStageChange(WelcomeStage.PERMISSION);
      }
    });

  override build() {
    return (
      <FadeAnimation className={styles.card} fadeType={FadeType.FADE_IN} duration={300}>
        <header className={styles.head}>
          <h2>{this.props.plan.vocPackage?.title}</h2>
          <KivoGestureDetector className={styles.change} onTap={() => this.props.welcome.changeBook()}>
            换本单词书
          </KivoGestureDetector>
        </header>
        <div className={styles.plan}>
          <h3>
            {S.welcome.wordsPerDay}
            <small>（学完需要{this._totalStudyDays}天）</small>
          </h3>
          <div className={styles.count}>
            <DailyCountSlider
              value={this._dailyCount}
              onChanged={(count) =>
                this.setState(() => {
                  this._dailyCount = count;
                })
              }
            />
          </div>
          <KivoGestureDetector className={styles.reminder} onTap={this._chooseTime}>
            <h3>{S.welcome.dailyReminder}</h3>
            {this._remindTime}
            <Picture name="right_arrow" width={8} height={12} />
          </KivoGestureDetector>
          <div className={styles.start}>
            <KivoCornflowerButton text="开始学习这本单词书" onPressed={this._start} />
          </div>
        </div>
      </FadeAnimation>
    );
  }
}
