import type { Phone, Row } from '../phone';

const libraryButton = 'text="词书库"';

/** Opens a word book's page, from which a tap leads to the library. */
async function openBook(phone: Phone) {
  await phone.openLearnTab();
  await phone.answerSoon('GetAllVocPackage');
  await phone.openRoute('my_plan');
  await phone.page.waitForSelector('text=全部单元');
  await phone.page.waitForTimeout(1000);
}

export const booksRows: Row[] = [
  {
    name: 'books: a tap to the library of 60 books',
    unit: 'ms',
    limit: 500,
    async measure(phone) {
      await openBook(phone);
      return phone.tapToFrame(libraryButton, () => document.body.textContent.includes('告诉我们你想看哪类词书'));
    },
  },
  {
    name: 'books: late frames, flings through the library of 60 books',
    unit: '%',
    limit: 1,
    async measure(phone) {
      const { page } = phone;
      await openBook(phone);
      await page.tap(libraryButton);
      await page.waitForSelector('text=编辑');
      await page.waitForTimeout(800);
      const scroll = async () => {
        for (let i = 0; i < 10; i++) {
          await phone.swipeUp(4000, i % 4 < 2 ? -450 : 450);
          await page.waitForTimeout(700);
        }
      };
      // The first scroll loads the covers. It doesn't count, since a phone fetches them outside of the page.
      await scroll();
      return phone.lateFrames(scroll);
    },
  },
];
