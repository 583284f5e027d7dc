import { beforeEach, expect, onTestFinished, test, vi } from 'vitest';
import { DialogManager } from '~/features/popups/dialog-manager';
import { RecordingHost } from '~/host/host.testing';
import type { HostMap } from '~/host/port';
import '~/kit/theme.css';
import { HomeTab } from '~/kit/router/home-tabs';
import { KivoRouter } from '~/kit/router/kivo-router';
import { pageRoute } from '~/kit/router/route-builders';
import { clock } from '~/toolkit/clock';
import { frameRecorder } from '~/toolkit/frame-recorder';
import { ModalRoute } from '~/toolkit/navigation/modal-route';
import { Navigator } from '~/toolkit/navigation/navigator';
import type { RouteParams } from '~/toolkit/router/uri-util';
import { Finger, middle, placeToPress, show, tap, until } from '~/toolkit/touch.testing';
import { lifecycle, updateWindow } from '~/toolkit/window';
import { HomeTabPage } from './home-tab-page';
import { type HomeTabSetup, homeTabs } from './home-tabs';

const home = () => pageRoute(<HomeTabPage tab="learn" />);
const built: string[] = [];
const searches: (RouteParams | undefined)[] = [];
let setup: HomeTabSetup;
let host: RecordingHost;
let navigator: Navigator;
let box: HTMLElement;

for (const tab of homeTabs) {
  tab.build = (given) => {
    setup = given;
    built.push(tab.name);
    return tab.name;
  };
}
KivoRouter.init({
  pages: {
    findTarget: (_route, { map }) => {
      searches.push(map);
      return 'search';
    },
  },
  homePage: () => null,
  notFoundAddress: async () => '',
  bindInvite: async () => {},
});

const tapTab = (tab: HomeTab) => tap(...middle(box.querySelectorAll('[role=tab]')[tab] ?? null));
/** The analytics events since the last call of this function. */
const takeEvents = () =>
  host.calls
    .splice(0)
    .filter(([call]) => call === 'applog onEventV3')
    .map(([, args]) => [(args as HostMap).event, ...Object.values(JSON.parse(String((args as HostMap).extJsonStr)))]);

beforeEach(() => {
  host = RecordingHost.install();
  host.answers['preferences getAll'] = {};
  built.length = 0;
  box = show(
    <Navigator
      ref={(widget) => {
        if (widget) navigator = widget;
      }}
      initialRoute={home}
    />,
  );
});

test('after a return from another page, the code of the other tabs is loaded', async () => {
  const prepare = vi.fn();
  vi.spyOn(homeTabs[HomeTab.mine], 'prepare').mockImplementation(prepare);
  const page = pageRoute('page');
  void navigator.push(page);
  await until(() => page.animation.status === 'completed');
  expect(prepare).not.toHaveBeenCalled();
  page.close();
  await until(() => prepare.mock.calls.length);
});

test('DialogManager is told which tab is in sight, and to show no pop-up just after a dialog has closed', async () => {
  const told: string[] = [];
  vi.spyOn(DialogManager.instance, 'setCurrentPageType').mockImplementation((page, { needTryShowDialog } = {}) => {
    told.push(needTryShowDialog && page !== 'unknownPage' ? `${page}, asked` : page);
  });
  const lastTold = () => told.splice(0).at(-1);

  void navigator.pushAndRemoveUntil(home(), () => false);
  await until(() => navigator.currentRoute?.animation.status === 'completed');
  expect(lastTold()).toBe('tabLearn, asked');
  await tapTab(HomeTab.mine);
  expect(lastTold()).toBe('tabMine, asked');

  const dialog = new ModalRoute({ builder: () => 'dialog' });
  void navigator.push(dialog);
  expect(lastTold()).toBe('unknownPage');
  dialog.close();
  expect(lastTold()).toBe('tabMine');

  lifecycle.value = 'paused';
  expect(lastTold()).toBe('unknownPage');
  lifecycle.value = 'resumed';
  expect(lastTold()).toBe('tabMine, asked');

  void navigator.push(new ModalRoute({ builder: () => 'dialog' }));
  KivoRouter.navigatorBackToHome(navigator, { targetTabIndex: HomeTab.learn, shouldRefreshTargetTab: true });
  expect(lastTold()).toBe('tabLearn');
  KivoRouter.navigatorBackToHome(navigator, { targetTabIndex: HomeTab.discovery });
  expect(lastTold()).toBe('tabDiscovery, asked');
});

test('a tab is built when it is first shown, and kept; the analytics learn of each visit', async () => {
  expect(takeEvents()).toEqual([['enter_tab', 'study']]);
  const later = clock.now() + 60_000;
  clock.set(later);
  await tapTab(HomeTab.mine);
  const [stay, enter] = takeEvents();
  expect([stay?.slice(0, 2), enter]).toEqual([
    ['stay_tab', 'study'],
    ['enter_tab', 'homepage'],
  ]);
  await tapTab(HomeTab.discovery);
  await tapTab(HomeTab.learn);
  expect(takeEvents().filter(([event]) => event === 'enter_tab')).toEqual([
    ['enter_tab', 'discovery'],
    ['enter_tab', 'study'],
  ]);
  expect(built).toEqual(['learn', 'mine', 'discovery']);

  await tapTab(HomeTab.discovery);
  expect(setup.pageRefreshNotifier.value).toBe(-1);
  await tapTab(HomeTab.discovery);
  expect(setup.pageRefreshNotifier.value).toBeGreaterThan(later);
  clock.set(null);
});

test('the frame rate is measured for each tab by itself', async () => {
  expect(frameRecorder.nameScene()).toBe('//main/learn');
  await tapTab(HomeTab.mine);
  expect(frameRecorder.nameScene()).toBe('//main/mine');
});

test('the discovery tab is built while a finger is on its button, and shown once the finger lifts', async () => {
  takeEvents();
  const discovery = box.querySelectorAll('[role=tab]')[HomeTab.discovery] ?? null;
  const finger = await Finger.down(...(await placeToPress(() => discovery)));
  await until(() => built.includes('discovery'));
  expect([discovery?.ariaSelected, takeEvents()]).toEqual(['false', []]);
  // The tab lies beside the screen, where its clips don't count as seen.
  const page = [...box.querySelectorAll('div')].findLast(({ textContent }) => textContent === 'discovery');
  expect(page?.getBoundingClientRect().left).toBe(innerWidth);
  await finger.up();
  await until(() => discovery?.ariaSelected === 'true');
  expect(takeEvents().at(-1)).toEqual(['enter_tab', 'discovery']);
  expect(page?.getBoundingClientRect().left).toBe(0);
  expect(built).toEqual(['learn', 'discovery']);
});

test('the back key leaves the client only if it is pressed twice within two seconds', async () => {
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
  onTestFinished(() => void vi.useRealTimers());
  expect(await navigator.maybePop()).toBe(true);
  vi.advanceTimersByTime(2000);
  expect(await navigator.maybePop()).toBe(true);
  expect(await navigator.maybePop()).toBe(false);
});

test('taps below the tab labels don’t reach the page behind the bar', async () => {
  updateWindow({ padding: { top: 0, right: 0, bottom: 34, left: 0 } });
  onTestFinished(() => updateWindow({ padding: { top: 0, right: 0, bottom: 0, left: 0 } }));
  const onTap = vi.fn();
  const page = box.querySelector('nav')?.previousElementSibling as HTMLElement;
  page.addEventListener('pointerdown', onTap);
  await tap(innerWidth - 40, innerHeight - 10);
  expect(onTap).not.toHaveBeenCalled();
  await tap(innerWidth - 40, innerHeight - 34 - 48 - 10);
  expect(onTap).toHaveBeenCalledOnce();
});

test('the bump of the search button and its label take taps, the corners beside the bump don’t', async () => {
  const search = box.querySelector('[aria-label=查词]') as Element;
  const { left, top, width } = search.getBoundingClientRect();
  await tap(left + 4, top + 4);
  expect(searches).toEqual([]);
  for (const [x, y] of [
    [left + width / 2, top + 4],
    [left + 4, top + 60],
  ] as const) {
    await tap(x, y);
    await until(() => navigator.currentRoute?.isFirst === false);
    navigator.pop();
    await until(() => box.textContent?.includes('search') === false);
  }
  expect(searches).toEqual([{ log_enter_from: 'bottom_icon' }, { log_enter_from: 'bottom_icon' }]);
});
