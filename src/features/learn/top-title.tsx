import { createRef } from 'react';
import type { RespOfGetMyStudy } from '~/data/messages';
import { serviceChanges } from '~/data/service-changes';
import { AppLogUtil } from '~/host/app-log';
import { LifecycleState } from '~/kit/pages/lifecycle-state';
import { Picture } from '~/kit/picture';
import { KivoRouter } from '~/kit/router/kivo-router';
import { LoginInterceptModel } from '~/kit/router/login-intercept-model';
import { Timer } from '~/toolkit/clock';
import { KivoGestureDetector } from '~/toolkit/gestures/gesture-detector';
import { fittingFontSize, type TextStyle, textWidth } from '~/toolkit/text/measure';
import { windowMetrics } from '~/toolkit/window';
import { LearnData } from '../session/learn-data';
import { ENTRY_FROM_LEARN_ICON } from '../session/review-entry';
import { LearnUnitMessage } from './learn-unit-message';
import { MasteryTipStrategy } from './mastery-tip-strategy';
import { StraightProgressBar } from './straight-progress-bar';
import { StudyStatus } from './study-status';
import styles from './top-title.module.css';

const titleStyle: TextStyle = { fontSize: 18, fontWeight: 600 };
const smallestFontSize = 12;
const paddingLeft = 20;
const paddingRight = 10;
const iconWidth = 52;
const chipWidth = 60;
const chipMargin = 6;
const tipWidth = 183;
/** Pixels from the tip's left edge to its pointer. */
const tipPointerLeft = 35;
/**
 * Milliseconds to wait for new data when the learner comes back and has learned words. After that, the unit shows the
 * data that is there.
 */
const catchUpDelay = 4000;

export interface TopTitleProps {
  data: RespOfGetMyStudy;
  isMasteryShow: boolean;
  onMasteryTab(): void;
}

/** The top of today's card: the word book with the unit being studied, and the switch to the mastery card. */
export class TopTitle extends LifecycleState<TopTitleProps> {
  private readonly _unitMessage = createRef<LearnUnitMessage>();
  private readonly _catchUpTimer = this.own(new Timer(catchUpDelay, () => this.setState(() => this._updateUnit())));
  /**
   * The unit as the learner last saw it. What is learned on another page shows only on the return, so that the learner
   * sees the bar grow.
   */
  private _unit = unitOf(this.props.data);
  /** The count of `serviceChanges.words` when the data came. */
  private _changeCount = serviceChanges.words.count;

  override didUpdateWidget({ data: old }: TopTitleProps) {
    if (old === this.props.data) return;
    this._changeCount = serviceChanges.words.count;
    this._updateUnit();
  }

  override onResume() {
    this._catchUpTimer.start(this._changeCount === serviceChanges.words.count ? 0 : catchUpDelay);
  }

  private _updateUnit() {
    if (this.isInFront) this._unit = unitOf(this.props.data);
  }

  /** The left edge of a tip that points at the chip beside a book's title. */
  static getBookModifyButtonCenterGlobalPosition(screenWidth: number, title: string): number {
    const center = paddingLeft + newTitleWidth(screenWidth, title) + chipMargin + chipWidth / 2;
    return Math.max(0, Math.min(center - tipPointerLeft, screenWidth - tipWidth));
  }

  private readonly _onVocListTab = () => {
    void KivoRouter.navigatorPushBySchema(this, '//vocabulary_list', {
      params: { log_enter_from: ENTRY_FROM_LEARN_ICON },
    });
    AppLogUtil.onEventV3('enter_page', { content: 'words_list', enter_from: 'study', position: 'words_list' });
  };

  private readonly _onModifyPlanClick = () => {
    void KivoRouter.navigatorPushBySchema(this, '//my_plan', { loginInterceptModel: learnersOnly() });
    AppLogUtil.onEventV3('enter_page', { content: 'book_plan', enter_from: 'plan_change' });
  };

  private readonly _onVocDetailsClick = () => {
    const { status, finishVocPackage, vocPackage } = this.props.data;
    const book = status === StudyStatus.finished ? finishVocPackage?.vocPackage : vocPackage?.pack;
    if (!book) return;
    void KivoRouter.navigatorPushBySchema(this, '//my_plan', {
      params: { pack_id: book.packageId },
      loginInterceptModel: learnersOnly(),
    });
    AppLogUtil.onEventV3('enter_page', { content: 'book_detail_page', enter_form: 'study' });
  };

  private readonly _onMasteryTab = () => {
    const { isMasteryShow, onMasteryTab } = this.props;
    if (isMasteryShow) void MasteryTipStrategy.saveHasShowLearnCardTip();
    else void MasteryTipStrategy.saveHasShowMasteryTip();
    const ischecked = isMasteryShow ? 0 : 1;
    AppLogUtil.onEventV3('click_button', { button_type: 'mastery', content: 'study', ischecked });
    onMasteryTab();
  };

  override build() {
    return LearnData.instance.useTargetStyleABTest ? this._buildTitleNew() : this._buildTitleOld();
  }

  private _buildTitleNew() {
    const title = titleOf(this.props.data);
    return (
      <div className={styles.bar}>
        <div className={styles.row}>
          <KivoGestureDetector className={styles.book} onTap={this._onVocDetailsClick}>
            {buildTitle(title, newTitleWidth(windowMetrics.value.width, title))}
            <span className={styles.chip}>修改计划</span>
          </KivoGestureDetector>
          {this._buildIcons()}
        </div>
        {this._buildPackUnitMessage()}
      </div>
    );
  }

  private _buildTitleOld() {
    const room = windowMetrics.value.width - paddingLeft - paddingRight - 2 * iconWidth;
    return (
      <div className={styles.bar}>
        <div className={styles.row}>
          <KivoGestureDetector className={styles.oldBook} onTap={this._onModifyPlanClick}>
            {buildTitle(titleOf(this.props.data), room)}
            <span className={styles.chip}>修改计划</span>
          </KivoGestureDetector>
          {this._buildIcons({ hasCaptions: true })}
        </div>
      </div>
    );
  }

  private _buildIcons({ hasCaptions = false } = {}) {
    const { isMasteryShow } = this.props;
    return (
      <>
        <KivoGestureDetector className={styles.icon} aria-label="单词列表" onTap={this._onVocListTab}>
          <span>
            <Picture name="voc_list_icon" width={28} height={28} />
          </span>
          {hasCaptions && '单词列表'}
        </KivoGestureDetector>
        <KivoGestureDetector
          className={styles.icon}
          role="switch"
          aria-label="掌握度"
          aria-checked={isMasteryShow}
          onTap={this._onMasteryTab}
        >
          <span className={isMasteryShow ? styles.checked : undefined}>
            <Picture name={isMasteryShow ? 'mastery_checked' : 'mastery_normal'} width={28} height={28} />
          </span>
          {hasCaptions && '掌握度'}
        </KivoGestureDetector>
      </>
    );
  }

  private _buildPackUnitMessage() {
    const unit = this._unit;
    if (this.props.isMasteryShow || !unit?.name || unit.vocCount <= 0) return <div className={styles.noUnit} />;
    return (
      <>
        <LearnUnitMessage ref={this._unitMessage} packUnit={unit} onVocDetailsClick={this._onVocDetailsClick} />
        <StraightProgressBar
          packUnit={unit}
          progressBarWidth={windowMetrics.value.width - 2 * paddingLeft}
          crossUnitProgressAnimationComplete={() => this._unitMessage.current?.startAnimation()}
        />
      </>
    );
  }
}

/** The word book that a learner studies, or has finished. */
export const bookOf = ({ vocPackage, finishVocPackage }: RespOfGetMyStudy) =>
  vocPackage?.pack ?? finishVocPackage?.vocPackage;

export const titleOf = (data: RespOfGetMyStudy): string => bookOf(data)?.title ?? '';

const unitOf = ({ packUnit, vocPackage }: RespOfGetMyStudy) => packUnit ?? vocPackage?.packUnit;

const learnersOnly = () => new LoginInterceptModel(true, 'study_others');

/** The title that was measured last: each build of today's card asks for its width several times. */
let measured = { title: '', width: 0 };

function widthOf(title: string): number {
  if (title !== measured.title) measured = { title, width: Math.ceil(textWidth(title, titleStyle)) };
  return measured.width;
}

function newTitleWidth(screenWidth: number, title: string): number {
  const room = screenWidth - paddingLeft - paddingRight - 2 * iconWidth - chipWidth - chipMargin;
  return Math.min(room, widthOf(title));
}

function buildTitle(title: string, width: number) {
  const isFitting = widthOf(title) <= width;
  const fontSize = isFitting ? titleStyle.fontSize : fittingFontSize(title, width, smallestFontSize, titleStyle);
  return (
    <span className={styles.title} style={{ width, fontSize }}>
      {title}
    </span>
  );
}
