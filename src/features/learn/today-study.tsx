import type { RespOfGetMyStudy } from '~/data/messages';
import { defaultClockInMinutes, orDefault, Setting } from '~/data/setting';
import { KivoDialog } from '~/kit/dialogs/kivo-dialog';
import { UIUtil } from '~/kit/dialogs/show-dialog';
import { KivoGestureDetector } from '~/toolkit/gestures/gesture-detector';
import { StatefulWidget } from '~/toolkit/widget';
import { DialogManager } from '../popups/dialog-manager';
import { GoalMark, type GoalState, nextGoalState } from './goal-mark';
import styles from './today-study.module.css';

export interface TodayStudyProps {
  data: RespOfGetMyStudy;
}

/** Today's words and minutes of study, each with its goal: the words of the plan, and the minutes for a clock-in. */
export class TodayStudy extends StatefulWidget<TodayStudyProps> {
  private _clockInThresholdMinutes = defaultClockInMinutes;
  private _isFirstDay = true;
  private _wordsGoal: GoalState = 'open';
  private _timeGoal: GoalState = 'open';

  override initState() {
    const { data } = this.props;
    void this._initClockInConfig().then(() => this.setState(() => this._markGoals(data)));
  }

  override didUpdateWidget({ data: old }: TodayStudyProps) {
    const { data } = this.props;
    if (data === old) return;
    const [bookId, oldBookId] = [bookIdOf(data), bookIdOf(old)];
    if (!bookId || !oldBookId) {
      this._wordsGoal = 'open';
      return;
    }
    void this._initClockInConfig();
    // After a change of book, a goal that is reached already isn't celebrated: the learner hasn't reached it just now.
    this._markGoals(bookId === oldBookId ? old : data);
  }

  private async _initClockInConfig() {
    const clockInThresholdMinutes = await orDefault(Setting.instance.getClockInThresholdTimeMinutes());
    const isFirstDay = await DialogManager.instance.isFirstDay();
    this.setState(() => {
      this._clockInThresholdMinutes = clockInThresholdMinutes;
      this._isFirstDay = isFirstDay;
    });
  }

  private _markGoals(previous: RespOfGetMyStudy) {
    const { data } = this.props;
    const { done, planned } = wordCountsOf(data);
    this._wordsGoal = nextGoalState(
      this._wordsGoal,
      planned > 0 && done >= planned,
      wordCountsOf(previous).done >= planned,
    );
    const goalSeconds = this._clockInThresholdMinutes * 60;
    this._timeGoal = nextGoalState(
      this._timeGoal,
      data.studyDuration >= goalSeconds,
      previous.studyDuration >= goalSeconds,
    );
  }

  private _showRules(title: string, contents: string[]) {
    void UIUtil.showDialogWithSafeArea(this, {
      dismissOnTouchOutside: true,
      builder: () => KivoDialog.textListStyle({ title, contents, positive: '我知道了' }),
    });
  }

  private readonly _showVocRulesDialog = () =>
    this._showRules('词数计算规则', ['学完设置的每日学习词数，即可达成该目标~']);

  private readonly _showPunchRulesDialog = () =>
    this._showRules('打卡计时规则', [
      '计算学习/复习所用时长，包括学习单词、答题、查看单词释义等操作。熄屏、后台运行以及其他异常行为，将不计入时长数据。',
      '打卡时间为当天2点至次日2点。',
    ]);

  override build() {
    const { studyDuration, userHistory } = this.props.data;
    const { done, planned } = wordCountsOf(this.props.data);
    return (
      <div className={styles.study}>
        <div className={styles.words}>
          <KivoGestureDetector onTap={this._showVocRulesDialog}>
            <h2>今日单词</h2>
            <p className={styles.count}>
              <strong>{done}</strong>/{planned}
              <span>词</span>
            </p>
          </KivoGestureDetector>
          {this._buildHighestRecord(done, userHistory?.maxDailyStudyVocCount)}
        </div>
        <div className={styles.time}>
          <KivoGestureDetector onTap={this._showPunchRulesDialog}>
            <h2>今日打卡</h2>
            <p className={styles.count}>
              <strong>{minutesOf(studyDuration)}</strong>/{this._clockInThresholdMinutes}
              <span>分钟</span>
            </p>
          </KivoGestureDetector>
          {this._buildHighestRecord(studyDuration, userHistory?.maxDailyStudyDuration)}
        </div>
        <GoalMark
          className={styles.wordsMark}
          state={this._wordsGoal}
          onCelebrated={() => {
            this.setState(() => {
              this._wordsGoal = 'reached';
            });
          }}
        />
        <GoalMark
          className={styles.timeMark}
          state={this._timeGoal}
          onCelebrated={() => {
            this.setState(() => {
              this._timeGoal = 'reached';
            });
          }}
        />
      </div>
    );
  }

  private _buildHighestRecord(today: number, record = 0) {
    if (this._isFirstDay || today <= 0 || today < record) return null;
    return <p className={styles.record}>最高纪录</p>;
  }
}

const bookIdOf = ({ vocPackage }: RespOfGetMyStudy) => vocPackage?.pack?.packageId ?? 0;

function wordCountsOf({ userVocPack, vocPackage }: RespOfGetMyStudy) {
  const { dailyTotalStudyCount = 0, dailyPlanCount = 0 } = userVocPack ?? vocPackage?.userVocPack ?? {};
  return { done: dailyTotalStudyCount, planned: dailyPlanCount };
}

function minutesOf(seconds: number): number {
  return seconds > 0 ? Math.max(1, Math.floor(seconds / 60)) : 0;
}
