/** Runs tasks one after another, in the order in which they came. A task that fails holds up none behind it. */
export class AsyncMutex {
  private _lastTask: Promise<unknown> = Promise.resolve();

  /**
   * Gives what the task gives. This is `async` so that the caller gets another promise than `result`: a failure that
   * the caller doesn't handle is then reported as uncaught, although `_lastTask` ignores it.
   */
  async run<T>(task: () => T | Promise<T>): Promise<T> {
    const result = this._lastTask.then(task);
    this._lastTask = result.catch(() => {});
    return result;
  }
}
