import { clamp } from '~/toolkit/animation/curves';
import type { ClipScope } from './clip-scope';

/**
 * How far a clip has played (`played`) and where its focus sentence begins, both as fractions of its length. `position`
 * and `duration` are in milliseconds.
 */
export function clipProgress({ controller, focusSentence }: ClipScope) {
  const { duration, position = 0 } = controller?.value ?? {};
  const fractionAt = (time: number) => (duration ? clamp(time / duration, 0, 1) : 0);
  return {
    position,
    duration: duration ?? 0,
    played: fractionAt(position),
    focusPoint: fractionAt(focusSentence?.beginTime ?? 0),
  };
}
