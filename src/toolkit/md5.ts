import { md5 } from '@noble/hashes/legacy.js';
import { bytesToHex, utf8ToBytes } from '@noble/hashes/utils.js';

export const generateMd5 = (text: string): string => bytesToHex(md5(utf8ToBytes(text)));
