import { pace } from '../pace';
import { run } from '../run';
import { hasBoxBeenSeen, isStillSince, noteMovement } from '../stillness';
import { gestureArena } from './arena';
import { distance, type Point, type PointerInput, touchSlop } from './pointer';
import { pointerRouter } from './pointer-router';
import type { GestureRecognizer } from './recognizer';
import { KivoTapGestureRecognizer } from './tap';

export interface GestureBox {
  recognizers(): Iterable<GestureRecognizer>;
  /** Whether the box keeps a touch from what lies in it. A coasting list does: the touch is meant for the list. */
  absorbs?(target: Node): boolean;
}

/**
 * Gives the recognisers for a touch by its place on the screen, such as those for a swipe from the edge. They come
 * before the recognisers of the boxes that the touch meets.
 */
export type GestureWatcher = (event: PointerInput) => Iterable<GestureRecognizer>;

interface Tap {
  place: Point;
  time: number;
  /** The button that the tap hit, and the button's name at that time. */
  button: Element | undefined;
  name: string | null;
  /** Whether the tap hit the area around a dialog, a card or a menu, where the learner sees the page below. */
  isBesidePopup: boolean;
}

interface Touch {
  pointer: number;
  start: Point;
  x: number;
  y: number;
  path: Element[];
  buttons: number;
  isAbsorbed: boolean;
}

const gestureBoxes = new WeakMap<EventTarget, GestureBox>();
const watchers = new Set<GestureWatcher>();
const touches = new Map<number, Touch>();
let lastTouch: { path: Element[]; isAbsorbed: boolean; time: number } | null = null;
let recentTaps: Tap[] = [];
let pointerCount = 0;

/** Milliseconds after a touch in which the browser may still send mouse events and a click for it. */
const clickDelay = 700;

/** Milliseconds after a tap in which a button of another name that has come up at the same spot takes no taps. */
const newButtonPause = 620;
/** The same for an irrevocable button, which has to be read first. */
const irrevocableButtonPause = 1000;
/** Milliseconds after a tap on a toggling button in which a second tap on it is ignored: some tap twice by habit. */
const toggleDoubleTapTime = 400;
const samePlaceDistance = 2 * touchSlop;

export function bindGestures(element: Element, box: GestureBox): () => void {
  gestureBoxes.set(element, box);
  noteMovement(element);
  listen();
  return () => gestureBoxes.delete(element);
}

export function watchGestures(watcher: GestureWatcher): () => void {
  watchers.add(watcher);
  listen();
  return () => watchers.delete(watcher);
}

let isListening = false;

function listen(): void {
  if (isListening) return;
  isListening = true;
  const listenerOptions = { capture: true, passive: true };
  addEventListener('pointerdown', onDown, listenerOptions);
  addEventListener('pointermove', onMove, listenerOptions);
  addEventListener('pointerup', (event) => onEnd(event, 'up'), listenerOptions);
  addEventListener('pointercancel', (event) => onEnd(event, 'cancel'), listenerOptions);
  for (const type of ['mousedown', 'mouseup', 'click', 'dblclick'] as const) addEventListener(type, onMouse, true);
  addEventListener('keydown', onKey);
  addEventListener('dragstart', (event) => event.preventDefault());
  addEventListener('contextmenu', (event) => {
    if (!isTextField(event.target)) event.preventDefault();
  });
}

/**
 * The elements that a touch meets, the innermost first. The browser moves a touch to a button nearby. That helps with
 * small buttons, but near the edge of a row it may hit the next row. So the button nearby doesn't count if something
 * else right under the finger takes taps, unless the button lies in that.
 */
function pathOf({ clientX, clientY, target }: PointerEvent): Element[] {
  const pathUnderFinger = pathFrom(document.elementFromPoint(clientX, clientY));
  const targetPath = pathFrom(target as Element);
  const onlyUnderFinger = pathUnderFinger.filter((element) => !targetPath.includes(element));
  return onlyUnderFinger.some(takesTaps) ? pathUnderFinger : [...onlyUnderFinger, ...targetPath];
}

/** An element and all that it lies in. */
export function pathFrom(element: Element | null): Element[] {
  return element ? [element, ...pathFrom(element.parentElement)] : [];
}

function onDown(event: PointerEvent): void {
  if (event.isPrimary) endLostTouches();
  const path = pathOf(event);
  const start = { x: event.clientX, y: event.clientY };
  const touch: Touch = {
    pointer: ++pointerCount,
    start,
    ...start,
    path,
    buttons: event.buttons,
    isAbsorbed: false,
  };
  touches.set(event.pointerId, touch);
  run('pointer', () => {
    const input = toInput(event, 'down', touch);
    input.isHasty = !isTapMeant(path, start, input.time);
    const isBesidePopup = path[0] instanceof Element && path[0].matches('[data-see-through]');
    const button = buttonOf(path);
    noteTap({ place: start, time: input.time, button, name: nameOf(button), isBesidePopup });
    for (const recognizer of recognizersFor(path, input, touch)) recognizer.addPointer(input);
    pointerRouter.dispatch(input);
    gestureArena.close(input.pointer);
  });
}

/**
 * Ends touches whose end the browser hasn't reported, as may happen when the page under a finger closes. Such a touch
 * would block the pager below it, and all taps there, for good. Called when a first finger comes down: no other can
 * still be there.
 */
function endLostTouches(): void {
  for (const [pointerId, { x, y }] of touches) {
    onEnd(new PointerEvent('pointercancel', { pointerId, clientX: x, clientY: y }), 'cancel');
  }
}

/** The recognisers for a touch: first those of the watchers, then those of inner boxes before outer ones. */
function recognizersFor(path: EventTarget[], input: PointerInput, touch: Touch): GestureRecognizer[] {
  let recognizers: GestureRecognizer[] = [];
  for (const target of path) {
    const box = gestureBoxes.get(target);
    if (!box) continue;
    if (box.absorbs?.(path[0] as Node)) {
      recognizers = [];
      touch.isAbsorbed = true;
    }
    recognizers.push(...box.recognizers());
  }
  return [...[...watchers].flatMap((watcher) => [...watcher(input)]), ...recognizers];
}

/**
 * Whether a person can have meant a tap for what it hits. The tap doesn't count in three cases:
 * - A button there has only just appeared or moved.
 * - Something there has appeared or moved since another tap at the same spot, less than `pauseAfter` ago. For an
 *   exception, see `seeThrough`.
 * - It is the second tap of a double tap on a `toggling` button.
 */
export function isTapMeant(path: EventTarget[], place: Point, time: number): boolean {
  const button = buttonOf(path);
  const isToggle = button?.matches('[data-toggling]');
  if (isToggle && recentTaps.some((tap) => tap.button === button && isWithin(toggleDoubleTapTime, tap, time)))
    return false;
  const isHurried = (tap: Tap) =>
    distance(place, tap.place) <= samePlaceDistance && isWithin(pauseAfter(tap, button), tap, time);
  const earlierTap = recentTaps.find(isHurried);
  const screen = document.documentElement;
  const wasThere = (target: EventTarget) =>
    !earlierTap ||
    (earlierTap.isBesidePopup && target === screen
      ? hasBoxBeenSeen(screen, time)
      : isStillSince(earlierTap.time, target));
  return path.every((target) => wasThere(target) && (!takesTaps(target) || hasBoxBeenSeen(target as Element, time)));
}

/** Milliseconds after a tap in which a button that has come up at the same spot takes no taps. */
function pauseAfter(tap: Tap, button: Element | undefined): number {
  const isIrrevocable = button?.matches('[data-irrevocable]');
  if (tap.name !== nameOf(button)) return isIrrevocable ? irrevocableButtonPause : newButtonPause;
  // After a tap on a button with the same name, the pause is shorter: whoever taps "back" twice wants to go back twice.
  return isIrrevocable ? newButtonPause : 0;
}

function noteTap(tap: Tap): void {
  recentTaps = [...recentTaps.filter((earlier) => isWithin(irrevocableButtonPause, earlier, tap.time)), tap];
}

const isWithin = (milliseconds: number, tap: Tap, time: number) => (time - tap.time) * pace.rate < milliseconds;

const buttonOf = (path: EventTarget[]) => path.find(takesTaps) as Element | undefined;

const nameOf = (button: Element | undefined) => button?.getAttribute('aria-label') ?? button?.textContent ?? null;

export function takesTaps(target: EventTarget): boolean {
  const recognizers = [...(gestureBoxes.get(target)?.recognizers() ?? [])];
  return recognizers.some((recognizer) => recognizer instanceof KivoTapGestureRecognizer);
}

function onMove(event: PointerEvent): void {
  const touch = touches.get(event.pointerId);
  if (!touch) return;
  run('pointer', () => pointerRouter.dispatch(toInput(event, 'move', touch)));
}

function onEnd(event: PointerEvent, type: 'up' | 'cancel'): void {
  const touch = touches.get(event.pointerId);
  if (!touch) return;
  touches.delete(event.pointerId);
  lastTouch = { path: touch.path, isAbsorbed: touch.isAbsorbed, time: event.timeStamp };
  // Forgets the earlier taps after a drag: the learner has looked at the screen again.
  if (distance(touch.start, touch) > touchSlop) recentTaps = [];
  run('pointer', () => {
    if (type === 'cancel') gestureArena.cancel(touch.pointer);
    pointerRouter.dispatch(toInput(event, type, touch));
    if (type === 'up') gestureArena.sweep(touch.pointer);
  });
}

/** The places that a finger has passed since its last event. Some web views report only the last one. */
function trailOf(event: PointerEvent): PointerInput['trail'] {
  const events = (event.type === 'pointermove' && event.getCoalescedEvents?.()) || [];
  return (events.length ? events : [event]).map(({ timeStamp, clientX, clientY }) => ({
    time: timeStamp,
    position: { x: clientX, y: clientY },
  }));
}

function toInput(event: PointerEvent, type: PointerInput['type'], touch: Touch): PointerInput {
  const delta = { x: event.clientX - touch.x, y: event.clientY - touch.y };
  touch.x = event.clientX;
  touch.y = event.clientY;
  return {
    type,
    pointer: touch.pointer,
    position: { x: event.clientX, y: event.clientY },
    delta,
    time: event.timeStamp,
    trail: trailOf(event),
    buttons: event.buttons || touch.buttons,
  };
}

/**
 * The browser sends mouse events and a click after a tap. Those that would press another element than the finger did
 * are dropped: otherwise, the tap that closes a dialog would also press what lay below it. A click without a touch,
 * such as a screen reader sends, counts as a tap.
 */
function onMouse(event: MouseEvent): void {
  const { target } = event;
  // Ignores clicks inside a shadow tree. The client has none, so the tree belongs to something else, such as a browser
  // extension.
  if (event.composedPath()[0] !== target) return;
  const touch = touches.size ? [...touches.values()][0] : lastTouch;
  const followsTouch = touches.size > 0 || (lastTouch !== null && event.timeStamp - lastTouch.time < clickDelay);
  const wasTouched = touch?.path.includes(target as Element) || event.type === 'mouseup';
  if (followsTouch && touch && (touch.isAbsorbed || !wasTouched)) {
    event.preventDefault();
    event.stopImmediatePropagation();
    const touchedElement = touch.path[0] ?? null;
    // Focuses the touched text field, since the browser has sent the event to something nearby instead.
    if (event.type === 'mousedown' && !touch.isAbsorbed && isTextField(touchedElement))
      (touchedElement as HTMLElement).focus();
    return;
  }
  // A touch on a button leaves the focus, and with it the keyboard, where it is.
  if (event.type === 'mousedown' && !isTextField(target)) event.preventDefault();
  if (event.type === 'click' && !followsTouch) pressButton(event);
}

function onKey(event: KeyboardEvent): void {
  if (event.defaultPrevented || isTextField(event.target)) return;
  if (event.key === 'Enter' || event.key === ' ') pressButton(event);
}

function pressButton(event: Event): void {
  for (const target of event.composedPath()) {
    for (const recognizer of gestureBoxes.get(target)?.recognizers() ?? []) {
      if (!(recognizer instanceof KivoTapGestureRecognizer)) continue;
      event.preventDefault();
      const { left, top, width, height } = (target as Element).getBoundingClientRect();
      run('pointer', () => recognizer.press({ x: left + width / 2, y: top + height / 2 }));
      return;
    }
  }
}

export function isTextField(target: EventTarget | null): boolean {
  return target instanceof Element && target.closest('input, textarea, select, [contenteditable]') !== null;
}
