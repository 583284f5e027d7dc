import { expect, test } from 'vitest';
import '../theme.css';
import { show } from '~/toolkit/touch.testing';
import { WholeWords } from './whole-words';

/** What stands on each line. */
function linesOf(text: Element | null): string[] {
  const lines = new Map<number, string>();
  const range = document.createRange();
  for (const node of text?.childNodes ?? []) {
    for (let index = 0; index < (node.textContent?.length ?? 0); index++) {
      range.setStart(node, index);
      range.setEnd(node, index + 1);
      const line = Math.round(range.getBoundingClientRect().top);
      lines.set(line, (lines.get(line) ?? '') + range);
    }
  }
  return [...lines.values()];
}

test.each([
  ['a text that fits', ['网络未连接']],
  ['clauses', ['网络未连接,', '请检查网络设置']],
  ['words, where a clause is too long', ['此手机号已经注册过', '知岚背单词，请直接登录']],
  ['letters, where a word is too long', ['ＡＢＣＤＥＦＧＨＩＪＫ', 'ＬＭＮＯＰＱＲ']],
])('lines end with %s', (_, lines) => {
  const box = show(<WholeWords text={lines.join('')} style={{ width: '11.5em' }} />);
  expect(linesOf(box.querySelector('p'))).toEqual(lines);
});
