import { create, toBinary } from '@bufbuild/protobuf';
import { Alog } from '~/host/alog';
import { Database } from '~/host/database';
import type { HostValue } from '~/host/port';
import { decodeMessage } from './decode-message';
import { type UnknownVoc, UnknownVocSchema, type VocListInfo, VocListInfoSchema } from './messages';

const database = new Database({
  name: 'new_word_db',
  version: 1,
  logTag: 'NewWordDB',
  tableDefinition: 'new_word_db (id INTEGER PRIMARY KEY, data TEXT, vocId INTEGER, wordStatus INTEGER, wordName TEXT)',
});

/**
 * A word of the new-words book. What the service says of it is decoded only when asked for, since few words of a long
 * book are ever looked at.
 */
export class StoredWord {
  constructor(
    readonly vocId: bigint,
    /** In lower case. */
    readonly name: string,
    private readonly _data: Uint8Array,
  ) {}

  /** What the service says of the word. If that can't be read, only the word and its id. */
  read(): VocListInfo {
    try {
      const { vocListInfo } = decodeMessage(UnknownVocSchema, this._data);
      if (vocListInfo) return vocListInfo;
    } catch (error) {
      Alog.error('NewWordDB', `${error}`);
    }
    return create(VocListInfoSchema, { vocMeta: { vocId: this.vocId, vocabulary: this.name } });
  }
}

/**
 * The learner's new-words book on this phone. A failure to read or change it is thrown, since the caller must know
 * which words are stored, and whose they are.
 */
export const NewWordDB = {
  /** The words that are in the book, in alphabetical order. The service marks them by status 0. */
  async queryAll(): Promise<StoredWord[]> {
    const { rows } = await database.run(
      'SELECT DISTINCT vocId, wordName, data FROM new_word_db WHERE wordStatus = 0 AND vocId IS NOT NULL ORDER BY wordName',
    );
    return rows.map(
      ({ vocId, wordName, data }) => new StoredWord(BigInt(vocId as bigint), String(wordName), data as Uint8Array),
    );
  },

  /**
   * Stores all entries, or none if it fails. An entry replaces the stored one with the same `vocId`, and an entry
   * without a `vocId` is left out.
   */
  async store(entries: UnknownVoc[]): Promise<void> {
    const rows = new Map<bigint, HostValue[]>();
    for (const entry of entries) {
      const word = entry.vocListInfo?.vocMeta;
      if (!word?.vocId) continue;
      const values = [toBinary(UnknownVocSchema, entry), word.vocId, entry.status, word.vocabulary.toLowerCase()];
      rows.set(word.vocId, values);
    }
    await database.transaction(async (run) => {
      for (const part of inParts([...rows])) {
        await run(
          `DELETE FROM new_word_db WHERE vocId IN (${part.map(() => '?')})`,
          part.map(([vocId]) => vocId),
        );
        await run(
          `INSERT INTO new_word_db (data, vocId, wordStatus, wordName) VALUES ${part.map(() => '(?, ?, ?, ?)')}`,
          part.flatMap(([, values]) => values),
        );
      }
    });
  },

  async delete(vocId: bigint): Promise<void> {
    await database.run('DELETE FROM new_word_db WHERE vocId = ?', [vocId]);
  },

  async deleteDB(): Promise<void> {
    await database.run('DELETE FROM new_word_db');
  },

  close: () => database.close(),
};

/** The rows in parts of 200. A row has four values, and the SQLite of older phones takes at most 999 in a statement. */
function inParts<T>(rows: T[]): T[][] {
  const size = 200;
  return Array.from({ length: Math.ceil(rows.length / size) }, (_, index) =>
    rows.slice(index * size, (index + 1) * size),
  );
}
