import { once } from 'node:events';
import { createServer } from 'node:http';
import { type AddressInfo, connect, type Socket } from 'node:net';
import type { PreviewServer } from 'vite';
import { expect, onTestFinished, test } from 'vitest';
import { mountService } from './mount';
import { createService } from './service/service';

test.each<[string, string, (socket: Socket) => void]>([
  ['that is reset during its upgrade', '/', (socket) => socket.resetAndDestroy()],
  ['that sends what is no frame', '/ws/v2?device_id=1', (socket) => socket.end('no frame')],
])('a connection %s closes alone', async (_, path, spoil) => {
  const httpServer = createServer((_request, reply) => reply.end('here'));
  onTestFinished(() => void httpServer.close());
  const service = createService();
  mountService({ httpServer, middlewares: { use() {} } } as unknown as PreviewServer, async () => service);
  await once(httpServer.listen(0), 'listening');
  const { port } = httpServer.address() as AddressInfo;

  const socket = connect(port);
  const upgrade = once(httpServer, 'upgrade');
  const headers = ['Connection: Upgrade', 'Upgrade: websocket', 'Sec-WebSocket-Version: 13'];
  const key = `Sec-WebSocket-Key: ${btoa('sixteen letters.')}`;
  socket.write([`GET ${path} HTTP/1.1`, 'Host: localhost', ...headers, key, '\r\n'].join('\r\n'));
  const [, stream] = await upgrade;
  spoil(socket);
  await new Promise((resolve) => stream.on('close', resolve));
  expect(await (await fetch(`http://localhost:${port}/`)).text()).toBe('here');
});
