import { afterEach, beforeEach, expect, test } from 'vitest';
import { RecordingHost } from '~/host/host.testing';
import { setTargetPlatform } from '~/toolkit/platform';
import { FixedExtentScrollController } from '~/toolkit/scrolling/fixed-extent-controller';
import { Finger, frame, middle, moveAsInLife, show, swipe, until } from '~/toolkit/touch.testing';
import { CupertinoPickerKivo } from './wheel-picker';

let controller: FixedExtentScrollController;
let reported: number[];

beforeEach(() => {
  controller = new FixedExtentScrollController(20);
  reported = [];
});

afterEach(() => setTargetPlatform('other'));

function showWheel({ count = 50, looping = false } = {}): HTMLElement {
  const box = show(
    <div style={{ height: 210 }}>
      <CupertinoPickerKivo
        aria-label="字数"
        itemExtent={40}
        looping={looping}
        scrollController={controller}
        onSelectedItemChanged={(index) => reported.push(index)}
      >
        {Array.from({ length: count }, (_, index) => (
          <span key={String(index)}>第{index}项</span>
        ))}
      </CupertinoPickerKivo>
    </div>,
  );
  return box.querySelector('[role=slider]') as HTMLElement;
}

async function untilAtRest() {
  while (controller.position.isScrolling.value) await frame();
}

test('the wheel goes with the finger, reports each item on its way, and rests on one', async () => {
  const [x, y] = middle(showWheel());
  const finger = await Finger.down(x, y);
  await finger.glide(x, y - 95, 20);
  expect(controller.offset).toBeCloseTo(20 * 40 + 95, 0);
  expect(reported).toEqual([21, 22]);
  await finger.up(100);
  await untilAtRest();
  expect(controller.offset).toBe(22 * 40);
  expect(reported).toEqual([21, 22]);
});

test('a fling glides on to an item further away, unless a finger stops it', async () => {
  await moveAsInLife();
  const [x, y] = middle(showWheel());
  await swipe([x, y + 80], [x, y - 80], 5);
  await until(() => controller.offset > 20 * 40 + 170);
  const finger = await Finger.down(x, y);
  const { offset } = controller;
  for (let i = 0; i < 4; i++) await frame();
  expect(controller.offset).toBe(offset);
  await finger.up();
  await untilAtRest();
  expect(controller.offset).toBe(Math.round(offset / 40) * 40);

  controller.jumpToItem(6);
  await swipe([x, y - 90], [x, y + 90], 4);
  await untilAtRest();
  expect(controller.offset).toBe(0);
  expect(reported.at(-1)).toBe(0);
});

test('keys and the mouse wheel turn the picker, and a screen reader gets the text of the chosen item', async () => {
  const element = showWheel();
  const press = (key: string) => element.dispatchEvent(new KeyboardEvent('keydown', { key, bubbles: true }));
  const turn = (deltaY: number) =>
    element.firstElementChild?.dispatchEvent(new WheelEvent('wheel', { deltaY, bubbles: true, cancelable: true }));
  expect(element.getAttribute('aria-valuetext')).toBe('第20项');
  const steps: [act: () => void, item: number][] = [
    [() => ['ArrowDown', 'ArrowDown', 'ArrowDown'].forEach(press), 23],
    [() => press('ArrowUp'), 22],
    [() => turn(120), 23],
    [() => [15, 15, 15].forEach(turn), 24],
    [() => press('End'), 49],
    [() => turn(120), 49],
  ];
  for (const [act, item] of steps) {
    act();
    await untilAtRest();
    expect(controller.selectedItem).toBe(item);
    expect(element.getAttribute('aria-valuetext')).toBe(`第${item}项`);
  }
});

test.each([
  ['is as high as an item', {}, 40],
  ['grows with the magnification', { magnification: 1.2 }, 48],
  ['can have a height of its own', { magnification: 1.2, magnificationLineHeight: 1.5 }, 60],
])('the band in the middle %s', (_, look, height) => {
  const box = show(
    <div style={{ height: 210 }}>
      <CupertinoPickerKivo aria-label="字数" itemExtent={40} {...look}>
        {[]}
      </CupertinoPickerKivo>
    </div>,
  );
  const isBand = (element: Element) => element.getBoundingClientRect().height === height;
  expect([...box.querySelectorAll('*')].some(isBand)).toBe(true);
});

test('in a looping wheel, the first item follows the last', async () => {
  const element = showWheel({ count: 21, looping: true });
  element.dispatchEvent(new KeyboardEvent('keydown', { key: 'ArrowDown', bubbles: true }));
  await untilAtRest();
  expect(reported).toEqual([0]);
  expect(element.getAttribute('aria-valuetext')).toBe('第0项');
});

test('an iPhone vibrates once for each item that the wheel passes', async () => {
  const host = RecordingHost.install();
  const [x, y] = middle(showWheel());
  for (const platform of ['android', 'ios'] as const) {
    setTargetPlatform(platform);
    await swipe([x, y], [x, y - 80], 10);
    await untilAtRest();
    const vibrations = host.argumentsOf('haptics selectionClick').length;
    expect(vibrations).toBe(platform === 'ios' ? reported.length : 0);
    reported = [];
  }
});
