import { expect, test } from 'vitest';
import { delay } from '~/toolkit/clock';
import { KivoSingleChildScrollView } from '~/toolkit/scrolling/scroll-view';
import { Finger, middle, show, tap, until } from '~/toolkit/touch.testing';
import { KivoCornflowerButton } from './cornflower-button';

test('a tap presses the button; a long press only darkens it, until the finger lifts or scrolls', async () => {
  let presses = 0;
  const box = show(
    <KivoSingleChildScrollView>
      <KivoCornflowerButton text="提交" onPressed={() => presses++} />
      <div style={{ height: 3000 }} />
    </KivoSingleChildScrollView>,
  );
  const button = box.querySelector('[role=button]') as HTMLElement;
  const isDark = () => getComputedStyle(button).backgroundImage !== 'none';
  const [x, y] = middle(button);

  await tap(x, y);
  expect(presses).toBe(1);

  let finger = await Finger.down(x, y);
  await delay(600);
  expect(isDark()).toBe(true);
  await finger.up();
  expect(isDark()).toBe(false);

  finger = await Finger.down(x, y);
  await until(isDark);
  await finger.move(x, y - 60);
  await until(() => !isDark());
  await finger.up();

  finger = await Finger.down(x, middle(button)[1]);
  await delay(600);
  await finger.cancel();
  expect(isDark()).toBe(false);
  expect(presses).toBe(1);
});

test("a disabled button keeps its look under a finger, and can't be pressed", async () => {
  let presses = 0;
  const box = show(<KivoCornflowerButton text="提交" isEnabled={false} onPressed={() => presses++} />);
  const button = box.querySelector('[role=button]') as HTMLElement;
  const look = getComputedStyle(button).backgroundImage;
  const finger = await Finger.down(...middle(button));
  await delay(200);
  expect(getComputedStyle(button).backgroundImage).toBe(look);
  await finger.up();
  button.dispatchEvent(new KeyboardEvent('keydown', { key: 'Enter', bubbles: true }));
  expect(presses).toBe(0);
});
