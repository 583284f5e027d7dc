import { beforeEach, expect, onTestFinished, test, vi } from 'vitest';
import { delay } from '../clock';
import { Navigator } from '../navigation/navigator';
import { BackGestureCustomerPageRoute } from '../navigation/page-route';
import { setTargetPlatform } from '../platform';
import { PageController } from '../scrolling/page-controller';
import { KivoSpecialPageView } from '../scrolling/page-view';
import { irrevocable, noteMovement, toggling } from '../stillness';
import { TextField } from '../text/text-field';
import {
  Finger,
  isPlaceSeen,
  moveAsInLife,
  pathFrom,
  show,
  swipe,
  tap,
  tapFirst,
  tapHastily,
  until,
} from '../touch.testing';
import { StatefulWidget } from '../widget';
import { isTapMeant } from './gesture-binding';
import { KivoGestureDetector } from './gesture-detector';

const log: string[] = [];
const note = (text: string) => () => {
  log.push(text);
};
const boxStyle = { position: 'absolute', inset: 0 } as const;
beforeEach(() => {
  log.length = 0;
});

test('the innermost box gets a tap, which is cancelled if the finger drags an outer box instead', async () => {
  show(
    <KivoGestureDetector style={boxStyle} onTap={note('outer')} onVerticalDragStart={note('drag')}>
      <KivoGestureDetector
        style={{ height: 100 }}
        onTapDown={note('down')}
        onTap={note('inner')}
        onTapCancel={note('cancel')}
      />
    </KivoGestureDetector>,
  );
  await tap(50, 50);
  await tap(50, 300);
  expect(log).toEqual(['down', 'inner', 'outer']);
  log.length = 0;
  const finger = await Finger.down(50, 50);
  await until(() => log.length);
  await finger.glide(50, 150);
  await finger.up();
  expect(log).toEqual(['down', 'cancel', 'drag']);
});

class Steps extends StatefulWidget {
  private _step = 0;

  private readonly _next = () => {
    note(`step ${this._step}`)();
    this.setState(() => {
      this._step++;
    });
  };

  override build() {
    return (
      <KivoGestureDetector style={boxStyle} onTap={note('around')} onVerticalDragStart={note('drag')}>
        <KivoGestureDetector
          key={this._step}
          aria-label={`step ${this._step}`}
          style={{ height: 100 }}
          onTap={this._next}
        />
        <KivoGestureDetector style={{ height: 100 }} onTap={note('letter')} />
      </KivoGestureDetector>
    );
  }
}

test('a hasty second tap presses neither the button that the first tap brought, nor the box around it', async () => {
  show(<Steps />);
  await tap(50, 50);
  await tapHastily(50, 50);
  for (let i = 0; i < 3; i++) await tapHastily(50, 150);
  await tap(50, 50);
  expect(log).toEqual(['step 0', 'letter', 'letter', 'letter', 'step 1']);
});

test('a quick second tap on the same spot presses a new button there only if it has the same name', async () => {
  await moveAsInLife();
  const button = (name: string, top: number) => (
    <KivoGestureDetector style={{ ...boxStyle, top }} aria-label={name} onTap={() => {}} />
  );
  show(
    <>
      <Steps />
      {button('back', 200)}
      {button('buy', 300)}
    </>,
  );
  let tapTime = 0;
  const press = async (y: number) => {
    addEventListener('pointerdown', ({ timeStamp }) => (tapTime = timeStamp), { once: true });
    await (await Finger.down(50, y)).up();
  };
  const isMeant = (buttonY: number, [x, y]: [number, number], time: number) =>
    isTapMeant(pathFrom(document.elementFromPoint(50, buttonY)), { x, y }, time);

  await press(50);
  const knownTime = performance.now() + 250;
  expect(isMeant(50, [50, 50], tapTime + 600)).toBe(false);
  expect(isMeant(50, [150, 50], knownTime)).toBe(true);
  expect(isMeant(50, [50, 50], knownTime + 370)).toBe(true);

  await press(250);
  // The whole screen moves, as when a page closes.
  noteMovement();
  expect(isMeant(250, [50, 250], tapTime + 600)).toBe(true);
  expect(isMeant(350, [50, 250], tapTime + 600)).toBe(false);
  expect(isMeant(350, [150, 250], tapTime + 600)).toBe(true);

  // Two keys side by side, typed in quick succession on a page that has just come to rest.
  noteMovement();
  await delay(50);
  await press(150);
  expect(isMeant(350, [50, 150], tapTime + 100)).toBe(true);
});

test('an irrevocable button that replaces a tapped one of another name ignores taps for a second', async () => {
  await moveAsInLife();
  class Cards extends StatefulWidget {
    private _count = 0;

    override build() {
      const isFirstCard = this._count === 0;
      return (
        <KivoGestureDetector
          key={this._count}
          style={boxStyle}
          aria-label={isFirstCard ? 'next' : 'never again'}
          {...(!isFirstCard && irrevocable)}
          onTap={() => this.setState(() => void this._count++)}
        />
      );
    }
  }
  show(<Cards />);
  const countsAfterNext = await tapFirst(50, 50);
  expect(countsAfterNext(990)).toBe(false);
  const countsAfterNever = await tapFirst(50, 50);
  const now = performance.now();
  expect(countsAfterNever(610)).toBe(false);
  expect(isPlaceSeen(50, 50, now + 650)).toBe(true);
});

test('a double tap on a toggling button counts once, and a quick tap on its neighbour counts as well', async () => {
  show(
    ['a', 'b'].map((name, index) => (
      <KivoGestureDetector
        key={name}
        style={{ ...boxStyle, left: index * 20, width: 20 }}
        {...toggling}
        onTap={note(name)}
      />
    )),
  );
  await tap(10, 50);
  await tapHastily(10, 50);
  await tapHastily(30, 50);
  await tap(10, 50);
  expect(log).toEqual(['a', 'b', 'a']);
});

test('a single tap waits for a possible double tap, and a long press isn’t also reported as a tap', async () => {
  show(
    <KivoGestureDetector
      style={boxStyle}
      onTap={note('tap')}
      onDoubleTap={note('double')}
      onLongPress={note('long')}
    />,
  );
  const isKeptWaiting = new Promise<boolean>((resolve) => {
    addEventListener('pointerup', () => setTimeout(() => resolve(log.length === 0), 200), { once: true });
  });
  await tap(50, 50);
  expect(await isKeptWaiting).toBe(true);
  await delay(350);
  expect(log).toEqual(['tap']);
  // Both taps are sent together, or a busy machine would deliver the second one too late.
  await Promise.all([Finger.tap([[50, 50]]), Finger.tap([[50, 50]], 0)]);
  await delay(350);
  expect(log).toEqual(['tap', 'double']);
  const finger = await Finger.down(50, 50);
  await delay(550);
  await finger.up();
  await delay(350);
  expect(log).toEqual(['tap', 'double', 'long']);
});

test.each([
  ['a drag calls onPanStart on a box without other callbacks', { onPanStart: note('pan') }, ['pan']],
  [
    'a drag doesn’t call onPanStart on a box whose only other callback is onTap',
    { onPanStart: note('pan'), onTap: note('tap') },
    [],
  ],
  [
    'a drag calls onVerticalDragDown on a box that also has onVerticalDragUpdate',
    { onVerticalDragDown: note('vertical down'), onVerticalDragUpdate: () => {} },
    ['vertical down'],
  ],
  [
    'a vertical drag doesn’t call the callbacks for horizontal drags',
    { onHorizontalDragEnd: note('horizontal'), onVerticalDragStart: note('vertical') },
    ['vertical'],
  ],
])('%s', async (_, callbacks, expected) => {
  show(<KivoGestureDetector style={boxStyle} {...callbacks} />);
  const finger = await Finger.down(50, 50);
  await finger.glide(50, 200);
  await finger.up();
  expect(log).toEqual(expected);
});

test('a drag reports its distance and its speed, and no speed if the finger rested at the end', async () => {
  const endVelocities: number[] = [];
  let distance = 0;
  show(
    <KivoGestureDetector
      style={boxStyle}
      onVerticalDragUpdate={({ primaryDelta }) => {
        distance += primaryDelta;
      }}
      onVerticalDragEnd={({ primaryVelocity }) => endVelocities.push(primaryVelocity)}
    />,
  );
  const flung = await Finger.down(50, 50);
  await flung.glide(50, 250, 10);
  await flung.up();
  expect(distance).toBeGreaterThan(150);
  expect(endVelocities[0]).toBeGreaterThan(300);
  const rested = await Finger.down(50, 50);
  await rested.glide(50, 250, 10);
  await rested.up(100);
  expect(endVelocities[1]).toBe(0);
});

test('a cancelled touch is no tap, and taps still work after a callback has failed', async () => {
  vi.spyOn(console, 'error').mockImplementation(() => {});
  show(
    <KivoGestureDetector
      style={boxStyle}
      onTap={() => {
        log.push('tap');
        throw new Error('broken');
      }}
    />,
  );
  const finger = await Finger.down(50, 50);
  await finger.cancel();
  expect(log).toEqual([]);
  await tap(50, 50);
  await tap(50, 50);
  expect(log).toEqual(['tap', 'tap']);
});

test('after a tap has removed a box, the click that the browser sends for that tap presses nothing below', async () => {
  const page = show(
    <>
      <button type="button" style={{ ...boxStyle, width: '100%' }} onClick={note('below')}>
        below
      </button>
      <KivoGestureDetector style={{ ...boxStyle, zIndex: 1 }} onTap={() => page.querySelector('[role]')?.remove()} />
    </>,
  );
  await tap(50, 50);
  await delay(400);
  expect(log).toEqual([]);
});

test('a touch on an element that a browser extension has put above the page reaches that element', async () => {
  show(<KivoGestureDetector style={boxStyle} onTap={note('page')} />);
  const host = document.body.appendChild(document.createElement('div'));
  onTestFinished(() => host.remove());
  host.style.cssText = 'position: fixed; inset: 0';
  const field = host.attachShadow({ mode: 'open' }).appendChild(document.createElement('input'));
  field.style.cssText = 'width: 100%; height: 100%';
  field.onclick = note('extension');
  await tap(50, 50);
  await expect.poll(() => log).toEqual(['extension']);
  expect(document.activeElement).toBe(host);
});

test('a touch just beside a button presses it, unless the finger is on a neighbour that takes taps', async () => {
  const at = (top: number, height: number, left = 0, width = 200) =>
    ({ position: 'absolute', top, height, left, width }) as const;
  show(
    <>
      <KivoGestureDetector style={at(0, 60)} onTap={note('upper row')}>
        <KivoGestureDetector style={at(10, 40, 150, 50)} onTap={note('sound')} />
      </KivoGestureDetector>
      <KivoGestureDetector style={at(60, 60)} onTap={note('lower row')}>
        <KivoGestureDetector style={at(0, 60, 150, 50)} onTap={note('delete')} />
      </KivoGestureDetector>
      <KivoGestureDetector style={at(120, 300)} onVerticalDragStart={note('list')} />
      <KivoGestureDetector style={at(420, 60)} onTap={note('go on')} />
      <TextField style={at(480, 40, 0, 150)} aria-label="code" />
      <KivoGestureDetector style={at(480, 40, 150, 50)} onTap={note('send')}>
        <div style={at(12, 16, 0, 7)} />
      </KivoGestureDetector>
    </>,
  );
  await tap(175, 57);
  await tap(145, 90);
  await swipe([100, 417], [100, 300]);
  await tap(100, 417);
  await tap(147, 500);
  await expect.poll(() => document.activeElement?.ariaLabel).toBe('code');
  expect(log).toEqual(['upper row', 'delete', 'list', 'go on']);
});

test('the enter key and a screen reader can press a button that has the focus', async () => {
  const page = show(<KivoGestureDetector style={boxStyle} onTap={note('tap')} aria-label="Go" />);
  const button = page.querySelector('[role=button]') as HTMLElement;
  button.focus();
  button.dispatchEvent(new KeyboardEvent('keydown', { key: 'Enter', bubbles: true }));
  await delay(750);
  button.click();
  expect(log).toEqual(['tap', 'tap']);
});

test('moves that a stuttering phone delivers all at once still make a flick', () => {
  let velocity = 0;
  const page = show(
    <KivoGestureDetector
      style={boxStyle}
      onVerticalDragEnd={(details) => {
        velocity = details.primaryVelocity;
      }}
    />,
  );
  const pointerEventAt = (type: string, milliseconds: number, clientY: number) => {
    const init = { pointerId: 77, pointerType: 'touch', buttons: 1, bubbles: true, clientX: 50, clientY };
    const event = new PointerEvent(type, init);
    Object.defineProperty(event, 'timeStamp', { value: 1000 + milliseconds });
    return event;
  };
  const target = page.querySelector('div') as Element;
  target.dispatchEvent(pointerEventAt('pointerdown', 0, 100));
  const coalescedMove = pointerEventAt('pointermove', 64, 260);
  Object.defineProperty(coalescedMove, 'getCoalescedEvents', {
    value: () => [16, 32, 48, 64].map((time) => pointerEventAt('pointermove', time, 100 + time * 2.5)),
  });
  target.dispatchEvent(coalescedMove);
  target.dispatchEvent(pointerEventAt('pointerup', 70, 260));
  expect(velocity).toBeCloseTo(2500, -2);
});

test('a touch whose end the browser never reported blocks no later touch', async () => {
  const page = show(
    <KivoGestureDetector style={boxStyle} onHorizontalDragStart={note('drag')} onHorizontalDragEnd={note('end')}>
      <KivoGestureDetector style={{ height: 100 }} onTap={note('tap')} />
    </KivoGestureDetector>,
  );
  for (const [type, clientX] of [
    ['pointerdown', 50],
    ['pointermove', 150],
  ] as const) {
    const init = { pointerId: 77, pointerType: 'touch', buttons: 1, bubbles: true, clientX, clientY: 300 };
    page.querySelector('div')?.dispatchEvent(new PointerEvent(type, init));
  }
  await tap(50, 50);
  expect(log).toEqual(['drag', 'end', 'tap']);
});

test('dragging works in a web view without getCoalescedEvents', async () => {
  const { getCoalescedEvents } = PointerEvent.prototype;
  Reflect.deleteProperty(PointerEvent.prototype, 'getCoalescedEvents');
  onTestFinished(() => void Object.assign(PointerEvent.prototype, { getCoalescedEvents }));
  show(<KivoGestureDetector style={boxStyle} onVerticalDragStart={note('drag')} />);
  const finger = await Finger.down(50, 50);
  await finger.glide(50, 150);
  await finger.up();
  expect(log).toEqual(['drag']);
});

test('a box with isTraced takes each finger at once, so that no pager or page around it moves', async () => {
  setTargetPlatform('ios');
  const pages = new PageController(1);
  let navigator: Navigator | undefined;
  const grid = (
    <KivoGestureDetector
      style={boxStyle}
      isTraced
      onPanDown={note('down')}
      onPanUpdate={({ globalPosition }) => log.push(String(globalPosition.x))}
      onPanEnd={note('end')}
    />
  );
  show(
    <Navigator
      ref={(widget) => {
        if (widget) navigator = widget;
      }}
      initialRoute={() => new BackGestureCustomerPageRoute({ builder: () => 'home' })}
    />,
  );
  const route = new BackGestureCustomerPageRoute({
    builder: () => <KivoSpecialPageView controller={pages} itemCount={3} itemBuilder={() => grid} />,
  });
  void navigator?.push(route);
  await until(() => route.animation.status === 'completed');
  const finger = await Finger.down(5, 300);
  await finger.move(205, 300);
  const secondFinger = await Finger.down(300, 500);
  await secondFinger.move(100, 500);
  await secondFinger.up();
  await finger.up();
  setTargetPlatform('other');
  expect(log).toEqual(['down', '205', 'end']);
  expect([pages.page, route.animation.value]).toEqual([1, 1]);
});
