import { beforeEach, expect, test } from 'vitest';
import { SpUtil } from '~/data/preferences';
import { SpKeys } from '~/data/sp-keys';
import { TestClient } from '~/kit/client.testing';
import { ValueNotifier } from '~/toolkit/notifier';
import { setTargetPlatform } from '~/toolkit/platform';
import { ScrollController } from '~/toolkit/scrolling/controller';
import { KivoSingleChildScrollView } from '~/toolkit/scrolling/scroll-view';
import { Finger, moveAsInLife, swipe, until } from '~/toolkit/touch.testing';
import { StatefulWidget } from '~/toolkit/widget';
import { SearchVideoListNotifier } from '../search/search-video-list-notifier';
import { ScriptLanguage } from '../video/script-language';
import { LoadType } from './base-video-list-notifier';
import { ClipPhone, cellOf } from './clips.testing';
import { VideoCells } from './video-cells';
import { VideoListPlayback } from './video-list-playback';

let client: TestClient;
let phone: ClipPhone;
let clips: SearchVideoListNotifier;
let scrollController: ScrollController;
let nearEndCalls: number;
let scriptNotifier: ValueNotifier<ScriptLanguage>;

/** A list of clips under a heading, as a word search has one. */
class FoundClips extends StatefulWidget {
  override build() {
    return (
      <VideoListPlayback
        videoListNotifier={clips}
        scrollController={scrollController}
        scriptNotifier={scriptNotifier}
        source="feed"
        onNearEnd={() => nearEndCalls++}
      >
        <KivoSingleChildScrollView controller={scrollController}>
          <h1 style={{ height: 20 }}>Found</h1>
          <VideoCells cellList={clips.cellList} />
        </KivoSingleChildScrollView>
      </VideoListPlayback>
    );
  }
}

/** Finds a clip in the list, for `press`. */
const clip = (vid: string) => () => {
  const title = [...client.box.querySelectorAll('p')].find((text) => text.textContent === `title of ${vid}`);
  return title?.parentElement?.previousElementSibling ?? null;
};
const drag = async (from: number, to: number) => {
  const finger = await Finger.down(200, from);
  await finger.glide(200, to, 20);
  // The finger rests before it lifts, or the list would scroll on by itself.
  await finger.move(200, to + 1, 300);
  await finger.up();
};

beforeEach(async () => {
  setTargetPlatform('android');
  client = new TestClient();
  phone = new ClipPhone(client);
  await (await SpUtil.getInstance()).putBool(SpKeys.videoDetailShowGuidance, false);
  client.answers.search = { cells: [...'abcdefghijklmnopqrst'].map((vid) => cellOf(vid)) };
  clips = new SearchVideoListNotifier();
  await clips.search('x', LoadType.FIRST_LOAD);
  scrollController = new ScrollController();
  nearEndCalls = 0;
  scriptNotifier = new ValueNotifier<ScriptLanguage>(ScriptLanguage.ZH_EN);
  await client.show(<FoundClips />);
});

test('one clip plays at a time; only the last two keep a player, and all keep their position', async () => {
  await client.press(clip('a'));
  await expect.poll(() => phone.heard).toEqual(['a plays']);
  phone.move(4000);
  await until(() => client.box.querySelector('[aria-valuenow="0.4"]'));
  await client.press(clip('b'));
  await expect.poll(() => phone.heard).toEqual(['a plays', 'a pauses', 'b plays']);
  scrollController.jumpTo(280);
  await client.press(clip('c'));
  await expect.poll(() => phone.heard.slice(3)).toEqual(['b pauses', 'a goes', 'c plays']);
  scrollController.jumpTo(0);
  await client.press('title of a');
  await expect.poll(() => phone.heard.at(-1)).toBe('a plays from 4000');
  expect(client.loggedEvents('quorin_item_click')).toEqual(Array(3).fill({ item_id: 12, channel_id: '3', req_id: '' }));
});

test('a clip that waits for data shows the loading bar until it goes on', async () => {
  await client.press(clip('a'));
  await expect.poll(() => phone.heard).toEqual(['a plays']);
  const tell = (event: string) => client.host.emit('vantel.io/videoPlayer/videoEvents1', { event });
  const loading = () => client.box.querySelector('[role=status]');
  expect(loading()).toBeNull();
  tell('bufferingStart');
  await until(loading);
  phone.move(4000);
  await until(() => client.box.querySelector('[aria-valuenow="0.4"]'));
  expect(loading()).not.toBeNull();
  tell('bufferingEnd');
  await until(() => !loading());
});

test('a clip that is left while it loads stops loading, and later begins at its old position', async () => {
  await client.press(clip('a'));
  await expect.poll(() => phone.heard).toEqual(['a plays']);
  phone.move(4000);
  await until(() => client.box.querySelector('[aria-valuenow="0.4"]'));
  const channel = 'vantel.io/videoPlayer';
  const answers = { ...client.host.answers };
  Object.assign(client.host.answers, { [`${channel} play`]: 0, [`${channel} playWithStartTime`]: 0 });
  await client.press(clip('b'));
  scrollController.jumpTo(280);
  await client.press(clip('c'));
  await expect.poll(() => phone.heard.slice(1)).toEqual(['a pauses', 'b goes', 'a goes']);
  // Scrolling to the top lets clip a take over.
  scrollController.jumpTo(0);
  await client.press(clip('b'));
  await expect.poll(() => phone.heard.slice(4)).toEqual(['c goes', 'a goes']);
  Object.assign(client.host.answers, answers);
  await client.press(clip('a'));
  await expect.poll(() => phone.heard.slice(6)).toEqual(['b goes', 'a plays from 4000']);
});

test('while a clip plays, the next one takes over as the learner scrolls, down or up', async () => {
  await client.press(clip('a'));
  await expect.poll(() => phone.heard).toEqual(['a plays']);
  await drag(600, 500);
  expect(phone.heard).toEqual(['a plays']);
  await drag(600, 500);
  await expect.poll(() => phone.heard).toEqual(['a plays', 'a pauses', 'b plays']);
  await drag(200, 420);
  await expect.poll(() => phone.heard.slice(3)).toEqual(['b pauses', 'a plays']);
});

test('a fling pauses the clip, and another one plays where the fling ends', async () => {
  await moveAsInLife();
  await client.press(clip('a'));
  await expect.poll(() => phone.heard).toEqual(['a plays']);
  await swipe([200, 700], [200, 200], 5);
  await until(() => !phone.playing.length);
  await until(() => !scrollController.position.isScrolling.value);
  expect(phone.playing).toEqual([]);
  await until(() => phone.playing.length === 1);
  expect(nearEndCalls).toBeGreaterThan(0);
});

test('a clip plays three times, then offers to replay or share it', async () => {
  await client.press(clip('a'));
  await expect.poll(() => phone.heard).toEqual(['a plays']);
  phone.move(7600);
  await client.see('2s后重播');
  phone.end();
  phone.end();
  phone.move(7600);
  await until(() => !client.text.includes('重播'));
  phone.end();
  await client.press('分享');
  await client.press('微信');
  expect(client.host.argumentsOf('share do_share')).toMatchObject([{ title: 'a', imgUrl: 'thumb~300x300.jpg' }]);
  await client.press('重播');
  await expect.poll(() => phone.heard).toEqual(Array(4).fill('a plays'));
  expect(client.loggedEvents('video_play')).toHaveLength(4);
  expect(client.loggedEvents('video_replay')).toHaveLength(1);
});

test('the pager plays a clip on from where it was in the list, and the list follows the pager', async () => {
  await client.press(clip('a'));
  phone.move(4000);
  await client.see('title of a');
  await expect.poll(() => client.box.querySelector('[aria-valuenow="0.4"]')).toBeTruthy();
  await client.press('title of a');
  await expect.poll(() => phone.heard).toEqual(['a plays', 'a pauses', 'a plays from 4000']);
  await until(() => client.find('title of a')?.getBoundingClientRect().left === 20);
  await swipe([200, 600], [200, 200]);
  await expect.poll(() => phone.heard.slice(3)).toEqual(['a pauses', 'a goes', 'b plays']);
  await client.press('中英字幕');
  await client.press('返回');
  const { height } = clips.cellList[0] ?? { height: 0 };
  await expect.poll(() => scrollController.offset).toBeCloseTo(20 + height, 0);
  await client.seeNoMore('上一句');
  expect(scrollController.offset).toBeCloseTo(20 + height, 0);
  expect(phone.heard.at(-1)).toBe('b goes');
  expect(scriptNotifier.value).toBe(ScriptLanguage.EN);
  await client.press(clip('b'));
  await expect.poll(() => phone.heard.at(-1)).toBe('b plays');
});
