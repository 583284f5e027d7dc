import type { ReactNode } from 'react';
import { LoadingErrorDefault } from '~/kit/loading/loading-error-default';
import { LoadingErrorType } from '~/kit/loading/loading-error-type';
import { S } from '~/kit/texts';
import { reportError } from '~/toolkit/errors';
import { StatefulWidget } from '~/toolkit/widget';

/** A tab that shows as soon as its code is there. */
export class LoadedTab extends StatefulWidget<{ load: () => Promise<ReactNode> }> {
  private _tab: ReactNode = null;

  override initState() {
    void this._load();
  }

  private async _load() {
    const tab = await this.props.load().catch((error) => {
      reportError(error, 'uncaught');
      return <Failure />;
    });
    this.setState(() => {
      this._tab = tab;
    });
  }

  override build() {
    return this._tab;
  }
}

/** Code that once didn't load is never asked for again by the same page, so the client has to begin anew. */
const Failure = () => (
  <LoadingErrorDefault
    errorType={LoadingErrorType.NO_SERVER}
    errorTitle={S.failure.loading}
    retryCallback={() => location.reload()}
  />
);
