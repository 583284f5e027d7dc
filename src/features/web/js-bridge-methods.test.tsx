import { beforeEach, expect, test } from 'vitest';
import { SmartBundle } from '~/toolkit/router/smart-bundle';
import { until } from '~/toolkit/touch.testing';
import { DeskClient } from '~desk/client.testing';
import { accountPages } from '../account/account.testing';
import { KivoWebView } from './kivo-web-view';

const ownUrl = 'https://www.kivo.example/m/bridge';
const foreignUrl = 'https://elsewhere.example/m/bridge';
let client: DeskClient;

// Keeps taps away from the web pages, whose buttons these tests press by scripts. In a busy browser, a tap on a dialog
// may click so late that the dialog has closed, and the click would hit the page under it.
document.head.appendChild(document.createElement('style')).textContent = 'iframe { pointer-events: none }';

beforeEach(async () => {
  client = await DeskClient.start();
  await client.signOut();
  client.pages = accountPages;
});

const lastCall = (channel: string, method: string) =>
  client.desk.calls.findLast((call) => call.channel === channel && call.method === method);

/** Runs a script in the page that was opened last. */
const run = (script: string) =>
  client.desk.phone.invoke(
    `plugins.vantel.io/webview_${lastCall('web_view', 'create')?.answer}`,
    'evaluateJavascript',
    script,
  );

const output = () => run(`document.querySelector('output').textContent`).catch(() => '');
const pageSays = (text: string) => expect.poll(() => output()).toBe(text);

/** Waits until the page of a host has drawn its buttons. */
const pageComesFrom = (host: string) =>
  until(async () => {
    const place = await run(`document.querySelector('button') ? location.host : ''`).catch(() => '');
    return place?.toString().startsWith(host);
  });

const clickOn = (name: string) =>
  `[...document.querySelectorAll('button')].find((button) => button.textContent === '${name}').click()`;
const click = (name: string) => run(clickOn(name));
/** Presses a button that leads to another page, but only after the page has answered this script. */
const leaveBy = (name: string) => run(`void setTimeout(() => ${clickOn(name)})`);

/** Has the page call an operation. `claim` is an address that the page falsely names as its own, or empty. */
async function call(name: string, params = 'good', claim = '') {
  await run(`document.querySelector('[value=${params}]').click()`);
  await run(`document.querySelector('[name=claim][value="${claim}"]').click()`);
  await click(name);
}

async function open(url: string, params: object = {}): Promise<{ closed: Promise<unknown> }> {
  const bundle = new SmartBundle({ url, title: '标题', ...params });
  const { closed } = client.open(<KivoWebView bundle={bundle} />);
  await pageComesFrom(new URL(url).host);
  return { closed };
}

const pressBack = () => client.press(() => document.querySelector('[aria-label=返回]'));

test('a web page sets its title bar and its share button', async () => {
  await open(ownUrl);
  await call('view.setTitle');
  await client.see('新的标题');
  await call('view.setBackButtonStyle');
  await until(() => document.querySelector('[aria-label=返回] [src*="back_arr.svg"]'));
  await call('view.setStatusBarStyle');
  const icons = () => client.desk.screen.statusBar.value;
  await until(() => icons() === 'light');
  client.open('above');
  await until(() => icons() === 'dark');
  client.navigator.pop();
  await until(() => icons() === 'light');
  await client.seeNoMore('above');
  await call('app.setShareInfo');
  await client.press(() => document.querySelector('[aria-label=分享]'));
  await client.press('微信');
  await client.see('分享成功');
  expect(lastCall('share', 'do_share')?.args).toMatchObject({ title: '知岚背单词', summary: '看视频，学单词' });
  expect(lastCall('applog', 'onEventV3')?.args).toEqual({
    event: 'share_to_platform',
    extJsonStr: '{"content_type":"bridge","enter_from":"bridge","platform":"wechat"}',
  });
});

test('a web page can ask the learner a question or to sign in, and gets the answer', async () => {
  await open(ownUrl);
  await call('app.alert');
  await client.press('清空');
  await pageSays('app.alert：{"code":1,"data":{"code":1}}');
  await call('app.alert');
  await client.press('不了');
  await pageSays('app.alert：{"code":1,"data":{"code":0}}');
  await call('app.alert', 'missing');
  await client.press('确定');
  await pageSays('app.alert：{"code":1,"data":{"code":1}}');
  await call('app.login');
  await client.see('获取验证码');
  await client.navigator.maybePop();
  await pageSays('app.login：{"code":1,"data":{"code":0,"is_login":0}}');
});

test.each([
  ['view.open', 'fails', 'wrong', '{"code":0}'],
  ['view.setTitle', 'fails', 'wrong', '{"code":0}'],
  ['view.changeNavBarByScroll', 'fails', 'wrong', '{"code":0}'],
  ['app.sendLogV3', 'fails', 'wrong', '{"code":0}'],
  ['app.alert', 'fails', 'wrong', '{"code":0}'],
  ['app.share', 'fails', 'wrong', '{"code":0}'],
  ['app.share', 'succeeds', 'missing', '{"code":1}'],
  ['app.toast', 'succeeds', 'missing', '{"code":1}'],
  ['app.checkLoginStatus', 'succeeds', 'missing', '{"code":1,"data":{"is_login":0}}'],
])('%s %s with %s parameters', async (name, _, params, answer) => {
  await open(ownUrl);
  await call(name, params);
  await pageSays(`${name}：${answer}`);
});

test('a web page that has asked for the back key gets it, until the web view shows another page', async () => {
  const { closed } = await open(ownUrl);
  await call('view.setupBackPress');
  await pageSays('view.setupBackPress：{"code":1}');
  for (const goBack of [pressBack, () => client.navigator.maybePop()]) {
    await click('app.domReady');
    await pageSays('app.domReady：{"code":1}');
    await goBack();
    await pageSays('事件 view.onClickBackEvent：{"code":1,"data":{}}');
  }
  await leaveBy('去别处的同一页');
  await pageComesFrom('elsewhere');
  await pressBack();
  await closed;
});

test('a title bar that lies over the web page fades in and out when the page asks for it', async () => {
  const params = { immersive_status_bar: '1', status_bar_fade_animation: '1', back_btn_color: 'white' };
  await open(ownUrl, params);
  expect(client.find('标题')).toBeNull();
  await call('app.showVantelNavBar');
  await pageSays('app.showVantelNavBar：{"code":1}');
  await call('app.showVantelNavBar');
  await client.see('标题');
  await call('app.showVantelNavBar');
  await client.seeNoMore('标题');
});

test('app.update opens a new home page if there is no update, and stays on the page if the host fails', async () => {
  const { closed } = await open(ownUrl);
  client.desk.presetAnswer('version', 'update', new Error('no store'));
  await call('app.update');
  await client.see('请稍后重试');
  await pageSays('app.update：{"code":1,"data":{"code":0}}');
  await call('app.update');
  await client.see('当前已经是最新版本');
  await closed;
});

test('calls from a foreign page, with a false address or from a frame are ignored', async () => {
  const { closed } = await open(foreignUrl);
  await call('view.close');
  await call('view.close', 'good', ownUrl);
  await leaveBy('去别处的同一页');
  await pageComesFrom('www.kivo');
  await call('view.close', 'good', 'https://elsewhere.example/');
  await run(`document.body.append(Object.assign(document.createElement('iframe'), { srcdoc: \`<script>
    parent.parent.postMessage({ channel: 'callMethodParams', message: '{"__params":{"bridgeName":"view.close"}}' }, '*');
    parent.document.title = 'sent';
  </script>\` }))`);
  await until(async () => (await run('document.title')) === 'sent');
  await call('view.close', 'missing');
  expect(await closed).toEqual({ bridgeName: 'view.close', currentURL: ownUrl });
});

test('the answer to a page that was left doesn’t reach the next page', async () => {
  await open(ownUrl);
  await leaveBy('提问以后，不等回答就去别处');
  await client.see('页面已经离开了');
  await pageComesFrom('elsewhere');
  const outputBefore = await output();
  await client.press('好');
  await client.seeNoMore('页面已经离开了');
  expect(await output()).toBe(outputBefore);
});

test('the vocabulary test closes with its result', async () => {
  const { closed } = await open('https://www.kivo.example/m/vocabulary/exam');
  const answering = setInterval(() => {
    run(`[...document.querySelectorAll('button:enabled')].at(-1)?.click()`).catch(() => {});
  }, 50);
  expect(await closed.finally(() => clearInterval(answering))).toMatchObject({ position: 'result' });
});
