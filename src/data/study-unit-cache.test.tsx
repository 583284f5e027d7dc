import { create, toBinary } from '@bufbuild/protobuf';
import { afterAll, afterEach, expect, test } from 'vitest';
import { RecordingHost } from '~/host/host.testing';
import type { HostValue } from '~/host/port';
import { clock } from '~/toolkit/clock';
import { Databases } from '~desk/host/databases/databases';
import { VideoUnitSchema } from './messages';
import { LocalStudyUnitData } from './study-unit-cache';

const files = new Databases(`test-${crypto.randomUUID()}`);
const host = RecordingHost.install();
host.openDatabase = (name) => files.open(name);

afterEach(() => clock.set(null));
afterAll(() => files.erase());

const unit = (vocId: bigint, isUnknown = 0) => create(VideoUnitSchema, { vocMeta: { vocId }, isUnknown });

/** Nothing in the client adds units, so the tests write them into the file. */
async function runSql(...statements: [sql: string, values?: HostValue[]][]): Promise<void> {
  const file = await files.open('video_study_db');
  for (const [sql, values] of statements) await file.run(sql, values);
  await file.close();
}

const insert = (vocId: bigint, time: number): [string, HostValue[]] => [
  'INSERT INTO video_study_db (data, vid, vocId, time_stamp, next_task_type) VALUES (?, ?, ?, ?, 2)',
  [toBinary(VideoUnitSchema, unit(vocId)), `clip ${vocId}`, vocId, time],
];

test('the units stored for a book are read by their index, with the newest at 0', async () => {
  expect(await LocalStudyUnitData.queryCountFromDB(0)).toBe(0);
  await runSql(insert(1n, 5), insert(2n, 5), insert(3n, 5), [
    'UPDATE video_study_db SET voc_book_id = CASE vocId WHEN 2 THEN 8 ELSE 7 END',
  ]);
  expect([await LocalStudyUnitData.queryCountFromDB(0), await LocalStudyUnitData.queryCountFromDB(7)]).toEqual([3, 2]);
  expect(await LocalStudyUnitData.queryFromDB(7, 1)).toEqual({ videoUnit: unit(1n), vid: 'clip 1', nextTaskType: 2 });
  expect(await LocalStudyUnitData.queryFromDB(7, 2)).toBeNull();

  await LocalStudyUnitData.updateVideoUnitByVocId(2n, unit(2n, 1));
  expect((await LocalStudyUnitData.queryFromDB(0, 1))?.videoUnit).toEqual(unit(2n, 1));
});

test.each([
  ['a database of version 1 keeps its units when it is upgraded', ''],
  [
    'a database of version 1 that already has the column voc_book_id keeps its units when it is upgraded',
    ', voc_book_id integer',
  ],
])('%s', async (_, added) => {
  await runSql(
    ['DROP TABLE IF EXISTS video_study_db'],
    [
      `create table video_study_db (_id integer primary key autoincrement, data blob not null, vid text not null,
        vocId integer not null UNIQUE, time_stamp integer not null, next_task_type integer not null ${added})`,
    ],
    ['PRAGMA user_version = 1'],
    insert(1n, 5),
  );
  expect(await LocalStudyUnitData.queryCountFromDB(0)).toBe(1);
  expect(await LocalStudyUnitData.queryCountFromDB(7)).toBe(0);
  expect((await LocalStudyUnitData.queryFromDB(0, 0))?.vid).toBe('clip 1');
});

const at = (day: number, hours: number, minutes = 0) => new Date(2021, 2, day, hours, minutes).getTime();

test.each([
  ['1:30 is kept until the study day ends at 2:00', at(5, 1, 30), at(5, 1, 59), 1],
  ['1:30 is deleted at 2:00, when a new study day begins', at(5, 1, 30), at(5, 2), 0],
  ['2:00 is kept until 1:59 on the next day', at(5, 2), at(6, 1, 59), 1],
  ['13:00 is deleted if the clock is put back to 12:00', at(5, 13), at(5, 12), 0],
])('a unit stored at %s', async (_, stored, now, left) => {
  await LocalStudyUnitData.queryCountFromDB(0);
  await runSql(['DELETE FROM video_study_db'], insert(1n, stored));
  clock.set(now);
  await LocalStudyUnitData.deleteDB();
  expect(await LocalStudyUnitData.queryCountFromDB(0)).toBe(left);
});

test('if the database can’t be opened, a query gives null, and that is logged', async () => {
  host.openDatabase = () => Promise.reject(new Error('The phone is full'));
  expect(await LocalStudyUnitData.queryFromDB(0, 0)).toBeNull();
  expect(host.argumentsOf('alog alog_error')).toContainEqual({
    tag: 'LocalStudyUnitData',
    message: 'Error: VideoStudyDB db must not be null',
  });
});
