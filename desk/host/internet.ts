import { clock, delay } from '~/toolkit/clock';
import type { Phone } from './phone';

/**
 * The address at which this page finds what a phone finds at `address`. The server that sent this page stands in for
 * all hosts under `.example`.
 */
export function localAddress(address: string): string {
  const url = new URL(address, location.origin);
  if (!url.hostname.endsWith('.example')) return url.href;
  const scheme = url.protocol.startsWith('ws') ? location.protocol.replace('http', 'ws') : location.protocol;
  return `${scheme}//${location.host}${url.pathname}${url.search}`;
}

type Send = (url: string, init: RequestInit) => Promise<Response>;

/** As `localAddress`, but after the network's delay, and with an error if the phone has no network. */
export async function reachAddress({ settings }: Phone, address: string): Promise<string> {
  const { connectivity, networkDelay } = settings.value;
  if (networkDelay) await delay(networkDelay);
  if (connectivity === 'none') throw new Error('The phone has no network');
  return localAddress(address);
}

/** Sends a request over the phone's network, with headers that tell which phone sends it. */
export async function request(
  phone: Phone,
  address: string,
  init: RequestInit = {},
  send: Send = fetch,
): Promise<Response> {
  return send(await reachAddress(phone, address), { ...init, headers: { ...init.headers, ...phoneHeaders(phone) } });
}

/**
 * Fetches a picture without telling who the learner is. Some addresses come from other people: if one leads to an
 * operation of the service, that changes nothing for this learner.
 */
export async function fetchPicture(phone: Phone, address: string): Promise<Response> {
  return fetchInWorker(await reachAddress(phone, address), {});
}

export type Request = { id: number; url: string; init: RequestInit };
export type Answer = { id: number; body: ArrayBuffer; init: ResponseInit } | { id: number; error: string };

let worker: Worker | null = null;
let lastId = 0;
const pendingRequests = new Map<number, (answer: Answer) => void>();

/** Fetches in a worker, so that a request costs the client's page as little time as on a phone. */
export async function fetchInWorker(url: string, init: RequestInit): Promise<Response> {
  worker ??= startWorker();
  const id = ++lastId;
  worker.postMessage({ id, url, init } satisfies Request);
  const answer = await new Promise<Answer>((resolve) => pendingRequests.set(id, resolve));
  if ('error' in answer) throw new Error(answer.error);
  return new Response(answer.body.byteLength ? answer.body : null, answer.init);
}

function startWorker(): Worker {
  const started = new Worker(new URL('./internet-worker.ts', import.meta.url), { type: 'module' });
  started.onmessage = ({ data: answer }: MessageEvent<Answer>) => {
    pendingRequests.get(answer.id)?.(answer);
    pendingRequests.delete(answer.id);
  };
  // The worker couldn't be loaded. The next request starts another one.
  started.onerror = () => {
    worker = null;
    for (const [id, answer] of pendingRequests) answer({ id, error: 'The desk is out of reach' });
    pendingRequests.clear();
  };
  return started;
}

/** The headers that tell the stand-in service which phone asks, and who is signed in there. */
export function phoneHeaders({ identity, userId, settings }: Phone): Record<string, string> {
  return {
    'x-desk-device': identity.deviceId,
    'x-desk-clock': String(clock.now()),
    ...((settings.value.firstStart || identity.isNewUser) && { 'x-desk-newcomer': 'yes' }),
    ...(userId !== null && { 'x-desk-user': String(userId) }),
  };
}
