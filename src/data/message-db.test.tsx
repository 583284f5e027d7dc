import { afterAll, afterEach, expect, test } from 'vitest';
import { RecordingHost } from '~/host/host.testing';
import { clock } from '~/toolkit/clock';
import { Databases } from '~desk/host/databases/databases';
import { type MessageData, MessageDB, Status } from './message-db';

const files = new Databases(`test-${crypto.randomUUID()}`);
const host = RecordingHost.install();
host.openDatabase = (name) => files.open(name);

afterEach(() => clock.set(null));
afterAll(() => files.erase());

const hour = 60 * 60 * 1000;
const learnerId = 9007199254740993n;

function message(messageId: bigint, change: Partial<MessageData> = {}): MessageData {
  const times = { sendTime: Number(messageId), expireTime: clock.now() + hour };
  return {
    userId: learnerId,
    messageId,
    ...times,
    messageType: 3,
    payload: '{"content":"你好"}',
    status: 0,
    ...change,
  };
}

test('a learner’s messages count as unread until they are read or expire', async () => {
  const database = await MessageDB.getInstance();
  const first = message(1n);
  const second = message(9223372036854775807n, { sendTime: 2, messageType: 4 });
  await database.insert(first);
  await database.insert(second);
  await database.insert(message(3n, { userId: learnerId + 1n }));
  await database.insert(message(4n, { expireTime: clock.now() }));
  await database.close();
  expect(await database.queryUnreadMessages(learnerId)).toEqual([second, first]);

  expect(await database.updateStatusById(second.messageId)).toBe(1);
  await database.insert(second);
  expect(await database.queryUnreadMessages(learnerId)).toEqual([first]);

  expect(await database.updateStatusByType(3, learnerId)).toBe(2);
  expect(await database.queryUnreadMessages(learnerId)).toEqual([]);
  expect(await database.queryUnreadMessages(learnerId + 1n)).toHaveLength(1);
  expect((await database.queryAllMessages()).map((row) => row.message_id)).toEqual([4, 3, 9223372036854775807n, 1]);
});

test('read messages are deleted three days after they were sent', async () => {
  const database = await MessageDB.getInstance();
  await database.tryDeleteExpiredMessage();
  const now = clock.now();
  await database.insert(message(11n, { sendTime: now - 73 * hour, status: Status.read }));
  await database.insert(message(12n, { sendTime: now - 71 * hour, status: Status.read }));
  await database.insert(message(13n, { sendTime: now - 9999 * hour }));
  expect(await database.tryDeleteExpiredMessage()).toBe(1);
});

test('if the database can’t be opened, insert() throws, and there are no unread messages', async () => {
  const database = await MessageDB.getInstance();
  await database.close();
  host.openDatabase = () => Promise.reject(new Error('The phone is full'));
  await expect(database.insert(message(21n))).rejects.toThrow('MessageDB db must not be null');
  expect(await database.queryUnreadMessages(learnerId)).toEqual([]);
});
