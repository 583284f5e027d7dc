import { afterAll, beforeEach, expect, test } from 'vitest';
import { Databases } from '~desk/host/databases/databases';
import { Database } from './database';
import { RecordingHost } from './host.testing';
import type { HostDatabase } from './port';

const files = new Databases(`test-${crypto.randomUUID()}`);
let host: RecordingHost;
let fileCount = 0;
let fileName: string;

beforeEach(() => {
  host = RecordingHost.install();
  host.openDatabase = (file) => files.open(file);
  fileName = `file_${++fileCount}`;
});
afterAll(() => files.erase());

const loggedMessages = () => host.argumentsOf('alog alog_info').map((entry) => (entry as { message: string }).message);

const firstVersion = () =>
  new Database({ name: fileName, version: 1, logTag: 'Words', tableDefinition: 'words (word TEXT)' });
const wordsIn = async (database: Database) =>
  (await database.run('SELECT * FROM words ORDER BY word')).rows.map((row) => Object.values(row).join());

test('a file is made once, and opens again after it was closed', async () => {
  const database = firstVersion();
  await database.run("INSERT INTO words VALUES ('a')");
  await database.close();
  await database.close();
  expect(await wordsIn(database)).toEqual(['a']);
  expect(loggedMessages()).toEqual([
    `Database ${fileName} onCreate`,
    `Database ${fileName} onOpen`,
    `Database ${fileName} onOpen`,
  ]);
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
  const failingTransaction = database.transaction(async (run) => {
    await run("INSERT INTO words VALUES ('a')");
    await run("INSERT INTO nowhere VALUES ('b')");
  });
  const otherStatement = database.run("INSERT INTO words VALUES ('c')");
  await expect(failingTransaction).rejects.toThrow('nowhere');
  await otherStatement;
  expect(await wordsIn(database)).toEqual(['c']);
  await database.close();
});

test('an upgrade keeps what the older version has stored, also if its first attempt fails', async () => {
  const oldDatabase = firstVersion();
  await oldDatabase.run("INSERT INTO words VALUES ('a')");
  await oldDatabase.close();

  let isPhoneFull = true;
  const secondVersion = new Database({
    name: fileName,
    version: 2,
    logTag: 'Words',
    tableDefinition: 'words (word TEXT, status INTEGER)',
    async upgrade(run, oldVersion) {
      await run(`ALTER TABLE words ADD status INTEGER DEFAULT ${oldVersion}`);
      if (isPhoneFull) throw new Error('The phone is full');
    },
  });
  await expect(wordsIn(secondVersion)).rejects.toThrow('Words db must not be null');
  expect(host.argumentsOf('alog alog_error')).toEqual([{ tag: 'Words', message: 'Error: The phone is full' }]);
  isPhoneFull = false;
  expect(await wordsIn(secondVersion)).toEqual(['a,1']);
  expect(loggedMessages()).toContain(`Database ${fileName} onUpgrade from 1 to 2`);
  await secondVersion.close();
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
