import { afterEach, expect, test } from 'vitest';
import { setTargetPlatform } from '../platform';
import { compose, show, until } from '../touch.testing';
import { expectField } from './field-to-come';
import { TextEditingController, TextField } from './text-field';

afterEach(() => setTargetPlatform('other'));

const digitsOf = (text: string) => text.replace(/\D/g, '');
const firstSixDigits = (text: string) => digitsOf(text).slice(0, 6);

test.each([
  ['cuts the end of the text', firstSixDigits, '123456', '0', 3, '123045', 4],
  ['refuses what is typed', digitsOf, '123456', 'x', 3, '123456', 3],
  ['refuses some of what is typed', digitsOf, '1234', '7x8', 2, '127834', 4],
  ['cuts the end of what is typed', firstSixDigits, '1234', '7890', 4, '123478', 6],
])('the caret stays where the learner types, even if a filter %s', (_, filter, before, typed, at, after, caret) => {
  const box = show(<TextField controller={new TextEditingController(before)} filter={filter} />);
  const field = box.querySelector('input') as HTMLInputElement;
  field.focus();
  field.setSelectionRange(at, at);
  document.execCommand('insertText', false, typed);
  expect([field.value, field.selectionStart]).toEqual([after, caret]);
});

test('while a keyboard composes Chinese, maxLength cuts the value, but not the letters in the field', async () => {
  const text = new TextEditingController('abc');
  const box = show(<TextField controller={text} maxLength={5} />);
  const field = box.querySelector('input') as HTMLInputElement;
  field.focus();
  await compose('zhongguo');
  expect([text.value, field.value]).toEqual(['abczh', 'abczhongguo']);
  await compose('zhongguohua', '中国话');
  expect([text.value, field.value]).toEqual(['abc中国', 'abc中国']);
});

test.each([
  ['typed in the middle is cut to maxLength, not the text behind it', 'abcdef', 2, 2, 'ab12cdef'],
  ['typed over a part of the old one is cut to maxLength, not the text behind it', 'abcdefgh', 2, 4, 'ab12efgh'],
  ['typed over all of the old one is cut to maxLength', 'abcdefgh', 0, 8, '12345678'],
])('a text %s', async (_, before, start, end, after) => {
  const box = show(<TextField controller={new TextEditingController(before)} maxLength={8} />);
  const field = box.querySelector('input') as HTMLInputElement;
  field.focus();
  for (const type of [
    () => compose('123456789', '123456789'),
    () => document.execCommand('insertText', false, '123456789'),
    async () => {
      await compose('123456789');
      field.setSelectionRange(0, 0);
      field.blur();
    },
  ]) {
    field.value = before;
    field.setSelectionRange(start, end);
    await type();
    expect(field.value).toBe(after);
  }
});

test('letters that an iPhone composes cut off no text before them, even without compositionstart', () => {
  const text = new TextEditingController('abcdef');
  const box = show(<TextField controller={text} maxLength={8} />);
  const field = box.querySelector('input') as HTMLInputElement;
  field.focus();
  field.value = 'abcdefni\u2006hao';
  field.setSelectionRange(6, 12);
  field.dispatchEvent(new InputEvent('input', { bubbles: true, isComposing: true }));
  expect([text.value, field.value]).toEqual(['abcdefni', 'abcdefni\u2006hao']);
});

test.each([
  ['an iPhone that sends compositionend', true],
  ['an iPhone that sends no compositionend', false],
])('half-composed letters that were deleted don’t come back on %s', async (_, sendsEnd) => {
  const text = new TextEditingController();
  const composition = { countsAsTyped: () => false, settle: () => {} };
  const box = show(<TextField controller={text} composition={composition} />);
  const field = box.querySelector('input') as HTMLInputElement;
  field.focus();
  await compose('xi\u2006ang');
  addEventListener('compositionend', (event) => event.stopImmediatePropagation(), { capture: true, once: true });
  field.blur();
  expect(text.value).toBe('xiang');
  text.value = '';
  field.focus();
  expect(field.value).toBe('xi\u2006ang');
  field.value = 'xiang';
  field.dispatchEvent(new InputEvent('input', { bubbles: true, isComposing: true }));
  if (sendsEnd) field.dispatchEvent(new CompositionEvent('compositionend', { bubbles: true, data: 'xiang' }));
  await until(() => !field.value);
  expect(text.value).toBe('');
});

test.each([
  ['on iOS, a text field enlarges small letters to 16 px', 'ios', 14, 16],
  ['on iOS, a text field leaves letters of 20 px as they are', 'ios', 20, 20],
  ['on Android, a text field leaves small letters as they are', 'android', 14, 14],
] as const)('%s', (_, platform, size, shownSize) => {
  setTargetPlatform(platform);
  const box = show(<TextField style={{ fontSize: size }} />);
  expect(getComputedStyle(box.querySelector('input') as Element).fontSize).toBe(`${shownSize}px`);
});

test('text typed before the field is there appears in it, with the caret at its end', () => {
  setTargetPlatform('ios');
  expectField('tel');
  document.execCommand('insertText', false, '1-3');
  const text = new TextEditingController('+');
  const box = show(<TextField controller={text} filter={(typed) => typed.replace('-', '')} autofocus />);
  document.execCommand('insertText', false, '8');
  expect([text.value, box.querySelector('input')?.value]).toEqual(['+138', '+138']);
  expect(document.querySelectorAll('input')).toHaveLength(1);
});

test('a field that loses the focus leaves no selection, and has its caret back with the focus', () => {
  const box = show(<TextField controller={new TextEditingController('123456')} />);
  const field = box.querySelector('input') as HTMLInputElement;
  field.focus();
  field.setSelectionRange(3, 3);
  field.blur();
  expect(getSelection()?.rangeCount).toBe(0);
  field.focus();
  document.execCommand('insertText', false, '0');
  expect(field.value).toBe('1230456');
});
