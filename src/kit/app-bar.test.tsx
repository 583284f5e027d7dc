import { expect, test } from 'vitest';
import './theme.css';
import { Navigator } from '~/toolkit/navigation/navigator';
import { BackGestureCustomerPageRoute } from '~/toolkit/navigation/page-route';
import { middle, show, tap } from '~/toolkit/touch.testing';
import { KivoCustomAppBar } from './app-bar';
import { untilStill } from './rest.testing';

test('the title stands in the middle of the bar, and moves aside only if it is too long for that', () => {
  const box = show(
    <>
      <KivoCustomAppBar titleText="计划" rightAction={<div style={{ width: 100 }} />} />
      <KivoCustomAppBar titleText="学习计划与每日提醒设置" rightAction={<div style={{ width: 100 }} />} />
    </>,
  );
  const [short, long] = [...box.querySelectorAll('h1')].map((title) => title.getBoundingClientRect());
  expect((short?.left ?? 0) + (short?.right ?? 0)).toBeCloseTo(innerWidth, 0);
  expect(long?.right).toBeCloseTo(innerWidth - 116, 0);
});

test('the back button closes the page; if that was the last one, a new first page opens', async () => {
  let navigator!: Navigator;
  const page = () => new BackGestureCustomerPageRoute({ builder: () => <KivoCustomAppBar /> });
  const box = show(
    <Navigator
      ref={(widget) => {
        if (widget) navigator = widget;
      }}
      initialRoute={page}
    />,
  );
  void navigator.push(page());
  await untilStill(box);
  const top = () => [...box.querySelectorAll('[aria-label=返回]')].at(-1) ?? null;
  for (let i = 0; i < 2; i++) {
    await tap(...middle(top()));
    await untilStill(box);
    expect(navigator.routes).toHaveLength(1);
  }
  expect(top()).not.toBeNull();
});
