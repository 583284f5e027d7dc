import type { LongPressCallbacks } from './long-press';
import type { TapCallbacks } from './tap';

/**
 * For a button that looks pressed: tells when a finger holds it, and when that has ended without a tap, also where the
 * phone has taken the finger away. What a tap looks like is up to the button.
 */
export const whileHeld = (onHeld: (isHeld: boolean) => void): TapCallbacks & LongPressCallbacks => ({
  onTapDown: () => onHeld(true),
  onTapCancel: () => onHeld(false),
  onLongPress: () => onHeld(true),
  onLongPressUp: () => onHeld(false),
  onLongPressCancel: () => onHeld(false),
});
