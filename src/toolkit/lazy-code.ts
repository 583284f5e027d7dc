/** Code that is loaded when it is first wanted. Once loaded it is in `there`, where it can be used without waiting. */
export class LazyCode<T> {
  loaded: T | null = null;

  constructor(private readonly _import: () => Promise<T>) {}

  async load(): Promise<T> {
    this.loaded ??= await this._import();
    return this.loaded;
  }
}
