import type { ReactNode } from 'react';
import { reportError } from '~/toolkit/errors';
import { LoadingBar } from '../loading/loading-bar';
import { LoadingErrorDefault } from '../loading/loading-error-default';
import { LoadingErrorType } from '../loading/loading-error-type';
import { KivoBasePageState } from './base-page';

interface Outcome<T> {
  data: T | null;
  error: unknown;
}

/** A page whose content comes from one request: a loading bar, then the content, or a placeholder that tries again. */
export abstract class KivoRequestPageState<P extends object = object, T = unknown> extends KivoBasePageState<P> {
  #request: Promise<T | null> | null = null;
  /** Null while the loading bar is to be seen. */
  #outcome: Outcome<T> | null = null;

  /** Starts the request; null when the page needs none. It is called before the first build. */
  protected abstract createRequestFuture(): Promise<T | null> | null;
  /** Shows what the request gave; null only where there was no request. */
  protected abstract buildResponseWidget(data: T | null): ReactNode;

  protected get loadingWidget(): ReactNode {
    return <LoadingBar initialShow />;
  }

  /** Stands in the place of the content when the request failed, or gave nothing. */
  protected errorWidget(error: unknown): ReactNode {
    return (
      <LoadingErrorDefault
        errorType={LoadingErrorType.NO_SERVER}
        errorTitle={typeof error === 'string' ? error : null}
        retryCallback={() => this.refreshPage()}
      />
    );
  }

  protected override initState() {
    super.initState();
    this.refreshPage();
  }

  /** Asks again. Without the loading bar, the page shows what it has until the answer comes. */
  refreshPage({ showLoading = true } = {}): void {
    const request = this.createRequestFuture();
    this.#request = request;
    if (!request) return;
    if (showLoading) this.#show(request, null);
    request.then(
      (data) => this.#show(request, { data, error: null }),
      (error) => {
        // A text is meant for the learner; anything else is a fault.
        if (typeof error !== 'string') reportError(error, 'uncaught');
        this.#show(request, { data: null, error });
      },
    );
  }

  /** Only the latest request counts, however late an earlier one answers. */
  #show(request: Promise<T | null>, outcome: Outcome<T> | null) {
    if (request !== this.#request) return;
    this.setState(() => {
      this.#outcome = outcome;
    });
  }

  protected override buildContentWidget(): ReactNode {
    if (!this.#request) return this.buildResponseWidget(null);
    if (!this.#outcome) return this.loadingWidget;
    const { data, error } = this.#outcome;
    return data == null ? this.errorWidget(error) : this.buildResponseWidget(data);
  }
}
