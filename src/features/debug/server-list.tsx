import { deployment } from '~/host/deployment';
import { KivoGestureDetector } from '~/toolkit/gestures/gesture-detector';
import { routeOf } from '~/toolkit/navigation/route-view';
import { StatefulWidget } from '~/toolkit/widget';
import styles from './debug.module.css';
import { switchServer } from './exit-app';

const servers = {
  线上: deployment.serviceHost,
  QTX: deployment.testServiceHost,
  开发机: deployment.developerHost,
};

/** A dialog with the service hosts that testers can choose from. */
export class ServerList extends StatefulWidget {
  private _choose(host: string) {
    routeOf(this)?.close();
    void switchServer(host);
  }

  override build() {
    return (
      <div className={styles.servers}>
        {Object.entries(servers).map(([label, host]) => (
          <KivoGestureDetector key={label} className={styles.server} onTap={() => this._choose(host)}>
            <span>{label}:</span>
            <span>{host}</span>
          </KivoGestureDetector>
        ))}
      </div>
    );
  }
}
