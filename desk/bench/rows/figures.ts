import type { Row } from '../phone';

export const figuresRows: Row[] = [
  {
    name: 'figures: opening the page to the charts of 400 days',
    unit: 'ms',
    limit: 600,
    async measure(phone) {
      await phone.signIn('400 days of study');
      await phone.answerSoon('GetMyStudyRecords');
      return phone.timeToFrame(
        () =>
          phone.page.evaluate(() => {
            performance.mark('start');
            window.desk?.emit('com.lumavox.kivo/router', 'zqschema1638://my_study_data');
          }),
        () => document.body.textContent.includes('单词学习量'),
      );
    },
  },
  {
    name: 'figures: late frames, both charts flung through 400 days',
    unit: '%',
    limit: 1,
    async measure(phone) {
      const { page } = phone;
      await phone.signIn('400 days of study');
      await phone.answerSoon('GetMyStudyRecords');
      await phone.openRoute('my_study_data');
      await page.waitForSelector('text=单词学习量');
      await page.waitForTimeout(1000);
      return phone.lateFrames(async () => {
        for (let i = 0; i < 20; i++) {
          await phone.swipeSideways(i % 10 < 5 ? 250 : -250, i < 10 ? 560 : 800);
          await page.waitForTimeout(500);
        }
      });
    },
  },
];
