import { expect, test } from 'vitest';
import { pronunciationPrefer, skipVideo } from '~/data/study-flags';
import { TestClient } from '~/kit/client.testing';
import { LearnSettingsPage } from './learn-settings-page';

const isOn = (client: TestClient, name: string) => client.find(name)?.getAttribute('aria-checked') === 'true';

test('the switch to skip clips turns on only once the service has saved it; a sheet offers the accents', async () => {
  const client = new TestClient();
  client.answers.updateUserMeta = { errNo: 7, errTips: '保存失败' };
  await client.show(<LearnSettingsPage entryFrom="words_video_detail" />);
  await client.press('学单词跳过视频播放');
  await client.see('保存失败');
  expect(isOn(client, '学单词跳过视频播放')).toBe(false);
  expect(skipVideo.value).toBe(false);
  client.answers.updateUserMeta = {};
  await client.press('学单词跳过视频播放');
  await expect.poll(() => isOn(client, '学单词跳过视频播放')).toBe(true);
  expect(client.requests('updateUserMeta').at(-1)).toMatchObject({ skipVideo: 1, validField: [4] });
  await client.press('发音偏好');
  await client.press('英音');
  await expect.poll(() => pronunciationPrefer.value).toBe('UK');
});
