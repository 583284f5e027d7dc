import { HttpDB } from '~/data/http-db';
import type { HostMap } from '~/host/port';
import { KivoCustomAppBar } from '~/kit/app-bar';
import { copyText } from '~/kit/copy-text';
import { KivoRouter } from '~/kit/router/kivo-router';
import { KivoScaffold } from '~/kit/scaffold';
import { DateUtils } from '~/toolkit/date-utils';
import { KivoGestureDetector } from '~/toolkit/gestures/gesture-detector';
import { KivoSingleChildScrollView } from '~/toolkit/scrolling/scroll-view';
import { StatefulWidget } from '~/toolkit/widget';
import styles from './debug.module.css';
import { RecordList } from './record-list';

/** The latest answers of the service. */
export const HttpList = () => (
  <RecordList
    title="请求列表"
    load={HttpDB.queryAllResponse}
    clear={HttpDB.clear}
    textOf={({ time, url }) => `${DateUtils.date2MillString(Number(time))}:\n${url}`}
    onTap={(list, row) => void KivoRouter.navigatorPushByWidget(list, <HttpResponse row={row} />)}
  />
);

/** One answer, as a text for people or as JSON. */
export class HttpResponse extends StatefulWidget<{ row: HostMap }> {
  private _isJson = false;

  private get _content(): string {
    const { response, response_export } = this.props.row;
    return String(this._isJson ? response_export : response);
  }

  private readonly _switchFormat = () =>
    this.setState(() => {
      this._isJson = !this._isJson;
    });

  override build() {
    const action = (
      <KivoGestureDetector className={styles.action} onTap={this._switchFormat}>
        切换
      </KivoGestureDetector>
    );
    return (
      <KivoScaffold
        appBar={<KivoCustomAppBar rightAction={action} />}
        body={
          <div className={styles.exchange}>
            <p>{String(this.props.row.url)}</p>
            <KivoGestureDetector className={styles.content} onLongPress={() => void copyText(this._content, '已复制')}>
              <KivoSingleChildScrollView>
                <p className={styles.record}>{this._content}</p>
              </KivoSingleChildScrollView>
            </KivoGestureDetector>
          </div>
        }
      />
    );
  }
}
