import type { ReactNode } from 'react';
import { KivoCustomAppBar } from '../app-bar';
import { KivoScaffold } from '../scaffold';
import { LifecycleState } from './lifecycle-state';

/** A page in the client's frame: its title in the bar, its content below. */
export abstract class KivoBasePageState<P extends object = object> extends LifecycleState<P> {
  protected get title(): string {
    return '';
  }

  protected abstract buildContentWidget(): ReactNode;

  protected override build(): ReactNode {
    return <KivoScaffold appBar={<KivoCustomAppBar titleText={this.title} />} body={this.buildContentWidget()} />;
  }
}
