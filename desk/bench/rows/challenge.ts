import type { Phone, Row } from '../phone';

const startButton = '[aria-label="开始挑战"]';
const challengeEntry = 'text=挑战万词王';
const nextRoundButton = 'text=后进下一回合';

/** The selector of an option of the present question. In easy questions, the first option is right. */
const gameOption = (index: number) => `:nth-match([class*="_options_"] > [role=button], ${index + 1})`;

/** Signs in for the challenge game, whose opponents then ask easy questions, and waits for its button. */
async function prepareChallenge(phone: Phone) {
  await phone.signIn();
  await phone.page.evaluate(() => window.desk?.setScenario('easy challenge'));
  await phone.answerSoon('GetBossList', 'BeginSecureGame', 'ReportGameResult');
  await phone.page.waitForSelector(challengeEntry);
  await phone.page.waitForTimeout(1500);
}

async function openHall(phone: Phone) {
  await prepareChallenge(phone);
  await phone.page.tap(challengeEntry);
  await phone.page.waitForSelector(startButton);
  await phone.page.waitForTimeout(2000);
}

/** Starts a round, and waits until the first question can be answered. */
async function startRound(phone: Phone) {
  await phone.press(startButton);
  await phone.page.waitForSelector(gameOption(0));
  await phone.page.waitForTimeout(2000);
}

/** Answers all questions of a round right. */
async function winRound(phone: Phone) {
  const { page } = phone;
  for (let i = 1; i <= 5; i++) {
    await page.waitForSelector(`[role=timer]:has-text("${i < 5 ? `第${i}题` : '最后一题'}")`);
    // Waits for the options, which appear after the question.
    await page.waitForTimeout(1300);
    await phone.press(gameOption(0));
  }
  await page.waitForSelector(nextRoundButton);
  await page.waitForTimeout(300);
}

export const challengeRows: Row[] = [
  {
    name: 'challenge: a tap on an option to its first changed frame',
    unit: 'ms',
    limit: 50,
    async measure(phone) {
      await openHall(phone);
      await startRound(phone);
      return phone.tapToFrame(gameOption(0), () => document.querySelector('[class*="_right_"][role=button]'));
    },
  },
  {
    name: 'challenge: late frames, paging through the opponents',
    unit: '%',
    limit: 2,
    async measure(phone) {
      await openHall(phone);
      return phone.lateFrames(async () => {
        for (const side of ['下一个角色', '上一个角色']) {
          for (let i = 0; i < 6; i++) {
            await phone.press(`[aria-label="${side}"]`);
            await phone.page.waitForTimeout(900);
          }
        }
      });
    },
  },
  {
    name: 'challenge: heap after 20 rounds, against 2',
    unit: '%',
    limit: 5,
    phone: { isForMemory: true },
    async measure(phone) {
      await openHall(phone);
      await phone.press(startButton);
      const playRounds = async (count: number) => {
        for (let i = 1; i < count; i++) {
          await winRound(phone);
          await phone.press(nextRoundButton);
        }
        await winRound(phone);
      };
      await playRounds(2);
      await phone.press(nextRoundButton);
      return phone.heapGrowth(() => playRounds(18));
    },
  },
  {
    name: "challenge: a tap to the hall's content",
    unit: 'ms',
    limit: 600,
    async measure(phone) {
      await prepareChallenge(phone);
      return phone.tapToFrame(challengeEntry, () => document.querySelector('[aria-label="开始挑战"]'));
    },
  },
  {
    name: "challenge: late frames, from the picture's flight to the next round",
    unit: '%',
    limit: 2,
    async measure(phone) {
      const { page } = phone;
      await openHall(phone);
      await phone.press(startButton);
      // Waits until the "ready, go" animation has ended.
      await page.waitForSelector('[class*="_end_"]');
      return phone.lateFrames(async () => {
        await winRound(phone);
        await phone.press(nextRoundButton);
        await page.waitForSelector('[role=timer]:has-text("第1题")');
        await page.waitForTimeout(700);
      });
    },
  },
];
