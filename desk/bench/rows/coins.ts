import type { Phone, Row } from '../phone';

/** Opens the wallet of somebody who has studied for months, and measures how long that takes. */
async function openWallet(phone: Phone) {
  await phone.signIn();
  await phone.answerSoon('GetProductList');
  return phone.tapToFrame('text="奖学金"', () => document.body.textContent.includes('任务中心'));
}

export const coinsRows: Row[] = [
  {
    name: 'coins: a tap on the tab to balance and tasks',
    unit: 'ms',
    limit: 400,
    measure: (phone) => openWallet(phone),
  },
  {
    name: 'coins: late frames, flings through the wallet and back',
    unit: '%',
    limit: 1,
    async measure(phone) {
      const { page } = phone;
      await openWallet(phone);
      await page.waitForTimeout(2000);
      return phone.lateFrames(async () => {
        for (const distance of [-450, 450, -450, 450]) {
          for (let i = 0; i < 3; i++) {
            await phone.swipeUp(4000, distance);
            await page.waitForTimeout(700);
          }
        }
      });
    },
  },
  {
    name: 'coins: late frames, flings through 500 records',
    unit: '%',
    limit: 1,
    async measure(phone) {
      const { page } = phone;
      await openWallet(phone);
      await page.waitForTimeout(1500);
      await page.evaluate(() => {
        const coinRecords = Array.from({ length: 500 }, (_, index) => ({
          coins: 500 - index,
          description: '打卡奖励',
          createTime: 1_700_000_000 - index * 86_400,
        }));
        return window.desk?.setScenario('GetRevenueList', { coinRecords });
      });
      await phone.press('text="收支明细"');
      await page.waitForSelector('text="+500"');
      await page.waitForTimeout(1500);
      return phone.lateFrames(() => phone.flingThroughList());
    },
  },
];
