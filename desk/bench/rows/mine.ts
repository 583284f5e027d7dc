import type { Phone, Row } from '../phone';

async function openSettings(phone: Phone) {
  await phone.openLearnTab();
  await phone.openRoute('setting');
  await phone.page.waitForSelector('text=自动加入生词本');
  await phone.page.waitForTimeout(1000);
}

export const mineRows: Row[] = [
  {
    name: 'mine: a tap to the learner’s own tab',
    unit: 'ms',
    limit: 300,
    async measure(phone) {
      await phone.signIn();
      return phone.tapToFrame('text="我的"', () => document.body.textContent.includes('我的学习数据'));
    },
  },
  {
    name: 'mine: a tap to a switch that begins to move',
    unit: 'ms',
    limit: 50,
    async measure(phone) {
      await openSettings(phone);
      // `aria-checked` changes in the frame in which the switch begins to move.
      return phone.tapToFrame('[aria-label=自动加入生词本]', () =>
        document.querySelector('[aria-label=自动加入生词本][aria-checked=true]'),
      );
    },
  },
  {
    name: "mine: the service's answer to a switch that begins to move",
    unit: 'ms',
    limit: 50,
    async measure(phone) {
      await openSettings(phone);
      return phone.answerToFrame(
        '/update_user_meta',
        () => phone.press('[aria-label=学单词跳过视频播放]'),
        () => document.querySelector('[aria-label=学单词跳过视频播放][aria-checked=true]'),
      );
    },
  },
];
