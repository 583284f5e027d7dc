import type { Message } from '@bufbuild/protobuf';
import { Database } from '~/host/database';
import type { HostMap } from '~/host/port';
import { clock } from '~/toolkit/clock';
import { stringifyJson } from '~/toolkit/json';
import { messageToJson, messageToText } from './message-text';

const database = new Database({
  name: 'http_db',
  version: 1,
  logTag: 'HttpDB',
  tableDefinition: `http_db (
    _id integer primary key autoincrement,
    time integer not null,
    url text not null,
    response text not null,
    response_export text not null)`,
});

/** What the service answered, for the testers to look at. */
export const HttpDB = {
  async handleResponse(url: string, response: Message): Promise<void> {
    await database.run('INSERT INTO http_db (time, url, response, response_export) VALUES (?, ?, ?, ?)', [
      clock.now(),
      url,
      messageToText(response),
      stringifyJson(messageToJson(response)),
    ]);
  },

  async queryAllResponse(): Promise<HostMap[]> {
    return (await database.run('SELECT * FROM http_db ORDER BY time DESC, _id DESC LIMIT 40')).rows;
  },

  async clear(): Promise<void> {
    await database.run('DELETE FROM http_db');
  },
};
