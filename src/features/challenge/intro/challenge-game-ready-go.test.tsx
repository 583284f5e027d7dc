import { expect, test } from 'vitest';
import { TestClient } from '~/kit/client.testing';
import { delay } from '~/toolkit/clock';
import { moveAsInLife, until } from '~/toolkit/touch.testing';
import { choice } from '../../questions/questions.testing';
import { beginRound } from '../begin-round';
import { encipher, gameOf } from '../game.testing';
import { ChallengeGameReadyGo } from './challenge-game-ready-go';

test('a round begins even if the opponent’s clip never starts and the round itself loads late', async () => {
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
  expect(client.countRequests('BeginSecureGame')).toBe(1);
});

test('no round opens after the learner has gone back at the last moment', async () => {
  const client = new TestClient();
  await client.show(<div>hall</div>);
  const game = new Promise<never>(() => {});
  client.open(<ChallengeGameReadyGo bossId={7} bossName="路人" isFirstPlaying={false} game={game} />);
  await new Promise<void>((resolve) => {
    // The round opens half a second after the opponent's second picture appears. Closing the page takes longer.
    const watch = new MutationObserver(() => {
      if (client.box.querySelectorAll('img[src*="full_screen_bg"]').length < 2) return;
      watch.disconnect();
      void moveAsInLife(0.25);
      client.navigator.pop();
      resolve();
    });
    watch.observe(client.box, { childList: true, subtree: true });
  });
  await delay(1000);
  expect(client.navigator.routes).toHaveLength(1);
});
