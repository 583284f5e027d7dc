import { deployment } from '~/host/deployment';
import { KivoRouter } from '~/kit/router/kivo-router';
import { TextEditingController, TextField } from '~/toolkit/text/text-field';
import { StatefulWidget } from '~/toolkit/widget';
import styles from './debug.module.css';
import { DebugPage, Entries, SmallButton } from './debug-page';

/** Opens links: any that is typed, or a sample. */
export class SchemaTest extends StatefulWidget {
  private readonly _schema = this.own(new TextEditingController());

  private _open(schema: string) {
    void KivoRouter.openLink(this, schema);
  }

  private readonly _submit = (schema: string) => {
    console.log(`submit ${schema}`);
    this._open(schema);
  };

  private readonly _samples: [string, () => void][] = [
    ['pop to home: //main', () => KivoRouter.navigatorBackToHome(this)],
    ['//main?tab=discorvery', () => this._open('//main?tab=discovery')],
    ['zqschema1638://main?tab=discorvery', () => this._open('zqschema1638://main?tab=discovery')],
    ['zqschema1638://main?tab=mine', () => this._open('zqschema1638://main?tab=mine')],
    ['zqschema1638://feedback', () => this._open('zqschema1638://feedback')],
    [
      'zqschema1638://webview?...',
      () => this._open(`zqschema1638://webview?url=https://${deployment.serviceHost}/m/service&title=隐私协议`),
    ],
  ];

  override build() {
    return (
      <DebugPage title="Schema测试">
        <div className={styles.row}>
          <TextField
            controller={this._schema}
            placeholder="请输入schema"
            className={styles.input}
            style={{ fontSize: 20 }}
            inputMode="url"
            enterKeyHint="go"
            onSubmitted={this._submit}
          />
          <SmallButton text="跳转" onTap={() => this._open(this._schema.value)} />
        </div>
        <Entries entries={this._samples} />
      </DebugPage>
    );
  }
}
