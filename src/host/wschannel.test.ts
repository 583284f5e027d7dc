import { beforeEach, expect, test, vi } from 'vitest';
import { RecordingHost } from './host.testing';
import { payloadDataFromJson, Wschannel, type WsEvent } from './wschannel';

const channel = 'plugins.vantel.io/wschannel';
const host = RecordingHost.install();

beforeEach(() => {
  vi.spyOn(console, 'log').mockImplementation(() => {});
});

test('sendPayload() sends all keys of a frame, and every digit of an id', async () => {
  host.answers[`${channel} sendPayload`] = { result: { success: 1 } };
  const payload = payloadDataFromJson({ user_id: 9223372036854775807n, msg_ids: [42], ack_time: 5 });
  expect(await Wschannel.instance.sendPayload({ service: 2, method: 1, payload })).toBe(true);
  expect(new TextDecoder().decode(payload)).toBe('{"user_id":9223372036854775807,"msg_ids":[42],"ack_time":5}');
  expect(host.argumentsOf(`${channel} sendPayload`)).toEqual([
    {
      message_struct: {
        sequence_id: null,
        log_id: null,
        service: 2,
        method: 1,
        payload,
        payload_type: null,
        payload_encoding: null,
        headers: null,
      },
    },
  ]);
});

test.each([
  [true, 'true or an integer other than 0, even as text', [true, 1, 2n, '1', ' +7 ', '0x1F', '-1']],
  [
    false,
    'neither true nor an integer other than 0',
    [false, 0, 0n, '0', '0x0', 'yes', '', 1.5, null, undefined, [1], {}],
  ],
])('isConnected() is %s if the host answers %s', async (connected, _, answers) => {
  for (const answer of answers) {
    host.answers[`${channel} isConnected`] = { result: { isConnected: answer } };
    expect([answer, await Wschannel.instance.isConnected()]).toEqual([answer, connected]);
  }
});

test.each([null, 'true', {}, { result: true }, { isConnected: true }])(
  'isConnected() is false if the answer has no “result.isConnected”: %j',
  async (answer) => {
    host.answers[`${channel} isConnected`] = answer;
    expect(await Wschannel.instance.isConnected()).toBe(false);
  },
);

test('observers hear of an event in the order in which their keys were added', () => {
  const heard: [string, WsEvent][] = [];
  const observe = (name: string) => (event: WsEvent) => heard.push([name, event]);
  const { instance } = Wschannel;
  instance.addObserver('first', observe('replaced'));
  instance.addObserver('second', observe('second'));
  instance.addObserver('first', observe('first'));
  const send = (event: object) => host.emit(`${channel}.event`, event as never);

  send({
    event_name: 'connection_changed_event',
    value: { connection_status: 4, connection_url: 'ws', connection_error: 7 },
  });
  expect(heard).toEqual([
    [
      'first',
      {
        type: 'connectionChanged',
        name: 'connection_changed_event',
        value: { status: 'connected', url: 'ws', error: 7 },
      },
    ],
    ['second', heard[0]?.[1]],
  ]);

  instance.removeObserver('second');
  heard.length = 0;
  for (const connection_status of [-1, 6])
    send({ event_name: 'connection_changed_event', value: { connection_status } });
  send({ event_name: 'receive_message_event', value: { log_id: 9n } });
  send({ event_name: 'ping', value: {} });
  for (const dropped of [{}, { event_name: 'ping' }, { value: {} }]) send(dropped);
  expect(heard.map(([, event]) => [event.type, event.value])).toEqual([
    ['connectionChanged', expect.objectContaining({ status: 'unknown' })],
    ['connectionChanged', expect.objectContaining({ status: 'unknown' })],
    ['onMessage', { log_id: 9n }],
    ['unknown', null],
  ]);
});
