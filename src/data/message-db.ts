import { Alog } from '~/host/alog';
import { Database } from '~/host/database';
import type { HostMap, HostValue } from '~/host/port';
import { clock } from '~/toolkit/clock';

const database = new Database({
  name: 'message_db',
  version: 1,
  logTag: 'MessageDB',
  tableDefinition: `message_db (
    _id integer primary key autoincrement,
    user_id integer not null,
    message_id integer not null UNIQUE,
    send_time integer not null,
    expire_time integer not null,
    message_type integer not null,
    payload text not null,
    status integer not null)`,
});

const readMessageLifetime = 72 * 60 * 60 * 1000;

export const Status = { unread: 0, read: 1 };

/** A push message. Times are milliseconds since the epoch; a message that lacks one of them can't be stored. */
export interface MessageData {
  userId: bigint;
  messageId: bigint;
  sendTime: number | null;
  expireTime: number | null;
  messageType: number;
  /** A JSON object as text, whose keys depend on the type. */
  payload: string;
  status: number;
}

/** The push messages that arrived on this phone, stored so that unread ones are still there after a restart. */
export class MessageDB {
  private static _instance: MessageDB | null = null;

  static async getInstance(): Promise<MessageDB> {
    if (!MessageDB._instance) {
      MessageDB._instance = new MessageDB();
      await MessageDB._instance.tryDeleteExpiredMessage().catch(logFailure);
    }
    return MessageDB._instance;
  }

  /** Stores a message, unless it lacks a time or its id is stored already. Throws if the database fails. */
  async insert(message: MessageData): Promise<void> {
    await database.run(
      `INSERT OR IGNORE INTO message_db (user_id, message_id, send_time, expire_time, message_type, payload, status)
       VALUES (?, ?, ?, ?, ?, ?, ?)`,
      [
        message.userId,
        message.messageId,
        message.sendTime,
        message.expireTime,
        message.messageType,
        message.payload,
        message.status,
      ],
    );
  }

  /** A learner's messages that are still to be shown, the newest first. */
  async queryUnreadMessages(userId: bigint): Promise<MessageData[]> {
    const rows = await query(
      'SELECT * FROM message_db WHERE expire_time > ? AND user_id = ? AND status = ? ORDER BY send_time DESC',
      [clock.now(), userId, Status.unread],
    );
    return rows.map(readMessage);
  }

  queryAllMessages(): Promise<HostMap[]> {
    return query('SELECT * FROM message_db ORDER BY send_time DESC');
  }

  /** Marks one message read, and gives the number of rows changed. */
  async updateStatusById(messageId: bigint): Promise<number> {
    const sql = 'UPDATE message_db SET status = ? WHERE message_id = ?';
    return (await database.run(sql, [Status.read, messageId])).changes;
  }

  /** Marks all of a learner's messages of one type read, and gives the number of rows changed. */
  async updateStatusByType(messageType: number, userId: bigint): Promise<number> {
    const sql = 'UPDATE message_db SET status = ? WHERE message_type = ? AND user_id = ?';
    return (await database.run(sql, [Status.read, messageType, userId])).changes;
  }

  /** Deletes the read messages that were sent more than three days ago, and gives their number. */
  async tryDeleteExpiredMessage(): Promise<number> {
    const sql = 'DELETE FROM message_db WHERE send_time < ? AND status = ?';
    return (await database.run(sql, [clock.now() - readMessageLifetime, Status.read])).changes;
  }

  close(): Promise<void> {
    return database.close();
  }
}

const logFailure = (error: unknown) => Alog.error('MessageDB', `${error}`);

/** Gives the rows that a statement finds. If the database fails, that is logged, and there are none. */
async function query(sql: string, values?: HostValue[]): Promise<HostMap[]> {
  try {
    return (await database.run(sql, values)).rows;
  } catch (error) {
    logFailure(error);
    return [];
  }
}

function readMessage(row: HostMap): MessageData {
  return {
    userId: BigInt(row.user_id as number | bigint),
    messageId: BigInt(row.message_id as number | bigint),
    sendTime: Number(row.send_time),
    expireTime: Number(row.expire_time),
    messageType: Number(row.message_type),
    payload: String(row.payload),
    status: Number(row.status),
  };
}
