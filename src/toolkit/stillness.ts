import { pace } from './pace';

/** Milliseconds that a person needs to see what has just come, or come to rest. */
const timeToSee = 250;

/** When each element last moved or came, as far as that matters to a finger. */
const movedAt = new WeakMap<EventTarget, number>();

/**
 * Told while an element slides or fades, or before, with the milliseconds that it will take. What covers others, or
 * uncovers them, moves the whole screen.
 */
export function noteMovement(element: Element | null = document.documentElement, milliseconds = 0): void {
  if (element) movedAt.set(element, performance.now() + milliseconds / pace.rate);
}

/** Something that comes and goes, or passes from one place of rest to the next. */
export class Movement {
  private _rest = Number.NaN;

  /** Around a place of rest, what moves by less than a share of its whole way, or of a fade, looks still. */
  constructor(private readonly _unnoticed = 0.01) {}

  /** Told at each step where it is. Whole numbers are the places of rest. */
  to(place: number, elements: Iterable<Element> = [document.documentElement]): void {
    const rest = Math.abs(place - Math.round(place)) < this._unnoticed ? Math.round(place) : Number.NaN;
    if (rest === this._rest) return;
    this._rest = rest;
    for (const element of elements) noteMovement(element);
  }
}

/**
 * Marks a box in which taps decide something for good. They count there once all that it lies in has come to rest and is
 * seen. Swipes, and taps elsewhere, count at once.
 */
export const decisive = { 'data-decisive': true };

/** As `decisive`, for what can't be taken back and may come up right where the learner has tapped to go on. */
export const irrevocable = { ...decisive, 'data-irrevocable': true };

/** Marks a button whose next tap takes the last one back. A double tap counts once there. */
export const toggling = { 'data-toggling': true };

/** Marks what lies around a dialog, a card or a choice. Whoever taps there sees the page below. */
export const seeThrough = { 'data-see-through': true };

/** Whether something was there already at a time, and hasn't moved since. */
export function isStillSince(time: number, target: EventTarget): boolean {
  return (movedAt.get(target) ?? Number.NEGATIVE_INFINITY) <= time;
}

/** Whether a finger that comes down on a box at some time can know what it touches. */
export function isKnown(box: Element, time: number): boolean {
  const latest = time - timeToSee / pace.rate;
  if (!box.closest('[data-decisive]')) return isStillSince(latest, box);
  for (let element: Element | null = box; element; element = element.parentElement) {
    if (!isStillSince(latest, element)) return false;
  }
  return true;
}
