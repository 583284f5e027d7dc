import { type HostDatabase, HostError, type HostStatementResult, type HostValue } from '~/host/port';
import { delay } from '~/toolkit/clock';
import { filesLockName } from './files-lock';

type Action = { action: 'open' } | { action: 'close' } | { action: 'run'; sql: string; values: never[] };
export type Request = Action & { id: number; connection: number; file: string };
export type Answer = { id: number; result?: unknown; error?: string };

/** The phone's SQLite files. They lie in a folder of the browser's private storage, which one page holds at a time. */
export class Databases {
  private _worker: Worker | null = null;
  private _lastId = 0;
  private readonly _pendingRequests = new Map<number, (answer: Answer) => void>();

  constructor(private readonly _folder: string) {}

  async open(file: string): Promise<HostDatabase> {
    const connection = ++this._lastId;
    const ask = (action: Action) => this._ask({ ...action, id: ++this._lastId, connection, file });
    await ask({ action: 'open' });
    return {
      run: (sql: string, values: HostValue[] = []) =>
        ask({ action: 'run', sql, values: values as never[] }) as Promise<HostStatementResult>,
      close: async () => {
        await ask({ action: 'close' });
      },
    };
  }

  /** Lets go of the files, as the end of the page does. */
  end(): void {
    this._worker?.terminate();
    this._worker = null;
  }

  async erase(): Promise<void> {
    this.end();
    await navigator.locks.request(filesLockName(this._folder), () => {});
    // WebKit on Linux and Firefox's private windows have no storage for files, so there is nothing to erase.
    const root = await navigator.storage?.getDirectory().catch(() => null);
    if (!root) return;
    for (let attempt = 1; ; attempt++) {
      try {
        await root.removeEntry(this._folder, { recursive: true });
        return;
      } catch (error) {
        if ((error as DOMException).name === 'NotFoundError') return;
        // Tries again, since the browser may release the files a little later than the lock.
        if (attempt === 20) throw error;
        await delay(50);
      }
    }
  }

  private _ask(request: Request): Promise<unknown> {
    this._worker ??= this._startWorker();
    this._worker.postMessage(request);
    return new Promise((resolve, reject) => {
      this._pendingRequests.set(request.id, ({ result, error }) => {
        if (error === undefined) resolve(result);
        else reject(new HostError('sqlite_error', error));
      });
    });
  }

  private _startWorker(): Worker {
    const worker = new Worker(new URL('./worker.ts', import.meta.url), { type: 'module', name: this._folder });
    worker.onmessage = ({ data: answer }: MessageEvent<Answer>) => {
      this._pendingRequests.get(answer.id)?.(answer);
      this._pendingRequests.delete(answer.id);
    };
    return worker;
  }
}
