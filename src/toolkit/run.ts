import { flushSync } from 'react-dom';
import { type ErrorKind, runGuarded } from './errors';

let runDepth = 0;
let runningBuilds = 0;
let isMicrotaskQueued = false;
const afterBuildQueue: (() => void)[] = [];
const beforeBuildQueue = new Set<() => void>();

/**
 * Runs a piece of the client's work, whatever has caused it: a touch, a frame, a timer, an event of the host. What the
 * work changes is on the screen when this returns, so the picture follows the finger within the same frame. A `run`
 * within another one leaves the drawing to that.
 */
export function run(kind: ErrorKind, work: () => void): void {
  if (runDepth > 0 || runningBuilds > 0) {
    runGuarded(kind, work);
    return;
  }
  runDepth++;
  try {
    flushSync(() => {
      runGuarded(kind, work);
      flushBeforeBuild();
    });
  } finally {
    runDepth--;
  }
  runAfterBuild();
}

/** Runs a build of a widget. Until it ends, `isBuilding` is true, and `run` draws nothing. */
export function whileBuilding<T>(build: () => T): T {
  runningBuilds++;
  try {
    return build();
  } finally {
    runningBuilds--;
  }
}

export function isBuilding(): boolean {
  return runningBuilds > 0;
}

/** Runs a callback once all that has changed so far is on the screen. */
export function afterBuild(callback: () => void): void {
  afterBuildQueue.push(callback);
  scheduleRun();
}

/** Runs a callback right before the next build, so that all changes until then are drawn once and together. */
export function beforeNextBuild(callback: () => void): void {
  beforeBuildQueue.add(callback);
  scheduleRun();
}

/** Whether a widget has changed, and waits for the next build. */
export function isBuildDue(): boolean {
  return beforeBuildQueue.size > 0;
}

function scheduleRun(): void {
  if (isMicrotaskQueued) return;
  isMicrotaskQueued = true;
  queueMicrotask(() => {
    isMicrotaskQueued = false;
    if (afterBuildQueue.length || beforeBuildQueue.size) run('uncaught', () => {});
  });
}

function flushBeforeBuild(): void {
  const callbacks = [...beforeBuildQueue];
  beforeBuildQueue.clear();
  for (const callback of callbacks) callback();
}

function runAfterBuild(): void {
  if (!afterBuildQueue.length) return;
  const callbacks = afterBuildQueue.splice(0);
  run('uncaught', () => {
    for (const callback of callbacks) runGuarded('uncaught', callback);
  });
}
