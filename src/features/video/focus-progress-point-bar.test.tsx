import { expect, test } from 'vitest';
import { show } from '~/toolkit/touch.testing';
import { FocusProgressPointBar } from './focus-progress-point-bar';

test.each([
  [-1, 0],
  [0, 0],
  [0.5, 100],
  [1, 200],
  [2, 200],
])('a focus point of %d is marked at pixel %i of 200', (value, left) => {
  const bar = show(
    <div style={{ width: 206 }}>
      <FocusProgressPointBar focusPointValue={value} trackHeight={2} />
    </div>,
  );
  const mark = bar.querySelector('div > div > div > div');
  expect(mark?.getBoundingClientRect()).toMatchObject({ left, width: 6, height: 2 });
});
