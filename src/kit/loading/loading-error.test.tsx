import { expect, onTestFinished, test, vi } from 'vitest';
import { TestClient } from '~/kit/client.testing';
import '~/kit/theme.css';
import { Signal } from '~/toolkit/signal';
import { show } from '~/toolkit/touch.testing';
import { retryTime } from '../pages/load';
import { LoadingError } from './loading-error';
import { LoadingErrorDefault, type LoadingErrorDefaultProps } from './loading-error-default';
import { LoadingErrorType } from './loading-error-type';

const texts = (box: HTMLElement) => [...box.querySelectorAll('h2, p, [role=button]')].map((each) => each.textContent);

test.each<[string, Partial<LoadingErrorDefaultProps>, string[]]>([
  ['says what failed, and has a retry button', {}, ['呀，服务器开小差了', '请点击按钮重试', '点击重试']],
  [
    'shows the texts that a page gives it, even an empty one',
    { errorTitle: '', errorDescription: '已下架' },
    ['', '已下架', '点击重试'],
  ],
  [
    'has the back button before the retry button',
    { showBackButton: true },
    ['呀，服务器开小差了', '请点击按钮重试', '返回', '点击重试'],
  ],
  ['may have no button at all', { showRetryButton: false }, ['呀，服务器开小差了', '请点击按钮重试']],
])('a placeholder %s', (_, props, expected) => {
  const box = show(<LoadingErrorDefault errorType={LoadingErrorType.NO_SERVER} {...props} />);
  expect(texts(box)).toEqual(expected);
  expect(box.querySelector('h2')?.offsetHeight).toBeGreaterThan(14);
});

test('the short placeholder shows a loading sign during a retry, and drops the retry if its page closes', async () => {
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
  onTestFinished(() => void vi.useRealTimers());
  const negativeCallback = vi.fn();
  const answer = new Signal();
  const retry = vi.fn(() => answer.reached);
  const client = new TestClient();
  await client.show(<p>home</p>);
  client.open(
    <LoadingError
      errorType={LoadingErrorType.NO_LOCAL_DB}
      positiveCallback={retry}
      negativeCallback={negativeCallback}
    />,
  );
  await client.see('加载本地数据失败：(');
  await client.press('返回');
  expect(negativeCallback).toHaveBeenCalledOnce();

  const isRetrying = () => client.box.querySelector('[role=status]') !== null && !client.find('点击重试');
  await client.press('点击重试');
  expect([isRetrying(), retry.mock.calls.length]).toEqual([true, 0]);
  await vi.advanceTimersByTimeAsync(retryTime);
  expect([isRetrying(), retry.mock.calls.length]).toEqual([true, 1]);
  answer.complete();

  await client.press('点击重试');
  void client.navigator.maybePop();
  await vi.advanceTimersByTimeAsync(retryTime);
  expect(retry).toHaveBeenCalledOnce();
});
