import { afterEach, beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { User, UserLoginType } from '~/data/user';
import { deployment } from '~/host/deployment';
import { RecordingHost } from '~/host/host.testing';
import type { HostMap } from '~/host/port';
import { clock, delay } from '~/toolkit/clock';
import { MessageManager, MessageType } from './message-manager';
import { WsChannelManager } from './ws-channel-manager';

const channel = 'plugins.vantel.io/wschannel';
const learner = 9007199254740993n;
const host = RecordingHost.install();
const signIn = () => User.instance.update({ isLoggedIn: true, loginType: UserLoginType.phone, userId: learner });
const signOut = () => User.instance.update({ isLoggedIn: false });
const channelCalls = () => host.calls.map(([call]) => call).filter((call) => call.startsWith(channel));

beforeAll(() => {
  host.answers['preferences getAll'] = {};
  host.openDatabase = () => Promise.reject(new Error('This host keeps no databases'));
  vi.spyOn(console, 'log').mockImplementation(() => {});
  WsChannelManager.instance.init();
});

beforeEach(async () => {
  await signOut();
  await delay(0);
  host.calls.length = 0;
  host.answers = {};
});

afterEach(() => clock.set(null));

test('the push channel connects when a learner signs in, and disconnects when they sign out', async () => {
  host.answers['common getAppInfo'] = { device_id: '9223372036854775807', update_version_code: '2031', sid: 's-1' };
  await signIn();
  await delay(0);
  expect(channelCalls()).toEqual([`${channel} configure`, `${channel} connect`]);
  expect(host.argumentsOf(`${channel} configure`)).toEqual([
    {
      configuration_struct: {
        app_id: 1638,
        fpid: 77,
        device_id: 9223372036854775807n,
        install_id: 0,
        access_key: deployment.pushAccessKey,
        session_id: 's-1',
        urls: [`wss://${deployment.pushHost}/ws/v2`],
        custom_params: null,
        app_version: 2031,
        platform: null,
        network: null,
        channel_id: null,
      },
    },
  ]);

  host.answers[`${channel} isConnected`] = { result: { isConnected: true } };
  await signOut();
  await delay(0);
  expect(channelCalls().slice(2)).toEqual([`${channel} isConnected`, `${channel} disconnect`]);
});

test('the channel is configured with a default or null for missing app data', async () => {
  const sentAppFields = async (appInfo: HostMap) => {
    host.answers['common getAppInfo'] = appInfo;
    await signIn();
    await delay(0);
    const configuration = host.argumentsOf(`${channel} configure`).at(-1) as HostMap;
    await signOut();
    const { device_id, install_id, app_version, session_id } = configuration.configuration_struct as HostMap;
    return [device_id, install_id, app_version, session_id];
  };
  expect(await sentAppFields({})).toEqual([null, null, null, null]);
  expect(await sentAppFields({ channel: 'store' })).toEqual([0, 0, 1000, null]);
  host.platform = 'ios';
  expect(await sentAppFields({ channel: 'store' })).toEqual([0, 0, 100, null]);
  host.platform = 'android';
});

test('a learner who signs out while the push channel is being prepared isn’t connected to it', async () => {
  host.answers['common getAppInfo'] = () => signOut().then(() => ({}));
  await signIn();
  await delay(0);
  expect(channelCalls()).toEqual([`${channel} isConnected`]);
});

async function receive(message: string | Uint8Array): Promise<void> {
  const payload = typeof message === 'string' ? new TextEncoder().encode(message) : message;
  host.emit(`${channel}.event`, { event_name: 'receive_message_event', value: { payload } });
  await delay(0);
}

const message = (change: string) =>
  `{"message_id":9007199254740995,"message_type":${MessageType.TeamPopup},"Payload":"{\\"content\\":\\"早\\"}","expire_time":9000000000000,"send_time":1${change}}`;
const acknowledgements = () =>
  host.argumentsOf(`${channel} sendPayload`).map((args) => {
    const { payload, ...frame } = (args as HostMap).message_struct as HostMap;
    return { ...frame, payload: new TextDecoder().decode(payload as Uint8Array) };
  });

test('a message with user_id 0 is acknowledged with that id, and taken in', async () => {
  clock.set(1_700_000_000_000);
  await receive(message(',"user_id":0'));
  expect(acknowledgements()).toEqual([]);

  await signIn();
  await receive(message(',"user_id":0'));
  expect(acknowledgements()).toEqual([
    {
      sequence_id: null,
      log_id: null,
      service: 2,
      method: 1,
      payload_type: 'json',
      payload_encoding: 'UTF-8',
      headers: null,
      payload: expect.stringMatching(/^\{"user_id":0,"msg_ids":\[9007199254740995\],"ack_time":17000000000\d\d\}$/),
    },
  ]);
  expect(MessageManager.instance.getGroupData()).toBe('早');
});

test('a message for another learner is acknowledged and not shown', async () => {
  await signIn();
  await receive(message(`,"user_id":${learner + 1n}`));
  expect(acknowledgements()).toHaveLength(1);
  expect(MessageManager.instance.getGroupData()).toBeNull();
});

test('a message with user_id 0 isn’t shown if the channel is still open for the previous learner', async () => {
  await signIn();
  await delay(0);
  host.answers['common getAppInfo'] = () => delay(10).then(() => ({}));
  void User.instance.update({ isLoggedIn: true, userId: learner + 1n });
  await receive(message(',"user_id":0'));
  expect(MessageManager.instance.getGroupData()).toBeNull();
});

test('a message without an expiry time is taken in, even before the host has answered connect()', async () => {
  await signIn();
  await delay(0);
  host.answers[`${channel} connect`] = () => new Promise<never>(() => {});
  await User.instance.update({ isLoggedIn: true, userId: learner + 1n });
  await delay(0);
  await receive(
    `{"user_id":0,"message_id":7,"message_type":${MessageType.TeamPopup},"Payload":"{\\"content\\":\\"早\\"}"}`,
  );
  expect(MessageManager.instance.getGroupData()).toBe('早');
});

test.each([
  ['text that is no JSON', 'hello'],
  ['a list', '[1]'],
  ['a user_id that is no number', '{"user_id":"a"}'],
  ['bytes that are no text', new Uint8Array([0xff])],
])('a frame with %s is ignored, and the next message is taken in', async (_, frame) => {
  await signIn();
  await receive(frame);
  expect(acknowledgements()).toEqual([]);
  await receive(message(',"user_id":0'));
  expect(MessageManager.instance.getGroupData()).toBe('早');
});
