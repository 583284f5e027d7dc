import { clone, equals } from '@bufbuild/protobuf';
import { createRef, type ReactNode } from 'react';
import { type UserVocPackagePlan, UserVocPackagePlanSchema } from '~/data/messages';
import { answerOf } from '~/data/reply';
import { service } from '~/data/service';
import { serviceChanges } from '~/data/service-changes';
import { KivoAppBarBackButton, KivoCustomAppBar } from '~/kit/app-bar';
import { KivoBottomButton } from '~/kit/bottom-button';
import { KivoDialog } from '~/kit/dialogs/kivo-dialog';
import { showDialog } from '~/kit/dialogs/show-dialog';
import { LoadingBar } from '~/kit/loading/loading-bar';
import { LoadingErrorDefault } from '~/kit/loading/loading-error-default';
import { LoadingErrorType } from '~/kit/loading/loading-error-type';
import { LifecycleState } from '~/kit/pages/lifecycle-state';
import { Loader } from '~/kit/pages/load';
import { KivoRouter } from '~/kit/router/kivo-router';
import { KivoScaffold } from '~/kit/scaffold';
import { S } from '~/kit/texts';
import { ToastUtil } from '~/kit/toasts/toast-util';
import { Timer } from '~/toolkit/clock';
import { routeOf } from '~/toolkit/navigation/route-view';
import { WillPopScope } from '~/toolkit/navigation/will-pop-scope';
import { KivoSingleChildScrollView } from '~/toolkit/scrolling/scroll-view';
import { jumpToVideoStudyPage } from '../session/jump-to-video-study-page';
import { AIWelcomePageData, AIWelcomePageStage } from '../welcome/ai-welcome-page-data';
import { dailyCountOf } from './daily-count-slider';
import { HScrollDictionary } from './h-scroll-dictionary';
import styles from './my-study-plan.module.css';
import { MyStudyRemind } from './my-study-remind';
import { BookPlanPageNextActionType, hasNoInterest, joinInterestTags, PlanStatus, saveMyPlan } from './plan-saving';
import { StudyPlanPicker } from './study-plan-picker';

/** Milliseconds for which the page stays once the current book's plan is saved, so that the toast can be read. */
const savedToastTime = 1000;

const buttonTexts: { [status: number]: string } = {
  [PlanStatus.owned]: '换这本学',
  [PlanStatus.current]: S.plan.save,
  [PlanStatus.finished]: '去首页查看单词列表',
};

const bookIdOf = (plan: UserVocPackagePlan | null) => plan?.vocPackage?.packageId;

export interface MyStudyPlanProps {
  /** The id of the book to load; 0 stands for all of the learner's books. */
  packId: number;
  /** The plan to show, if the opening page has it. With `backWithoutUpdateServer`, changes are written into it. */
  externalPlan?: UserVocPackagePlan | undefined;
  nextActionType?: BookPlanPageNextActionType | undefined;
  isNewUser?: boolean;
}

/** The learner's books, and the plan of each: how many words a day, the daily reminder, and an AI book's interests. */
export class MyStudyPlan extends LifecycleState<MyStudyPlanProps> {
  private readonly _loader = this.own(
    new Loader(() => service.GetMyPackPlan({ packId: this.props.packId }), this, [
      serviceChanges.books,
      serviceChanges.words,
    ]),
  );
  private readonly _picker = createRef<StudyPlanPicker>();
  private readonly _reminder = createRef<MyStudyRemind>();
  private _planList: UserVocPackagePlan[] | null = null;
  /** A copy of the plan on show, which takes new interests. The original stays in `_planList` until they are saved. */
  private _currentPlan: UserVocPackagePlan | null = null;
  private _currentIndex = 0;
  private _isSaving = false;

  override initState() {
    super.initState();
    const { externalPlan } = this.props;
    if (externalPlan) {
      this._showPlan([externalPlan]);
      return;
    }
    this._loader.addListener(() => this.setState(() => this._showLoadedPlans()));
    void this._loader.load();
  }

  private _showLoadedPlans() {
    const plans = this._loader.data?.vocPackageList;
    if (!plans) {
      this._planList = null;
      this._currentPlan = null;
    } else if (plans.length || this.props.packId === 0) this._updatePlans(plans);
  }

  private _showPlan(plans: UserVocPackagePlan[], index = 0) {
    const plan = plans[index];
    this._planList = plans;
    this._currentIndex = index;
    this._currentPlan = plan ? clone(UserVocPackagePlanSchema, plan) : null;
  }

  /** Shows a changed list of plans. The book on show stays with its edits, unless the learner no longer has it. */
  private _updatePlans(plans: UserVocPackagePlan[]) {
    const edited = this._currentPlan;
    const index = plans.findIndex((plan) => bookIdOf(plan) === bookIdOf(edited));
    this._showPlan(plans, Math.max(0, index));
    if (index >= 0 && edited && this._currentPlan) this._currentPlan.smartTags = edited.smartTags;
  }

  /**
   * Takes a removed book off the page. If it is the only one, it stays, marked as not owned, and can be added again. If
   * the opening page has given its plan, this mark tells that page of the removal.
   */
  private _removeBook(removed: UserVocPackagePlan) {
    const plans = this._planList ?? [];
    const others = plans.filter((plan) => bookIdOf(plan) !== bookIdOf(removed));
    if (!others.length) for (const plan of plans) plan.status = PlanStatus.notOwned;
    this.setState(() => this._updatePlans(others.length ? others : plans));
  }

  private readonly _showBook = (index: number) => {
    this.setState(() => this._showPlan(this._planList ?? [], index));
  };

  /** The plan as the learner has set it up. */
  private get _editedPlan(): UserVocPackagePlan | null {
    const plan = this._currentPlan;
    if (!plan || plan.status === PlanStatus.finished) return plan;
    const edited = clone(UserVocPackagePlanSchema, plan);
    const remind = this._reminder.current;
    edited.planCount = this._picker.current?.dailyCount ?? plan.planCount;
    edited.needRemind = Number(remind?.isRemindOn ?? plan.needRemind === 1);
    edited.remindTime = remind?.currentRemindTime ?? plan.remindTime;
    return edited;
  }

  private get _hasPlanChanged(): boolean {
    const storedPlan = this._planList?.[this._currentIndex];
    const editedPlan = this._editedPlan;
    if (!storedPlan || !editedPlan) return false;
    // Compares with what the page showed at first. Even before any change, that may differ from the stored plan.
    const shownPlan = Object.assign(clone(UserVocPackagePlanSchema, storedPlan), {
      planCount: dailyCountOf(storedPlan),
      needRemind: Number(storedPlan.needRemind === 1 && this._reminder.current?.isAllowed !== false),
      remindTime: storedPlan.remindTime,
    });
    return !equals(UserVocPackagePlanSchema, shownPlan, editedPlan);
  }

  private readonly _save = async () => {
    const editedPlan = this._editedPlan;
    const storedPlan = this._planList?.[this._currentIndex];
    if (this._isSaving || !editedPlan || !storedPlan) return;
    if (this.props.nextActionType === BookPlanPageNextActionType.backWithoutUpdateServer) {
      Object.assign(storedPlan, editedPlan);
      this._goToNextAction();
      return;
    }
    if (
      editedPlan.vocPackage?.isSmartPack === 1 &&
      editedPlan.smartTags.length &&
      hasNoInterest(editedPlan.smartTags)
    ) {
      ToastUtil.showShortToast(S.plan.interestsMissing);
      return;
    }
    this._isSaving = true;
    const origin = { originCount: storedPlan.planCount, originSmartTags: joinInterestTags(storedPlan.smartTags) };
    const answer = answerOf(await saveMyPlan(editedPlan, origin));
    this._isSaving = false;
    // A learner who has left the page by now still hears of a failure.
    if (!answer) ToastUtil.showShortToast(S.failure.server);
    if (!answer || !this.mounted) return;
    this._planList?.splice(this._currentIndex, 1, editedPlan);
    if (editedPlan.status !== PlanStatus.current) {
      this._goToNextAction();
      return;
    }
    ToastUtil.showShortToast(S.plan.saved);
    this._isSaving = true;
    this.own(
      Timer.run(savedToastTime, () => {
        this._isSaving = false;
        this._goToNextAction();
      }),
    );
  };

  private _goToNextAction() {
    const { nextActionType = BookPlanPageNextActionType.home, isNewUser = false } = this.props;
    if (nextActionType === BookPlanPageNextActionType.home) {
      KivoRouter.navigatorBackToHomeNewCreate(this);
    } else if (nextActionType === BookPlanPageNextActionType.study) {
      const vocPackage = this._currentPlan?.vocPackage;
      void AIWelcomePageData.saveStage(AIWelcomePageStage.end);
      void jumpToVideoStudyPage(this, true, 'anchor_welcome', {
        isNewUserLanding: isNewUser,
        disableCheckLogin: isNewUser,
        ...(vocPackage && { vocPackage }),
      });
    } else {
      routeOf(this)?.close();
    }
  }

  /** Asks before changes of the current book's plan are thrown away. */
  private readonly _mayLeave = (): boolean => {
    if (this._isSaving || this._currentPlan?.status !== PlanStatus.current || !this._hasPlanChanged) return true;
    void showDialog(this, {
      builder: () => (
        <KivoDialog
          title="当前有修改尚未保存，是否保存？"
          negative="不保存"
          negativeCallBack={() => routeOf(this)?.close()}
          positive={S.plan.save}
          positiveCallBack={this._save}
        />
      ),
    });
    return false;
  };

  private _buildMain(plans: UserVocPackagePlan[], plan: UserVocPackagePlan | null): ReactNode {
    const { externalPlan, packId } = this.props;
    return (
      <div className={styles.page}>
        <KivoSingleChildScrollView className={styles.scroll ?? ''}>
          <HScrollDictionary
            plans={plans}
            index={this._currentIndex}
            showAdd={!externalPlan && packId === 0}
            changeVocCallback={this._showBook}
          />
          {plan && <div className={styles.cards}>{this._buildPlan(plan)}</div>}
        </KivoSingleChildScrollView>
        {plan && <KivoBottomButton text={buttonTexts[plan.status] ?? '开始学习这本词书'} onPressed={this._save} />}
      </div>
    );
  }

  private _buildPlan(plan: UserVocPackagePlan): ReactNode {
    return (
      <>
        <StudyPlanPicker
          key={`plan ${bookIdOf(plan)}`}
          ref={this._picker}
          plan={plan}
          onRemoved={() => this._removeBook(plan)}
        />
        {plan.status !== PlanStatus.finished && (
          <MyStudyRemind
            key={`reminder ${bookIdOf(plan)}`}
            ref={this._reminder}
            isWanted={plan.needRemind === 1}
            remindTime={plan.remindTime}
          />
        )}
      </>
    );
  }

  private _buildBody(): ReactNode {
    if (this._planList) return this._buildMain(this._planList, this._currentPlan);
    const { data, failure } = this._loader;
    if (!data && !failure) return <LoadingBar initialShow />;
    const errorType = failure?.errorType ?? LoadingErrorType.NO_DATA;
    return <LoadingErrorDefault errorType={errorType} retryCallback={() => void this._loader.retry()} />;
  }

  override build() {
    return (
      <WillPopScope onWillPop={this._mayLeave}>
        <KivoScaffold
          backgroundColor="var(--page)"
          appBar={
            <KivoCustomAppBar
              titleText="我的计划"
              backgroundColor="var(--page)"
              leftAction={
                <KivoAppBarBackButton
                  onLeadingTab={() => {
                    if (this._mayLeave()) routeOf(this)?.close();
                  }}
                />
              }
            />
          }
          body={this._buildBody()}
        />
      </WillPopScope>
    );
  }
}
