import { afterEach, beforeEach, expect, test } from 'vitest';
import { service } from '~/data/service';
import { serviceChanges } from '~/data/service-changes';
import type { HostMap } from '~/host/port';
import { TestClient } from '~/kit/client.testing';
import { untilStill } from '~/kit/rest.testing';
import { moveAsInLife, pressWithTwoFingers, tap, until } from '~/toolkit/touch.testing';
import { lifecycle } from '~/toolkit/window';
import { DeskClient } from '../../../../desk/client.testing';
import { purse } from '../../tasks/purse';
import { beginRound } from '../begin-round';
import { ChallengeGameEntry } from './challenge-game-entry';

let client: DeskClient;

beforeEach(async () => {
  client = await DeskClient.start();
  client.pages['//ChallengeGameEntry'] = () => <ChallengeGameEntry />;
});

afterEach(() => {
  lifecycle.value = 'resumed';
});

const open = () => client.open('//ChallengeGameEntry');
/** Whether the player of a clip was told to do something. */
function wasPlayerTold(clip: string, what: RegExp): boolean {
  const player = client.desk.calls.find(({ args }) => JSON.stringify(args)?.includes(clip));
  const { textureId } = (player?.answer ?? {}) as HostMap;
  return client.desk.calls.some(({ method, args }) => what.test(method) && (args as HostMap).textureId === textureId);
}
const challenges = async () => (await client.desk.learnerRecord()).filter(({ what }) => what === 'challenge');

test('the hall shows name, vocabulary and coins of each opponent that the learner turns to', async () => {
  await client.desk.setScenario('no free challenge');
  open();
  for (const text of ['小学生', '词汇量500', '每回合+5', '-30']) await client.see(text);
  await client.press('下一个角色');
  for (const text of ['体育老师', '词汇量1500', '每回合+8']) await client.see(text);
  for (const name of ['英语课代表', '全年级第一的学霸', '周游世界的海归教授', 'Marvek', '-敬请期待-']) {
    await client.press('下一个角色');
    await client.see(name);
  }
  expect(client.find('开始挑战')).toBeNull();
  await client.press('下一个角色');
  await client.see('无更多挑战角色');
});

test('the hall opens with the recommended opponent, even if a round is reported while it loads', async () => {
  const client = new TestClient();
  const bossList = [1, 2].map((bossId) => ({ bossId, bossName: `boss ${bossId}`, enableChallenge: 1 }));
  client.answers.GetBossList = { bossList, challengeChance: 1, recommendBoss: 2 };
  const send = client.holdAnswers();
  await client.show(<ChallengeGameEntry />);
  await until(() => client.countRequests('GetBossList') === 1);
  serviceChanges.rounds.notifyListeners();
  send();
  await until(() => client.countRequests('GetBossList') === 2);
  await client.see('boss 2');
  await client.see('开始挑战');
  expect(client.loggedEvents('show')).toEqual([{ content: 'teacher' }]);
});

test('a double tap starts one round; if the learner leaves before it begins, the next try is free', async () => {
  open();
  await client.see('免费');
  for (let visit = 0; visit < 2; visit++) {
    await pressWithTwoFingers(() => client.find('开始挑战'));
    await until(() => client.navigator.routes.length === 3);
    client.navigator.pop();
    await until(async () => (await challenges()).length === 1);
  }
  expect(await challenges()).toMatchObject([{ boss: '小学生', coins: 0 }]);
});

test('a tap on the price starts a round, even on its part outside the button', async () => {
  open();
  const price = await client.see('免费');
  // Waits until the hall has slid in, as the price moves before that.
  await untilStill(client.box);
  const { right, top } = price.getBoundingClientRect();
  await tap(right - 8, top + 8);
  await until(() => client.navigator.routes.length === 3);
});

test.each([
  ['has just begun to turn', 1, 3],
  ['has turned half-way', 2, 1],
])('if the opponents reload, a learner who %s to the next one gets there', async (_, pagesShown, recommendBoss) => {
  const client = new TestClient();
  const bossList = [1, 2, 3].map((bossId) => ({ bossId, bossName: `boss ${bossId}`, enableChallenge: 1 }));
  const answer = { bossList, challengeChance: 1, recommendBoss: 1 };
  client.answers.GetBossList = answer;
  await client.show(<ChallengeGameEntry />);
  await client.see('boss 1');
  client.answers.GetBossList = { ...answer, recommendBoss };
  const send = client.holdAnswers();
  serviceChanges.rounds.notifyListeners();
  await until(() => client.countRequests('GetBossList') === 2);
  await moveAsInLife(0.25);
  await client.press('下一个角色');
  await until(() => client.loggedEvents('show').length >= pagesShown);
  send();
  await client.see('boss 2');
});

test('after a round is left before it begins, the hall shows the new balance and the same opponent', async () => {
  await client.desk.setScenario('no free challenge');
  open();
  await client.press('下一个角色');
  await client.see('词汇量1500');
  await client.press('开始挑战');
  await until(() => client.navigator.routes.length === 3);
  await client.press('返回');
  await client.see('4970');
  expect(client.text).toContain('词汇量1500');
});

test('the price of a round is taken off the balance in the hall, even if the round never arrives', async () => {
  await client.desk.setScenario('no free challenge');
  await client.desk.setScenario('BeginSecureGame', [{ $sample: true, $status: 500 }]);
  open();
  await client.see('5000');
  await beginRound(1);
  await client.see('4970');
});

test('after a round is reported, one request loads the opponents and the balance', async () => {
  open();
  await client.see('5000');
  await client.desk.setScenario('few coins');
  // The opponents come late, so that any other request for the balance would be sent before the check below.
  await client.desk.setScenario('GetBossList', { $delay: 300 });
  await service.ReportGameResult({});
  await until(() => client.countRequests('GetBossList') === 2);
  await client.see('29');
  expect(client.countRequests('GetProductList')).toBe(0);
});

test('coins that change while the client is in the background show in the hall on the return', async () => {
  open();
  await client.see('5000');
  lifecycle.value = 'paused';
  await client.desk.setScenario('few coins');
  serviceChanges.coins.notifyListeners();
  lifecycle.value = 'resumed';
  await client.see('29');
  expect(client.countRequests('GetBossList')).toBe(1);
});

test('the hall’s balance follows coins spent elsewhere, without loading the opponents again', async () => {
  await client.desk.setScenario('no free challenge');
  open();
  await client.see('5000');
  await client.desk.setScenario('few coins');
  serviceChanges.coins.notifyListeners();
  await purse.catchUp();
  await client.see('29');
  await client.press('开始挑战');
  await client.see('奖学金不足，去学习吧');
  expect(client.countRequests('GetBossList')).toBe(1);
});

test.each(['开始挑战', '挑战排行榜'])('a tap on %s does nothing if the hall is closing', async (button) => {
  await moveAsInLife();
  open();
  await client.see(button);
  // Closes the hall in the same event as the tap, before the tap can open a page.
  addEventListener('pointerup', () => client.navigator.pop(), { once: true });
  await client.press(button);
  await client.seeNoMore(button);
  expect(client.navigator.routes).toHaveLength(1);
  expect(await challenges()).toEqual([]);
  open();
  await client.see('关闭音乐');
});

test('no round starts without a free chance or enough coins, or against an opponent who is beaten', async () => {
  await client.desk.setScenario('no free challenge');
  await client.desk.setScenario('few coins');
  open();
  await client.press('开始挑战');
  await client.see('奖学金不足，去学习吧');
  client.navigator.pop();
  await client.desk.setScenario('bosses beaten');
  open();
  await client.see('今日已通关');
  await client.seeNoMore('开始挑战');
});

test('a hall that could not be loaded can be loaded again', async () => {
  await client.desk.setScenario('GetBossList', [{ errNo: -1, errTips: '系统维护中' }]);
  open();
  await client.press('点击重试');
  await client.see('小学生');
});

test('an opponent chosen just before another page opens speaks once that page is closed', async () => {
  open();
  // Opens the other page in the same event as the tap, so that it comes in time on a slow machine, too.
  addEventListener('pointerup', () => client.open(<div>another page</div>), { once: true });
  await client.press('下一个角色');
  await untilStill(client.box);
  expect(wasPlayerTold('physical_teacher.hall', /^play/)).toBe(false);
  client.navigator.pop();
  await until(() => wasPlayerTold('physical_teacher.hall', /^play/));
  await client.see('词汇量1500');
});

test('if the learner leaves the client while the hall opens, the opponent speaks when they are back', async () => {
  open();
  await client.see('小学生');
  lifecycle.value = 'paused';
  await until(() => wasPlayerTold('elementary_student.hall', /^setMute/));
  lifecycle.value = 'resumed';
  await until(() => wasPlayerTold('elementary_student.hall', /^play/));
});

test('if the learner leaves the client before the hall opens, the song begins when they are back', async () => {
  lifecycle.value = 'paused';
  open();
  await client.see('小学生');
  expect(wasPlayerTold('Theme_song', /^play/)).toBe(false);
  lifecycle.value = 'resumed';
  await until(() => wasPlayerTold('Theme_song', /^play/));
});

test('the song plays on after the ranking, and ends with the hall, even if a link opened a second hall', async () => {
  const songPlayers = () =>
    client.desk.calls.flatMap(({ args, answer }) =>
      JSON.stringify(args)?.includes('Theme_song') ? [(answer as HostMap).textureId] : [],
    );
  const lastCommand = () => {
    const player = songPlayers().at(-1);
    return client.desk.calls.findLast(
      ({ method, args }) => /^(play|pause|dispose)$/.test(method) && (args as HostMap).textureId === player,
    )?.method;
  };
  open();
  await client.press('挑战排行榜');
  await client.see('960');
  open();
  await until(() => client.navigator.routes.length === 4);
  client.navigator.pop();
  await until(() => lastCommand() === 'dispose');
  client.navigator.pop();
  await until(() => lastCommand() === 'play');
  client.navigator.pop();
  await until(() => lastCommand() === 'dispose');
});

test('if the learner challenges an opponent in the ranking, the hall turns to that opponent', async () => {
  open();
  await client.press('挑战排行榜');
  await client.see('960');
  await client.press('体育老师');
  await client.press('立即挑战');
  await client.see('词汇量1500');
});
