import type { ReactNode } from 'react';
import { afterEach, vi } from 'vitest';
import { cdp } from 'vitest/browser';
import { runApp } from './app';
import { isTapMeant } from './gestures/gesture-binding';
import { noteMovement } from './stillness';

interface Session {
  send(method: string, params?: object): Promise<unknown>;
}

const session = () => cdp() as unknown as Session;

/**
 * A finger on the browser's real touch screen. Places are in the test page's own pixels. Its events carry the time that
 * the test spent between them, not what a busy machine took to deliver them, so a flick is as fast everywhere.
 */
export class Finger {
  private static readonly _down = new Map<Finger, { x: number; y: number }>();
  /** Milliseconds since the epoch: the last event's time, and when it was delivered. */
  private static _time = 0;
  private static _delivered = 0;

  static async down(x: number, y: number): Promise<Finger> {
    const finger = new Finger();
    Finger._down.set(finger, { x, y });
    await Finger._send('touchStart');
    return finger;
  }

  async move(x: number, y: number, milliseconds?: number): Promise<void> {
    Finger._down.set(this, { x, y });
    await Finger._send('touchMove', milliseconds);
  }

  /** Moves evenly, one step a frame. */
  async glide(x: number, y: number, steps = 10): Promise<void> {
    const from = Finger._down.get(this) ?? { x, y };
    for (let i = 1; i <= steps; i++) {
      await this.move(from.x + ((x - from.x) * i) / steps, from.y + ((y - from.y) * i) / steps, 16);
      await frame();
    }
    Finger._delivered = Date.now();
  }

  async up(): Promise<void> {
    const lifted = [...Finger._down].filter(([finger]) => finger === this);
    Finger._down.delete(this);
    await Finger._send('touchEnd', undefined, lifted);
  }

  async cancel(): Promise<void> {
    Finger._down.delete(this);
    await Finger._send('touchCancel');
    // The browser reports all other events once the page has handled them, but this one before that.
    await frame();
  }

  private static async _send(
    type: string,
    milliseconds = Date.now() - Finger._delivered,
    fingers = [...Finger._down],
  ): Promise<void> {
    Finger._time = type === 'touchStart' ? Date.now() : Finger._time + milliseconds;
    const touchPoints = fingers.map(([finger, place]) => ({ ...inWindow(place), id: finger._id }));
    await session().send('Input.dispatchTouchEvent', {
      type,
      touchPoints: type === 'touchCancel' ? [] : touchPoints,
      timestamp: Finger._time / 1000,
    });
    Finger._delivered = Date.now();
  }

  private static _count = 0;
  private readonly _id = ++Finger._count;
}

/** Touches a place as soon as a person can have seen what is there. */
export async function tap(x: number, y: number, tapCount = 1): Promise<void> {
  await until(() => isTapKnown(x, y));
  await tapHastily(x, y, tapCount);
}

/** The browser itself lifts the finger again, so that no machine is too busy for a short touch. */
export async function tapHastily(x: number, y: number, tapCount = 1): Promise<void> {
  const gesture = { ...inWindow({ x, y }), tapCount, duration: 30, gestureSourceType: 'touch' };
  await session().send('Input.synthesizeTapGesture', gesture);
}

/** The test page lies in a frame, which may be scaled. */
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

export function frame(): Promise<number> {
  return new Promise(requestAnimationFrame);
}

/** Waits as long as a busy machine may need, and gives what came. */
export async function until<T>(condition: () => T | Promise<T>) {
  try {
    return await vi.waitUntil(condition, { timeout: 30_000, interval: 20 });
  } catch (error) {
    throw new Error(`${error}\nThe page says: ${document.body.textContent.replace(/\s+/g, ' ').slice(0, 500)}`);
  }
}

export function middle(element: Element | null): [number, number] {
  if (!element) throw new Error('There is no such element to touch.');
  const box = element.getBoundingClientRect();
  return [box.left + box.width / 2, box.top + box.height / 2];
}

/** Touches an element as soon as it is there, stands still, is covered by nothing and takes taps. */
export async function press(find: () => Element | null): Promise<void> {
  await tapHastily(...(await placeToPress(find)));
}

/** As `press`, with two fingers that come down before either goes up. */
export async function pressWithTwoFingers(find: () => Element | null): Promise<void> {
  const [x, y] = await placeToPress(find);
  const fingers = [await Finger.down(x - 10, y), await Finger.down(x + 10, y)];
  for (const finger of fingers) await finger.up();
}

/** The middle of an element, once `press` would touch it. */
export async function placeToPress(find: () => Element | null): Promise<[number, number]> {
  const place = await until(async () => {
    const element = find();
    if (!element) return null;
    const place = middle(element);
    // Some frames, since a movement begins and ends slowly.
    for (let i = 0; i < 4; i++) await frame();
    const isStill = String(place) === String(middle(element));
    return isStill && element.contains(document.elementFromPoint(...place)) && isTapKnown(...place) && place;
  });
  return place as [number, number];
}

/** Whether a person can have seen what is there. */
function isTapKnown(x: number, y: number): boolean {
  return isTapMeant(pathFrom(document.elementFromPoint(x, y)), performance.now());
}

function pathFrom(element: Element | null): Element[] {
  return element ? [element, ...pathFrom(element.parentElement)] : [];
}

const shown: (() => void)[] = [];

/** Shows a widget in a box that fills the page, until the test ends. Whoever taps on it has had the time to see it. */
export function show(widget: ReactNode): HTMLElement {
  const box = document.createElement('div');
  box.style.cssText = 'position: fixed; inset: 0; touch-action: none; user-select: none';
  document.body.append(box);
  const end = runApp(box, widget);
  for (const element of box.querySelectorAll('*')) noteMovement(element, -1000);
  shown.push(() => {
    end();
    box.remove();
  });
  return box;
}

afterEach(() => {
  for (const end of shown.splice(0)) end();
});
