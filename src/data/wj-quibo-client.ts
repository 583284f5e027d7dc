import {
  create,
  type DescMessage,
  type Message,
  type MessageInitShape,
  type MessageShape,
  toBinary,
} from '@bufbuild/protobuf';
import { Alog } from '~/host/alog';
import { NetworkClient, type Part, UselessAnswer } from '~/host/network';
import { ProjectModePlugin } from '~/host/project-mode';
import { debugPPEEnabled } from './debug-settings';
import { decodeMessage } from './decode-message';
import type { Operation } from './operations';
import { BadAnswer, type Reply, readReply } from './reply';

type Query = Record<string, string>;

export interface WJQuiboClientOptions {
  host: string;
  isHttps: boolean;
  userAgent: string;
  commonParams: Query;
  /** Called with every message that `invoke` gets from the service. */
  responseCallback(url: string, response: Message): void;
}

/**
 * Sends requests to the service. A request without a usable answer gives null or a `BadAnswer`, and a line in the
 * diagnostic log.
 */
export class WJQuiboClient {
  constructor(private readonly _options: WJQuiboClientOptions) {}

  get host(): string {
    return this._options.host;
  }

  invoke<Request extends DescMessage, Response extends DescMessage>(
    { method, path, load, isLenient }: Operation<Request, Response>,
    content: MessageInitShape<Request>,
  ): Promise<Reply<MessageShape<Response>>> {
    return attempt(async () => {
      const { userAgent, commonParams, responseCallback } = this._options;
      const { request, response } = await load();
      const message = create(request, content);
      const [query, body] = method === 'GET' ? [queryOf(request, message), noBody] : [{}, toBinary(request, message)];
      const url = this.getUri(path, { ...query, ...commonParams });
      const headers = { 'User-Agent': userAgent, 'Content-Type': 'application/x-protobuf', ...(await getPPEHeaders()) };
      const answer = readMessage(response, await NetworkClient.send(method, url, headers, body));
      responseCallback(url, answer);
      return readReply(answer, isLenient);
    });
  }

  async invokeMultiPart<T>(path: string, parts: Part[], decode: (body: Uint8Array) => T): Promise<T | null> {
    const answer = await attempt(async () => {
      const { userAgent, commonParams } = this._options;
      const url = this.getUri(path, commonParams);
      return decode(await NetworkClient.postMultiPart(url, { 'User-Agent': userAgent }, parts));
    });
    return answer instanceof BadAnswer ? null : answer;
  }

  getUri(path: string, query?: Query): string {
    const { host, isHttps } = this._options;
    const uri = `${isHttps ? 'https' : 'http'}://${host}/${path.replace(/^\//, '')}`;
    return query ? `${uri}?${encodeQuery(query)}` : uri;
  }
}

const noBody = new Uint8Array();

async function attempt<T>(request: () => Promise<T>): Promise<T | BadAnswer | null> {
  try {
    return await request();
  } catch (error) {
    Alog.error('QuiboClient', error instanceof Error ? error.message : `${error}`);
    return error instanceof UselessAnswer ? new BadAnswer() : null;
  }
}

function readMessage<Schema extends DescMessage>(schema: Schema, bytes: Uint8Array): MessageShape<Schema> {
  try {
    return decodeMessage(schema, bytes);
  } catch (error) {
    throw new UselessAnswer(`${error}`);
  }
}

/** The query of a GET request. It has every field of the message, also those that aren't set. */
function queryOf(schema: DescMessage, message: Message): Query {
  const values = message as unknown as Record<string, unknown>;
  return Object.fromEntries(
    schema.fields.map(({ name, localName }) => [
      name.replace(/[A-Z]/g, (letter) => `_${letter.toLowerCase()}`),
      String(values[localName]),
    ]),
  );
}

function encodeQuery(query: Query): string {
  return Object.entries(query)
    .map(([key, value]) => (value ? `${encode(key)}=${encode(value)}` : encode(key)))
    .join('&');
}

/**
 * Encodes a text for a query, with a plus sign for each space. A text that was cut may end with half a character, which
 * can't be encoded and is replaced.
 */
function encode(text: string): string {
  return encodeURIComponent(text.replace(/\p{Surrogate}/gu, '\ufffd')).replaceAll('%20', '+');
}

/** The headers that lead a tester's requests to the test environment (PPE), unless the tester has switched that off. */
async function getPPEHeaders(): Promise<Record<string, string>> {
  const isEnabled = (await ProjectModePlugin.isProjectMode()) && (await debugPPEEnabled.read());
  return isEnabled ? { 'x-use-ppe': '1', 'x-wj-env': 'ppe_qel' } : {};
}
