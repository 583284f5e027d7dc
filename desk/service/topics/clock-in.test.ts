import { expect, test } from 'vitest';
import { AwardType } from '~/data/messages';
import { TestPhone } from '../service.testing';

test('each clock-in of a streak brings the announced coins, and after four weeks the rewards begin anew', async () => {
  const phone = new TestPhone();
  await phone.setScenario('new learner');
  const coinsBrought: (number | 'gift')[] = [];
  const announcedDays: number[] = [];
  let coinsTomorrow: number | undefined;
  for (let day = 1; day <= 57; day++) {
    phone.headers['x-desk-clock'] = String(new Date(2026, 4, day, 10).getTime());
    const { coins, clockInPath, conseClockInDays, titleTips } = await phone.ask('ClockIn');
    const point = clockInPath.find(({ pointDays }) => pointDays === day);
    expect([conseClockInDays, coins]).toEqual([day, point?.pointCoins ?? 20]);
    if (coinsTomorrow) expect(coins).toBe(coinsTomorrow);
    coinsBrought.push(point?.pointType === AwardType.Gift ? 'gift' : coins);
    announcedDays.push(day + Number(/再坚持(\d+)天/.exec(titleTips)?.[1]));
    const { records } = (await phone.ask('GetMyStudy')).weekClockIn ?? {};
    coinsTomorrow = records?.[records.findIndex(({ isToday }) => isToday) + 1]?.coins;
  }
  const week = [20, 20, 20, 20, 20, 20, 'gift'];
  const fourWeeks = [25, 30, 35, 40, 45, 50, 'gift', ...week, ...week, ...week];
  expect(coinsBrought).toEqual([...fourWeeks, ...fourWeeks, 25]);
  const specialDays = coinsBrought.flatMap((coins, index) => (coins === 20 ? [] : index + 1));
  expect([...new Set(announcedDays)]).toEqual([...specialDays.slice(1), 58]);
});

test("the sample learner's plan is done on all days with at least ten learned words, and on no others", async () => {
  const phone = new TestPhone();
  const { vocRecords } = await phone.ask('GetMyStudyRecords');
  const { records } = await phone.ask('monthClockInRecord', { startDate: '2026-01-01', endDate: '2026-05-20' });
  const doneDates = records.filter(({ planFinish }) => planFinish).map(({ statDate }) => statDate.replaceAll('-', ''));
  const withTenWords = vocRecords.filter(({ vocCount }) => vocCount >= 10).map(({ date }) => date);
  expect(doneDates).toEqual(withTenWords.reverse());
  expect(doneDates.length).toBeGreaterThan(20);
});
