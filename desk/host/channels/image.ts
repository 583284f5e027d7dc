import { HostError, type HostMap } from '~/host/port';
import { fetchPicture } from '../internet';
import type { Phone } from '../phone';
import { readText } from '../values';

const maxAnswerBytes = 200_000;

/** "wj_image": pictures from the network. A large one comes as a file. */
export function provideImage(phone: Phone): void {
  phone.provide('wj_image', {
    fetchImage: async (args) => {
      const others = ((args as HostMap).url_list ?? []) as string[];
      let failure = '';
      for (const address of [readText(args, 'url'), ...others]) {
        const response = await fetchPicture(phone, address).catch(String);
        if (typeof response === 'string') failure = response;
        else if (!response.ok) failure = `${address} answers with status ${response.status}`;
        else return pictureOf(phone, new Uint8Array(await response.arrayBuffer()), address);
      }
      throw new HostError('no_picture', failure);
    },
  });
}

function pictureOf(phone: Phone, data: Uint8Array<ArrayBuffer>, address: string): HostMap {
  if (data.length <= maxAnswerBytes) return { data };
  return { filePath: phone.files.add(new Blob([data]), address.split('.').pop() ?? '') };
}
