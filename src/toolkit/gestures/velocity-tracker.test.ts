import { expect, test } from 'vitest';
import { touchSlop } from './pointer';
import { VelocityTracker } from './velocity-tracker';

test.each([
  ['0.1 ms', 0.1],
  ['a frame', 1000 / 60],
])(
  'a mouse that reports each millisecond has its true speed, and can fling, even if times come in steps of %s',
  (_, step) => {
    const tracker = new VelocityTracker();
    const timeAfter = (milliseconds: number) => Math.floor((5000 + milliseconds) / step) * step;
    for (let i = 0; i <= 100; i++) tracker.addPosition(timeAfter(i), { x: 0, y: i / 2 });
    const estimate = tracker.estimate(timeAfter(100));
    expect(estimate?.velocity.y).toBeCloseTo(500, -2);
    expect(estimate?.offset.y).toBeGreaterThan(touchSlop);
  },
);
