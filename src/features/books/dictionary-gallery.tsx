import { create } from '@bufbuild/protobuf';
import type { ReactNode } from 'react';
import { type SmartTag, type UserVocPackagePlan, UserVocPackagePlanSchema, type VocPackage } from '~/data/messages';
import { Refusal } from '~/data/reply';
import { service } from '~/data/service';
import { serviceChanges } from '~/data/service-changes';
import { AppLogUtil } from '~/host/app-log';
import { KivoAppBarBackButton, KivoCustomAppBar } from '~/kit/app-bar';
import { ask } from '~/kit/dialogs/ask';
import { KivoDialog } from '~/kit/dialogs/kivo-dialog';
import { UIUtil } from '~/kit/dialogs/show-dialog';
import { LoadingBar } from '~/kit/loading/loading-bar';
import { LoadingErrorDefault } from '~/kit/loading/loading-error-default';
import { LoadingErrorType } from '~/kit/loading/loading-error-type';
import { LifecycleState } from '~/kit/pages/lifecycle-state';
import { Loader, type LoadFailure, load } from '~/kit/pages/load';
import { HomeTab } from '~/kit/router/home-tabs';
import { KivoRouter } from '~/kit/router/kivo-router';
import { LoginInterceptModel } from '~/kit/router/login-intercept-model';
import type { PageBundle } from '~/kit/router/routes';
import { KivoScaffold } from '~/kit/scaffold';
import { S } from '~/kit/texts';
import { ToastUtil } from '~/kit/toasts/toast-util';
import { delay } from '~/toolkit/clock';
import { KivoGestureDetector } from '~/toolkit/gestures/gesture-detector';
import { routeOf } from '~/toolkit/navigation/route-view';
import { WillPopScope } from '~/toolkit/navigation/will-pop-scope';
import type { BuildContext } from '~/toolkit/widget';
import { FeedBackBookLike } from '../feedback/feed-back-book-like';
import { LearnData } from '../session/learn-data';
import styles from './dictionary-gallery.module.css';
import { GalleryList, myBooksTitle } from './gallery-list';
import { BookStatus, hasNoInterest, PlanStatus, saveMyPlan } from './plan-saving';

const defaultDailyCount = 10;
/** Milliseconds for which the page stays after a change of book: a toast may tell that this has finished a task. */
const taskToastTime = 2000;

type WishButtonPosition = 'upper' | 'bottom';

declare module '~/kit/router/routes' {
  interface Routes {
    '//voc_package': { log_enter_from?: string; dictionary_first_enter?: boolean };
  }
}

/** All word books, the learner's own first. */
export class DictionaryGallery extends LifecycleState<{ bundle: PageBundle<'//voc_package'> }> {
  private readonly _enterFrom = this.props.bundle.getString('log_enter_from');
  private readonly _choosesFirstBook = this.props.bundle.getBoolean('dictionary_first_enter');
  private readonly _loader = this.own(
    new Loader(() => service.GetAllVocPackage(), this, [serviceChanges.books, serviceChanges.words]),
  );
  /** Whether a confirmed change of book is still under way. Its dialog stays open meanwhile. */
  private _isChangingBook = false;

  override initState() {
    super.initState();
    AppLogUtil.onEventV3('enter_page', { content: 'library', enter_from: this._enterFrom });
    void this._loader.load();
  }

  private get _myPlans(): UserVocPackagePlan[] {
    return this._loader.data?.myVocPackageList ?? [];
  }

  /** Shows the learner's books as the service has just changed them, even if they can't be loaded again. */
  private _setMyPlans(plans: UserVocPackagePlan[]) {
    if (this._loader.data) this._loader.data.myVocPackageList = plans;
    this._loader.notifyListeners();
  }

  private _plansWithout({ packageId }: VocPackage): UserVocPackagePlan[] {
    return this._myPlans.filter(({ vocPackage }) => vocPackage?.packageId !== packageId);
  }

  private get _studiedPlan(): UserVocPackagePlan | undefined {
    return this._myPlans.find(({ vocPackage }) => vocPackage?.userPackStatus === BookStatus.studying);
  }

  private readonly _goBack = () => {
    if (this._enterFrom === 'next_book') this._goHome();
    else routeOf(this)?.close();
  };

  private _goHome() {
    KivoRouter.navigatorBackToHome(this, { targetTabIndex: HomeTab.learn, shouldRefreshTargetTab: true });
  }

  private _openWishes(position: WishButtonPosition) {
    AppLogUtil.onEventV3('click_button', { content: 'library', button_type: 'to_feedback', position });
    void KivoRouter.navigatorPushByWidget(this, <FeedBackBookLike logPosition={position} />);
  }

  private readonly _chooseBook = (book: VocPackage) => {
    if (!LearnData.instance.useTargetStyleABTest) {
      this._openPlan(book, 'push');
      AppLogUtil.onEventV3('enter_page', { content: 'book_plan_initial', enter_from: 'library' });
      return;
    }
    const status = ['unlearn', 'learning', 'learned'][book.userPackStatus] ?? null;
    AppLogUtil.onEventV3('click_button', {
      button_type: 'click_book',
      content: 'library',
      ...logParamsOf(book),
      status,
    });
    if (book.userPackStatus !== BookStatus.studying) this._askToChange(book);
    else this._openPlan(book, this._enterFrom === 'book_detail_page' ? 'pushAndRemoveUntil' : 'pushReplacement');
  };

  private _openPlan({ packageId }: VocPackage, navigatorType: 'push' | 'pushReplacement' | 'pushAndRemoveUntil') {
    void KivoRouter.navigatorPushBySchema(this, '//my_plan', {
      navigatorType,
      predicate: (route) => route.isFirst,
      params: { pack_id: packageId },
      loginInterceptModel: new LoginInterceptModel(true, 'library'),
    });
  }

  private _askToChange(book: VocPackage) {
    void UIUtil.showDialogWithSafeArea(this, {
      onWillPop: () => !this._isChangingBook,
      builder: (confirmation) => (
        <KivoDialog
          title={`将当前学习词书更换为《${book.title}》吗？`}
          automaticPop={false}
          negative={S.cancel}
          negativeCallBack={() => this._isChangingBook || routeOf(confirmation)?.close()}
          positive="确定"
          positiveCallBack={() => void this.act(() => this._changeToBook(book, confirmation))}
        />
      ),
    });
  }

  private async _changeToBook(book: VocPackage, confirmation: BuildContext) {
    this._isChangingBook = true;
    // The loading sign shows at once: coming later, it would remove the toast of a task that the new book finishes.
    const failure = await ToastUtil.showLoadingWhile(confirmation, this._makeCurrent(book), '', 0);
    this._isChangingBook = false;
    const dialog = routeOf(confirmation);
    if (!failure && dialog?.isCurrent) {
      this._goHome();
      return;
    }
    if (failure) ToastUtil.showShortToast(failure.message);
    dialog?.close();
  }

  private async _makeCurrent(book: VocPackage): Promise<LoadFailure | null> {
    const { failure } = await load(saveMyPlan(this._planFor(book)));
    if (failure) return failure;
    AppLogUtil.onEventV3('click_button', { button_type: 'change_book_yes', content: 'library', ...logParamsOf(book) });
    await delay(taskToastTime);
    return null;
  }

  /** The plan of a book to change to, with the words a day and the reminder of the present plan, if there is one. */
  private _planFor(book: VocPackage): UserVocPackagePlan {
    const {
      planCount = defaultDailyCount,
      needRemind = 0,
      remindTime = '',
    } = this._studiedPlan ?? this._myPlans[0] ?? {};
    const existingPlan = this._myPlans.find(({ vocPackage }) => vocPackage?.packageId === book.packageId);
    return create(UserVocPackagePlanSchema, {
      ...(existingPlan ?? { vocPackage: book, status: PlanStatus.notOwned }),
      planCount,
      needRemind,
      remindTime,
    });
  }

  private readonly _askToDelete = async (book: VocPackage) => {
    const title = `确定删除词书《${book.title}》吗？`;
    if (await ask(this, { title, positive: '删除', barrierDismissible: true })) void this._deleteBook(book);
  };

  private async _deleteBook(book: VocPackage) {
    const reply = await service.DeleteMyPackage({ packId: book.packageId });
    if (!reply) return;
    if (reply instanceof Refusal) {
      ToastUtil.showLongToast('删除失败,请重试');
      return;
    }
    this._setMyPlans(this._plansWithout(book));
    ToastUtil.showLongToast('删除成功');
  }

  private readonly _onBannerClick = () => {
    const earlierAIPlan = this._myPlans.find(
      ({ vocPackage, smartTags }) => vocPackage?.isSmartPack === 1 && !hasNoInterest(smartTags),
    );
    if (earlierAIPlan) {
      void this.act(() => this._makeAIBook(earlierAIPlan.smartTags), 'make AI book');
      return;
    }
    void KivoRouter.navigatorPushBySchema(this, '//ai_book_intro', { params: { log_enter_from: 'library' } });
    AppLogUtil.onEventV3('click_button', {
      content: 'library',
      button_type: 'start_make_ai_book',
      position: 'ai_book',
    });
  };

  /** Has another AI book made, for the interests of an earlier one. */
  private async _makeAIBook(interests: SmartTag[]) {
    const request = LearnData.instance.requestCreateAIBook(interests);
    const { data, failure } = await ToastUtil.showLoadingWhile(this, load(request));
    const plan = data?.smartPlan;
    if (!plan?.vocPackage) {
      ToastUtil.showShortToast(failure?.message ?? S.tryLater);
      return;
    }
    // The books may have been loaded again meanwhile, with the new one among them. It must not be listed twice.
    const otherPlans = this._plansWithout(plan.vocPackage);
    const isStudied = plan.vocPackage.userPackStatus === BookStatus.studying;
    const studiedBook = this._studiedPlan?.vocPackage;
    if (isStudied && studiedBook) studiedBook.userPackStatus = BookStatus.notStudied;
    // The studied book comes first.
    otherPlans.splice(isStudied ? 0 : 1, 0, plan);
    this._setMyPlans(otherPlans);
  }

  /** The learner's own books come first. A label that comes again later adds to its earlier section. */
  private get _sections(): Map<string, VocPackage[]> {
    const sections = new Map<string, VocPackage[]>();
    const add = (title: string, book: VocPackage) => {
      const section = sections.get(title);
      if (section) section.push(book);
      else sections.set(title, [book]);
    };
    for (const { vocPackage } of this._myPlans) if (vocPackage) add(myBooksTitle, vocPackage);
    for (const book of this._loader.data?.dictList ?? []) add(book.label, book);
    return sections;
  }

  private _buildBody(): ReactNode {
    const { data, failure } = this.follow(this._loader);
    if (!data && !failure) return <LoadingBar initialShow />;
    const sections = this._sections;
    if (!sections.size) {
      return (
        <LoadingErrorDefault
          errorType={failure?.errorType ?? LoadingErrorType.NO_SERVER}
          errorTitle={failure?.errorTitle}
          retryCallback={() => void this._loader.retry()}
        />
      );
    }
    return (
      <GalleryList
        sections={sections}
        onBook={this._chooseBook}
        onDelete={this._askToDelete}
        onBanner={this._onBannerClick}
        onWish={() => this._openWishes('bottom')}
      />
    );
  }

  override build() {
    const wishButton = (
      <KivoGestureDetector className={styles.wish} onTap={() => this._openWishes('upper')}>
        催更词书
      </KivoGestureDetector>
    );
    const page = (
      <KivoScaffold
        appBar={
          <KivoCustomAppBar
            backgroundColor="#fff"
            titleText={this._choosesFirstBook ? '请选择一本词书' : '词书库'}
            leftAction={<KivoAppBarBackButton onLeadingTab={this._goBack} />}
            rightAction={wishButton}
          />
        }
        body={this._buildBody()}
      />
    );
    // Back leads to the home page for a learner who came for the next book. For the others there is no `WillPopScope`,
    // so that the page follows a finger that swipes back.
    if (this._enterFrom !== 'next_book') return page;
    return (
      <WillPopScope
        onWillPop={() => {
          this._goHome();
          return false;
        }}
      >
        {page}
      </WillPopScope>
    );
  }
}

const logParamsOf = ({ title, packageId, label }: VocPackage) => ({
  book_type: title,
  book_id: packageId,
  book_label: label,
});
