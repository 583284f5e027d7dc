import type { ReactNode } from 'react';
import { reportError } from '~/toolkit/errors';
import { StatefulWidget } from '~/toolkit/widget';
import { MissingTab } from './missing-code';

/** Code that is loaded when it is first wanted. Once it is there, an import would still wait for the browser. */
export class LazyCode<T> {
  there: T | null = null;

  constructor(private readonly _import: () => Promise<T>) {}

  async load(): Promise<T> {
    this.there ??= await this._import();
    return this.there;
  }
}

export interface LoadedTabProps<T> {
  code: LazyCode<T>;
  builder(code: T): ReactNode;
}

/** A tab that shows as soon as its code is there. */
export class LoadedTab<T> extends StatefulWidget<LoadedTabProps<T>> {
  private _tab: ReactNode = null;

  override initState() {
    const { code, builder } = this.props;
    if (code.there) this._tab = builder(code.there);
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
