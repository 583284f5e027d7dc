import { beforeEach, expect, test } from 'vitest';
import { deployment } from '~/host/deployment';
import { RecordingHost } from '~/host/host.testing';
import { WebUtil } from './web-util';

let host: RecordingHost;

beforeEach(() => {
  host = RecordingHost.install();
});

test.each([
  ['an address gets parameters as its query', 'https://a.b/c', { x: 'a b', y: null }, 'https://a.b/c?x=a+b&y=null'],
  [
    'added parameters follow those in the address, and only their values are encoded',
    'https://a.b/c?z=1',
    { 键: "~*!'()" },
    'https://a.b/c?z=1&键=~%2A%21%27%28%29',
  ],
  [
    'an address that ends with a question mark gets no second one',
    'https://a.b/c?',
    { x: 9223372036854775807n },
    'https://a.b/c?x=9223372036854775807',
  ],
  ['an address to which no parameters are added stays as it is', 'https://a.b/c', {}, 'https://a.b/c'],
  ['an empty address stays empty when parameters are added', '', { x: 1 }, ''],
])('%s', (_, url, params, expected) => {
  expect(WebUtil.appendQueryParams(url, params)).toBe(expected);
});

test('web pages come from the production server, over HTTPS, unless a tester has chosen another server', async () => {
  const address = await WebUtil.buildFullUrl('/m/vocabulary/exam/', { from: 'a b' }, { id: '1' });
  expect(address).toBe(`https://${deployment.webHost}/m/vocabulary/exam?id=1&gd_ext_json=%7B%22from%22%3A%22a+b%22%7D`);
  expect(await WebUtil.isOwnPage(address)).toBe(true);
  expect(await WebUtil.isOwnPage(`https://${deployment.serviceHost}/c/learn_rule_v2`)).toBe(true);
  expect(await WebUtil.isOwnPage(address.replace('https', 'http'))).toBe(false);
  expect(await WebUtil.isOwnPage(`https://${deployment.webHost}.evil.example/`)).toBe(false);

  host.answers = { 'project_mode isProjectMode': true, 'project_mode getServerHost': 'test.example' };
  expect(await WebUtil.buildFullUrl('/m/service')).toBe('http://test.example/m/service');
});
