import { afterEach, expect, test } from 'vitest';
import { setTargetPlatform } from '../platform';
import { compose, show } from '../touch.testing';
import { expectField } from './field-to-come';
import { TextEditingController, TextField } from './text-field';

afterEach(() => setTargetPlatform('other'));

const digits = (text: string) => text.replace(/\D/g, '');
const six = (text: string) => digits(text).slice(0, 6);

test.each([
  ['cuts the end', six, '123456', '0', 3, '123045', 4],
  ['refuses what is typed', digits, '123456', 'x', 3, '123456', 3],
  ['refuses some of it', digits, '1234', '7x8', 2, '127834', 4],
  ['cuts more than the end', six, '1234', '7890', 4, '123478', 6],
])('a filter that %s leaves the caret where the learner types on', (_, filter, before, typed, at, after, caret) => {
  const box = show(<TextField controller={new TextEditingController(before)} filter={filter} />);
  const field = box.querySelector('input') as HTMLInputElement;
  field.focus();
  field.setSelectionRange(at, at);
  document.execCommand('insertText', false, typed);
  expect([field.value, field.selectionStart]).toEqual([after, caret]);
});

test('what a keyboard is composing counts, and may still become something that a full field has room for', async () => {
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
  ['ios', 14, 16],
  ['ios', 20, 20],
  ['android', 14, 14],
] as const)('on %s, one types letters of %i px in %i px', (platform, size, typed) => {
  setTargetPlatform(platform);
  const box = show(<TextField style={{ fontSize: size }} />);
  expect(getComputedStyle(box.querySelector('input') as Element).fontSize).toBe(`${typed}px`);
});

test('what is typed before the field has come stands in it, and one types on behind it', () => {
  setTargetPlatform('ios');
  expectField('tel');
  document.execCommand('insertText', false, '1-3');
  const text = new TextEditingController('+');
  const box = show(<TextField controller={text} filter={(typed) => typed.replace('-', '')} autofocus />);
  document.execCommand('insertText', false, '8');
  expect([text.value, box.querySelector('input')?.value]).toEqual(['+138', '+138']);
  expect(document.querySelectorAll('input')).toHaveLength(1);
});

test('a field leaves no caret behind, and finds it again where it was', () => {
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
