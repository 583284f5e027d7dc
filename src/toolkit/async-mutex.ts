/** Runs tasks one after another, in the order in which they came. A task that fails holds up none behind it. */
export class AsyncMutex {
  private _lastTask: Promise<unknown> = Promise.resolve();

  /** `async` gives the caller a promise of its own, whose failure is reported as uncaught if nobody handles it. */
  async run<T>(task: () => T | Promise<T>): Promise<T> {
    const result = this._lastTask.then(task);
    this._lastTask = result.catch(() => {});
    return result;
  }
}
