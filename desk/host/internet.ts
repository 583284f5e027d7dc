import { clock, delay } from '~/toolkit/clock';
import type { Phone } from './phone';

/**
 * Where an address leads on a desk machine. All hosts under `.example` are the service's, and the server that sent this
 * page takes their place.
 */
export function localAddress(address: string): string {
  const url = new URL(address, location.origin);
  if (!url.hostname.endsWith('.example')) return url.href;
  const scheme = url.protocol.startsWith('ws') ? location.protocol.replace('http', 'ws') : location.protocol;
  return `${scheme}//${location.host}${url.pathname}${url.search}`;
}

/** Sends a request as the phone does, with the troubles of its network. */
export async function request(phone: Phone, address: string, init: RequestInit = {}): Promise<Response> {
  const { connectivity, networkDelay } = phone.settings.value;
  if (networkDelay) await delay(networkDelay);
  if (connectivity === 'none') throw new Error('The phone has no network');
  return fetch(localAddress(address), { ...init, headers: { ...init.headers, ...traits(phone) } });
}

/** What the stand-in service knows the phone by. */
export function traits({ identity, userId, settings }: Phone): Record<string, string> {
  return {
    'x-desk-device': identity.deviceId,
    'x-desk-clock': String(clock.now()),
    ...(settings.value.firstStart && { 'x-desk-newcomer': 'yes' }),
    ...(userId !== null && { 'x-desk-user': String(userId) }),
  };
}
