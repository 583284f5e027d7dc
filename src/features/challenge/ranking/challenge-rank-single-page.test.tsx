import { expect, test } from 'vitest';
import { TestClient } from '~/kit/client.testing';
import { swipe, until } from '~/toolkit/touch.testing';
import { ChallengeRankSinglePage } from './challenge-rank-single-page';

test('learners of whom only the rank is known stay apart, also on different pages', async () => {
  const client = new TestClient();
  client.answers.GetGameRank = ({ offset }) => ({ rankList: [{ rank: 7, coins: 30 }], hasMore: !offset });
  await client.show(<ChallengeRankSinglePage bossId={1} />);
  await client.see('30');
  await swipe([200, 500], [200, 100]);
  await until(() => client.text.split('30').length === 3);
  expect(client.requests('GetGameRank')).toMatchObject([{ offset: 0 }, { offset: 1 }]);
});
