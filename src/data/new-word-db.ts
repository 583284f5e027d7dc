import { fromBinary, toBinary } from '@bufbuild/protobuf';
import { Alog } from '~/host/alog';
import { Database } from '~/host/database';
import type { HostMap } from '~/host/port';
import { type UnknownVoc, UnknownVocSchema } from './messages';

const database = new Database({
  name: 'new_word_db',
  version: 1,
  owner: 'NewWordDB',
  create:
    'CREATE TABLE new_word_db (id INTEGER PRIMARY KEY, data TEXT, vocId INTEGER, wordStatus INTEGER, wordName TEXT)',
});

/**
 * The learner's new-words book on this phone. What fails reaches the caller, who must know which words are stored and
 * whose they are.
 */
export const NewWordDB = {
  /** The entries of status 0, by their words. */
  async queryAll(): Promise<UnknownVoc[]> {
    const { rows } = await database.run(
      'SELECT DISTINCT data, vocId, wordName FROM new_word_db WHERE wordStatus = 0 ORDER BY wordName',
    );
    return rows.flatMap(readEntry);
  },

  /** Stores entries, all of them or none. One whose word is stored already takes its place; one without a word is left out. */
  store(entries: UnknownVoc[]): Promise<void> {
    return database.transaction(async (run) => {
      for (const entry of entries) {
        const word = entry.vocListInfo?.vocMeta;
        if (!word?.vocId) continue;
        const values = [toBinary(UnknownVocSchema, entry), entry.status, word.vocabulary.toLowerCase(), word.vocId];
        const { changes } = await run(
          'UPDATE new_word_db SET data = ?, wordStatus = ?, wordName = ? WHERE vocId = ?',
          values,
        );
        if (changes) continue;
        await run('INSERT INTO new_word_db (data, wordStatus, wordName, vocId) VALUES (?, ?, ?, ?)', values);
      }
    });
  },

  async delete(vocId: bigint): Promise<void> {
    await database.run('DELETE FROM new_word_db WHERE vocId = ?', [vocId]);
  },

  /** Deletes every entry. */
  async deleteDB(): Promise<void> {
    await database.run('DELETE FROM new_word_db');
  },

  close: () => database.close(),
};

function readEntry({ data }: HostMap): UnknownVoc[] {
  try {
    return [fromBinary(UnknownVocSchema, data as Uint8Array)];
  } catch (error) {
    Alog.error('NewWordDB', `${error}`);
    return [];
  }
}
