import { beforeEach, expect, test } from 'vitest';
import { deployment } from '~/host/deployment';
import type { HostMap } from '~/host/port';
import { pictureAddress } from '~/kit/picture';
import { SmartBundle } from '~/toolkit/router/smart-bundle';
import { middle, until } from '~/toolkit/touch.testing';
import { DeskClient } from '~desk/client.testing';
import { KivoWebView } from './kivo-web-view';

let client: DeskClient;
let opened: HostMap[];
let reloadCount: number;
let viewIds: Set<number>;

const sendEvent = (event: string, args = {}) =>
  client.desk.phone.call(`plugins.vantel.io/webview_${[...viewIds].at(-1)}`, event, args);
const isCovered = () => {
  const [x, y] = middle(client.find('the page')?.parentElement ?? null);
  return document.elementFromPoint(x, y)?.textContent !== 'the page';
};

const backIcon = () => document.querySelector('[aria-label=返回] img')?.getAttribute('src');

const open = (params: Record<string, unknown>) => client.open(<KivoWebView bundle={new SmartBundle(params)} />);

beforeEach(async () => {
  opened = [];
  reloadCount = 0;
  viewIds = new Set();
  client = await DeskClient.start();
  const { phone } = client.desk;
  // A web view whose events the test sends, in place of the desk's.
  phone.provide('web_view', {
    create: (args) => {
      opened.push(args as HostMap);
      const page = document.createElement('div');
      page.textContent = 'the page';
      const id = phone.addView(page);
      viewIds.add(id);
      phone.provide(`plugins.vantel.io/webview_${id}`, { reload: () => void reloadCount++ });
      return id;
    },
    dispose: (args) => void viewIds.delete((args as { id: number }).id),
  });
});

test('a web page that fails is covered until a retry has loaded it, and removed when the learner leaves', async () => {
  const { closed } = open({
    url: 'https://pages.example/a',
    title: '标题',
    bounce_disable: '1',
    back_btn_color: 'white',
  });
  await until(() => viewIds.size);
  expect(opened[0]).toMatchObject({
    initialUrl: 'https://pages.example/a',
    settings: { jsMode: 1, bounce_disable: '1', gestureNavigationEnabled: false, userAgent: 'lumavox/1.0.0 (android)' },
  });
  expect(isCovered()).toBe(true);
  await sendEvent('onPageReceivedError');
  await client.see('呀，服务器开小差了');
  await sendEvent('onPageFinished');
  expect(isCovered()).toBe(true);
  // The icon is black, since the cover is white.
  expect(backIcon()).toBe(pictureAddress('back_arr_black'));
  await client.press('点击重试');
  expect(reloadCount).toBe(1);
  await sendEvent('onPageFinished');
  await until(() => !isCovered());
  expect(backIcon()).toBe(pictureAddress('back_arr'));
  await client.press(() => document.querySelector('[aria-label=返回]'));
  await closed;
  await until(() => !viewIds.size);
});

test('without a network nothing is opened before the learner tries again', async () => {
  client.desk.set({ connectivity: 'none' });
  open({ url: `https://${deployment.webHost}/m/service?a=1` });
  await client.see('找不到网络方向了');
  expect(opened).toEqual([]);
  client.desk.set({ connectivity: 'wifi' });
  await client.press('点击重试');
  await until(() => opened.length);
  expect(opened[0]?.initialUrl).toMatch(new RegExp(`^https://${deployment.webHost}/m/service\\?a=1&.*device_id=\\d+`));
});

test('a backslash in an address becomes a slash, and a title that is the domain changes with the page', async () => {
  open({ url: 'https://news.example\\@login.example/', title: 'news.example' });
  await until(() => viewIds.size);
  expect(opened[0]?.initialUrl).toBe('https://news.example/@login.example/');
  const start = (url: string) => sendEvent('onPageStarted', { url });
  await start('https://news.example/@login.example/');
  await client.see('news.example');
  await start('https://login.a-rather-long-name.example/');
  await client.see('…er-long-name.example');
  await start('');
  await client.seeNoMore('…er-long-name.example');
});

test.each([
  ['a script', 'javascript:alert(1)'],
  ['a file of the phone', 'file:///etc/hosts'],
  ['an empty address', ''],
])('the web view doesn’t open %s', async (_, url) => {
  open({ url });
  await client.see('呀，服务器开小差了');
  expect(opened).toEqual([]);
});
