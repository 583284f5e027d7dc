import { afterEach, expect, test } from 'vitest';
import { Databases } from './databases';

const folder = `test-${crypto.randomUUID()}`;
let databases = new Databases(folder);
afterEach(() => databases.erase());

test('every kind of value comes back as it was stored, also from a column of another kind', async () => {
  const file = await databases.open('values');
  await file.run('CREATE TABLE kept (id INTEGER PRIMARY KEY, value TEXT)');
  const bytes = Uint8Array.from({ length: 256 }, (_, byte) => byte);
  const values = ['', '知岚 🦉 "\'; DROP', 'a\0b', bytes, new Uint8Array(), null];
  for (const value of values) await file.run('INSERT INTO kept (value) VALUES (?)', [value]);
  const { rows } = await file.run('SELECT value FROM kept ORDER BY id');
  expect(rows.map(({ value }) => value)).toEqual(values);

  const numbers = [0, -1, 2 ** 40, 2n ** 63n - 1n, -(2n ** 63n), 0.1, 1.5e300];
  const read = await file.run(`SELECT ${numbers.map((_, index) => `? AS n${index}`)}`, numbers);
  expect(Object.values(read.rows[0] ?? {})).toEqual(numbers);
});

test('rows outlive their connection and the page', async () => {
  const first = await databases.open('words');
  await first.run('CREATE TABLE word (text TEXT)');
  const { changes } = await first.run("INSERT INTO word VALUES ('owl'), ('lark')");
  expect(changes).toBe(2);
  await first.close();
  const second = await databases.open('words');
  expect(await second.run('SELECT text FROM word')).toMatchObject({
    rows: [{ text: 'owl' }, { text: 'lark' }],
    changes: 0,
  });

  databases.end();
  databases = new Databases(folder);
  const third = await databases.open('words');
  expect((await third.run('SELECT count(*) AS count FROM word')).rows).toEqual([{ count: 2 }]);
});

test('a transaction is undone as a whole, and keeps the statements of other connections waiting', async () => {
  const [one, other] = [await databases.open('shared'), await databases.open('shared')];
  await one.run('CREATE TABLE entry (author TEXT UNIQUE)');
  const done: string[] = [];
  const note = (name: string) => () => done.push(name);
  await Promise.all([
    one.run('BEGIN'),
    other.run("INSERT INTO entry VALUES ('other')").then(note('other')),
    one.run("INSERT INTO entry VALUES ('one')").then(note('one')),
    expect(one.run("INSERT INTO entry VALUES ('one')")).rejects.toThrow(/UNIQUE/),
    one.run('ROLLBACK').then(note('rollback')),
  ]);
  expect(done).toEqual(['one', 'rollback', 'other']);

  await one.run('BEGIN');
  await one.run("INSERT INTO entry VALUES ('lost')");
  await one.close();
  expect((await other.run('SELECT author FROM entry')).rows).toEqual([{ author: 'other' }]);
});

test('databases for 30 learners fit on one phone', async () => {
  for (let learner = 1; learner <= 30; learner++) {
    const file = await databases.open(`learner ${learner}`);
    await file.run('CREATE TABLE word (text TEXT)');
    await file.close();
  }
});
