import { toBinary } from '@bufbuild/protobuf';
import { Alog } from '~/host/alog';
import { Database } from '~/host/database';
import type { HostMap } from '~/host/port';
import { clock } from '~/toolkit/clock';
import { decodeMessage } from './decode-message';
import { type VideoUnit, VideoUnitSchema } from './messages';
import { studyDayOf } from './study-day';

const database = new Database({
  name: 'video_study_db',
  version: 2,
  logTag: 'VideoStudyDB',
  tableDefinition: `video_study_db (
    _id integer primary key autoincrement,
    data blob not null,
    vid text not null,
    vocId integer not null UNIQUE,
    time_stamp integer not null,
    next_task_type integer not null,
    voc_book_id integer,
    extra_json text)`,
  async upgrade(run) {
    const { rows } = await run('PRAGMA table_info(video_study_db)');
    const columns = rows.map((row) => row.name);
    if (!columns.includes('voc_book_id')) await run('ALTER TABLE video_study_db ADD voc_book_id integer');
    if (!columns.includes('extra_json')) await run('ALTER TABLE video_study_db ADD extra_json text');
  },
});

/** The study unit of a word's clip, kept on this phone. */
export interface LocalStudyUnitData {
  videoUnit: VideoUnit;
  vid: string;
  nextTaskType: number;
}

/**
 * The study units that the phone has kept; this client adds none. The service has them too, so a method that fails only
 * logs that, and gives null.
 */
export const LocalStudyUnitData = {
  /** The number of units of a word book; of all books when the id is 0. */
  queryCountFromDB: (bookId: number) =>
    attempt(async () => {
      const sql = 'SELECT count(*) AS count FROM video_study_db WHERE ?1 = 0 OR voc_book_id = ?1';
      const count = Number((await database.run(sql, [bookId])).rows[0]?.count);
      Alog.info('VideoStudyDB', `queryCount = ${count}`);
      return count;
    }),

  /** The unit at a position, counted from the newest. */
  queryFromDB: (bookId: number, offset: number) =>
    attempt(async () => {
      const sql = 'SELECT * FROM video_study_db WHERE ?1 = 0 OR voc_book_id = ?1 ORDER BY _id DESC LIMIT 1 OFFSET ?2';
      const { rows } = await database.run(sql, [bookId, offset]);
      return rows[0] ? readUnit(rows[0]) : null;
    }),

  updateVideoUnitByVocId: (vocId: bigint, unit: VideoUnit) =>
    attempt(async () => {
      const sql = 'UPDATE video_study_db SET data = ? WHERE vocId = ?';
      await database.run(sql, [toBinary(VideoUnitSchema, unit), vocId]);
    }),

  /** Empties the table, unless its oldest unit was stored earlier in the present study day. */
  deleteDB: () =>
    attempt(() =>
      database.transaction(async (run) => {
        const { rows } = await run('SELECT time_stamp FROM video_study_db ORDER BY _id LIMIT 1');
        if (!rows[0] || isEarlierToday(Number(rows[0].time_stamp))) return;
        await run('DELETE FROM video_study_db');
        await run("UPDATE sqlite_sequence SET seq = 0 WHERE name = 'video_study_db'");
      }),
    ),
};

async function attempt<T>(work: () => Promise<T>): Promise<T | null> {
  try {
    return await work();
  } catch (error) {
    Alog.error('LocalStudyUnitData', `${error}`);
    return null;
  } finally {
    await database.close();
  }
}

function readUnit(row: HostMap): LocalStudyUnitData {
  return {
    videoUnit: decodeMessage(VideoUnitSchema, row.data as Uint8Array),
    vid: String(row.vid),
    nextTaskType: Number(row.next_task_type),
  };
}

function isEarlierToday(time: number): boolean {
  const now = clock.now();
  return studyDayOf(now).start <= time && time <= now;
}
