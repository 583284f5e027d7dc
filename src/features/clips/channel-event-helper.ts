import { AppLogUtil } from '~/host/app-log';
import { EventLogUtil } from '~/host/event-log-util';
import type { ItemCellDataWrapper } from './item-cell-data-wrapper';

/** Tells the analytics that a clip of a list was shown, or played. Each is told only once for a clip. */
export const ChannelEventHelper = {
  cellShow(cell: ItemCellDataWrapper): void {
    if (cell.hasCellShowSent) return;
    cell.hasCellShowSent = true;
    send('quorin_item_show', cell.itemSchema);
  },

  itemClick(cell: ItemCellDataWrapper): void {
    if (cell.hasCellClickSent) return;
    cell.hasCellClickSent = true;
    send('quorin_item_click', cell.itemSchema);
  },
};

/** Sends an event with the ids in a clip's address; nothing if the id of the clip or of its request isn't valid. */
function send(event: string, schema: string): void {
  const context = EventLogUtil.createJsonObject(EventLogUtil.getGdExtJsonFromSchema(schema));
  const { group_id, channel_id, req_id = '' } = context ?? {};
  if (typeof group_id !== 'string' || !/^-?\d+$/.test(group_id) || typeof req_id !== 'string') return;
  AppLogUtil.onEventV3(event, { item_id: BigInt(group_id), channel_id: String(channel_id ?? ''), req_id });
}
