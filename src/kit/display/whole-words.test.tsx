import { expect, test } from 'vitest';
import '../theme.css';
import { linesOf } from '~/toolkit/text/lines.testing';
import { show } from '~/toolkit/touch.testing';
import { WholeWords } from './whole-words';

test.each([
  ['a text that fits stays on one line', ['网络未连接']],
  ['lines end after clauses', ['网络未连接,', '请检查网络设置']],
  ['lines end after words if a clause is too long', ['此手机号已经注册过', '知岚背单词，请直接登录']],
  ['lines end within a word if the word is too long', ['ＡＢＣＤＥＦＧＨＩ', 'ＪＫＬＭＮＯＰＱＲ']],
])('%s', (_, lines) => {
  const box = show(<WholeWords text={lines.join('')} style={{ width: '11.5em' }} />);
  expect(linesOf(box.querySelector('p'))).toEqual(lines);
});
