import { create } from '@bufbuild/protobuf';
import { expect, test } from 'vitest';
import { AwardType, ClockInPointSchema } from '~/data/messages';
import '~/kit/theme.css';
import { show } from '~/toolkit/touch.testing';
import { ClockInPathWidget, type ClockInPathWidgetProps } from './clock-in-path-widget';

const point = (pointType: AwardType, pointDays: number, pointCoins: number) =>
  create(ClockInPointSchema, { pointType, pointDays, pointCoins });
const points = [
  point(AwardType.Coin, 2, 20),
  point(AwardType.Coin, 4, 30),
  point(AwardType.Gift, 7, 200),
  point(AwardType.Gift, 9, 300),
];

function showPath(days: number, isNormal: boolean, more: Partial<ClockInPathWidgetProps> = {}) {
  const box = show(
    <ClockInPathWidget clockInPoints={points} continueClockInDays={days} isNormal={isNormal} width={300} {...more} />,
  );
  return box.textContent;
}

const firstPoint = points[0] as (typeof points)[0];
const nextReward = { point: points[2] as (typeof points)[0], days: 1 };

test.each<[string, number, boolean, Partial<ClockInPathWidgetProps>, string]>([
  ['shows how many coins a reward has, but not what is in a gift', 0, true, {}, '202天304天7天9天'],
  ['marks the reward that is reached today with 今天 (today)', 4, true, {}, '202天30今天7天9天'],
  ['shows today’s gift without its coins', 7, true, {}, '202天304天今天9天'],
  ['shows the coins of today’s gift once it is opened', 7, true, { isGiftToOpen: false }, '202天304天200今天9天'],
  ['in a dialog marks the reward that is reached today with 今天 (today)', 4, false, {}, '202天30今天7天9天'],
  [
    'in a dialog marks today’s reward with 今天 (today) even before the clock-in',
    3,
    false,
    { todayIsClocked: false },
    '202天30今天7天9天',
  ],
  ['in a dialog marks the reward that comes tomorrow', 6, false, { nRp: nextReward }, '202天304天明天可领7天9天'],
  [
    'in a dialog marks the first reward as the next one after the last gift',
    9,
    false,
    { nRp: { point: firstPoint, days: 2 } },
    '2天可领202天304天2007天300今天',
  ],
])('the clock-in path %s', (_, days, isNormal, more, text) => {
  expect(showPath(days, isNormal, more)).toBe(text);
});

test('only today’s reward moves, and an opened gift stands still', () => {
  const movingElements = () => document.getAnimations().map(({ effect }) => (effect as KeyframeEffect).target);
  showPath(4, true);
  expect(new Set(movingElements()).size).toBe(1);
  document.body.replaceChildren();
  showPath(7, true, { isGiftToOpen: false });
  expect(movingElements()).toEqual([]);
});
