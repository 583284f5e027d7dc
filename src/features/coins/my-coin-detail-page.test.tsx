import { expect, test } from 'vitest';
import { TestClient } from '~/kit/client.testing';
import { swipe } from '~/toolkit/touch.testing';
import { MyCoinDetailPage } from './my-coin-detail-page';

test('records that are alike in all they tell stay apart, also on different pages', async () => {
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
