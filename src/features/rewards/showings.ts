import { SpUtil } from '~/data/preferences';

/** Counts how often something was shown on this phone, under a key of the preferences. */
export class Showings {
  constructor(
    private readonly _key: string,
    private readonly _readLimit: () => Promise<number>,
  ) {}

  /** Whether the limit isn't reached yet, so that it may be shown once more. */
  async areLeft(): Promise<boolean> {
    const limit = await this._readLimit();
    return (await SpUtil.getInstance()).getInt(this._key, 0) < limit;
  }

  async add(): Promise<void> {
    const preferences = await SpUtil.getInstance();
    void preferences.putInt(this._key, preferences.getInt(this._key, 0) + 1);
  }
}
