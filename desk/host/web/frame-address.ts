import type { Phone } from '../phone';

/** What a web page may do in its frame. It can't open a page in place of the client. */
export const frameRights = 'allow-scripts allow-same-origin allow-forms';

/**
 * The address at which a phone's frame finds a web page. The server that sent this page stands in for all hosts under
 * `.example`, and has a host name of its own for each of them. So the browser keeps their pages apart from the client
 * and from each other, as a phone's web view does, and vouches for where a message comes from. The host name contains
 * the phone's device id, since nothing else in a page's requests tells which phone it is on.
 */
export function frameAddress({ identity }: Phone, url: string): string {
  const { protocol, hostname, pathname, search, hash } = new URL(url);
  if (!hostname.endsWith('.example')) return url;
  const port = location.port && `:${location.port}`;
  const host = `${hostname}.${protocol.slice(0, -1)}.${identity.deviceId}.localhost${port}`;
  return `${location.protocol}//${host}${pathname}${search}${hash}`;
}

const frameAddressPattern = /^https?:\/\/([\w.-]+\.example)\.(https?)\.(\d+)\.localhost(:\d+)?(?=\/|$)/;

/** The address that a page would have on a phone. */
export const trueAddress = (frameAddress: string): string => frameAddress.replace(frameAddressPattern, '$2://$1');

/** The device id of the phone that shows a page, or null where a browser shows it by itself. */
export const deviceIdOf = (frameAddress: string): string | null => frameAddressPattern.exec(frameAddress)?.[3] ?? null;
