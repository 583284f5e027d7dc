import { expect, test } from 'vitest';
import { LazyCode } from '~/toolkit/lazy-code';
import { show, until } from '~/toolkit/touch.testing';
import { LoadedTab } from './loaded-tab';

test('a tab whose code doesn’t load says so, and offers a way to try again', async () => {
  const code = new LazyCode(() => Promise.reject(new TypeError('Failed to fetch')));
  const page = show(<LoadedTab code={code} builder={() => null} />);
  await until(() => page.textContent.includes('加载失败'));
  expect(page.querySelector('[role=button]')?.textContent).toBe('点击重试');
});
