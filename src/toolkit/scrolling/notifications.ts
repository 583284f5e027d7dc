import type { DragUpdateDetails } from '../gestures/drag';
import type { ScrollMetrics } from './physics';

/** Sent by a scrolling area to the widgets around it. `depth` is the number of other scrolling areas in between. */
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

/** Sent when a finger or a fling would move the content past an end. */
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
