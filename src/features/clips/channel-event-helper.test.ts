import { create } from '@bufbuild/protobuf';
import { expect, test } from 'vitest';
import { ItemCellSchema } from '~/data/messages';
import { TestService } from '~/data/service.testing';
import { ChannelEventHelper } from './channel-event-helper';
import { ItemCellDataWrapper } from './item-cell-data-wrapper';

test.each<[object | null, object[]]>([
  [{ group_id: '7000000000000000001' }, [{ item_id: 7_000_000_000_000_000_001n, channel_id: '', req_id: '' }]],
  [{ group_id: '5', channel_id: 3, req_id: 'r' }, [{ item_id: 5, channel_id: '3', req_id: 'r' }]],
  [{ group_id: 5 }, []],
  [{ group_id: '5', req_id: 1 }, []],
  [null, []],
])('a clip shown twice with %j in its address is reported as %o', (context, events) => {
  const service = new TestService();
  const itemSchema = context ? `x://detail?gd_ext_json=${encodeURIComponent(JSON.stringify(context))}` : '';
  const cell = new ItemCellDataWrapper(create(ItemCellSchema, { itemInfo: { itemSchema } }));
  ChannelEventHelper.cellShow(cell);
  ChannelEventHelper.cellShow(cell);
  expect(service.events('quorin_item_show')).toEqual(events);
});
