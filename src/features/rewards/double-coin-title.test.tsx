import { create } from '@bufbuild/protobuf';
import { expect, test } from 'vitest';
import { RespOfClockInSchema } from '~/data/messages';
import '~/kit/theme.css';
import { show } from '~/toolkit/touch.testing';
import { DoubleCoinTitle, type DoubleCoinTitleProps } from './double-coin-title';

test.each<[string, number, Partial<DoubleCoinTitleProps>, string]>([
  ['coins that no friend has multiplied have no bubble', 1, {}, '获得20'],
  ['a bubble tells by how much friends have multiplied the coins', 3, {}, '获得60已翻3倍'],
  ['without the clock-in path, the bubble asks to invite friends', 0, { isClockInPath: false }, '20邀请好友可翻倍'],
  [
    'without the clock-in path, the coins show even if there is a gift to open',
    2,
    { isClockInPath: false, isGiftToOpen: true },
    '40已翻2倍',
  ],
])('%s', (_, coinTimes, look, text) => {
  const data = create(RespOfClockInSchema, { coins: 20, coinTimes });
  expect(show(<DoubleCoinTitle data={data} {...look} />).textContent).toBe(text);
});

test('a gift that waits to be opened hides the coins', () => {
  const data = create(RespOfClockInSchema, { coins: 20, coinTimes: 3 });
  const lines = [...show(<DoubleCoinTitle data={data} isGiftToOpen />).querySelectorAll('p')];
  const visible = lines.filter((line) => line.checkVisibility({ visibilityProperty: true }));
  expect(visible.map(({ textContent }) => textContent)).toEqual(['获得神秘礼盒']);
});
