import { beforeEach, expect, test } from 'vitest';
import '~/kit/theme.css';
import { delay } from '~/toolkit/clock';
import { Navigator } from '~/toolkit/navigation/navigator';
import { BackGestureCustomerPageRoute } from '~/toolkit/navigation/page-route';
import { middle, show, tap, until } from '~/toolkit/touch.testing';
import { EyeBlinkSmallDialog } from './eye-blink-small-dialog';

let navigator: Navigator;
let box: HTMLElement;
let log: string[];

const note = (entry: string) => () => void log.push(entry);
const press = (text: string) =>
  tap(...middle([...box.querySelectorAll('*')].findLast(({ textContent }) => textContent === text) ?? null));

beforeEach(() => {
  log = [];
  box = show(
    <Navigator
      ref={(widget) => {
        if (widget) navigator = widget;
      }}
      initialRoute={() => new BackGestureCustomerPageRoute({ builder: () => 'page' })}
    />,
  );
});

test.each([
  ['a tap on the title closes the sheet', true, () => press('title'), ['closed']],
  ['a tap on the title leaves the dialog open', false, () => press('title'), []],
  ['a tap above the card closes the sheet', true, () => tap(200, 40), ['closed']],
  ['a tap above the card leaves the dialog open', false, () => tap(200, 40), []],
  ['the back key closes the sheet', true, () => navigator.maybePop(), ['closed']],
  ['the back key closes the dialog', false, () => navigator.maybePop(), ['closed']],
  ['the first button closes the sheet, then runs its action', true, () => press('yes'), ['closed', 'yes']],
  ['the second button closes the dialog, then runs its action', false, () => press('no'), ['closed', 'no']],
])('%s', async (_, bottomSheetStyle, act, expected) => {
  const dialog = EyeBlinkSmallDialog.showEyeBlinkDialog(navigator, {
    bottomSheetStyle,
    title: 'title',
    positiveButtonText: 'yes',
    positiveListener: note('yes'),
    negativeButtonText: 'no',
    negativeListener: note('no'),
  });
  void dialog.then(note('closed'));
  await until(() => navigator.currentRoute?.animation.status === 'completed');
  await act();
  await until(() => log.length >= expected.length);
  await delay(0);
  expect(log).toEqual(expected);
});
