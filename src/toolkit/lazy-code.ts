/** Code that `load` fetches. Once it is there, `loaded` has it, for use without waiting. */
export class LazyCode<T> {
  loaded: T | null = null;

  constructor(private readonly _import: () => Promise<T>) {}

  async load(): Promise<T> {
    this.loaded ??= await this._import();
    return this.loaded;
  }
}
