import type { Phone, Row } from '../phone';

/** Opens the page after a day's study, which shows the coins for the clock-in. */
async function openStudyCompleted(phone: Phone, clockIn: string | object) {
  const { page } = phone;
  await phone.openLearnTab('without a daily target');
  await page.evaluate((answer) => {
    window.desk?.set({ projectMode: true });
    return window.desk?.setScenario('ClockIn', answer);
  }, clockIn);
  await page.reload();
  await page.waitForSelector('text=学习日历');
  await page.waitForTimeout(1000);
  // No link leads to that page. The testers' tools open it without a day's study.
  await phone.openRoute('project_mode');
  await page.tap('text="测试Entry"');
  await page.tap('text="练习完成页面"');
  await page.waitForSelector('text=翻倍说明');
}

export const rewardsRows: Row[] = [
  {
    name: 'rewards: late frames, while the coins spring up and confetti falls',
    unit: '%',
    limit: 2,
    async measure(phone) {
      await openStudyCompleted(phone, 'team full');
      return phone.lateFrames(() => phone.page.waitForTimeout(6000));
    },
  },
  {
    name: 'rewards: late frames, while a gift springs open',
    unit: '%',
    limit: 2,
    async measure(phone) {
      const { page } = phone;
      await openStudyCompleted(phone, { $sample: true, coins: 200, conseClockInDays: 14, teamIsFull: 1 });
      await page.waitForTimeout(2200);
      return phone.lateFrames(() => page.waitForTimeout(2000));
    },
  },
];
