/** Code that is loaded when it is first wanted. Once it is there, an import would still wait for the browser. */
export class LazyCode<T> {
  there: T | null = null;

  constructor(private readonly _import: () => Promise<T>) {}

  async load(): Promise<T> {
    this.there ??= await this._import();
    return this.there;
  }
}
