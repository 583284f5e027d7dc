import type { ReactNode } from 'react';
import { AnimationController } from '../animation/controller';
import { type Curve, Curves } from '../animation/curves';
import { ProxyAnimation } from '../animation/proxy-animation';
import type { ValueListenable } from '../notifier';
import { Movement } from '../stillness';
import type { BuildContext } from '../widget';
import type { Navigator } from './navigator';

/** Asked before the back key, a swipe or a tap beside a dialog closes a route; false keeps it open. */
export type WillPopCallback = () => boolean | Promise<boolean>;

/** Something on a page that the back key closes before the page itself. */
export interface LocalHistoryEntry {
  onRemove(): void;
}

export type TransitionsBuilder = (
  context: BuildContext,
  animation: ValueListenable<number>,
  coverAnimation: ValueListenable<number>,
  child: ReactNode,
) => ReactNode;

interface Look {
  curve: Curve;
  fades?: boolean;
}

export interface RouteOptions {
  builder: (context: BuildContext) => ReactNode;
  /** Milliseconds. */
  transitionDuration?: number | undefined;
  /**
   * The transition's curve, and whether it fades. They tell when the route looks still: before that, buttons marked as
   * `decisive` (see `stillness.ts`) ignore taps.
   */
  look?: Look | undefined;
  /** Whether the route hides all that lies below once it has come in fully. */
  opaque?: boolean | undefined;
}

/** One entry of the stack: a page, a dialog or a sheet. */
export abstract class Route<T = unknown> {
  private static _count = 0;
  readonly key = ++Route._count;
  /**
   * The route name of its page, such as "//login". A route without a name, such as a dialog, belongs to the page below.
   */
  name: string | undefined;
  readonly opaque: boolean;
  /** How far the route has come in: 0 while it is off the screen, 1 when it is fully there. */
  readonly animation: AnimationController;
  /** The `animation` of the page above for which this one moves aside or fades out; 0 without such a page. */
  readonly coverAnimation = new ProxyAnimation();
  /**
   * The result with which the route was closed. The promise settles in any case, even if the route was replaced or
   * removed.
   */
  readonly popped: Promise<T | undefined>;
  navigator: Navigator | null = null;
  /** Whether the route is open. False as soon as it closes, though it may still be seen leaving. */
  isActive = false;

  private _content: ReactNode = null;
  private _resolvePopped!: (result: unknown) => void;
  private readonly _willPopCallbacks: WillPopCallback[] = [];
  private readonly _localHistory: LocalHistoryEntry[] = [];

  constructor(protected readonly options: RouteOptions) {
    this.opaque = options.opaque ?? true;
    this.animation = new AnimationController({ duration: options.transitionDuration ?? 300 });
    const { curve = Curves.linear, fades = false } = options.look ?? {};
    const movement = new Movement(fades ? 0.1 : undefined);
    this.animation.addListener(() => {
      // Only the top route's movement holds taps back (see `stillness.ts`). Nobody can tap what moves below it.
      if (this.navigator?.isOnTop(this)) movement.to(curve(this.animation.value));
    });
    this.popped = new Promise((resolve) => {
      this._resolvePopped = resolve as (result: unknown) => void;
    });
  }

  /** The curve by which the route comes in and leaves, except after a back swipe. */
  protected get curve(): Curve {
    return Curves.linear;
  }

  enter(): Promise<boolean> {
    return this.animation.animateTo(1, undefined, this.curve);
  }

  leave(): Promise<boolean> {
    return this.animation.animateBack(0, undefined, this.curve);
  }

  /** Whether this route moves aside, or fades out, while a route above it comes in. */
  makesWayFor(_above: Route): boolean {
    return false;
  }

  abstract buildTransitions: TransitionsBuilder;

  /** The content of the route, built once. */
  page(context: BuildContext): ReactNode {
    this._content ??= this.options.builder(context);
    return this._content;
  }

  get isCurrent(): boolean {
    return this.navigator?.currentRoute === this;
  }

  get isFirst(): boolean {
    return this.navigator?.routes[0] === this;
  }

  /** Closes this very route, wherever it lies in the stack, and does nothing when it is closed already. */
  close(result?: T): void {
    this.navigator?.closeRoute(this, result);
  }

  addWillPopCallback(callback: WillPopCallback): () => void {
    this._willPopCallbacks.push(callback);
    return () => {
      const index = this._willPopCallbacks.indexOf(callback);
      if (index >= 0) this._willPopCallbacks.splice(index, 1);
    };
  }

  get hasWillPopCallbacks(): boolean {
    return this._willPopCallbacks.length > 0;
  }

  /** Asks the callbacks whether the route may close, the innermost first, until one objects. */
  async mayPop(): Promise<boolean> {
    for (const callback of [...this._willPopCallbacks].reverse()) {
      if (!(await callback())) return false;
    }
    return true;
  }

  get hasLocalHistory(): boolean {
    return this._localHistory.length > 0;
  }

  /**
   * Lets the back key close something on the page before the page itself. Gives a function that removes the entry
   * without calling its `onRemove`.
   */
  addLocalHistoryEntry(entry: LocalHistoryEntry): () => void {
    this._localHistory.push(entry);
    return () => {
      const index = this._localHistory.indexOf(entry);
      if (index >= 0) this._localHistory.splice(index, 1);
    };
  }

  popLocalHistory(): boolean {
    const entry = this._localHistory.pop();
    entry?.onRemove();
    return entry !== undefined;
  }

  complete(result: T | undefined): void {
    this.isActive = false;
    this._resolvePopped(result);
  }

  dispose(): void {
    this.coverAnimation.parent = null;
    this.animation.dispose();
  }
}
