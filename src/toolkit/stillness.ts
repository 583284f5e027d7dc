import { pace } from './pace';

/** Milliseconds that a person needs to see what has just come, or come to rest. */
const timeToSee = 250;

/** When each element last moved or came, as far as that matters to a finger. */
const movedAt = new WeakMap<Element, number>();

/** Told while an element slides or fades, or before, with the milliseconds that it will take. */
export function noteMovement(element: Element | null = document.documentElement, milliseconds = 0): void {
  if (element) movedAt.set(element, performance.now() + milliseconds / pace.rate);
}

/** For the `ref` of what asks something: nobody who answers it sooner has read it. */
export const toBeRead = (element: Element | null) => noteMovement(element, 400);

const isSeen = (element: Element, time: number) =>
  (time - (movedAt.get(element) ?? Number.NEGATIVE_INFINITY)) * pace.rate >= timeToSee;

/**
 * Marks a box in which taps decide something for good. They count there once all that it lies in has come to rest and is
 * seen. Swipes, and taps elsewhere, count at once.
 */
export const decisive = { 'data-decisive': true };

/**
 * Whether a finger that comes down on a box at some time can know what it touches. A hasty second tap was meant for what
 * was there before.
 */
export function isKnown(box: Element, time: number): boolean {
  if (!box.closest('[data-decisive]')) return isSeen(box, time);
  for (let element: Element | null = box; element; element = element.parentElement) {
    if (!isSeen(element, time)) return false;
  }
  return true;
}
