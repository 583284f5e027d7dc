import { beforeEach, expect, test } from 'vitest';
import '~/kit/theme.css';
import { delay } from '~/toolkit/clock';
import { KivoGestureDetector } from '~/toolkit/gestures/gesture-detector';
import { Navigator } from '~/toolkit/navigation/navigator';
import { BackGestureCustomerPageRoute } from '~/toolkit/navigation/page-route';
import { Finger, frame, middle, show, swipe, tap, tapHastily, press as touch, until } from '~/toolkit/touch.testing';
import { untilStill } from '../rest.testing';
import { KivoDialog } from './kivo-dialog';
import { showDialog, UIUtil } from './show-dialog';

let navigator: Navigator;
let box: HTMLElement;
let log: string[];

const note = (entry: string) => () => void log.push(entry);
const element = (text: string) =>
  [...box.querySelectorAll('*')].findLast(({ textContent }) => textContent === text) ?? null;
const press = (text: string) => touch(() => element(text));
const open = async (widget: React.ReactNode, barrierDismissible = false) => {
  void showDialog(navigator, { builder: () => widget, barrierDismissible }).then(note('closed'));
  await untilStill(box);
};

beforeEach(() => {
  log = [];
  const page = <KivoGestureDetector style={{ height: '100%' }} onTap={note('page')} />;
  box = show(
    <Navigator
      ref={(widget) => {
        if (widget) navigator = widget;
      }}
      initialRoute={() => new BackGestureCustomerPageRoute({ builder: () => page })}
    />,
  );
});

const pressTwice = async (text: string) => {
  const place = middle(element(text));
  await tap(...place);
  await tapHastily(...place);
};
const pressKeyTwice = async (text: string) => {
  const press = () => element(text)?.dispatchEvent(new KeyboardEvent('keydown', { key: 'Enter', bubbles: true }));
  press();
  press();
};

test.each([
  ['finger', pressTwice],
  ['key', pressKeyTwice],
])(
  'pressing a dialog’s button twice with a %s closes only that dialog, and runs the action once',
  async (_, pressTwice) => {
    await open(<KivoDialog title="below" positive="stay" />);
    await open(<KivoDialog title="above" positive="go" positiveCallBack={note('action')} />);
    await pressTwice('go');
    await until(() => !element('above'));
    expect(log).toEqual(['closed', 'action']);
    expect(element('below')).not.toBeNull();
  },
);

test('a long message is shown whole if it fits into six lines, even if lines then end within a clause', async () => {
  await open(<KivoDialog message={'一起学习的队友们，'.repeat(9)} />);
  const { scrollHeight, clientHeight } = box.querySelector('p') as Element;
  expect(scrollHeight).toBe(clientHeight);
});

test('with automaticPop false, a button runs its action and leaves the dialog open', async () => {
  await open(<KivoDialog title="title" negative="later" negativeCallBack={note('action')} automaticPop={false} />);
  await press('later');
  await untilStill(box);
  expect(log).toEqual(['action']);
});

test.each([
  ['by default, a tap on the card leaves the dialog open', 'on the card', {}, false, []],
  [
    'with dismissOnTouchContentArea, a tap on the card closes the dialog',
    'on the card',
    { dismissOnTouchContentArea: true },
    false,
    ['closed'],
  ],
  [
    'with automaticPop false, a tap on the card leaves the dialog open, even with dismissOnTouchContentArea',
    'on the card',
    { dismissOnTouchContentArea: true, automaticPop: false },
    false,
    [],
  ],
  ['with barrierDismissible alone, a tap on the card leaves the dialog open', 'on the card', {}, true, []],
  [
    'with dismissOnTouchContentArea alone, a tap beside the card leaves the dialog open',
    'beside the card',
    { dismissOnTouchContentArea: true },
    false,
    [],
  ],
  ['with barrierDismissible, a tap beside the card closes the dialog', 'beside the card', {}, true, ['closed']],
])('%s', async (_, place, props, barrierDismissible, expected) => {
  await open(<KivoDialog title="title" {...props} />, barrierDismissible);
  await (place === 'on the card' ? press('title') : tap(200, 60));
  await untilStill(box);
  expect(log).toEqual(expected);
});

test('with dismissOnTouchOutside, a tap beside the card closes a dialog that refuses the back key', async () => {
  const builder = () => <KivoDialog title="title" />;
  const options = { builder, dismissOnTouchOutside: true, onWillPop: () => false };
  void UIUtil.showDialogWithSafeArea(navigator, options).then(note('closed'));
  await untilStill(box);
  await navigator.maybePop();
  await press('title');
  await untilStill(box);
  expect(log).toEqual([]);
  await tap(200, 60);
  await untilStill(box);
  expect(log).toEqual(['closed']);
});

test.each([
  ['under a title, a body of 300 px doesn’t fade at its end', 300, 'title', false],
  ['under a title, a body of 301 px fades at its end', 301, 'title', true],
  ['without a title, a body of 332 px doesn’t fade at its end', 332, undefined, false],
  ['without a title, a body of 333 px fades at its end', 333, undefined, true],
])('%s', async (_, height, title, isFaded) => {
  await open(<KivoDialog title={title} messageWidget={<div style={{ height }}>body</div>} />);
  // The dialog measures its body after 50 ms.
  await delay(60);
  await frame();
  expect(findFade() !== null).toBe(isFaded);
});

test('the fade below a long body disappears once the body is scrolled nearly to its end', async () => {
  await open(<KivoDialog title="title" messageWidget={<div style={{ height: 400 }}>body</div>} />);
  await until(findFade);
  const [x, y] = middle(element('body'));
  const finger = await Finger.down(x, y);
  const seen = [];
  for (const way of [60, 130, 60]) {
    await finger.glide(x, y - way);
    seen.push(findFade() !== null);
  }
  await finger.up();
  expect(seen).toEqual([true, false, true]);
});

test('on a low screen the body scrolls, and the buttons stay on the screen', async () => {
  box.style.height = '300px';
  await open(<KivoDialog title="title" messageWidget={<div style={{ height: 290 }}>body</div>} positive="go" />);
  expect(element('title')?.getBoundingClientRect().top).toBeGreaterThan(0);
  expect(element('go')?.getBoundingClientRect().bottom).toBeLessThanOrEqual(300);
  const [x, y] = middle(element('title'));
  const bodyTop = () => element('body')?.getBoundingClientRect().top ?? 0;
  const before = bodyTop();
  await swipe([x, y + 60], [x, y - 40]);
  expect(bodyTop()).toBeLessThan(before);
});

test('each link of a line runs its own action, and all other text none', async () => {
  await open(
    <KivoDialog.textListStyle
      title="title"
      contents={['first', 'read terms and privacy here']}
      urlLinkRanges={{
        1: [
          { start: 5, end: 10 },
          { start: 15, end: 22 },
        ],
      }}
      linkOnTaps={{ 1: [note('terms'), note('privacy')] }}
    />,
  );
  expect(element('read terms and privacy here')).not.toBeNull();
  for (const text of ['privacy', 'first', 'terms']) await press(text);
  expect(log).toEqual(['privacy', 'terms']);
});

function findFade(): Element | null {
  return [...box.querySelectorAll('*')].find((each) => getComputedStyle(each).backgroundImage !== 'none') ?? null;
}
