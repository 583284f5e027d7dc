import { expect, test } from 'vitest';
import { frameTime } from '../clock';
import { WheelTurns } from './wheel-turns';

type Step = [pause: number, delta: number];

const notches = (pause: number): Step[] => [120, 120, 120].map((delta) => [pause, delta]);

/** A push of the fingers, and what the system makes of it for two seconds after they have left. */
function swipe(speed: number): Step[] {
  const shares = [0.1, 0.4, 0.8, ...Array.from({ length: 120 }, (_, frame) => 0.97 ** frame)];
  return shares.map((share) => [frameTime, Math.ceil(share * speed)]);
}

/** As the steps come to a page that is busy for five frames: as one. */
function heldUp(steps: Step[]): Step[] {
  const missed = steps.slice(30, 35);
  const sum: Step = [missed.length * frameTime, missed.reduce((way, [, delta]) => way + delta, 0)];
  return [...steps.slice(0, 30), sum, ...steps.slice(35)];
}

test.each<[string, Step[], number]>([
  ['three notches of a mouse’s wheel', notches(500), 3],
  ['a spin of a mouse’s wheel', notches(40), 1],
  ['a swipe on a touch pad', swipe(60), 1],
  ['a swipe on a touch pad while the page is busy', heldUp(swipe(60)), 1],
  ['a long push on a touch pad', Array.from({ length: 60 }, () => [frameTime, 15]), 1],
  ['two swipes on a touch pad, the second a weaker one,', [...swipe(80).slice(0, 40), ...swipe(50)], 2],
])('%s: as many turns as are meant', (_, steps, turns) => {
  const wheel = new WheelTurns();
  let time = 0;
  const count = steps.filter(([pause, delta]) => {
    time += pause;
    return wheel.isTurn(delta, time);
  }).length;
  expect(count).toBe(turns);
});
