import { clamp } from '../animation/curves';
import { HorizontalDragGestureRecognizer, VerticalDragGestureRecognizer } from './drag';
import { type Point, type PointerInput, touchSlop } from './pointer';
import type { VelocityEstimate } from './velocity-tracker';

/** What the `rejectGestureConfig` of a scrolling area answers about a step of a drag. */
export interface RejectGestureConfig {
  /** Give the drag up now. */
  reject: boolean;
  noFling: boolean;
}

export type RejectGestureCallback = (delta: Point) => RejectGestureConfig | undefined;

export interface SpecialDragOptions {
  rejectGestureConfig?: RejectGestureCallback | undefined;
  /** Limits a fling's speed on each axis by itself, not as a whole. */
  clampFlingingVelocityByTruncation?: boolean;
}

/**
 * A vertical drag that `rejectGestureConfig` may reject. If it does so before the drag has won the touch, another
 * scrolling area under the finger can take over. If it does so later, the drag ends at once.
 */
abstract class RejectableVerticalDragGestureRecognizer extends VerticalDragGestureRecognizer {
  constructor(protected readonly options: SpecialDragOptions = {}) {
    super();
  }

  protected askOwner(event: PointerInput): RejectGestureConfig | undefined {
    return this.options.rejectGestureConfig?.(event.delta);
  }

  /**
   * Whether to ask `rejectGestureConfig` about an event: about the move that would make the touch a drag, and each
   * later move.
   */
  protected isWorthAsking(event: PointerInput): boolean {
    if (event.type !== 'move' || !this.options.rejectGestureConfig) return false;
    return this.dragState === 'accepted' || Math.abs(this.distanceMoved + event.delta.y) > touchSlop;
  }

  protected override flingVelocity(velocity: Point): Point {
    if (!this.options.clampFlingingVelocityByTruncation) return super.flingVelocity(velocity);
    const limit = this.maxFlingVelocity;
    return { x: clamp(velocity.x, -limit, limit), y: clamp(velocity.y, -limit, limit) };
  }
}

/** For vertical pagers and wheels: only movements towards the top of the screen can be rejected. */
export class KivoSpecialVerticalDragGestureRecognizer extends RejectableVerticalDragGestureRecognizer {
  private _isRejected = false;
  private _lastRejectGestureConfig: RejectGestureConfig | undefined;

  protected override addAllowedPointer(event: PointerInput): void {
    if (this.dragState === 'ready') {
      this._isRejected = false;
      this._lastRejectGestureConfig = undefined;
    }
    super.addAllowedPointer(event);
  }

  protected override shouldRejectGesture(event: PointerInput): boolean {
    if (!this.isWorthAsking(event) || event.delta.y >= 0) return false;
    this._lastRejectGestureConfig = this.askOwner(event);
    if (this._lastRejectGestureConfig?.reject) this._isRejected = true;
    return this._lastRejectGestureConfig?.reject ?? false;
  }

  protected override isFlingGesture(estimate: VelocityEstimate): boolean {
    return !this._isRejected && !this._lastRejectGestureConfig?.noFling && super.isFlingGesture(estimate);
  }
}

/** For vertical scroll views: movements both ways can be rejected. */
export class KivoSingleChildVerticalDragGestureRecognizer extends RejectableVerticalDragGestureRecognizer {
  protected override shouldRejectGesture(event: PointerInput): boolean {
    return this.isWorthAsking(event) && (this.askOwner(event)?.reject ?? false);
  }
}

/** For areas that scroll sideways. Their drags can't be rejected. */
export class KivoSpecialHorizontalDragGestureRecognizer extends HorizontalDragGestureRecognizer {}
