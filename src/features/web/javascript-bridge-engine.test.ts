import { runInNewContext } from 'node:vm';
import { beforeEach, expect, test } from 'vitest';
import { deployment } from '~/host/deployment';
import { RecordingHost } from '~/host/host.testing';
import type { JsonMap } from '~/toolkit/json';
import { Signal } from '~/toolkit/signal';
import { type BridgeMethod, JavascriptBridgeEngine } from './javascript-bridge-engine';

const own = `https://${deployment.webHost}/m/page`;
const foreign = 'https://elsewhere.example/m/page';
let host: RecordingHost;
let ran: JsonMap[];
let scripts: string[];

beforeEach(() => {
  host = RecordingHost.install();
  ran = [];
  scripts = [];
});

function engineWith(method: BridgeMethod = () => undefined): JavascriptBridgeEngine {
  const note: BridgeMethod = (params) => {
    ran.push(params);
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
  ['an operation with data', async () => ({ is_login: 1 }), { currentURL: own }, '{"code":1,"data":{"is_login":1}}'],
  ['an operation that fails', () => Promise.reject(new Error('no')), {}, '{"code":0}'],
  ['an unknown operation', () => undefined, { bridgeName: 'app.fax' }, '{"code":-2}'],
  ['an operation named like a property of all objects', () => undefined, { bridgeName: 'constructor' }, '{"code":-2}'],
])('the answer to %s repeats the other fields of the call', async (_what, method, params, expected) => {
  const engine = engineWith(method);
  engine.enterPage(own);
  await engine.receive(call(params));
  expect(scripts).toEqual([reply(expected)]);
});

test.each([
  ['a foreign page', foreign, {}],
  ['a foreign page that claims to be ours', foreign, { currentURL: own }],
  ['a page that claims to be elsewhere', own, { currentURL: foreign }],
  ['a page whose claim is no text', own, { currentURL: 7 }],
  ['our host without encryption', own.replace('https', 'http'), {}],
  ['our host on another port', own.replace('/m/', ':8443/m/'), {}],
  ['a host that begins like ours', own.replace('/m/', '.elsewhere.example/m/'), {}],
  ['another host, with ours as the user name,', own.replace('/m/', '@elsewhere.example/m/'), {}],
  ['an unknown address', '', {}],
  ['a document without a host', 'data:text/html,', {}],
])('a call from %s runs nothing and gets no answer', async (_who, url, params) => {
  const engine = engineWith();
  await engine.receive(call(params));
  engine.enterPage(url);
  await engine.receive(call(params));
  engine.enterPage(own);
  engine.leavePage();
  await engine.receive(call(params));
  expect([ran, scripts]).toEqual([[], []]);
});

test('a call isn’t run if its page is left during the address check, nor answered if it is left later', async () => {
  const { reached, complete } = new Signal();
  const engine = engineWith(() => reached.then(() => undefined));
  engine.enterPage(own);
  const early = engine.receive(call());
  engine.enterPage(own);
  await early;
  expect(ran).toEqual([]);
  const late = engine.receive(call());
  await expect.poll(() => ran.length).toBe(1);
  engine.enterPage(foreign);
  complete();
  await late;
  expect(scripts).toEqual([]);
});

test.each(['toast', '7', 'null', '{}', '{"__params":7}', '{"__params":{"text":"a"}}', '{"__params":{"bridgeName":7}}'])(
  'the malformed call %s gets no answer',
  async (message) => {
    const engine = engineWith();
    engine.enterPage(own);
    await engine.receive(message);
    expect(scripts).toEqual([]);
  },
);

test('addresses are logged without their query', async () => {
  const engine = engineWith();
  engine.enterPage(own);
  await engine.receive(call({ currentURL: `${own}?device_id=1`, text: `a ${foreign}?token=2#b c`, again: '//a?b=3' }));
  const log = JSON.stringify(host.argumentsOf('alog alog_info'));
  expect(log).toContain(`a ${foreign} c`);
  expect(log).not.toMatch(/device_id|token|b=3/);
});

test.each([
  ['JSBridge', {}, ['JSBridge']],
  ['Native2JSBridge if JSBridge refuses it', { JSBridge: 'no function' }, ['JSBridge', 'Native2JSBridge']],
  ['Native2JSBridge if there is no JSBridge', { JSBridge: undefined }, ['Native2JSBridge']],
  [
    'PelorinJSBridge if both others refuse it',
    { JSBridge: '{"__err_code":"cb404"}', Native2JSBridge: { __err_code: 'ev404' } },
    ['JSBridge', 'Native2JSBridge', 'PelorinJSBridge'],
  ],
])('an event for the page goes to %s', (_which, answers, expected) => {
  engineWith().fireEvent('view.onClickBackEvent');
  const heard: [string, unknown][] = [];
  const receivers = Object.entries({ JSBridge: null, Native2JSBridge: null, PelorinJSBridge: null, ...answers })
    .filter(([, answer]) => answer !== undefined)
    .map(([name, answer]) => {
      const receive = (event: unknown) => {
        heard.push([name, JSON.parse(JSON.stringify(event))]);
        return answer;
      };
      return [name, { _handleMessageFromApp: receive, _handleMessageFromPelorin: receive }];
    });
  runInNewContext(scripts[0] ?? '', { window: Object.fromEntries(receivers) });
  const name = 'view.onClickBackEvent';
  const event = { __callback_id: name, __event_id: name, __msg_type: 'event', __params: { code: 1, data: {} } };
  expect(heard).toEqual(expected.map((receiver) => [receiver, event]));
});

// This test is the last, because from now on the client knows that it is a testers' build.
test('pages of a host that a tester has chosen may call the client, too, even over plain HTTP', async () => {
  host.answers = { 'project_mode isProjectMode': true, 'project_mode getServerHost': 'test.example:8080' };
  const engine = engineWith();
  for (const url of [
    'http://test.example:8080/m/page',
    own,
    'http://test.example/m/page',
    own.replace('https', 'http'),
  ]) {
    engine.enterPage(url);
    await engine.receive(call({ url }));
  }
  expect(ran.map(({ url }) => url)).toEqual(['http://test.example:8080/m/page', own]);
});
