import type { LongPressCallbacks } from './long-press';
import type { TapCallbacks } from './tap';

/**
 * For a button that looks pressed: tells when a finger holds it, and when that has ended without a tap, or because the
 * phone has taken the touch away. After a tap, the button has to end that look itself.
 */
export const whileHeld = (onHeld: (isHeld: boolean) => void): TapCallbacks & LongPressCallbacks => ({
  onTapDown: () => onHeld(true),
  onTapCancel: () => onHeld(false),
  onLongPress: () => onHeld(true),
  onLongPressUp: () => onHeld(false),
  onLongPressCancel: () => onHeld(false),
});
