import { createRef, type ReactNode } from 'react';
import type { RespOfGetVocExamResult, UserVocPackagePlan } from '~/data/messages';
import { SpUtil } from '~/data/preferences';
import { Refusal } from '~/data/reply';
import { service } from '~/data/service';
import { SpKeys } from '~/data/sp-keys';
import { AppLogUtil } from '~/host/app-log';
import { BackButtonStyle, KivoCustomAppBar } from '~/kit/app-bar';
import { LoadingBar } from '~/kit/loading/loading-bar';
import { LoadingErrorDefault } from '~/kit/loading/loading-error-default';
import { NotificationPermission } from '~/kit/notification-permission';
import { Loader, type LoadFailure, load, retryTime } from '~/kit/pages/load';
import { KivoRouter } from '~/kit/router/kivo-router';
import { StatusIcons } from '~/kit/status-icons';
import { S } from '~/kit/texts';
import { ToastUtil } from '~/kit/toasts/toast-util';
import { delay } from '~/toolkit/clock';
import { WillPopScope } from '~/toolkit/navigation/will-pop-scope';
import { type BuildContext, StatefulWidget } from '~/toolkit/widget';
import { BookPlanEntry } from '../../books/book-plan-entry';
import { BookPlanPageNextActionType, hasNoInterest, joinInterestTags } from '../../books/plan-saving';
import { LearnData } from '../../session/learn-data';
import { PermissionDialog } from '../../welcome/permission-dialog';
import { askForReminders } from '../ask-for-reminders';
import { DictionaryIntro } from '../dictionary-intro';
import type { BookPlan } from '../load-book-plan';
import { startFirstStudy } from '../start-first-study';
import { takeVocabularyExam } from '../take-vocabulary-exam';
import styles from './ai-welcome-intro-page.module.css';
import { AIWelcomeIntroPageType, enterParameters, type StepSource } from './ai-welcome-intro-page-type';
import { BlinkStage } from './animation-layer-controller';
import { BlinkAnim } from './blink-anim';
import { InterestStep, IntroStep, LevelStep, TestStep } from './question-steps';
import { ResultStep } from './result-step';
import { StartStep } from './start-step';

const { introPage, interestPage, vocTestIntroPage, vocLevelChoosePage, vocTestResultPage, beginStudyPage } =
  AIWelcomeIntroPageType;

interface AIWelcomeIntroPageProps {
  pageType?: AIWelcomeIntroPageType;
  /** Where the learner comes from, for the analytics. */
  enterFrom?: string;
  /** Whether the page has a cross to close it. Without one, the back key doesn't close it either. */
  needShowClose?: boolean;
}

interface CreatedPlan {
  plan: UserVocPackagePlan;
  /** The plan's interests before the learner changed them. */
  originSmartTags: string;
}

declare module '~/kit/router/routes' {
  interface Routes {
    '//ai_book_intro': { log_enter_from?: string };
  }
}

/** Asks for interests and level, has the service make a word book for the learner, and opens the book's first study. */
export class AIWelcomeIntroPage extends StatefulWidget<AIWelcomeIntroPageProps> {
  private readonly _mascot = createRef<BlinkAnim>();
  private readonly _smartInfo = this.own(new Loader(() => service.GetSmartInfo({})));
  private _step = this.props.pageType ?? interestPage;
  /**
   * The ids of the chosen interests, at first those that the service knows already. Null until the interests are
   * loaded.
   */
  private _chosenInterests: Set<number> | null = null;
  private _examResult: RespOfGetVocExamResult | null = null;
  private _createdPlan: CreatedPlan | null = null;
  private _failure: LoadFailure | null = null;
  private _isPermissionChecked = false;

  override initState() {
    this._smartInfo.addListener(() =>
      this.setState(() => {
        const tags = this._smartInfo.data?.smartTags.filter(({ selected }) => selected === 1);
        if (tags) this._chosenInterests ??= new Set(tags.map(({ tagId }) => tagId));
      }),
    );
    if (this._step === introPage || this._step === interestPage) {
      this._logEnter(enterParameters(this._step, this.props.enterFrom ?? ''));
    }
    this._prepareStep();
  }

  private _logEnter(parameters: Record<string, string>) {
    AppLogUtil.onEventV3('enter_page', parameters);
  }

  private get _enterFrom(): string {
    return this.props.enterFrom ?? 'ai_introduction';
  }

  private _showNext(step: AIWelcomeIntroPageType, source?: StepSource) {
    if (step === this._step || !this.mounted) return;
    this._logEnter(enterParameters(step, this._enterFrom, source));
    if (step === vocTestIntroPage) this._mascot.current?.changeState(BlinkStage.heart);
    if (step === vocTestResultPage) this._mascot.current?.changeState(BlinkStage.star);
    this.setState(() => {
      this._step = step;
      this._prepareStep();
    });
  }

  /** Loads the interests, or has the book made, if the step shows them and they aren't there yet. */
  private _prepareStep() {
    if (this._step === interestPage && !this._smartInfo.hasRequest) void this._smartInfo.load();
    if ((this._step === vocTestResultPage || this._step === beginStudyPage) && !this._createdPlan)
      void this._createPlan();
  }

  /** Has the service make the book and its plan. If that fails, the page offers to try again. */
  private async _createPlan() {
    this._failure = null;
    const preparation = LearnData.instance.prepareAIBook();
    if (this._step === vocTestResultPage) {
      const { data, failure } = await load(service.GetVocExamResult({}));
      if (failure) return this._showFailure(failure);
      this._examResult = data;
    }
    const interests = (await this._findInterests()).map((tagId) => ({ tagId, selected: 1 }));
    if (!this.mounted) return;
    const request = LearnData.instance.requestCreateAIBook(interests, preparation);
    const { data, failure } = await load(
      request.then((reply) => (reply instanceof Refusal || reply?.smartPlan ? reply : null)),
    );
    if (failure) return this._showFailure(failure);
    const plan = data.smartPlan as UserVocPackagePlan;
    this.setState(() => {
      this._createdPlan = { plan, originSmartTags: joinInterestTags(plan.smartTags) };
    });
  }

  private readonly _retryPlan = async () => {
    this.setState(() => {
      this._failure = null;
    });
    await delay(retryTime);
    if (this.mounted) void this._createPlan();
  };

  private _showFailure(failure: LoadFailure) {
    this.setState(() => {
      this._failure = failure;
    });
  }

  /** The ids of the interests that the learner has chosen on this page, or else the last time. */
  private async _findInterests(): Promise<number[]> {
    if (this._chosenInterests) return [...this._chosenInterests];
    const preferences = await SpUtil.getInstance().catch(() => null);
    return (preferences?.getStringList(SpKeys.smartTagIds) ?? []).map(Number).filter(Number.isInteger);
  }

  private readonly _toggleInterest = (tagId: number) => {
    const chosen = this._chosenInterests;
    this.setState(() => chosen?.delete(tagId) || chosen?.add(tagId));
  };

  private readonly _confirmInterests = () => {
    const ids = [...(this._chosenInterests ?? [])].map(String);
    if (!ids.length) {
      ToastUtil.showShortToast('请至少选择一个场景');
      return;
    }
    this._showNext(vocTestIntroPage);
    // Stores the interests for a page that begins at a later step. If that fails, this page still has them.
    SpUtil.getInstance().then(
      (preferences) => preferences.putStringList(SpKeys.smartTagIds, ids),
      () => {},
    );
  };

  private _logClick(content: string, button_type: string, others: Record<string, string> = {}) {
    AppLogUtil.onEventV3('click_button', { content, button_type, ...others });
  }

  private readonly _makeBook = () => {
    this._showNext(interestPage);
    this._logClick('ai_introduction', 'make_ai_word_book');
  };

  private readonly _chooseBook = () => {
    const openPlan = ({ response }: BookPlan, dictionary: BuildContext) => {
      const nextActionType = BookPlanPageNextActionType.study;
      const page = <BookPlanEntry externalResp={response} nextActionType={nextActionType} isNewUser />;
      return KivoRouter.navigatorPushByWidget(dictionary, page);
    };
    void KivoRouter.navigatorPushByWidget(this, <DictionaryIntro showAppBar onChosen={openPlan} />);
    this._logClick('ai_introduction', 'select_word_book');
    this._logEnter({ content: 'landing_book_choice', enter_from: 'ai_introduction' });
  };

  private readonly _takeExam = () =>
    this.act(async () => {
      const isFinished = await takeVocabularyExam(this, { enter_from: '' });
      this._showNext(isFinished ? vocTestResultPage : vocLevelChoosePage, 'exam');
    });

  private readonly _startExam = () => {
    void this._takeExam();
    this._logClick('vocabulary_test_entrance', 'test', { enter_from: this._enterFrom });
  };

  private readonly _useLastResult = () => {
    this._showNext(vocTestResultPage, 'last result');
    this._logClick('vocabulary_test_entrance', 'use_last_test');
  };

  private readonly _skipExam = () => {
    this._showNext(vocLevelChoosePage);
    this._logClick('vocabulary_test_entrance', 'do_not_test');
  };

  private readonly _chooseLevel = (vocSize: number) =>
    this.act(async () => {
      const { failure } = await ToastUtil.showLoadingWhile(this, load(service.SetVocSize({ vocSize })), '正在提交');
      if (failure) ToastUtil.showShortToast(S.failure.server);
      else this._showNext(vocTestResultPage);
    });

  /** Opens the plan page, which writes the learner's changes into the plan object. `_start` saves them. */
  private readonly _changePlan = () =>
    this.act(async () => {
      if (!this._createdPlan) return;
      const nextActionType = BookPlanPageNextActionType.backWithoutUpdateServer;
      const page = <BookPlanEntry externalPlan={this._createdPlan.plan} nextActionType={nextActionType} />;
      await KivoRouter.navigatorPushByWidget(this, page);
      this.setState();
    });

  private readonly _start = () =>
    this.act(async () => {
      if (!this._createdPlan) return;
      const { plan, originSmartTags } = this._createdPlan;
      if (plan.smartTags.length && hasNoInterest(plan.smartTags)) {
        ToastUtil.showShortToast(S.plan.interestsMissing);
        return;
      }
      if (await this._settleReminders(plan)) await startFirstStudy(this, plan, { popCurrent: false, originSmartTags });
    });

  /**
   * Asks once whether the client may remind the learner. False if the learner has gone to the phone's settings or
   * closed the question, and so doesn't start studying yet.
   */
  private async _settleReminders(plan: UserVocPackagePlan): Promise<boolean> {
    if (this._isPermissionChecked) return true;
    this._isPermissionChecked = true;
    if (await NotificationPermission.isAllowed()) return true;
    const answer = await askForReminders(this, PermissionDialog.showPermissionDialogForAiBook);
    if (answer) {
      this.setState(() => {
        plan.needRemind = Number(answer !== 'refused');
      });
    }
    return answer === 'allowed' || answer === 'refused';
  }

  private _buildContent(): ReactNode {
    switch (this._step) {
      case introPage:
        return <IntroStep onMake={this._makeBook} onChoose={this._chooseBook} />;
      case interestPage:
        return (
          <InterestStep
            tags={this._smartInfo.data?.smartTags}
            chosenTagIds={this._chosenInterests ?? new Set()}
            onTap={this._toggleInterest}
            onNext={this._confirmInterests}
          >
            {this._buildLoading(this._smartInfo.failure, () => this._smartInfo.retry())}
          </InterestStep>
        );
      case vocTestIntroPage:
        return (
          <TestStep
            vocSize={this._smartInfo.data?.vocSize ?? 0}
            onTest={this._startExam}
            onUseLast={this._useLastResult}
            onSkip={this._skipExam}
          />
        );
      case vocLevelChoosePage:
        return <LevelStep onChoose={this._chooseLevel} onTest={this._takeExam} />;
      case vocTestResultPage:
        if (!this._createdPlan || !this._examResult) return this._buildLoadingPlan();
        return <ResultStep result={this._examResult} onDone={() => this._showNext(beginStudyPage)} />;
      case beginStudyPage:
        if (!this._createdPlan) return this._buildLoadingPlan();
        return <StartStep plan={this._createdPlan.plan} onChange={this._changePlan} onStart={this._start} />;
    }
  }

  private _buildLoadingPlan(): ReactNode {
    return this._buildLoading(this._failure, this._retryPlan);
  }

  private _buildLoading(failure: LoadFailure | null, retry: () => void): ReactNode {
    if (!failure) return <LoadingBar initialShow />;
    return <LoadingErrorDefault errorType={failure.errorType} showImage={false} retryCallback={retry} />;
  }

  override build() {
    const { needShowClose = true } = this.props;
    const page = (
      <div className={styles.page}>
        <StatusIcons color="light" />
        <BlinkAnim ref={this._mascot} />
        <div className={styles.content}>{this._buildContent()}</div>
        {needShowClose && (
          <div className={styles.bar}>
            <KivoCustomAppBar backButtonStyle={BackButtonStyle.CLOSE_WHITE} />
          </div>
        )}
      </div>
    );
    return needShowClose ? page : <WillPopScope onWillPop={() => false}>{page}</WillPopScope>;
  }
}
