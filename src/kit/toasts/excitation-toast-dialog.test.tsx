import { expect, test } from 'vitest';
import { show } from '~/toolkit/touch.testing';
import { ExcitationToastDialog, ToastType } from './excitation-toast-dialog';

test.each([
  ['the card for a record of words tells their number', ToastType.WORD, '120', '单日学习词数最高记录120词'],
  ['the card for a record of study time tells the minutes', ToastType.TIME, '45', '单日学习时长最高记录45分钟'],
  [
    'the card names the unit that follows "===" in the content',
    ToastType.UNIT,
    'CET-4=== Unit 12 ',
    'COMPLETEUnit 12 已完成',
  ],
  ['without "===", the card takes the whole content for the unit', ToastType.UNIT, 'Unit 12', 'COMPLETEUnit 12 已完成'],
  [
    'the card for a finished unit names no unit if its `content` ends with "==="',
    ToastType.UNIT,
    'CET-4===',
    'COMPLETE 已完成',
  ],
  ['the card for a finished unit names no unit if its `content` is empty', ToastType.UNIT, '', 'COMPLETE已完成'],
])('%s', (_, type, content, text) => {
  expect(show(<ExcitationToastDialog type={type} content={content} />).textContent).toBe(text);
});
