import { expect, test } from 'vitest';
import { TestPhone } from '../service.testing';

test.each([
  ['推荐', 1n, 40],
  ['旅行', 2n, 10],
])('in the channel %s no clip comes again before all have come', async (_, channelId, count) => {
  const { cellList } = await new TestPhone().ask('feedList', { channelId, count });
  const clips = cellList.flatMap(({ itemCell }) => itemCell?.itemDetail?.subtitles[0]?.source ?? []);
  // The last one is there for clients that have it already.
  expect(new Set(clips.slice(0, -1)).size).toBe(count);
});
