import { gestureArena } from './arena';
import { PanGestureRecognizer } from './drag';
import type { PointerInput } from './pointer';

/** A pan that wins the touch as soon as the finger comes down, so that nothing around its box moves with it. */
export class TraceGestureRecognizer extends PanGestureRecognizer {
  protected override addAllowedPointer(event: PointerInput): void {
    if (this.isTracking) {
      // A second finger is ignored. This recogniser claims it anyway: otherwise, it could turn a pager around the box.
      gestureArena.add(event.pointer, this).resolve('accepted');
      return;
    }
    super.addAllowedPointer(event);
    this.resolve('accepted');
  }
}
