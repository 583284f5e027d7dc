import { afterEach, expect, test } from 'vitest';
import { ModalRoute } from '~/toolkit/navigation/modal-route';
import { Navigator } from '~/toolkit/navigation/navigator';
import { BackGestureCustomerPageRoute } from '~/toolkit/navigation/page-route';
import { show } from '~/toolkit/touch.testing';
import { lifecycle } from '~/toolkit/window';
import { rest } from '../rest.testing';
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
  override build() {
    return null;
  }
}

test('a player pauses under a dialog and in the background, and hears nothing once it is gone', async () => {
  let navigator!: Navigator;
  const box = show(
    <Navigator
      ref={(widget) => {
        if (widget) navigator = widget;
      }}
      initialRoute={() => new BackGestureCustomerPageRoute({ builder: () => 'home' })}
    />,
  );
  const route = new BackGestureCustomerPageRoute({ builder: () => <Player /> });
  navigator.push(route);
  await rest(box);
  const dialog = new ModalRoute({ builder: () => 'dialog' });
  navigator.push(dialog);
  expect(events.splice(0)).toEqual(['pause']);
  dialog.close();
  expect(events.splice(0)).toEqual(['resume']);
  lifecycle.value = 'inactive';
  lifecycle.value = 'paused';
  lifecycle.value = 'resumed';
  expect(events.splice(0)).toEqual(['pause', 'resume']);
  route.close();
  await rest(box);
  lifecycle.value = 'paused';
  expect(events).toEqual([]);
});
