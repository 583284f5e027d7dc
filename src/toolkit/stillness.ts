import { pace } from './pace';

/** Milliseconds that a person needs to see what has just come, or come to rest. */
const timeToSee = 250;

/**
 * The time at which each element last moved or appeared, by `performance.now()`. While a movement lasts whose length
 * was given beforehand, that is the time at which it will end.
 */
const movedAt = new WeakMap<EventTarget, number>();

/**
 * To be called while an element slides or fades, or beforehand with the milliseconds that it will take. Without an
 * element, the whole screen counts as moving, for something that covers others or uncovers them.
 */
export function noteMovement(element: Element | null = document.documentElement, milliseconds = 0): void {
  if (element) movedAt.set(element, performance.now() + milliseconds / pace.rate);
}

/**
 * Calls `noteMovement` at each step of a movement until it comes to rest: of a dialog that opens or closes, or of a
 * pager between two pages.
 */
export class Movement {
  private _restPlace = Number.NaN;

  /**
   * The distance from a place of rest below which the thing looks still, as a share of the way between two such places.
   */
  constructor(private readonly _unnoticed = 0.01) {}

  /** To be called at each step of the movement. Whole numbers are the places of rest. */
  to(place: number, elements: Iterable<Element> = [document.documentElement]): void {
    const rest = Math.abs(place - Math.round(place)) < this._unnoticed ? Math.round(place) : Number.NaN;
    if (rest === this._restPlace) return;
    this._restPlace = rest;
    for (const element of elements) noteMovement(element);
  }
}

/**
 * Marks a box in which taps decide something for good. They count only once the button, and all that it lies in, have
 * stood still long enough to be seen. Outside such a box, only the button has to stand still. Swipes count at once.
 */
export const decisive = { 'data-decisive': true };

/**
 * As `decisive`, for a button whose tap can't be undone, and which may come up right where the learner has just tapped.
 */
export const irrevocable = { ...decisive, 'data-irrevocable': true };

/** Marks a button whose second tap undoes the first. A double tap there counts as one tap. */
export const toggling = { 'data-toggling': true };

/**
 * Marks the area around a dialog, a card or a choice. Whoever taps there has already seen the page below, so that page
 * soon takes the next tap.
 */
export const seeThrough = { 'data-see-through': true };

/** Whether an element was there already at a given time, and hasn't moved since. */
export function isStillSince(time: number, target: EventTarget): boolean {
  return (movedAt.get(target) ?? Number.NEGATIVE_INFINITY) <= time;
}

/** Whether a person who touches a box at a given time has had long enough to see it there. */
export function isBoxKnown(box: Element, time: number): boolean {
  const latest = time - timeToSee / pace.rate;
  if (!box.closest('[data-decisive]')) return isStillSince(latest, box);
  for (let element: Element | null = box; element; element = element.parentElement) {
    if (!isStillSince(latest, element)) return false;
  }
  return true;
}
