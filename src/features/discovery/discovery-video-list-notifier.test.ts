import { beforeEach, expect, test } from 'vitest';
import { TestService } from '~/data/service.testing';
import { LoadStatus, LoadType } from '../clips/base-video-list-notifier';
import { cellOf } from '../clips/clips.testing';
import { DiscoveryVideoListNotifier } from './discovery-video-list-notifier';

const { FIRST_LOAD, REFRESH, LOAD_MORE } = LoadType;

let service: TestService;
let list: DiscoveryVideoListNotifier;
let changeCount: number;

const clips = () => list.cellList.map(({ vid }) => vid).join('');
const answerWith = (...vids: string[]) => {
  service.answers.feedList = { cellList: vids.map((vid) => cellOf(vid)) };
};

beforeEach(() => {
  service = new TestService();
  list = new DiscoveryVideoListNotifier(7n);
  changeCount = 0;
  list.addListener(() => changeCount++);
});

test('newer clips go to the top, further ones to the end, and none comes twice', async () => {
  answerWith('x', 'y');
  expect(await list.acquireData({ loadType: FIRST_LOAD })).toBe(true);
  answerWith('a', 'b', 'x');
  await list.acquireData({ loadType: REFRESH });
  answerWith('y', 'z', 'z');
  await list.acquireData({ loadType: LOAD_MORE });
  expect(clips()).toBe('baxyz');
  expect(service.requests('feedList')).toMatchObject([{ channelId: 7n, count: 20 }, { count: 10 }, { count: 10 }]);
  service.answers.feedList = { cellList: [cellOf('x'), { ...cellOf('bar'), cellType: 2 }] };
  expect(await list.acquireData({ loadType: LOAD_MORE })).toBe(false);
  expect([changeCount, list.loadStatus]).toEqual([3, LoadStatus.COMPLETE]);
});

test('newer clips go to the end if the learner goes on to another clip while they load', async () => {
  answerWith('x', 'y');
  await list.acquireData({ loadType: FIRST_LOAD });
  answerWith('a');
  const refresh = list.acquireData({ loadType: REFRESH });
  list.setCurrentPosition(1);
  await refresh;
  expect(clips()).toBe('xya');
});

test('an empty answer means the end of the list, a failed request doesn’t', async () => {
  service.answers.feedList = { cellList: [] };
  await list.acquireData({ loadType: LOAD_MORE });
  expect([list.loadStatus, list.failure]).toEqual([LoadStatus.NO_NEW_DATA, null]);
  service.answers.feedList = { errNo: 5, errTips: '休息一下' };
  expect(await list.acquireData({ loadType: LOAD_MORE })).toBe(false);
  expect(list.failure?.message).toBe('休息一下');
  answerWith('a');
  expect(await list.acquireData({ loadType: LOAD_MORE })).toBe(true);
  expect([clips(), list.failure]).toEqual(['a', null]);
});

test('two calls for the same clips share one request', async () => {
  answerWith('a');
  const both = [list.acquireData({ loadType: LOAD_MORE }), list.acquireData({ loadType: LOAD_MORE })];
  expect(await Promise.all(both)).toEqual([true, true]);
  expect(service.countRequests('feedList')).toBe(1);
});
