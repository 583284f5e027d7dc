import { expect, test } from 'vitest';
import { show } from '~/toolkit/touch.testing';
import { HighlightKeyWordText } from './highlight-keyword-text';

test.each([
  ['Apple pie, apples', 'apple', ['Apple', 'apple']],
  ['What is C++ (really)?', 'c++ (', ['C++ (']],
  ['a.b axb', 'A.B', ['a.b']],
  ['plain', '', []],
])('in "%s" the keyword "%s" marks %j', (data, keyword, found) => {
  const box = show(<HighlightKeyWordText data={data} keyword={keyword} keywordColor="red" />);
  const marked = [...box.querySelectorAll('span')].filter((run) => run.style.color === 'red');
  expect(marked.map((run) => run.textContent)).toEqual(found);
  expect(box.textContent).toBe(data);
});
