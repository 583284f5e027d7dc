import { beforeEach, expect, test, vi } from 'vitest';
import { answerOf } from '~/data/reply';
import { service } from '~/data/service';
import { LoadingErrorType } from '~/kit/loading/loading-error-type';
import { SmartBundle } from '~/toolkit/router/smart-bundle';
import { Signal } from '~/toolkit/signal';
import { Finger, frame, middle, setScreen, tap, until } from '~/toolkit/touch.testing';
import { lifecycle } from '~/toolkit/window';
import { DeskClient } from '~desk/client.testing';
import type { NextVocId } from '../../session/vocabulary-list-base-logic';
import { studyPager, wordPager } from '../opened-pager';

let client: DeskClient;

const position = () => client.box.querySelector('video')?.currentTime ?? 0;

/** Today's first two words. */
async function wordIds(): Promise<[bigint, bigint]> {
  const unit = answerOf(await service.NextStudyUnit({ reqNext: 1 }));
  return [unit?.videoUnit?.vocMeta?.vocId ?? 0n, unit?.nextVocMeta?.vocId ?? 0n];
}

async function openClip() {
  client.open(studyPager(new SmartBundle({ isNewUserLanding: false })));
  await client.press('不认识');
  await until(() => position() > 0);
}

async function showTools() {
  const [x, y] = middle(client.find('播放或暂停视频'));
  await tap(x - 100, y);
  await until(() => client.box.querySelector('[alt=播放]'));
}

async function dragThumb(toFraction: number) {
  const bar = (client.find('播放进度') as Element).getBoundingClientRect();
  const [x, y] = middle(client.find('播放进度'));
  const finger = await Finger.down(x, y);
  await finger.glide(bar.left + 8 + (bar.width - 16) * toFraction, y);
  await finger.up();
}

beforeEach(async () => {
  client = await DeskClient.start();
  await client.desk.setScenario('nothing learnt today');
});

test('the button under a clip names the next word and leads to it', async () => {
  await openClip();
  await client.press('adventure');
  await client.see('点击查看释义');
  await client.see('本组单词 2/10');
});

test('the last word of a list has a button that closes the page', async () => {
  const [firstWord, secondWord] = await wordIds();
  const list = { getNextVocId: async (vocId: bigint) => (vocId === firstWord ? secondWord : 'end') };
  client.open(wordPager(new SmartBundle({ vocId: firstWord, occasion: 'list', list })));
  await client.press('重播');
  await client.press('下个单词');
  await client.press('重播');
  await client.press('完成学习');
  await client.seeNoMore('单词释义');
});

test('a next word that can’t be loaded doesn’t end the list: the learner reads why, and can try again', async () => {
  const [firstWord, secondWord] = await wordIds();
  const failure = { errorType: LoadingErrorType.NO_SERVER, errorTitle: null, message: '歇一会儿再来' };
  let next: Promise<NextVocId> = Promise.resolve(failure);
  const list = { getNextVocId: async (vocId: bigint) => (vocId === firstWord ? next : firstWord) };
  client.open(wordPager(new SmartBundle({ vocId: firstWord, occasion: 'list', list })));
  await client.press('重播');
  await client.press('下个单词');
  await client.see('歇一会儿再来');
  const secondTap = new Signal();
  next = secondTap.reached.then(() => secondWord);
  await client.press('下个单词');
  await client.press('下个单词');
  secondTap.complete();
  await client.see('adventure');
  next = Promise.resolve('end');
  await client.press('下一个单词');
  await client.see('完成学习');
});

test('a clip from an answer sheet has a button to the next question, a clip from a search has none', async () => {
  const [firstWord] = await wordIds();
  const continueLearn = vi.fn();
  client.open(wordPager(new SmartBundle({ vocId: firstWord, occasion: 'answerSheet', continueLearn })));
  await client.press('重播');
  await client.press('下个单词');
  await client.seeNoMore('下个单词');
  expect(continueLearn).toHaveBeenCalledOnce();

  client.open(wordPager(new SmartBundle({ vocId: firstWord, occasion: 'search' })));
  await client.press('重播');
  await client.see('中英字幕');
  expect(client.find('下个单词')).toBeNull();
});

test('speed and subtitles are as they were chosen the last time', async () => {
  await openClip();
  await client.press('播放速度 1.0x');
  await until(() => client.box.querySelector('video')?.playbackRate === 0.8);
  await client.press('播放速度 0.8x');
  await client.press('中英字幕');
  await client.press('英文字幕');
  await client.see('无字幕');
  const [vocId] = await wordIds();
  client.open(wordPager(new SmartBundle({ vocId, occasion: 'search' })));
  await client.press('重播');
  await client.see('播放速度 0.6x');
  await client.see('无字幕');
});

test('a paused clip shows its tools, and plays on from where the thumb of its seek bar is let go', async () => {
  await openClip();
  await showTools();
  expect(client.box.querySelector('video')?.paused).toBe(true);
  await dragThumb(0.75);
  await client.seeNoMore('播放进度');
  const duration = client.box.querySelector('video')?.duration ?? 0;
  await until(() => position() > 0.7 * duration);
});

test('a clip stays paused while a word is looked up, even if a tip disappears or the app is left', async () => {
  await openClip();
  const clip = client.box.querySelector('video');
  const tip = () => client.box.querySelector('[alt=重点句播放3遍]');
  await until(tip);
  await client.press('boat');
  await client.see('关闭');
  await until(() => !tip());
  expect(clip?.paused).toBe(true);
  lifecycle.value = 'paused';
  await frame();
  lifecycle.value = 'resumed';
  await frame();
  expect(clip?.paused).toBe(true);
  await tap(195, 800);
  await until(() => !clip?.paused);
});

test.each([
  ['letting go of the seek bar’s thumb at the end of the clip', () => dragThumb(0.99)],
  ['the button that skips the clip', () => client.press('跳过视频')],
])('%s shows the word card', async (_, finish) => {
  await openClip();
  await showTools();
  await finish();
  await client.see('记住了，学下一个');
  expect(client.box.querySelector('video')?.paused).toBe(true);
});

test('in landscape on a nearly square screen, neither the clip nor its tools are cut off', async () => {
  await setScreen(841, 673);
  await openClip();
  const { left, right, width, height } = (client.find('播放或暂停视频') as Element).getBoundingClientRect();
  expect([left, right]).toEqual([0, 841]);
  expect(width / height).toBeCloseTo(16 / 9);
  await showTools();
  await client.press('竖屏模式');
});
