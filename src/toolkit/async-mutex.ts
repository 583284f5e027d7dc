/** Runs tasks one after another, in the order in which they came. A task that fails holds up none behind it. */
export class AsyncMutex {
  private _last: Promise<unknown> = Promise.resolve();

  /** Being `async`, it gives a promise of the caller's own, whose failure shows up as uncaught when nobody waits. */
  async run<T>(task: () => T | Promise<T>): Promise<T> {
    const result = this._last.then(task);
    this._last = result.catch(() => {});
    return result;
  }
}
