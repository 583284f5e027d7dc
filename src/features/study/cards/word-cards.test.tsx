import { beforeEach, expect, onTestFinished, test } from 'vitest';
import type { HostMap } from '~/host/port';
import { TestClient } from '~/kit/client.testing';
import { SmartBundle } from '~/toolkit/router/smart-bundle';
import { setScreen, tap, until } from '~/toolkit/touch.testing';
import { updateWindow } from '~/toolkit/window';
import { studyPager, wordPager } from '../opened-pager';

let client: TestClient;
const vocMeta = { vocId: 7n, vocabulary: 'silent', explains: ['adj. 寂静的'] };

beforeEach(() => {
  client = new TestClient();
});

test('a word without a clip shows its word card right after a tap on 不认识', async () => {
  client.answers.NextStudyUnit = {
    taskType: 1,
    currentPackId: 1,
    videoUnit: { vocMeta, itemDetail: { itemMeta: {} } },
  };
  await client.show(studyPager(new SmartBundle({ isNewUserLanding: false })));
  await client.press('不认识');
  await client.see('记住了，学下一个');
  expect(client.find('重播')).toBeNull();
});

test('on a small phone in landscape, the button for the next word is whole even beside a long word', async () => {
  await setScreen(568, 320);
  const pronounces = [{ type: 'US', phonetic: 'ˌɪntəˌnæʃənəlaɪˈzeɪʃən,ˌɪntəˌnæʃənəlaɪˈzeɪʃən' }];
  const longWord = { ...vocMeta, vocabulary: 'internationalization', pronounces };
  client.answers.NextStudyUnit = {
    taskType: 1,
    currentPackId: 1,
    videoUnit: { vocMeta: longWord, itemDetail: { itemMeta: {} } },
  };
  await client.show(studyPager(new SmartBundle({ isNewUserLanding: false })));
  await client.press('不认识');
  const { right, width } = (await client.see('记住了，学下一个')).getBoundingClientRect();
  expect([right, width]).toEqual([548, 168]);
});

test('on a small phone in landscape, the word stays whole when a notch takes some of its room', async () => {
  const vocabulary = 'take advantage of';
  client.answers.GetVideoUnit = { videoUnit: { vocMeta: { ...vocMeta, vocabulary } } };
  await setScreen(568, 320);
  await client.show(wordPager(new SmartBundle({ vocId: 7n, occasion: 'search' })));
  const word = await client.see(vocabulary);
  const setNotchWidth = (width: number) => updateWindow({ padding: { top: 0, right: width, bottom: 0, left: width } });
  onTestFinished(() => setNotchWidth(0));
  setNotchWidth(44);
  await until(() => word.scrollWidth <= word.clientWidth);
});

test('the card of a searched word has no button for the next word', async () => {
  client.answers.GetVideoUnit = { videoUnit: { vocMeta } };
  await client.show(wordPager(new SmartBundle({ vocId: 7n, occasion: 'search' })));
  await client.see('adj. 寂静的');
  expect(client.find('下一个单词')).toBeNull();
});

test('the word is said again when the phone is turned, but not on the return from another page', async () => {
  const playTypes = () => (client.loggedEvents('click_button') as { type: string }[]).map(({ type }) => type);
  client.answers.GetVideoUnit = {
    videoUnit: { vocMeta: { ...vocMeta, pronounces: [{ type: 'US', audioId: 'silent' }] } },
  };
  await client.show(wordPager(new SmartBundle({ vocId: 7n, occasion: 'search' })));
  await until(() => playTypes().length === 1);
  await setScreen(844, 390);
  await until(() => playTypes().length === 2);
  client.open(<p>another page</p>);
  await client.see('another page');
  client.navigator.pop();
  await client.seeNoMore('another page');
  await client.press('美式发音');
  await until(() => playTypes().includes('click'));
  expect(playTypes()).toEqual(['auto', 'auto', 'click']);
});

const source = 'The house is silent.';
const clipSentence = (mark?: object) => ({
  videoUnit: {
    vocMeta,
    itemDetail: { itemMeta: { focusSentence: { source, vocabularys: mark ? [mark] : [] } } },
  },
});
const ownSentence = (end: number) => ({
  vocSentence: { vocInfo: { vocMeta }, sentence: [{ source, sourceHighlight: [{ start: 4, end }] }] },
});

test.each([
  [
    'in a clip’s sentence, the range that the service gives is marked',
    clipSentence({ startIndex: 4, endIndex: 9 }),
    'house',
  ],
  [
    'in a clip’s sentence, the word itself is marked if the service’s range is too long',
    clipSentence({ startIndex: 4, endIndex: 99 }),
    'silent',
  ],
  ['in a clip’s sentence, nothing is marked if the service’s range is empty', clipSentence({}), undefined],
  ['in a clip’s sentence in portrait, nothing is marked if the service gives no range', clipSentence(), undefined],
  ['in the sentence of a word without a clip, the range that the service gives is marked', ownSentence(9), 'house'],
  [
    'in the sentence of a word without a clip, nothing is marked if the service’s range is too long',
    ownSentence(99),
    undefined,
  ],
])('%s', async (_, answer, marked) => {
  client.answers.GetVideoUnit = answer;
  await client.show(wordPager(new SmartBundle({ vocId: 7n, occasion: 'search' })));
  const sentence = await client.see(source);
  const amberSpan = [...sentence.querySelectorAll('span')].find(
    (part) => getComputedStyle(part).color === 'rgb(248, 161, 0)',
  );
  expect(amberSpan?.textContent).toBe(marked);
});

test('a short key sentence plays at a touch anywhere on its line', async () => {
  client.answers.GetVideoUnit = { vocSentence: { vocInfo: { vocMeta }, sentence: [{ source, vid: 'silent' }] } };
  await client.show(wordPager(new SmartBundle({ vocId: 7n, occasion: 'search' })));
  const { left, top } = (await client.see(`播放发音 ${source}`)).getBoundingClientRect();
  await tap(left - 20, top + 12);
  await until(() => client.loggedEvents('click_button').length === 1);
  expect(client.loggedEvents('click_button')).toMatchObject([{ button_type: 'focus_sentence_play', area: 'sentence' }]);
});

test('the button for the new-words book also takes a touch just beside it', async () => {
  client.answers.GetVideoUnit = { videoUnit: { vocMeta } };
  client.answers.AddUnknownVocs = {};
  await client.show(wordPager(new SmartBundle({ vocId: 7n, occasion: 'search' })));
  const { left, top } = (await client.see('添加至生词本')).getBoundingClientRect();
  await tap(left - 18, top + 2);
  await client.see('已添加至生词本');
});

test('a word shows unmarked if the service marks a letter that it doesn’t have, and that is logged', async () => {
  const associationWords = [
    { vocabulary: 'silence', vocHighlight: [{ startIdx: 0, endIdx: 3 }] },
    { vocabulary: 'sile', vocHighlight: [{ startIdx: 0, endIdx: 3 }, { startIdx: 5 }] },
  ];
  client.answers.GetVideoUnit = { videoUnit: { vocMeta: { ...vocMeta, morpheme: { associationWords } } } };
  await client.show(wordPager(new SmartBundle({ vocId: 7n, occasion: 'search' })));
  await client.see('词根助记');
  expect(client.find('sil')?.parentElement?.textContent).toBe('silence');
  expect(client.find('sile')).not.toBeNull();
  const loggedErrors = client.host
    .argumentsOf('alog alog_error')
    .filter((line) => (line as HostMap).tag === 'videostudy');
  expect(loggedErrors).toEqual([{ tag: 'videostudy', message: 'root data error - vocid:7\n"sile" has no letter 5' }]);
});
