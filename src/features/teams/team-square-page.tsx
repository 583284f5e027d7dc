import type { TeamInfo } from '~/data/messages';
import { answerOf, type Reply } from '~/data/reply';
import { service } from '~/data/service';
import { serviceChanges } from '~/data/service-changes';
import { AppLogUtil } from '~/host/app-log';
import { KivoAppBarBackButton, KivoCustomAppBar } from '~/kit/app-bar';
import { KivoCornflowerButton } from '~/kit/cornflower-button';
import { LoadingBar } from '~/kit/loading/loading-bar';
import { LoadingError } from '~/kit/loading/loading-error';
import { LifecycleState } from '~/kit/pages/lifecycle-state';
import { Loader, load } from '~/kit/pages/load';
import { Picture } from '~/kit/picture';
import { RoundPicture } from '~/kit/round-picture';
import { KivoRouter } from '~/kit/router/kivo-router';
import type { Routes } from '~/kit/router/routes';
import { KivoScaffold } from '~/kit/scaffold';
import { StatusIcons } from '~/kit/status-icons';
import { goToScholarshipRules } from '~/kit/study-web-pages';
import { ToastUtil } from '~/kit/toasts/toast-util';
import { delay } from '~/toolkit/clock';
import { KivoGestureDetector } from '~/toolkit/gestures/gesture-detector';
import { routeOf } from '~/toolkit/navigation/route-view';
import { getNotchTopPadding } from '~/toolkit/notch';
import { KivoSingleChildScrollView } from '~/toolkit/scrolling/scroll-view';
import { windowMetrics } from '~/toolkit/window';
import { joinTeam } from '../invites/join-team';
import { CreateTeamPage } from './create-team-page';
import { SearchDialog } from './search-dialog';
import styles from './team-square-page.module.css';

declare module '~/kit/router/routes' {
  interface Routes {
    '//team_square': NoParams;
  }
}

/** Treats an answer without teams as no answer. */
const requireTeams = async (request: Promise<Reply<{ recommendTeams: TeamInfo[] }>>) => {
  const reply = await request;
  return answerOf(reply)?.recommendTeams.length ? reply : null;
};

/** Where a learner finds a team: among the recommended ones, by its number, or by founding one. */
export class TeamSquarePage extends LifecycleState {
  private readonly _squareLoader = this.own(new Loader(() => requireTeams(service.GetTeamSquare()), this));
  private _isChangingTeams = false;
  /** A random picture for the team that the learner may found, loaded in advance. */
  private readonly _randomAvatar = service.GetRandomTeamAvatar().then(answerOf);

  override initState() {
    super.initState();
    AppLogUtil.onEventV3('enter_page', { content: 'group_squre' });
    this.own(serviceChanges.teams.subscribe(() => void this._giveWayToOwnTeam()));
    void this._squareLoader.load();
  }

  /**
   * Closes the team square once the learner has a team. If no page lies over the square, the team's page takes its
   * place, since the learner may have left `CreateTeamPage` before that could open the team.
   */
  private async _giveWayToOwnTeam() {
    if (!answerOf(await service.GetTeamDetail())?.teamInfo) return;
    const route = routeOf(this);
    if (route?.isCurrent) this._openTeam({ log_enter_from: 'join_group' }, true);
    else route?.close();
  }

  override didMount() {
    KivoRouter.prepare('//my_team');
  }

  private get _teams(): TeamInfo[] {
    return this._squareLoader.data?.recommendTeams ?? [];
  }

  /** Shows other recommended teams. If none come, the present ones stay. */
  private readonly _changeTeam = async () => {
    if (this._isChangingTeams) return;
    AppLogUtil.onEventV3('click_button', { button_type: 'exchange_recommend_group' });
    this._setChanging(true);
    const teamIds = this._teams.map(({ teamId }) => teamId);
    const { data } = await load(requireTeams(service.SwitchRecommendTeam({ teamIds })));
    this._setChanging(false);
    if (data) this._squareLoader.takeData(data);
  };

  private _setChanging(isChanging: boolean) {
    this.setState(() => {
      this._isChangingTeams = isChanging;
    });
  }

  private _openTeam(params: Routes['//my_team'], replacesSquare = false) {
    const navigatorType = replacesSquare ? 'pushReplacement' : 'push';
    void KivoRouter.navigatorPushBySchema(this, '//my_team', { navigatorType, params });
  }

  private _join(teamId: bigint) {
    return this.act(async () => {
      if (!(await joinTeam(this, teamId))) return;
      this._openTeam({ team_id: teamId, log_enter_from: 'join_group' }, true);
      AppLogUtil.onEventV3('click_button', { button_type: 'join_group', position: 'group_recommend' });
      ToastUtil.showShortToast('加入成功');
    });
  }

  private readonly _searchTeam = () =>
    this.act(async () => {
      AppLogUtil.onEventV3('click_button', { button_type: 'search_group' });
      const teamId = await SearchDialog.show(this);
      if (!teamId) return;
      // Lets the keyboard close first.
      await delay(100);
      this._openTeam({ team_id: teamId, log_enter_from: 'search_group' });
    });

  private readonly _createTeam = () =>
    this.act(async () => {
      const page = <CreateTeamPage randomAvatar={this._randomAvatar} />;
      const isCreated = await KivoRouter.navigatorPushByWidget(this, page);
      // Closes the team square, over which the team's page lies by now.
      if (isCreated === true) this._exit();
    });

  private readonly _exit = () => routeOf(this)?.close();

  override build() {
    this.follow(windowMetrics);
    this.follow(this._squareLoader);
    const appBar = !this._teams.length && <KivoCustomAppBar />;
    return <KivoScaffold resizeToAvoidBottomInset={false} appBar={appBar} body={this._buildView()} />;
  }

  private _buildView() {
    if (this._teams.length) {
      return (
        <div className={styles.page}>
          <StatusIcons color="light" />
          {this._buildHeader()}
          <KivoSingleChildScrollView className={styles.list ?? ''}>
            {this._teams.map((team, index) => this._teamCard(team, index))}
          </KivoSingleChildScrollView>
          <footer className={styles.foot}>
            <KivoCornflowerButton
              text="查找队伍ID"
              backgroundColor="var(--fill)"
              textColor="var(--night)"
              onPressed={this._searchTeam}
            />
            <KivoCornflowerButton text="创建我的队伍" onPressed={this._createTeam} />
          </footer>
        </div>
      );
    }
    const { failure } = this._squareLoader;
    if (!failure) return <LoadingBar initialShow />;
    return (
      <LoadingError
        errorType={failure.errorType}
        darkMode={false}
        positiveCallback={() => this._squareLoader.load()}
        negativeCallback={this._exit}
      />
    );
  }

  private _buildHeader() {
    return (
      <header className={styles.head} style={{ paddingTop: getNotchTopPadding() }}>
        <Picture name="creat_team_shadow" width="100%" height="100%" fit="cover" className={styles.shadow} />
        <div className={styles.back}>
          <KivoAppBarBackButton.white onLeadingTab={this._exit} />
        </div>
        <Picture name="creat_team_bg2" width="100%" height={64} className={styles.hills} />
        <Picture name="creat_team_bg1" className={styles.friends} />
        <h1 className={styles.slogan}>
          一人完成打卡，奖励立即翻倍
          <br />
          学更多、赢更多，一起学习鸭！
        </h1>
        <KivoGestureDetector className={styles.rules} onTap={() => void goToScholarshipRules(this)}>
          奖励说明
          <Picture name="creat_team_mark" width={12} height={12} />
        </KivoGestureDetector>
        <div className={styles.strip}>
          <h2>推荐队伍</h2>
          <KivoGestureDetector className={styles.change} aria-busy={this._isChangingTeams} onTap={this._changeTeam}>
            换一批
            <Picture name="creat_team_change" width={14} height={14} />
          </KivoGestureDetector>
        </div>
      </header>
    );
  }

  private _teamCard({ teamId, teamName, teamAvatarUrl, memberNumber, teamTips }: TeamInfo, index: number) {
    return (
      <KivoGestureDetector
        // The service may list a team twice, so the key needs more than its id.
        key={`${teamId} ${index}`}
        className={teamTips ? styles.tallCard : styles.card}
        onTap={() => this._openTeam({ team_id: teamId, log_enter_from: 'group_recommend_card' })}
      >
        <RoundPicture url={teamAvatarUrl} size={48} />
        <div className={styles.facts}>
          <h3>{teamName}</h3>
          <p>共{memberNumber}人</p>
          {teamTips && <p className={styles.tips}>{teamTips}</p>}
        </div>
        <KivoGestureDetector className={styles.join} aria-label={`加入${teamName}`} onTap={() => this._join(teamId)}>
          加入
        </KivoGestureDetector>
      </KivoGestureDetector>
    );
  }
}
