/** One piece of work of a page's main thread, in milliseconds. */
export interface Task {
  start: number;
  duration: number;
  /** Draws a frame, and began when that was due. */
  isFrame?: boolean;
}

interface TraceEvent {
  name: string;
  pid: number;
  tid: number;
  ts: number;
  /** None where the event is a moment. */
  dur?: number;
  /** What the thread itself worked in that time. */
  tdur?: number;
  args?: { src_file?: string };
}

const frameEvent = 'BeginMainThreadFrame';
/** What more a trace could tell would itself take time in each frame. */
export const tracedCategories = ['toplevel', 'disabled-by-default-devtools.timeline.frame'];

/** By the file of the browser's own source that a task comes from: its player, or the desk's in front of that. */
const isForClips = (source = '') => /\bmedia\/|\bdom_task\b/.test(source);

/**
 * What a trace of the browser says of the main thread of the page that draws frames, without what plays clips: the desk does
 * that there, and a phone doesn't. Its own work counts: in each frame it also waits for another thread to wake, which takes
 * one machine three times as long as another.
 */
export function tasksOf(trace: Buffer): Task[] {
  const { traceEvents } = JSON.parse(trace.toString()) as { traceEvents: TraceEvent[] };
  const frame = traceEvents.find(({ name }) => name === frameEvent);
  const events = traceEvents
    .filter(({ name, dur, pid, tid }) => (dur || name === frameEvent) && pid === frame?.pid && tid === frame.tid)
    .sort((a, b) => a.ts - b.ts || (b.dur ?? 0) - (a.dur ?? 0));
  const tasks: Task[] = [];
  let end = 0;
  for (const { name, ts, dur = 0, tdur = 0, args } of events) {
    if (ts >= end) {
      if (!isForClips(args?.src_file)) tasks.push({ start: ts / 1000, duration: tdur / 1000 });
      end = ts + dur;
    }
    const task = tasks.at(-1);
    if (task && name === frameEvent) task.isFrame = true;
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
