/**
 * Where frames find web pages. The server that sent this page takes the place of all hosts under `.example`, and has for
 * each of them a name of its own: so their pages are strangers to the client and to each other, as in a phone's web view,
 * and the browser vouches for where a page comes from.
 */
export function frameAddress(url: string): string {
  const { protocol, hostname, pathname, search, hash } = new URL(url);
  if (!hostname.endsWith('.example')) return url;
  const port = location.port && `:${location.port}`;
  return `${location.protocol}//${hostname}.${protocol.slice(0, -1)}.localhost${port}${pathname}${search}${hash}`;
}

/** The address that a page would have on a phone. */
export function trueAddress(frameAddress: string): string {
  return frameAddress.replace(/^https?:\/\/([\w.-]+\.example)\.(https?)\.localhost(:\d+)?(?=\/|$)/, '$2://$1');
}
