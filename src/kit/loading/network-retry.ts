import { Connectivity } from '~/host/connectivity';
import { StatefulWidget } from '~/toolkit/widget';

/** Stands beside a button that tries again, and taps it for the learner once the phone has a network. */
export class NetworkRetry extends StatefulWidget<{ retry(): void }> {
  override initState() {
    this.own(
      Connectivity.listen(
        (result) => {
          if (result !== 'none') this.props.retry();
        },
        () => {},
      ),
    );
  }

  override build() {
    return null;
  }
}
