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
/** If a wheel still turns at almost the same speed these milliseconds after a push, that begins another push. */
const repeatedPushInterval = 600;
/** In pixels a frame. A wheel that keeps turning more slowly than this only scrolls, and doesn't push again. */
const leastRepeatedPushSpeed = 25;
/** A step of the wheel counts as taking no more than these milliseconds, unless `stepTimer` still runs. */
const longestStepTime = 50;
/**
 * Runs for two frames after each step. If it still runs at the next step, the wheel has kept turning, and all the time
 * between the two counts, even more than `longestStepTime`: a busy page has then held up both the step and this timer.
 */
const stepTimer = new Timer(2 * frameTime, () => {});
/** In pixels a frame. A slanted movement that is slower is no push: fingers often slip sideways as they come or go. */
const clearAxisSpeed = 6;

/** The fraction of a speed that is left after some milliseconds: about a third after `duration`. */
const decay = (milliseconds: number, duration: number) => Math.exp(-milliseconds / duration);

/** How a wheel turns along one axis. Its speeds are in pixels a frame. */
class AxisMotion {
  /** The speed over the last few steps, below zero for turns up or to the left. */
  speed = 0;
  /**
   * About the lowest speed of late: follows `speed` down at once, but up only slowly. If `speed` is far higher, the
   * fingers push again.
   */
  private _recentLowSpeed = 0;
  /** The highest speed since the last push. */
  private _peakSpeed = 0;

  addStep(delta: number, pause: number): void {
    const stepDuration = stepTimer.isActive ? pause : Math.min(pause, longestStepTime);
    const decayedSpeed = this.speed * decay(pause - stepDuration, 35);
    this.speed = lerp((delta * frameTime) / Math.max(stepDuration, frameTime), decayedSpeed, decay(stepDuration, 35));
    const speed = Math.abs(this.speed);
    this._recentLowSpeed = Math.min(
      Math.abs(decayedSpeed),
      speed,
      lerp(speed, this._recentLowSpeed, decay(pause, 150)),
    );
    this._peakSpeed = Math.max(this._peakSpeed, speed);
  }

  /** Whether a new push begins, `sinceLast` milliseconds after the last one. */
  beginsPush(sinceLast: number): boolean {
    const speed = Math.abs(this.speed);
    const isNewPush = sinceLast >= leastPushInterval && speed > 2 * this._recentLowSpeed + 1;
    const isRepeatedPush =
      sinceLast >= repeatedPushInterval && speed > Math.max(leastRepeatedPushSpeed, 0.85 * this._peakSpeed);
    if (!isNewPush && !isRepeatedPush) return false;
    this._recentLowSpeed = this._peakSpeed = speed;
    return true;
  }
}

const axisMotions = { horizontal: new AxisMotion(), vertical: new AxisMotion() };
let lastStepTime = Number.NEGATIVE_INFINITY;
let lastPushTime = Number.NEGATIVE_INFINITY;
const stepsByEvent = new WeakMap<WheelEvent, WheelStep>();

/**
 * Tells along which axis a wheel event scrolls, how far, and whether it begins a push. Several scrolling areas may ask
 * about the same event, which counts only once.
 */
export function wheelStep(event: WheelEvent): WheelStep {
  const earlierStep = stepsByEvent.get(event);
  if (earlierStep) return earlierStep;
  const { deltaX, deltaY, shiftKey, timeStamp } = event;
  const deltas = shiftKey ? { horizontal: deltaX || deltaY, vertical: 0 } : { horizontal: deltaX, vertical: deltaY };
  axisMotions.horizontal.addStep(deltas.horizontal, timeStamp - lastStepTime);
  axisMotions.vertical.addStep(deltas.vertical, timeStamp - lastStepTime);
  lastStepTime = timeStamp;
  stepTimer.start();
  const horizontalSpeed = Math.abs(axisMotions.horizontal.speed);
  const verticalSpeed = Math.abs(axisMotions.vertical.speed);
  const axis = horizontalSpeed > verticalSpeed ? 'horizontal' : 'vertical';
  const isAxisClear =
    Math.min(horizontalSpeed, verticalSpeed) < 0.3 || Math.max(horizontalSpeed, verticalSpeed) > clearAxisSpeed;
  const isPush = isAxisClear && axisMotions[axis].beginsPush(timeStamp - lastPushTime);
  if (isPush) lastPushTime = timeStamp;
  const step: WheelStep = { axis, delta: deltas[axis], isPush };
  stepsByEvent.set(event, step);
  return step;
}
