import { expect, test, vi } from 'vitest';
import { frameTime } from '../clock';
import { wheelStep } from './wheel';

type Step = [pause: number, deltaX: number, deltaY: number, isBusy?: boolean];

const repeat = <T>(count: number, make: (index: number) => T) =>
  Array.from({ length: count }, (_, index) => make(index));
const notches = (pause: number, count: number) => repeat(count, (): Step => [pause, 0, 120]);

/** The steps of a swipe on a touch pad. After the fingers have left, the system sends more steps, ever smaller. */
function swipe(speed: number, { x = 0, y = 1, milliseconds = 2000 } = {}): Step[] {
  const speedFractions = [0.1, 0.4, 0.8, ...repeat(Math.floor(milliseconds / frameTime) - 3, (frame) => 0.96 ** frame)];
  const pauseOf = (index: number) => (index ? frameTime : 60);
  return speedFractions.map((share, index) => [
    pauseOf(index),
    Math.ceil(share * speed * x),
    Math.ceil(share * speed * y),
  ]);
}

/** The steps as they reach a page that is busy for some frames now and then: those of each busy time come as one. */
const mergeWhileBusy = (steps: Step[], frames: number) =>
  steps.flatMap((step, index) => {
    const indexInCycle = index % (2 * frames + 2);
    if (indexInCycle) return indexInCycle < frames ? [] : [step];
    const mergedSteps = steps.slice(index, index + frames);
    return [mergedSteps.reduce(([t, x, y], next) => [t + next[0], x + next[1], y + next[2], true])];
  });

const quickSwipe = { milliseconds: 300 };
let timeStamp = 0;
vi.useFakeTimers();

test.each<[string, Step[], number, number]>([
  ['three notches of a mouse’s wheel turn three pages', notches(500, 3), 0, 3],
  ['a wheel that is turned without a pause for two seconds turns four pages', notches(50, 40), 0, 4],
  ['three small scrolls to a side, with pauses between them, turn three pages', repeat(3, () => [400, 12, 0]), 3, 0],
  ['fingers that scroll slowly for two seconds turn one page', repeat(120, () => [frameTime, 0, 4]), 0, 1],
  ['a swipe on a touch pad turns one page', swipe(60), 0, 1],
  ['a swipe turns one page, even while the client is busy', mergeWhileBusy(swipe(60), 3), 0, 1],
  ['a swipe turns one page, even while the client hangs', mergeWhileBusy(swipe(60), 12), 0, 1],
  [
    'a weaker swipe turns a second page, even if the first swipe hasn’t died away yet',
    [...swipe(80, { milliseconds: 700 }), ...swipe(50)],
    0,
    2,
  ],
  ['quick swipes down, up and down turn three pages', [1, -1, 1].flatMap((y) => swipe(60, { y, ...quickSwipe })), 0, 3],
  ['a slanted swipe to a side turns one page, and none up or down', swipe(60, { x: 1, y: 0.5 }), 1, 0],
  [
    'a swipe down turns one page down and none sideways, even if it begins and ends with a slant',
    [[900, 6, 4], ...swipe(60), [frameTime, 7, 5]],
    0,
    1,
  ],
])('%s', (_, steps, sideways, down) => {
  vi.runAllTimers();
  timeStamp += 10_000;
  const pushes = { horizontal: 0, vertical: 0 };
  for (const [pause, deltaX, deltaY, isBusy] of steps) {
    timeStamp += pause;
    if (!isBusy) vi.advanceTimersByTime(pause);
    const { axis, isPush } = wheelStep({ deltaX, deltaY, shiftKey: false, timeStamp } as WheelEvent);
    if (isPush) pushes[axis]++;
  }
  expect(pushes).toEqual({ horizontal: sideways, vertical: down });
});
