import type { ReactNode } from 'react';
import type { Reply } from '~/data/reply';
import { serviceChanges } from '~/data/service-changes';
import { KivoCustomAppBar } from '~/kit/app-bar';
import { LoadingBar } from '~/kit/loading/loading-bar';
import { LoadingErrorDefault } from '~/kit/loading/loading-error-default';
import { LifecycleState } from '~/kit/pages/lifecycle-state';
import { Loader } from '~/kit/pages/load';
import { KivoScaffold } from '~/kit/scaffold';
import { routeOf } from '~/toolkit/navigation/route-view';

/** A page about a team, whose members may change it at any time: it loads anew whenever the learner comes back to it. */
export abstract class TeamPageState<P extends object, T> extends LifecycleState<P> {
  private readonly _loader = this.own(new Loader<T>(() => this.request(), { isDaily: () => this._isOnTop }));

  private get _isOnTop(): boolean {
    return routeOf(this)?.isCurrent === true;
  }

  protected abstract request(): Promise<Reply<T>>;
  protected abstract buildContent(data: T): ReactNode;

  protected override initState() {
    super.initState();
    this.own(serviceChanges.teams.subscribe(() => this._isOnTop && this._loader.refresh()));
    this.reload();
  }

  /** What is there stays until the answer comes. */
  protected reload(): void {
    void this._loader.load({ keepsData: true });
  }

  /** Shows the loading bar again. */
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
