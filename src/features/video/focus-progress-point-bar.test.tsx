import { expect, test } from 'vitest';
import { show } from '~/toolkit/touch.testing';
import { FocusProgressPointBar } from './focus-progress-point-bar';

test.each([
  ['before the clip', 'start', -1, 0],
  ['at the start of the clip', 'start', 0, 0],
  ['in the middle of the clip', 'middle', 0.5, 100],
  ['at the end of the clip', 'end', 1, 200],
  ['after the clip', 'end', 2, 200],
])('a focus sentence that begins %s is marked at the %s of the seek bar', (_sentence, _mark, value, left) => {
  const bar = show(
    <div style={{ width: 206 }}>
      <FocusProgressPointBar focusPointValue={value} trackHeight={2} />
    </div>,
  );
  const mark = bar.querySelector('div > div > div > div');
  expect(mark?.getBoundingClientRect()).toMatchObject({ left, width: 6, height: 2 });
});
