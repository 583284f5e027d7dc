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
    /** Null when no finger moves the content. */
    readonly dragDetails: DragUpdateDetails | null,
  ) {
    super(metrics);
  }
}

/** A finger or a fling would move the content past its end. */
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
