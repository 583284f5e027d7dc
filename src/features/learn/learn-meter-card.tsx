import type { RespOfGetMyStudy } from '~/data/messages';
import { LocalStudyUnitData } from '~/data/study-unit-cache';
import { AppLogUtil } from '~/host/app-log';
import { Picture } from '~/kit/picture';
import { AnimatedBox } from '~/toolkit/animation/animated-box';
import { AnimationController } from '~/toolkit/animation/controller';
import { Timer } from '~/toolkit/clock';
import { StatefulWidget } from '~/toolkit/widget';
import { windowMetrics } from '~/toolkit/window';
import { confirmRelearn } from '../session/confirm-relearn';
import { LearnData } from '../session/learn-data';
import { BookProgress } from './book-progress';
import { CompletedCard } from './completed-card';
import { ExchangeBookTip } from './exchange-book-tip';
import { FinishedBook } from './finished-book';
import { LearnMastery } from './learn-mastery';
import styles from './learn-meter-card.module.css';
import type { LearnVisibilityDetector } from './learn-visibility-detector';
import { StudyButton, studyButtonText } from './study-button';
import { StudyStatus } from './study-status';
import { studyButtonLabel } from './today-plan';
import { TodayStudy } from './today-study';
import { bookOf, TopTitle, titleOf } from './top-title';

export interface LearnMeterCardProps {
  data: RespOfGetMyStudy;
  learnVisibilityDetector: LearnVisibilityDetector;
  /** Opens a study session. The promise settles once its loading page is closed or replaced, or if it doesn't open. */
  onTapStudyCallback(options: { isRelearn: boolean }): Promise<void>;
}

/** Today's study: the word book, the day's numbers or how well the words are known, and the button to go on. */
export class LearnMeterCard extends StatefulWidget<LearnMeterCardProps> {
  /** Fades from the day's numbers, at 0, to the mastery card, at 1. */
  private readonly _masteryAnimation = this.own(new AnimationController({ owner: this, duration: 100 }));
  private readonly _returnTimer = this.own(new Timer(100, () => this._switchToLearnCard()));
  private _isMasteryShow = false;
  private _canBackToMain = true;
  private _wasBookFinished = false;

  override initState() {
    const { data, learnVisibilityDetector } = this.props;
    if (data.status === StudyStatus.studying) AppLogUtil.onEventV3('cell_show', { cell_type: 'daily_herald' });
    this.own(learnVisibilityDetector.subscribe(() => this._followVisibility()));
    this._followData();
  }

  override didUpdateWidget(old: LearnMeterCardProps) {
    if (old.data !== this.props.data) this._followData();
  }

  private _followData() {
    const { status, vocPackage } = this.props.data;
    this._wasBookFinished ||= status === StudyStatus.finished;
    // As long as nothing was learned today, the units that the phone has kept may be yesterday's.
    if (!vocPackage?.userVocPack?.dailyTotalStudyCount) void LocalStudyUnitData.deleteDB();
  }

  /**
   * A learner who comes back to the tab finds the day's numbers, unless the mastery card itself had opened the other
   * page.
   */
  private _followVisibility() {
    if (this.props.learnVisibilityDetector.value) this._canBackToMain = true;
    else if (this._canBackToMain && this._isMasteryShow) this._returnTimer.start();
  }

  private _switchToLearnCard() {
    this._masteryAnimation.value = 0;
    this.setState(() => {
      this._isMasteryShow = false;
    });
  }

  private readonly _onMasteryTap = () => {
    this.setState(() => {
      this._isMasteryShow = !this._isMasteryShow;
    });
    if (this._isMasteryShow) void this._masteryAnimation.forward();
    else void this._masteryAnimation.reverse().then(() => this.setState());
  };

  private readonly _shouldBackToMain = (backToMain: boolean) => {
    this._canBackToMain = backToMain;
  };

  private readonly _onStudyTap = () => this.props.onTapStudyCallback({ isRelearn: false });

  private readonly _onCreateSmartTap = async () => {
    const bookId = this.props.data.finishVocPackage?.vocPackage?.packageId ?? 0;
    if (await FinishedBook.createSmartPlan(this, bookId)) await this._onStudyTap();
  };

  private readonly _showReLearnDialog = async () => {
    if (await confirmRelearn(this, '词书')) await this.props.onTapStudyCallback({ isRelearn: true });
  };

  private readonly _onNextTap = async () => {
    const { finishVocPackage } = this.props.data;
    if (finishVocPackage) await FinishedBook.openNext(this, finishVocPackage);
  };

  override build() {
    const { data } = this.props;
    const isTargetStyle = LearnData.instance.useTargetStyleABTest;
    return (
      <section className={styles.card}>
        <div className={styles.box}>
          <TopTitle
            // A new title for each book, so that its progress bar doesn't grow from the last book's.
            key={bookOf(data)?.packageId}
            data={data}
            isMasteryShow={this._isMasteryShow}
            onMasteryTab={this._onMasteryTap}
          />
          <div className={isTargetStyle ? styles.body : styles.oldBody}>
            <div className={styles.views}>
              <AnimatedBox className={styles.view} animations={[this._masteryAnimation]} animate={this._fadeMain}>
                {this._buildMain(isTargetStyle)}
              </AnimatedBox>
              {(this._isMasteryShow || this._masteryAnimation.isAnimating) && this._buildMastery()}
            </div>
            {isTargetStyle && this._buildExchangeBookTip()}
          </div>
        </div>
        <div className={styles.button}>{this._buildButton(isTargetStyle)}</div>
      </section>
    );
  }

  /** Once the day's numbers have faded out, they are hidden, so that they take no taps. */
  private readonly _fadeMain = ({ style }: HTMLElement) => {
    style.opacity = String(1 - this._masteryAnimation.value);
    style.visibility = this._masteryAnimation.value === 1 ? 'hidden' : '';
  };

  private readonly _fadeMastery = ({ style }: HTMLElement) => {
    style.opacity = String(this._masteryAnimation.value);
  };

  private _buildMain(isTargetStyle: boolean) {
    const { data } = this.props;
    if (isTargetStyle) return <TodayStudy data={data} />;
    return data.status === StudyStatus.finished ? (
      <CompletedCard finishStat={data.finishVocPackage} />
    ) : (
      <BookProgress data={data} />
    );
  }

  private _buildMastery() {
    const { status, vocPackage, finishVocPackage } = this.props.data;
    const book = status === StudyStatus.finished ? finishVocPackage?.vocPackage : vocPackage?.pack;
    return (
      <AnimatedBox className={styles.view} animations={[this._masteryAnimation]} animate={this._fadeMastery}>
        <LearnMastery packId={book?.packageId ?? null} shouldBackToMain={this._shouldBackToMain} />
      </AnimatedBox>
    );
  }

  private _buildExchangeBookTip() {
    const { width } = windowMetrics.value;
    const left = TopTitle.getBookModifyButtonCenterGlobalPosition(width, titleOf(this.props.data));
    return (
      <div className={styles.tip} style={{ left }}>
        <ExchangeBookTip isExchangeShow={this._wasBookFinished} widthToScreenEdge={width - left} />
      </div>
    );
  }

  private _buildButton(isTargetStyle: boolean) {
    const { data } = this.props;
    if (data.status === StudyStatus.studying) {
      const content = (
        <>
          <span className={styles.space} />
          {studyButtonText(studyButtonLabel(data))}
          <Picture name="white_line_arr" width={28} height={28} />
        </>
      );
      return <StudyButton key="study" studyButtonContent={content} onTab={this._onStudyTap} />;
    }
    if (!isTargetStyle) {
      return <StudyButton key="next" studyButtonContent={studyButtonText('学习下一本词书')} onTab={this._onNextTap} />;
    }
    return data.finishVocPackage?.vocPackage?.isSmartPack === 1 ? (
      <StudyButton key="create" studyButtonContent={studyButtonText('再来一本')} onTab={this._onCreateSmartTap} />
    ) : (
      <StudyButton key="relearn" studyButtonContent={studyButtonText('再学一次')} onTab={this._showReLearnDialog} />
    );
  }
}
