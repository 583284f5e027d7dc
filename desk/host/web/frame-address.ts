import type { Phone } from '../phone';

/** What a web page may do in its frame. It can't leave that, or a stranger's page could take the client's place. */
export const frameRights = 'allow-scripts allow-same-origin allow-forms';

/**
 * Where a phone's frames find web pages. The server that sent this page takes the place of all hosts under `.example`, and
 * has for each of them a name of its own: so their pages are strangers to the client and to each other, as in a phone's web
 * view, and the browser vouches for where a page comes from. The name ends with the phone, since a page's requests tell of
 * it in no other way.
 */
export function frameAddress({ identity }: Phone, url: string): string {
  const { protocol, hostname, pathname, search, hash } = new URL(url);
  if (!hostname.endsWith('.example')) return url;
  const port = location.port && `:${location.port}`;
  const host = `${hostname}.${protocol.slice(0, -1)}.${identity.deviceId}.localhost${port}`;
  return `${location.protocol}//${host}${pathname}${search}${hash}`;
}

const framed = /^https?:\/\/([\w.-]+\.example)\.(https?)\.(\d+)\.localhost(:\d+)?(?=\/|$)/;

/** The address that a page would have on a phone. */
export const trueAddress = (frameAddress: string): string => frameAddress.replace(framed, '$2://$1');

/** The device id of the phone that shows a page, or null where a browser shows it by itself. */
export const phoneOf = (frameAddress: string): string | null => framed.exec(frameAddress)?.[3] ?? null;
