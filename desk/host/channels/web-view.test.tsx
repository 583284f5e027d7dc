import { afterEach, expect, test, vi } from 'vitest';
import type { HostMap, HostValue } from '~/host/port';
import { until } from '~/toolkit/touch.testing';
import { startFreshDesk } from '../start';

const own = 'https://www.kivo.example/m/bridge';
const foreign = 'https://elsewhere.example/m/bridge';
const { phone } = await startFreshDesk();
let id: HostValue = 0;
afterEach(() => phone.invoke('web_view', 'dispose', { id }));

/** Opens a page, waits until it has loaded, and gives all that the host tells of it, also later. */
async function open(initialUrl: string): Promise<[method: string, args: HostMap][]> {
  const told: [string, HostMap][] = [];
  id = await phone.invoke('web_view', 'create', { initialUrl, javascriptChannelNames: ['callMethodParams'] });
  phone.handle(`plugins.vantel.io/webview_${id}`, (method, args) => void told.push([method, args as HostMap]));
  document.body.append(phone.view(id as number));
  await until(() => told.some(([method]) => method === 'onPageFinished'));
  return told;
}

const run = (script: string) => phone.invoke(`plugins.vantel.io/webview_${id}`, 'evaluateJavascript', script);
const press = (name: string) =>
  run(`[...document.querySelectorAll('button')].find((b) => b.textContent === '${name}').click()`);

test('the client is told which site a page comes from, whatever the page claims', async () => {
  const told = await open(`${foreign}?a=1`);
  expect(told[0]).toEqual(['onPageStarted', { url: `${foreign}?a=1` }]);
  await run(`setTimeout(() => parent.postMessage({ started: '${own}' }, '*')); 1`);
  await until(() => told.length === 3);
  expect(told.at(-1)).toEqual(['onPageStarted', { url: foreign }]);
});

test('a page that calls the client gets the answer through a script', async () => {
  const told = await open(own);
  await press('app.toast');
  const [, { channel, message }] = (await until(() => told.find(([method]) => method.startsWith('javascript')))) as [
    string,
    HostMap,
  ];
  expect(channel).toBe('callMethodParams');
  const call = JSON.parse(message as string);
  expect(call.__params).toEqual({ bridgeName: 'app.toast', currentURL: own, text: '你好' });
  await run(
    `;window.Native2JSBridge && Native2JSBridge._handleMessageFromApp(${JSON.stringify({ ...call, __params: { code: 1 } })})`,
  );
  await expect.poll(() => run(`document.querySelector('output').textContent`)).toBe('app.toast：{"code":1}');
});

test('the client gets a page’s own messages, none of a frame within it, and hears when the page changes', async () => {
  const told = await open(own);
  const script = `parent.parent.postMessage({ channel: 'callMethodParams', message: '{}' }, '*'); parent.document.title = 'sent'`;
  await run(
    `document.body.append(Object.assign(document.createElement('iframe'), { srcdoc: \`<script>${script}</script>\` }))`,
  );
  await expect.poll(() => run('document.title')).toBe('sent');
  await press('提问以后，不等回答就去别处');
  await until(() => told.at(-1)?.[1].url === foreign && told.at(-1)?.[0] === 'onPageFinished');
  expect(told.map(([method, { url }]) => `${method} ${url ?? ''}`)).toEqual([
    `onPageStarted ${own}`,
    `onPageFinished ${own}`,
    'javascriptChannelMessage ',
    `onPageStarted ${foreign}`,
    `onPageFinished ${foreign}`,
  ]);
});

test('the vocabulary test, done to its end, closes itself with its result', async () => {
  const told = await open('https://www.kivo.example/m/vocabulary/exam');
  const answer = `[...document.querySelectorAll('button:enabled')].at(-1)?.click()`;
  await vi.waitFor(
    async () => {
      await run(answer);
      expect(told.at(-1)?.[0]).toBe('javascriptChannelMessage');
    },
    { timeout: 60_000, interval: 50 },
  );
  const { __params: call } = JSON.parse(told.at(-1)?.[1].message as string);
  expect(call).toMatchObject({ bridgeName: 'view.close', position: 'result' });
});

test('a page whose messages arrive late still counts as loaded', async () => {
  const detain = (event: MessageEvent) => {
    if (!event.isTrusted || !event.source) return;
    event.stopImmediatePropagation();
    const { data, origin, source } = event;
    setTimeout(() => dispatchEvent(new MessageEvent('message', { data, origin, source })), 500);
  };
  addEventListener('message', detain, { capture: true });
  const told = await open(own).finally(() => removeEventListener('message', detain, { capture: true }));
  expect(told.map(([method]) => method)).toEqual(['onPageStarted', 'onPageFinished']);
});

test.for(['/m/nothing', '/'])('the page %s, which the service doesn’t have, is reported as an error', async (path) => {
  const told: string[] = [];
  id = await phone.invoke('web_view', 'create', {
    initialUrl: `https://www.kivo.example${path}`,
    javascriptChannelNames: [],
  });
  phone.handle(`plugins.vantel.io/webview_${id}`, (method) => void told.push(method));
  document.body.append(phone.view(id as number));
  await until(() => told.length === 2);
  expect(told).toEqual(['onPageStarted', 'onPageReceivedError']);
});
