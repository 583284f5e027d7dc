import { create } from '@bufbuild/protobuf';
import { expect, test, vi } from 'vitest';
import { AwardType, ClockInRecordSchema } from '~/data/messages';
import '~/kit/theme.css';
import { middle, show, tap } from '~/toolkit/touch.testing';
import { CalendarWeek } from './calendar-week';
import { MonthItem } from './month-item';

test('a tap on a day calls onDayTapped, unless the day is selected already or belongs to another month', async () => {
  const onDayTapped = vi.fn();
  const box = show(
    <CalendarWeek
      isLearnTargetTest
      today="2026-07-03"
      monthItem={new MonthItem(new Date(2026, 6, 1))}
      weekIndex={0}
      selectedDayItemStr="2026-07-02"
      onDayTapped={onDayTapped}
    />,
  );
  const days = box.firstElementChild?.children ?? [];
  for (const day of days) await tap(...middle(day));
  expect(onDayTapped.mock.calls.map(([day]) => day.dateTimeStr)).toEqual(['2026-07-01', '2026-07-03', '2026-07-04']);
});

test('a long text under a day moves none of the columns', () => {
  const monthItem = new MonthItem(new Date(2026, 6, 1));
  const week = monthItem.dayItemsOfWeek(1);
  const gift = { awardType: AwardType.Gift, tips: '连续打卡一百二十天的奖励' };
  Object.assign(week[3] as object, { clockInRecord: create(ClockInRecordSchema, gift) });
  const box = show(<CalendarWeek isLearnTargetTest today="2026-07-05" monthItem={monthItem} weekIndex={1} />);
  const widths = [...(box.firstElementChild?.children ?? [])].map((day) => day.clientWidth);
  expect(Math.max(...widths) - Math.min(...widths)).toBeLessThanOrEqual(1);
});
