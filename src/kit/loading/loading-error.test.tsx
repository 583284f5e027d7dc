import { expect, test } from 'vitest';
import '~/kit/theme.css';
import { middle, show, tap } from '~/toolkit/touch.testing';
import { LoadingError } from './loading-error';
import { LoadingErrorDefault, type LoadingErrorDefaultProps } from './loading-error-default';
import { LoadingErrorType } from './loading-error-type';

const buttons = (box: HTMLElement) => [...box.querySelectorAll('[role=button]')];
const texts = (box: HTMLElement) => [...box.querySelectorAll('h2, p, [role=button]')].map((each) => each.textContent);

test.each<[string, Partial<LoadingErrorDefaultProps>, string[]]>([
  ['says what failed, and can be tried again', {}, ['呀，服务器开小差了', '请点击按钮重试', '点击重试']],
  [
    'says what its page says, be it nothing',
    { errorTitle: '', errorDescription: '已下架' },
    ['', '已下架', '点击重试'],
  ],
  [
    'leads back first where it leads back as well',
    { showBackButton: true },
    ['呀，服务器开小差了', '请点击按钮重试', '返回', '点击重试'],
  ],
  ['may have no button at all', { showRetryButton: false }, ['呀，服务器开小差了', '请点击按钮重试']],
])('a placeholder %s', (_, props, expected) => {
  const box = show(<LoadingErrorDefault errorType={LoadingErrorType.NO_SERVER} {...props} />);
  expect(texts(box)).toEqual(expected);
  expect(box.querySelector('h2')?.offsetHeight).toBeGreaterThan(14);
});

test('the buttons of the short placeholder each do their own', async () => {
  const log: string[] = [];
  const box = show(
    <LoadingError
      errorType={LoadingErrorType.NO_LOCAL_DB}
      positiveCallback={() => log.push('retry')}
      negativeCallback={() => log.push('back')}
    />,
  );
  expect(texts(box)).toEqual(['加载本地数据失败：(', '返回', '点击重试']);
  for (const button of buttons(box)) await tap(...middle(button));
  expect(log).toEqual(['back', 'retry']);
});
