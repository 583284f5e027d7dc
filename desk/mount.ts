import { readFileSync } from 'node:fs';
import type { IncomingMessage, ServerResponse } from 'node:http';
import { pipeline, Readable } from 'node:stream';
import { arrayBuffer } from 'node:stream/consumers';
import type { ReadableStream } from 'node:stream/web';
import type { Connect, Plugin, PreviewServer, ViteDevServer } from 'vite';
import { WebSocketServer } from 'ws';
import { trueAddress } from './host/web/frame-address.ts';
import type { Service } from './service/service';

const pageScript = readFileSync(new URL('./host/web/page-script.js', import.meta.url), 'utf8');

/**
 * The paths that a development server answers by itself. It doesn't even load the service for them, so that a fault in
 * the service's code doesn't stop the pages.
 */
const sourcePaths = /^\/(@|node_modules\/|src\/|assets\/|__vitest|desk\/(?!push|scenario|record|books))/;

/**
 * Whether a request is for a host under `.example`, for which this server stands in. Then `/` isn't the desk's page, or
 * the desk would open inside its own phone.
 */
export function isForServiceHost({ headers }: IncomingMessage): boolean {
  const address = `http://${headers.host}`;
  return address !== trueAddress(address);
}

/** Listens for a connection's error, which would otherwise end the server. The connection closes by itself. */
const ignoreError = () => {};

/** Puts the service into a server, beside the server's own pages. */
export function mountService(server: ViteDevServer | PreviewServer, loadService: () => Promise<Service>): void {
  server.middlewares.use((message, reply, next) => {
    if (sourcePaths.test(message.url ?? '')) next();
    // An error is ignored if the page has closed meanwhile.
    else answer(loadService, message, reply, next).catch((error) => reply.destroyed || next(error));
  });
  const socketServer = new WebSocketServer({ noServer: true });
  server.httpServer?.on('upgrade', (message: IncomingMessage, stream, head) => {
    stream.on('error', ignoreError);
    if (!message.url?.startsWith('/ws/v2')) {
      // A tab that is left over from a development server asks for Vite's own socket. Refuse it: while it waits for an
      // answer, the browser opens no socket for the phone.
      if (!('ws' in server)) stream.destroy();
      return;
    }
    socketServer.handleUpgrade(message, stream, head, async (socket) => {
      socket.on('error', ignoreError);
      try {
        (await loadService()).upgrade(socket, requestOf(message));
      } catch (error) {
        // The phone will connect again. By then, the fault in the service's code may be repaired.
        console.error((error as Error).stack);
        socket.close();
      }
    });
  });
}

/** The service in a development server. After a change of its code, it is made anew, and forgets its learners. */
export function servicePlugin(): Plugin {
  return {
    name: 'service',
    configureServer: (server) => {
      let loaded: { module: object; service: Service } | undefined;
      mountService(server, async () => {
        const module = await server.ssrLoadModule('/desk/service/service.ts');
        if (loaded?.module !== module) loaded = { module, service: module.createService() };
        return loaded.service;
      });
    },
  };
}

async function answer(
  loadService: () => Promise<Service>,
  message: IncomingMessage,
  reply: ServerResponse,
  next: Connect.NextFunction,
): Promise<void> {
  const service = await loadService();
  const hasBody = message.method !== 'GET' && message.method !== 'HEAD';
  const response = await service.fetch(requestOf(message, hasBody ? await arrayBuffer(message) : undefined));
  // The page that asked has closed meanwhile.
  if (reply.destroyed) return response.body?.cancel();
  if (response.status === 404 && !isForServiceHost(message)) return next();
  const isPage = response.headers.get('content-type')?.startsWith('text/html');
  // A failed request of a frame gets a page with the script, too: the script tells the phone the status.
  if ((isPage || response.status >= 400) && message.headers['sec-fetch-dest'] === 'iframe') {
    reply.writeHead(response.status, { 'content-type': 'text/html; charset=utf-8' });
    reply.end(withScript(isPage ? await response.text() : '<head>', response.status));
    return;
  }
  reply.writeHead(response.status, Object.fromEntries(response.headers));
  // A player may stop loading a clip before its end. `pipeline` then closes the clip's file, too.
  if (response.body) pipeline(Readable.fromWeb(response.body as ReadableStream), reply, () => {});
  else reply.end();
}

function requestOf(message: IncomingMessage, body?: ArrayBuffer): Request {
  return new Request(`http://${message.headers.host}${message.url}`, {
    method: message.method,
    headers: message.headers as Record<string, string>,
    body,
  });
}

/** Gives a page in a frame what a phone's web view would give it. */
function withScript(page: string, status: number): string {
  return page.replace(/<head>/i, (head) => `${head}<script data-status="${status}">${pageScript}</script>`);
}
