import { expect, test } from 'vitest';
import { deployment } from '~/host/deployment';
import { formatAvatarUrl } from './image-storage';

const ownAddress = `https://${deployment.imageStorageMarks[0]}/a.png`;

test.each([
  ['a picture on the storage’s own domain is asked for in full size', ownAddress, `${ownAddress}~0x0.jpg`],
  [
    'a picture whose address has the storage’s mark is asked for in full size',
    `https://cdn.example${deployment.imageStorageMarks[1]}a`,
    `https://cdn.example${deployment.imageStorageMarks[1]}a~0x0.jpg`,
  ],
  ['an address that already names a size stays as it is', `${ownAddress}~9x9.png`, `${ownAddress}~9x9.png`],
  ['the address of a picture elsewhere stays as it is', 'https://other.example/a.png', 'https://other.example/a.png'],
  ['a missing address stays missing', null, null],
])('%s', (_, url, formatted) => {
  expect(formatAvatarUrl(url)).toBe(formatted);
});
