import { expect, test } from 'vitest';
import { TestClient } from '~/kit/client.testing';
import { until } from '~/toolkit/touch.testing';
import { HornRippleAudio } from './horn-ripple-audio';

const channel = 'vantel.io/videoPlayer';

async function showHorn(): Promise<TestClient> {
  const client = new TestClient();
  client.host.answers[`${channel} create`] = { textureId: 1, isSystemPlayer: false };
  await client.show(<HornRippleAudio audioId="a" autoPlayCount={1} />);
  return client;
}

test('a sound that comes late is shown as loading until it is heard', async () => {
  const client = await showHorn();
  await client.see('加载中');
  client.host.emit(`${channel}/videoEvents1`, { event: 'playbackState', state: 'playing' });
  await until(() => !client.find('加载中'));
  client.host.emit(`${channel}/videoEvents1`, { event: 'completed', isLoop: false });
  await client.press('播放发音');
  await until(() => client.host.argumentsOf(`${channel} play`).length === 2);
});

test('a sound that never comes is given up, and the learner is told', async () => {
  const client = await showHorn();
  await client.see('网络不稳定，请重试');
  expect(client.find('加载中')).toBeNull();
  expect(client.host.argumentsOf(`${channel} pause`)).toHaveLength(1);
});
