import { beforeEach, expect, test, vi } from 'vitest';
import { RecordingHost } from './host.testing';

let host: RecordingHost;
let log: typeof import('./app-log');

beforeEach(async () => {
  host = RecordingHost.install();
  vi.resetModules();
  vi.spyOn(console, 'log').mockImplementation(() => {});
  log = await import('./app-log');
});

test('the parameters of an event are sent as one JSON text, with every digit of an id', () => {
  log.AppLog.onEventV3('open');
  log.AppLogUtil.onEventV3('open');
  log.AppLogUtil.onEventV3('show', { voc_id: 9223372036854775807n, from: { page: 'learn', list: [1, null] } });
  expect(host.argumentsOf('applog onEventV3')).toEqual([
    { event: 'open', extJsonStr: null },
    { event: 'open', extJsonStr: '{}' },
    { event: 'show', extJsonStr: '{"voc_id":9223372036854775807,"from":{"page":"learn","list":[1,null]}}' },
  ]);
});

test.each([
  [
    'a trace event is printed, and also sent to the analytics',
    false,
    [{ event: 'dev_only_next_page_now', extJsonStr: '{"msg":"7"}' }],
  ],
  ['for testers, a trace event is only printed, and not sent to the analytics', true, []],
])('%s', async (_, projectMode, sent) => {
  host.answers['project_mode isProjectMode'] = projectMode;
  await log.AppLogUtil.onEventForDev('next page now', '7');
  expect(host.argumentsOf('applog onEventV3')).toEqual(sent);
  expect(console.log).toHaveBeenCalledWith('check next page now 7');
});
