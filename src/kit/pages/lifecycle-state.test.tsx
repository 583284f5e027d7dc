import { afterEach, expect, test } from 'vitest';
import { ModalRoute } from '~/toolkit/navigation/modal-route';
import { Navigator } from '~/toolkit/navigation/navigator';
import { BackGestureCustomerPageRoute } from '~/toolkit/navigation/page-route';
import { show } from '~/toolkit/touch.testing';
import { lifecycle } from '~/toolkit/window';
import { untilStill } from '../rest.testing';
import { HomeTab, HomeTabNotifier, HomeTabScope } from '../router/home-tabs';
import { LifecycleState } from './lifecycle-state';

afterEach(() => {
  lifecycle.value = 'resumed';
});

const events: string[] = [];

class Player extends LifecycleState {
  override onPause() {
    events.push('pause');
  }
  override onResume() {
    events.push('resume');
  }
  override onAppResume() {
    events.push('app');
  }
  override build() {
    return null;
  }
}

const leaveAndReturn = () => {
  for (const state of ['inactive', 'paused', 'resumed'] as const) lifecycle.value = state;
};

test('when the learner comes back to the app, a widget resumes only if its page is in sight', async () => {
  let navigator!: Navigator;
  const box = show(
    <Navigator
      ref={(widget) => {
        if (widget) navigator = widget;
      }}
      initialRoute={() => new BackGestureCustomerPageRoute({ builder: () => 'home' })}
    />,
  );
  const homeTabNotifier = new HomeTabNotifier();
  homeTabNotifier.value = HomeTab.mine;
  const tab = (
    <HomeTabScope tab={HomeTab.mine} homeTabNotifier={homeTabNotifier}>
      <Player />
    </HomeTabScope>
  );
  const route = new BackGestureCustomerPageRoute({ builder: () => tab });
  navigator.push(route);
  await untilStill(box);
  leaveAndReturn();
  expect(events.splice(0)).toEqual(['pause', 'app', 'resume']);

  const dialog = new ModalRoute({ builder: () => 'dialog' });
  navigator.push(dialog);
  leaveAndReturn();
  expect(events.splice(0)).toEqual(['pause', 'pause', 'app']);
  dialog.close();
  expect(events.splice(0)).toEqual(['resume']);

  homeTabNotifier.value = HomeTab.learn;
  leaveAndReturn();
  expect(events.splice(0)).toEqual(['pause', 'pause', 'app']);
  homeTabNotifier.value = HomeTab.mine;
  expect(events.splice(0)).toEqual(['resume']);

  route.close();
  await untilStill(box);
  leaveAndReturn();
  expect(events).toEqual([]);
});
