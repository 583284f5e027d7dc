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

const first = points[0] as (typeof points)[0];
const next = { point: points[2] as (typeof points)[0], days: 1 };

// A gift shows its coins only once it is opened.
test.each<[string, number, boolean, Partial<ClockInPathWidgetProps>, string]>([
  ['not yet begun', 0, true, {}, '202天304天7天9天'],
  ['on a coin', 4, true, {}, '202天30今天7天9天'],
  ['with a gift to open', 7, true, {}, '202天304天今天9天'],
  ['with the gift opened', 7, true, { isGiftToOpen: false }, '202天304天200今天9天'],
  ['in a dialog', 4, false, {}, '202天30今天7天9天'],
  ['in a dialog, before the clock-in', 3, false, { todayIsClocked: false }, '202天30今天7天9天'],
  ['in a dialog, the day before a reward', 6, false, { nRp: next }, '202天304天明天可领7天9天'],
  ['in a dialog, on the last gift', 9, false, { nRp: { point: first, days: 2 } }, '2天可领202天304天2007天300今天'],
])('the clock-in path shows the right days and coins: %s', (_, days, isNormal, more, text) => {
  expect(showPath(days, isNormal, more)).toBe(text);
});

test('of all rewards only that of today moves, and not once it is opened', () => {
  const moving = () => document.getAnimations().map(({ effect }) => (effect as KeyframeEffect).target);
  showPath(4, true);
  expect(new Set(moving()).size).toBe(1);
  document.body.replaceChildren();
  showPath(7, true, { isGiftToOpen: false });
  expect(moving()).toEqual([]);
});
