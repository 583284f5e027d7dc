import { pace } from './pace';

/** Milliseconds that a person needs to see what has just come, or come to rest. */
const timeToSee = 250;

/** When each element last moved or came, as far as that matters to a finger. */
const movedAt = new WeakMap<Element, number>();

/** Told while an element slides or fades, or before, with the milliseconds that it will take. */
export function noteMovement(element: Element | null = document.documentElement, milliseconds = 0): void {
  if (element) movedAt.set(element, performance.now() + milliseconds / pace.rate);
}

/**
 * Marks a box in which taps decide something for good. They count there once all that it lies in has come to rest and is
 * seen. Swipes, and taps elsewhere, count at once.
 */
export const decisive = { 'data-decisive': true };

/**
 * Whether a finger that comes down on a box at some time can know what it touches. The second of two quick taps in one
 * place was meant for what was there at the time of the first.
 */
export function isKnown(box: Element, time: number, firstTap = time): boolean {
  const latest = Math.min(time - timeToSee / pace.rate, firstTap);
  const isSeen = (element: Element) => (movedAt.get(element) ?? Number.NEGATIVE_INFINITY) <= latest;
  if (!box.closest('[data-decisive]')) return isSeen(box);
  for (let element: Element | null = box; element; element = element.parentElement) {
    if (!isSeen(element)) return false;
  }
  return true;
}
