import { expect, test } from 'vitest';
import { deployment } from '~/host/deployment';
import { formatAvatarUrl } from './image-storage';

const own = `https://${deployment.imageStorageMarks[0]}/a.png`;

test.each([
  [own, `${own}~0x0.jpg`],
  [
    `https://cdn.example${deployment.imageStorageMarks[1]}a`,
    `https://cdn.example${deployment.imageStorageMarks[1]}a~0x0.jpg`,
  ],
  [`${own}~9x9.png`, `${own}~9x9.png`],
  ['https://other.example/a.png', 'https://other.example/a.png'],
  [null, null],
])('%s is asked for as %s', (url, formatted) => {
  expect(formatAvatarUrl(url)).toBe(formatted);
});
