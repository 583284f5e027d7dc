import { runInNewContext } from 'node:vm';
import { beforeEach, expect, test } from 'vitest';
import { deployment } from '~/host/deployment';
import { RecordingHost } from '~/host/host.testing';
import type { JsonMap } from '~/toolkit/json';
import { Signal } from '~/toolkit/signal';
import { type BridgeMethod, JavascriptBridgeEngine } from './javascript-bridge-engine';

const ownUrl = `https://${deployment.webHost}/m/page`;
const foreignUrl = 'https://elsewhere.example/m/page';
let host: RecordingHost;
let receivedParams: JsonMap[];
let scripts: string[];

beforeEach(() => {
  host = RecordingHost.install();
  receivedParams = [];
  scripts = [];
});

function engineWith(method: BridgeMethod = () => undefined): JavascriptBridgeEngine {
  const note: BridgeMethod = (params) => {
    receivedParams.push(params);
    return method(params);
  };
  return new JavascriptBridgeEngine({ 'app.toast': note }, async (script) => void scripts.push(script));
}

const call = (params: JsonMap = {}) =>
  JSON.stringify({ id: 7, __params: { bridgeName: 'app.toast', ...params }, z: [1] });

const reply = (params: string) =>
  `;window.Native2JSBridge && Native2JSBridge._handleMessageFromApp({"id":7,"__params":${params},"z":[1]})`;

test.each<[string, BridgeMethod, JsonMap, string]>([
  ['an operation without data', () => undefined, { text: 'a' }, '{"code":1}'],
  ['an operation with data', async () => ({ is_login: 1 }), { currentURL: ownUrl }, '{"code":1,"data":{"is_login":1}}'],
  ['an operation that fails', () => Promise.reject(new Error('no')), {}, '{"code":0}'],
  ['an unknown operation', () => undefined, { bridgeName: 'app.fax' }, '{"code":-2}'],
  ['an unknown operation named “constructor”', () => undefined, { bridgeName: 'constructor' }, '{"code":-2}'],
])('the answer to %s has the call’s fields, and the result in __params', async (_what, method, params, expected) => {
  const engine = engineWith(method);
  engine.enterPage(ownUrl);
  await engine.receive(call(params));
  expect(scripts).toEqual([reply(expected)]);
});

test.each([
  ['a foreign page', foreignUrl, {}],
  ['a foreign page that gives one of our addresses as its own', foreignUrl, { currentURL: ownUrl }],
  ['one of our pages that gives a foreign address as its own', ownUrl, { currentURL: foreignUrl }],
  ['one of our pages that gives a number as its address', ownUrl, { currentURL: 7 }],
  ['our domain without encryption', ownUrl.replace('https', 'http'), {}],
  ['our domain on another port', ownUrl.replace('/m/', ':8443/m/'), {}],
  ['a foreign domain that begins like ours', ownUrl.replace('/m/', '.elsewhere.example/m/'), {}],
  ['an address that has our domain only as its user name', ownUrl.replace('/m/', '@elsewhere.example/m/'), {}],
  ['an unknown address', '', {}],
  ['a document without a domain', 'data:text/html,', {}],
])('a call from %s runs nothing and gets no answer', async (_who, url, params) => {
  const engine = engineWith();
  await engine.receive(call(params));
  engine.enterPage(url);
  await engine.receive(call(params));
  engine.enterPage(ownUrl);
  engine.leavePage();
  await engine.receive(call(params));
  expect([receivedParams, scripts]).toEqual([[], []]);
});

test('a call gets no answer if its page has been left meanwhile', async () => {
  const { reached, complete } = new Signal();
  const engine = engineWith(() => reached.then(() => undefined));
  engine.enterPage(ownUrl);
  const earlyCall = engine.receive(call());
  engine.enterPage(ownUrl);
  await earlyCall;
  expect(receivedParams).toEqual([]);
  const lateCall = engine.receive(call());
  await expect.poll(() => receivedParams.length).toBe(1);
  engine.enterPage(foreignUrl);
  complete();
  await lateCall;
  expect(scripts).toEqual([]);
});

test.each(['toast', '7', 'null', '{}', '{"__params":7}', '{"__params":{"text":"a"}}', '{"__params":{"bridgeName":7}}'])(
  'the malformed call “%s” gets no answer',
  async (message) => {
    const engine = engineWith();
    engine.enterPage(ownUrl);
    await engine.receive(message);
    expect(scripts).toEqual([]);
  },
);

test('addresses are logged without their query', async () => {
  const engine = engineWith();
  engine.enterPage(ownUrl);
  await engine.receive(
    call({ currentURL: `${ownUrl}?device_id=1`, text: `a ${foreignUrl}?token=2#b c`, again: '//a?b=3' }),
  );
  const log = JSON.stringify(host.argumentsOf('alog alog_info'));
  expect(log).toContain(`a ${foreignUrl} c`);
  expect(log).not.toMatch(/device_id|token|b=3/);
});

test.each([
  ['JSBridge', {}, ['JSBridge']],
  ['Native2JSBridge if JSBridge refuses it', { JSBridge: 'no function' }, ['JSBridge', 'Native2JSBridge']],
  ['Native2JSBridge if there is no JSBridge', { JSBridge: undefined }, ['Native2JSBridge']],
  [
    'PelorinJSBridge if JSBridge and Native2JSBridge refuse it',
    { JSBridge: '{"__err_code":"cb404"}', Native2JSBridge: { __err_code: 'ev404' } },
    ['JSBridge', 'Native2JSBridge', 'PelorinJSBridge'],
  ],
])('an event for the page goes to %s', (_which, answers, expected) => {
  engineWith().fireEvent('view.onClickBackEvent');
  const receivedEvents: [string, unknown][] = [];
  const receivers = Object.entries({ JSBridge: null, Native2JSBridge: null, PelorinJSBridge: null, ...answers })
    .filter(([, answer]) => answer !== undefined)
    .map(([name, answer]) => {
      const receive = (event: unknown) => {
        receivedEvents.push([name, JSON.parse(JSON.stringify(event))]);
        return answer;
      };
      return [name, { _handleMessageFromApp: receive, _handleMessageFromPelorin: receive }];
    });
  runInNewContext(scripts[0] ?? '', { window: Object.fromEntries(receivers) });
  const name = 'view.onClickBackEvent';
  const event = { __callback_id: name, __event_id: name, __msg_type: 'event', __params: { code: 1, data: {} } };
  expect(receivedEvents).toEqual(expected.map((receiver) => [receiver, event]));
});

// This test is the last, because from now on the client knows that it is a testers' build.
test('pages of a server that a tester has chosen may call the client, even over plain HTTP', async () => {
  host.answers = { 'project_mode isProjectMode': true, 'project_mode getServerHost': 'test.example:8080' };
  const engine = engineWith();
  for (const url of [
    'http://test.example:8080/m/page',
    ownUrl,
    'http://test.example/m/page',
    ownUrl.replace('https', 'http'),
  ]) {
    engine.enterPage(url);
    await engine.receive(call({ url }));
  }
  expect(receivedParams.map(({ url }) => url)).toEqual(['http://test.example:8080/m/page', ownUrl]);
});
