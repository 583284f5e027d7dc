import { LoadingErrorDefault } from '~/kit/loading/loading-error-default';
import { LoadingErrorType } from '~/kit/loading/loading-error-type';
import { KivoScaffold } from '~/kit/scaffold';
import { S } from '~/kit/texts';
import { routeOf } from '~/toolkit/navigation/route-view';
import { StatefulWidget } from '~/toolkit/widget';

/** Says that code didn't load. The browser may not try the same code again, so a retry loads the whole client anew. */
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
