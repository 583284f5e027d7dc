import { expect, test } from 'vitest';
import { TestPhone } from '../service.testing';

test.each([
  ['推荐', 1n, 40],
  ['旅行', 2n, 10],
])('the channel %s shows all its clips before it repeats one under another title', async (_, channelId, count) => {
  const { cellList } = await new TestPhone().ask('feedList', { channelId, count });
  const clips = cellList.flatMap(({ itemCell }) => itemCell?.itemDetail?.subtitles[0]?.source ?? []);
  // One clip comes a second time, which clients have to leave out.
  expect([clips.length, new Set(clips).size]).toEqual([count + 1, count]);
});
