import { MessageDB } from '~/data/message-db';
import type { HostMap } from '~/host/port';
import { DateUtils } from '~/toolkit/date-utils';
import { RecordList } from './record-list';

const timeColumns = ['send_time', 'expire_time'];

/** Every push message that is kept on this phone, with all columns. */
export const MessageList = () => (
  <RecordList title="消息" load={async () => (await MessageDB.getInstance()).queryAllMessages()} textOf={textOf} />
);

const textOf = (row: HostMap): string =>
  Object.entries(row)
    .map(([name, value]) => {
      const time = timeColumns.includes(name) ? `(${DateUtils.date2String(Number(value))})` : '';
      return `${name} : ${value}${time}  `;
    })
    .join('');
