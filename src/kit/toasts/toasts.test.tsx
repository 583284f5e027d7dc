import { createRef } from 'react';
import { afterEach, beforeEach, expect, test } from 'vitest';
import { TestClient } from '~/kit/client.testing';
import '~/kit/theme.css';
import { delay } from '~/toolkit/clock';
import { KivoGestureDetector } from '~/toolkit/gestures/gesture-detector';
import { ModalRoute } from '~/toolkit/navigation/modal-route';
import { Signal } from '~/toolkit/signal';
import { frame, middle, show, tap, until } from '~/toolkit/touch.testing';
import { StatefulWidget } from '~/toolkit/widget';
import { updateWindow } from '~/toolkit/window';
import { OKToast, type OKToastProps } from './ok-toast';
import { showToast, showToastWidget } from './show-toast';
import { ToastManager } from './toast-manager';
import { ToastUtil } from './toast-util';

let taps: number;

const toasts = () => [...document.querySelectorAll('[aria-live] > *')];
const texts = () => toasts().map(({ textContent }) => textContent);
const showToastHost = (props: Partial<OKToastProps> = {}) =>
  show(
    <OKToast {...props}>
      <KivoGestureDetector style={{ height: '100%' }} onTap={() => taps++} />
    </OKToast>,
  );

beforeEach(() => {
  taps = 0;
});
afterEach(() => {
  ToastManager.dismissAll();
  updateWindow({ viewInsets: { top: 0, right: 0, bottom: 0, left: 0 } });
});

test('a new toast replaces the one before, and stays its full time', async () => {
  showToastHost();
  ToastUtil.showShortToast('first');
  await delay(800);
  const shownAt = Date.now();
  ToastUtil.showShortToast('second');
  await frame();
  expect(texts()).toEqual(['second']);
  await until(() => getComputedStyle(toasts()[0] as Element).opacity === '1');
  await until(() => !texts().length);
  expect(Date.now() - shownAt).toBeGreaterThanOrEqual(1490);
});

test('a loading toast stays until it is dismissed, and the page under it can be used', async () => {
  const page = showToastHost();
  ToastUtil.showLoadingToast('one');
  ToastUtil.showLoadingToast('two');
  await expect.poll(texts).toEqual(['two']);
  await tap(...middle(page));
  expect(taps).toBe(1);
  ToastUtil.dismissLoadingToast();
  await expect.poll(texts).toEqual([]);
});

test('dismissing a loading toast that was already replaced leaves the newer toast', async () => {
  showToastHost();
  const loading = ToastUtil.showLoadingToast('');
  ToastUtil.showShortToast('saved');
  ToastUtil.dismissLoadingToast();
  loading.dismiss();
  await frame();
  expect(texts()).toEqual(['saved']);
});

class Page extends StatefulWidget {
  override build() {
    return 'page';
  }
}

/** Opens a page above another one, and gives both. */
async function openPages(client = new TestClient()): Promise<[home: Page, page: Page]> {
  const refs = [createRef<Page>(), createRef<Page>()];
  await client.show(<Page ref={refs[0]} />);
  client.open(<Page ref={refs[1]} />);
  await until(() => refs[1]?.current);
  return refs.map(({ current }) => current) as [Page, Page];
}

test('showLoadingWhile shows a ring only for slow work, until that ends or fails', async () => {
  const client = new TestClient();
  const [home] = await openPages(client);
  client.navigator.pop();
  void ToastUtil.showLoadingWhile(home, Promise.resolve());
  ToastUtil.showLongToast('请稍后重试');
  const work = new Signal();
  const failingWork = ToastUtil.showLoadingWhile(
    home,
    work.reached.then(() => {
      throw new Error('no');
    }),
    '正在提交',
  );
  const startTime = Date.now();
  await client.see('正在提交');
  expect(Date.now() - startTime).toBeGreaterThan(250);
  expect(toasts()).toHaveLength(0);
  const busySign = client.find('正在提交')?.closest('[role=status]') ?? null;
  expect(middle(busySign)).toEqual(middle(client.box));

  // The ring hides while a toast shows, since both have the same place.
  ToastUtil.showShortToast('复制成功');
  await client.seeNoMore('正在提交');
  ToastManager.dismissAll();
  await client.see('正在提交');
  work.complete();
  await expect(failingWork).rejects.toThrow('no');
  await client.seeNoMore('正在提交');
});

test('showLoadingWhile shows its ring on its own page alone, and not below a dialog', async () => {
  const client = new TestClient();
  const [home, page] = await openPages(client);
  const endless = new Promise(() => {});
  void ToastUtil.showLoadingWhile(home, endless, 'of home');
  void ToastUtil.showLoadingWhile(page, endless, 'of the page');
  await client.see('of the page');
  const isHomeBusy = () => client.find('of home')?.checkVisibility({ visibilityProperty: true });
  await until(() => !isHomeBusy());
  client.navigator.pop();
  await client.seeNoMore('of the page');
  await until(isHomeBusy);
  const dialog = new ModalRoute({ builder: () => 'dialog' });
  client.navigator.push(dialog);
  await until(() => !isHomeBusy());
  dialog.close();
  await until(isHomeBusy);
  void ToastUtil.showLoadingWhile(page, endless, 'too late');
  void ToastUtil.showLoadingWhile(home, endless, 'next');
  await client.see('next');
  expect(client.find('of home')).toBeNull();
  expect(client.find('too late')).toBeNull();
});

test.each([
  ['with dismissOtherOnShow, a new toast replaces the one before', true, ['two']],
  ['without dismissOtherOnShow, a new toast shows together with the one before', false, ['one', 'two']],
])('%s', async (_, dismissOtherOnShow, shown) => {
  showToastHost({ dismissOtherOnShow });
  showToastWidget('one');
  showToastWidget('two');
  await expect.poll(texts).toEqual(shown);
});

test.each([
  ['a long text without an icon ends after three lines', '很长的文字'.repeat(20), undefined, [192, 88]],
  ['a long text under an icon ends after one line', '很长的文字'.repeat(20), 'toast_success_icon', [160, 120]],
  ['a short text is no wider than it needs', '好', '', [48, 48]],
])('%s', async (_, text, icon, size) => {
  showToastHost();
  ToastUtil.showShortToast(text, { icon });
  await until(() => toasts().length);
  const toast = toasts()[0]?.firstElementChild as HTMLElement;
  expect([toast.offsetWidth, toast.offsetHeight]).toEqual(size);
});

test.each([
  ['with movingOnWindowChange, a toast lies above the keyboard, moved up by its offset', true, 50 + 300 + 30],
  ['without movingOnWindowChange, a toast ignores the keyboard and its offset', false, 50],
])('%s', async (_, movingOnWindowChange, distance) => {
  showToastHost({ movingOnWindowChange });
  updateWindow({ viewInsets: { top: 0, right: 0, bottom: 300, left: 0 } });
  showToast('text', { position: { align: 'bottom', offset: -30 } });
  await until(() => toasts().length);
  expect(innerHeight - (toasts()[0]?.firstElementChild?.getBoundingClientRect().bottom ?? 0)).toBe(distance);
});
