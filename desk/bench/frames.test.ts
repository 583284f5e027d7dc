import { expect, test } from 'vitest';
import { lateShare, type Task } from './frames';

const frameTime = 16;

/** Ten frames of 2 ms each, and what else there is to do. */
function tasksWith(...others: Task[]): Task[] {
  const frames = Array.from({ length: 10 }, (_, index) => ({ start: index * frameTime, duration: 2, isFrame: true }));
  return [...frames, ...others].sort((a, b) => a.start - b.start);
}

test.each([
  ['a phone that keeps up', tasksWith({ start: 3, duration: 3 }), 4, 0],
  ['one task that takes longer than two frames', tasksWith({ start: 3, duration: 10 }), 4, 100 / 8],
  [
    'many short tasks that do',
    tasksWith(...Array.from({ length: 10 }, (_, i) => ({ start: 3 + i, duration: 1 }))),
    4,
    100 / 8,
  ],
  ['the same at full speed', tasksWith({ start: 3, duration: 10 }), 1, 0],
  [
    'a frame that is itself too long',
    tasksWith().with(1, { start: frameTime, duration: 9, isFrame: true }),
    4,
    100 / 9,
  ],
])('%s', (_, tasks, slowdown, share) => {
  expect(lateShare(tasks, slowdown)).toBeCloseTo(share);
});
