import { expect, test, vi } from 'vitest';
import { DialogManager } from '~/features/popups/dialog-manager';
import { RecordingHost } from '~/host/host.testing';
import { HomeTab } from '~/kit/router/home-tabs';
import { KivoRouter } from '~/kit/router/kivo-router';
import { delay } from '~/toolkit/clock';
import { ModalRoute } from '~/toolkit/navigation/modal-route';
import { Navigator } from '~/toolkit/navigation/navigator';
import { BackGestureCustomerPageRoute } from '~/toolkit/navigation/page-route';
import { middle, show, tap } from '~/toolkit/touch.testing';
import { lifecycle } from '~/toolkit/window';
import { HomeTabPage } from './home-tab-page';
import { homeTabs } from './home-tabs';

test('pop-ups know which tab is in sight, and are asked for where the learner comes to it by choice', async () => {
  RecordingHost.install();
  for (const tab of homeTabs) tab.build = () => tab.name;
  const told: string[] = [];
  vi.spyOn(DialogManager.instance, 'setCurrentPageType').mockImplementation((page, { needTryShowDialog } = {}) => {
    told.push(needTryShowDialog && page !== 'unknownPage' ? `${page}, asked` : page);
  });
  const heard = () => told.splice(0).at(-1);

  let navigator!: Navigator;
  const home = () => new BackGestureCustomerPageRoute({ builder: () => <HomeTabPage tab="learn" /> });
  const box = show(
    <Navigator
      ref={(widget) => {
        if (widget) navigator = widget;
      }}
      initialRoute={home}
    />,
  );
  expect(heard()).toBe('tabLearn, asked');
  await tap(...middle(box.querySelectorAll('[role=tab]')[3] ?? null));
  expect(heard()).toBe('tabMine, asked');

  const dialog = new ModalRoute({ builder: () => 'dialog' });
  void navigator.push(dialog);
  expect(heard()).toBe('unknownPage');
  dialog.close();
  expect(heard()).toBe('tabMine');

  lifecycle.value = 'paused';
  expect(heard()).toBe('unknownPage');
  lifecycle.value = 'resumed';
  expect(heard()).toBe('tabMine, asked');

  void navigator.push(new ModalRoute({ builder: () => 'dialog' }));
  KivoRouter.navigatorBackToHome(navigator, { targetTabIndex: HomeTab.learn, shouldRefreshTargetTab: true });
  expect(heard()).toBe('tabLearn');
  KivoRouter.navigatorBackToHome(navigator, { targetTabIndex: HomeTab.discovery });
  expect(heard()).toBe('tabDiscovery, asked');

  void navigator.pushAndRemoveUntil(home(), () => false);
  await delay(400);
  expect(heard()).toBe('tabLearn, asked');
});
