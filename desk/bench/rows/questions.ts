import type { Phone, Row } from '../phone';

/** Opens a review of twenty words, with questions of all kinds. */
async function openReview(phone: Phone) {
  await phone.openLearnTab('review due');
  await phone.openRoute('exercise_review');
  await phone.page.waitForSelector('text=不清楚答案');
  await phone.page.waitForTimeout(1000);
}

/** Asks to see the answer, as somebody does who doesn't know it. */
async function giveUp(phone: Phone) {
  await phone.press('text=不清楚答案');
  // The sheet takes taps a moment after it has come to rest.
  await phone.page.waitForTimeout(1500);
}

export const questionsRows: Row[] = [
  {
    name: 'questions: a tap on an option to its first changed frame',
    unit: 'ms',
    limit: 50,
    async measure(phone) {
      await openReview(phone);
      return phone.tapToFrame('text=/^(adj|n|v)\\./ >> visible=true', () => document.querySelector('[aria-busy=true]'));
    },
  },
  {
    name: "questions: 继续学习 to the next question's first frame",
    unit: 'ms',
    limit: 100,
    async measure(phone) {
      await openReview(phone);
      await giveUp(phone);
      return phone.tapToFrame(
        'text=继续学习 >> visible=true',
        () => document.querySelectorAll('[aria-busy]').length === 2,
      );
    },
  },
  {
    name: 'questions: late frames, a review of 20 words, asked in all ways',
    unit: '%',
    limit: 1,
    async measure(phone) {
      const { page } = phone;
      await openReview(phone);
      return phone.lateFrames(async () => {
        while (await page.$('text=不清楚答案')) {
          if (await page.$('text=我知道啦')) {
            await phone.press('text=我知道啦');
            await page.waitForTimeout(700);
          }
          await giveUp(phone);
          await phone.press('text=/^(继续学习|完成复习)$/ >> visible=true');
          await page.waitForTimeout(1200);
        }
      });
    },
  },
  {
    name: "questions: script of a session beyond the learn tab's",
    unit: 'kB',
    limit: 60,
    async measure(phone) {
      await phone.openLearnTab();
      // Waits until the code of the other tabs has loaded, which happens while nobody studies.
      await phone.page.waitForTimeout(4000);
      const before = await phone.scriptSize();
      await openReview(phone);
      return { value: (await phone.scriptSize()) - before };
    },
  },
];
