import type { ReactNode } from 'react';
import { reportError } from '~/toolkit/errors';
import { StatefulWidget } from '~/toolkit/widget';
import { MissingTab } from './missing-code';

/** A tab that shows as soon as its code is there. */
export class LoadedTab extends StatefulWidget<{ load: () => Promise<ReactNode> }> {
  private _tab: ReactNode = null;

  override initState() {
    void this._load();
  }

  private async _load() {
    const tab = await this.props.load().catch((error) => {
      reportError(error, 'uncaught');
      return <MissingTab />;
    });
    this.setState(() => {
      this._tab = tab;
    });
  }

  override build() {
    return this._tab;
  }
}
