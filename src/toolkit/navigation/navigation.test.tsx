import { afterEach, beforeEach, expect, test } from 'vitest';
import { isTapMeant } from '../gestures/gesture-binding';
import { KivoGestureDetector } from '../gestures/gesture-detector';
import { setTargetPlatform } from '../platform';
import { KivoSingleChildScrollView } from '../scrolling/scroll-view';
import { seeThrough } from '../stillness';
import { Finger, middle, moveAsInLife, pathFrom, show, swipe, tap, tapHastily, until } from '../touch.testing';
import { StatefulWidget } from '../widget';
import { Hero } from './hero';
import { ModalRoute } from './modal-route';
import { Navigator } from './navigator';
import { BackGestureCustomerPageRoute } from './page-route';
import type { Route } from './route';
import { routeObserver } from './route-observer';
import { routeOf } from './route-view';
import { WillPopScope } from './will-pop-scope';

let navigator: Navigator;
let box: HTMLElement;
const events: string[] = [];

class Page extends StatefulWidget<{ name: string; children?: React.ReactNode }> {
  override didChangeDependencies() {
    const route = routeOf(this);
    if (route) routeObserver.subscribe(this, route);
  }
  override dispose() {
    routeObserver.unsubscribe(this);
    events.push(`${this.props.name} disposed`);
  }
  didPushNext() {
    events.push(`${this.props.name} covered`);
  }
  didPopNext() {
    events.push(`${this.props.name} uncovered`);
  }
  override build() {
    return (
      <div style={{ height: '100%', background: '#fff' }}>
        {this.props.name}
        {this.props.children}
      </div>
    );
  }
}

function page(name: string, children?: React.ReactNode) {
  const route = new BackGestureCustomerPageRoute({ builder: () => <Page name={name}>{children}</Page> });
  route.name = name;
  return route;
}
/** A dialog that fades so slowly that a test can still tap it while it closes, even on a busy machine. */
const dialog = (children: React.ReactNode) =>
  new ModalRoute({
    transitionDuration: 1000,
    builder: () => <div style={{ width: 200, height: 100, margin: 'auto' }}>{children}</div>,
  });
const routeNames = () => navigator.routes.map(({ name }) => name);
const pageElement = (name: string) => [...box.querySelectorAll('div')].findLast((div) => div.textContent === name);
const leftOf = (name: string) => pageElement(name)?.getBoundingClientRect().left ?? Number.NaN;

beforeEach(() => {
  setTargetPlatform('ios');
  events.length = 0;
  box = show(
    <Navigator
      ref={(widget) => {
        if (widget) navigator = widget;
      }}
      initialRoute={() => page('home')}
    />,
  );
});
afterEach(() => setTargetPlatform('other'));

test('the promise of push() settles, however its page is closed', async () => {
  const results: unknown[] = [];
  const open = (route: Route) => void navigator.push(route).then((result) => results.push(result));
  open(page('a'));
  navigator.pop('popped');
  open(page('b'));
  void navigator.pushReplacement(page('c'), 'replaced');
  open(page('d'));
  void navigator.pushAndRemoveUntil(page('e'), (route) => route.isFirst);
  await until(() => results.length === 3);
  expect(results).toEqual(['popped', 'replaced', undefined]);
  expect(routeNames()).toEqual(['home', 'e']);
});

test('closing a page that has replaced the home page opens a new home page', async () => {
  void navigator.pushReplacement(page('a'));
  await until(() => box.textContent === 'a');
  navigator.pop();
  await until(() => box.textContent === 'home');
});

test('pages and dialogs tell the page below when they cover and uncover it', async () => {
  await pushAndSettle(page('a'));
  const alert = dialog('alert');
  await pushAndSettle(alert);
  alert.close();
  navigator.pop();
  await until(() => events.includes('a disposed'));
  expect(events).toEqual(['home covered', 'a covered', 'a uncovered', 'home uncovered', 'a disposed']);
});

test('popUntil() uncovers only the page that it goes back to, and none of those between', async () => {
  for (const name of ['a', 'b', 'c']) await pushAndSettle(page(name));
  events.length = 0;
  navigator.popUntil(({ name }) => name === 'a');
  expect([routeNames(), events]).toEqual([['home', 'a'], ['a uncovered']]);
  navigator.popUntil(() => false);
  expect(routeNames()).toEqual(['home']);
});

test('a page that is closed while it slides in slides back from where it is', async () => {
  await moveAsInLife();
  const a = page('a');
  void navigator.push(a);
  await until(() => a.animation.value > 0.3);
  const left = leftOf('a');
  navigator.pop();
  expect(leftOf('a')).toBe(left);
  await until(() => leftOf('a') > left);
});

test('a picture that flies to a page disappears if that page is removed before the picture arrives', async () => {
  const picture = <Hero tag="picture">picture</Hero>;
  await pushAndSettle(page('a', picture));
  await moveAsInLife(0.25);
  const b = page('b', picture);
  void navigator.push(b);
  await until(() => box.textContent === 'homeapicturebpicturepicture');
  void navigator.push(dialog('question'));
  b.close();
  await until(() => box.textContent?.includes('question'));
  expect(box.textContent).toBe('homeapicturequestion');
});

test('a page slides by whole pixels of the screen, which keeps its text sharp', async () => {
  const a = page('a');
  void navigator.push(a);
  await until(() => pageElement('a'));
  const places = [innerWidth - 10.6, 30.2, 0.7];
  const shownLefts = places.map((place) => {
    a.animation.value = 1 - place / innerWidth;
    return leftOf('a');
  });
  expect(shownLefts).toEqual([innerWidth - 11, 30, 1]);
});

test('a double tap on a button that closes a dialog closes nothing else and presses nothing below', async () => {
  await moveAsInLife();
  let presses = 0;
  const coveredButton = <KivoGestureDetector style={{ height: 800 }} onTap={() => presses++} />;
  await pushAndSettle(page('a', coveredButton));
  let closes = 0;
  const alert = dialog(
    <KivoGestureDetector
      style={{ height: 100 }}
      onTap={() => {
        closes++;
        navigator.pop();
      }}
    >
      OK
    </KivoGestureDetector>,
  );
  void navigator.push(alert);
  await until(() => alert.animation.value === 1);
  const [x, y] = middle([...box.querySelectorAll('[role=button]')].at(-1) ?? null);
  await tap(x, y);
  await tapHastily(x, y);
  await until(() => !alert.isActive);
  expect({ closes, presses, names: routeNames() }).toEqual({ closes: 1, presses: 0, names: ['home', 'a'] });
});

test.each([
  ['a sheet', () => void navigator.push(new ModalRoute({ barrierDismissible: true, builder: () => null }))],
  [
    'a card',
    () => {
      const close = () => layer.remove();
      const layer = navigator.layers.insert(
        <KivoGestureDetector {...seeThrough} style={{ height: 700 }} onTap={close} />,
      );
    },
  ],
])('a tap beside %s closes it, and the row below takes taps 250 ms later', async (_, open) => {
  await moveAsInLife();
  const row = <KivoGestureDetector style={{ height: 100 }} aria-label="row" onTap={() => {}} />;
  await pushAndSettle(page('list', row));
  open();
  const isCovered = () => box.querySelector('[data-see-through]') !== null;
  await until(isCovered);
  let tapTime = 0;
  addEventListener('pointerdown', ({ timeStamp }) => (tapTime = timeStamp), { once: true });
  await tap(100, 60);
  await until(() => !isCovered());
  const closeTime = performance.now();
  const path = pathFrom(box.querySelector('[aria-label=row]'));
  const isMeant = (time: number) => isTapMeant(path, { x: 100, y: 60 }, time);
  expect([isMeant(tapTime + 200), isMeant(closeTime + 250)]).toEqual([false, true]);
});

test('a dialog can be tapped while another one below it is still closing', async () => {
  const closingDialog = new ModalRoute({ builder: () => null });
  await pushAndSettle(closingDialog);
  await pushAndSettle(new ModalRoute({ builder: () => <KivoGestureDetector aria-label="yes" onTap={() => {}} /> }));
  const path = pathFrom(box.querySelector('[aria-label=yes]'));
  const isMeant = () => isTapMeant(path, { x: 0, y: 0 }, performance.now());
  await until(isMeant);
  closingDialog.animation.value = 0;
  expect(isMeant()).toBe(true);
});

test('the focus goes into a dialog that a key has opened, and back when that closes', async () => {
  const open = () => void navigator.push(dialog(<KivoGestureDetector aria-label="yes" onTap={() => {}} />));
  void navigator.push(page('opener', <KivoGestureDetector aria-label="ask" onTap={open} />));
  const opener = await until(() => box.querySelector<HTMLElement>('[aria-label=ask]'));
  opener.focus();
  opener.dispatchEvent(new KeyboardEvent('keydown', { key: 'Enter', bubbles: true }));
  await until(() => document.activeElement?.querySelector('[aria-label=yes]'));
  navigator.pop();
  await until(() => document.activeElement === opener);
});

test('the focus returns to the button that opened a page, even if another page has replaced that page', async () => {
  const open = () => void navigator.push(page('loading'));
  await pushAndSettle(page('opener', <KivoGestureDetector aria-label="go" onTap={open} />));
  const opener = box.querySelector<HTMLElement>('[aria-label=go]');
  const untilFocused = (text: string) => until(() => document.activeElement?.textContent === text);
  opener?.focus();
  opener?.dispatchEvent(new KeyboardEvent('keydown', { key: 'Enter', bubbles: true }));
  await untilFocused('loading');
  void navigator.pushReplacement(page('next'));
  await untilFocused('next');
  void navigator.push(dialog('question'));
  await untilFocused('question');
  navigator.pop();
  await untilFocused('next');
  navigator.pop();
  await until(() => document.activeElement === opener);
});

test('a page takes no taps from the moment in which another one opens over it', async () => {
  const opener = <KivoGestureDetector style={{ height: 700 }} onTap={() => void navigator.push(page('b'))} />;
  await pushAndSettle(page('a', opener));
  await tap(200, 300);
  await tapHastily(200, 300);
  await until(() => navigator.currentRoute?.animation.status === 'completed');
  expect(routeNames()).toEqual(['home', 'a', 'b']);
});

async function pushAndSettle(route: Route) {
  void navigator.push(route);
  await until(() => route.animation.status === 'completed');
}

test.each([
  ['beyond the middle of the screen closes', 0.65, 1, 'home'],
  ['over less than half of the screen stays open', 0.3, 1, 'home,a'],
])('a page that is swiped slowly from the left edge %s', async (_, share, __, expected) => {
  await pushAndSettle(page('a'));
  const finger = await Finger.down(5, 300);
  await finger.glide(innerWidth * share + 18, 300);
  expect(leftOf('a') / innerWidth).toBeCloseTo(share, 1);
  expect(getComputedStyle(pageElement('home') as Element).visibility).toBe('visible');
  await finger.up(120);
  await until(() => !navigator.userGestureInProgress);
  expect(routeNames().join()).toBe(expected);
});

test('a flick from the edge closes a page, also over an area that scrolls sideways', async () => {
  const wideArea = (
    <KivoSingleChildScrollView scrollDirection="horizontal">
      <div style={{ width: 2000, height: 300 }}>wide</div>
    </KivoSingleChildScrollView>
  );
  await pushAndSettle(page('a', wideArea));
  await swipe([200, 100], [380, 100], 3);
  expect([routeNames(), navigator.userGestureInProgress]).toEqual([['home', 'a'], false]);
  await swipe([5, 100], [120, 100], 3);
  await until(() => routeNames().length === 1);
});

test('a back swipe that the phone cancels puts the page back, however fast it was', async () => {
  const route = page('a');
  await pushAndSettle(route);
  const finger = await Finger.down(5, 300);
  await finger.glide(innerWidth * 0.7, 300, 5);
  expect(route.animation.value).toBeLessThan(0.5);
  await finger.cancel();
  await until(() => route.animation.status === 'completed');
  expect(route.isCurrent).toBe(true);
});

test('a page that the client closes during its back swipe stays closed, whatever the finger does', async () => {
  const route = page('a');
  await pushAndSettle(route);
  const finger = await Finger.down(5, 300);
  await finger.glide(innerWidth * 0.3, 300);
  route.close();
  await finger.glide(innerWidth * 0.2, 300);
  await finger.up();
  await until(() => !pageElement('a'));
  expect(navigator.userGestureInProgress).toBe(false);
});

test.each([
  ['a page', false],
  ['a page that may refuse to close', true],
])('if another page opens during the back swipe of %s, no page closes', async (_, asks) => {
  const route = page('a');
  if (asks) route.addWillPopCallback(() => true);
  await pushAndSettle(route);
  const finger = await Finger.down(5, 300);
  await finger.glide(innerWidth * 0.7, 300, 5);
  void navigator.push(page('b'));
  await finger.up();
  await until(() => route.animation.status === 'completed' && !navigator.userGestureInProgress);
  expect(routeNames()).toEqual(['home', 'a', 'b']);
});

test('a page that begins to refuse closing during its back swipe goes back to its place', async () => {
  const route = page('a');
  await pushAndSettle(route);
  const finger = await Finger.down(5, 300);
  await finger.glide(innerWidth * 0.3, 300);
  route.addWillPopCallback(() => false);
  await finger.up();
  await until(() => route.animation.status === 'completed' && !navigator.userGestureInProgress);
  expect(leftOf('a')).toBe(0);
});

test('a flick from the edge asks the page whether it may close, and a refusal keeps it open', async () => {
  let askCount = 0;
  let answer = false;
  const guard = (
    <WillPopScope
      onWillPop={() => {
        askCount++;
        return answer;
      }}
    >
      guarded
    </WillPopScope>
  );
  await pushAndSettle(page('a', guard));
  await swipe([5, 300], [200, 300], 3);
  await until(() => !navigator.userGestureInProgress);
  expect([askCount, routeNames().length]).toEqual([1, 2]);
  answer = true;
  expect(await navigator.maybePop()).toBe(true);
  expect(routeNames()).toEqual(['home']);
  expect(await navigator.maybePop()).toBe(false);
});

test('the back key closes what is open on a page before the page itself', async () => {
  await pushAndSettle(page('a'));
  let closed = 0;
  navigator.currentRoute?.addLocalHistoryEntry({ onRemove: () => closed++ });
  await navigator.maybePop();
  expect([closed, routeNames().length]).toEqual([1, 2]);
  await navigator.maybePop();
  expect(routeNames()).toEqual(['home']);
});
