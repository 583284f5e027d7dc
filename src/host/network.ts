import { type HostMap, hostPort, isHostMap } from './port';

/** One part of a form: a text, or the file at a path. */
export interface Part {
  type: 'string' | 'file';
  key: string;
  fileName: string | null;
  data: string;
  mimeType: string | null;
}

/** The service has answered, but with nothing that can be used. */
export class UselessAnswer extends Error {}

type Headers = Record<string, string>;

/** The host's HTTP client. It gives the body of an answer with status 200, and fails otherwise. */
export const NetworkClient = {
  send(method: 'GET' | 'POST', url: string, headers: Headers, body: Uint8Array): Promise<Uint8Array> {
    return sendRequest('send', { method, url, headers, ...(body.length && { body }) });
  },

  /** The host sets the content type itself, since it chooses the boundary of the parts. */
  postMultiPart(url: string, headers: Headers, parts: Part[]): Promise<Uint8Array> {
    const partsOfType = (type: Part['type']) => parts.filter((part) => part.type === type).map((part) => ({ ...part }));
    return sendRequest('postMultiPart', {
      url,
      queryMap: null,
      headers: { ...headers, 'Content-Type': null },
      stringParts: partsOfType('string'),
      binaryParts: [],
      fileParts: partsOfType('file'),
      timeout: null,
    });
  },
};

async function sendRequest(method: string, args: HostMap): Promise<Uint8Array> {
  const answer = await hostPort().invoke('wj_network', method, args);
  if (!isHostMap(answer) || typeof answer.status_code !== 'number') throw new TypeError('The host gives no status');
  const status = answer.status_code;
  // A number below 100 tells that the host got no answer.
  if (status < 100) throw new Error('StatusCode:600');
  if (status !== 200) throw new UselessAnswer(`StatusCode:${status}`);
  return (answer.body ?? new Uint8Array()) as Uint8Array;
}
