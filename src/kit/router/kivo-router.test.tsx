import { createRef } from 'react';
import { beforeEach, expect, test, vi } from 'vitest';
import { User, UserLoginType } from '~/data/user';
import { RecordingHost } from '~/host/host.testing';
import { ModalRoute } from '~/toolkit/navigation/modal-route';
import { Navigator } from '~/toolkit/navigation/navigator';
import { RouteResult } from '~/toolkit/router/smart-router';
import type { RouteParams } from '~/toolkit/router/uri-util';
import { Signal } from '~/toolkit/signal';
import { show, until } from '~/toolkit/touch.testing';
import { StatefulWidget } from '~/toolkit/widget';
import { ask } from '../dialogs/ask';
import { kivoShowModalBottomSheet } from '../dialogs/bottom-sheet';
import { HomeTab, HomeTabNotifier, HomeTabScope, homeTabSwitchNotifier } from './home-tabs';
import { KivoRouter } from './kivo-router';
import { LoginInterceptModel } from './login-intercept-model';
import { pageRoute } from './route-builders';

const pageRoutes = ['//login', '//my_team', '//my_plan', '//webview'];
const bindInvite = vi.fn(async () => {});
let host: RecordingHost;
let navigator: Navigator;
let box: HTMLElement;
let opened: [route: string, params: RouteParams | undefined][];

KivoRouter.init({
  pages: {
    findTarget: (route, { map }) => {
      if (!pageRoutes.includes(route)) return null;
      opened.push([route, { ...map }]);
      return route;
    },
  },
  homePage: (tab) => `fresh home, ${tab}`,
  notFoundAddress: async (schema) => `https://kivo.example/not_found?schema=${schema}`,
  bindInvite,
});

const open = (address: string, options = {}) => KivoRouter.openLink(navigator, address, options);
const untilRouteCount = (count: number) => until(() => navigator.routes.length === count);
const lastOpened = () => opened.at(-1)?.[0];

beforeEach(async () => {
  host = RecordingHost.install();
  host.answers['preferences getAll'] = {};
  bindInvite.mockClear();
  opened = [];
  await User.instance.update({ isLoggedIn: false });
  box = show(
    <Navigator
      ref={(widget) => {
        if (widget) navigator = widget;
      }}
      initialRoute={() => pageRoute('home')}
    />,
  );
});

test('a guest who signs in for a page gets there, even if their inviter can’t be credited', async () => {
  bindInvite.mockRejectedValueOnce(new Error('no network'));
  const result = open(' zqschema1638://my_team?team_id=7 ');
  await until(() => lastOpened() === '//login');
  expect(opened.at(-1)).toEqual(['//login', { log_enter_from: 'study_others' }]);
  navigator.pop(true);
  await until(() => box.textContent?.includes('//my_team'));
  expect(bindInvite).toHaveBeenCalledOnce();
  navigator.pop('left');
  expect(await result).toBe('left');
});

test('a guest who leaves the login page stays on the page before it', async () => {
  const result = open('//my_team');
  await untilRouteCount(2);
  navigator.pop();
  expect(await result).toBe(RouteResult.InterceptorReturn);
  expect(navigator.routes).toHaveLength(1);
  expect(bindInvite).not.toHaveBeenCalled();
});

test.each([
  ['a guest can open a page that needs no sign-in', '//my_plan', undefined, '//my_plan'],
  ['a guest has to sign in for any page if the caller demands it', '//my_plan', true, '//login'],
  ['a guest has to sign in for a page that needs it', '//my_team', undefined, '//login'],
  ['a guest can open a page that needs a sign-in if the caller waives that', '//my_team', false, '//my_team'],
  ['an address can’t waive the sign-in that the caller demands', '//my_plan?LoginInterceptModel=0', true, '//login'],
])('%s', async (_, address, shouldCheckLogin, route) => {
  const loginInterceptModel =
    shouldCheckLogin === undefined ? undefined : new LoginInterceptModel(shouldCheckLogin, 'library');
  void open(address, { loginInterceptModel });
  await untilRouteCount(2);
  expect(lastOpened()).toBe(route);
  if (route === '//login' && shouldCheckLogin) expect(opened.at(-1)?.[1]).toEqual({ log_enter_from: 'library' });
});

test('a link can’t set reserved parameters, such as a sign-in or a unit to relearn', async () => {
  void open(
    '//my_plan?profileKey=k&is_new_user_landing=true&is_relearn=true&relearn_unit_id=3&force_to_learn_unit_id=4&pack_id=7',
  );
  await untilRouteCount(2);
  expect(opened).toEqual([['//my_plan', { pack_id: '7' }]]);
});

test('after a sign-in, a second tap opens the page without waiting until the inviter is credited', async () => {
  let credit = () => {};
  bindInvite.mockReturnValueOnce(
    new Promise<void>((resolve) => {
      credit = resolve;
    }),
  );
  const firstVisit = open('//my_team');
  await untilRouteCount(2);
  await User.instance.update({ isLoggedIn: true, loginType: UserLoginType.phone, userId: 1n });
  navigator.pop(true);
  await until(() => bindInvite.mock.calls.length);
  void open('//my_team');
  await untilRouteCount(2);
  credit();
  expect(await firstVisit).toBeUndefined();
  expect(navigator.routes).toHaveLength(2);
});

class Asker extends StatefulWidget {
  override build() {
    return 'asker';
  }
}

/**
 * Signs in a guest who has asked for a page, and calls `doMeanwhile` before that page opens. `stillOpens` says whether
 * the page and dialogs should open after that.
 */
async function signInForPage(doMeanwhile: (tab: HomeTabNotifier) => unknown, { stillOpens }: { stillOpens: boolean }) {
  const tabNotifier = new HomeTabNotifier();
  tabNotifier.value = HomeTab.learn;
  const ref = createRef<Asker>();
  const page = (
    <HomeTabScope tab={HomeTab.learn} homeTabNotifier={tabNotifier}>
      <Asker ref={ref} />
    </HomeTabScope>
  );
  void navigator.push(pageRoute(page));
  const asker = await until(() => ref.current);
  const credit = new Signal();
  bindInvite.mockReturnValueOnce(credit.reached);
  const pageVisit = KivoRouter.openLink(asker, '//my_team');
  await untilRouteCount(3);
  navigator.pop(true);
  await until(() => bindInvite.mock.calls.length);

  doMeanwhile(tabNotifier);
  const { length } = navigator.routes;
  void ask(asker, { title: 'sure?', positive: 'yes' });
  void kivoShowModalBottomSheet(asker, { builder: () => 'sheet' });
  expect(navigator.routes).toHaveLength(stillOpens ? length + 2 : length);
  credit.complete();
  if (stillOpens) await until(() => box.textContent?.includes('//my_team'));
  else expect(await pageVisit).toBeUndefined();
}

test.each([
  ['stays', () => {}],
  ['opens a dialog', () => navigator.push(new ModalRoute({ builder: () => 'dialog' }))],
  ['visits another page and comes back', () => [navigator.push(pageRoute('other')), navigator.pop()]],
])('a guest who %s after signing in gets the requested page and dialogs', (_, act) =>
  signInForPage(act, { stillOpens: true }),
);

test.each([
  ['opens another page', () => navigator.push(pageRoute('other'))],
  ['goes back', () => navigator.pop()],
  ['changes the tab', (tab: HomeTabNotifier) => (tab.value = HomeTab.mine)],
])('a guest who %s after signing in gets neither the requested page nor dialogs', (_, act) =>
  signInForPage(act, { stillOpens: false }),
);

test('after a sign-in, the page opens even if the request that credits the inviter never ends', async () => {
  bindInvite.mockReturnValueOnce(new Promise(() => {}));
  void open('//my_team');
  await until(() => lastOpened() === '//login');
  navigator.pop(true);
  await until(() => box.textContent?.includes('//my_team'));
});

test('a link to the home page closes all open pages, and a link that only contains //main doesn’t', async () => {
  void open('//webview?url=https://kivo.example//main');
  await untilRouteCount(2);
  void open('zqschema1638://main?tab=mine');
  await untilRouteCount(1);
  expect(box.textContent).toContain('fresh home, learn');
});

test('a link to an unknown page opens the service’s web page for such links', async () => {
  expect(await open('//no_such_page?a=1')).toBe(RouteResult.TargetNull);
  await untilRouteCount(2);
  expect(opened).toEqual([
    [
      '//webview',
      {
        a: '1',
        url: 'https://kivo.example/not_found?schema=zqschema1638://no_such_page?a=1',
        immersive_status_bar: '1',
        back_btn_color: 'black',
        back_btn_style: 'close',
        bounce_disable: '1',
      },
    ],
  ]);
});

test('a link can open a web page in the browser, but no script and no file of the phone', async () => {
  vi.spyOn(console, 'error').mockImplementation(() => {});
  const failures: string[] = [];
  const onFailure = (event: PromiseRejectionEvent) => {
    event.preventDefault();
    failures.push(event.reason.message);
  };
  addEventListener('unhandledrejection', onFailure);
  host.answers['url_launcher canLaunch'] = true;
  for (const url of ['https://a.example/?b=c', 'javascript:x', ' java\nscript:x', 'FILE:///etc', 'data:text/html,x']) {
    await open(`zqschema1638://browser?web_url=${encodeURIComponent(url)}`);
  }
  await until(() => failures.length === 4);
  removeEventListener('unhandledrejection', onFailure);
  expect(host.argumentsOf('url_launcher launch')).toEqual([{ url: 'https://a.example/?b=c' }]);
  expect(navigator.routes).toHaveLength(1);
});

test('navigatorBackToHome closes all above the home page before the tab switches', async () => {
  void open('//my_plan');
  await untilRouteCount(2);
  void open('//webview');
  await untilRouteCount(3);
  const seen: unknown[] = [];
  const stop = homeTabSwitchNotifier.subscribe(() => seen.push([navigator.routes.length, homeTabSwitchNotifier.value]));
  KivoRouter.navigatorBackToHome(navigator, { targetTabIndex: HomeTab.scholarship, shouldRefreshTargetTab: true });
  stop();
  expect(seen).toEqual([[1, { targetTabIndex: HomeTab.scholarship, shouldRefreshTargetTab: true }]]);
});

test('navigatorBackToHome opens a fresh home page if there is none', async () => {
  KivoRouter.navigatorBackToHome(navigator, { targetTabIndex: HomeTab.scholarship });
  await until(() => box.textContent === 'fresh home, scholarship');
});

test.each([
  ['navigatorFadePushByWidget', 'fades out', '0'],
  ['navigatorFadeInPushByWidget', 'stays', ''],
] as const)('a page opened by %s %s while another covers it', async (push, _, opacity) => {
  void KivoRouter[push](navigator, <i>below</i>, { animationDuration: 50 });
  await until(() => navigator.currentRoute?.animation.status === 'completed');
  const page = box.querySelector('i')?.parentElement as HTMLElement;
  expect(page.style.opacity).toBe('');
  void KivoRouter.navigatorFadePushByWidget(navigator, 'above', { animationDuration: 50 });
  await until(() => navigator.currentRoute?.animation.status === 'completed');
  expect(page.style.opacity).toBe(opacity);
  navigator.pop();
  await until(() => page.style.opacity === '');
});

test('while a page fades in over the one that it replaces, the page below both stays hidden', async () => {
  void KivoRouter.navigatorFadePushByWidget(navigator, <i>old</i>, { animationDuration: 50 });
  await until(() => navigator.currentRoute?.animation.status === 'completed');
  const oldPage = box.querySelector('i')?.parentElement as HTMLElement;
  const home = box.querySelector('[aria-hidden]') as HTMLElement;
  const options = { animationDuration: 10_000, navigatorType: 'pushReplacement' } as const;
  void KivoRouter.navigatorFadePushByWidget(navigator, 'new', options);
  await until(() => Number(navigator.currentRoute?.animation.value) > 0);
  expect([oldPage.style.opacity, home.textContent, home.style.visibility]).toEqual(['', 'home', 'hidden']);
});
