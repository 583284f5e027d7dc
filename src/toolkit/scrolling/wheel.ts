import { lerp } from '../animation/curves';
import { frameTime, Timer } from '../clock';
import type { Axis } from './physics';

export interface WheelStep {
  /** The axis that is meant: two fingers on a touch pad seldom move quite straight. */
  axis: Axis;
  delta: number;
  /**
   * Whether the step begins a push. A push does something once, such as turning a page. It is a turn of a mouse's
   * wheel, or a swipe on a touch pad, whose steps go on, ever slower, for a second or two after the fingers have left.
   */
  isPush: boolean;
}

/** The fewest milliseconds between two pushes. */
const leastPushInterval = 250;
/** Milliseconds after a push until a wheel that keeps turning at almost the same speed counts as pushed again. */
const repeatedPushInterval = 600;
/** In pixels a frame. A wheel that keeps turning more slowly than this only scrolls, and doesn't push again. */
const fastSpeed = 25;
/** The most milliseconds that one step of a wheel takes. In a longer pause, the wheel stood still for the rest. */
const longestStepTime = 50;
/**
 * Runs for two frames after each step of the wheel, or longer if the page is busy. If it still runs at the next step,
 * the wheel has turned all the while, so its speed is reckoned over the whole pause.
 */
const stepTimer = new Timer(2 * frameTime, () => {});
/** In pixels a frame. A slanted movement that is slower is no push: fingers often slip sideways as they come or go. */
const sureSpeed = 6;

/** The fraction of a speed that is left after some milliseconds: about a third after `duration`. */
const decay = (milliseconds: number, duration: number) => Math.exp(-milliseconds / duration);

/** How a wheel turns along one axis. Its speeds are in pixels a frame. */
class Course {
  /** The speed over the last few steps, below zero for turns up or to the left. */
  speed = 0;
  /**
   * About the lowest speed of late: follows `speed` down at once, but up only slowly. If `speed` is far higher, the
   * fingers push again.
   */
  private _recentLow = 0;
  /** The highest speed since the last push. */
  private _peak = 0;

  follow(delta: number, pause: number): void {
    const elapsed = stepTimer.isActive ? pause : Math.min(pause, longestStepTime);
    const before = this.speed * decay(pause - elapsed, 35);
    this.speed = lerp((delta * frameTime) / Math.max(elapsed, frameTime), before, decay(elapsed, 35));
    const speed = Math.abs(this.speed);
    this._recentLow = Math.min(Math.abs(before), speed, lerp(speed, this._recentLow, decay(pause, 150)));
    this._peak = Math.max(this._peak, speed);
  }

  /** Whether a new push begins, `sinceLast` milliseconds after the last one. */
  takePush(sinceLast: number): boolean {
    const speed = Math.abs(this.speed);
    const isNew = sinceLast >= leastPushInterval && speed > 2 * this._recentLow + 1;
    const goesOn = sinceLast >= repeatedPushInterval && speed > Math.max(fastSpeed, 0.85 * this._peak);
    if (!isNew && !goesOn) return false;
    this._recentLow = this._peak = speed;
    return true;
  }
}

const courses = { horizontal: new Course(), vertical: new Course() };
let movedAt = Number.NEGATIVE_INFINITY;
let pushedAt = Number.NEGATIVE_INFINITY;
const steps = new WeakMap<WheelEvent, WheelStep>();

/**
 * Tells along which axis a wheel event scrolls, how far, and whether it begins a push. Several scrolling areas may ask
 * about the same event, which counts only once.
 */
export function wheelStep(event: WheelEvent): WheelStep {
  const known = steps.get(event);
  if (known) return known;
  const { deltaX, deltaY, shiftKey, timeStamp } = event;
  const deltas = shiftKey ? { horizontal: deltaX || deltaY, vertical: 0 } : { horizontal: deltaX, vertical: deltaY };
  courses.horizontal.follow(deltas.horizontal, timeStamp - movedAt);
  courses.vertical.follow(deltas.vertical, timeStamp - movedAt);
  movedAt = timeStamp;
  stepTimer.start();
  const horizontalSpeed = Math.abs(courses.horizontal.speed);
  const verticalSpeed = Math.abs(courses.vertical.speed);
  const axis = horizontalSpeed > verticalSpeed ? 'horizontal' : 'vertical';
  const isSure = Math.min(horizontalSpeed, verticalSpeed) < 0.3 || Math.max(horizontalSpeed, verticalSpeed) > sureSpeed;
  const isPush = isSure && courses[axis].takePush(timeStamp - pushedAt);
  if (isPush) pushedAt = timeStamp;
  const step: WheelStep = { axis, delta: deltas[axis], isPush };
  steps.set(event, step);
  return step;
}
