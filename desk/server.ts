import { createServer, type Plugin, type PreviewServer, preview, type ViteDevServer } from 'vite';
import { followService } from './follow-service';
import { isForServiceHost, mountService, servicePlugin } from './mount';
import { stylesInPlace } from './styles-in-place';

/** Only this machine reaches the desk, unless `--host` lets in others, such as the one around a container. */
const listenOptions = { host: process.argv.includes('--host') || '127.0.0.1', port: Number(process.env.PORT || 4000) };
const pages: Record<string, string> = { '/': 'index', '/client': 'client', '/kit': 'kit' };

/** Serves the pages under their short addresses. */
function servePages(server: ViteDevServer | PreviewServer): void {
  server.middlewares.use((request, _response, next) => {
    const [path = '', query] = (request.url ?? '').split('?');
    if (path in pages && !isForServiceHost(request))
      request.url = `/desk/${pages[path]}.html${query ? `?${query}` : ''}`;
    next();
  });
}

async function start(): Promise<ViteDevServer | PreviewServer> {
  if (process.argv.includes('--dev')) {
    const plugins: Plugin[] = [
      { name: 'pages', configureServer: servePages },
      servicePlugin(),
      stylesInPlace,
      followService,
    ];
    const server = await createServer({ server: listenOptions, plugins });
    return server.listen();
  }
  // Imported only here: a development server loads the service by itself, and with a second copy, its errors would name
  // wrong lines.
  const { createService } = await import('./service/service');
  const service = createService();
  const configurePreviewServer = (server: PreviewServer) => {
    servePages(server);
    mountService(server, async () => service);
  };
  const build = { outDir: process.env.DESK_FOLDER };
  return preview({ preview: listenOptions, build, plugins: [{ name: 'desk', configurePreviewServer }] });
}

const server = await start();
const address = server.httpServer?.address();
console.log(`Kivo is at http://localhost:${typeof address === 'object' ? address?.port : address}/`);
