import { createRef } from 'react';
import {
  type Equipment,
  EquipmentStatus,
  type Product,
  type RespOfCheckFirstInvitation,
  type RespOfGetProductList,
  type ScholarshipTask,
  ScholarshipTaskType,
} from '~/data/messages';
import { SpUtil } from '~/data/preferences';
import { answerOf, type Reply } from '~/data/reply';
import { service } from '~/data/service';
import { serviceChanges } from '~/data/service-changes';
import { Setting } from '~/data/setting';
import { User } from '~/data/user';
import { AppLogUtil } from '~/host/app-log';
import { LoadingBar } from '~/kit/loading/loading-bar';
import { LoadingErrorDefault } from '~/kit/loading/loading-error-default';
import { NotificationPermission } from '~/kit/notification-permission';
import { LifecycleState } from '~/kit/pages/lifecycle-state';
import { Loader } from '~/kit/pages/load';
import { estimatedHomeTabBarHeight, HomeTab, type HomeTabNotifier } from '~/kit/router/home-tabs';
import { KivoRouter } from '~/kit/router/kivo-router';
import { LoginInterceptModel } from '~/kit/router/login-intercept-model';
import type { Routes } from '~/kit/router/routes';
import { TopCover } from '~/kit/top-cover';
import { clock, Timer, within } from '~/toolkit/clock';
import { PageOrTab } from '~/toolkit/navigation/page-or-tab';
import { getNotchTopPadding } from '~/toolkit/notch';
import { ScrollController } from '~/toolkit/scrolling/controller';
import { LazyList } from '~/toolkit/scrolling/lazy-list';
import { ClampingScrollPhysics } from '~/toolkit/scrolling/physics';
import { KivoSingleChildScrollView } from '~/toolkit/scrolling/scroll-view';
import { windowMetrics } from '~/toolkit/window';
import { showFirstInvitation } from '../invites/first-invitation-dialog';
import { FirstInvitationDialogData } from '../invites/first-invitation-dialog-data';
import { InviteBanner } from '../invites/invite-banner';
import { purse } from '../tasks/purse';
import { isGetCoinByPush, isGetProfileCoin, TaskManager } from '../tasks/task-manager';
import { BalanceHeader, headHeight } from './balance-header';
import { dealTask } from './deal-task';
import styles from './my-coin-page.module.css';
import { EquipmentCell, ProductCell, priceOf } from './offer-cells';
import { showRules } from './rules';
import { SectionTitle } from './section-title';
import { EquipmentLogManager, logRowsInSight, TaskLogManager } from './seen-rows';
import { TaskCenterView, tasksToShow } from './task-center-view';
import { Withdrawals, withdrawalClosed } from './withdrawal';

/** When the tab is chosen more than this many milliseconds after a load, the page loads again. */
const walletFreshTime = 30_000;
/** The most milliseconds that `_loadWallet` waits for the closing of a withdrawal, which may bring coins back. */
const withdrawalTimeout = 1000;
/** Pixels of scrolling after which the strip behind the status bar turns white. */
const whiteFromOffset = 50;
/** Pixels of scrolling after which the page looks again for rows to report to the analytics. */
const logScrollStep = 15;
const offerHeight = 140;

const physics = new ClampingScrollPhysics();

/** The home page's third tab: the learner's coins, what earns more of them, and what they buy. */
export class MyCoinPage extends LifecycleState<{ homeTabNotifier: HomeTabNotifier }> {
  private readonly _inviteBanner = createRef<InviteBanner>();
  private readonly _bannerBox = createRef<HTMLDivElement>();
  private readonly _scrollController = this.own(new ScrollController());
  private readonly _wallet = this.own(
    new Loader(() => this._requestProductInfo(), this, [serviceChanges.coins, serviceChanges.days]),
  );
  private readonly _visitTimer = this.own(new Timer(800, () => this._logVisit()));
  private _loggedOffset = 0;
  private _isPushAllowed = false;
  /**
   * The service's last answer about invitations. It has a text and a link for the withdrawal page, which invites
   * learners with too few coins to bring friends.
   */
  private _invitation: RespOfCheckFirstInvitation | null = null;

  override initState() {
    super.initState();
    this.own(this.props.homeTabNotifier.subscribe(() => this._followHomeTab()));
    this.own(TaskManager.reportNotifier.subscribe(() => this._followTasks()));
    this.own(
      User.instance.learnerNotifier.subscribe(() => {
        this._loggedOffset = 0;
      }),
    );
    this._wallet.addListener(() => this._onWalletChange());
    this._scrollController.addListener(() => this._onScroll());
    void this._loadWallet();
    this.own(Timer.run(1000, () => this._sendTaskLog()));
  }

  /**
   * Loads the page's data. An unfinished withdrawal is closed first, if that is quick, so that the balance has its
   * coins again.
   */
  private async _loadWallet({ keepsData = false } = {}) {
    await within(withdrawalTimeout, Withdrawals.instance.settle());
    await this._wallet.load({ keepsData });
  }

  private async _requestProductInfo(): Promise<Reply<RespOfGetProductList>> {
    void this._inviteBanner.current?.refresh();
    const [answer] = await Promise.all([
      purse.updateFrom(service.GetProductList(), ({ userCoins }) => userCoins),
      this._readPermission(),
    ]);
    TaskManager.markReported(answerOf(answer)?.scholarshipTaskList ?? []);
    return answer;
  }

  private async _readPermission() {
    this._isPushAllowed = await NotificationPermission.isAllowed();
  }

  private readonly _refreshPage = () => void this._loadWallet({ keepsData: true });

  private _onWalletChange() {
    this.setState();
    const { data, failure } = this._wallet;
    if (!data || failure) return;
    EquipmentLogManager.rows = data.equipmentZone;
    TaskLogManager.rows = this._tasks;
    this._endPushTask(data);
  }

  private _endPushTask({ scholarshipTaskList }: RespOfGetProductList) {
    if (!this._isPushAllowed || !User.instance.isLoggedIn || TaskManager.openPushStarted) return;
    for (const task of scholarshipTaskList) {
      if (task.taskType !== ScholarshipTaskType.AcquirePush || task.taskStatus !== 0) continue;
      void TaskManager.reportPushAllowed(task.taskId);
    }
  }

  private _followTasks() {
    const { data } = this._wallet;
    if (data) TaskManager.markReported(data.scholarshipTaskList);
    this.setState();
  }

  private _followHomeTab() {
    const tab = this.props.homeTabNotifier.value;
    if (tab !== HomeTab.discovery) TaskManager.cancelDiscover();
    if (tab !== HomeTab.scholarship) return;
    if (clock.now() - this._wallet.lastLoadTime > walletFreshTime) this._refreshPage();
    this._visitTimer.start();
  }

  /** A learner who comes back to this page has done the task for which they left it, or has given it up. */
  override didPopNext() {
    if (!this.isInFront) return;
    TaskManager.cancelMoreVocPackage();
    TaskManager.cancelUpdateUserProfile();
    TaskManager.cancelExploreAboutVorel();
    super.didPopNext();
  }

  override onAppResume() {
    this._visitTimer.start();
  }

  /** The learner may have allowed notifications while this page was out of sight. */
  protected override async onResume() {
    await this._readPermission();
    const { data } = this._wallet;
    if (data) this._endPushTask(data);
    this.setState();
  }

  private _onScroll() {
    const { offset } = this._scrollController;
    if (Math.abs(offset - this._loggedOffset) < logScrollStep) return;
    this._loggedOffset = offset;
    this._sendTaskLog();
  }

  private _logVisit() {
    if (!this.isInFront) return;
    TaskLogManager.resetLogStatus();
    EquipmentLogManager.resetLogStatus();
    this._sendTaskLog();
  }

  private _sendTaskLog() {
    if (!this._wallet.data || !this._scrollController.hasClients) return;
    const bannerHeight = this._bannerBox.current?.offsetHeight ?? 0;
    logRowsInSight(this._scrollController.position, headHeight + this._topInset + bannerHeight);
  }

  private get _topInset(): number {
    return getNotchTopPadding() + 20;
  }

  private get _tasks(): ScholarshipTask[] {
    if (Setting.isAppStoreInReview) return [];
    return tasksToShow(this._wallet.data?.scholarshipTaskList ?? [], this._isPushAllowed);
  }

  private readonly _goToTask = (task: ScholarshipTask) =>
    void this.act(async () => {
      const learnersTask = (await User.instance.isLogin()) ? task : await this._signInFor(task);
      if (learnersTask) await dealTask(this, learnersTask, { withdraw: this._withdrawal, refresh: this._refreshPage });
    });

  /**
   * Has a guest sign in, and gives the same task from the list of the learner who has signed in. Undefined if nobody
   * has signed in, the page was left, or the task isn't shown to that learner.
   */
  private async _signInFor(task: ScholarshipTask): Promise<ScholarshipTask | undefined> {
    const params = { log_position: 'task_center' };
    if (!(await KivoRouter.jumpToLoginPage(this, 'scholarship', { params }))) return undefined;
    if (!this._wallet.data) await this._wallet.loadEnd;
    if (PageOrTab.hasLearnerLeft(this)) return undefined;
    const tasks = this._wallet.data?.scholarshipTaskList ?? [];
    const learnersTask =
      tasks.find(({ taskId }) => taskId === task.taskId) ??
      tasks.find(({ taskType, taskStatus }) => taskType === task.taskType && taskStatus === 0);
    return learnersTask && tasksToShow([learnersTask], this._isPushAllowed)[0];
  }

  private readonly _withdrawal = async () => {
    if (!(await KivoRouter.checkLogin(this, 'scholarship_change'))) return;
    const result = await KivoRouter.navigatorPushBySchema(this, '//coin_withdrawal', {
      params: {
        withdrawal_hint: this._invitation?.withdrawFirstInvitation ?? '提现失败',
        url: this._invitation?.banner?.schema,
      },
    });
    const isClosed = result === withdrawalClosed;
    if (isClosed) void this._tryShowInvitationDialog();
    if (isClosed || purse.coins !== this._wallet.data?.userCoins) this._refreshPage();
  };

  private async _tryShowInvitationDialog() {
    const preferences = await SpUtil.getInstance();
    if (FirstInvitationDialogData.isPending(preferences)) void showFirstInvitation(this, preferences);
  }

  private readonly _openRecords = async () => {
    await this._openSignedIn('//my_coin_detail');
    this._refreshPage();
  };

  private _openSignedIn(route: '//my_coin_detail' | '//my_redeem') {
    const loginInterceptModel = new LoginInterceptModel(true, 'scholarship_change');
    return KivoRouter.navigatorPushBySchema(this, route, { loginInterceptModel });
  }

  private _openProduct({ id, discountPrice, coinPrice }: Product) {
    if (!User.instance.isLoggedIn) {
      void KivoRouter.jumpToLoginPage(this, 'scholarship_library');
      return;
    }
    AppLogUtil.onEventV3('click_button', { button_type: 'exchange_product', product_id: String(id) });
    const params = { product_id: id, is_coin_enough: purse.canPay(discountPrice || coinPrice) };
    void KivoRouter.navigatorPushBySchema(this, '//coin_product_redeem', { params });
  }

  private _openEquipment(equipment: Equipment) {
    const params: Routes['//root_sell_page'] = {
      equipment_type: 1,
      equipment_is_free: equipment.isFree,
      equipment_is_exchanged: equipment.isPaid === 1,
      equipment_content: equipment.displayTitle,
      equipment_coins: String(priceOf(equipment)),
      equipment_desc: equipment.desc,
      log_enter_from: equipment.isFree ? 'look_over_button' : buttonLogNames[equipment.status],
    };
    void KivoRouter.openLink(this, equipment.schema, { params });
  }

  override build() {
    this.follow(purse);
    this.follow(windowMetrics);
    this.follow(User.instance.profileNotifier);
    this.follow(isGetCoinByPush);
    this.follow(isGetProfileCoin);
    const { data, failure } = this._wallet;
    if (data) return this._buildWallet(data);
    return (
      <div className={styles.empty}>
        {failure ? (
          <LoadingErrorDefault {...failure} retryCallback={() => void this._wallet.retry()} />
        ) : (
          <LoadingBar initialShow />
        )}
      </div>
    );
  }

  private _buildWallet({ equipmentZone, productList }: RespOfGetProductList) {
    const isInReview = Setting.isAppStoreInReview;
    return (
      <div className={styles.page}>
        <KivoSingleChildScrollView controller={this._scrollController} physics={physics}>
          <div style={{ paddingBottom: estimatedHomeTabBarHeight() }}>
            <BalanceHeader
              topInset={this._topInset}
              coins={User.instance.isLoggedIn ? (purse.coins ?? 0) : null}
              onLogin={() => void KivoRouter.jumpToLoginPage(this, 'scholarship_balance')}
              onWithdraw={this._withdrawal}
              onRecords={this._openRecords}
              onOrders={() => void this._openSignedIn('//my_redeem')}
              onHelp={isInReview ? undefined : () => showRules(this, 'earning')}
            />
            <div ref={this._bannerBox} hidden={isInReview}>
              <InviteBanner
                ref={this._inviteBanner}
                module="award"
                dataLoaded={(invitation) => {
                  this._invitation = invitation ?? this._invitation;
                }}
              />
            </div>
            <TaskCenterView tasks={this._tasks} onTap={this._goToTask} />
            {equipmentZone.length > 0 && (
              <SectionTitle title="装备兑换" onRules={isInReview ? undefined : () => showRules(this, 'equipment')} />
            )}
            {equipmentZone.map((equipment) => (
              <EquipmentCell
                key={`${equipment.equipmentType} ${equipment.displayTitle}`}
                equipment={equipment}
                onTap={() => this._openEquipment(equipment)}
              />
            ))}
            {productList.length > 0 && (
              <>
                <SectionTitle title="兑换礼品" onRules={isInReview ? undefined : () => showRules(this, 'gifts')} />
                <LazyList
                  itemCount={productList.length}
                  itemExtent={() => offerHeight}
                  itemBuilder={(index) => this._buildProduct(productList[index])}
                />
                <p className={styles.footer}>- 更多礼品，敬请期待 -</p>
              </>
            )}
          </div>
        </KivoSingleChildScrollView>
        <TopCover
          controller={this._scrollController}
          opacityAt={(offset) => Number(offset > whiteFromOffset)}
          builder={() => <div style={{ height: getNotchTopPadding() }} />}
        />
      </div>
    );
  }

  private _buildProduct(product: Product | undefined) {
    return product && <ProductCell key={product.id} product={product} onTap={() => this._openProduct(product)} />;
  }
}

/** The button that opens the page of a study aid, in the analytics' words. */
const buttonLogNames: Record<EquipmentStatus, string> = {
  [EquipmentStatus.EquipmentNotPay]: 'exchange_button',
  [EquipmentStatus.EquipmentUsing]: 'look_over_button',
  [EquipmentStatus.EquipmentExpired]: 'repay_button',
};
