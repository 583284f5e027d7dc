import type { ReactNode } from 'react';
import { VersionHelper } from '~/data/version-helper';
import { DialogInPageType } from '~/features/popups/dialog-in-page-type';
import { DialogManager } from '~/features/popups/dialog-manager';
import { learnRefreshNotifier } from '~/features/session/learn-refresh-notifier';
import { AppLogUtil } from '~/host/app-log';
import { LeaveScope } from '~/kit/pages/leave-scope';
import { LifecycleState } from '~/kit/pages/lifecycle-state';
import {
  HomeTab,
  HomeTabNotifier,
  HomeTabScope,
  homeTabSwitchNotifier,
  PageRefreshNotifier,
} from '~/kit/router/home-tabs';
import { KivoScaffold } from '~/kit/scaffold';
import { ScreenUtil } from '~/kit/screen-util';
import { TickerMode } from '~/toolkit/animation/ticker';
import { clock, Timer } from '~/toolkit/clock';
import type { Route } from '~/toolkit/navigation/route';
import { routeOf } from '~/toolkit/navigation/route-view';
import type { AppLifecycleState } from '~/toolkit/window';
import { HomeTabBar } from './home-tab-bar';
import styles from './home-tab-page.module.css';
import { homeTabs } from './home-tabs';

/** Within these milliseconds of a tab event, no other is logged, except for the opening of another tab. */
const repeatedLogTime = 500;
/**
 * Milliseconds from the opening of the page until it loads the code of the other tabs. This leaves time for today's
 * card and the code of a study session, which are needed first.
 */
const prepareDelay = 1500;
/** A shorter `prepareDelay` for a return to the page, when today's card is mostly loaded already. */
const prepareDelayAfterReturn = 700;

/** The page that the learner comes home to: four tabs, each built when it is first needed and kept from then on. */
export class HomeTabPage extends LifecycleState<{ tab: string }> {
  private readonly _tabNotifier = new HomeTabNotifier();
  private readonly _refreshNotifier = new PageRefreshNotifier();
  private readonly _pages = new Map<HomeTab, ReactNode>();
  private readonly _idleTimer = this.own(
    new Timer(prepareDelay, () => homeTabs.forEach((tab) => void tab.prepare?.())),
  );
  private _currentTab = HomeTab.learn;
  /** The tab that was built while a finger was on its button, and that isn't shown yet. */
  private _tabAhead: HomeTab | null = null;
  private _lastTabLogTime = 0;

  override initState() {
    super.initState();
    const route = routeOf(this) as Route;
    this.own(
      this._tabNotifier.subscribe(() => {
        route.name = `//main/${homeTabs[this._currentTab].name}`;
      }),
    );
    this.own(homeTabSwitchNotifier.subscribe(() => this._followTabSwitch()));
    void VersionHelper.isNewInstalledApp();
    void this._renewSignIn();
    this._setTab();
    this._logEnter(this._currentTab);
    this._idleTimer.start();
  }

  override didUpdateWidget(old: { tab: string }) {
    if (old.tab !== this.props.tab) this._setTab();
  }

  override dispose() {
    super.dispose();
    ScreenUtil.keepOn(false);
  }

  private async _renewSignIn() {
    const { LoginBusiness } = await import('~/features/account/login-business');
    await LoginBusiness.renewAccountSession(this);
  }

  private _setTab() {
    const tab = homeTabs.findIndex(({ name }) => name === this.props.tab);
    this._currentTab = Math.max(0, tab);
    this._tabNotifier.value = this._currentTab;
    this._tellPopupsOfTab();
  }

  private readonly _onTapDown = (tab: HomeTab) => {
    void homeTabs[tab].prepare?.();
    if (!homeTabs[tab].isBuiltAhead || this._pages.has(tab)) return;
    this.setState(() => {
      this._tabAhead = tab;
      this._addPage(tab);
    });
  };

  private readonly _onTap = (tab: HomeTab) => {
    if (tab !== this._currentTab) {
      this._showTab(tab);
      this._tellPopupsOfTab();
    } else if (tab === HomeTab.discovery) {
      this._refreshNotifier.value = clock.now();
    }
  };

  private _showTab(tab: HomeTab) {
    this._logStay(this._currentTab);
    this._logEnter(tab, { forceLogEvent: true });
    this.setState(() => {
      this._currentTab = tab;
    });
    this._tabNotifier.value = tab;
  }

  private _followTabSwitch() {
    const { targetTabIndex: target, shouldRefreshTargetTab } = homeTabSwitchNotifier.value ?? {};
    if (target !== undefined && target in homeTabs && target !== this._currentTab) this._showTab(target);
    this._tellPopupsOfTab({ needTryShowDialog: !shouldRefreshTargetTab });
    if (shouldRefreshTargetTab && target === HomeTab.learn) learnRefreshNotifier.notifyListeners();
  }

  /**
   * Tells the pop-ups which tab is in sight, since they open only over this page. One that is due opens now, unless
   * `needTryShowDialog` is false, as after another page has closed.
   */
  private _tellPopupsOfTab({ needTryShowDialog = true } = {}) {
    const pageType = this.isInSight ? homeTabs[this._currentTab].pageType : DialogInPageType.unknownPage;
    DialogManager.instance.setCurrentPageType(pageType, { needTryShowDialog });
  }

  override didPush() {
    this._logEnter(this._currentTab);
  }

  override didPopNext() {
    if (!this.isInFront) return;
    this._idleTimer.start(prepareDelayAfterReturn);
    this._logEnter(this._currentTab);
    this._tellPopupsOfTab({ needTryShowDialog: false });
  }

  override didPushNext() {
    this._idleTimer.cancel();
    this._logStay(this._currentTab);
    this._tellPopupsOfTab({ needTryShowDialog: false });
  }

  override didPop() {
    this.didPushNext();
  }

  override didChangeAppLifecycleState(state: AppLifecycleState) {
    if (!this.isInFront || !['paused', 'resumed'].includes(state)) return;
    if (state === 'paused') this._logStay(this._currentTab);
    else this._logEnter(this._currentTab);
    this._tellPopupsOfTab();
  }

  private _logEnter(tab: HomeTab, { forceLogEvent = false } = {}) {
    const now = clock.now();
    const isRepeat = this._lastTabLogTime > 0 && now - this._lastTabLogTime <= repeatedLogTime;
    this._lastTabLogTime = now;
    if (isRepeat && !forceLogEvent) return;
    AppLogUtil.onEventV3('enter_tab', { tab_name: homeTabs[tab].eventName });
  }

  private _logStay(tab: HomeTab) {
    const now = clock.now();
    const stayTime = now - this._lastTabLogTime;
    const hasStayed = this._lastTabLogTime > 0 && stayTime > repeatedLogTime;
    this._lastTabLogTime = now;
    if (hasStayed) AppLogUtil.onEventV3('stay_tab', { tab_name: homeTabs[tab].eventName, stay_time: stayTime });
  }

  private _addPage(tab: HomeTab) {
    if (this._pages.has(tab)) return;
    const [homeTabNotifier, pageRefreshNotifier] = [this._tabNotifier, this._refreshNotifier];
    this._pages.set(
      tab,
      <HomeTabScope tab={tab} homeTabNotifier={homeTabNotifier}>
        {homeTabs[tab].build({ homeTabNotifier, pageRefreshNotifier })}
      </HomeTabScope>,
    );
  }

  private _styleOf(tab: HomeTab) {
    if (tab === this._currentTab) return styles.tab;
    return tab === this._tabAhead ? styles.tabAhead : styles.hiddenTab;
  }

  override build() {
    this._addPage(this._currentTab);
    if (this._tabAhead === this._currentTab) this._tabAhead = null;
    const body = (
      <>
        {[...this._pages].map(([tab, page]) => (
          <div key={tab} className={this._styleOf(tab)}>
            <TickerMode enabled={tab === this._currentTab}>{page}</TickerMode>
          </div>
        ))}
        <HomeTabBar selected={this._currentTab} onTapDown={this._onTapDown} onTap={this._onTap} />
      </>
    );
    return (
      <LeaveScope>
        <KivoScaffold resizeToAvoidBottomInset={false} body={body} />
      </LeaveScope>
    );
  }
}
