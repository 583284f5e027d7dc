import { beforeEach, expect, test } from 'vitest';
import { RecordingHost } from '~/host/host.testing';
import { kivoShowModalBottomSheet } from '~/kit/dialogs/bottom-sheet';
import { Navigator } from '~/toolkit/navigation/navigator';
import { BackGestureCustomerPageRoute } from '~/toolkit/navigation/page-route';
import { Finger, middle, show, swipe, tap, until } from '~/toolkit/touch.testing';
import { LearnRemindBottomSheet } from './learn-remind-bottom-sheet';

RecordingHost.install();
let navigator: Navigator;
let isClosed: boolean;
const page = (text: string) => new BackGestureCustomerPageRoute({ builder: () => text });
const data = { avatarUrl: '', content: '来学习', reminders: ['小岚', '阿知', '小明'] };

beforeEach(async () => {
  isClosed = false;
  show(
    <Navigator
      ref={(widget) => {
        if (widget) navigator = widget;
      }}
      initialRoute={() => page('home')}
    />,
  );
  void kivoShowModalBottomSheet(navigator, {
    barrierDismissibleFlag: false,
    builder: () => <LearnRemindBottomSheet data={data} />,
  }).then(() => {
    isClosed = true;
  });
  await until(() => navigator.currentRoute?.animation.status === 'completed');
});

test('the banner stays when touched, and goes when swiped aside', async () => {
  const text = [...document.querySelectorAll('p')].find(({ textContent }) => textContent === '小岚...等3人');
  const [x, y] = middle(text ?? null);
  await tap(x, y);
  await tap(x, 100);
  expect(isClosed).toBe(false);
  await swipe([x, y], [x + 80, y]);
  await expect.poll(() => isClosed).toBe(true);
});

test('a swipe that the phone takes over doesn’t close the banner', async () => {
  const banner = navigator.currentRoute;
  const finger = await Finger.down(100, 700);
  await finger.glide(200, 700);
  await finger.cancel();
  expect([navigator.currentRoute === banner, banner?.animation.status]).toEqual([true, 'completed']);
});

test('when the banner closes by itself, a page that has opened over it stays open', async () => {
  void navigator.push(page('other'));
  await until(() => isClosed);
  expect(navigator.routes).toHaveLength(2);
});
