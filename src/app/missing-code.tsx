import { LoadingErrorDefault } from '~/kit/loading/loading-error-default';
import { LoadingErrorType } from '~/kit/loading/loading-error-type';
import { KivoScaffold } from '~/kit/scaffold';
import { S } from '~/kit/texts';
import { routeOf } from '~/toolkit/navigation/route-view';
import { StatefulWidget } from '~/toolkit/widget';

/** Code that once didn't load is never asked for again by the same page, so the client has to begin anew. */
const failure = {
  errorType: LoadingErrorType.NO_SERVER,
  errorTitle: S.failure.loading,
  retryCallback: () => location.reload(),
};

/** Stands in the place of a tab whose code didn't load. */
export const MissingTab = () => <LoadingErrorDefault {...failure} />;

/** Opens in the place of a page whose code didn't load. */
export class MissingPage extends StatefulWidget {
  override build() {
    const close = () => routeOf(this)?.close();
    return <KivoScaffold body={<LoadingErrorDefault {...failure} showBackButton backCallback={close} />} />;
  }
}
