import type { ReactNode } from 'react';
import { StatefulWidget } from '~/toolkit/widget';
import { type EdgeInsets, isLandscape, windowMetrics } from '~/toolkit/window';

export interface OrientationInheritedProps {
  switchOrientation(): void;
  children: ReactNode;
}

/**
 * Tells the widgets inside it whether the page is in portrait, and lets them turn it. A widget that watches it is built
 * again at each change.
 */
export class OrientationInherited extends StatefulWidget<OrientationInheritedProps> {
  get isPortrait(): boolean {
    return !isLandscape();
  }

  get padding(): EdgeInsets {
    return windowMetrics.value.padding;
  }

  switchOrientation(): void {
    this.props.switchOrientation();
  }

  override build() {
    this.follow(windowMetrics);
    return this.props.children;
  }
}
