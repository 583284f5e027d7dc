import { parseJson, stringifyJson } from '~/toolkit/json';

/**
 * The window that holds the phone's storage: the one around the client, if that runs in a frame. So the panel can read
 * the storage even when the frame's page has just gone.
 */
export const storageWindow = globalThis.frameElement?.ownerDocument.defaultView ?? globalThis;

export type StoredValue = boolean | number | bigint | string | string[];

/**
 * A part of the phone's storage, which outlives the page. Each value has a key of its own, so that writing one never
 * touches another.
 */
export class Storage {
  constructor(private readonly _prefix: string) {}

  part(name: string): Storage {
    return new Storage(`${this._prefix}/${name}`);
  }

  get(key: string): StoredValue | undefined {
    const text = storageWindow.localStorage.getItem(`${this._prefix}/${key}`);
    return text === null ? undefined : (parseJson(text) as StoredValue);
  }

  set(key: string, value: StoredValue): void {
    storageWindow.localStorage.setItem(`${this._prefix}/${key}`, stringifyJson(value));
  }

  remove(key: string): void {
    storageWindow.localStorage.removeItem(`${this._prefix}/${key}`);
  }

  all(): Record<string, StoredValue> {
    const values: Record<string, StoredValue> = {};
    for (const name of Object.keys(storageWindow.localStorage)) {
      if (!name.startsWith(`${this._prefix}/`)) continue;
      const key = name.slice(this._prefix.length + 1);
      values[key] = this.get(key) as StoredValue;
    }
    return values;
  }

  clear(): void {
    for (const key of Object.keys(this.all())) this.remove(key);
  }
}

/**
 * Takes a folder for this page alone, until it closes. Only one page can hold the files of a folder, so a second client
 * in the same browser is another phone. A page that is loaded again gets its own folder back.
 */
export async function claimFolder(): Promise<string> {
  const previous = storageWindow.sessionStorage.getItem('kivo-folder');
  if (previous && (await claimLock(previous, 2000))) return previous;
  for (let number = 1; ; number++) {
    const folder = `phone-${number}`;
    if (!(await claimLock(folder, 0))) continue;
    storageWindow.sessionStorage.setItem('kivo-folder', folder);
    return folder;
  }
}

function claimLock(folder: string, timeout: number): Promise<boolean> {
  return new Promise((resolve) => {
    const options = timeout ? { signal: AbortSignal.timeout(timeout) } : { ifAvailable: true };
    const untilThePageCloses = new Promise(() => {});
    navigator.locks
      .request(`kivo-${folder}`, options, (lock) => {
        resolve(lock !== null);
        return lock && untilThePageCloses;
      })
      .catch(() => resolve(false));
  });
}
