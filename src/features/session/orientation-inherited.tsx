import type { ReactNode } from 'react';
import { StatefulWidget } from '~/toolkit/widget';
import { type EdgeInsets, isLandscape, windowMetrics } from '~/toolkit/window';

export interface OrientationInheritedProps {
  switchOrientation(): void;
  children: ReactNode;
}

/** Tells what lies in it which way the page is turned, and turns it. Who watches it hears of each change. */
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
