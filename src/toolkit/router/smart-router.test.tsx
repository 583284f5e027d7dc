import { beforeEach, expect, test } from 'vitest';
import { frameRecorder } from '../frame-recorder';
import { ModalRoute } from '../navigation/modal-route';
import { Navigator } from '../navigation/navigator';
import { BackGestureCustomerPageRoute } from '../navigation/page-route';
import type { Route } from '../navigation/route';
import { show, until } from '../touch.testing';
import type { SmartBundle } from './smart-bundle';
import { type NavigatorType, openRoute, RouteResult, SmartRouter } from './smart-router';

let navigator: Navigator;
let router: SmartRouter;
let isAllowed = true;

beforeEach(() => {
  isAllowed = true;
  show(
    <Navigator
      ref={(widget) => {
        if (widget) navigator = widget;
      }}
      initialRoute={() => new BackGestureCustomerPageRoute({ builder: () => 'home' })}
    />,
  );
  router = new SmartRouter('kivo', {
    findTarget: (url, bundle: SmartBundle<{ voc_id: number }>) =>
      url === '//word' ? `word ${bundle.getInt('voc_id')}` : null,
  })
    .configRouteAction('//browser', async () => 'opened')
    .addInterceptor({ matchInterceptRules: () => true, onInterceptRoute: async () => isAllowed });
});

test('parameters in the address of a page win over those that its caller gives', async () => {
  const params: Record<string, unknown> = { voc_id: 3 };
  const result = router.navigator(navigator, ' //word?voc_id=7 ', { params });
  // A second tap, made while the page is still being opened, opens no other page.
  void router.navigator(navigator, '//word?voc_id=7');
  await until(() => navigator.routes.length > 1);
  expect(params).toEqual({ voc_id: '7' });
  expect(navigator.routes.length).toBe(2);
  navigator.pop('done');
  expect(await result).toBe('done');
});

test('a navigation that opens nothing gives the reason', async () => {
  expect(await router.navigator(navigator, '')).toBe(RouteResult.IntentNull);
  expect(await router.navigator(navigator, 'https://example.org/a')).toBe(RouteResult.TargetNull);
  expect(await router.navigator(navigator, '//browser?web_url=x')).toBe('opened');
  isAllowed = false;
  expect(await router.navigator(navigator, '//word')).toBe(RouteResult.InterceptorReturn);
  expect(navigator.routes.length).toBe(1);
});

test('the frame rate of a dialog, or of a page without an address, counts for the page that opened it', async () => {
  const part = () => new BackGestureCustomerPageRoute({ builder: () => 'part' });
  void router.navigator(navigator, 'kivo://word?voc_id=7');
  await until(() => frameRecorder.nameScene() === '//word');
  const steps: [Route, NavigatorType][] = [
    [part(), 'pushReplacement'],
    [part(), 'push'],
    [new ModalRoute({ builder: () => 'dialog' }), 'push'],
  ];
  for (const [route, navigatorType] of steps) {
    void openRoute(navigator, route, { navigatorType });
    await until(() => route.animation.value === 1);
  }
  expect(frameRecorder.nameScene()).toBe('//word');
  navigator.popUntil(({ isFirst }) => isFirst);
  await until(() => frameRecorder.nameScene() !== '//word');
});
