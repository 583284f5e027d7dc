import { create } from '@bufbuild/protobuf';
import { afterAll, afterEach, expect, test } from 'vitest';
import { RecordingHost } from '~/host/host.testing';
import { Databases } from '~desk/host/databases/databases';
import { type UnknownVoc, UnknownVocSchema } from './messages';
import { NewWordDB } from './new-word-db';

const files = new Databases(`test-${crypto.randomUUID()}`);
RecordingHost.install().openDatabase = (name) => files.open(name);

afterEach(() => NewWordDB.deleteDB());
afterAll(() => files.erase());

const entry = (vocId: bigint, vocabulary: string, status = 0) =>
  create(UnknownVocSchema, { vocListInfo: { vocMeta: { vocId, vocabulary } }, status });
const words = async () => (await NewWordDB.queryAll()).map((stored) => stored.vocListInfo?.vocMeta?.vocabulary);

test('the book lists its words in order, each once and as it came last', async () => {
  const bee = entry(9223372036854775807n, 'bee');
  await NewWordDB.store([bee, entry(2n, 'Apple'), entry(3n, 'ant'), entry(4n, 'gone', 1), entry(0n, 'nameless')]);
  await NewWordDB.close();
  expect(await words()).toEqual(['ant', 'Apple', 'bee']);
  expect((await NewWordDB.queryAll()).at(-1)).toEqual(bee);

  await NewWordDB.store([entry(2n, 'apples'), entry(3n, 'ant', 1), entry(4n, 'gone')]);
  await NewWordDB.delete(bee.vocListInfo?.vocMeta?.vocId ?? 0n);
  expect(await words()).toEqual(['apples', 'gone']);
});

test('of a page that cannot be stored whole, nothing is', async () => {
  const broken = { ...entry(2n, 'bee'), status: 'unreadable' } as unknown as UnknownVoc;
  await expect(NewWordDB.store([entry(1n, 'ant'), broken])).rejects.toThrow();
  expect(await words()).toEqual([]);
});
