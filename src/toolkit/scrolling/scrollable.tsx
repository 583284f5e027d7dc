import { type CSSProperties, createRef, type ReactNode } from 'react';
import type { DragGestureRecognizer, DragStartBehavior } from '../gestures/drag';
import { bindGestures, isTextField } from '../gestures/gesture-binding';
import type { Point } from '../gestures/pointer';
import {
  KivoSingleChildVerticalDragGestureRecognizer,
  KivoSpecialHorizontalDragGestureRecognizer,
  KivoSpecialVerticalDragGestureRecognizer,
  type RejectGestureConfig,
} from '../gestures/reject-drag';
import { afterBuild, run } from '../run';
import { StatefulWidget } from '../widget';
import type { ScrollController } from './controller';
import { ScrollNotification } from './notifications';
import { type Axis, ambientScrollPhysics, type ScrollPhysics } from './physics';
import { ScrollPosition } from './position';
import { bindKeys } from './scroll-keys';
import styles from './scrolling.module.css';
import { wheelStep } from './wheel';

export type ScrollRejectCallback = (position: ScrollPosition, delta: Point) => RejectGestureConfig | undefined;

export interface ScrollableProps {
  axis: Axis;
  /** Counts the offset from the end of the content, not from its beginning. */
  reverse?: boolean | undefined;
  controller?: ScrollController | undefined;
  physics?: ScrollPhysics | undefined;
  dragStartBehavior?: DragStartBehavior | undefined;
  /** Tells whether this area refuses a movement, so that another scrolling area can take it. */
  rejectGestureConfig?: ScrollRejectCallback | undefined;
  isSingleChildScrollView?: boolean;
  className?: string | undefined;
  fade?: number | undefined;
  /** Gives the least and the greatest offset. Called again whenever the content or the box changes its size. */
  measure(viewport: number, position: ScrollPosition): { min: number; max: number };
  /** Draws the content at the position. It is called on each movement, and must not ask for a build each time. */
  paint(position: ScrollPosition): void;
  /**
   * What the wheel (`onWheel`) or a key (`onKey`) does instead of scrolling. If it returns false, a scrolling area
   * around this one may use the event.
   */
  onWheel?: (delta: number, isPush: boolean) => boolean;
  onKey?: (distance: number) => boolean;
  children: ReactNode;
  /** Stands still in front of the content, and takes taps even while that moves. Swipes on it scroll the content. */
  front?: ReactNode;
}

/** A box whose content follows the finger, the mouse wheel and the keys along one axis. */
export class KivoSpecialScrollable extends StatefulWidget<ScrollableProps> {
  position!: ScrollPosition;
  private readonly _box = createRef<HTMLDivElement>();
  private readonly _front = createRef<HTMLDivElement>();
  private _recognizer!: DragGestureRecognizer;
  private readonly _cleanups: (() => void)[] = [];
  private readonly _paint = () => this.props.paint(this.position);

  get element(): HTMLDivElement {
    return this._box.current as HTMLDivElement;
  }

  override initState() {
    const { axis, controller } = this.props;
    this.position = new ScrollPosition({
      axis,
      owner: this,
      physics: this._physics,
      initialPixels: controller?.initialScrollOffset ?? 0,
      measure: () => this.layout(),
    });
    this._recognizer = this._createRecognizer();
    controller?.attach(this.position);
  }

  private get _physics(): ScrollPhysics {
    return this.props.physics ?? ambientScrollPhysics();
  }

  private _createRecognizer(): DragGestureRecognizer {
    const { axis, isSingleChildScrollView, dragStartBehavior = 'start' } = this.props;
    const options = {
      rejectGestureConfig: (delta: Point) => this.props.rejectGestureConfig?.(this.position, delta),
    };
    let recognizer: DragGestureRecognizer;
    if (axis === 'horizontal') recognizer = new KivoSpecialHorizontalDragGestureRecognizer();
    else if (isSingleChildScrollView) recognizer = new KivoSingleChildVerticalDragGestureRecognizer(options);
    else recognizer = new KivoSpecialVerticalDragGestureRecognizer(options);
    recognizer.dragStartBehavior = dragStartBehavior;
    let hold: { cancel(): void } | null = null;
    let drag: ReturnType<ScrollPosition['drag']> | null = null;
    const sign = () => (this.props.reverse ? -1 : 1);
    recognizer.callbacks = {
      onDown: () => {
        hold = this.position.hold();
      },
      onStart: () => {
        drag = this.position.drag();
      },
      onUpdate: (details) => drag?.update(details, details.primaryDelta * sign()),
      onEnd: (details) => drag?.end(details, -details.primaryVelocity * sign()),
      onCancel: () => hold?.cancel(),
    };
    return recognizer;
  }

  override didUpdateWidget(old: ScrollableProps) {
    this.position.physics = this._physics;
    if (old.controller === this.props.controller) return;
    old.controller?.detach(this.position);
    this.props.controller?.attach(this.position);
  }

  override didMount() {
    const { element, position } = this;
    position.addListener(this._paint);
    this.layout();
    this._paint();
    const observer = new ResizeObserver(() => run('frame', () => this.layout()));
    observer.observe(element);
    for (const child of element.children) observer.observe(child);
    this._cleanups.push(
      bindGestures(element, {
        recognizers: () => (position.acceptsUserOffset ? [this._recognizer] : []),
        absorbs: (target) => position.isCoasting && !this._front.current?.contains(target),
      }),
      bindKeys(element, position, this._moveTo),
      () => observer.disconnect(),
    );
    element.addEventListener('wheel', this._onWheel, { passive: false });
    element.addEventListener('focusin', this._onFocus);
  }

  /**
   * Measures the elements only of a scroll view, whose content may have a new size after a build. Elsewhere, that would
   * hold up the frame for nothing.
   */
  override didBuild() {
    if (this.props.isSingleChildScrollView) this.layout();
    else this._updateExtents(this.position.viewportDimension);
  }

  override dispose() {
    for (const cleanUp of this._cleanups) cleanUp();
    this._recognizer.dispose();
    this.props.controller?.detach(this.position);
    this.position.dispose();
  }

  /** Measures the box and its content. */
  layout() {
    const { element } = this;
    this._updateExtents(this.props.axis === 'vertical' ? element.clientHeight : element.clientWidth);
  }

  private _updateExtents(viewport: number) {
    const { min, max } = this.props.measure(viewport, this.position);
    const hasLostRoom = viewport < this.position.viewportDimension;
    this.position.applyDimensions(viewport, min, max);
    // The box may be smaller because the keyboard has come up, which must not hide the field that is typed in.
    if (hasLostRoom) afterBuild(() => this._revealFocusedField());
  }

  private _revealFocusedField() {
    const focused = document.activeElement;
    if (this.mounted && focused && isTextField(focused) && this.element.contains(focused)) void this.reveal(focused);
  }

  /** Scrolls an element into the box, with `room` pixels around it, or more where its scroll margins ask for it. */
  reveal(target: Element, { milliseconds = 200, room = 20 } = {}): Promise<boolean> {
    this.layout();
    const { position } = this;
    const box = this.element.getBoundingClientRect();
    const rect = target.getBoundingClientRect();
    const style = getComputedStyle(target);
    const roomAt = (side: 'Top' | 'Right' | 'Bottom' | 'Left') =>
      Math.max(room, Number.parseFloat(style[`scrollMargin${side}`]));
    const isVertical = this.props.axis === 'vertical';
    // An element that only just fits is shown whole, if need be without any room around it.
    const spareRoom = Math.max(0, isVertical ? box.height - rect.height : box.width - rect.width) / 2;
    const distanceToStart = isVertical
      ? rect.top - box.top - Math.min(roomAt('Top'), spareRoom)
      : rect.left - box.left - Math.min(roomAt('Left'), spareRoom);
    const distanceToEnd = isVertical
      ? rect.bottom - box.bottom + roomAt('Bottom')
      : rect.right - box.right + roomAt('Right');
    const distance = distanceToStart < 0 ? distanceToStart : Math.max(0, Math.min(distanceToEnd, distanceToStart));
    return distance
      ? position.animateTo(position.pixels + (this.props.reverse ? -distance : distance), milliseconds)
      : Promise.resolve(true);
  }

  override onNotification(notification: object): undefined {
    if (notification instanceof ScrollNotification) notification.depth++;
  }

  /** Whether the wheel and the keys may scroll this way. */
  private _mayMove(distance: number): boolean {
    const { axis, rejectGestureConfig } = this.props;
    if (!this.position.acceptsUserOffset) return false;
    const delta = axis === 'vertical' ? { x: 0, y: -distance } : { x: -distance, y: 0 };
    return !rejectGestureConfig?.(this.position, delta)?.reject;
  }

  private readonly _moveTo = (end: number): boolean => {
    const distance = end - this.position.pixels;
    if (!this._mayMove(distance)) return false;
    if (this.props.onKey) return this.props.onKey(distance);
    void this.position.animateTo(end, 150);
    return true;
  };

  private readonly _onWheel = (event: WheelEvent) => {
    const { axis, delta, isPush } = wheelStep(event);
    if (axis !== this.props.axis || !delta) return;
    run('pointer', () => {
      const distance = this.props.reverse ? -delta : delta;
      if (!this._mayMove(distance)) return;
      const hasReacted = this.props.onWheel ? this.props.onWheel(distance, isPush) : scrollBy(this.position, distance);
      if (!hasReacted) return;
      event.preventDefault();
      event.stopPropagation();
    });
  };

  private readonly _onFocus = (event: FocusEvent) => {
    const { target } = event;
    if (!(target instanceof Element) || !target.matches(':focus-visible')) return;
    if (!this._front.current?.contains(target)) void this.reveal(target);
  };

  override build() {
    const { className, fade, front, children } = this.props;
    return (
      <div
        ref={this._box}
        className={[styles.scrollable, fade ? styles.fading : '', className].join(' ')}
        style={fade ? ({ '--fade': `${fade}px` } as CSSProperties) : undefined}
      >
        {children}
        {front && (
          <div ref={this._front} className={styles.front}>
            {front}
          </div>
        )}
      </div>
    );
  }
}

/** Moves a position by some pixels, or as far as there is room, and tells whether it has moved. */
export function scrollBy(position: ScrollPosition, delta: number): boolean {
  const before = position.pixels;
  position.jumpTo(before + delta);
  return position.pixels !== before;
}
