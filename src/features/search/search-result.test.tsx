import { beforeEach, expect, test } from 'vitest';
import { userEvent } from 'vitest/browser';
import { HostWindow } from '~/host/window';
import { SmartBundle } from '~/toolkit/router/smart-bundle';
import { swipe, until } from '~/toolkit/touch.testing';
import { DeskClient } from '~desk/client.testing';
import { SearchPage } from './search-page';
import { SearchWordDetailPage } from './search-word-detail-page';

const hint = '请输入要查询或翻译的内容';
let client: DeskClient;

beforeEach(async () => {
  client = await DeskClient.start();
  client.pages['//search'] = (params) => <SearchPage bundle={new SmartBundle(params)} />;
  client.pages['//search_word_detail'] = (params) => <SearchWordDetailPage bundle={new SmartBundle(params)} />;
  await HostWindow.start(() => {});
  HostWindow.onBack(() => client.navigator.maybePop());
  client.open('//search');
  await until(() => client.box.querySelector('input') === document.activeElement);
});

async function search(text: string) {
  await client.fill(hint, text);
  await userEvent.keyboard('{Enter}');
}

test('clips that failed to load are loaded when the learner scrolls on', async () => {
  await search('is');
  await client.see('is的相关视频');
  const requestCount = () => client.desk.calls.filter(({ args }) => JSON.stringify(args)?.includes('/search?')).length;
  const scrollUntil = (isDone: () => unknown) =>
    until(async () => {
      await swipe([200, innerHeight - 20], [200, 120], 4);
      return isDone();
    });
  await client.desk.setScenario('search', { errNo: 5 });
  await scrollUntil(() => requestCount() > 1);
  await client.desk.setScenario('search');
  await scrollUntil(() => client.find('暂无更多视频'));
});

test('while the keyboard is up, the back key closes the search at once, and no page below it', async () => {
  await until(() => client.desk.screen.keyboardHeight.value);
  await client.desk.back();
  await until(() => client.navigator.routes.length === 1);
  await until(() => !client.desk.screen.keyboardHeight.value);
  expect(client.desk.phone.visiting.value).toBeNull();
});

test('a tap on a similar word searches for it on the same page', async () => {
  await search('苹果');
  await client.press('apple');
  await client.see('单词释义');
  await client.press('apply');
  await client.see('v. 申请；应用');
  await client.desk.back();
  await client.seeNoMore('单词释义');
});

test('a Chinese word leads to English ones, which can be put into the new-words book', async () => {
  await search('勇气');
  await client.press('courage');
  await client.see('单词释义');
  await client.press('添加至生词本');
  await client.see('已添加至生词本');
  await client.see('从生词本移除');
  await client.desk.back();
  await client.seeNoMore('单词释义');
  await search('courage');
  await client.see('courage的相关视频');
  expect(client.find('从生词本移除')).not.toBeNull();
});
