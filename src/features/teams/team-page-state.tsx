import type { ReactNode } from 'react';
import type { TeamInfo } from '~/data/messages';
import { answerOf, Refusal, type Reply } from '~/data/reply';
import { service } from '~/data/service';
import { serviceChanges } from '~/data/service-changes';
import { KivoCustomAppBar } from '~/kit/app-bar';
import { LoadingBar } from '~/kit/loading/loading-bar';
import { LoadingErrorDefault } from '~/kit/loading/loading-error-default';
import { LifecycleState } from '~/kit/pages/lifecycle-state';
import { Loader } from '~/kit/pages/load';
import { KivoRouter } from '~/kit/router/kivo-router';
import { KivoScaffold } from '~/kit/scaffold';
import { routeOf } from '~/toolkit/navigation/route-view';
import { learnRefreshNotifier } from '../session/learn-refresh-notifier';

interface TeamAnswer {
  teamInfo?: TeamInfo;
  /** Whether the learner is in the team. Missing in answers that are always about the learner's own team. */
  inTeam?: boolean;
}

/** A page about a team. It loads again whenever the learner comes back, since others may have changed the team. */
export abstract class TeamPageState<P extends object, T extends TeamAnswer> extends LifecycleState<P> {
  private readonly _loader = this.own(
    new Loader<T>(() => this._loadTeam(), this, [serviceChanges.teams, serviceChanges.days]),
  );
  /** The page's team, if the last good answer said that the learner is in it; otherwise undefined. */
  private _ownTeam: TeamInfo | undefined;

  private get _isOnTop(): boolean {
    return routeOf(this)?.isCurrent === true;
  }

  protected abstract request(): Promise<Reply<T>>;
  protected abstract buildContent(data: T): ReactNode;

  private async _loadTeam(): Promise<Reply<T>> {
    const reply = await this.request();
    const answer = answerOf(reply);
    if (answer) this._ownTeam = answer.inTeam === false ? undefined : answer.teamInfo;
    if (!(reply instanceof Refusal)) return reply;
    // Makes the learn tab load again, as it may still lead to a team that isn't the learner's any more.
    learnRefreshNotifier.notifyListeners();
    const hasLeftTeam = this._ownTeam && (await hasLeft(this._ownTeam));
    // Closes this page before it can show the refusal.
    if (hasLeftTeam && this._isOnTop) await this.goToSquare();
    return reply;
  }

  /** Opens the team square, where a learner without a team finds one, and closes all other pages but the home page. */
  protected async goToSquare(): Promise<void> {
    if (!routeOf(this)?.isActive) return;
    await KivoRouter.navigatorPushBySchema(this, '//team_square', {
      navigatorType: 'pushAndRemoveUntil',
      predicate: (route) => route.isFirst,
    });
  }

  protected override initState() {
    super.initState();
    this.reload();
  }

  /** Loads the team again. What the page shows stays until the answer comes. */
  protected reload(): void {
    void this._loader.load({ keepsData: true });
  }

  /** Loads the team again, and shows the loading bar meanwhile. */
  protected retry(): void {
    void this._loader.retry();
  }

  protected override onResume() {
    this.reload();
  }

  protected override build() {
    const { data, failure } = this.follow(this._loader);
    if (data && !failure) return this.buildContent(data);
    const body = failure ? (
      <LoadingErrorDefault
        errorType={failure.errorType}
        showBackButton
        backCallback={() => routeOf(this)?.close()}
        retryCallback={() => this.retry()}
      />
    ) : (
      <LoadingBar initialShow />
    );
    return <KivoScaffold appBar={<KivoCustomAppBar />} body={body} />;
  }
}

/** Whether the learner isn't in this team any more. A team that its last member has left no longer exists. */
export async function hasLeft({ teamId, shortTeamId }: TeamInfo): Promise<boolean> {
  const reply = await service.GetTeamRank({ teamId });
  if (!(reply instanceof Refusal)) return reply?.inTeam === false;
  const found = shortTeamId > 0 && answerOf(await service.GetTeamByShortTeamId({ shortTeamId }));
  return Boolean(found && !found.teamInfo?.teamId);
}
