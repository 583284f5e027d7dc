import { create } from '@bufbuild/protobuf';
import { afterAll, afterEach, expect, test } from 'vitest';
import { RecordingHost } from '~/host/host.testing';
import { clock } from '~/toolkit/clock';
import { Databases } from '~desk/host/databases/databases';
import { HttpDB } from './http-db';
import { RespOfRangeUnknownListSchema } from './messages';

const files = new Databases(`test-${crypto.randomUUID()}`);
RecordingHost.install().openDatabase = (name) => files.open(name);

afterEach(() => clock.set(null));
afterAll(() => files.erase());

test('the log of the service’s answers lists the newest 40', async () => {
  clock.set(5000);
  const storeAnswer = (number: number) =>
    HttpDB.handleResponse(`/${number}`, create(RespOfRangeUnknownListSchema, { errNo: number }));
  await storeAnswer(1);
  const file = await files.open('http_db');
  await file.run(`INSERT INTO http_db (time, url, response, response_export)
    WITH RECURSIVE numbers (number) AS (SELECT 2 UNION ALL SELECT number + 1 FROM numbers WHERE number < 40)
    SELECT ${clock.now()}, '/' || number, '', '{}' FROM numbers`);
  await file.close();
  await storeAnswer(41);
  const rows = await HttpDB.queryAllResponse();
  expect(rows).toHaveLength(40);
  expect(rows[0]).toMatchObject({ url: '/41', response: 'errNo: 41', response_export: '{"1":41}' });
  expect(rows.at(-1)).toMatchObject({ url: '/2' });
  await HttpDB.clear();
  expect(await HttpDB.queryAllResponse()).toEqual([]);
});
