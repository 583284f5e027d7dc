import type { RespOfGetUserMeta } from '~/data/messages';
import { Preference } from '~/data/preference';
import { service } from '~/data/service';
import { SpKeys } from '~/data/sp-keys';
import { copyPronunciationPrefer } from '~/data/study-flags';
import { User, UserLoginType } from '~/data/user';
import { AppLogUtil } from '~/host/app-log';
import { CommonPlugin } from '~/host/common';
import { Connectivity, type ConnectivityResult } from '~/host/connectivity';
import { deployment } from '~/host/deployment';
import { androidDevice } from '~/host/device';
import { KivoCustomAppBar } from '~/kit/app-bar';
import { ask } from '~/kit/dialogs/ask';
import { LoadingBar } from '~/kit/loading/loading-bar';
import { LoadingError } from '~/kit/loading/loading-error';
import { MineCellText, MineCellWidget } from '~/kit/mine-cell';
import { LifecycleState } from '~/kit/pages/lifecycle-state';
import { type LoadFailure, load } from '~/kit/pages/load';
import { KivoRouter } from '~/kit/router/kivo-router';
import { KivoScaffold } from '~/kit/scaffold';
import { ShareDialog } from '~/kit/share/share-dialog';
import { S } from '~/kit/texts';
import { ToastUtil } from '~/kit/toasts/toast-util';
import { clock } from '~/toolkit/clock';
import { DateUtils } from '~/toolkit/date-utils';
import { KivoGestureDetector } from '~/toolkit/gestures/gesture-detector';
import { routeOf } from '~/toolkit/navigation/route-view';
import { targetPlatform } from '~/toolkit/platform';
import { BouncingScrollPhysics } from '~/toolkit/scrolling/physics';
import { KivoSingleChildScrollView } from '~/toolkit/scrolling/scroll-view';
import { LoginBusiness } from '../account/login-business';
import { LearnSetting } from '../session/learn-setting';
import { StudySettingRows } from '../study/settings/study-setting-rows';
import { isOpenLockScreen, readLockScreenPermission } from './lock-screen-setting';
import styles from './mine-settings-page.module.css';
import { SettingRemind } from './setting-remind';

/** Whether a red dot marks the row for words on the lock screen: until that row is tapped, or this page is closed. */
const isFirstEnterSettings = new Preference(SpKeys.isFirstEnterSettings, true);

const physics = new BouncingScrollPhysics();

declare module '~/kit/router/routes' {
  interface Routes {
    '//setting': NoParams;
  }
}

/** The settings: how the learner wants to study and to be reminded. Here learners also sign out. */
export class MineSettingsPage extends LifecycleState {
  private _userMeta: RespOfGetUserMeta | null = null;
  private _loadFailure: LoadFailure | null = null;
  /** Whether the phone allows words on its lock screen. Null if it can't show any, or hasn't answered yet. */
  private _isLockScreenGranted: boolean | null = null;
  /** Whether the learner is signing out. Then the page doesn't load anew for a guest: it is about to close. */
  private _isSigningOut = false;

  override initState() {
    super.initState();
    this.own(User.instance.learnerNotifier.subscribe(() => this._isSigningOut || this._loadAnew()));
    this.own(Connectivity.listen((network) => this._followNetwork(network)));
    this._initSetting();
  }

  override dispose() {
    super.dispose();
    isFirstEnterSettings.value = false;
  }

  override onAppResume() {
    if (this.isInFront) this._initSetting();
  }

  private _followNetwork(network: ConnectivityResult) {
    if (network !== 'none' && this._loadFailure && this.isInSight) this._initSetting();
  }

  private _initSetting() {
    void this._loadUserMeta();
    if (targetPlatform() !== 'android') return;
    void this._readLockScreenPermission();
    void copyPronunciationPrefer('initState');
  }

  /** Loads the learner's settings. Those on show stay until newer ones have come. */
  private async _loadUserMeta() {
    const isSameLearner = User.instance.watchLearner();
    const { data, failure } = await load(LearnSetting.load());
    if (!isSameLearner()) return;
    this.setState(() => {
      this._userMeta = data ?? this._userMeta;
      this._loadFailure = failure;
    });
  }

  private readonly _loadAnew = () => {
    this.setState(() => {
      this._userMeta = null;
      this._loadFailure = null;
    });
    this._initSetting();
  };

  private async _readLockScreenPermission() {
    const device = await androidDevice().catch(() => null);
    if (!device || device.manufacturer === deployment.manufacturerWithoutLockScreen) return;
    const { isGranted } = await readLockScreenPermission();
    this.setState(() => {
      this._isLockScreenGranted = isGranted;
    });
  }

  private readonly _tapOnLockScreen = async () => {
    isFirstEnterSettings.value = false;
    await KivoRouter.navigatorPushBySchema(this, '//lock_screen_setting');
    this._initSetting();
  };

  private readonly _tapOnClearCache = async () => {
    if (await CommonPlugin.clearCache()) ToastUtil.showShortSuccessToast('清除成功');
    else ToastUtil.showShortToast(S.tryLater);
  };

  private readonly _tapOnInvitationShare = () =>
    void this.act(async () => {
      const today = clock.date();
      const request = service.monthClockInRecord({
        startDate: DateUtils.apiDayFormat(DateUtils.firstDayOfMonth(today)),
        endDate: DateUtils.apiDayFormat(DateUtils.lastDayOfMonth(today)),
      });
      const { data, failure } = await ToastUtil.showLoadingWhile(this, load(request));
      if (!data?.share) {
        ToastUtil.showShortToast(failure?.message ?? S.tryLater);
        return;
      }
      const { title, description, thumbUrl, pageUrl } = data.share;
      const logParams = { content_type: 'mine_settings', enter_from: 'mine_settings' };
      await ShareDialog.showDialog(this, { title, description, thumbUrl, pageUrl, logParams });
    });

  private readonly _logOut = () =>
    void this.act(async () => {
      if (!(await ask(this, { title: '确认退出登录吗？', positive: '离开' }))) return;
      const platform = User.instance.loginType === UserLoginType.wechat ? 'weixin' : 'mobile';
      this._isSigningOut = true;
      const outcome = await ToastUtil.showLoadingWhile(this, LoginBusiness.logout());
      this._isSigningOut = false;
      // There is no outcome if another learner has signed in meanwhile, or if nobody is signed in any more.
      if (!outcome) return this._loadAnew();
      if (!outcome.success) {
        ToastUtil.showShortToast(outcome.error?.message || S.tryLater);
        return;
      }
      AppLogUtil.onEventV3('auth_logout', { platform });
      ToastUtil.showShortToast('退出成功');
      routeOf(this)?.close();
    });

  override build() {
    return (
      <KivoScaffold
        appBar={<KivoCustomAppBar titleText="设置" />}
        body={
          <>
            {this._buildBody()}
            {(this._userMeta || this._loadFailure) && User.instance.isLoggedIn && (
              <KivoGestureDetector className={styles.logout} onTap={this._logOut}>
                退出登录
              </KivoGestureDetector>
            )}
          </>
        }
      />
    );
  }

  private _buildBody() {
    if (this._userMeta) return this._buildList(this._userMeta);
    if (!this._loadFailure) return <LoadingBar initialShow />;
    return (
      <LoadingError
        errorType={this._loadFailure.errorType}
        darkMode={false}
        positiveCallback={this._loadAnew}
        negativeCallback={() => routeOf(this)?.close()}
      />
    );
  }

  private _buildList(userMeta: RespOfGetUserMeta) {
    return (
      <KivoSingleChildScrollView physics={physics}>
        <div className={styles.rows}>
          <SettingRemind meta={userMeta} />
          <StudySettingRows />
          {this._isLockScreenGranted !== null && (
            <MineCellWidget
              title="锁屏背单词"
              showRedPoint={this.follow(isFirstEnterSettings)}
              contentWidget={
                <MineCellText>
                  {this.follow(isOpenLockScreen) && this._isLockScreenGranted ? '已开启' : '未开启'}
                </MineCellText>
              }
              onTap={this._tapOnLockScreen}
            />
          )}
          <div className={styles.line} />
          <MineCellWidget title="清除缓存" onTap={this._tapOnClearCache} />
          <MineCellWidget title="把知岚推荐给朋友" onTap={this._tapOnInvitationShare} />
        </div>
      </KivoSingleChildScrollView>
    );
  }
}
