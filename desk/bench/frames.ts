/** One piece of work of a page's main thread, in milliseconds. */
export interface Task {
  start: number;
  duration: number;
  /** Draws a frame, and began when that was due. */
  isFrame?: boolean;
}

interface TraceEvent {
  name: string;
  ph: string;
  pid: number;
  tid: number;
  ts: number;
  dur: number;
}

/** What a trace of the browser says of the main thread that draws the frames. */
export function tasksOf(trace: Buffer): Task[] {
  const { traceEvents } = JSON.parse(trace.toString()) as { traceEvents: TraceEvent[] };
  const isFrame = ({ name }: TraceEvent) => name === 'FireAnimationFrame';
  const frame = traceEvents.find(isFrame);
  const events = traceEvents
    .filter(({ ph, pid, tid }) => ph === 'X' && pid === frame?.pid && tid === frame.tid)
    .sort((a, b) => a.ts - b.ts || b.dur - a.dur);
  const tasks: Task[] = [];
  let end = 0;
  for (const event of events) {
    if (event.ts >= end) {
      tasks.push({ start: event.ts / 1000, duration: event.dur / 1000 });
      end = event.ts + event.dur;
    }
    const task = tasks.at(-1);
    if (task && isFrame(event)) task.isFrame = true;
  }
  return tasks;
}

/**
 * Which share of these frames, in percent, would come late on a phone that is so many times slower. A frame falls out if the
 * next one is due before the thread gets to it, which then has its work to do, and is late.
 */
export function lateShare(tasks: Task[], slowdown: number): number {
  const due = tasks.filter(({ isFrame }) => isFrame).map(({ start }) => start);
  let drawn = 0;
  let late = 0;
  let freeAt = 0;
  let fallenOut = 0;
  for (const { start, duration, isFrame } of tasks) {
    const begin = Math.max(start, freeAt);
    let work = duration;
    if (isFrame) {
      due.shift();
      if (due[0] !== undefined && begin >= due[0]) {
        fallenOut = Math.max(fallenOut, duration);
        continue;
      }
      drawn++;
      if (fallenOut) late++;
      work = Math.max(work, fallenOut);
      fallenOut = 0;
    }
    freeAt = begin + work * slowdown;
  }
  return (late / drawn) * 100;
}
