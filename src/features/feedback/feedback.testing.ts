import { create, type MessageInitShape, toBinary } from '@bufbuild/protobuf';
import { RespOfUploadImageSchema } from '~/data/messages';
import type { HostMap, HostValue } from '~/host/port';
import type { TestClient } from '~/kit/client.testing';
import { stringifyJson } from '~/toolkit/json';

interface Entry {
  id: bigint;
  type?: number;
  content?: string;
  image_url?: string | null;
  pub_date?: string;
}

/** Stands in for the service that takes feedback and answers it, behind a test client. */
export class TestFeedbackService {
  /** What was handed in: the parts of each report, by their keys. */
  readonly reports: Record<string, string>[] = [];
  /** The newest first. */
  entries: Entry[] = [];
  greeting: string | null = '你好';
  upload: MessageInitShape<typeof RespOfUploadImageSchema> | null = { url: 'https://pictures.example/1' };
  reportAnswer: string | null = '{"message":"success"}';
  /** The answer to a request for the conversation; undefined for the usual one, null for a failure. */
  listAnswer: string | null | undefined;
  /** All answers wait for this. */
  answersAfter: Promise<void> = Promise.resolve();

  constructor(client: TestClient) {
    client.host.answers['common getFeedbackParams'] = { device_id: '7', iid: null };
    client.host.answers['wj_network postMultiPart'] = (request) => this._respond(request as HostMap);
  }

  private async _respond({ url, stringParts }: HostMap): Promise<HostValue> {
    await this.answersAfter;
    const { pathname } = new URL(String(url));
    const body = pathname.endsWith('uploadImage')
      ? this._takeImage()
      : this._answer(pathname, stringParts as HostMap[]);
    return body === null ? { status_code: 500 } : { status_code: 200, body };
  }

  private _takeImage(): Uint8Array | null {
    return this.upload && toBinary(RespOfUploadImageSchema, create(RespOfUploadImageSchema, this.upload));
  }

  private _answer(path: string, parts: HostMap[]): Uint8Array | null {
    const fields = Object.fromEntries(parts.map(({ key, data }) => [key, data])) as Record<string, string>;
    const answer = path === '/feedback/1/post_message/' ? this._takeReport(fields) : this._list(Number(fields.count));
    return answer === null ? null : new TextEncoder().encode(answer);
  }

  private _takeReport(fields: Record<string, string>): string | null {
    this.reports.push(fields);
    const isTaken = this.reportAnswer?.includes('success');
    // The request is a form, in which lines end with \r\n.
    const content = fields.content?.replaceAll('\n', '\r\n') ?? '';
    const id = (this.entries[0]?.id ?? 0n) + 1n;
    if (isTaken) this.entries.unshift({ id, type: 0, content, image_url: fields.image_uri ?? null });
    return this.reportAnswer;
  }

  private _list(count: number): string | null {
    if (this.listAnswer !== undefined) return this.listAnswer;
    const default_item = this.greeting === null ? null : { content: this.greeting };
    return stringifyJson({ data: this.entries.slice(0, count), default_item });
  }
}
