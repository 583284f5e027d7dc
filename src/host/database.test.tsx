import { afterAll, beforeEach, expect, test } from 'vitest';
import { Databases } from '~desk/host/databases/databases';
import { Database } from './database';
import { RecordingHost } from './host.testing';
import type { HostDatabase } from './port';

const files = new Databases(`test-${crypto.randomUUID()}`);
let host: RecordingHost;
let lastFile = 0;
let name: string;

beforeEach(() => {
  host = RecordingHost.install();
  host.openDatabase = (file) => files.open(file);
  name = `file_${++lastFile}`;
});
afterAll(() => files.erase());

const logged = () => host.argumentsOf('alog alog_info').map((entry) => (entry as { message: string }).message);

const firstVersion = () => new Database({ name, version: 1, owner: 'Words', table: 'words (word TEXT)' });
const wordsIn = async (database: Database) =>
  (await database.run('SELECT * FROM words ORDER BY word')).rows.map((row) => Object.values(row).join());

test('a file is made once, and opens again after it was closed', async () => {
  const database = firstVersion();
  await database.run("INSERT INTO words VALUES ('a')");
  await database.close();
  await database.close();
  expect(await wordsIn(database)).toEqual(['a']);
  expect(logged()).toEqual([`Database ${name} onCreate`, `Database ${name} onOpen`, `Database ${name} onOpen`]);
  await database.close();
});

test('a table that has gone missing is made again', async () => {
  const database = firstVersion();
  await database.run('DROP TABLE words');
  await database.close();
  expect(await wordsIn(database)).toEqual([]);
  await database.close();
});

test('close() waits for the statements before it, and those after it open the database again', async () => {
  const database = firstVersion();
  const log: string[] = [];
  const note = (entry: string) => () => log.push(entry);
  await Promise.all([
    database.run("INSERT INTO words VALUES ('a')").then(note('first insert')),
    database.close().then(note('close')),
    database.run("INSERT INTO words VALUES ('b')").then(note('second insert')),
    database.close(),
  ]);
  expect(log).toEqual(['first insert', 'close', 'second insert']);
  expect(await wordsIn(database)).toEqual(['a', 'b']);
  await database.close();
});

test('a failed transaction changes nothing, and no other statement runs in the middle of it', async () => {
  const database = firstVersion();
  const failing = database.transaction(async (run) => {
    await run("INSERT INTO words VALUES ('a')");
    await run("INSERT INTO nowhere VALUES ('b')");
  });
  const other = database.run("INSERT INTO words VALUES ('c')");
  await expect(failing).rejects.toThrow('nowhere');
  await other;
  expect(await wordsIn(database)).toEqual(['c']);
  await database.close();
});

test('an upgrade keeps what the older version has stored, also if its first attempt fails', async () => {
  const old = firstVersion();
  await old.run("INSERT INTO words VALUES ('a')");
  await old.close();

  let isBroken = true;
  const second = new Database({
    name,
    version: 2,
    owner: 'Words',
    table: 'words (word TEXT, status INTEGER)',
    async upgrade(run, oldVersion) {
      await run(`ALTER TABLE words ADD status INTEGER DEFAULT ${oldVersion}`);
      if (isBroken) throw new Error('The phone is full');
    },
  });
  await expect(wordsIn(second)).rejects.toThrow('Words db must not be null');
  expect(host.argumentsOf('alog alog_error')).toEqual([{ tag: 'Words', message: 'Error: The phone is full' }]);
  isBroken = false;
  expect(await wordsIn(second)).toEqual(['a,1']);
  expect(logged()).toContain(`Database ${name} onUpgrade from 1 to 2`);
  await second.close();
});

test('a file that fails to close can be opened again', async () => {
  const database = firstVersion();
  host.openDatabase = async (file) => {
    const connection: HostDatabase = await files.open(file);
    return { ...connection, close: () => connection.close().then(() => Promise.reject(new Error('busy'))) };
  };
  await database.run("INSERT INTO words VALUES ('a')");
  await database.close();
  expect(await wordsIn(database)).toEqual(['a']);
  await database.close();
});
