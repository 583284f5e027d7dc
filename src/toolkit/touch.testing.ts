import type { ReactNode } from 'react';
import { afterEach, beforeAll, beforeEach, vi } from 'vitest';
import { cdp, page } from 'vitest/browser';
import { runApp } from './app';
import { delay, frameTime } from './clock';
import { setErrorHook } from './errors';
import { isTapMeant, pathFrom, takesTaps } from './gestures/gesture-binding';
import { pointerRouter } from './gestures/pointer-router';
import { pace } from './pace';
import { noteMovement } from './stillness';
import { updateWindow, windowMetrics } from './window';

export { pathFrom };

interface DevTools {
  send(method: string, params?: object): Promise<unknown>;
}

const devTools = () => cdp() as unknown as DevTools;

/** How many times as fast as normal things move in tests, to save time. Tests of movements call `moveAsInLife`. */
const testPace = 8;

async function setPace(rate: number): Promise<void> {
  pace.rate = rate;
  await devTools().send('Animation.setPlaybackRate', { playbackRate: rate });
}

/** Until the test ends, things move as fast as in life, or slower with a `rate` below 1. */
export const moveAsInLife = (rate = 1) => setPace(rate);

// This is also the browser's first command, and has to be sent alone: it waits for the connection, and others sent with
// it would overtake it.
beforeAll(() => setPace(testPace));
afterEach(async () => {
  if (pace.rate !== testPace) await setPace(testPace);
});

/**
 * A finger on the browser's touch screen. Places are in the test page's own pixels. Its events carry the time that the
 * test spent between them, not what a busy machine took to deliver them, so a flick is as fast everywhere.
 */
export class Finger {
  private static readonly _fingersDown = new Map<Finger, { x: number; y: number }>();
  /** Milliseconds since the epoch: the last event's time, and when it was delivered. */
  private static _eventTime = 0;
  private static _deliveryTime = 0;
  private static _unansweredCount = 0;

  /** Waits until no finger is down, and the browser has answered all touch events. */
  static async untilLifted(): Promise<void> {
    while (Finger._fingersDown.size || Finger._unansweredCount) await delay(100);
  }

  /**
   * Taps all places at once, each with a finger of its own. No event waits for the one before it, since a delay could
   * turn the taps into long presses. With a `pause`, the browser is told that the taps come that many milliseconds
   * after the last touch.
   */
  static async tap(places: [number, number][], pause?: number): Promise<void> {
    const sent: Promise<void>[] = [];
    const fingers = places.map(([x, y], index) => {
      const finger = new Finger();
      Finger._fingersDown.set(finger, { x, y });
      sent.push(Finger._send('touchStart', index ? 0 : pause));
      return finger;
    });
    for (const finger of fingers) sent.push(finger.up(0));
    await Promise.all(sent);
  }

  static async down(x: number, y: number): Promise<Finger> {
    const finger = new Finger();
    Finger._fingersDown.set(finger, { x, y });
    await Finger._send('touchStart');
    return finger;
  }

  async move(x: number, y: number, milliseconds?: number): Promise<void> {
    Finger._fingersDown.set(this, { x, y });
    await Finger._send('touchMove', milliseconds);
  }

  /** Moves evenly, one step a frame. */
  async glide(x: number, y: number, steps = 10): Promise<void> {
    const from = Finger._fingersDown.get(this) ?? { x, y };
    for (let i = 1; i <= steps; i++) {
      await this.move(from.x + ((x - from.x) * i) / steps, from.y + ((y - from.y) * i) / steps, 16);
      await frame();
    }
    Finger._deliveryTime = Date.now();
  }

  async up(milliseconds?: number): Promise<void> {
    const lifted = [...Finger._fingersDown].filter(([finger]) => finger === this);
    Finger._fingersDown.delete(this);
    await Finger._send('touchEnd', milliseconds, lifted);
  }

  async cancel(): Promise<void> {
    Finger._fingersDown.delete(this);
    await Finger._send('touchCancel');
    // Waits until the page has handled the event. The browser reports a cancel as done before that.
    await frame();
  }

  private static async _send(type: string, milliseconds?: number, fingers = [...Finger._fingersDown]): Promise<void> {
    const now = Date.now();
    if (type === 'touchStart' && milliseconds === undefined) Finger._eventTime = now;
    else Finger._eventTime += milliseconds ?? now - Finger._deliveryTime;
    const touchPoints = fingers.map(([finger, place]) => ({ ...inWindow(place), id: finger._id }));
    Finger._unansweredCount++;
    await devTools().send('Input.dispatchTouchEvent', {
      type,
      touchPoints: type === 'touchCancel' ? [] : touchPoints,
      timestamp: Finger._eventTime / 1000,
    });
    Finger._unansweredCount--;
    Finger._deliveryTime = Date.now();
  }

  private static _count = 0;
  private readonly _id = ++Finger._count;
}

/** Types letters that the keyboard is still composing, and then the text that they become, if `result` is given. */
export async function compose(letters: string, result?: string): Promise<void> {
  const { length } = letters;
  await devTools().send('Input.imeSetComposition', { text: letters, selectionStart: length, selectionEnd: length });
  if (result !== undefined) await devTools().send('Input.insertText', { text: result });
}

/** Touches a place as soon as a person can have seen what is there. */
export async function tap(x: number, y: number): Promise<void> {
  await untilSeen([[x, y]]);
  await Finger.tap([[x, y]]);
}

/**
 * Taps like `tap`. Gives a function that tells whether a second tap there would count, a number of milliseconds later.
 * These are milliseconds at normal speed (`pace.rate` 1).
 */
export async function tapFirst(x: number, y: number): Promise<(milliseconds: number) => boolean> {
  let time = 0;
  const note = ({ timeStamp }: Event) => {
    time = timeStamp;
  };
  addEventListener('pointerdown', note, { capture: true, once: true });
  await tap(x, y);
  return (milliseconds) => isPlaceSeen(x, y, time + milliseconds / pace.rate);
}

/** Taps right after the last touch, so soon that nobody can have seen what that one brought. */
export const tapHastily = (x: number, y: number) => Finger.tap([[x, y]], 0);

/** Turns a place of the test page into one of the browser's window: the page lies in a frame, which may be scaled. */
function inWindow({ x, y }: { x: number; y: number }) {
  const frameBox = window.frameElement?.getBoundingClientRect();
  const scale = frameBox ? frameBox.width / innerWidth : 1;
  return { x: (frameBox?.left ?? 0) + x * scale, y: (frameBox?.top ?? 0) + y * scale };
}

export async function swipe(from: [number, number], to: [number, number], steps = 8): Promise<void> {
  const finger = await Finger.down(...from);
  await finger.glide(...to, steps);
  await finger.up();
}

let wheelTime = 0;

/**
 * Turns the mouse wheel over an element, and tells whether anything there has reacted. For the page, at least a second
 * has passed since the last turn.
 */
export async function turnWheel(
  element: Element | null,
  deltas: { deltaX?: number; deltaY?: number },
): Promise<boolean> {
  // Waits a moment, or the page would take two turns of the wheel for a single long one.
  await delay(2 * frameTime);
  const event = new WheelEvent('wheel', { ...deltas, bubbles: true, cancelable: true });
  wheelTime = Math.max(wheelTime + 1000, event.timeStamp);
  Object.defineProperty(event, 'timeStamp', { value: wheelTime });
  return !element?.dispatchEvent(event);
}

export function frame(): Promise<number> {
  return new Promise(requestAnimationFrame);
}

/** The first uncaught error of a test. It may be why the test waits in vain. */
let firstUncaughtError: unknown;
const noteError = (error: unknown) => {
  firstUncaughtError ??= error;
};
// Set as properties: with `addEventListener`, the runner would no longer fail for these errors.
window.onerror = (_message, _file, _line, _column, error) => noteError(error);
window.onunhandledrejection = ({ reason }) => noteError(reason);
const previousErrorHook = setErrorHook((failure) => {
  noteError(failure.error);
  previousErrorHook(failure);
});
beforeEach(() => {
  firstUncaughtError = undefined;
});

/** Waits until a condition gives something truthy, and gives that. Fails after 30 s, enough for a busy machine. */
export async function until<T>(condition: () => T | Promise<T>) {
  try {
    return await vi.waitUntil(condition, { timeout: 30_000, interval: 20 });
  } catch (error) {
    const text = document.body.textContent.replace(/\s+/g, ' ').slice(0, 500);
    const failure = new Error(`${error}\nThe page says: ${text}`, { cause: firstUncaughtError });
    // Leaves out the lines of `.testing` files, so that the first line shown is the test's own.
    failure.stack = failure.stack?.replace(/\n +at .*\.testing\.tsx?.*/g, '');
    throw failure;
  }
}

export function middle(element: Element | null): [number, number] {
  if (!element) throw new Error('There is no such element to touch.');
  const box = element.getBoundingClientRect();
  return [box.left + box.width / 2, box.top + box.height / 2];
}

/** Whether the first finger of a tap came down before a person could know what it hits. */
let wasHasty: boolean | null = null;
pointerRouter.addGlobalHandler(({ type, isHasty = false }) => {
  if (type === 'down') wasHasty ??= isHasty;
});

/**
 * Taps the places that `findPlaces` gives. If the page changed just before the tap, as on a busy machine, finds them
 * anew and taps again.
 */
async function tapWhenSeen(findPlaces: () => Promise<[number, number][]>): Promise<void> {
  do {
    const places = await findPlaces();
    wasHasty = null;
    await Finger.tap(places);
  } while (wasHasty);
}

/** Touches an element as soon as it is there, stands still, is covered by nothing and takes taps. */
export function press(find: () => Element | null): Promise<void> {
  return tapWhenSeen(async () => [await placeToPress(find)]);
}

/** As `press`, with two fingers that come down before either goes up. */
export function pressWithTwoFingers(find: () => Element | null): Promise<void> {
  return tapWhenSeen(async () => {
    const [x, y] = await placeToPress(find);
    const places: [number, number][] = [
      [x - 10, y],
      [x + 10, y],
    ];
    await untilSeen(places);
    return places;
  });
}

/** Waits until `press` would touch an element, and gives the element's middle. */
export async function placeToPress(find: () => Element | null): Promise<[number, number]> {
  const place = await until(async () => {
    const element = find();
    if (!element) return null;
    const place = middle(element);
    // Waits some frames: a movement begins and ends so slowly that one frame may not show it.
    for (let i = 0; i < 4; i++) await frame();
    const isStill = String(place) === String(middle(element));
    const hit = document.elementFromPoint(...place);
    return isStill && element.contains(hit) && pathFrom(hit).some(reactsToTaps) && place;
  });
  await untilSeen([place as [number, number]]);
  return place as [number, number];
}

/**
 * Waits until a person can have seen what is there. On a busy machine, even what moves stands still for long between
 * two frames, so this looks right after a frame.
 */
async function untilSeen(places: [number, number][]): Promise<void> {
  await until(async () => {
    await frame();
    await afterFrame();
    return places.every((place) => isPlaceSeen(...place));
  });
}

/** Waits until the present frame has moved all that it moves. Uses no timer, since a test may have replaced those. */
function afterFrame(): Promise<void> {
  return new Promise((resolve) => {
    const { port1, port2 } = new MessageChannel();
    port1.onmessage = () => {
      port1.close();
      resolve();
    };
    port2.postMessage(null);
  });
}

/**
 * Whether a person can have seen what lies at a place, so that a tap there counts. The default `time` is 10 ms ago,
 * since the clock by which events are stamped may be a little behind.
 */
export function isPlaceSeen(x: number, y: number, time = performance.now() - 10): boolean {
  return isTapMeant(pathFrom(document.elementFromPoint(x, y)), { x, y }, time);
}

const reactsToTaps = (element: Element) => takesTaps(element) || element.matches('a, button, input, label, textarea');

const usualSize = { width: 390, height: 844 };

/** Gives the screen another size until the test ends. */
export async function setScreen(width: number, height: number): Promise<void> {
  await page.viewport(width, height);
  updateWindow({ width, height });
}

const removeBoxes: (() => void)[] = [];

/**
 * Shows a widget in a box that fills the page, until the test ends. The elements that it has from the start count as
 * long visible, so they take taps at once.
 */
export function show(widget: ReactNode): HTMLElement {
  const box = document.createElement('div');
  box.style.cssText = 'position: fixed; inset: 0; touch-action: none; user-select: none';
  document.body.append(box);
  const end = runApp(box, widget);
  for (const element of box.querySelectorAll('*')) noteMovement(element, -1000);
  removeBoxes.push(() => {
    end();
    box.remove();
  });
  return box;
}

afterEach(async () => {
  for (const remove of removeBoxes.splice(0)) remove();
  const { width, height } = windowMetrics.value;
  if (width !== usualSize.width || height !== usualSize.height) await setScreen(usualSize.width, usualSize.height);
});
