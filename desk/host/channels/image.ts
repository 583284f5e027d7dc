import { HostError, type HostMap } from '~/host/port';
import { request } from '../internet';
import type { Phone } from '../phone';
import { text } from '../values';

const largestAnswer = 200_000;

/** "wj_image": pictures from the network. A large one comes as a file. */
export function provideImage(phone: Phone): void {
  phone.provide('wj_image', {
    fetchImage: async (args) => {
      const others = ((args as HostMap).url_list ?? []) as string[];
      let failure = '';
      for (const address of [text(args, 'url'), ...others]) {
        const response = await request(phone, address).catch(String);
        if (typeof response === 'string') failure = response;
        else if (!response.ok) failure = `${address} answers with status ${response.status}`;
        else return pictureOf(phone, await response.blob());
      }
      throw new HostError('no_picture', failure);
    },
  });
}

async function pictureOf(phone: Phone, picture: Blob): Promise<HostMap> {
  if (picture.size > largestAnswer) return { filePath: phone.files.add(picture, picture.type.split('/').pop() ?? '') };
  return { data: new Uint8Array(await picture.arrayBuffer()) };
}
