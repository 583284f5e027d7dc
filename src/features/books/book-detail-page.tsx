import { clone } from '@bufbuild/protobuf';
import type { ReactNode } from 'react';
import {
  type PackUnit,
  type RespOfGetMyPackPlan,
  type SmartTag,
  type UserVocPackagePlan,
  UserVocPackagePlanSchema,
} from '~/data/messages';
import { answerOf } from '~/data/reply';
import { service } from '~/data/service';
import { serviceChanges } from '~/data/service-changes';
import { AppLogUtil } from '~/host/app-log';
import { AdvancedImage } from '~/kit/advanced-image';
import { KivoCustomAppBar } from '~/kit/app-bar';
import { KivoCornflowerButton } from '~/kit/cornflower-button';
import { joinDots } from '~/kit/display/whole-words';
import { load } from '~/kit/pages/load';
import { KivoRequestPageState } from '~/kit/pages/request-page';
import { Picture } from '~/kit/picture';
import { KivoRouter } from '~/kit/router/kivo-router';
import { KivoScaffold } from '~/kit/scaffold';
import { S } from '~/kit/texts';
import { ToastUtil } from '~/kit/toasts/toast-util';
import { AsyncMutex } from '~/toolkit/async-mutex';
import { KivoGestureDetector } from '~/toolkit/gestures/gesture-detector';
import { routeOf } from '~/toolkit/navigation/route-view';
import { ClampingScrollPhysics } from '~/toolkit/scrolling/physics';
import { KivoSingleChildScrollView } from '~/toolkit/scrolling/scroll-view';
import { confirmRelearn } from '../session/confirm-relearn';
import { jumpToVideoStudyPage } from '../session/jump-to-video-study-page';
import { LearnData } from '../session/learn-data';
import { learnRefreshNotifier } from '../session/learn-refresh-notifier';
import { NoBook } from '../session/no-book';
import { ENTRY_FROM_BOOK } from '../session/review-entry';
import { studyOnText } from '../session/study-on-text';
import { AIWelcomePageData, AIWelcomePageStage } from '../welcome/ai-welcome-page-data';
import { AIInterestDialog } from './ai-interest-dialog';
import styles from './book-detail-page.module.css';
import { BookPlanNumberPicker } from './book-plan-number-picker';
import { coverAddress } from './dictionary-widget';
import {
  BookPlanPageNextActionType,
  finishAddBookTask,
  hasNoInterest,
  joinInterestTags,
  PlanStatus,
  saveMyPlan,
} from './plan-saving';
import { StudyBookUnitPage } from './study-book-unit-page';
import { shownUnits, UnitStatus } from './units';

export interface BookDetailPageProps {
  /** The id of the book to load; 0 stands for the one that the learner studies. */
  packId: number;
  /** The plan to show, if the opening page has it already. */
  externalPlan?: UserVocPackagePlan | undefined;
  externalResp?: RespOfGetMyPackPlan | undefined;
  nextActionType?: BookPlanPageNextActionType | undefined;
}

const physics = new ClampingScrollPhysics();

/** One of the learner's books: its plan, its units, and a button to study it. */
export class BookDetailPage extends KivoRequestPageState<BookDetailPageProps, RespOfGetMyPackPlan> {
  private _resp: RespOfGetMyPackPlan | null = null;
  /** Changes are saved one after the other: each is made to the plan as the one before has left it. */
  private readonly _changeQueue = new AsyncMutex();

  private get _nextActionType(): BookPlanPageNextActionType {
    return this.props.nextActionType ?? BookPlanPageNextActionType.study;
  }

  private get _plan(): UserVocPackagePlan | undefined {
    return this.props.externalPlan ?? this._resp?.vocPackageList[0];
  }

  /**
   * False if another book is known to be the one being studied. Then no link leads to the word lists, since they are
   * those of that book.
   */
  private get _isCurrentBook(): boolean {
    return this._plan?.status === PlanStatus.current || LearnData.instance.isBeingStudied(this._plan?.vocPackage);
  }

  /** How many words were learned today if this book is the studied one, else 0. Undefined if not known yet. */
  private get _learnedTodayCount(): number | undefined {
    const { instance } = LearnData;
    return instance.isBeingStudied(this._plan?.vocPackage)
      ? instance.getDailyVocPackage()?.userVocPack?.dailyStudyCount
      : 0;
  }

  private get _logParams() {
    const { title: book_type = '', packageId: book_id = 0, label: book_label = '' } = this._plan?.vocPackage ?? {};
    return { button_type: 'change_plan', book_type, book_id, book_label };
  }

  override didMount() {
    KivoRouter.prepare('//voc_package');
  }

  protected override get shownData() {
    return this.props.externalResp ? [] : [serviceChanges.books, serviceChanges.words];
  }

  override createRequestFuture() {
    const { externalResp, packId } = this.props;
    if (externalResp) return null;
    // Loads the day's study, on which the text of the button depends.
    void LearnData.instance.catchUp();
    return service.GetMyPackPlan(packId > 0 ? { packId } : {});
  }

  /** Has the learn tab load again, since it shows what may have changed here. */
  override didPop() {
    learnRefreshNotifier.notifyListeners();
  }

  private readonly _changeDailyCount = () => {
    const plan = this._plan;
    if (!plan?.vocPackage) return;
    AppLogUtil.onEventV3('click_button', { ...this._logParams, content: 'book_detail_page' });
    BookPlanNumberPicker.showPicker(this, {
      dailyPlanCount: plan.planCount,
      learnedVocCount: plan.userStudyVocCount,
      learnedTodayCount: this._learnedTodayCount ?? 0,
      vocPackage: plan.vocPackage,
      onClickSave: (planCount) => this._updatePlan({ planCount }),
    });
  };

  private readonly _changeInterests = () => {
    void AIInterestDialog.showDialog(this, {
      smartTags: this._plan?.smartTags ?? [],
      interestSelectedOKCallback: async (smartTags) => {
        if (!hasNoInterest(smartTags)) return this._updatePlan({ smartTags });
        ToastUtil.showShortToast(S.plan.interestsMissing);
        return false;
      },
    });
  };

  /** Changes the plan, and saves it unless the opening page is to do so. False if saving has failed. */
  private async _updatePlan(change: { planCount?: number; smartTags?: SmartTag[] }): Promise<boolean> {
    if (this._nextActionType === BookPlanPageNextActionType.backWithoutUpdateServer) {
      this.setState(() => Object.assign(this._plan as UserVocPackagePlan, change));
      return true;
    }
    return this._changeQueue.run(async () => {
      const plan = this._plan as UserVocPackagePlan;
      const changed = Object.assign(clone(UserVocPackagePlanSchema, plan), change);
      if (!(await this._save(changed, plan))) return false;
      this.setState(() => {
        this._resp?.vocPackageList.splice(0, 1, changed);
      });
      ToastUtil.showShortToast(S.plan.saved);
      return true;
    });
  }

  private async _save(changed: UserVocPackagePlan, plan = changed): Promise<boolean> {
    const origin = { originCount: plan.planCount, originSmartTags: joinInterestTags(plan.smartTags) };
    const answer = answerOf(await saveMyPlan(changed, origin));
    if (!answer) ToastUtil.showShortToast(S.failure.server);
    return answer !== null;
  }

  private readonly _openLists = () => {
    const params = { log_enter_from: ENTRY_FROM_BOOK };
    void KivoRouter.navigatorPushBySchema(this, '//vocabulary_list', { params });
  };

  private readonly _openLibrary = () => {
    void KivoRouter.navigatorPushBySchema(this, '//voc_package', {
      params: { log_enter_from: 'book_detail_page', dictionary_first_enter: false },
    });
  };

  private _openUnit(unit: PackUnit) {
    const vocPackage = this._plan?.vocPackage;
    if (!vocPackage) return;
    void KivoRouter.navigatorPushByWidget(
      this,
      <StudyBookUnitPage vocPackage={vocPackage} packUnit={unit} showUnlearned={vocPackage.enableRecommend <= 0} />,
    );
    AppLogUtil.onEventV3('click_button', { ...this._logParams, content: 'click_unit', unit: unit.id });
  }

  private readonly _goToNextAction = () => {
    if (this._nextActionType === BookPlanPageNextActionType.study) {
      void AIWelcomePageData.saveStage(AIWelcomePageStage.end);
      void this.act(() => this._changeQueue.run(() => this._startBook()));
    } else if (this._nextActionType === BookPlanPageNextActionType.home) KivoRouter.navigatorBackToHome(this);
    else routeOf(this)?.close();
  };

  /** Opens a study session. It goes on in the current book, so this book is first made the current one. */
  private async _startBook() {
    const plan = this._plan;
    if (!plan) return;
    if (plan.status === PlanStatus.current) finishAddBookTask(plan);
    else if (!(await ToastUtil.showLoadingWhile(this, this._save(plan)))) return;
    this._study();
  }

  private _study({ isRelearn = false } = {}) {
    const vocPackage = this._plan?.vocPackage;
    void jumpToVideoStudyPage(this, true, 'book_detail_page', { isRelearn, ...(vocPackage && { vocPackage }) });
  }

  private readonly _relearn = async () => {
    if (await confirmRelearn(this, '词书')) this._study({ isRelearn: true });
  };

  /** Has another AI book made for the same interests, and opens it in the place of this page. */
  private readonly _makeNextBook = () =>
    this.act(async () => {
      const request = LearnData.instance.requestCreateAIBook(this._plan?.smartTags);
      const { data, failure } = await ToastUtil.showLoadingWhile(this, load(request));
      if (failure) {
        ToastUtil.showShortToast(failure.message);
        return;
      }
      void KivoRouter.navigatorPushBySchema(this, '//my_plan', {
        navigatorType: 'pushReplacement',
        params: { pack_id: data.smartPlan?.vocPackage?.packageId ?? 0 },
      });
    });

  private get _startToLearnText(): string {
    const { status, planCount = 0, vocPackage, userStudyVocCount = 0 } = this._plan ?? {};
    const learnedCount = this._learnedTodayCount;
    if (status !== PlanStatus.current || learnedCount === 0) return '开始学习';
    const isDailyCountReached = planCount > 0 && learnedCount && learnedCount > 0 && learnedCount % planCount === 0;
    return isDailyCountReached ? studyOnText(planCount, vocPackage?.vocCount ?? 0, userStudyVocCount) : '继续学习';
  }

  override buildResponseWidget(data: RespOfGetMyPackPlan | null): ReactNode {
    this._resp = this.props.externalResp ?? data;
    const plan = this._plan;
    if (!plan) return <NoBook onOpenLibrary={this._openLibrary} />;
    return (
      <div className={styles.page}>
        <KivoSingleChildScrollView className={styles.scroll ?? ''} physics={physics}>
          {this._buildBookSection(plan)}
          {this._buildUnitsSection(plan)}
        </KivoSingleChildScrollView>
        <footer className={styles.foot}>{this._buildBottomButton(plan)}</footer>
      </div>
    );
  }

  private _buildBookSection({ vocPackage, planCount, userStudyVocCount }: UserVocPackagePlan) {
    const { coverUrl = '', title = '', vocCount = 0 } = vocPackage ?? {};
    const progress = `已学： ${userStudyVocCount}/${vocCount}词`;
    return (
      <section className={styles.book}>
        <AdvancedImage
          url={coverAddress(coverUrl)}
          width={84}
          height={112}
          fit="cover"
          colorDecoration="#e5e8ea"
          className={styles.cover}
        />
        <div className={styles.facts}>
          <h2>{joinDots(title)}</h2>
          <div className={styles.count}>
            每日学习 {planCount} 词
            <KivoCornflowerButton
              text="修改"
              width={48}
              height={24}
              fontSize={12}
              isEnabled={vocCount > userStudyVocCount}
              onPressed={this._changeDailyCount}
            />
          </div>
          {this._isCurrentBook ? (
            <KivoGestureDetector className={styles.learned} onTap={this._openLists}>
              {progress}
              <Picture name="dark_right_arrow" width={8} height={12} />
            </KivoGestureDetector>
          ) : (
            <p className={styles.learned}>{progress}</p>
          )}
        </div>
      </section>
    );
  }

  private _buildUnitsSection({ vocPackage }: UserVocPackagePlan) {
    const isAIBook = vocPackage?.isSmartPack === 1;
    const units = this._resp?.packUnitList ?? [];
    const visibleUnits = isAIBook ? shownUnits(units) : units;
    const lastShown = visibleUnits.at(-1);
    return (
      <section className={styles.units}>
        <div className={styles.heading}>
          <span>{units.length > 0 && '全部单元'}</span>
          {isAIBook && (
            <KivoGestureDetector className={styles.interests} onTap={this._changeInterests}>
              兴趣选择
              <Picture name="right_arrow" width={8} height={12} />
            </KivoGestureDetector>
          )}
        </div>
        {visibleUnits.map((unit) => (
          <UnitCell key={unit.id} unit={unit} onTap={() => this._openUnit(unit)} />
        ))}
        {isAIBook && lastShown && lastShown.id !== units.at(-1)?.id && (
          <div className={styles.locked}>
            <Picture name="book_lock" width={24} height={24} />
            完成 {lastShown.name} 解锁更多内容～
          </div>
        )}
      </section>
    );
  }

  private _buildBottomButton({ status, vocPackage }: UserVocPackagePlan) {
    if (status !== PlanStatus.finished) {
      const isBack = this._nextActionType === BookPlanPageNextActionType.backWithoutUpdateServer;
      return (
        <KivoCornflowerButton text={isBack ? S.plan.save : this._startToLearnText} onPressed={this._goToNextAction} />
      );
    }
    const isAIBook = vocPackage?.isSmartPack === 1;
    return (
      <>
        <KivoCornflowerButton
          text="再学一遍"
          backgroundColor="#f1eeff"
          textColor="var(--accent)"
          onPressed={this._relearn}
        />
        <KivoCornflowerButton
          text={isAIBook ? '学下一本' : '换本词书'}
          onPressed={isAIBook ? this._makeNextBook : this._openLibrary}
        />
      </>
    );
  }

  override build() {
    this.follow(LearnData.instance);
    const library = (
      <KivoGestureDetector className={styles.library} onTap={this._openLibrary}>
        词书库
      </KivoGestureDetector>
    );
    return <KivoScaffold appBar={<KivoCustomAppBar rightAction={library} />} body={this.buildContentWidget()} />;
  }
}

function UnitCell({ unit, onTap }: { unit: PackUnit; onTap(): void }) {
  return (
    <KivoGestureDetector className={styles.unit} onTap={onTap}>
      <h3>
        {unit.name}
        {unit.status === UnitStatus.learning && <em>正在学</em>}
      </h3>
      <p>
        <span className={styles.track}>
          <span style={{ width: `${unit.vocCount ? (unit.learnedCount / unit.vocCount) * 100 : 0}%` }} />
        </span>
        {unit.learnedCount}/{unit.vocCount}
      </p>
      <Picture name="right_arrow" width={8} height={12} className={styles.arrow} />
    </KivoGestureDetector>
  );
}
