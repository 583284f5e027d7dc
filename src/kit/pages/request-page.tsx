import type { ReactNode } from 'react';
import type { Reply } from '~/data/reply';
import type { ServiceChange } from '~/data/service-changes';
import { LoadingBar } from '../loading/loading-bar';
import { LoadingErrorDefault } from '../loading/loading-error-default';
import { KivoBasePageState } from './base-page';
import { Loader, type LoadFailure } from './load';

/** A page whose content comes from one request: a loading bar, then the content, or else a retry button. */
export abstract class KivoRequestPageState<P extends object = object, T = unknown> extends KivoBasePageState<P> {
  readonly #loader = this.own(new Loader<T>(() => this.createRequestFuture(), this, this.shownData));

  /** The parts of the service's data that the page shows. It refreshes once one of them may have changed. */
  protected get shownData(): readonly ServiceChange[] {
    return [];
  }

  /** Starts the request; null when the page needs none. */
  protected abstract createRequestFuture(): Promise<Reply<T>> | null;
  /** Shows what the request gave; null only where there was no request. */
  protected abstract buildResponseWidget(data: T | null): ReactNode;

  protected get loadingWidget(): ReactNode {
    return <LoadingBar initialShow />;
  }

  /** The placeholder for the content when the request failed, or gave nothing. */
  protected errorWidget({ errorType, errorTitle }: LoadFailure): ReactNode {
    return <LoadingErrorDefault errorType={errorType} errorTitle={errorTitle} retryCallback={this.retry} />;
  }

  protected override initState() {
    super.initState();
    this.#loader.addListener(() => this.setState());
    this.refreshPage();
  }

  /** Asks again. Without the loading bar, the page shows what it has until there is something newer. */
  refreshPage({ showLoading = true } = {}): void {
    void this.#loader.load({ keepsData: !showLoading });
  }

  /** For the button of an `errorWidget`. */
  protected readonly retry = () => void this.#loader.retry();

  protected override buildContentWidget(): ReactNode {
    const { hasRequest, data, failure } = this.#loader;
    if (data !== null || !hasRequest) return this.buildResponseWidget(data);
    return failure ? this.errorWidget(failure) : this.loadingWidget;
  }
}
