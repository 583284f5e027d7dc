/** Milliseconds that a person needs to see what has just come to rest. */
const timeToSee = 250;

let movedAt = Number.NEGATIVE_INFINITY;

/** Told by pages, dialogs and sheets while they slide or fade, or before, with the milliseconds that it will take. */
export function noteMovement(milliseconds = 0): void {
  movedAt = Math.max(movedAt, performance.now() + milliseconds);
}

/** Whether a finger that comes down at some time can know what it touches. */
export const isSeen = (time: number) => time - movedAt >= timeToSee;

/**
 * Marks a box in which taps decide something for good. They count there once what has come in is seen: a hasty second
 * tap was meant for what was there before. Swipes, and taps elsewhere, count at once.
 */
export const decisive = { 'data-decisive': true };

export const isDecisive = (element: Element | null) => Boolean(element?.closest('[data-decisive]'));
