import { expect, test } from 'vitest';
import { show, until } from '~/toolkit/touch.testing';
import { LoadedTab } from './loaded-tab';

test('a tab whose code doesn’t load says so, and offers a way to try again', async () => {
  const page = show(<LoadedTab load={() => Promise.reject(new TypeError('Failed to fetch'))} />);
  await until(() => page.textContent.includes('加载失败'));
  expect(page.querySelector('[role=button]')?.textContent).toBe('点击重试');
});
