import { expect, test } from 'vitest';
import type { HostMap, HostValue } from '~/host/port';
import { startFreshDesk } from '../start';

test('the push channel carries messages both ways until disconnected, and reports each change of status', async () => {
  const desk = await startFreshDesk();
  const call = (method: string, args?: HostMap) => desk.phone.invoke('plugins.vantel.io/wschannel', method, args);
  const statuses: HostValue[] = [];
  const messages: string[] = [];
  desk.phone.listen('plugins.vantel.io/wschannel.event', (event) => {
    const { event_name: name, value } = event as { event_name: string; value: HostMap };
    if (name === 'connection_changed_event') statuses.push(value.connection_status);
    else messages.push(new TextDecoder().decode(value.payload as Uint8Array));
  });

  const urls = ['wss://push.kivo.example/ws/v2'];
  await call('configure', { configuration_struct: { urls, device_id: BigInt(desk.phone.identity.deviceId) } });
  await call('connect');
  await expect.poll(() => statuses).toEqual([1, 4]);
  await desk.push({ message_type: 3, message_id: 2n ** 62n, Payload: '{"content":"你好"}' });
  await expect.poll(() => messages).toEqual([expect.stringContaining(`"message_id":${2n ** 62n}`)]);
  const payload = new TextEncoder().encode('{"msg_ids":[1],"ack_time":2}');
  const frame = { message_struct: { service: 2, method: 1, payload } };
  expect(await call('sendPayload', frame)).toEqual({ result: { success: true } });

  await call('connect');
  await expect.poll(() => statuses).toEqual([1, 4, 1, 4]);
  await call('disconnect');
  await expect.poll(() => statuses).toEqual([1, 4, 1, 4, 5, 3]);
  expect(await call('sendPayload', frame)).toEqual({ result: { success: false } });
});
