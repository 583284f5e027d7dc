import { beforeEach, expect, test } from 'vitest';
import '../theme.css';
import { DateUtils } from '~/toolkit/date-utils';
import { Navigator } from '~/toolkit/navigation/navigator';
import { BackGestureCustomerPageRoute } from '~/toolkit/navigation/page-route';
import { Finger, frame, middle, show, swipe, tap } from '~/toolkit/touch.testing';
import { StatefulWidget } from '~/toolkit/widget';
import { untilStill } from '../rest.testing';
import { chooseTime } from './choose-time';
import { KivoDoubleRowPicker } from './double-row-picker';
import { KivoSettingRemindTimePicker } from './remind-time-picker';
import { KivoTimePicker } from './time-picker';

let navigator: Navigator;
let box: HTMLElement;

beforeEach(() => {
  box = show(
    <Navigator
      ref={(widget) => {
        if (widget) navigator = widget;
      }}
      initialRoute={() => new BackGestureCustomerPageRoute({ builder: () => 'page' })}
    />,
  );
});

const wheel = (name: string) => box.querySelector(`[aria-label=${name}]`);
const shownTime = () => ['小时', '分钟'].map((name) => wheel(name)?.getAttribute('aria-valuetext')).join(':');
const button = (text: string) =>
  [...box.querySelectorAll('[role=button]')].find(({ textContent }) => textContent === text) ?? null;

async function turnWheel(name: string, items: number) {
  const [x, y] = middle(wheel(name));
  const finger = await Finger.down(x, y);
  await finger.glide(x, y - items * 40 - 18 * Math.sign(items), 20);
  await finger.up(100);
  await untilStill(box);
}

test('the reminder’s time picker reports the chosen time, and whether the learner has changed it', async () => {
  const reported: unknown[] = [];
  const openReminderPicker = async (time: string) => {
    const onSelected = (...choice: unknown[]) => reported.push(choice);
    KivoSettingRemindTimePicker.showPicker(navigator, onSelected, DateUtils.time24Parse(time));
    await untilStill(box);
  };
  await openReminderPicker('08:58');
  expect(shownTime()).toBe('08:55');
  await tap(...middle(wheel('小时')));
  await untilStill(box);
  await tap(...middle(button('确定')));
  await untilStill(box);
  expect(reported).toEqual([[false, '08', '55']]);

  await openReminderPicker('21:02');
  await turnWheel('小时', -1);
  const confirmPlace = middle(button('确定'));
  await tap(...confirmPlace);
  await tap(...confirmPlace);
  await untilStill(box);
  expect(reported.slice(1)).toEqual([[true, '20', '00']]);

  await openReminderPicker('10:00');
  await tap(...middle(button('取消')));
  await untilStill(box);
  expect(reported).toHaveLength(2);
  expect(navigator.routes).toHaveLength(1);
});

test.each([
  ['07:30', '7:30', '05:30'],
  ['07:50', '8:00', '06:00'],
  ['23:50', '0:00', '22:00'],
])('a time picker opened for %s begins at %s, the nearest half hour', async (time, first, earlier) => {
  const reported: string[] = [];
  const report = (chosen: Date) => reported.push(DateUtils.time24Format(chosen));
  KivoTimePicker.showDateTimePicker(navigator, undefined, undefined, report, DateUtils.time24Parse(time));
  await untilStill(box);
  expect(shownTime()).toBe(first);
  expect(reported).toEqual([]);
  await turnWheel('小时', -2);
  expect(reported.at(-1)).toBe(earlier);
  await tap(...middle(button('确定')));
  await untilStill(box);
  expect(navigator.routes).toHaveLength(2);
});

test('the half hour that the wheels begin with can be chosen without turning them', async () => {
  const chosen: string[] = [];
  chooseTime(navigator, '20:55', (time) => chosen.push(time));
  await untilStill(box);
  expect(shownTime()).toBe('21:00');
  await tap(...middle(button('确定')));
  await untilStill(box);
  expect(chosen).toEqual(['21:00']);
});

test('pressing Enter on “确定” three times closes only the time picker, not the page below it', async () => {
  const chosen: string[] = [];
  void navigator.push(new BackGestureCustomerPageRoute({ builder: () => 'plan' }));
  chooseTime(navigator, '20:00', (time) => chosen.push(time));
  await untilStill(box);
  for (let i = 0; i < 3; i++) {
    button('确定')?.dispatchEvent(new KeyboardEvent('keydown', { key: 'Enter', bubbles: true, cancelable: true }));
    await frame();
  }
  await untilStill(box);
  expect(navigator.routes).toHaveLength(2);
  expect(chosen).toEqual(['20:00']);
});

test('a two-column wheel keeps turning while its parent rebuilds, and goes to a row that the parent sets', async () => {
  const numbers = Array.from({ length: 30 }, (_, number) => number);
  class Owner extends StatefulWidget {
    private _index = 3;
    override build() {
      const choose = (index: number) => {
        this.setState(() => {
          this._index = index === 29 ? 0 : index;
        });
      };
      return (
        <KivoDoubleRowPicker
          aria-label="计划"
          initialIndex={this._index}
          leftNumbers={numbers}
          rightNumbers={numbers}
          listener={choose}
        />
      );
    }
  }
  box = show(<Owner />);
  const valueNow = () => wheel('计划')?.getAttribute('aria-valuenow');
  expect(valueNow()).toBe('3');
  const [x, y] = middle(wheel('计划'));
  await swipe([x, y + 60], [x, y - 60], 5);
  await untilStill(box);
  expect(Number(valueNow())).toBeGreaterThan(8);
  wheel('计划')?.dispatchEvent(new KeyboardEvent('keydown', { key: 'End', bubbles: true }));
  await untilStill(box);
  expect(valueNow()).toBe('0');
});
