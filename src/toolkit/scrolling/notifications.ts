import type { DragUpdateDetails } from '../gestures/drag';
import type { ScrollMetrics } from './physics';

/** Sent up the tree by a scrolling area. `depth` counts the scrolling areas that it has passed. */
export abstract class ScrollNotification {
  depth = 0;
  constructor(readonly metrics: ScrollMetrics) {}
}

export class ScrollStartNotification extends ScrollNotification {}

export class ScrollUpdateNotification extends ScrollNotification {
  constructor(
    metrics: ScrollMetrics,
    /** Null when it moves by itself. */
    readonly dragDetails: DragUpdateDetails | null,
  ) {
    super(metrics);
  }
}

/** The finger, or a fling, asks for more than there is. */
export class OverscrollNotification extends ScrollNotification {
  constructor(
    metrics: ScrollMetrics,
    readonly overscroll: number,
    readonly dragDetails: DragUpdateDetails | null,
  ) {
    super(metrics);
  }
}

export class ScrollEndNotification extends ScrollNotification {}
