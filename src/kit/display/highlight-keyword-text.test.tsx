import { expect, test } from 'vitest';
import { show } from '~/toolkit/touch.testing';
import { HighlightKeyWordText } from './highlight-keyword-text';

test.each([
  ['a keyword is marked wherever it occurs, in capitals or not', 'Apple pie, apples', 'apple', ['Apple', 'apple']],
  ['a keyword may contain signs of regular expressions', 'What is C++ (really)?', 'c++ (', ['C++ (']],
  ['a dot in a keyword stands for a dot alone', 'a.b axb', 'A.B', ['a.b']],
  ['an empty keyword marks nothing', 'plain', '', []],
])('%s', (_, data, keyword, found) => {
  const box = show(<HighlightKeyWordText data={data} keyword={keyword} keywordColor="red" />);
  const marked = [...box.querySelectorAll('span')].filter((run) => run.style.color === 'red');
  expect(marked.map((run) => run.textContent)).toEqual(found);
  expect(box.textContent).toBe(data);
});
