import { afterEach, beforeEach, expect, test } from 'vitest';
import type { HostMap } from '~/host/port';
import { TickerMode } from '~/toolkit/animation/ticker';
import { ModalRoute } from '~/toolkit/navigation/modal-route';
import { setTargetPlatform } from '~/toolkit/platform';
import { Finger, until } from '~/toolkit/touch.testing';
import { StatefulWidget } from '~/toolkit/widget';
import { TestClient } from './client.testing';
import { untilStill } from './rest.testing';
import { pageRoute } from './router/route-builders';
import { ScreenUtil } from './screen-util';
import { StatusIcons } from './status-icons';

let client: TestClient;
const lightIcons = <StatusIcons color="light" />;
const darkIcons = <StatusIcons color="dark" />;

beforeEach(() => {
  client = new TestClient();
  ScreenUtil.setStatusBarDarkMode(false);
  client.host.calls.length = 0;
});
afterEach(() => setTargetPlatform('other'));

/** The colours of the icons that the phone has been told in this test. */
const toldColors = () => client.host.argumentsOf('window setStatusBar').map((args) => (args as HostMap).icons);

test.each([
  ['a page without StatusIcons makes them dark until it closes', ['light', 'dark', 'light'], () => pageRoute('page')],
  ['another page with light icons changes nothing', ['light'], () => pageRoute(lightIcons)],
  [
    'a page with light and then dark StatusIcons makes them dark until it closes',
    ['light', 'dark', 'light'],
    () =>
      pageRoute(
        <>
          {lightIcons}
          {darkIcons}
        </>,
      ),
  ],
  ['a dialog without StatusIcons changes nothing', ['light'], () => new ModalRoute({ builder: () => 'dialog' })],
  [
    'a dialog with dark StatusIcons makes them dark until it closes',
    ['light', 'dark', 'light'],
    () => new ModalRoute({ builder: () => darkIcons }),
  ],
])('over a page with light icons, %s', async (_, told, openAbove) => {
  await client.show(lightIcons);
  const route = openAbove();
  void client.navigator.push(route);
  await untilStill(client.box);
  route.close();
  await untilStill(client.box);
  expect(toldColors()).toEqual(told);
});

test('while a finger pulls a page away, the icons are those of the page that has more of the screen', async () => {
  setTargetPlatform('ios');
  await client.show(lightIcons);
  client.open('page');
  await untilStill(client.box);
  const finger = await Finger.down(5, 300);
  for (const [share, expected] of [
    [0.4, 'dark'],
    [0.7, 'light'],
    [0.3, 'dark'],
  ] as const) {
    await finger.glide(innerWidth * share, 300);
    await until(() => toldColors().at(-1) === expected);
  }
  await finger.up();
});

class Tabs extends StatefulWidget {
  private _tab = 0;

  choose(tab: number) {
    this.setState(() => {
      this._tab = tab;
    });
  }

  override build() {
    return [lightIcons, null, lightIcons].map((content, tab) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: the tabs never change places
      <TickerMode key={tab} enabled={tab === this._tab}>
        {content}
      </TickerMode>
    ));
  }
}

test('the chosen tab decides on the colour of the icons', async () => {
  let tabs!: Tabs;
  await client.show(
    <Tabs
      ref={(widget) => {
        tabs = widget ?? tabs;
      }}
    />,
  );
  for (const tab of [2, 0, 1, 2]) {
    tabs.choose(tab);
    await untilStill(client.box);
  }
  expect(toldColors()).toEqual(['light', 'dark', 'light']);
});
