import { expect, test } from 'vitest';
import { lateFramePercentage, type Task, tasksOf } from './frames';

const frameTime = 16;

/** Ten frames of 2 ms each, and these other tasks between them. */
function tasksWith(...others: Task[]): Task[] {
  const frames = Array.from({ length: 10 }, (_, index) => ({ start: index * frameTime, duration: 2, isFrame: true }));
  return [...frames, ...others].sort((a, b) => a.start - b.start);
}

test.each([
  ['on a phone that keeps up, no frame is late', tasksWith({ start: 3, duration: 3 }), 4, 0],
  ['one task that takes longer than two frames makes a frame late', tasksWith({ start: 3, duration: 10 }), 4, 100 / 8],
  [
    'many short tasks that together take longer than two frames make a frame late',
    tasksWith(...Array.from({ length: 10 }, (_, i) => ({ start: 3 + i, duration: 1 }))),
    4,
    100 / 8,
  ],
  ['without a slowdown, a task shorter than a frame makes no frame late', tasksWith({ start: 3, duration: 10 }), 1, 0],
  [
    'a frame that is itself too long makes a later one late',
    tasksWith().with(1, { start: frameTime, duration: 9, isFrame: true }),
    4,
    100 / 9,
  ],
])('%s', (_, tasks, slowdown, share) => {
  expect(lateFramePercentage(tasks, slowdown)).toBeCloseTo(share);
});

test('tasksOf() counts only the time in which the main thread works, and leaves out tasks that play clips', () => {
  const task = (ts: number, dur: number, src_file: string, tdur = dur) => ({
    name: 'RunTask',
    pid: 1,
    tid: 1,
    ts,
    dur,
    tdur,
    args: { src_file },
  });
  const traceEvents = [
    task(1000, 4000, 'core/html/media/html_media_element.cc'),
    task(2000, 1000, 'a task within it'),
    task(5100, 500, 'core/scheduler/dom_task.cc'),
    task(6000, 3000, 'cc/trees/proxy_impl.cc', 2500),
    { name: 'BeginMainThreadFrame', pid: 1, tid: 1, ts: 7000 },
    { ...task(7000, 1000, 'core/scheduler/dom_timer.cc'), tid: 2 },
    task(10_000, 2000, 'core/scheduler/dom_timer.cc'),
  ];
  expect(tasksOf(Buffer.from(JSON.stringify({ traceEvents })))).toEqual([
    { start: 6, duration: 2.5, isFrame: true },
    { start: 10, duration: 2 },
  ]);
});
