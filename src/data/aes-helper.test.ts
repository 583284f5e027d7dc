import { createCipheriv } from 'node:crypto';
import { expect, test } from 'vitest';
import { AesHelper } from './aes-helper';

const key = '000102030405060708090a0b0c0d0e0f';
const vector = '101112131415161718191a1b1c1d1e1f';
const plain = Uint8Array.from({ length: 300 }, (_, index) => index % 256);

function encrypt(algorithm: string, content: Uint8Array): string {
  const cipher = createCipheriv(algorithm, Buffer.from(key, 'hex'), Buffer.from(vector, 'hex'));
  return vector + cipher.update(content, undefined, 'hex') + cipher.final('hex');
}

/** Adds the padding for CFB mode, in which Node adds none. Another `length` or `byte` makes it invalid. */
function pad(content: Uint8Array, length = 16 - (content.length % 16), byte = length): Uint8Array {
  return Uint8Array.from([...content, ...Array(length).fill(byte)]);
}

test('decrypt() gives the exact bytes that were encrypted, in both modes', () => {
  expect(AesHelper.decrypt(key, encrypt('aes-128-cfb', pad(plain)))).toEqual(plain);
  expect(AesHelper.decrypt(key, encrypt('aes-128-cbc', plain).toUpperCase(), 'CBC')).toEqual(plain);
});

test.each([
  ['text of odd length', `${encrypt('aes-128-cfb', pad(plain))}0`],
  ['text that is not hexadecimal', `${vector}zz`],
  ['less than an initialisation vector', vector.slice(2)],
  ['text without content', vector],
  ['text that ends within a block', encrypt('aes-128-cfb', pad(plain)).slice(0, -2)],
  ['text without padding', encrypt('aes-128-cfb', pad(plain, 4, 0))],
  ['padding of different bytes', encrypt('aes-128-cfb', pad(plain, 4, 3).with(-1, 4))],
  ['padding longer than a block', encrypt('aes-128-cfb', pad(new Uint8Array(15), 17))],
])('decrypt() throws on %s', (_, data) => {
  expect(() => AesHelper.decrypt(key, data)).toThrow();
});
