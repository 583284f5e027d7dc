import { beforeEach, expect, test, vi } from 'vitest';
import { SpUtil } from '~/data/preferences';
import { SpKeys } from '~/data/sp-keys';
import { reportAppActive } from '~/features/welcome/report-app-active';
import { RecordingHost } from '~/host/host.testing';
import type { HostMap, HostValue } from '~/host/port';
import { KivoRouter } from '~/kit/router/kivo-router';
import { rootNavigator } from '~/kit/router/root-navigator';
import { pageRoute } from '~/kit/router/route-builders';
import { Navigator } from '~/toolkit/navigation/navigator';
import { setTargetPlatform } from '~/toolkit/platform';
import type { RouteParams } from '~/toolkit/router/uri-util';
import { show, until } from '~/toolkit/touch.testing';
import { listenToNativeRoutes } from './native-routes';

// Mocked by its address: otherwise the runner doesn't find it if a folder's name has a space.
vi.mock('/src/features/welcome/report-app-active.ts', () => ({ reportAppActive: vi.fn() }));

const host = RecordingHost.install();
host.answers['preferences getAll'] = { hasClockInOnThisDeviceBefore: true };
let opened: [route: string, params: RouteParams | undefined][];

KivoRouter.init({
  pages: {
    findTarget: (route, { map }) => {
      opened.push([route, map]);
      return route;
    },
  },
  homePage: () => null,
  notFoundAddress: async () => '',
  bindInvite: async () => {},
});
const listen = vi.spyOn(host, 'listen');
listenToNativeRoutes();
await until(() => listen.mock.lastCall);
const emit = (event: HostValue) => host.emit('com.lumavox.kivo/router', event);

beforeEach(() => {
  opened = [];
  show(<Navigator ref={rootNavigator} initialRoute={() => pageRoute('home')} />);
  void rootNavigator.current?.push(pageRoute('page'));
});

const lockScreenWord = { voc_id: 9007199254740993n, pack_id: 3, word_detail_entry_from: 'words_detail_lock_screen' };

test.each([
  ['a link opens its page over the open pages', '//my_team?team_id=7', { team_id: '7' }, 3],
  [
    'a search from outside the app replaces the open pages, and reports its source',
    'zqschema1638://search?source=push',
    { source: 'push', log_enter_from: 'push' },
    2,
  ],
  [
    'a link to the search page without `source` opens it over the open pages',
    '//search?search_key_word=a',
    { search_key_word: 'a' },
    3,
  ],
  ['the settings of the lock screen replace the open pages', '//lock_screen_setting?content=a', { content: 'a' }, 2],
  [
    'a word on the lock screen replaces the open pages, and keeps every digit of its id',
    '//word_detail_page?vocId=9007199254740993&packId=3',
    { vocId: '9007199254740993', packId: '3', ...lockScreenWord },
    2,
  ],
  [
    'one of the service’s own web pages has the title that the link gives',
    '//webview?url=https%3A%2F%2Fwww.kivo.example%2Fa&title=%E7%99%BB%E5%BD%95',
    { url: 'https://www.kivo.example/a', title: '登录' },
    3,
  ],
  [
    'a web page that isn’t the service’s own has its domain as the title, whatever title the link gives',
    '//webview?url=https%3A%2F%2Fkivo.example.a.b.example%2F%3Fc%3D1%26d&title=%E7%99%BB%E5%BD%95&a=//lock_screen_setting?',
    { url: 'https://kivo.example.a.b.example/?c=1&d', title: '….example.a.b.example' },
    3,
  ],
  ['a link can’t set the texts of the withdrawal page', '//coin_withdrawal?withdrawal_hint=a&url=%2F%2Fwebview', {}, 3],
  [
    'a link can say that word roots are free, but can’t set their price and the texts',
    '//root_sell_page?equipment_is_free=true&equipment_coins=1&equipment_desc=%E5%85%8D%E8%B4%B9',
    { equipment_is_free: 'true' },
    3,
  ],
])('%s', async (_, address, params, routeCount) => {
  emit(address);
  await until(() => opened.length);
  await until(() => rootNavigator.current?.routes.length === routeCount);
  expect(opened[0]?.[1]).toEqual(params);
});

test('a search that is opened from outside the app doesn’t interrupt a newcomer’s welcome', async () => {
  const preferences = await SpUtil.getInstance();
  await preferences.putString(SpKeys.userLandingData, '{"stage":1}');
  emit('//search?source=push');
  emit('//setting');
  await until(() => opened.length === 1);
  expect(opened[0]?.[0]).toBe('//setting');
  await preferences.putString(SpKeys.userLandingData, '');
});

test('a link to a word without a valid id opens nothing, and the next link works', async () => {
  emit('//word_detail_page?vocId=x&packId=3');
  emit(7);
  emit('//setting');
  await until(() => opened.length === 1);
  expect(opened[0]?.[0]).toBe('//setting');
  const log = () => host.argumentsOf('alog alog_info').map((args) => String((args as HostMap).message));
  await until(() => log().some((message) => message.startsWith('routerEvent error = ')));
});

test.each([
  ['on Android, the launch is reported as soon as the host tells the device’s id', 'android', 'abc', 1],
  ['on Android, the launch isn’t reported while the device’s id is empty', 'android', '', 0],
  ['on iOS, the launch isn’t reported when the host tells the device’s id', 'ios', 'abc', 0],
] as const)('%s', (_, platform, deviceId, count) => {
  setTargetPlatform(platform);
  vi.mocked(reportAppActive).mockClear();
  emit({ deviceId });
  expect(reportAppActive).toHaveBeenCalledTimes(count);
});
