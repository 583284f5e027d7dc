import { pace } from './pace';

/** Milliseconds that a person needs to see what has just appeared, or come to rest. */
const timeToSee = 250;

/**
 * The time at which each element last moved or appeared, by `performance.now()`. During a movement of known length, it
 * is the time at which that will end.
 */
const movementTimes = new WeakMap<EventTarget, number>();

/**
 * Notes that an element moves, fades or appears, so that taps there may not count for a moment: see `isTapMeant`. If
 * that takes a known time, one call with those `milliseconds` is enough. By default, the element is the whole screen,
 * as when something covers or uncovers it.
 */
export function noteMovement(element: Element | null = document.documentElement, milliseconds = 0): void {
  if (element) movementTimes.set(element, performance.now() + milliseconds / pace.rate);
}

/**
 * Calls `noteMovement` at each step of a movement until it comes to rest, such as that of a dialog that opens, or of a
 * pager that turns.
 */
export class Movement {
  private _restPosition = Number.NaN;

  /** Closer than `_restTolerance` to a position of rest, the thing already looks still. */
  constructor(private readonly _restTolerance = 0.01) {}

  /** To be called at each step of the movement. Whole numbers are the places of rest. */
  to(place: number, elements: Iterable<Element> = [document.documentElement]): void {
    const restPosition = Math.abs(place - Math.round(place)) < this._restTolerance ? Math.round(place) : Number.NaN;
    if (restPosition === this._restPosition) return;
    this._restPosition = restPosition;
    for (const element of elements) noteMovement(element);
  }
}

/**
 * Marks a box whose buttons decide something, such as a dialog. Taps count only once the button, and all that it lies
 * in, have stood still long enough to be seen. Swipes count at once.
 */
export const decisive = { 'data-decisive': true };

/**
 * As `decisive`, for a button whose tap can't be undone. If it comes up right where the learner has just tapped, it
 * ignores taps for longer than other buttons do.
 */
export const irrevocable = { ...decisive, 'data-irrevocable': true };

/** Marks a button whose second tap undoes the first. A double tap there counts as one tap. */
export const toggling = { 'data-toggling': true };

/**
 * Marks the area around a dialog, a card or a menu. Whoever taps there has already seen the page below, so that page
 * takes taps again soon after.
 */
export const seeThrough = { 'data-see-through': true };

/** Whether no movement of an element has been noted since a given time. */
export function isStillSince(time: number, target: EventTarget): boolean {
  return (movementTimes.get(target) ?? Number.NEGATIVE_INFINITY) <= time;
}

/** Whether a person who touches a box at a given time has had long enough to see it there. */
export function hasBoxBeenSeen(box: Element, time: number): boolean {
  const latestMovementTime = time - timeToSee / pace.rate;
  if (!box.closest('[data-decisive]')) return isStillSince(latestMovementTime, box);
  for (let element: Element | null = box; element; element = element.parentElement) {
    if (!isStillSince(latestMovementTime, element)) return false;
  }
  return true;
}
