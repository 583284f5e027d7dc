import { afterEach, expect, test } from 'vitest';
import './theme.css';
import { RecordingHost } from '~/host/host.testing';
import { setErrorHook } from '~/toolkit/errors';
import { KivoGestureDetector } from '~/toolkit/gestures/gesture-detector';
import { setTargetPlatform } from '~/toolkit/platform';
import { Signal } from '~/toolkit/signal';
import { Finger, middle, show, swipe, tap, until } from '~/toolkit/touch.testing';
import { StatefulWidget } from '~/toolkit/widget';
import { untilStill } from './rest.testing';
import { KivoCupertinoSwitch } from './switch';

afterEach(() => setTargetPlatform('other'));

class Owner extends StatefulWidget<{ refuses?: boolean; asked: boolean[] }> {
  private _value = false;

  override build() {
    return (
      <KivoCupertinoSwitch
        aria-label="提醒"
        activeColor="#7659FF"
        value={this._value}
        onChanged={(value) => {
          this.props.asked.push(value);
          if (this.props.refuses) return;
          this.setState(() => {
            this._value = value;
          });
        }}
      />
    );
  }
}

function thumbPosition(element: HTMLElement): string {
  const thumb = element.querySelector('[role=switch] > div > :last-child') as HTMLElement;
  return thumb.style.left;
}
const offPosition = '1.5px';
const onPosition = '21.5px';

test('a tap or a drag past the middle toggles a switch; after a shorter drag, its thumb slides back', async () => {
  const asked: boolean[] = [];
  const box = show(<Owner asked={asked} />);
  const [x, y] = middle(box.querySelector('[role=switch]'));
  const steps: [act: () => Promise<void>, asked: boolean[], thumb: string][] = [
    [() => tap(x, y), [true], onPosition],
    [() => tap(x, y), [true, false], offPosition],
    [() => swipe([x - 15, y], [x + 10, y]), [true, false], offPosition],
    [() => swipe([x - 15, y], [x + 17, y]), [true, false, true], onPosition],
    [() => swipe([x + 15, y], [x - 60, y]), [true, false, true, false], offPosition],
  ];
  for (const [act, expected, thumb] of steps) {
    await act();
    await untilStill(box);
    expect(asked).toEqual(expected);
    expect(thumbPosition(box)).toBe(thumb);
  }
});

test('the thumb of a switch slides back if the parent keeps the old value', async () => {
  const asked: boolean[] = [];
  const box = show(<Owner refuses asked={asked} />);
  const [x, y] = middle(box.querySelector('[role=switch]'));
  await tap(x, y);
  const finger = await Finger.down(x - 15, y);
  await finger.glide(x + 60, y);
  expect(thumbPosition(box)).not.toBe(offPosition);
  await finger.up();
  await untilStill(box);
  expect(thumbPosition(box)).toBe(offPosition);
  expect(asked).toEqual([true, true]);
});

test('the thumb of a switch stays where it was dragged until the promise from onChanged resolves', async () => {
  const answer = new Signal();
  const box = show(
    <KivoCupertinoSwitch aria-label="提醒" activeColor="#7659FF" value={false} onChanged={() => answer.reached} />,
  );
  const [x, y] = middle(box.querySelector('[role=switch]'));
  await swipe([x - 15, y], [x + 17, y]);
  await untilStill(box);
  expect(thumbPosition(box)).toBe(onPosition);
  answer.complete();
  await until(() => thumbPosition(box) === offPosition);
});

test.each([
  ['dragged back', ([x, y]: [number, number]) => swipe([x + 15, y], [x - 17, y])],
  ['tapped', ([x, y]: [number, number]) => tap(x, y)],
])('a switch dragged to "on", then %s while onChanged is still running, ends at "off"', async (_, change) => {
  const asked: boolean[] = [];
  const answers: Signal[] = [];
  const onChanged = (isOn: boolean) => {
    asked.push(isOn);
    const answer = new Signal();
    answers.push(answer);
    return answer.reached;
  };
  const box = show(<KivoCupertinoSwitch aria-label="提醒" activeColor="#7659FF" value={false} onChanged={onChanged} />);
  const [x, y] = middle(box.querySelector('[role=switch]'));
  await swipe([x - 15, y], [x + 17, y]);
  await untilStill(box);
  await change([x, y]);
  await untilStill(box);
  expect(asked).toEqual([true, false]);
  answers[0]?.complete();
  await untilStill(box);
  expect(thumbPosition(box)).toBe(offPosition);
});

test('a second tap on a switch takes back the first one, even while onChanged is still running', async () => {
  const asked: boolean[] = [];
  const answer = new Signal();
  const onChanged = (isOn: boolean) => {
    asked.push(isOn);
    return answer.reached;
  };
  const box = show(<KivoCupertinoSwitch aria-label="提醒" activeColor="#7659FF" value={false} onChanged={onChanged} />);
  const [x, y] = middle(box.querySelector('[role=switch]'));
  await tap(x, y);
  await tap(x, y);
  expect(asked).toEqual([true, false]);
  expect(thumbPosition(box)).toBe(offPosition);
});

test('the Enter key toggles a switch; a tap or a drag also makes an iPhone vibrate', async () => {
  const host = RecordingHost.install();
  const asked: boolean[] = [];
  const element = show(<Owner asked={asked} />).querySelector('[role=switch]') as HTMLElement;
  const [x, y] = middle(element);
  for (const platform of ['android', 'ios'] as const) {
    setTargetPlatform(platform);
    await tap(x, y);
    await swipe([x + 10, y], [x - 60, y]);
    await until(() => element.ariaChecked === 'false');
    expect(host.argumentsOf('haptics lightImpact')).toHaveLength(platform === 'ios' ? 2 : 0);
  }
  element.dispatchEvent(new KeyboardEvent('keydown', { key: 'Enter', bubbles: true }));
  expect(asked).toEqual([true, false, true, false, true]);
});

test('a switch without onChanged leaves taps to the widget around it', async () => {
  let taps = 0;
  const box = show(
    <KivoGestureDetector onTap={() => taps++}>
      <KivoCupertinoSwitch aria-label="提醒" activeColor="#7659FF" value />
    </KivoGestureDetector>,
  );
  await tap(...middle(box.querySelector('[role=switch]')));
  expect(taps).toBe(1);
});

test('after onChanged has failed, the next tap asks for the same value again', async () => {
  const failures: unknown[] = [];
  const previous = setErrorHook(({ error }) => failures.push(error));
  const asked: boolean[] = [];
  const onChanged = async (isOn: boolean) => {
    asked.push(isOn);
    throw new Error('no storage');
  };
  const box = show(<KivoCupertinoSwitch aria-label="提醒" activeColor="#7659FF" value={false} onChanged={onChanged} />);
  const place = middle(box.querySelector('[role=switch]'));
  for (const count of [1, 2]) {
    await tap(...place);
    await until(() => failures.length === count);
  }
  setErrorHook(previous);
  expect(asked).toEqual([true, true]);
});
