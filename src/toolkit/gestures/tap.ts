import { type Point, type PointerInput, pressDeadline, touchSlop } from './pointer';
import { type GesturePosition, PrimaryPointerGestureRecognizer } from './recognizer';

export interface TapCallbacks {
  onTapDown?: ((details: GesturePosition) => void) | undefined;
  onTapUp?: ((details: GesturePosition) => void) | undefined;
  onTap?: (() => void) | undefined;
  onTapCancel?: (() => void) | undefined;
}

/**
 * Recognises a touch that lifts where it came down. `onTapDown` is called once the tap has won or the finger has rested
 * a moment, so that no buttons look pressed while a finger scrolls their list.
 */
export class KivoTapGestureRecognizer extends PrimaryPointerGestureRecognizer {
  callbacks: TapCallbacks = {};
  private _downEvent: PointerInput | null = null;
  private _upEvent: PointerInput | null = null;
  private _hasReportedDown = false;
  private _hasWon = false;

  constructor() {
    super(pressDeadline, touchSlop);
  }

  /** Reports a tap on the middle of the box, for a keyboard or a screen reader that has pressed it. */
  press(middle: Point): void {
    const { onTapDown, onTapUp, onTap } = this.callbacks;
    this.invoke(onTapDown && (() => onTapDown({ globalPosition: middle })));
    this.invoke(onTapUp && (() => onTapUp({ globalPosition: middle })));
    this.invoke(onTap);
  }

  protected override isPointerAllowed(event: PointerInput): boolean {
    return super.isPointerAllowed(event) && Object.values(this.callbacks).some(Boolean);
  }

  protected override addAllowedPointer(event: PointerInput): void {
    if (this.state === 'ready') {
      // Forgets the tap before this one, if that still waits for a possible double tap.
      this._reset();
      // A hasty tap isn't reported, but still competes for the touch: without a rival, a drag would win at once.
      if (!event.isHasty) this._downEvent = event;
    }
    super.addAllowedPointer(event);
  }

  protected override handlePrimaryPointer(event: PointerInput): void {
    if (event.type === 'up') {
      this._upEvent = event;
      this._reportUp();
    } else if (event.type === 'cancel') {
      this.resolve('rejected');
      this._cancel();
    }
  }

  protected override didExceedDeadline(): void {
    this._reportDown();
  }

  override acceptGesture(pointer: number): void {
    super.acceptGesture(pointer);
    if (pointer !== this._downEvent?.pointer) return;
    this._hasWon = true;
    this._reportDown();
    this._reportUp();
  }

  override rejectGesture(pointer: number): void {
    super.rejectGesture(pointer);
    if (pointer === this._downEvent?.pointer) this._cancel();
  }

  protected override resolve(disposition: 'accepted' | 'rejected'): void {
    if (this._hasWon && disposition === 'rejected') this._cancel();
    super.resolve(disposition);
  }

  private _reportDown(): void {
    const down = this._downEvent;
    if (this._hasReportedDown || !down) return;
    this._hasReportedDown = true;
    const { onTapDown } = this.callbacks;
    this.invoke(onTapDown && (() => onTapDown({ globalPosition: down.position })));
  }

  private _reportUp(): void {
    const up = this._upEvent;
    if (!up || !this._hasWon) return;
    const { onTapUp, onTap } = this.callbacks;
    this._reset();
    this.invoke(onTapUp && (() => onTapUp({ globalPosition: up.position })));
    this.invoke(onTap);
  }

  private _cancel(): void {
    const wasDownReported = this._hasReportedDown;
    this._reset();
    if (wasDownReported) this.invoke(this.callbacks.onTapCancel);
  }

  private _reset(): void {
    this._downEvent = null;
    this._upEvent = null;
    this._hasReportedDown = false;
    this._hasWon = false;
  }
}
