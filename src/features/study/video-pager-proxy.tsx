import type { ReactNode } from 'react';
import { type BuildContext, StatefulWidget } from '~/toolkit/widget';
import type { VideoPagerState } from './video-pager-state';

export interface VideoPagerProxyProps {
  state: VideoPagerState;
  children: ReactNode;
}

/** Lets the pages and the layers in it find what they share. */
export class VideoPagerProxy extends StatefulWidget<VideoPagerProxyProps> {
  static of(context: BuildContext): VideoPagerState | null {
    return context.find(VideoPagerProxy)?.props.state ?? null;
  }

  override build() {
    return this.props.children;
  }
}
