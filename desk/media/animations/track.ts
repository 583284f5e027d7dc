/** What a value is at each frame, a list of numbers a frame. */
export type Samples = readonly (readonly number[])[];

interface Keyframe {
  t: number;
  s: number[];
  o?: { x: number[]; y: number[] };
  i?: { x: number[]; y: number[] };
}

export interface Property {
  a: 0 | 1;
  k: number | number[] | Keyframe[];
}

const round = (value: number, digits = 2) => Number(value.toFixed(digits));

/** The two inner control points of the curve from the first value to the last that is closest to all between them. */
function closestCurve(values: readonly number[]): [number, number] {
  const last = values.length - 1;
  const [from = 0, to = 0] = [values[0], values[last]];
  let [aa, ab, bb, av, bv] = [0, 0, 0, 0, 0];
  for (const [index, value] of values.entries()) {
    const u = index / last;
    const a = 3 * (1 - u) ** 2 * u;
    const b = 3 * (1 - u) * u ** 2;
    const rest = value - (1 - u) ** 3 * from - u ** 3 * to;
    aa += a * a;
    ab += a * b;
    bb += b * b;
    av += a * rest;
    bv += b * rest;
  }
  const size = aa * bb - ab * ab;
  if (Math.abs(size) < 1e-9) return [from + (to - from) / 3, from + ((to - from) * 2) / 3];
  return [(av * bb - bv * ab) / size, (bv * aa - av * ab) / size];
}

/** How a value eases from its first to its last, or null where no easing follows it closely enough. */
function ease(values: readonly number[], tolerance: number): [number, number] | null {
  const last = values.length - 1;
  const [from = 0, to = 0] = [values[0], values[last]];
  const distance = to - from;
  if (values.every((value, index) => Math.abs(from + (distance * index) / last - value) <= tolerance))
    return [1 / 3, 2 / 3];
  // An easing can't follow values that move away and come back.
  if (Math.abs(distance) < tolerance) return null;
  const [c, d] = closestCurve(values);
  const isClose = values.every((value, index) => {
    const u = index / last;
    const curve = (1 - u) ** 3 * from + 3 * (1 - u) ** 2 * u * c + 3 * (1 - u) * u ** 2 * d + u ** 3 * to;
    return Math.abs(curve - value) <= tolerance;
  });
  return isClose ? [(c - from) / distance, (d - from) / distance] : null;
}

/** A few keyframes that follow the samples within the tolerance. `shift` is the first sample's frame. */
export function trackOf(samples: Samples, tolerance: number, shift: number): Property {
  const [first = []] = samples;
  const constant = first.map((value) => round(value));
  const isConstant = samples.every((sample) =>
    sample.every((value, i) => Math.abs(value - (first[i] ?? 0)) <= tolerance),
  );
  if (isConstant) return { a: 0, k: constant.length === 1 ? (constant[0] ?? 0) : constant };

  const easings = (from: number, to: number) => {
    const part = samples.slice(from, to + 1);
    const found = first.map((_, i) =>
      ease(
        part.map((sample) => sample[i] ?? 0),
        tolerance,
      ),
    );
    return found.every((easing) => easing !== null) ? found : null;
  };
  const keyframes: Keyframe[] = [];
  const last = samples.length - 1;
  const lookahead = 8;
  for (let from = 0; from < last; ) {
    let to = from + 1;
    let best = easings(from, to) ?? [];
    for (let next = to + 1; next <= Math.min(last, to + lookahead); next++) {
      const found = easings(from, next);
      if (found) [to, best] = [next, found];
    }
    keyframes.push({
      t: from + shift,
      s: (samples[from] ?? []).map((value) => round(value)),
      o: { x: [0.333], y: best.map(([y]) => round(y, 3)) },
      i: { x: [0.667], y: best.map(([, y]) => round(y, 3)) },
    });
    from = to;
  }
  keyframes.push({ t: last + shift, s: (samples[last] ?? []).map((value) => round(value)) });
  return { a: 1, k: keyframes };
}
