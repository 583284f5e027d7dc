import { expect, test } from 'vitest';
import { show } from '../touch.testing';
import { fitLine } from './fit';

const fitWord = fitLine(10);

test('a word that is too long for its box gets smaller letters, down to a smallest size', () => {
  const words = ['dig', 'responsibility', 'pneumonoultramicroscopicsilicovolcanoconiosis'];
  const box = show(
    words.map((word) => (
      <p key={word} ref={fitWord} style={{ width: 100, fontSize: 20, overflow: 'hidden' }}>
        {word}
      </p>
    )),
  );
  const [short, long, endless] = [...box.querySelectorAll('p')].map((line) => ({
    size: Number.parseFloat(getComputedStyle(line).fontSize),
    isWhole: line.scrollWidth <= line.clientWidth,
  }));
  expect([short, endless]).toEqual([
    { size: 20, isWhole: true },
    { size: 10, isWhole: false },
  ]);
  expect(long?.isWhole).toBe(true);
  expect(long?.size).toBeGreaterThan(10);
});
