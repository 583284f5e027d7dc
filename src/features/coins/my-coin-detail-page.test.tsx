import { expect, test } from 'vitest';
import { serviceChanges } from '~/data/service-changes';
import { TestClient } from '~/kit/client.testing';
import { untilStill } from '~/kit/rest.testing';
import { middle, swipe, until } from '~/toolkit/touch.testing';
import { MyCoinDetailPage } from './my-coin-detail-page';

test('coin records with the same content are all listed, even if they come in different answers', async () => {
  const client = new TestClient();
  client.answers.GetRevenueList = ({ offset }) => ({
    hasMore: Number(offset === 0),
    nextOffset: 1,
    coinRecords: [{ coins: 30, description: '今日打卡', createTime: 1n }],
  });
  await client.show(<MyCoinDetailPage />);
  await client.see('今日打卡');
  await swipe([200, 700], [200, 200]);
  await expect.poll(() => client.box.querySelectorAll('h3').length).toBe(2);
});

test('when the coins change, the list reloads as many records as it had, and keeps its scroll position', async () => {
  const client = new TestClient();
  client.answers.GetRevenueList = ({ offset, count }) => ({
    hasMore: 1,
    nextOffset: offset + count,
    coinRecords: Array.from({ length: count }, (_, index) => ({ description: `record ${offset + index}` })),
  });
  await client.show(<MyCoinDetailPage />);
  await client.see('record 0');
  await swipe([200, 700], [200, 200]);
  await client.see('record 12');
  await untilStill(client.box);
  const place = middle(client.find('record 12'));
  serviceChanges.coins.notifyListeners();
  await until(() => client.countRequests('GetRevenueList') === 3);
  await untilStill(client.box);
  expect(middle(client.find('record 12'))).toEqual(place);
  while (client.countRequests('GetRevenueList') < 4) await swipe([200, 700], [200, 200]);
  expect(client.requests('GetRevenueList').slice(0, 4)).toMatchObject(
    [0, 12, 0, 24].map((offset, index) => ({ offset, count: index === 2 ? 24 : 12 })),
  );
});
