import { beforeEach, expect, test } from 'vitest';
import { Navigator } from '../navigation/navigator';
import { BackGestureCustomerPageRoute } from '../navigation/page-route';
import { show, until } from '../touch.testing';
import type { SmartBundle } from './smart-bundle';
import { RouteResult, SmartRouter } from './smart-router';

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
      initialRoute={() => new BackGestureCustomerPageRoute({ settings: { name: 'home' }, builder: () => 'home' })}
    />,
  );
  router = new SmartRouter('kivo', {
    findTarget: (url, bundle: SmartBundle<{ voc_id: number }>) =>
      url === '//word' ? `word ${bundle.getInt('voc_id')}` : null,
  })
    .configRouteAction('//browser', async () => 'opened')
    .addInterceptor({ matchInterceptRules: () => true, onInterceptRoute: async () => isAllowed });
});

test('an address opens its page with its own parameters over the given ones, and gives what the page returns', async () => {
  const params: Record<string, unknown> = { voc_id: 3 };
  const result = router.navigator(navigator, ' //word?voc_id=7 ', { params });
  // The second tap of a quick learner.
  void router.navigator(navigator, '//word?voc_id=7');
  await until(() => navigator.routes.length > 1);
  expect(params).toEqual({ voc_id: '7' });
  expect(navigator.routes.length).toBe(2);
  navigator.pop('done');
  expect(await result).toBe('done');
});

test('what opens nothing says why', async () => {
  expect(await router.navigator(navigator, '')).toBe(RouteResult.IntentNull);
  expect(await router.navigator(navigator, 'https://example.org/a')).toBe(RouteResult.TargetNull);
  expect(await router.navigator(navigator, '//browser?web_url=x')).toBe('opened');
  isAllowed = false;
  expect(await router.navigator(navigator, '//word')).toBe(RouteResult.InterceptorReturn);
  expect(navigator.routes.length).toBe(1);
});
