import { expect, test } from 'vitest';
import { show } from '~/toolkit/touch.testing';
import { TrianglePointerWidget } from './triangle-pointer-widget';

test.each([
  [
    'by default, the pointer is in the middle of its side',
    { axisDirection: 'down', insets: undefined, size: [100, 46], content: [0, 0], pointer: [50, 43] },
  ],
  [
    'the pointer can be placed by its distance from the right',
    { axisDirection: 'up', insets: { right: 20 }, size: [100, 46], content: [0, 6], pointer: [80, 3] },
  ],
  [
    'if the pointer has a distance from both sides, the left one counts',
    { axisDirection: 'up', insets: { left: 30, right: 20 }, size: [100, 46], content: [0, 6], pointer: [30, 3] },
  ],
  [
    'a bubble that points left has its pointer in the middle of its left side',
    { axisDirection: 'left', insets: undefined, size: [106, 40], content: [6, 0], pointer: [3, 20] },
  ],
  [
    'a pointer at the right side can be placed by its distance from the bottom',
    { axisDirection: 'right', insets: { bottom: 14 }, size: [106, 40], content: [0, 0], pointer: [103, 26] },
  ],
] as const)('%s', (_, { axisDirection, insets, size, content, pointer }) => {
  const box = show(
    <TrianglePointerWidget axisDirection={axisDirection} trianglePointerInsets={insets}>
      <div id="content" style={{ width: 100, height: 40 }} />
    </TrianglePointerWidget>,
  );
  const bubble = box.firstElementChild as HTMLElement;
  const { left, top } = (box.querySelector('#content') as Element).getBoundingClientRect();
  const triangle = (bubble.lastElementChild as Element).getBoundingClientRect();
  expect([bubble.offsetWidth, bubble.offsetHeight]).toEqual(size);
  expect([left, top]).toEqual(content);
  expect(triangle.left + triangle.width / 2).toBeCloseTo(pointer[0], 0);
  expect(triangle.top + triangle.height / 2).toBeCloseTo(pointer[1], 0);
});
