import { createRef } from 'react';
import { expect, test } from 'vitest';
import './theme.css';
import { delay } from '~/toolkit/clock';
import { Navigator } from '~/toolkit/navigation/navigator';
import { BackGestureCustomerPageRoute } from '~/toolkit/navigation/page-route';
import { Finger, middle, moveAsInLife, show, tap, until } from '~/toolkit/touch.testing';
import { MineCellWidget } from './mine-cell';
import { pressTime } from './pressed-row';

test('a tapped row darkens, then runs onTap once; a row without an arrow only darkens', async () => {
  const opened: string[] = [];
  const box = show(
    <>
      <MineCellWidget title="设置" onTap={() => opened.push('设置')} />
      <MineCellWidget title="Apple ID" showRightArrow={false} onTap={() => opened.push('Apple ID')} />
    </>,
  );
  const row = (index: number) => box.children[index] ?? null;
  const backgroundOf = (index: number) => getComputedStyle(row(index) as Element).backgroundColor;
  for (const index of [1, 0]) {
    const backgroundAtRest = backgroundOf(index);
    const finger = await Finger.down(...middle(row(index)));
    await until(() => backgroundOf(index) !== backgroundAtRest);
    await finger.up();
    await until(() => backgroundOf(index) === backgroundAtRest);
  }
  await until(() => opened.length);
  await delay(2 * pressTime);
  expect(opened).toEqual(['设置']);
});

test('a tapped row opens nothing if the learner goes back just then', async () => {
  await moveAsInLife();
  const opened: string[] = [];
  const builder = () => <MineCellWidget title="发音偏好" onTap={() => opened.push('发音偏好')} />;
  const navigator = createRef<Navigator>();
  const box = show(<Navigator ref={navigator} initialRoute={() => new BackGestureCustomerPageRoute({ builder })} />);
  addEventListener('pointerup', () => navigator.current?.pop(), { once: true });
  await tap(...middle(box.querySelector('[role=button]')));
  await delay(2 * pressTime);
  expect(opened).toEqual([]);
});
