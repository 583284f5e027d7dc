import { expect, test } from 'vitest';
import { TestClient } from '~/kit/client.testing';
import { until } from '~/toolkit/touch.testing';
import { choice } from '../../questions/questions.testing';
import { beginRound } from '../begin-round';
import { encipher, gameOf } from '../game.testing';
import { ChallengeGameReadyGo } from './challenge-game-ready-go';

test('a clip that never starts holds nobody up, and a round that comes late is played', async () => {
  const client = new TestClient();
  client.answers.BeginSecureGame = { secureData: encipher(gameOf([choice('apple', 1n)], 9)) };
  await client.show(<div>hall</div>);
  const send = client.holdAnswers();
  const game = beginRound(2);
  client.open(<ChallengeGameReadyGo bossId={2} bossName="体育老师" isFirstPlaying={false} game={game} />);
  await until(() => client.navigator.routes.length === 3);
  await client.see('加载中');
  send();
  await client.see('第 9 回合');
  expect(client.countOf('BeginSecureGame')).toBe(1);
});
