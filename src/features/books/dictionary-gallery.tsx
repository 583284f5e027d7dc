import { create } from '@bufbuild/protobuf';
import type { ReactNode } from 'react';
import {
  type RespOfGetAllVocPackage,
  type SmartTag,
  type UserVocPackagePlan,
  UserVocPackagePlanSchema,
  type VocPackage,
} from '~/data/messages';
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
import type { Route } from '~/toolkit/navigation/route';
import { routeOf } from '~/toolkit/navigation/route-view';
import { WillPopScope } from '~/toolkit/navigation/will-pop-scope';
import { ValueNotifier } from '~/toolkit/notifier';
import { StatefulWidget } from '~/toolkit/widget';
import { FeedBackBookLike } from '../feedback/feed-back-book-like';
import { LearnData } from '../session/learn-data';
import styles from './dictionary-gallery.module.css';
import { AIBannerStatus, GalleryList } from './gallery-list';
import { BookStatus, hasNoInterest, PlanStatus, saveMyPlan } from './plan-saving';

const mine = '我的';
const defaultDailyCount = 10;
/** The time in which the toast of a new book is to be seen. */
const farewell = 2000;

type Entrance = 'upper' | 'bottom';

declare module '~/kit/router/routes' {
  interface Routes {
    '//voc_package': { log_enter_from?: string; dictionary_first_enter?: boolean };
  }
}

/** All word books, the learner's own first. */
export class DictionaryGallery extends StatefulWidget<{ bundle: PageBundle<'//voc_package'> }> {
  private readonly _enterFrom = this.props.bundle.getString('log_enter_from');
  private readonly _isFirstBook = this.props.bundle.getBoolean('dictionary_first_enter');
  private readonly _currentSection = this.own(new ValueNotifier(0));
  private readonly _loader = this.own(new Loader(() => service.GetAllVocPackage()));
  /** The books by the titles of their sections. */
  private _sections = new Map<string, VocPackage[]>();
  private _myPlans: UserVocPackagePlan[] = [];
  private _aiPlan: UserVocPackagePlan | null = null;
  private _editing = false;
  /** While a confirmed change of book is being saved, its dialog stays, and so does the list below. */
  private _isChanging = false;

  override initState() {
    AppLogUtil.onEventV3('enter_page', { content: 'library', enter_from: this._enterFrom });
    this._loader.addListener(() => this.setState(() => this._take(this._loader.data)));
    this.own(serviceChanges.books.subscribe(() => this._refresh()));
    void this._loader.load();
  }

  private _refresh() {
    if (!this._isChanging && this.mounted) void this._loader.refresh();
  }

  /** Where books have changed meanwhile, the learner stays in the same section. */
  private _take(data: RespOfGetAllVocPackage | null) {
    const isFirst = !this._sections.size;
    const section = [...this._sections.keys()][this._currentSection.value] ?? '';
    this._myPlans = data?.myVocPackageList ?? [];
    this._aiPlan =
      this._myPlans.find(
        ({ vocPackage, smartTags }) =>
          vocPackage?.isSmartPack === 1 && smartTags.some(({ selected }) => selected === 1),
      ) ?? null;
    const sections = new Map<string, VocPackage[]>();
    const add = (title: string, book: VocPackage) => {
      const section = sections.get(title);
      if (section) section.push(book);
      else sections.set(title, [book]);
    };
    for (const { vocPackage } of this._myPlans) if (vocPackage) add(mine, vocPackage);
    for (const book of data?.dictList ?? []) add(book.label, book);
    this._sections = sections;
    this._currentSection.value = Math.max(0, [...sections.keys()].indexOf(section));
    this._editing &&= (sections.get(mine)?.length ?? 0) > 1;
    if (!isFirst || !sections.size) return;
    this._logSection('auto');
    this._logAIBooks();
  }

  private _logSection(type: 'auto' | 'click') {
    const sub_content = [...this._sections.keys()][this._currentSection.value] ?? '';
    AppLogUtil.onEventV3('enter_sub_page', { content: 'library', sub_content, type });
  }

  private _logAIBooks() {
    const section = [...this._sections.values()].find(([first]) => first?.isSmartPack === 1) ?? [];
    for (const { isSmartPack, userPackStatus } of section) {
      if (isSmartPack !== 1) continue;
      const status = { [BookStatus.studying]: 'learning', [BookStatus.completed]: 'finish' }[userPackStatus];
      AppLogUtil.onEventV3('show', { content: 'library', position: 'ai_book', status: status ?? 'unlearn' });
    }
  }

  private get _aiBannerStatus(): AIBannerStatus {
    const made = (this._sections.get(mine) ?? []).filter(({ isSmartPack }) => isSmartPack === 1);
    if (!made.length) return AIBannerStatus.none;
    const areCompleted = made.every(({ userPackStatus }) => userPackStatus === BookStatus.completed);
    return areCompleted ? AIBannerStatus.completed : AIBannerStatus.studying;
  }

  /** The list came to another section, by itself or through its tab. */
  private readonly _onSection = (section: number, isTab: boolean) => {
    this._currentSection.value = section;
    if (isTab) {
      const selectbook_type = [...this._sections.keys()][section] ?? '';
      AppLogUtil.onEventV3('click_button', { content: 'library', button_type: 'select_book_type', selectbook_type });
    }
    this._logSection('click');
  };

  private readonly _goBack = () => {
    if (this._enterFrom === 'next_book') this._goHome();
    else routeOf(this)?.close();
  };

  private _goHome() {
    KivoRouter.navigatorBackToHome(this, { targetTabIndex: HomeTab.learn, shouldRefreshTargetTab: true });
  }

  private _openWishes(position: Entrance) {
    AppLogUtil.onEventV3('click_button', { content: 'library', button_type: 'to_feedback', position });
    void KivoRouter.navigatorPushByWidget(this, <FeedBackBookLike logPosition={position} />);
  }

  private readonly _onDictionaryClick = (book: VocPackage, isMine: boolean) => {
    if (isMine && this._editing && !book.userPackStatus) {
      ToastUtil.showLongToast('编辑状态不可切换');
      return;
    }
    if (!LearnData.instance.useTargetStyleABTest) {
      this._openPlan(book, 'push');
      AppLogUtil.onEventV3('enter_page', { content: 'book_plan_initial', enter_from: 'library' });
      return;
    }
    const status = ['unlearn', 'learning', 'learned'][book.userPackStatus] ?? null;
    AppLogUtil.onEventV3('click_button', { button_type: 'click_book', content: 'library', ...eventOf(book), status });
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
      onWillPop: () => !this._isChanging,
      builder: (inside) => {
        const dialog = routeOf(inside) as Route;
        return (
          <KivoDialog
            title={`将当前学习词书更换为《${book.title}》吗？`}
            automaticPop={false}
            negative={S.cancel}
            negativeCallBack={() => this._isChanging || dialog.close()}
            positive="确定"
            positiveCallBack={() => void this.act(() => this._change(book, dialog))}
          />
        );
      },
    });
  }

  private async _change(book: VocPackage, dialog: Route) {
    this._isChanging = true;
    // At once, or it would sweep away the toast of a task that this finishes.
    const failure = await ToastUtil.showLoadingWhile(this, this._makeCurrent(book), '', 0);
    this._isChanging = false;
    if (!failure && dialog.isCurrent) {
      this._goHome();
      return;
    }
    if (failure) ToastUtil.showShortToast(failure.message);
    dialog.close();
    this._refresh();
  }

  /** Gives why it failed, or null. */
  private async _makeCurrent(book: VocPackage): Promise<LoadFailure | null> {
    const { failure } = await load(saveMyPlan(this._planFor(book)));
    if (failure) return failure;
    AppLogUtil.onEventV3('click_button', { button_type: 'change_book_yes', content: 'library', ...eventOf(book) });
    await delay(farewell);
    return null;
  }

  /** The plan of a book to change to, with as many words a day as the learner has now, and the same reminder. */
  private _planFor(book: VocPackage): UserVocPackagePlan {
    const studied = this._myPlans.find(({ vocPackage }) => vocPackage?.userPackStatus === BookStatus.studying);
    const { planCount = defaultDailyCount, needRemind = 0, remindTime = '' } = studied ?? this._myPlans[0] ?? {};
    const own = this._myPlans.find(({ vocPackage }) => vocPackage?.packageId === book.packageId);
    return create(UserVocPackagePlanSchema, {
      ...(own ?? { vocPackage: book, status: PlanStatus.notOwned }),
      planCount,
      needRemind,
      remindTime,
    });
  }

  private readonly _onItemClickDelete = async (book: VocPackage) => {
    const title = `确定删除词书《${book.title}》吗？`;
    if (await ask(this, { title, positive: '删除', barrierDismissible: true })) void this._deleteVoc(book);
  };

  private async _deleteVoc({ packageId }: VocPackage) {
    const reply = await service.DeleteMyPackage({ packId: packageId });
    if (!reply) return;
    if (reply instanceof Refusal) {
      ToastUtil.showLongToast('删除失败,请重试');
      return;
    }
    this.setState(() => {
      const left = (this._sections.get(mine) ?? []).filter((book) => book.packageId !== packageId);
      this._sections.set(mine, left);
      if (left.length <= 1) this._editing = false;
      // Its plan goes with it, or the book would come back as one that the learner still has.
      this._myPlans = this._myPlans.filter(({ vocPackage }) => vocPackage?.packageId !== packageId);
    });
    ToastUtil.showLongToast('删除成功');
  }

  private readonly _onBannerClick = () => {
    const interests = this._aiPlan?.smartTags ?? [];
    if (this._aiBannerStatus === AIBannerStatus.completed && !hasNoInterest(interests)) {
      void this.act(() => this._makeAIBook(interests), 'make AI book');
      return;
    }
    void KivoRouter.navigatorPushBySchema(this, '//ai_book_intro', { params: { log_enter_from: 'library' } });
    AppLogUtil.onEventV3('click_button', {
      content: 'library',
      button_type: 'start_make_ai_book',
      position: 'ai_book',
    });
  };

  /** Another book for the interests of the last one. */
  private async _makeAIBook(interests: SmartTag[]) {
    const request = LearnData.instance.requestCreateAIBook(interests);
    const { data, failure } = await ToastUtil.showLoadingWhile(this, load(request));
    const plan = data?.smartPlan;
    if (!plan?.vocPackage) {
      ToastUtil.showShortToast(failure?.message ?? S.tryLater);
      return;
    }
    const { vocPackage } = plan;
    // The list may have been loaded again since.
    if (this._myPlans.some((own) => own.vocPackage?.packageId === vocPackage.packageId)) return;
    this.setState(() => {
      this._aiPlan = plan;
      const [first, ...others] = this._sections.get(mine) ?? [];
      if (first && vocPackage.userPackStatus === BookStatus.studying) first.userPackStatus = BookStatus.notStudied;
      this._sections.set(mine, [vocPackage, ...(first ? [first] : []), ...others]);
      this._myPlans = [plan, ...this._myPlans];
    });
  }

  private readonly _toggleEditing = () => {
    this.setState(() => {
      this._editing = !this._editing;
    });
  };

  private _buildBody(): ReactNode {
    const { data, failure } = this._loader;
    if (!data && !failure) return <LoadingBar initialShow />;
    if (!this._sections.size) {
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
        sections={this._sections}
        mine={mine}
        currentSection={this._currentSection}
        aiBannerStatus={this._aiBannerStatus}
        isEditing={this._editing}
        onEdit={this._toggleEditing}
        onSection={this._onSection}
        onBook={this._onDictionaryClick}
        onDelete={this._onItemClickDelete}
        onBanner={this._onBannerClick}
        onWish={() => this._openWishes('bottom')}
      />
    );
  }

  override build() {
    const wish = (
      <KivoGestureDetector className={styles.wish} onTap={() => this._openWishes('upper')}>
        催更词书
      </KivoGestureDetector>
    );
    const page = (
      <KivoScaffold
        appBar={
          <KivoCustomAppBar
            backgroundColor="#fff"
            titleText={this._isFirstBook ? '请选择一本词书' : '词书库'}
            leftAction={<KivoAppBarBackButton onLeadingTab={this._goBack} />}
            rightAction={wish}
          />
        }
        body={this._buildBody()}
      />
    );
    // Where back leads to the page below, it can follow the finger there.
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

const eventOf = ({ title, packageId, label }: VocPackage) => ({
  book_type: title,
  book_id: packageId,
  book_label: label,
});
