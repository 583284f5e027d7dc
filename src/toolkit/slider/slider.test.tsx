import { expect, test } from 'vitest';
import { delay } from '../clock';
import { KivoSingleChildScrollView } from '../scrolling/scroll-view';
import { Finger, frame, show, swipe, tap } from '../touch.testing';
import { StatefulWidget } from '../widget';
import { KivoSlider } from './slider';

const log: string[] = [];

class Owner extends StatefulWidget<{ max?: number }> {
  value = 20;
  override build() {
    const note = (name: string) => (value: number) => log.push(`${name} ${Math.round(value)}`);
    return (
      <div style={{ width: 200 + 48, height: 40 }}>
        <KivoSlider
          value={this.value}
          min={0}
          max={this.props.max ?? 100}
          onChangeStart={note('start')}
          onChangeEnd={note('end')}
          onChanged={(value) => {
            note('change')(value);
            this.setState(() => {
              this.value = value;
            });
          }}
        />
      </div>
    );
  }
}

const scrollingPage = (
  <KivoSingleChildScrollView>
    <Owner />
    <div style={{ height: 3000 }} />
  </KivoSingleChildScrollView>
);
/** Where a value from 0 to 100 lies on the track, which begins 24 pixels from the left and is 200 wide. */
const xOf = (value: number) => 24 + value * 2;

test('on a scrolling page only a tap or a sideways drag moves the thumb', async () => {
  log.length = 0;
  show(scrollingPage);
  const finger = await Finger.down(xOf(50), 20);
  await delay(700);
  expect(log).toEqual([]);
  await finger.up();
  expect(log).toEqual(['start 20', 'change 50', 'end 50']);
  log.length = 0;
  await swipe([xOf(80), 20], [xOf(80), 300]);
  expect(log).toEqual([]);
  await delay(600);
  await swipe([xOf(50), 20], [xOf(90), 20]);
  expect(log[0]).toBe('start 50');
  expect(log.at(-1)).toBe('end 90');
});

test('outside a scroll view, the thumb jumps to the finger at once, and stops at the end of the track', async () => {
  log.length = 0;
  show(<Owner />);
  const finger = await Finger.down(xOf(60), 20);
  await delay(20);
  expect(log).toEqual(['start 20', 'change 60']);
  await finger.glide(xOf(150), 20);
  await finger.up();
  expect(log.at(-1)).toBe('end 100');
});

test('a slider with an empty range takes no touch', async () => {
  log.length = 0;
  show(<Owner max={0} />);
  await tap(xOf(60), 20);
  expect(log).toEqual([]);
});

test('an arrow key moves the thumb a step and reports start, change and end; enter and space do nothing', async () => {
  log.length = 0;
  const slider = show(<Owner />).querySelector('[role=slider]');
  for (const key of ['Enter', ' ', 'ArrowRight', 'ArrowLeft']) {
    slider?.dispatchEvent(new KeyboardEvent('keydown', { key, bubbles: true, cancelable: true }));
    await frame();
  }
  expect(log).toEqual(['start 20', 'change 25', 'end 25', 'start 25', 'change 20', 'end 20']);
});
