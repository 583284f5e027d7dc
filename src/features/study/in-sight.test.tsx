import { create } from '@bufbuild/protobuf';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { RespOfNextStudyUnitSchema } from '~/data/messages';
import { Outbox } from '~/data/outbox';
import type { HostMap } from '~/host/port';
import { TestClient } from '~/kit/client.testing';
import { pageRoute } from '~/kit/router/route-builders';
import { SmartBundle } from '~/toolkit/router/smart-bundle';
import { Finger, frame, placeToPress, swipe, tap, tapHastily, until } from '~/toolkit/touch.testing';
import { lifecycle, updateWindow } from '~/toolkit/window';
import { studyPager, wordPager } from './opened-pager';

const playerChannel = 'vantel.io/videoPlayer';
const swipeToNext = () => swipe([200, 700], [200, 200], 6);
const swipeBack = () => swipe([200, 200], [200, 700], 6);

let client: TestClient;
let sources: string[];
/** What was played, and which clips and sentences were paused, in their order. */
let heard: string[];

const sourceOf = (args: unknown) => sources[Number((args as HostMap).textureId) - 1] ?? '';

/** A phone on which each word ends as soon as it is said; clips and sentences go on. */
beforeEach(() => {
  [sources, heard] = [[], []];
  lifecycle.value = 'resumed';
  client = new TestClient();
  Object.assign(client.host.answers, {
    [`${playerChannel} create`]: (args: unknown) => ({ textureId: sources.push(String((args as HostMap).videoId)) }),
    [`${playerChannel} play`]: (args: unknown) => {
      const source = sourceOf(args);
      heard.push(source);
      const end = { event: 'completed', isLoop: false };
      const id = (args as HostMap).textureId;
      if (source.startsWith('word')) setTimeout(() => client.host.emit(`${playerChannel}/videoEvents${id}`, end));
      return 0;
    },
    [`${playerChannel} pause`]: (args: unknown) => {
      if (!sourceOf(args).startsWith('word')) heard.push(`${sourceOf(args)} paused`);
      return null;
    },
  });
});

afterEach(() => {
  for (const letter of Outbox.instance.lettersOf('NextStudyUnit')) letter.drop();
  vi.useRealTimers();
  updateWindow({ width: 390, height: 844 });
});

const vocMeta = (id: bigint) => ({
  vocId: id,
  vocabulary: `word${id}`,
  pronounces: [{ type: 'US', phonetic: 'x', audioId: `word${id}` }],
});

const thrice = (source: string) => [source, source, source];

async function openList() {
  const list = { getNextVocId: async (vocId: bigint) => vocId + 1n };
  client.answers.GetVideoUnit = ({ vocId = 0n }) => ({
    vocSentence: {
      vocInfo: { vocMeta: vocMeta(vocId) },
      sentence: [{ source: `Sentence ${vocId}.`, vid: `sentence${vocId}` }],
    },
  });
  await client.show(wordPager(new SmartBundle({ vocId: 1n, occasion: 'list', list })));
  await expect.poll(() => heard).toEqual(thrice('word1'));
}

test('a word is said each time that the learner turns to it, but not when only its edge shows', async () => {
  await openList();
  const finger = await Finger.down(200, 600);
  await finger.glide(200, 450);
  await until(() => client.box.querySelector('[role=status]'));
  await finger.glide(200, 590);
  await finger.up();
  await until(() => !client.box.querySelector('[role=status]'));
  expect(client.requests('GetVideoUnit')).toHaveLength(1);
  await swipeToNext();
  await expect.poll(() => heard).toEqual([...thrice('word1'), ...thrice('word2')]);
  await swipeBack();
  await expect.poll(() => heard).toEqual([...thrice('word1'), ...thrice('word2'), ...thrice('word1')]);
});

test('turning to the next word stops the sentence that is being said', async () => {
  await openList();
  await client.press('Sentence 1.');
  await until(() => heard.includes('sentence1'));
  await swipeToNext();
  await expect.poll(() => heard.slice(3)).toEqual(['sentence1', 'sentence1 paused', ...thrice('word2')]);
});

const firstUnit = () =>
  create(RespOfNextStudyUnitSchema, {
    taskType: 1,
    videoUnit: { vocMeta: vocMeta(1n), itemDetail: { itemMeta: { vid: 'clip1', duration: 4000 } } },
    nextVocMeta: vocMeta(2n),
  });

const events = (name: string) =>
  client.host.argumentsOf('applog onEventV3').flatMap((args) => {
    const { event, extJsonStr } = args as HostMap;
    return event === name ? [JSON.parse(String(extJsonStr)) as Record<string, unknown>] : [];
  });

test.each([
  [
    'another page covers it',
    {
      cover: () => void client.navigator?.push(pageRoute(<p>settings</p>)),
      uncover: () => client.navigator?.maybePop(),
    },
  ],
  [
    'the phone is locked',
    {
      cover: () => {
        lifecycle.value = 'paused';
      },
      uncover: () => {
        lifecycle.value = 'resumed';
      },
    },
  ],
  ['a dialog asks whether to leave', { cover: () => client.press('返回'), uncover: () => client.press('继续学习') }],
])('while %s, a clip that has loaded waits, and starts afterwards', async (_, { cover, uncover }) => {
  let answer = () => {};
  const next = { vocMeta: vocMeta(2n), itemDetail: { itemMeta: { vid: 'clip2', duration: 4000 } } };
  client.answers.NextStudyUnit = () =>
    new Promise((resolve) => {
      answer = () => resolve({ taskType: 1, currentPackId: 1, videoUnit: next });
    });
  await client.show(<p>home</p>);
  void client.navigator?.push(
    pageRoute(studyPager(new SmartBundle({ isNewUserLanding: false, response: firstUnit() }))),
  );
  await client.press('认识');
  await client.see('word2');
  await client.press('不认识');
  await until(() => !client.find('word2'));
  await cover();
  answer();
  await until(() => sources.includes('clip2'));
  expect([heard.includes('clip2'), events('video_play').length]).toEqual([false, 0]);
  await uncover();
  await until(() => heard.includes('clip2'));
  await expect.poll(() => events('video_play')).toMatchObject([{ play_type: 'auto' }]);
});

test('in landscape, the replay button logs one “video_play” event and one “video_replay” event', async () => {
  client.answers.GetVideoUnit = {
    videoUnit: { vocMeta: vocMeta(1n), itemDetail: { itemMeta: { vid: 'clip1', duration: 4000 } } },
  };
  updateWindow({ width: 844, height: 390 });
  await client.show(wordPager(new SmartBundle({ vocId: 1n, occasion: 'search' })));
  await client.press('重播');
  await until(() => heard.includes('clip1'));
  await expect.poll(() => events('video_play')).toMatchObject([{ play_type: 'manual', screen_mode: 'horizontal' }]);
  expect(events('video_replay')).toHaveLength(1);
});

test.each([
  ['tap', false],
  ['double tap', true],
])('a %s pauses a clip that is still loading, and a second one resumes it', async (_, isDouble) => {
  client.answers.GetVideoUnit = {
    videoUnit: { vocMeta: vocMeta(1n), itemDetail: { itemMeta: { vid: 'clip1', duration: 4000 } } },
  };
  const tapClip = async () => {
    const [x, y] = await placeToPress(() => client.find('播放或暂停视频'));
    await tap(x, y);
    if (isDouble) await tapHastily(x, y);
    await frame();
  };
  await client.show(wordPager(new SmartBundle({ vocId: 1n, occasion: 'search' })));
  await client.press('重播');
  await until(() => heard.includes('clip1'));
  await tapClip();
  expect(heard.at(-1)).toBe('clip1 paused');
  await tapClip();
  expect(heard.at(-1)).toBe('clip1');
  await client.see('加载中');
  await tapClip();
  await client.seeNoMore('加载中');
});

test('a clip stops as soon as the learner goes on to the next word', async () => {
  await client.show(studyPager(new SmartBundle({ isNewUserLanding: false, response: firstUnit() })));
  await client.press('不认识');
  await until(() => heard.includes('clip1'));
  await client.press('下个单词');
  await until(() => heard.includes('clip1 paused'));
});

test.each([
  ['before', []],
  ['after', ['word1']],
])(
  'if the learner leaves the client %s the first word is said, its meaning stays hidden until they return',
  async (when, saidBefore) => {
    vi.useFakeTimers({ toFake: ['setInterval', 'clearInterval'] });
    if (when === 'before') lifecycle.value = 'paused';
    await client.show(studyPager(new SmartBundle({ isNewUserLanding: false, response: firstUnit() })));
    await until(() => /后自动展示/.test(client.text) && heard.length === saidBefore.length);
    lifecycle.value = 'paused';
    await frame();
    vi.advanceTimersByTime(60_000);
    await frame();
    expect(client.text).toContain('点击查看释义');
    expect(heard).toEqual(saidBefore);
    lifecycle.value = 'resumed';
    await until(() => heard.length);
    await frame();
    vi.advanceTimersByTime(60_000);
    await until(() => !client.text.includes('点击查看释义'));
  },
);
