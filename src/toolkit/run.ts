import { flushSync } from 'react-dom';
import { type ErrorKind, runGuarded } from './errors';

let depth = 0;
let building = 0;
let microtaskAsked = false;
const afterBuildQueue: (() => void)[] = [];
const beforeFlushQueue = new Set<() => void>();

/**
 * Runs a piece of the client's work, whatever has caused it: a touch, a frame, a timer, an event of the host. What the
 * work changes is on the screen when this returns, so the picture follows the finger within the same frame. A `run`
 * within another one leaves the drawing to that.
 */
export function run(kind: ErrorKind, work: () => void): void {
  if (depth > 0 || building > 0) {
    runGuarded(kind, work);
    return;
  }
  depth++;
  try {
    flushSync(() => {
      runGuarded(kind, work);
      flushBeforeBuild();
    });
  } finally {
    depth--;
  }
  runAfterBuild();
}

/** Runs a build of a widget. Until it ends, `isBuilding` is true, and `run` draws nothing. */
export function whileBuilding<T>(build: () => T): T {
  building++;
  try {
    return build();
  } finally {
    building--;
  }
}

export function isBuilding(): boolean {
  return building > 0;
}

/** Runs a callback once all that has changed so far is on the screen. */
export function afterBuild(callback: () => void): void {
  afterBuildQueue.push(callback);
  askForRun();
}

/** Runs a callback right before the next build, so that all changes until then are drawn once and together. */
export function beforeNextBuild(callback: () => void): void {
  beforeFlushQueue.add(callback);
  askForRun();
}

/** Whether a widget has changed, and waits for the next build. */
export function isBuildDue(): boolean {
  return beforeFlushQueue.size > 0;
}

function askForRun(): void {
  if (microtaskAsked) return;
  microtaskAsked = true;
  queueMicrotask(() => {
    microtaskAsked = false;
    if (afterBuildQueue.length || beforeFlushQueue.size) run('uncaught', () => {});
  });
}

function flushBeforeBuild(): void {
  const callbacks = [...beforeFlushQueue];
  beforeFlushQueue.clear();
  for (const callback of callbacks) callback();
}

function runAfterBuild(): void {
  if (!afterBuildQueue.length) return;
  const callbacks = afterBuildQueue.splice(0);
  run('uncaught', () => {
    for (const callback of callbacks) runGuarded('uncaught', callback);
  });
}
