import type { Phone, Row } from '../phone';

/** Signs in as a member of a team of 50. */
async function joinLargeTeam(phone: Phone) {
  await phone.signIn();
  await phone.page.evaluate(() => window.desk?.setScenario('team full'));
  await phone.answerSoon('GetTeamRank');
}

export const teamsRows: Row[] = [
  {
    name: 'teams: a tap to a team of 50',
    unit: 'ms',
    limit: 400,
    async measure(phone) {
      await joinLargeTeam(phone);
      return phone.tapToFrame('text="我的队伍"', () => document.body.textContent.includes('完成/计划'));
    },
  },
  {
    name: 'teams: late frames, flings through the ranks of 50',
    unit: '%',
    limit: 1,
    async measure(phone) {
      const { page } = phone;
      await joinLargeTeam(phone);
      await page.tap('text="我的队伍"');
      await page.waitForSelector('text=完成/计划');
      await page.waitForTimeout(1000);
      const scroll = async () => {
        for (const distance of [-450, -450, -450, 450, 450, 450]) {
          await phone.swipeUp(4000, distance);
          await page.waitForTimeout(700);
        }
      };
      // The first scroll loads the faces. It doesn't count, since a phone fetches them outside of the page.
      await scroll();
      return phone.lateFrames(scroll);
    },
  },
];
