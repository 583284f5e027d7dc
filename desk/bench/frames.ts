/** One piece of work of a page's main thread, in milliseconds. */
export interface Task {
  start: number;
  duration: number;
  /** Whether the task draws a frame. The frame then counts as due at `start`. */
  isFrame?: boolean;
}

interface TraceEvent {
  name: string;
  pid: number;
  tid: number;
  ts: number;
  /** Missing if the event only marks a moment. */
  dur?: number;
  /** The part of `dur` in which the thread worked, without the time in which it only waited. */
  tdur?: number;
  args?: { src_file?: string };
}

const frameEvent = 'BeginMainThreadFrame';
/** The only kinds of events that are traced: any more would take time in each frame. */
export const tracedCategories = ['toplevel', 'disabled-by-default-devtools.timeline.frame'];

/**
 * Whether a task plays clips. `source` is its file in the browser's source code: those in `media/` are the player, and
 * `dom_task` runs `scheduler.postTask`, with which the desk's host loads and releases clips.
 */
const isForClips = (source = '') => /\bmedia\/|\bdom_task\b/.test(source);

/**
 * What the main thread of a page did, from a trace of the browser. Tasks that play clips are left out: on a phone, the
 * page doesn't do that. Only the time in which the thread itself worked counts: in each frame it also waits for another
 * thread, three times as long on one machine as on another.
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
 * The share of frames, in percent, that would come late on a phone `slowdown` times slower. A frame is dropped if the
 * thread is busy until the next one is due. The first frame that is drawn after dropped ones is late, and is taken to
 * need at least as long as the longest of them.
 */
export function lateFramePercentage(tasks: Task[], slowdown: number): number {
  const dueTimes = tasks.filter(({ isFrame }) => isFrame).map(({ start }) => start);
  let drawnCount = 0;
  let lateCount = 0;
  let freeAt = 0;
  let droppedWork = 0;
  for (const { start, duration, isFrame } of tasks) {
    const begin = Math.max(start, freeAt);
    let work = duration;
    if (isFrame) {
      dueTimes.shift();
      if (dueTimes[0] !== undefined && begin >= dueTimes[0]) {
        droppedWork = Math.max(droppedWork, duration);
        continue;
      }
      drawnCount++;
      if (droppedWork) lateCount++;
      work = Math.max(work, droppedWork);
      droppedWork = 0;
    }
    freeAt = begin + work * slowdown;
  }
  return (lateCount / drawnCount) * 100;
}
