import type { HostMap } from '~/host/port';
import { KivoCustomAppBar } from '~/kit/app-bar';
import { KivoScaffold } from '~/kit/scaffold';
import { KivoGestureDetector } from '~/toolkit/gestures/gesture-detector';
import { ListView } from '~/toolkit/scrolling/list-view';
import { type BuildContext, StatefulWidget } from '~/toolkit/widget';
import styles from './debug.module.css';

export interface RecordListProps {
  title: string;
  /** Reads the rows of the table. If that fails, the list is empty. */
  load(): Promise<HostMap[]>;
  textOf(row: HostMap): string;
  onTap?: (list: BuildContext, row: HostMap) => void;
  clear?: () => Promise<void>;
}

/** What one of the phone's databases holds, a text for each row. */
export class RecordList extends StatefulWidget<RecordListProps> {
  private _rows: HostMap[] = [];

  override initState() {
    void this._load();
  }

  private async _load() {
    const rows = await this.props.load().catch(() => []);
    this.setState(() => {
      this._rows = rows;
    });
  }

  private readonly _clear = () =>
    this.act(async () => {
      await this.props.clear?.().catch((error) => console.error(error));
      await this._load();
    });

  override build() {
    const { title, textOf, onTap, clear } = this.props;
    const action = clear && (
      <KivoGestureDetector className={styles.action} onTap={this._clear}>
        清空
      </KivoGestureDetector>
    );
    return (
      <KivoScaffold
        appBar={<KivoCustomAppBar titleText={title} rightAction={action} />}
        body={
          <ListView
            itemCount={this._rows.length}
            itemBuilder={(index) => {
              const row = this._rows[index];
              return (
                row && (
                  <KivoGestureDetector className={styles.record} onTap={onTap && (() => onTap(this, row))}>
                    {textOf(row)}
                  </KivoGestureDetector>
                )
              );
            }}
          />
        }
      />
    );
  }
}
