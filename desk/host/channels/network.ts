import type { HostMap, HostValue } from '~/host/port';
import { fetchInWorker, request } from '../internet';
import type { Phone } from '../phone';
import { readText } from '../values';

type Part = { key: string; fileName: string | null; data: string | Uint8Array; mimeType: string | null };

/** "wj_network": the client's requests to its service. */
export function provideNetwork(phone: Phone): void {
  phone.provide('wj_network', {
    send: (args) => {
      const { headers, body } = args as HostMap;
      const method = readText(args, 'method');
      const init = { method, headers: presentHeaders(headers), body: body as Uint8Array<ArrayBuffer> };
      return exchange(phone, readText(args, 'url'), init, fetchInWorker);
    },

    postMultiPart: (args) => {
      const { queryMap, headers, stringParts, binaryParts, fileParts } = args as HostMap;
      const url = new URL(readText(args, 'url'));
      for (const [key, value] of Object.entries(queryMap ?? {})) url.searchParams.append(key, String(value));
      const form = new FormData();
      for (const { key, data } of stringParts as Part[]) form.append(key, data as string);
      for (const part of binaryParts as Part[]) appendFile(form, part, part.data as Uint8Array<ArrayBuffer>);
      for (const part of fileParts as Part[]) appendFile(form, part, phone.files.get(part.data as string));
      return exchange(phone, url.href, { method: 'POST', headers: presentHeaders(headers), body: form });
    },
  });
}

function appendFile(form: FormData, { key, fileName, mimeType }: Part, content: BlobPart): void {
  form.append(key, new File([content], fileName ?? 'file', { type: mimeType ?? '' }));
}

/** The headers that have a value. The client leaves those without one to the host. */
function presentHeaders(headers: HostValue): Record<string, string> {
  return Object.fromEntries(Object.entries((headers ?? {}) as Record<string, string>).filter(([, value]) => value));
}

/** Sends a request. If that fails, the answer has the status 0. */
async function exchange(phone: Phone, url: string, init: RequestInit, send?: typeof fetchInWorker): Promise<HostMap> {
  try {
    const response = await request(phone, url, init, send);
    return {
      status_code: response.status,
      headers: Object.fromEntries(response.headers),
      body: new Uint8Array(await response.arrayBuffer()),
      error_message: response.ok ? null : response.statusText,
    };
  } catch (error) {
    return { status_code: 0, error_message: String(error) };
  }
}
