import { create } from '@bufbuild/protobuf';
import { expect, test } from 'vitest';
import { ItemCellSchema } from '~/data/messages';
import { TestService } from '~/data/service.testing';
import { ChannelEventHelper } from './channel-event-helper';
import { ItemCellDataWrapper } from './item-cell-data-wrapper';

test.each<[string, object | null, object[]]>([
  [
    'the id of a clip is reported exactly, even if it has 19 digits',
    { group_id: '7000000000000000001' },
    [{ item_id: 7_000_000_000_000_000_001n, channel_id: '', req_id: '' }],
  ],
  [
    'a clip that is shown twice is reported once, with the ids of its channel and its request',
    { group_id: '5', channel_id: 3, req_id: 'r' },
    [{ item_id: 5, channel_id: '3', req_id: 'r' }],
  ],
  ['a clip isn’t reported if its id is a number, not a text', { group_id: 5 }, []],
  ['a clip isn’t reported if the id of its request is a number, not a text', { group_id: '5', req_id: 1 }, []],
  ['a clip without an address isn’t reported', null, []],
])('%s', (_, context, events) => {
  const service = new TestService();
  const itemSchema = context ? `x://detail?gd_ext_json=${encodeURIComponent(JSON.stringify(context))}` : '';
  const cell = new ItemCellDataWrapper(create(ItemCellSchema, { itemInfo: { itemSchema } }));
  ChannelEventHelper.cellShow(cell);
  ChannelEventHelper.cellShow(cell);
  expect(service.loggedEvents('quorin_item_show')).toEqual(events);
});
