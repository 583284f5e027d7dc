import sqlite3InitModule, {
  type BindableValue,
  type OpfsSAHPoolDatabase,
  type SAHPoolUtil,
  type Sqlite3Static,
} from '@sqlite.org/sqlite-wasm';
import type { Answer, Request } from './databases';
import { filesLockName } from './files-lock';

/** A database file. All `connections` of the client share one open `database`, since this storage can't lock files. */
interface File {
  database: OpfsSAHPoolDatabase;
  connections: Set<number>;
  /** The connection whose transaction keeps the requests of all others waiting. */
  owner: number | null;
  waitingRequests: Request[];
}

const files = new Map<string, File>();
/** The worker is named after its folder. */
const openedFolder = openFolder(self.name);

async function openFolder(directory: string): Promise<{ sqlite3: Sqlite3Static; pool: SAHPoolUtil }> {
  const sqlite3 = await sqlite3InitModule();
  await new Promise<void>((resolve) => {
    void navigator.locks.request(filesLockName(directory), () => {
      resolve();
      return new Promise(() => {});
    });
  });
  for (let attempt = 1; ; attempt++) {
    try {
      const options = { initialCapacity: 24, preserveOnInitFailure: true, forceReinitIfPreviouslyFailed: true };
      return { sqlite3, pool: await sqlite3.installOpfsSAHPoolVfs({ directory, ...options }) };
    } catch (error) {
      // Tries again, since the browser may release the files a little later than the lock.
      if (attempt === 20) throw error;
      await new Promise((resolve) => setTimeout(resolve, 100));
    }
  }
}

/** How many files a database may need: itself, its journal and what SQLite writes beside them. */
const filesPerDatabase = 4;
let queue = Promise.resolve();

addEventListener('message', ({ data }: MessageEvent<Request>) => {
  queue = queue.then(() => takeRequest(data));
});

async function takeRequest(request: Request): Promise<void> {
  try {
    const { sqlite3, pool } = await openedFolder;
    let file = files.get(request.file);
    if (!file) {
      await pool.reserveMinimumCapacity(pool.getFileCount() + filesPerDatabase);
      file = {
        database: new pool.OpfsSAHPoolDb(`/${request.file}`),
        connections: new Set(),
        owner: null,
        waitingRequests: [],
      };
      files.set(request.file, file);
    }
    file.waitingRequests.push(request);
    answerWaitingRequests(sqlite3, file);
  } catch (error) {
    answer({ id: request.id, error: String(error) });
  }
}

function answerWaitingRequests(sqlite3: Sqlite3Static, file: File): void {
  for (;;) {
    const next = file.waitingRequests.findIndex(({ connection }) => file.owner === null || file.owner === connection);
    if (next < 0) return;
    const request = file.waitingRequests.splice(next, 1)[0] as Request;
    try {
      answer({ id: request.id, result: perform(file, request) });
    } catch (error) {
      answer({ id: request.id, error: String(error) });
    }
    const inTransaction = file.connections.size > 0 && !sqlite3.capi.sqlite3_get_autocommit(file.database);
    file.owner = inTransaction ? request.connection : null;
  }
}

function perform(file: File, request: Request): Answer['result'] {
  const { database, connections, owner } = file;
  if (request.action === 'run') return run(database, request.sql, request.values);
  if (request.action === 'open') {
    connections.add(request.connection);
    return;
  }
  if (owner === request.connection) database.exec('ROLLBACK');
  connections.delete(request.connection);
  if (connections.size) return;
  database.close();
  files.delete(request.file);
}

function run(database: OpfsSAHPoolDatabase, sql: string, values: BindableValue[]) {
  const changesBefore = database.changes(true);
  const statement = database.prepare(sql);
  const rows: Record<string, unknown>[] = [];
  try {
    if (values.length) statement.bind(values);
    while (statement.step()) rows.push(statement.get({}));
  } finally {
    statement.finalize();
  }
  return { rows, changes: database.changes(true) === changesBefore ? 0 : database.changes() };
}

function answer(message: Answer): void {
  postMessage(message);
}
