import { expect, test } from 'vitest';
import { serviceChanges } from '~/data/service-changes';
import { TestClient } from '~/kit/client.testing';
import { swipe, until } from '~/toolkit/touch.testing';
import { ChallengeRankSinglePage } from './challenge-rank-single-page';

test('the ranking lists two learners without names and pictures, even if their rows are equal', async () => {
  const client = new TestClient();
  client.answers.GetGameRank = ({ offset }) => ({ rankList: [{ rank: 7, coins: 30 }], hasMore: !offset });
  await client.show(<ChallengeRankSinglePage bossId={1} />);
  await client.see('30');
  await swipe([200, 500], [200, 100]);
  await until(() => client.text.split('30').length === 3);
  expect(client.requests('GetGameRank')).toMatchObject([{ offset: 0 }, { offset: 1 }]);
});

test('the ranking loads again after a round, and then continues with the next page', async () => {
  const client = new TestClient();
  const myRank = { coins: 0 };
  client.answers.GetGameRank = ({ offset, count }) => ({
    rankList: Array.from({ length: count }, (_, index) => ({
      rank: offset + index + 1,
      userName: 'somebody',
      coins: 1,
    })),
    hasMore: true,
    myRank,
  });
  await client.show(<ChallengeRankSinglePage bossId={1} />);
  await client.see('立即挑战');
  myRank.coins = 960;
  serviceChanges.rounds.notifyListeners();
  await client.see('960');
  while (client.countRequests('GetGameRank') < 3) await swipe([200, 600], [200, 100]);
  expect(client.requests('GetGameRank').slice(0, 3)).toMatchObject([{ offset: 0 }, { offset: 0 }, { offset: 20 }]);
});
