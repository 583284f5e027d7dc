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

/** Milliseconds within which two of the analytics' tab events count as one. */
const eventPause = 500;
/**
 * Milliseconds on the page after which the other tabs are prepared. Today's card and the code of a study come first.
 */
const restTime = 1500;
/** The same after a return to the page, when those two are there already. */
const restTimeAfterReturn = 700;

/** The page that the learner comes home to: four tabs, each built when it is first shown and kept from then on. */
export class HomeTabPage extends LifecycleState<{ tab: string }> {
  private readonly _tabNotifier = new HomeTabNotifier();
  private readonly _refreshNotifier = new PageRefreshNotifier();
  private readonly _pages = new Map<HomeTab, ReactNode>();
  private readonly _rest = this.own(new Timer(restTime, () => homeTabs.forEach((tab) => void tab.prepare?.())));
  private _current = HomeTab.learn;
  /** Built while a finger was on its button, and not shown yet. */
  private _ahead: HomeTab | null = null;
  private _lastEventTime = 0;

  override initState() {
    super.initState();
    const route = routeOf(this) as Route;
    this.own(
      this._tabNotifier.subscribe(() => {
        route.name = `//main/${homeTabs[this._current].name}`;
      }),
    );
    this.own(homeTabSwitchNotifier.subscribe(() => this._followSwitch()));
    void VersionHelper.isNewInstalledApp();
    void this._renewSignIn();
    this._setTab();
    this._logEnter(this._current);
    this._rest.start();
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
    this._current = Math.max(0, tab);
    this._tabNotifier.value = this._current;
    this._tellPopups();
  }

  private readonly _onTapDown = (tab: HomeTab) => {
    void homeTabs[tab].prepare?.();
    if (!homeTabs[tab].isBuiltAhead || this._pages.has(tab)) return;
    this.setState(() => {
      this._ahead = tab;
      this._addPage(tab);
    });
  };

  private readonly _onTap = (tab: HomeTab) => {
    if (tab !== this._current) {
      this._show(tab);
      this._tellPopups();
    } else if (tab === HomeTab.discovery) {
      this._refreshNotifier.value = clock.now();
    }
  };

  private _show(tab: HomeTab) {
    this._logStay(this._current);
    this._logEnter(tab, { forceLogEvent: true });
    this.setState(() => {
      this._current = tab;
    });
    this._tabNotifier.value = tab;
  }

  private _followSwitch() {
    const { targetTabIndex: target, shouldRefreshTargetTab } = homeTabSwitchNotifier.value ?? {};
    if (target !== undefined && target in homeTabs && target !== this._current) this._show(target);
    this._tellPopups({ needTryShowDialog: !shouldRefreshTargetTab });
    if (shouldRefreshTargetTab && target === HomeTab.learn) learnRefreshNotifier.notifyListeners();
  }

  /**
   * Tells the pop-ups which tab is in sight. They come up over this page alone, and not as soon as something else has
   * closed.
   */
  private _tellPopups({ needTryShowDialog = true } = {}) {
    const pageType = this.isInSight ? homeTabs[this._current].pageType : DialogInPageType.unknownPage;
    DialogManager.instance.setCurrentPageType(pageType, { needTryShowDialog });
  }

  override didPush() {
    this._logEnter(this._current);
  }

  override didPopNext() {
    if (!this.isInFront) return;
    this._rest.start(restTimeAfterReturn);
    this._logEnter(this._current);
    this._tellPopups({ needTryShowDialog: false });
  }

  override didPushNext() {
    this._rest.cancel();
    this._logStay(this._current);
    this._tellPopups({ needTryShowDialog: false });
  }

  override didPop() {
    this.didPushNext();
  }

  override didChangeAppLifecycleState(state: AppLifecycleState) {
    if (!this.isInFront || !['paused', 'resumed'].includes(state)) return;
    if (state === 'paused') this._logStay(this._current);
    else this._logEnter(this._current);
    this._tellPopups();
  }

  private _logEnter(tab: HomeTab, { forceLogEvent = false } = {}) {
    const now = clock.now();
    const isRepeat = this._lastEventTime > 0 && now - this._lastEventTime <= eventPause;
    this._lastEventTime = now;
    if (isRepeat && !forceLogEvent) return;
    AppLogUtil.onEventV3('enter_tab', { tab_name: homeTabs[tab].eventName });
  }

  private _logStay(tab: HomeTab) {
    const now = clock.now();
    const stay = now - this._lastEventTime;
    const isStay = this._lastEventTime > 0 && stay > eventPause;
    this._lastEventTime = now;
    if (isStay) AppLogUtil.onEventV3('stay_tab', { tab_name: homeTabs[tab].eventName, stay_time: stay });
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
    if (tab === this._current) return styles.tab;
    return tab === this._ahead ? styles.tabAhead : styles.hiddenTab;
  }

  override build() {
    this._addPage(this._current);
    if (this._ahead === this._current) this._ahead = null;
    const body = (
      <>
        {[...this._pages].map(([tab, page]) => (
          <div key={tab} className={this._styleOf(tab)}>
            <TickerMode enabled={tab === this._current}>{page}</TickerMode>
          </div>
        ))}
        <HomeTabBar selected={this._current} onTapDown={this._onTapDown} onTap={this._onTap} />
      </>
    );
    return (
      <LeaveScope>
        <KivoScaffold resizeToAvoidBottomInset={false} body={body} />
      </LeaveScope>
    );
  }
}
