import { create, type MessageInitShape } from '@bufbuild/protobuf';
import { expect, test } from 'vitest';
import { AwardType, RespOfGetDailyStudyResultSchema } from '~/data/messages';
import { DailyResult, type DailyResultOptions } from './daily-result';

type Response = MessageInitShape<typeof RespOfGetDailyStudyResultSchema>;

function resultOf(response: Response, options: Partial<DailyResultOptions> = {}): DailyResult {
  return new DailyResult(
    create(RespOfGetDailyStudyResultSchema, { userPackPlan: { planCount: 10 }, ...response } as Response),
    {
      unreportedSeconds: 0,
      isFirstDay: false,
      clockInMinutes: 5,
      ...options,
    },
  );
}

const bookFinished = { planCount: 10, status: 2 };

test.each<[string, Response, string, number]>([
  ['book', { userPackPlan: bookFinished, packUnit: { status: 3 }, dailyVocCount: 20 }, 'Congratulations!', 30],
  ['unit', { packUnit: { status: 3 }, dailyVocCount: 10 }, '恭喜你完成整个Unit', 28],
  ['unit with more words than planned', { packUnit: { status: 3 }, dailyVocCount: 11 }, '恭喜你完成整个Unit', 24],
  ['plan with more words than planned', { dailyVocCount: 11 }, '每次多学一点，必然一直领先', 24],
  ['plan', { dailyVocCount: 10 }, '恭喜你学完今日单词', 28],
])('the title for a finished %s has the right text and size', (_, response, title, size) => {
  const result = resultOf(response);
  expect([result.title, result.titleSize]).toEqual([title, size]);
});

test.each<[string, Response, Partial<DailyResultOptions>, string]>([
  ['shows at least a minute', { dailyStudyDruation: 30 }, {}, '今日累计学习1分钟'],
  [
    'adds time that the service hasn’t counted yet',
    { dailyStudyDruation: 100 },
    { unreportedSeconds: 30 },
    '今日累计学习2分钟',
  ],
  [
    'tells of a record',
    { dailyStudyDruation: 100, record: { maxDailyStudyDuration: 120 } },
    { unreportedSeconds: 20 },
    '今日累计学习2分钟，\n刷新了你的个人纪录唷~',
  ],
  [
    'tells of no record on the first day',
    { dailyStudyDruation: 120, record: { maxDailyStudyDuration: 60 } },
    { isFirstDay: true },
    '今日累计学习2分钟',
  ],
])('the line about the study time %s', (_, response, options, subtitle) => {
  expect(resultOf(response, options).subtitle).toBe(subtitle);
});

test.each<[string, Response, object | null]>([
  [
    'a clock-in that is still to come promises coins',
    { dailyStudyDruation: 240, estimateCoins: 30 },
    { minutes: 1, award: 'coins', coins: 30 },
  ],
  [
    'a clock-in that is still to come promises a gift',
    { dailyStudyDruation: 0, awardType: AwardType.Gift },
    { minutes: 4, award: 'gift' },
  ],
  [
    'after enough study for the clock-in, no further one is promised',
    { dailyStudyDruation: 300, estimateCoins: 30 },
    null,
  ],
  ['after a finished book, no clock-in is promised', { userPackPlan: bookFinished, estimateCoins: 30 }, null],
])('%s', (_, response, expected) => {
  const { clockInAhead } = resultOf(response);
  if (expected) expect(clockInAhead).toMatchObject(expected);
  else expect(clockInAhead).toBeNull();
});
