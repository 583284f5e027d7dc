import type { ReactNode } from 'react';
import { LifecycleState } from '~/kit/pages/lifecycle-state';
import type { BuildContext } from '~/toolkit/widget';
import { isClientAway } from '~/toolkit/window';
import { HornPlay } from '../sound/horn-play';
import type { VideoPagerState } from './video-pager-state';

export interface VideoPagerProxyProps {
  state: VideoPagerState;
  children: ReactNode;
}

/** Gives the pages and layers inside it the pager's state, and tells that state whether something covers them. */
export class VideoPagerProxy extends LifecycleState<VideoPagerProxyProps> {
  static of(context: BuildContext): VideoPagerState | null {
    return context.find(VideoPagerProxy)?.props.state ?? null;
  }

  protected override initState() {
    super.initState();
    this._updateCovered();
    // Silences a word or a sentence that is being said as soon as its page is out of sight.
    this.own(this.props.state.inSightNotifier.subscribe(HornPlay.silence));
  }

  override didPushNext(): void {
    this._updateCovered();
  }

  override didPopNext(): void {
    this._updateCovered();
  }

  override didPop(): void {
    this._updateCovered();
  }

  protected override didChangeAppLifecycleState(): void {
    this._updateCovered();
  }

  private _updateCovered() {
    this.props.state.isCovered = isClientAway() || !this.isInFront;
  }

  override build() {
    return this.props.children;
  }
}
