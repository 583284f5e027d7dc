import { beforeEach, expect, test, vi } from 'vitest';
import { SpUtil } from '~/data/preferences';
import { SpKeys } from '~/data/sp-keys';
import { TestClient } from '~/kit/client.testing';
import { clock } from '~/toolkit/clock';
import { setTargetPlatform } from '~/toolkit/platform';
import { middle, moveAsInLife, setScreen, swipe, until } from '~/toolkit/touch.testing';
import { lifecycle } from '~/toolkit/window';
import { SearchVideoListNotifier } from '../../search/search-video-list-notifier';
import { LoadType } from '../base-video-list-notifier';
import { ClipPhone, cellOf, linesOf } from '../clips.testing';
import { VideoImageCover } from '../layers/video-image-cover';
import { VideoDetailsPage } from './video-details-page';

let client: TestClient;
let phone: ClipPhone;
let clips: SearchVideoListNotifier;

const clip = () => document.elementFromPoint(195, 250);
const turnToNext = () => swipe([200, 600], [200, 200], 6);
const turnToPrevious = () => swipe([200, 200], [200, 600], 6);

/** Taps "next line" until a text shows. Right after a tap, the button ignores others. */
const goOnTo = (text: string) =>
  until(async () => {
    await client.press('下一句');
    return client.find(text);
  });

async function open(position: number, { showGuidance = false } = {}) {
  await (await SpUtil.getInstance()).putBool(SpKeys.videoDetailShowGuidance, showGuidance);
  clips.setCurrentPosition(position);
  await client.show(<VideoDetailsPage videoListNotifier={clips} />);
}

beforeEach(async () => {
  setTargetPlatform('android');
  lifecycle.value = 'resumed';
  client = new TestClient();
  phone = new ClipPhone(client);
  const cells = [...'abcdefgh'].map((vid) => cellOf(vid, linesOf(`${vid} one`, `${vid} two`, `${vid} three`)));
  client.answers.search = { cells, nextOffset: 8, hasMore: 1 };
  clips = new SearchVideoListNotifier();
  await clips.search('x', LoadType.FIRST_LOAD);
});

test('only the clip on the screen plays, whichever way the learner swipes', async () => {
  await open(1);
  await expect.poll(() => phone.heard).toEqual(['b plays']);
  await turnToNext();
  await expect.poll(() => phone.heard).toEqual(['b plays', 'b pauses', 'c plays']);
  await turnToPrevious();
  await expect.poll(() => phone.heard.slice(3)).toEqual(['c pauses', 'b plays']);
  await turnToPrevious();
  await expect.poll(() => phone.heard.slice(5)).toEqual(['b pauses', 'c goes']);
  await expect.poll(() => phone.heard.slice(7)).toEqual(['a plays']);
  expect(client.loggedEvents('click_button')).toMatchObject([
    { button_type: 'up_splide' },
    { button_type: 'next_splide' },
    { button_type: 'next_splide' },
  ]);
});

test('a paused clip keeps its shape when the phone is unfolded', async () => {
  await open(1);
  await expect.poll(() => phone.heard).toEqual(['b plays']);
  await client.press(clip);
  await expect.poll(() => phone.heard).toEqual(['b plays', 'b pauses']);
  await setScreen(600, 844);
  await expect.poll(() => clip()?.getBoundingClientRect()).toMatchObject({ width: 600, height: 337.5 });
});

test('the blurred poster lies behind a clip from the first frame, if the list has shown the poster', async () => {
  const poster = new OffscreenCanvas(9, 16);
  poster.getContext('2d')?.fillRect(0, 0, 9, 16);
  const data = new Uint8Array(await (await poster.convertToBlob()).arrayBuffer());
  client.host.answers['wj_image fetchImage'] = { data };
  await client.show(<VideoImageCover address={clips.cellList[1]?.posterAddress ?? ''} />);
  await until(() => client.box.querySelector('img'));
  const isPosterInFirstFrame = new Promise((resolve) => {
    // The observer is called before any frame shows the title.
    const titles = new MutationObserver(() => {
      if (!client.find('title of b')) return;
      titles.disconnect();
      resolve(client.box.querySelector('canvas') !== null);
    });
    titles.observe(document.body, { childList: true, subtree: true });
  });
  await open(1);
  expect(await isPosterInFirstFrame).toBe(true);
});

test('a swipe that begins on a button turns to the next clip', async () => {
  await open(1);
  await until(() => phone.heard.length);
  await swipe(middle(await client.see('下一句')), [300, 200], 6);
  await expect.poll(() => phone.heard.at(-1)).toBe('c plays');
});

test('near the end of the list more clips load, and the one on the screen plays on', async () => {
  await open(5);
  await expect.poll(() => phone.heard).toEqual(['f plays']);
  expect(client.countRequests('search')).toBe(1);
  client.answers.search = { cells: [cellOf('i'), cellOf('j')] };
  await client.press(clip);
  await turnToNext();
  await expect.poll(() => clips.cellList.length).toBe(10);
  await expect.poll(() => phone.heard).toEqual(['f plays', 'f pauses', 'g plays']);
});

test('the buttons for the previous and next line say if there is none, and also work on the next clip', async () => {
  await open(1);
  await client.press('上一句');
  await client.see('已经是第一句');
  phone.move(2500);
  await client.see('b two');
  await client.press('下一句');
  await client.see('b three');
  await client.seeNoMore('已经是第一句');
  await goOnTo('已经是最后一句');
  await turnToNext();
  await until(() => phone.heard.at(-1) === 'c plays');
  await goOnTo('c two');
});

test('a line that is set to repeat does so until the learner goes on, or it has been heard thirty times', async () => {
  await open(1);
  phone.move(2500);
  await client.see('b two');
  await client.press('单句循环');
  await client.see('单句循环中');
  const time = vi.spyOn(clock, 'steady').mockReturnValue(clock.steady());
  phone.move(3950);
  await expect.poll(() => phone.heard).toEqual(['b plays', 'b goes to 2001']);
  // After the jump, the phone still reports the old position for a moment.
  phone.move(3950);
  const positionRequests = () => client.host.argumentsOf('vantel.io/videoPlayer position').length;
  const before = positionRequests();
  await until(() => positionRequests() > before + 2);
  expect(phone.heard).toHaveLength(2);
  time.mockRestore();
  clock.pass(1900);
  await expect.poll(() => phone.heard.slice(2)).toEqual(['b goes to 2001']);
  await client.press('下一句');
  await client.seeNoMore('单句循环中');
  await expect.poll(() => phone.heard.slice(3)).toEqual(['b goes to 4001']);
  await client.press('单句循环');
  for (let plays = 1; plays < 30; plays++) {
    phone.end();
    await until(() => phone.heard.filter((event) => event === 'b plays from 4001').length === plays);
  }
  phone.end();
  await client.seeNoMore('单句循环中');
  expect(phone.heard.at(-1)).toBe('b pauses');
});

test('repeating a line is switched off when a clip without subtitles ends', async () => {
  client.answers.search = { cells: [cellOf('x'), cellOf('y')] };
  await clips.search('y', LoadType.FIRST_LOAD);
  await open(1);
  await client.press('单句循环');
  await until(() => client.find('单句循环')?.ariaPressed === 'true');
  phone.end();
  await until(() => client.find('单句循环')?.ariaPressed === 'false');
});

test('a clip plays ten times by itself', async () => {
  await open(1);
  for (let plays = 1; plays <= 10; plays++) {
    await expect.poll(() => phone.heard).toEqual(Array(plays).fill('b plays'));
    phone.end();
  }
  await client.press(clip);
  await expect.poll(() => phone.heard).toEqual(Array(11).fill('b plays'));
});

test.each([
  ['tap', () => client.press('上下滑动可切换视频')],
  ['swipe', turnToNext],
])('the first %s closes the swipe hint for good, and the clip plays', async (_, close) => {
  // The guidance goes by itself after some seconds, which would be too short at the speed of tests.
  await moveAsInLife();
  await open(1, { showGuidance: true });
  await client.see('上下滑动可切换视频');
  await close();
  await expect.poll(() => phone.heard).toEqual(['b plays']);
  expect((await SpUtil.getInstance()).getBool(SpKeys.videoDetailShowGuidance, true)).toBe(false);
});

test('a clip that plays when the learner leaves the app is paused when they come back', async () => {
  await open(1);
  await until(() => phone.heard.length);
  lifecycle.value = 'paused';
  lifecycle.value = 'resumed';
  await client.see('00:00/00:10');
  await client.press(clip);
  await expect.poll(() => phone.heard).toEqual(['b plays', 'b pauses', 'b plays']);
});

test('pulling down the first clip of a word search only says that it is the first', async () => {
  await open(0);
  await until(() => phone.heard.length);
  await turnToPrevious();
  await client.see('已经是第一条了');
  expect(client.countRequests('search')).toBe(1);
});
