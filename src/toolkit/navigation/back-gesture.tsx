import type { ReactNode } from 'react';
import { Curves } from '../animation/curves';
import { type DragEndDetails, HorizontalDragGestureRecognizer } from '../gestures/drag';
import { watchGestures } from '../gestures/gesture-binding';
import type { PointerInput } from '../gestures/pointer';
import { StatefulWidget } from '../widget';
import { windowMetrics } from '../window';
import type { Navigator } from './navigator';
import type { Route } from './route';

const edgeWidth = 20;
/** Screen widths per second. From this speed on, the direction of a flick decides whether the page closes. */
const flickVelocity = 1;
const settleMilliseconds = 300;

/** Whether a page can be swiped away now. Whether it objects to closing is asked only at the end of the swipe. */
export function isPopGestureEnabled(route: Route): boolean {
  return (
    route.isCurrent &&
    !route.isFirst &&
    !route.hasLocalHistory &&
    route.animation.status === 'completed' &&
    route.coverAnimation.value === 0 &&
    route.navigator?.userGestureInProgress === false
  );
}

/** Moves a page with the finger, and closes it or brings it back when the finger lifts. */
class BackGestureController {
  constructor(
    private readonly _navigator: Navigator,
    private readonly _route: Route,
  ) {
    _navigator.userGestureInProgress = true;
  }

  /** Moves the page by `delta`, a fraction of its width. A page closed during the swipe moves out by itself. */
  dragUpdate(delta: number): void {
    if (this._route.isActive) this._route.animation.value -= delta;
  }

  async dragEnd(velocity: number, isCancelled = false): Promise<void> {
    const { animation } = this._route;
    if (!this._route.isActive) {
      this.end();
      return;
    }
    // The page also stays if a dialog or another page has come over it during the swipe.
    const mustStay = isCancelled || !this._route.isCurrent;
    const stays = mustStay || (Math.abs(velocity) >= flickVelocity ? velocity <= 0 : animation.value > 0.5);
    if (stays) {
      const milliseconds = Math.min(Math.floor(800 - 800 * animation.value), settleMilliseconds);
      await animation.animateTo(1, milliseconds, Curves.fastLinearToSlowEaseIn);
    } else {
      this._navigator.closeRoute(this._route);
      await animation.animateBack(0, Math.floor(800 * animation.value), Curves.fastLinearToSlowEaseIn);
    }
    this.end();
  }

  end(): void {
    this._navigator.userGestureInProgress = false;
  }
}

/** Lets a swipe from the left edge of the screen close the page of its `route`. */
export class BackGestureDetector extends StatefulWidget<{ route: Route; children: ReactNode }> {
  private readonly _recognizer = new HorizontalDragGestureRecognizer();
  private _controller: BackGestureController | null = null;
  private _unwatch = () => {};

  override initState() {
    this._recognizer.callbacks = {
      onStart: () => {
        const { route } = this.props;
        this._controller = route.navigator && new BackGestureController(route.navigator, route);
      },
      onUpdate: ({ primaryDelta }) => {
        if (!this.props.route.hasWillPopCallbacks) this._controller?.dragUpdate(primaryDelta / this._screenWidth);
      },
      onEnd: (details) => this._end(details),
      onCancel: () => void this._takeController()?.dragEnd(0),
    };
    this._unwatch = watchGestures((event) => (this._startsAtEdge(event) ? [this._recognizer] : []));
  }

  override dispose() {
    this._unwatch();
    this._recognizer.dispose();
    this._takeController()?.end();
  }

  private get _screenWidth(): number {
    return windowMetrics.value.width;
  }

  private _startsAtEdge(event: PointerInput): boolean {
    const width = Math.max(edgeWidth, windowMetrics.value.padding.left);
    return event.position.x < width && isPopGestureEnabled(this.props.route);
  }

  private _takeController(): BackGestureController | null {
    const controller = this._controller;
    this._controller = null;
    return controller;
  }

  private _end({ velocity, isCancelled }: DragEndDetails) {
    const { route } = this.props;
    const controller = this._takeController();
    if (!route.hasWillPopCallbacks) {
      void controller?.dragEnd(velocity.x / this._screenWidth, isCancelled);
      return;
    }
    // The page stays for now, since it may object to closing. If the finger still moved to the right at the end,
    // `maybePop` asks the page whether it closes.
    void controller?.dragEnd(0, true);
    if (velocity.x > 10 && route.isCurrent) void route.navigator?.maybePop();
  }

  override build() {
    return this.props.children;
  }
}
