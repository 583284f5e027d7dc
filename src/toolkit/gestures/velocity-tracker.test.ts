import { expect, test } from 'vitest';
import { touchSlop } from './pointer';
import { VelocityTracker } from './velocity-tracker';

test.each([
  ['0.1 ms', 0.1],
  ['whole frames', 1000 / 60],
])(
  'a mouse that reports every millisecond gets its true speed, even if its timestamps are rounded to %s',
  (_, step) => {
    const tracker = new VelocityTracker();
    const timeAfter = (milliseconds: number) => Math.floor((5000 + milliseconds) / step) * step;
    for (let i = 0; i <= 100; i++) tracker.addPosition(timeAfter(i), { x: 0, y: i / 2 });
    const estimate = tracker.estimate(timeAfter(100));
    expect(estimate?.velocity.y).toBeCloseTo(500, -2);
    expect(estimate?.offset.y).toBeGreaterThan(touchSlop);
  },
);
