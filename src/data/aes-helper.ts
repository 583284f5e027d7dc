import { cbc, cfb } from '@noble/ciphers/aes.js';
import { hexToBytes } from '@noble/ciphers/utils.js';

const blockLength = 16;

export const AesHelper = {
  /**
   * Deciphers hexadecimal text: an initialisation vector of one block, then the padded content. Throws if the text
   * isn't of this form.
   */
  decrypt(key: string, data: string, mode: 'CFB' | 'CBC' = 'CFB'): Uint8Array {
    const bytes = hexToBytes(data);
    const vector = bytes.slice(0, blockLength);
    const content = bytes.slice(blockLength);
    const cipher =
      mode === 'CFB' ? cfb(hexToBytes(key), vector) : cbc(hexToBytes(key), vector, { disablePadding: true });
    return unpad(cipher.decrypt(content));
  },
};

/** The last byte of padded content tells how many bytes were added, each of that value. */
function unpad(bytes: Uint8Array): Uint8Array {
  const length = bytes.at(-1) ?? 0;
  const padding = bytes.subarray(-length);
  const isWhole = bytes.length % blockLength === 0 && length > 0 && length <= blockLength;
  if (!isWhole || padding.some((byte) => byte !== length)) throw new Error('The content is not padded as it should be');
  return bytes.subarray(0, -length);
}
