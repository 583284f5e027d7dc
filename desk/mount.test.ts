import { once } from 'node:events';
import { createServer } from 'node:http';
import { type AddressInfo, connect, type Socket } from 'node:net';
import type { Connect, PreviewServer, ViteDevServer } from 'vite';
import { expect, onTestFinished, test, vi } from 'vitest';
import { WebSocket } from 'ws';
import { Signal } from '~/toolkit/signal';
import { mountService } from './mount';
import { createService, type Service } from './service/service';

test.each<[string, string, (socket: Socket) => void]>([
  ['is reset during its upgrade', '/', (socket) => socket.resetAndDestroy()],
  ['sends something other than a frame', '/ws/v2?device_id=1', (socket) => socket.end('no frame')],
])('the server goes on answering after a WebSocket %s', async (_, path, spoil) => {
  const httpServer = createServer((_request, reply) => reply.end('here'));
  onTestFinished(() => void httpServer.close());
  const service = createService();
  mountService({ httpServer, middlewares: { use() {} }, ws: {} } as unknown as ViteDevServer, async () => service);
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

test.each([
  ['that is meant for a development server', '/'],
  ['to a service whose code has a fault', '/ws/v2?device_id=1'],
])('the preview server closes a WebSocket %s', async (_, path) => {
  vi.spyOn(console, 'error').mockImplementation(() => {});
  const httpServer = createServer();
  onTestFinished(() => void httpServer.close());
  mountService({ httpServer, middlewares: { use() {} } } as unknown as PreviewServer, () =>
    Promise.reject(new Error('a slip of the pen')),
  );
  await once(httpServer.listen(0), 'listening');
  const socket = new WebSocket(`ws://localhost:${(httpServer.address() as AddressInfo).port}${path}`);
  socket.on('error', () => {});
  await new Promise((resolve) => socket.on('close', resolve));
});

test('an answer for a page that has closed meanwhile is dropped without an error', async () => {
  const next = vi.fn();
  const dropped = new Signal();
  const httpServer = createServer();
  onTestFinished(() => void httpServer.close());
  const use = (handle: Connect.NextHandleFunction) => {
    httpServer.on('request', (message, reply) => handle(message, reply, next));
  };
  const asked = once(httpServer, 'request');
  const fetch = async () => {
    const [, reply] = await asked;
    socket.destroy();
    await once(reply, 'close');
    return new Response(new ReadableStream({ cancel: dropped.complete }));
  };
  mountService({ middlewares: { use } } as unknown as PreviewServer, async () => ({ fetch }) as unknown as Service);
  await once(httpServer.listen(0), 'listening');

  const socket = connect((httpServer.address() as AddressInfo).port);
  socket.write('GET /clip HTTP/1.1\r\nHost: localhost\r\n\r\n');
  await dropped.reached;
  expect(next).not.toHaveBeenCalled();
});
