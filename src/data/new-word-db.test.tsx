import { create } from '@bufbuild/protobuf';
import { afterAll, afterEach, expect, test } from 'vitest';
import { RecordingHost } from '~/host/host.testing';
import { Databases } from '~desk/host/databases/databases';
import { UnknownVocSchema } from './messages';
import { NewWordDB } from './new-word-db';

const files = new Databases(`test-${crypto.randomUUID()}`);
const host = RecordingHost.install();
host.openDatabase = (name) => files.open(name);

afterEach(() => NewWordDB.deleteDB());
afterAll(() => files.erase());

const entry = (vocId: bigint, vocabulary: string, status = 0) =>
  create(UnknownVocSchema, { vocListInfo: { vocMeta: { vocId, vocabulary } }, status });
const storedWords = async () => (await NewWordDB.queryAll()).map((stored) => stored.read().vocMeta?.vocabulary);

test('the book lists its words in alphabetical order, each once and as it was last stored', async () => {
  const bee = entry(9223372036854775807n, 'bee');
  await NewWordDB.store([bee, entry(2n, 'Apple'), entry(3n, 'ant'), entry(4n, 'gone', 1), entry(0n, 'nameless')]);
  await NewWordDB.close();
  expect(await storedWords()).toEqual(['ant', 'Apple', 'bee']);
  expect((await NewWordDB.queryAll()).at(-1)?.read()).toEqual(bee.vocListInfo);

  await NewWordDB.store([entry(2n, 'apples'), entry(3n, 'ant', 1), entry(4n, 'gone')]);
  await NewWordDB.delete(bee.vocListInfo?.vocMeta?.vocId ?? 0n);
  expect(await storedWords()).toEqual(['apples', 'gone']);
});

test('if one of several words can’t be stored, none of them is', async () => {
  const page = Array.from({ length: 300 }, (_, index) => entry(BigInt(index + 1), `word${index}`));
  const { openDatabase } = host;
  host.openDatabase = async (name) => {
    const file = await openDatabase(name);
    let inserts = 0;
    const run: typeof file.run = async (sql, values) => {
      if (sql.startsWith('INSERT') && ++inserts === 2) throw new Error('The phone is full');
      return file.run(sql, values);
    };
    return { run, close: () => file.close() };
  };
  await NewWordDB.close();
  await expect(NewWordDB.store(page)).rejects.toThrow('The phone is full');
  expect(await storedWords()).toEqual([]);
  await NewWordDB.store(page);
  expect(await storedWords()).toHaveLength(300);
});
