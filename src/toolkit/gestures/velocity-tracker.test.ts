import { expect, test } from 'vitest';
import { touchSlop } from './pointer';
import { VelocityTracker } from './velocity-tracker';

test.each([0.1, 1000 / 60])(
  'a quick mouse has its true speed, and can fling, where the browser tells time in steps of %d ms',
  (step) => {
    const tracker = new VelocityTracker();
    const timeAfter = (milliseconds: number) => Math.floor((5000 + milliseconds) / step) * step;
    for (let i = 0; i <= 100; i++) tracker.addPosition(timeAfter(i), { x: 0, y: i / 2 });
    const estimate = tracker.estimate(timeAfter(100));
    expect(estimate?.velocity.y).toBeCloseTo(500, -2);
    expect(estimate?.offset.y).toBeGreaterThan(touchSlop);
  },
);
