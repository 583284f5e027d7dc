import { AsyncMutex } from '~/toolkit/async-mutex';
import { Alog } from './alog';
import { type HostDatabase, hostPort } from './port';

/** Runs one statement, of a database or within a transaction. */
export type RunStatement = HostDatabase['run'];

export interface DatabaseSchema {
  /** The name of the file. */
  name: string;
  version: number;
  logTag: string;
  /** The table's name and columns. The table is made where it is missing. */
  tableDefinition: string;
  upgrade?(run: RunStatement, oldVersion: number): Promise<void>;
}

/**
 * A database file, which opens by itself whenever it is needed. Everything asked of it is done in the order of the
 * calls, so a statement never meets a file that another caller has closed meanwhile.
 */
export class Database {
  private readonly _queue = new AsyncMutex();
  private _connection: HostDatabase | null = null;

  constructor(private readonly _schema: DatabaseSchema) {}

  run(...statement: Parameters<RunStatement>): ReturnType<RunStatement> {
    return this._queue.run(async () => (await this._open()).run(...statement));
  }

  /** Runs the statements of `work` in one transaction: if `work` fails, none of them has any effect. */
  transaction<T>(work: (run: RunStatement) => Promise<T>): Promise<T> {
    return this._queue.run(async () => inTransaction(await this._open(), work));
  }

  close(): Promise<void> {
    return this._queue.run(async () => {
      const connection = this._connection;
      this._connection = null;
      await connection?.close().catch((error) => Alog.error(this._schema.logTag, `${error}`));
    });
  }

  private async _open(): Promise<HostDatabase> {
    if (this._connection) return this._connection;
    const { name, logTag } = this._schema;
    try {
      const connection = await hostPort().openDatabase(name);
      await this._bringUpToDate(connection).catch(async (error) => {
        await connection.close();
        throw error;
      });
      Alog.info(logTag, `Database ${name} onOpen`);
      this._connection = connection;
      return connection;
    } catch (error) {
      Alog.error(logTag, `${error}`);
      throw new Error(`${logTag} db must not be null`, { cause: error });
    }
  }

  private async _bringUpToDate(connection: HostDatabase): Promise<void> {
    const { name, version, logTag, tableDefinition, upgrade } = this._schema;
    const { rows } = await connection.run('PRAGMA user_version');
    const oldVersion = Number(rows[0]?.user_version);
    if (oldVersion >= version) {
      await connection.run(`CREATE TABLE IF NOT EXISTS ${tableDefinition}`);
      return;
    }
    await inTransaction(connection, async (run) => {
      if (oldVersion === 0) {
        Alog.info(logTag, `Database ${name} onCreate`);
        await run(`CREATE TABLE IF NOT EXISTS ${tableDefinition}`);
      } else {
        Alog.info(logTag, `Database ${name} onUpgrade from ${oldVersion} to ${version}`);
        await upgrade?.(run, oldVersion);
      }
      await run(`PRAGMA user_version = ${version}`);
    });
  }
}

async function inTransaction<T>(connection: HostDatabase, work: (run: RunStatement) => Promise<T>): Promise<T> {
  await connection.run('BEGIN');
  try {
    const result = await work((...statement) => connection.run(...statement));
    await connection.run('COMMIT');
    return result;
  } catch (error) {
    // After some errors SQLite has rolled back by itself. It then refuses to do it again, which does no harm.
    await connection.run('ROLLBACK').catch(() => {});
    throw error;
  }
}
