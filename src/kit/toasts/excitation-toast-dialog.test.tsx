import { expect, test } from 'vitest';
import { show } from '~/toolkit/touch.testing';
import { ExcitationToastDialog, ToastType } from './excitation-toast-dialog';

test.each([
  [ToastType.WORD, '120', '单日学习词数最高记录120词'],
  [ToastType.TIME, '45', '单日学习时长最高记录45分钟'],
  [ToastType.UNIT, 'CET-4=== Unit 12 ', 'COMPLETEUnit 12 已完成'],
  [ToastType.UNIT, 'Unit 12', 'COMPLETEUnit 12 已完成'],
  [ToastType.UNIT, 'CET-4===', 'COMPLETE 已完成'],
  [ToastType.UNIT, '', 'COMPLETE已完成'],
])('a card for %s with %j says %j', (type, content, text) => {
  expect(show(<ExcitationToastDialog type={type} content={content} />).textContent).toBe(text);
});
