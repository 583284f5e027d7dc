import { afterEach, expect, test, vi } from 'vitest';
import type { HostMap, HostValue } from '~/host/port';
import { until } from '~/toolkit/touch.testing';
import { startFreshDesk } from '../start';

const ownAddress = 'https://www.kivo.example/m/bridge';
const foreignAddress = 'https://elsewhere.example/m/bridge';
const { phone } = await startFreshDesk();
let id: HostValue = 0;
afterEach(() => phone.invoke('web_view', 'dispose', { id }));

/** Opens a page, waits until it has loaded, and gives all that the host tells of it, also later. */
async function open(initialUrl: string): Promise<[method: string, args: HostMap][]> {
  const hostCalls: [string, HostMap][] = [];
  id = await phone.invoke('web_view', 'create', { initialUrl, javascriptChannelNames: ['callMethodParams'] });
  phone.handle(`plugins.vantel.io/webview_${id}`, (method, args) => void hostCalls.push([method, args as HostMap]));
  document.body.append(phone.view(id as number));
  await until(() => hostCalls.some(([method]) => method === 'onPageFinished'));
  return hostCalls;
}

const runScript = (script: string) => phone.invoke(`plugins.vantel.io/webview_${id}`, 'evaluateJavascript', script);
const press = (name: string) =>
  runScript(`[...document.querySelectorAll('button')].find((b) => b.textContent === '${name}').click()`);

test('the client is told which site a page comes from, whatever the page claims', async () => {
  const hostCalls = await open(`${foreignAddress}?a=1`);
  expect(hostCalls[0]).toEqual(['onPageStarted', { url: `${foreignAddress}?a=1` }]);
  await runScript(`setTimeout(() => parent.postMessage({ started: '${ownAddress}' }, '*')); 1`);
  await until(() => hostCalls.length === 3);
  expect(hostCalls.at(-1)).toEqual(['onPageStarted', { url: foreignAddress }]);
});

test('a page that calls the client gets the answer through a script', async () => {
  const hostCalls = await open(ownAddress);
  await press('app.toast');
  const [, { channel, message }] = (await until(() =>
    hostCalls.find(([method]) => method.startsWith('javascript')),
  )) as [string, HostMap];
  expect(channel).toBe('callMethodParams');
  const call = JSON.parse(message as string);
  expect(call.__params).toEqual({ bridgeName: 'app.toast', currentURL: ownAddress, text: '你好' });
  await runScript(
    `;window.Native2JSBridge && Native2JSBridge._handleMessageFromApp(${JSON.stringify({ ...call, __params: { code: 1 } })})`,
  );
  await expect.poll(() => runScript(`document.querySelector('output').textContent`)).toBe('app.toast：{"code":1}');
});

test('a web page’s messages reach the client, but those of a frame inside the page don’t', async () => {
  const hostCalls = await open(ownAddress);
  const script = `parent.parent.postMessage({ channel: 'callMethodParams', message: '{}' }, '*'); parent.document.title = 'sent'`;
  await runScript(
    `document.body.append(Object.assign(document.createElement('iframe'), { srcdoc: \`<script>${script}</script>\` }))`,
  );
  await expect.poll(() => runScript('document.title')).toBe('sent');
  await press('提问以后，不等回答就去别处');
  await until(() => hostCalls.at(-1)?.[1].url === foreignAddress && hostCalls.at(-1)?.[0] === 'onPageFinished');
  expect(hostCalls.map(([method, { url }]) => `${method} ${url ?? ''}`)).toEqual([
    `onPageStarted ${ownAddress}`,
    `onPageFinished ${ownAddress}`,
    'javascriptChannelMessage ',
    `onPageStarted ${foreignAddress}`,
    `onPageFinished ${foreignAddress}`,
  ]);
});

test('the vocabulary test, done to its end, closes itself with its result', async () => {
  const hostCalls = await open('https://www.kivo.example/m/vocabulary/exam');
  const answer = `[...document.querySelectorAll('button:enabled')].at(-1)?.click()`;
  await vi.waitFor(
    async () => {
      await runScript(answer);
      expect(hostCalls.at(-1)?.[0]).toBe('javascriptChannelMessage');
    },
    { timeout: 60_000, interval: 50 },
  );
  const { __params: call } = JSON.parse(hostCalls.at(-1)?.[1].message as string);
  expect(call).toMatchObject({ bridgeName: 'view.close', position: 'result' });
});

test('a page whose messages arrive late still counts as loaded', async () => {
  const delayMessage = (event: MessageEvent) => {
    if (!event.isTrusted || !event.source) return;
    event.stopImmediatePropagation();
    const { data, origin, source } = event;
    setTimeout(() => dispatchEvent(new MessageEvent('message', { data, origin, source })), 500);
  };
  addEventListener('message', delayMessage, { capture: true });
  const hostCalls = await open(ownAddress).finally(() =>
    removeEventListener('message', delayMessage, { capture: true }),
  );
  expect(hostCalls.map(([method]) => method)).toEqual(['onPageStarted', 'onPageFinished']);
});

test.for(['/m/nothing', '/'])('the page %s, which the service doesn’t have, is reported as an error', async (path) => {
  const hostCalls: string[] = [];
  id = await phone.invoke('web_view', 'create', {
    initialUrl: `https://www.kivo.example${path}`,
    javascriptChannelNames: [],
  });
  phone.handle(`plugins.vantel.io/webview_${id}`, (method) => void hostCalls.push(method));
  document.body.append(phone.view(id as number));
  await until(() => hostCalls.length === 2);
  expect(hostCalls).toEqual(['onPageStarted', 'onPageReceivedError']);
});
