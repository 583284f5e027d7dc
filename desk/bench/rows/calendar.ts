import type { Phone, Row } from '../phone';

const calendarButton = '[aria-label="学习日历"]';

async function signIn(phone: Phone) {
  await phone.signIn('400 days of study');
  await phone.answerSoon('monthClockInRecord', 'GetMyDailyRecord');
}

async function openCalendar(phone: Phone) {
  await signIn(phone);
  await phone.page.tap(calendarButton);
  await phone.page.waitForSelector('text=学习时长');
  await phone.page.waitForTimeout(1000);
}

export const calendarRows: Row[] = [
  {
    name: 'calendar: a tap to the month and what today holds',
    unit: 'ms',
    limit: 400,
    async measure(phone) {
      await signIn(phone);
      return phone.tapToFrame(calendarButton, () => document.body.textContent.includes('已复习'));
    },
  },
  {
    name: 'calendar: late frames, folded and unfolded ten times',
    unit: '%',
    limit: 1,
    async measure(phone) {
      await openCalendar(phone);
      return phone.lateFrames(async () => {
        for (let i = 0; i < 20; i++) {
          await phone.swipeUp(1000, i % 2 ? 150 : -150);
          await phone.page.waitForTimeout(400);
        }
      });
    },
  },
  {
    name: 'calendar: late frames, paged through twelve months',
    unit: '%',
    limit: 1,
    async measure(phone) {
      await openCalendar(phone);
      return phone.lateFrames(async () => {
        for (let i = 0; i < 12; i++) {
          await phone.swipeSideways(250, 350);
          await phone.page.waitForTimeout(600);
        }
      });
    },
  },
];
