/** A movement by the laws of physics. Times are in seconds. */
export interface Simulation {
  x(time: number): number;
  /** Units per second. */
  velocity(time: number): number;
  isDone(time: number): boolean;
  /** The position at which the movement comes to rest, if that is known. */
  readonly end?: number | undefined;
}

export interface Tolerance {
  distance: number;
  velocity: number;
}

const defaultTolerance: Tolerance = { distance: 0.001, velocity: 0.001 };

export interface SpringDescription {
  mass: number;
  stiffness: number;
  damping: number;
}

/** A spring described by its damping ratio: at 1 it comes to rest as fast as it can without swinging over. */
export function springWithRatio(mass: number, stiffness: number, ratio = 1): SpringDescription {
  return { mass, stiffness, damping: ratio * 2 * Math.sqrt(mass * stiffness) };
}

export class SpringSimulation implements Simulation {
  private readonly _solution: { x(time: number): number; v(time: number): number };

  constructor(
    spring: SpringDescription,
    start: number,
    readonly end: number,
    velocity: number,
    private readonly _tolerance: Tolerance = defaultTolerance,
  ) {
    this._solution = solveSpring(spring, start - end, velocity);
  }

  x(time: number): number {
    return this.end + this._solution.x(time);
  }

  velocity(time: number): number {
    return this._solution.v(time);
  }

  isDone(time: number): boolean {
    return (
      Math.abs(this._solution.x(time)) < this._tolerance.distance &&
      Math.abs(this._solution.v(time)) < this._tolerance.velocity
    );
  }
}

function solveSpring({ mass, stiffness, damping }: SpringDescription, distance: number, velocity: number) {
  const discriminant = damping * damping - 4 * mass * stiffness;
  if (Math.abs(discriminant) < 1e-9) {
    const r = -damping / (2 * mass);
    const c2 = velocity - r * distance;
    return {
      x: (t: number) => (distance + c2 * t) * Math.exp(r * t),
      v: (t: number) => (r * (distance + c2 * t) + c2) * Math.exp(r * t),
    };
  }
  if (discriminant > 0) {
    const r1 = (-damping - Math.sqrt(discriminant)) / (2 * mass);
    const r2 = (-damping + Math.sqrt(discriminant)) / (2 * mass);
    const c2 = (velocity - r1 * distance) / (r2 - r1);
    const c1 = distance - c2;
    return {
      x: (t: number) => c1 * Math.exp(r1 * t) + c2 * Math.exp(r2 * t),
      v: (t: number) => c1 * r1 * Math.exp(r1 * t) + c2 * r2 * Math.exp(r2 * t),
    };
  }
  const w = Math.sqrt(-discriminant) / (2 * mass);
  const r = -damping / (2 * mass);
  const c1 = distance;
  const c2 = (velocity - r * distance) / w;
  return {
    x: (t: number) => Math.exp(r * t) * (c1 * Math.cos(w * t) + c2 * Math.sin(w * t)),
    v: (t: number) => Math.exp(r * t) * ((c2 * w + r * c1) * Math.cos(w * t) + (r * c2 - c1 * w) * Math.sin(w * t)),
  };
}

/** A body that glides and is slowed by a fluid: `drag` is the share of its speed that is left after a second. */
export class FrictionSimulation implements Simulation {
  private readonly _logDrag: number;

  constructor(
    drag: number,
    private readonly _start: number,
    private readonly _velocity: number,
    private readonly _tolerance: Tolerance = defaultTolerance,
    readonly end?: number,
  ) {
    this._logDrag = Math.log(drag);
  }

  /** A glide that begins and ends at given points and speeds. */
  static through(start: number, end: number, startVelocity: number, endVelocity: number): FrictionSimulation {
    const drag = Math.E ** ((startVelocity - endVelocity) / (start - end));
    const tolerance = { distance: 0.001, velocity: Math.abs(endVelocity) };
    return new FrictionSimulation(drag, start, startVelocity, tolerance, end);
  }

  get finalX(): number {
    return this._start - this._velocity / this._logDrag;
  }

  /** Seconds until the body reaches a point; infinity if it never does. */
  timeAtX(x: number): number {
    if (x === this._start) return 0;
    const end = this.finalX;
    const reachesX = this._velocity !== 0 && (x - this._start) * (end - x) >= 0;
    return reachesX ? Math.log((this._logDrag * (x - this._start)) / this._velocity + 1) / this._logDrag : Infinity;
  }

  x(time: number): number {
    return this._start + (this._velocity * Math.exp(this._logDrag * time) - this._velocity) / this._logDrag;
  }

  velocity(time: number): number {
    return this._velocity * Math.exp(this._logDrag * time);
  }

  isDone(time: number): boolean {
    return Math.abs(this.velocity(time)) <= this._tolerance.velocity;
  }
}
