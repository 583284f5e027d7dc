export interface Point {
  x: number;
  y: number;
}

export const origin: Point = { x: 0, y: 0 };

export function distance(a: Point, b: Point): number {
  return Math.hypot(a.x - b.x, a.y - b.y);
}

/** An event of a finger or a mouse button, in the window's coordinates. */
export interface PointerInput {
  type: 'down' | 'move' | 'up' | 'cancel';
  pointer: number;
  position: Point;
  /** How far the pointer has moved since its last event. */
  delta: Point;
  /** Milliseconds, by `performance.now()`. */
  time: number;
  /**
   * The places that the pointer has passed since its last event, up to `position`. A phone that stutters reports many
   * at once.
   */
  trail: { time: number; position: Point }[];
  buttons: number;
  /** Whether the finger came down too soon to mean a tap on what it hits: see `isTapMeant`. */
  isHasty?: boolean;
}

export const primaryButton = 1;

/** Pixels that a finger may move and still mean a tap. */
export const touchSlop = 18;
export const pressDeadline = 100;
export const longPressDeadline = 500;
export const doubleTapTimeout = 300;
export const doubleTapSlop = 100;
export const minFlingVelocity = 50;
export const maxFlingVelocity = 8000;
