import { beforeEach, expect, test, vi } from 'vitest';
import '~/kit/theme.css';
import { KivoGestureDetector } from '~/toolkit/gestures/gesture-detector';
import { Navigator } from '~/toolkit/navigation/navigator';
import { BackGestureCustomerPageRoute } from '~/toolkit/navigation/page-route';
import { routeOf } from '~/toolkit/navigation/route-view';
import { Finger, middle, show, swipe, tap, until } from '~/toolkit/touch.testing';
import { CupertinoPickerKivo } from '../pickers/wheel-picker';
import { untilStill } from '../rest.testing';
import { type BottomSheetOptions, Direction, kivoShowModalBottomSheet } from './bottom-sheet';

let navigator: Navigator;
let box: HTMLElement;
let results: unknown[];

const page = () => new BackGestureCustomerPageRoute({ builder: () => <div>page</div> });
const element = (text: string) =>
  [...box.querySelectorAll('*')].findLast(({ textContent }) => textContent === text) ?? null;
const top = (text: string) => element(text)?.getBoundingClientRect().top ?? Number.NaN;

/** Opens a sheet 400 px high, with a title, a wheel and a button. */
const open = async (options: Omit<BottomSheetOptions, 'builder'> = {}) => {
  const builder: BottomSheetOptions['builder'] = (context) => (
    <div style={{ width: 300, height: 400, background: '#eee' }}>
      <h2 style={{ height: 100 }}>title</h2>
      <div style={{ height: 200 }}>
        <CupertinoPickerKivo aria-label="wheel" itemExtent={40}>
          {['one', 'two', 'three', 'four', 'five', 'six'].map((item) => (
            <span key={item}>{item}</span>
          ))}
        </CupertinoPickerKivo>
      </div>
      <KivoGestureDetector onTap={() => routeOf(context)?.close('done')}>choose</KivoGestureDetector>
    </div>
  );
  void kivoShowModalBottomSheet(navigator, { builder, ...options }).then((result) => results.push(result));
  await untilStill(box);
};

beforeEach(() => {
  results = [];
  box = show(
    <Navigator
      ref={(widget) => {
        if (widget) navigator = widget;
      }}
      initialRoute={page}
    />,
  );
});

test('a finger on the wheel turns only the wheel, a finger on the title drags the sheet', async () => {
  await open();
  const title = top('title');
  const [x, y] = middle(element('one'));
  await swipe([x, y], [x, y - 60]);
  expect(top('title')).toBe(title);
  const wheel = box.querySelector('[aria-label=wheel]');
  await until(() => wheel?.getAttribute('aria-valuetext') !== 'one');
  const finger = await Finger.down(150, title + 20);
  await finger.glide(150, title + 120, 20);
  expect(top('title') - title).toBeGreaterThan(75);
  await finger.up(100);
  await untilStill(box);
  expect(top('title')).toBe(title);
  expect(results).toEqual([]);
});

test('a tap between a sheet’s card and the edge of the screen closes the sheet', async () => {
  const builder = () => <div style={{ height: 100, margin: 20, background: '#eee' }}>card</div>;
  void kivoShowModalBottomSheet(navigator, { builder }).then((result) => results.push(result));
  await untilStill(box);
  await tap(innerWidth / 2, innerHeight - 10);
  await until(() => results.length);
});

test('with reduced motion, a sheet opens and closes without an animation', async () => {
  vi.spyOn(window, 'matchMedia').mockReturnValue({ matches: true } as MediaQueryList);
  void open();
  const route = navigator.currentRoute;
  expect(route?.animation.value).toBe(1);
  route?.close();
  await until(() => !element('title'));
});

test.each([
  ['slowly by less than half its height stays', 180, 100, {}, false],
  ['slowly by more than half its height closes', 240, 100, {}, true],
  ['down with a flick closes', 90, 0, {}, true],
  ['by more than half its height stays if enableDrag is false', 240, 100, { enableDrag: false }, false],
])('a sheet dragged %s', async (_, distance, pause, options, isClosed) => {
  await open(options);
  const y = top('title') + 20;
  const finger = await Finger.down(150, y);
  await finger.glide(150, y + distance, pause ? 12 : 4);
  await finger.up(pause);
  await untilStill(box);
  expect([results, element('title') === null]).toEqual(isClosed ? [[undefined], true] : [[], false]);
});

test.each([
  ['a button of the sheet closes it with a result', {}, () => middle(element('choose')), ['done']],
  [
    'the title of a sheet closes the sheet, even if barrierDismissibleFlag is false',
    { barrierDismissibleFlag: false },
    () => middle(element('title')),
    [undefined],
  ],
  ['a wheel on the sheet closes the sheet', {}, () => middle(element('one')), [undefined]],
  ['the page closes the sheet', {}, () => [150, 50], [undefined]],
  [
    'the page leaves the sheet open if barrierDismissibleFlag is false',
    { barrierDismissibleFlag: false },
    () => [150, 50],
    [],
  ],
  ['the page closes a sheet from the right', { direction: Direction.right }, () => [40, 50], [undefined]],
])('a tap on %s', async (_, options, place, expected) => {
  await open(options);
  const [x = 0, y = 0] = place();
  await tap(x, y);
  await untilStill(box);
  expect(results).toEqual(expected);
});

test('the content of a sheet keeps its size, and touches the edge that the sheet slides in from', async () => {
  const sheetInsets = () => {
    const sheet = element('title')?.parentElement?.getBoundingClientRect();
    return sheet && [sheet.left, sheet.top, innerWidth - sheet.right, innerHeight - sheet.bottom];
  };
  await open();
  expect(sheetInsets()).toEqual([0, innerHeight - 400, innerWidth - 300, 0]);
  await navigator.maybePop();
  await untilStill(box);
  await open({ direction: Direction.right });
  expect(sheetInsets()).toEqual([innerWidth - 300, 0, 0, innerHeight - 400]);
});

test('a sheet below another page closes without closing that page', async () => {
  await open();
  const sheet = navigator.currentRoute;
  void navigator.push(page());
  sheet?.close('late');
  await untilStill(box);
  expect(results).toEqual(['late']);
  expect(navigator.routes).toHaveLength(2);
});
