import { beforeEach, expect, test } from 'vitest';
import { cdp, userEvent } from 'vitest/browser';
import { SpUtil } from '~/data/preferences';
import { serviceChanges } from '~/data/service-changes';
import { SpKeys } from '~/data/sp-keys';
import { User } from '~/data/user';
import { TestClient } from '~/kit/client.testing';
import { untilStill } from '~/kit/rest.testing';
import { delay } from '~/toolkit/clock';
import { setTargetPlatform } from '~/toolkit/platform';
import { SmartBundle } from '~/toolkit/router/smart-bundle';
import type { RouteParams } from '~/toolkit/router/uri-util';
import { Signal } from '~/toolkit/signal';
import { Finger, placeToPress, until } from '~/toolkit/touch.testing';
import { SearchHistory } from './search-history';
import { SearchPage } from './search-page';

const hint = '请输入要查询或翻译的内容';
let client: TestClient;

beforeEach(async () => {
  client = new TestClient();
  setTargetPlatform('android');
  await storeHistory([]);
  client.answers.search = ({ keyword }) => ({ mark: 2, transalteResult: `what ${keyword} means` });
  client.answers.GuessSearch = { texts: ['melt'] };
});

async function storeHistory(history: string[]) {
  await (await SpUtil.getInstance()).putStringList(`${SpKeys.searchHistory}1`, history);
}

async function open(params: RouteParams = {}) {
  await client.show(<SearchPage bundle={new SmartBundle(params)} />);
}

const keyboard = () => cdp() as unknown as { send(method: string, params: object): Promise<void> };
/** Types letters that the keyboard is still composing, and may make Chinese of. */
const compose = (text: string) =>
  keyboard().send('Input.imeSetComposition', { text, selectionStart: text.length, selectionEnd: text.length });

const searchedTexts = () => client.requests('search').map(({ keyword }) => keyword);
/** The texts for which the service was asked for suggestions. */
const textsToComplete = () => client.requests('SugVoc').map(({ text }) => text);

test('suggestions load when the typing pauses, and late ones cover neither newer ones nor a result', async () => {
  let lateAnswer = new Signal();
  client.answers.SugVoc = async ({ text }) => {
    if (text !== 'apple') await lateAnswer.reached;
    return { vocList: [{ vocabulary: `${text} pie`, primaryExplains: ['n. 派'] }] };
  };
  await open();
  // Types both letters at once, so that there is no pause between them on a busy machine.
  for (const letter of 'ap') document.execCommand('insertText', false, letter);
  await until(() => textsToComplete().length === 1);
  await client.fill(hint, 'apple');
  await client.see('apple pie');
  lateAnswer.complete();
  await untilStill(client.box);
  expect(client.find('apple pie')).not.toBeNull();
  lateAnswer = new Signal();
  await client.fill(hint, 'melt');
  await until(() => textsToComplete().length === 3);
  await userEvent.keyboard('{Enter}');
  await client.see('what melt means');
  lateAnswer.complete();
  await untilStill(client.box);
  expect(client.text).not.toContain('pie');
  await client.fill(hint, 'a sentence');
  await client.press('搜索');
  await client.see('what a sentence means');
  expect(textsToComplete()).toEqual(['ap', 'apple', 'melt']);
});

test('a suggestion under a finger stays there when newer ones arrive', async () => {
  const lateAnswer = new Signal();
  client.answers.SugVoc = async ({ text }) => {
    if (text !== 'co') await lateAnswer.reached;
    return { vocList: [{ vocabulary: text === 'co' ? 'coast' : 'coat' }] };
  };
  await open();
  await client.fill(hint, 'co');
  await client.see('coast');
  await client.fill(hint, 'coa');
  await until(() => textsToComplete().length === 2);
  const finger = await Finger.down(...(await placeToPress(() => client.find('coast'))));
  lateAnswer.complete();
  await finger.up();
  await client.see('what coast means');
});

test('on an iPhone, a suggestion can be held and chosen while the keyboard still composes a word', async () => {
  setTargetPlatform('ios');
  client.answers.SugVoc = ({ text }) => ({ vocList: [{ vocabulary: text === 'co' ? 'coast' : 'coat' }] });
  await open();
  await client.fill(hint, 'co');
  await client.see('coast');
  await compose('a');
  const finger = await Finger.down(...(await placeToPress(() => client.find('coast'))));
  await until(() => textsToComplete().length === 2);
  await finger.up();
  await client.see('what coast means');
});

test('only the result of the last search is shown, and none once the field is empty', async () => {
  const lateAnswer = new Signal();
  client.answers.search = async ({ keyword }) => {
    if (keyword !== 'new') await lateAnswer.reached;
    return { mark: 2, transalteResult: `what ${keyword} means` };
  };
  await open();
  for (const text of ['old', 'new']) {
    await client.fill(hint, text);
    await userEvent.keyboard('{Enter}');
  }
  await client.see('what new means');
  await client.fill(hint, 'older');
  await userEvent.keyboard('{Enter}');
  await until(() => searchedTexts().length === 3);
  await client.press('清除');
  await client.see('搜索历史');
  lateAnswer.complete();
  // The late answer still puts its text into the history, which is on the screen.
  await client.see('older');
  expect(client.text).toContain('搜索历史');
});

test('a retry repeats the search that failed, and not what has been typed since', async () => {
  client.answers.search = { errNo: 5, errTips: '查询太频繁' };
  await open({ search_key_word: ' tree ' });
  await client.see('查询太频繁');
  await client.fill(hint, 'trees and more');
  client.answers.search = { mark: 2, transalteResult: '树' };
  await client.press('点击重试');
  await client.see('树');
  expect(searchedTexts()).toEqual(['tree', 'tree']);
});

test('a blank text is refused, and so is one that is too long', async () => {
  await open();
  await client.fill(hint, '   ');
  await userEvent.keyboard('{Enter}');
  await client.see('请输入正确的搜索内容');
  await client.fill(hint, 'a'.repeat(2000));
  await userEvent.keyboard('{Enter}');
  await client.fill(hint, 'a'.repeat(1999));
  await userEvent.keyboard('{Enter}');
  await until(() => searchedTexts().length);
  expect(searchedTexts().map(({ length }) => length)).toEqual([1999]);
});

test('while a keyboard composes, English gets suggestions at each letter, Chinese once it is chosen', async () => {
  await open();
  for (const [letters, text] of [
    ['pingguo', '苹果'],
    ['xiangjiao', '香蕉'],
  ] as const) {
    await compose(letters);
    await keyboard().send('Input.insertText', { text });
    await until(() => textsToComplete().at(-1) === text);
    await client.press('清除');
  }
  await compose('appl');
  await until(() => textsToComplete().at(-1) === 'appl');
  expect(textsToComplete()).not.toContain('xiangjiao');
  await client.press('搜索');
  await client.see('what appl means');
});

test('the result for a word shows its British and American phonetics and its first four meanings', async () => {
  const pronounces = [
    { type: 'UK', phonetic: 'melt', audioId: 'uk' },
    { type: 'AU', phonetic: 'melt', audioId: 'au' },
    { type: 'US', phonetic: 'mɛlt' },
  ];
  const explains = ['v. 融化', '', 'v. 消散', 'v. 软化', 'n. 熔化', 'n. 融雪'];
  client.answers.search = { mark: 1, hit: { vocMeta: { vocId: 7n, vocabulary: 'melt', pronounces, explains } } };
  await open({ search_key_word: 'melt' });
  await client.see('v. 融化\nv. 消散\nv. 软化\nn. 熔化');
  expect(client.text).toContain('英/melt/美/mɛlt/v.');
  expect(client.box.querySelectorAll('[aria-label="播放发音 melt"]')).toHaveLength(1);
  await client.press('查看单词详情');
  await client.see('//word_clips');
  expect(client.opened).toMatchObject([['//word_clips', { vocId: 7n, occasion: 'search' }]]);
});

test('a text with question marks is in the history once, and can be searched for from there', async () => {
  await open();
  for (let count = 1; count <= 2; count++) {
    await client.fill(hint, 'really???');
    await userEvent.keyboard('{Enter}');
    await client.see('what really??? means');
    await client.press('清除');
    await client.press('really？？？');
    await until(() => searchedTexts().length === 2 * count);
    await client.press('清除');
  }
  expect(await SearchHistory.entries.read()).toHaveLength(1);
});

test('a tap on a search proposal or an earlier search runs it, and the learner can clear the history', async () => {
  await storeHistory(['sea???n. 海；', 'oddity', 'melt???v. 融化；']);
  client.answers.GuessSearch = { texts: ['melt', 'brave'] };
  await open();
  await client.press('brave');
  await client.see('what brave means');
  await client.press('清除');
  await client.press('sea');
  await client.see('what sea means');
  await client.press('清除');
  await client.press('清空历史');
  await client.press('取消');
  await client.press('清空历史');
  await client.press('确定');
  await client.seeNoMore('搜索历史');
  expect(await SearchHistory.entries.read()).toEqual([]);
});

test('after another learner signs in, the page shows their search proposals, history and new-words marks', async () => {
  await storeHistory(['apple???苹果']);
  const isFirst = () => User.instance.userId === 1n;
  client.answers.GuessSearch = () => ({ texts: [isFirst() ? 'melt' : 'float'] });
  client.answers.search = ({ keyword }) => {
    const vocMeta = { vocId: 9n, vocabulary: keyword, explains: ['n. 海'] };
    return { mark: 1, hit: { vocMeta, isUnknown: Number(!isFirst()) } };
  };
  await open();
  await client.see('melt');
  await client.see('apple');
  await client.signIn(2n);
  await client.see('float');
  expect([client.find('melt'), client.find('apple')]).toEqual([null, null]);

  await client.signIn(1n);
  await client.press('apple');
  await client.see('添加至生词本');
  await client.signIn(2n);
  await client.see('从生词本移除');
  expect([client.countRequests('GuessSearch'), client.countRequests('search')]).toEqual([3, 2]);
});

test('search proposals that failed to load come with the network, and change only if the learner asks', async () => {
  client.host.answers['connectivity check'] = 'none';
  client.answers.GuessSearch = null;
  await storeHistory(['apple???苹果']);
  await open();
  await client.see('apple');
  client.answers.GuessSearch = { texts: ['melt'] };
  client.host.answers['connectivity check'] = 'wifi';
  client.host.emit('connectivity', 'wifi');
  await client.see('melt');
  client.answers.GuessSearch = { texts: ['float'] };
  serviceChanges.words.notifyListeners();
  await until(() => client.countRequests('GuessSearch') === 3);
  await delay(50);
  expect(client.find('float')).toBeNull();
  await until(async () => {
    await client.press('换一批');
    return client.find('float');
  });
});
