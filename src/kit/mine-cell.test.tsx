import { expect, test } from 'vitest';
import './theme.css';
import { delay } from '~/toolkit/clock';
import { Finger, middle, show, until } from '~/toolkit/touch.testing';
import { MineCellWidget } from './mine-cell';
import { pressTime } from './pressed-row';

test('a row shows its touch, then opens what it leads to, once; without its arrow it only shows the touch', async () => {
  const opened: string[] = [];
  const box = show(
    <>
      <MineCellWidget title="设置" onTap={() => opened.push('设置')} />
      <MineCellWidget title="Apple ID" showRightArrow={false} onTap={() => opened.push('Apple ID')} />
    </>,
  );
  const row = (index: number) => box.children[index] ?? null;
  const look = (index: number) => getComputedStyle(row(index) as Element).backgroundColor;
  for (const index of [1, 0]) {
    const plain = look(index);
    const finger = await Finger.down(...middle(row(index)));
    await until(() => look(index) !== plain);
    await finger.up();
    await until(() => look(index) === plain);
  }
  await until(() => opened.length);
  await delay(2 * pressTime);
  expect(opened).toEqual(['设置']);
});
