import { longPressDeadline, type PointerInput } from './pointer';
import { type GesturePosition, PrimaryPointerGestureRecognizer } from './recognizer';

export interface LongPressCallbacks {
  onLongPress?: (() => void) | undefined;
  onLongPressStart?: ((details: GesturePosition) => void) | undefined;
  onLongPressMoveUpdate?: ((details: GesturePosition) => void) | undefined;
  onLongPressUp?: (() => void) | undefined;
  onLongPressEnd?: ((details: GesturePosition) => void) | undefined;
  /** Called when a long press is cancelled, as by a phone call. */
  onLongPressCancel?: (() => void) | undefined;
}

/** Recognises a finger that rests in one place for half a second. After that, the finger may move. */
export class LongPressGestureRecognizer extends PrimaryPointerGestureRecognizer {
  callbacks: LongPressCallbacks = {};

  constructor() {
    super(longPressDeadline, null);
  }

  protected override didExceedDeadline(): void {
    const start = this.down;
    if (!start) return;
    this.resolve('accepted');
    this.isAccepted = true;
    const { onLongPressStart, onLongPress } = this.callbacks;
    this.invoke(onLongPressStart && (() => onLongPressStart({ globalPosition: start.position })));
    this.invoke(onLongPress);
  }

  protected override handlePrimaryPointer(event: PointerInput): void {
    if (!this.isAccepted) {
      if (event.type === 'up' || event.type === 'cancel') this.resolve('rejected');
      return;
    }
    const { onLongPressMoveUpdate, onLongPressUp, onLongPressEnd, onLongPressCancel } = this.callbacks;
    if (event.type === 'move') {
      this.invoke(onLongPressMoveUpdate && (() => onLongPressMoveUpdate({ globalPosition: event.position })));
    } else if (event.type === 'up') {
      this.invoke(onLongPressEnd && (() => onLongPressEnd({ globalPosition: event.position })));
      this.invoke(onLongPressUp);
    } else if (event.type === 'cancel') {
      this.invoke(onLongPressCancel);
    }
  }

  /** Does nothing: to have won the touch isn't enough, the finger also has to rest until the deadline. */
  override acceptGesture(): void {}
}
