import { lerp } from '../animation/curves';
import { frameTime, Timer } from '../clock';
import type { Axis } from './physics';

export interface WheelStep {
  /** Two fingers on a touch pad never go quite straight, but mean one axis. */
  axis: Axis;
  delta: number;
  /**
   * Whether it begins a push, for what each push does once: turn a page, say. A notch of a mouse's wheel is one. So is a
   * swipe on a touch pad, though its steps go on for a second or two after the fingers have left, ever slower.
   */
  isPush: boolean;
}

/** No two pushes follow each other sooner. */
const leastPause = 250;
/** A wheel that is turned on and on, and hardly slower, pushes again after so long. Slower fingers only scroll. */
const longPush = 600;
const fastSpeed = 25;
/** After a longer pause the wheel has stood still. */
const longestStep = 50;
/** Runs on while the page is busy, which then hears of all that has come meanwhile as of one step, however long. */
const rest = new Timer(2 * frameTime, () => {});
/** Fingers lean to a side as they come and go, which is slow. Only beyond this speed it is sure which way they mean. */
const sureSpeed = 6;

/** How much of something is left after a while, where it fades within about that duration. */
const share = (milliseconds: number, duration: number) => Math.exp(-milliseconds / duration);

/** How a wheel turns along one axis. Its speeds are in pixels a frame. */
class Course {
  /** That of the last few steps, below zero on the way back. */
  speed = 0;
  /** Goes down with the speed, and up much slower. What is far above it comes from fingers that push again. */
  private _ebb = 0;
  /** The highest speed since the last push. */
  private _peak = 0;

  follow(delta: number, pause: number): void {
    const step = rest.isActive ? pause : Math.min(pause, longestStep);
    const before = this.speed * share(pause - step, 35);
    this.speed = lerp((delta * frameTime) / Math.max(step, frameTime), before, share(step, 35));
    const speed = Math.abs(this.speed);
    this._ebb = Math.min(Math.abs(before), speed, lerp(speed, this._ebb, share(pause, 150)));
    this._peak = Math.max(this._peak, speed);
  }

  /** Whether it is being pushed, by what has come since the last push. */
  takePush(sinceLast: number): boolean {
    const speed = Math.abs(this.speed);
    const isNew = sinceLast >= leastPause && speed > 2 * this._ebb + 1;
    const goesOn = sinceLast >= longPush && speed > Math.max(fastSpeed, 0.85 * this._peak);
    if (!isNew && !goesOn) return false;
    this._ebb = this._peak = speed;
    return true;
  }
}

const courses = { horizontal: new Course(), vertical: new Course() };
let movedAt = Number.NEGATIVE_INFINITY;
let pushedAt = Number.NEGATIVE_INFINITY;
const steps = new WeakMap<WheelEvent, WheelStep>();

/** What a step of the wheel means. All that lies around the pointer hears of it, and it counts once. */
export function wheelStep(event: WheelEvent): WheelStep {
  const known = steps.get(event);
  if (known) return known;
  const { deltaX, deltaY, shiftKey, timeStamp } = event;
  const deltas = shiftKey ? { horizontal: deltaX || deltaY, vertical: 0 } : { horizontal: deltaX, vertical: deltaY };
  courses.horizontal.follow(deltas.horizontal, timeStamp - movedAt);
  courses.vertical.follow(deltas.vertical, timeStamp - movedAt);
  movedAt = timeStamp;
  rest.start();
  const across = Math.abs(courses.horizontal.speed);
  const along = Math.abs(courses.vertical.speed);
  const axis = across > along ? 'horizontal' : 'vertical';
  const isSure = Math.min(across, along) < 0.3 || Math.max(across, along) > sureSpeed;
  const isPush = isSure && courses[axis].takePush(timeStamp - pushedAt);
  if (isPush) pushedAt = timeStamp;
  const step: WheelStep = { axis, delta: deltas[axis], isPush };
  steps.set(event, step);
  return step;
}
