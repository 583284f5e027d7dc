import { afterEach, beforeEach, expect, test } from 'vitest';
import { LearnData } from '~/features/session/learn-data';
import { TestClient } from '~/kit/client.testing';
import { pageRoute } from '~/kit/router/route-builders';
import { SmartBundle } from '~/toolkit/router/smart-bundle';
import { until } from '~/toolkit/touch.testing';
import { updateWindow } from '~/toolkit/window';
import { ScriptLanguage } from '../../video/script-language';
import { scriptLanguage } from '../../video/video-script-language-notifier';
import { videoPlayingSpeed } from '../../video/video-speed-notifier';
import { SimpleWordDeatilPage } from './simple-word-detail-page';

const word = { voc_id: 9007199254740993n, pack_id: 3, word_detail_entry_from: 'words_detail_lock_screen' };
let client: TestClient;

beforeEach(() => {
  client = new TestClient();
  client.answers.GetVideoUnit = { videoUnit: { vocMeta: { vocId: word.voc_id, vocabulary: 'calm' } } };
});

afterEach(() => updateWindow({ width: 390, height: 844 }));

async function open() {
  await client.show(<p>home</p>);
  void client.navigator?.push(pageRoute(<SimpleWordDeatilPage bundle={new SmartBundle(word)} />));
}

test('a word that failed to load offline loads when the learner tries again', async () => {
  client.host.answers['connectivity check'] = 'none';
  await open();
  await client.see('点击重试');
  client.host.answers['connectivity check'] = 'wifi';
  await client.press('点击重试');
  await client.see('calm');
  expect(client.requests('GetVideoUnit')).toMatchObject([{ vocId: word.voc_id, packId: 3 }]);
});

test.each([
  ['a study session while a book is being studied', 1, '//video_study'],
  ['the learn tab once the book is finished', 2, 'home learn'],
])('the button for more words opens %s', async (_, userPackStatus, page) => {
  client.answers.GetMyStudy = { vocPackage: { pack: { userPackStatus } } };
  await open();
  await LearnData.instance.loadingStudyData();
  await client.press('学习更多单词');
  await until(() => client.find(page) && !client.find('calm'));
});

test('a clip begins with subtitles in both languages; in landscape, they and the speed can be changed', async () => {
  scriptLanguage.value = ScriptLanguage.NONE;
  videoPlayingSpeed.value = 0.6;
  client.answers.GetVideoUnit = {
    videoUnit: { vocMeta: { vocabulary: 'calm' }, itemDetail: { itemMeta: { vid: 'calm' } } },
  };
  updateWindow({ width: 844, height: 390 });
  await open();
  await client.press('重播');
  await client.press('播放速度 0.6x');
  await client.see('播放速度 1.0x');
  await client.press('中英字幕');
  await client.see('英文字幕');
  expect([scriptLanguage.value, videoPlayingSpeed.value]).toEqual([ScriptLanguage.EN, 0.9999]);
  expect(client.find('下个单词')).toBeNull();
});
