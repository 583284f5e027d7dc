import type { Answer, Request } from './internet';

/** The phone's time zone, by which the service counts days. Found out here, since it would cost the page some time. */
const zone = Intl.DateTimeFormat().resolvedOptions().timeZone;

addEventListener('message', async ({ data: { id, url, init } }: MessageEvent<Request>) => {
  const answer = (content: Answer, transfer: Transferable[] = []) => postMessage(content, { transfer });
  try {
    const response = await fetch(url, { ...init, headers: { ...init.headers, 'x-desk-zone': zone } });
    const { status, statusText } = response;
    const body = await response.arrayBuffer();
    answer({ id, body, init: { status, statusText, headers: [...response.headers] } }, [body]);
  } catch (error) {
    answer({ id, error: String(error) });
  }
});
