import { expect, test, vi } from 'vitest';
import { show } from '~/toolkit/touch.testing';
import { SearchRawKeyboard } from './search-raw-keyboard';
import { SearchRawKeyboardListener } from './search-raw-keyboard-listener';

test('a listener hears keys only while the focus is inside it, but knows modifiers pressed elsewhere', () => {
  const onKey = vi.fn();
  const box = show(
    <>
      <SearchRawKeyboardListener onKey={onKey}>
        <input />
        <input />
      </SearchRawKeyboardListener>
      <input />
    </>,
  );
  const [first, second, outside] = box.querySelectorAll('input');
  const press = (
    field: HTMLInputElement | undefined,
    type: string,
    code: string,
    modifiers: KeyboardEventInit = {},
  ) => {
    field?.focus();
    field?.dispatchEvent(new KeyboardEvent(type, { code, bubbles: true, ...modifiers }));
    return [...SearchRawKeyboard.instance.keysPressed];
  };
  expect(press(first, 'keydown', 'KeyA', { shiftKey: true })).toEqual(['KeyA', 'ShiftLeft']);
  expect(press(second, 'keydown', 'AltRight', { altKey: true })).toEqual(['KeyA', 'AltRight']);
  expect(press(outside, 'keyup', 'KeyA', { altKey: true })).toEqual(['AltRight']);
  expect(onKey.mock.calls.map(([{ code }]) => code)).toEqual(['KeyA', 'AltRight']);
  expect(press(first, 'keyup', 'AltRight')).toEqual([]);
});
