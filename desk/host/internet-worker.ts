import type { Answer, Request } from './internet';

addEventListener('message', async ({ data: { id, url, init } }: MessageEvent<Request>) => {
  const answer = (content: Answer, transfer: Transferable[] = []) => postMessage(content, { transfer });
  try {
    const response = await fetch(url, init);
    const { status, statusText } = response;
    const body = await response.arrayBuffer();
    answer({ id, body, init: { status, statusText, headers: [...response.headers] } }, [body]);
  } catch (error) {
    answer({ id, error: String(error) });
  }
});
