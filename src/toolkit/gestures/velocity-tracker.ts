import { origin, type Point } from './pointer';

export interface VelocityEstimate {
  /** Pixels per second. */
  velocity: Point;
  /** How far the pointer moved while its velocity was measured. */
  offset: Point;
}

const sampleCount = 20;
const sampledMilliseconds = 100;
const restingPause = 40;

export class VelocityTracker {
  private _samples: { time: number; position: Point }[] = [];

  addPosition(time: number, position: Point): void {
    // Skips a position that comes too soon after the last. A fast mouse reports far more than needed, and several with
    // the same time if the browser rounds it.
    const last = this._samples.at(-1);
    if (last && time - last.time < sampledMilliseconds / sampleCount) return;
    this._samples.push({ time, position });
    if (this._samples.length > sampleCount) this._samples.shift();
  }

  /**
   * The pointer's velocity at a time: 0 if the pointer has rested just before, or has too few positions to tell, and
   * null if it has none.
   */
  estimate(now: number): VelocityEstimate | null {
    const newest = this._samples.at(-1);
    if (!newest) return null;
    if (now - newest.time > restingPause) return { velocity: origin, offset: origin };
    const recent = [newest];
    for (let i = this._samples.length - 2; i >= 0; i--) {
      const sample = this._samples[i] as typeof newest;
      const next = recent[0] as typeof newest;
      if (newest.time - sample.time > sampledMilliseconds || next.time - sample.time > restingPause) break;
      recent.unshift(sample);
    }
    const oldest = recent[0] as typeof newest;
    const offset = { x: newest.position.x - oldest.position.x, y: newest.position.y - oldest.position.y };
    if (recent.length < 3) return { velocity: origin, offset };
    return {
      velocity: { x: slope(recent, (p) => p.x) * 1000, y: slope(recent, (p) => p.y) * 1000 },
      offset,
    };
  }
}

/** Fits a parabola to the samples, and gives its slope at the newest one. */
function slope(samples: { time: number; position: Point }[], coordinate: (position: Point) => number): number {
  const newest = samples.at(-1)?.time ?? 0;
  let [s1, s2, s3, s4, y0, y1, y2] = [0, 0, 0, 0, 0, 0, 0];
  for (const { time, position } of samples) {
    const t = time - newest;
    const value = coordinate(position);
    s1 += t;
    s2 += t * t;
    s3 += t ** 3;
    s4 += t ** 4;
    y0 += value;
    y1 += value * t;
    y2 += value * t * t;
  }
  const n = samples.length;
  const determinant = n * (s2 * s4 - s3 * s3) - s1 * (s1 * s4 - s2 * s3) + s2 * (s1 * s3 - s2 * s2);
  if (Math.abs(determinant) < 1e-6) return 0;
  return (n * (y1 * s4 - y2 * s3) - y0 * (s1 * s4 - s2 * s3) + s2 * (s1 * y2 - s2 * y1)) / determinant;
}
