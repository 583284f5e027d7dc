import { afterEach, expect, test, vi } from 'vitest';
import { TestClient } from '~/kit/client.testing';
import { frame } from '~/toolkit/touch.testing';
import { lifecycle } from '~/toolkit/window';
import { VideoScenarioType } from '../video/video-scenario-type';
import { BossClip } from './boss-clip';

const playerChannel = 'vantel.io/videoPlayer';

afterEach(() => {
  vi.useRealTimers();
  lifecycle.value = 'resumed';
});

test('if an opponent’s clip opens in the background, its three seconds to start begin with the return', async () => {
  const client = new TestClient();
  client.host.answers[`${playerChannel} create`] = { textureId: 1 };
  const outcomes: boolean[] = [];
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
  const passTime = async (milliseconds: number) => {
    await frame();
    vi.advanceTimersByTime(milliseconds);
    await frame();
  };
  lifecycle.value = 'paused';
  await client.show(
    <BossClip
      vid="clip"
      cover={null}
      timeWithoutClip={0}
      videoScenarioType={VideoScenarioType.CHALLENGE_GAME_RESULT}
      onOver={(hasPlayed) => outcomes.push(hasPlayed)}
    />,
  );
  await passTime(60_000);
  lifecycle.value = 'resumed';
  await passTime(2900);
  expect(outcomes).toEqual([]);
  await passTime(100);
  expect(outcomes).toEqual([false]);
});
