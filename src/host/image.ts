import { readFile } from './files';
import { HostError, hostPort, isHostMap } from './port';

/** Lets the host fetch a picture from the network, from the first of its addresses that has it. */
export async function fetchImage(url: string, urlList: string[] | null): Promise<Uint8Array<ArrayBuffer>> {
  const answer = await hostPort().invoke('wj_image', 'fetchImage', { url, url_list: urlList });
  const { data, filePath } = isHostMap(answer) ? answer : {};
  if (data instanceof Uint8Array) return data as Uint8Array<ArrayBuffer>;
  if (typeof filePath === 'string') return readFile(filePath);
  throw new HostError('no_picture', 'The host gives no picture');
}
