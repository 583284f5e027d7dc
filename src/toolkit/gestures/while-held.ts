import type { LongPressCallbacks } from './long-press';
import type { TapCallbacks } from './tap';

/**
 * The callbacks of a button that looks pressed while a finger holds it. They call `onHeld(false)` if the touch ends
 * without a tap. After a tap, the button has to end that look itself.
 */
export const whileHeld = (onHeld: (isHeld: boolean) => void): TapCallbacks & LongPressCallbacks => ({
  onTapDown: () => onHeld(true),
  onTapCancel: () => onHeld(false),
  onLongPress: () => onHeld(true),
  onLongPressUp: () => onHeld(false),
  onLongPressCancel: () => onHeld(false),
});
