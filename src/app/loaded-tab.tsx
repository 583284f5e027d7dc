import type { ReactNode } from 'react';
import { reportError } from '~/toolkit/errors';
import type { LazyCode } from '~/toolkit/lazy-code';
import { StatefulWidget } from '~/toolkit/widget';
import { MissingTab } from './missing-code';

export interface LoadedTabProps<T> {
  code: LazyCode<T>;
  builder(code: T): ReactNode;
}

/** A tab that shows as soon as its code is there. */
export class LoadedTab<T> extends StatefulWidget<LoadedTabProps<T>> {
  private _tab: ReactNode = null;

  override initState() {
    const { code, builder } = this.props;
    if (code.loaded) this._tab = builder(code.loaded);
    else void this._load();
  }

  private async _load() {
    const { code, builder } = this.props;
    const tab = await code.load().then(builder, (error) => {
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
