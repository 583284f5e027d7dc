import type { RespOfGetTeamRank } from '~/data/messages';
import { answerOf } from '~/data/reply';
import { service } from '~/data/service';
import { Alog } from '~/host/alog';
import { AppLogUtil } from '~/host/app-log';
import { KivoAppBarBackButton } from '~/kit/app-bar';
import { copyText } from '~/kit/copy-text';
import { KivoCornflowerButton } from '~/kit/cornflower-button';
import { ask } from '~/kit/dialogs/ask';
import { FadingText } from '~/kit/display/fading-text';
import { LoadingErrorDefault } from '~/kit/loading/loading-error-default';
import { LoadingErrorType } from '~/kit/loading/loading-error-type';
import { Picture } from '~/kit/picture';
import { RoundPicture } from '~/kit/round-picture';
import { HomeTab } from '~/kit/router/home-tabs';
import { KivoRouter } from '~/kit/router/kivo-router';
import type { PageBundle } from '~/kit/router/routes';
import { KivoScaffold } from '~/kit/scaffold';
import { ShareType, ShareUtil } from '~/kit/share/share-util';
import { StatusIcons } from '~/kit/status-icons';
import { KivoTabBar } from '~/kit/tab-bar';
import { ToastUtil } from '~/kit/toasts/toast-util';
import { clock, Timer } from '~/toolkit/clock';
import { KivoGestureDetector } from '~/toolkit/gestures/gesture-detector';
import { WillPopScope } from '~/toolkit/navigation/will-pop-scope';
import { useReading } from '~/toolkit/notifier';
import { PageController } from '~/toolkit/scrolling/page-controller';
import { KivoSpecialPageView } from '~/toolkit/scrolling/page-view';
import { joinTeam } from '../invites/join-team';
import { DialogInPageType } from '../popups/dialog-in-page-type';
import { DialogManager } from '../popups/dialog-manager';
import { MessageManager } from '../push/message-manager';
import styles from './my-team-page.module.css';
import { MyTeamRankPage } from './my-team-rank-page';
import { isNewMember, lastVisit } from './new-members';
import { RankListCell } from './rank-list-cell';
import { TeamPageState } from './team-page-state';

const tag = 'test-test';
/** Milliseconds after which a visit is stored. A learner who comes back sooner still sees which members are new. */
const visitDelay = 2000;
const joinedEntries = ['study', 'popup', 'join_group'];
const tabLogNames = ['billboard_daily', 'billboard_history'];

declare module '~/kit/router/routes' {
  interface Routes {
    '//my_team': { team_id?: bigint; log_enter_from?: string };
  }
}

/** A team's page: who has clocked in today, how that multiplies coins, and who leads. Outsiders can join here. */
export class MyTeamPage extends TeamPageState<{ bundle: PageBundle<'//my_team'> }, RespOfGetTeamRank> {
  private readonly _tabController = this.own(new PageController());
  private _currentTab = 0;
  /** When a team's page was last looked at on this phone before this visit, in milliseconds; -1 if never. */
  private _lastVisitTime = -1;
  /** Whether the next answer is the first since the learner came to this page or joined the team. */
  private _isArriving = true;

  override initState() {
    super.initState();
    this.own(this._tabController.subscribe(() => this._logTabChange()));
    const entry = this.props.bundle.getString('log_enter_from', 'study');
    AppLogUtil.onEventV3('enter_page', {
      content: 'my_group_billboard',
      group_type: joinedEntries.includes(entry) ? 'joined' : 'unjoined',
      enter_from: entry,
    });
  }

  override didPush() {
    Alog.info(tag, 'myTeamPage didPush');
    DialogManager.instance.setCurrentPageType(DialogInPageType.myTeamPage);
  }

  override didPushNext() {
    DialogManager.instance.setCurrentPageType(DialogInPageType.unknownPage);
  }

  override didPop() {
    Alog.info(tag, 'myTeamPage didPop');
    DialogManager.instance.setCurrentPageType(DialogInPageType.unknownPage);
  }

  protected override reload() {
    this._isArriving = true;
    super.reload();
  }

  /** Loads the team of the page's `team_id`. Without an id, loads the learner's own team. */
  protected override async request() {
    const teamId = this.props.bundle.getBigInt('team_id');
    const reply = await service.GetTeamRank({ teamId: teamId > 0n ? teamId : 0n });
    if (!answerOf(reply)) return reply;
    if (this._isArriving) {
      this._isArriving = false;
      this._lastVisitTime = await lastVisit.read();
      Timer.run(visitDelay, () => void lastVisit.save(clock.now()));
    }
    void MessageManager.instance.dismissRedDot();
    return reply;
  }

  private _logTabChange() {
    const { page } = this._tabController;
    if (page === this._currentTab || !Number.isInteger(page)) return;
    this._currentTab = page;
    AppLogUtil.onEventV3('enter_sub_tab', { tab_name: tabLogNames[page] });
  }

  /** Goes back from the learner's own team: not to the page below, but to today's study on the home page. */
  private readonly _backHome = () => {
    KivoRouter.navigatorBackToHome(this, { targetTabIndex: HomeTab.learn, shouldRefreshTargetTab: true });
    return false;
  };

  private readonly _openInfo = () => {
    void KivoRouter.navigatorPushBySchema(this, '//my_team_info');
    AppLogUtil.onEventV3('enter_page', { content: 'group_info' });
  };

  private _invite(text: string, button: string) {
    return this.act(async () => {
      AppLogUtil.onEventV3('click_button', { button_type: button, content: 'my_group_billboard' });
      if (!(await copyText(text, ''))) return;
      if (!(await ask(this, { title: '口令已复制，快分享给好友吧', positive: '分享到微信' }))) return;
      const logParams = { content_type: 'my_group_billboard' };
      void ShareUtil.doShare({ shareType: ShareType.WX_FRIEND, title: text, logParams });
    });
  }

  private _join(teamId: bigint) {
    return this.act(async () => {
      if (await joinTeam(this, teamId)) {
        ToastUtil.showShortToast('成功加入该队伍');
        this._isArriving = true;
      }
      AppLogUtil.onEventV3('click_button', { button_type: 'join_group', position: 'unjoin_group_billboard' });
    });
  }

  protected override buildContent(data: RespOfGetTeamRank) {
    const isAlone = data.inTeam && (data.teamInfo?.memberNumber ?? 0) <= 1;
    return (
      <KivoScaffold
        resizeToAvoidBottomInset={false}
        body={
          <div className={styles.page}>
            <StatusIcons color="light" />
            {data.inTeam && <WillPopScope onWillPop={this._backHome}>{null}</WillPopScope>}
            {this._buildTeamInfoCard(data)}
            {isAlone ? this._buildEmptyPlaceHolder(data) : this._buildTabPage(data)}
            {this._buildTeamProgressInfoCard(data)}
            {this._buildFoot(data)}
          </div>
        }
      />
    );
  }

  private _buildTeamInfoCard({ teamInfo, inTeam }: RespOfGetTeamRank) {
    const { teamName = '', teamAvatarUrl, memberNumber = 0, shortTeamId = 0 } = teamInfo ?? {};
    return (
      <header className={styles.head}>
        <Picture name="bg_medal" width={168} height={150} className={styles.medal} />
        <div className={styles.back}>
          <KivoAppBarBackButton.white onLeadingTab={inTeam ? this._backHome : undefined} />
        </div>
        {inTeam && (
          <KivoGestureDetector className={styles.more} aria-label="队伍信息" onTap={this._openInfo}>
            <Picture name="more_info" width={28} height={28} />
          </KivoGestureDetector>
        )}
        <div className={styles.team}>
          <RoundPicture url={teamAvatarUrl} size={58} />
          <div className={styles.facts}>
            <h1>
              <FadingText>{teamName}</FadingText>
              <span>（{memberNumber}人）</span>
            </h1>
            {shortTeamId > 0 && (
              <div className={styles.number}>
                队伍ID：{shortTeamId}
                <KivoGestureDetector className={styles.copy} onTap={() => copyText(String(shortTeamId))}>
                  复制
                </KivoGestureDetector>
              </div>
            )}
          </div>
        </div>
      </header>
    );
  }

  private _buildTeamProgressInfoCard(data: RespOfGetTeamRank) {
    const { clockInNumber, coinsRate, maxMemberNumber, inTeam } = data;
    const memberNumber = data.teamInfo?.memberNumber ?? 0;
    if (clockInNumber === memberNumber) {
      return (
        <section className={styles.progress}>
          <Picture name="bg_all_punched" width="100%" height="100%" fit="cover" className={styles.festive} />
          <p className={styles.cheer}>
            非常棒！今日奖学金翻 <em>{coinsRate}</em> 倍
          </p>
        </section>
      );
    }
    const canInvite = inTeam && memberNumber > 1 && memberNumber < maxMemberNumber;
    return (
      <section className={styles.progress}>
        <div className={styles.today}>
          <p>
            今日<b>{clockInNumber}</b>人打卡 奖学金 <em>×{coinsRate}</em> 倍
          </p>
          {canInvite && (
            <KivoGestureDetector
              className={styles.invite}
              onTap={() => this._invite(data.shareShortTeamTips, 'invite_now')}
            >
              立即邀请
            </KivoGestureDetector>
          )}
        </div>
        <div className={styles.track}>
          <div style={{ width: `${Math.min(1, clockInNumber / Math.max(1, memberNumber)) * 100}%` }} />
        </div>
      </section>
    );
  }

  private _buildTabPage({ dailyRankList, totalRankList, inTeam, studyStatus }: RespOfGetTeamRank) {
    const commonProps = { isInTeam: inTeam, lastVisitTime: this._lastVisitTime, myPlanStatus: studyStatus };
    return (
      <div className={styles.tabs}>
        <KivoTabBar titles={['今日排行', '累计排行']} pages={this._tabController} />
        <div className={styles.ranks}>
          <KivoSpecialPageView
            controller={this._tabController}
            itemCount={2}
            keepAlive
            itemBuilder={(index) =>
              index === 0 ? (
                <MyTeamRankPage {...commonProps} dailyRankList={dailyRankList} />
              ) : (
                <MyTeamRankPage {...commonProps} totalRankList={totalRankList} />
              )
            }
          />
        </div>
      </div>
    );
  }

  private _buildEmptyPlaceHolder({ teamInfo, shareShortTeamTips }: RespOfGetTeamRank) {
    if (!teamInfo?.shortTeamId) {
      return (
        <div className={styles.alone}>
          <LoadingErrorDefault
            errorType={LoadingErrorType.NO_SERVER}
            showImage={false}
            errorTitle="获取队伍ID异常，请重试"
            retryCallback={() => this.retry()}
          />
        </div>
      );
    }
    return (
      <div className={styles.alone}>
        <h2>队伍ID：{teamInfo.shortTeamId} </h2>
        <p>复制ID，邀请好友，让奖学金翻倍吧～</p>
        <KivoCornflowerButton
          text="立即复制，邀请好友"
          width={176}
          height={44}
          onPressed={() => this._invite(shareShortTeamTips, 'copy_now')}
        />
      </div>
    );
  }

  private _buildFoot(data: RespOfGetTeamRank) {
    const { teamInfo, maxMemberNumber, inTeam } = data;
    if (inTeam) {
      return (
        <footer className={styles.foot}>
          <OwnRow data={data} tabs={this._tabController} lastVisitTime={this._lastVisitTime} />
        </footer>
      );
    }
    const isFull = (teamInfo?.memberNumber ?? 0) >= maxMemberNumber;
    return (
      <footer className={styles.joinFoot}>
        <KivoCornflowerButton
          text={isFull ? '队伍已满员' : '加入队伍'}
          isEnabled={!isFull}
          onPressed={() => this._join(teamInfo?.teamId ?? 0n)}
        />
      </footer>
    );
  }
}

/** The learner's own row, with the numbers of the chosen tab. */
function OwnRow(props: { data: RespOfGetTeamRank; tabs: PageController; lastVisitTime: number }) {
  const { data, tabs, lastVisitTime } = props;
  const isToday = useReading(tabs, () => Math.round(tabs.page) === 0);
  const { myDailyRank, myTotalRank, studyStatus } = data;
  return (
    <RankListCell
      teamDailyRankItem={isToday ? myDailyRank : undefined}
      teamTotalRankItem={myTotalRank}
      isInTeam
      isBottomMyRankItem
      isNewMember={isNewMember(myDailyRank?.member, lastVisitTime)}
      myPlanStatus={studyStatus}
    />
  );
}
