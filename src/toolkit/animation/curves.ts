/** Maps the share of an animation's time that has passed to the share of the way that is done. */
export type Curve = (t: number) => number;

const linear: Curve = (t) => t;

/** A cubic Bézier curve from (0, 0) to (1, 1) with two control points, as CSS has it. */
export function cubic(x1: number, y1: number, x2: number, y2: number): Curve {
  const along = (a: number, b: number, s: number) => 3 * a * (1 - s) ** 2 * s + 3 * b * (1 - s) * s * s + s ** 3;
  return (t) => {
    if (t <= 0 || t >= 1) return Math.max(0, Math.min(1, t));
    let low = 0;
    let high = 1;
    let middle = t;
    for (let i = 0; i < 20; i++) {
      const x = along(x1, x2, middle);
      if (Math.abs(x - t) < 0.0001) break;
      if (x < t) low = middle;
      else high = middle;
      middle = (low + high) / 2;
    }
    return along(y1, y2, middle);
  };
}

export const Curves = {
  linear,
  ease: cubic(0.25, 0.1, 0.25, 1),
  easeOut: cubic(0, 0, 0.58, 1),
  easeInOut: cubic(0.42, 0, 0.58, 1),
  easeOutSine: cubic(0.39, 0.575, 0.565, 1),
  easeInOutSine: cubic(0.445, 0.05, 0.55, 0.95),
  fastOutSlowIn: cubic(0.4, 0, 0.2, 1),
  fastLinearToSlowEaseIn: cubic(0.18, 1, 0.04, 1),
  linearToEaseOut: cubic(0.35, 0.91, 0.33, 0.97),
  decelerate: ((t) => 1 - (1 - t) ** 2) as Curve,
};

export function lerp(from: number, to: number, t: number): number {
  return from + (to - from) * t;
}

export function clamp(value: number, low: number, high: number): number {
  return Math.max(low, Math.min(high, value));
}
