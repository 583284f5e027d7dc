import { gestureArena } from './arena';
import { PanGestureRecognizer } from './drag';
import type { PointerInput } from './pointer';

/** A pan that has the finger from the moment it comes down, so that nothing around its box moves with it. */
export class TraceGestureRecognizer extends PanGestureRecognizer {
  protected override addAllowedPointer(event: PointerInput): void {
    if (this.isTracking) {
      // A second finger traces nothing, and must not turn the page either.
      gestureArena.add(event.pointer, this).resolve('accepted');
      return;
    }
    super.addAllowedPointer(event);
    this.resolve('accepted');
  }
}
