import { afterEach, beforeEach, expect, test } from 'vitest';
import { Outbox } from '~/data/outbox';
import { TestClient } from '~/kit/client.testing';
import { pageRoute } from '~/kit/router/route-builders';
import { clock } from '~/toolkit/clock';
import { setTargetPlatform } from '~/toolkit/platform';
import { Signal } from '~/toolkit/signal';
import { middle, moveAsInLife, pressWithTwoFingers, setScreen, until } from '~/toolkit/touch.testing';
import { type AppLifecycleState, lifecycle } from '~/toolkit/window';
import { choice, exercise } from '../../questions/questions.testing';
import { encipher, gameOf } from '../game.testing';
import { ExerciseChallengePage, type ExerciseChallengePageProps } from './exercise-challenge-page';

let client: TestClient;

beforeEach(() => {
  client = new TestClient();
  client.answers.BeginSecureGame = { secureData: encipher(gameOf([choice('pear', 2n)], 8)) };
  client.answers.ReportGameResult = ({ gameStatus }) =>
    gameStatus === 1
      ? { gameStatus, winInfo: { roundAward: 18 } }
      : { gameStatus, failInfo: { bossPrice: 30 }, totalCoins: 30 };
});
afterEach(() => {
  clock.set(null);
  setTargetPlatform('android');
  lifecycle.value = 'resumed';
});

/** Opens a round over the hall of the game. */
async function openRound(game: ExerciseChallengePageProps['game'] = gameOf([choice('apple', 1n)], 7)) {
  await client.show(<div>home</div>);
  client.pages['//ChallengeGameEntry'] = () => <div>hall</div>;
  client.open('//ChallengeGameEntry');
  await client.see('hall');
  const page = <ExerciseChallengePage bossName="学霸" bossId={4} enterFrom="boss_card" game={game} />;
  void client.navigator.push(pageRoute(page));
}
const pageCount = () => client.navigator.routes.length;
const pressTwice = (name: string) => pressWithTwoFingers(() => client.find(name));

/** Adds a minute to the running countdown, which could otherwise end before the next tap on a slow machine. */
const addTime = () => clock.set(clock.now() - 60_000);

/** Waits for the button of the next round, and adds time to tap it. */
async function nextRoundButton() {
  const find = () =>
    [...client.box.querySelectorAll('[role=button]')].find(({ textContent }) => textContent.endsWith('s 后进下一回合'));
  await until(find);
  addTime();
  return () => find() ?? null;
}

test('after a won round the card turns over, and the next round comes in its place', async () => {
  await openRound();
  await client.see('第 7 回合');
  await client.press('apple的意思');
  await client.see('+18');
  await pressWithTwoFingers(await nextRoundButton());
  await client.see('第 8 回合');
  await client.see('pear');
  await client.seeNoMore('+18');
  expect(client.countRequests('BeginSecureGame')).toBe(1);
  expect(client.countRequests('ReportGameResult')).toBe(1);
  expect(pageCount()).toBe(3);
});

test('a round that loads while the learner is leaving doesn’t begin, and so doesn’t count as lost', async () => {
  await openRound();
  await client.press('apple的意思');
  await until(() => client.text.includes('后进下一回合'));
  const send = client.holdAnswers();
  clock.set(clock.now() + 5000);
  await until(() => client.countRequests('BeginSecureGame'));
  await moveAsInLife();
  await client.press('返回');
  send();
  await client.seeNoMore('+18');
  expect(client.countRequests('ReportGameResult')).toBe(1);
});

const longWords = ['responsibility', 'environment', 'communication', 'entertainment'];

test.each([
  [
    'every option',
    longWords,
    exercise({
      exerciseType: 8n,
      completeSentence: {
        stemDesc: '每个公民都有责任保护环境，并利用每一个机会来谈论它。',
        stems: ['Every citizen has a', '#', 'to protect the', '#', 'and to use every opportunity to talk about it.'],
        options: longWords,
        answers: longWords.slice(0, 2),
        rightVocMeta: {},
      },
    }),
  ],
  [
    'the gap and every option',
    ['填空', ...longWords.slice(1)],
    choice('responsibility', 1n, {
      qaType: 4,
      val: [`${'Nobody in the old village by the river ever understood it. '.repeat(4)}Was it their`, '#', '?'],
      options: longWords.slice(1),
    }),
  ],
])('%s of a long sentence can be reached on the smallest phone', async (_, names, question) => {
  await setScreen(320, 568);
  await openRound(gameOf([question]));
  for (const name of names) {
    await until(() => {
      const element = client.find(name);
      return element?.contains(document.elementFromPoint(...middle(element)));
    });
  }
});

test('after a lost round its words are shown, and a double tap on retry starts one round', async () => {
  await openRound();
  await client.press('甲');
  await client.see('以下单词建议加强练习');
  await client.see('-30');
  await pressTwice('再战一次');
  await client.see('第 8 回合');
  expect(client.countRequests('BeginSecureGame')).toBe(1);
  expect(pageCount()).toBe(3);
});

test('the back button asks before it ends a round, and a round that the learner leaves counts as lost', async () => {
  await openRound();
  await client.press('返回');
  addTime();
  await client.press('留下');
  await client.press('返回');
  await client.press('离开');
  await until(() => pageCount() === 2);
  expect(client.requests('ReportGameResult')).toMatchObject([{ gameStatus: 2, gameExerciseList: [] }]);
});

test('the dialog that asks about leaving closes when the time runs out', async () => {
  await openRound();
  await client.press('返回');
  await client.see('留下');
  clock.set(clock.now() + 60_000);
  await client.seeNoMore('留下');
  await client.see('再战一次');
  expect(pageCount()).toBe(3);
  expect(client.countRequests('ReportGameResult')).toBe(1);
});

test.each<[string, 'android' | 'ios', AppLifecycleState]>([
  ['the client is in the background', 'android', 'paused'],
  ['an iPhone rings', 'ios', 'inactive'],
])('the countdown of a round that loads while %s begins when the learner is back', async (_, platform, away) => {
  setTargetPlatform(platform);
  lifecycle.value = away;
  await openRound();
  await client.see('第 7 回合');
  clock.set(clock.now() + 60_000);
  lifecycle.value = 'resumed';
  await client.press('apple的意思');
  await client.see('+18');
});

test('a round that loads below another page doesn’t count as lost if both pages close', async () => {
  const game = new Signal();
  await openRound(game.reached.then(() => ({ data: gameOf([choice('apple', 1n)], 7), failure: null }) as never));
  await client.see('加载中');
  client.open(<p>invitation</p>);
  game.complete();
  await client.see('invitation');
  client.navigator.popUntil(({ isFirst }) => isFirst);
  await client.seeNoMore('加载中');
  await Outbox.instance.settle();
  expect(client.countRequests('ReportGameResult')).toBe(0);
});

test('the countdown to the next round stands still while another page is open', async () => {
  await openRound();
  await client.press('apple的意思');
  await until(() => client.text.includes('s 后进下一回合'));
  client.open(<p>invitation</p>);
  clock.set(clock.now() + 60_000);
  await client.see('invitation');
  client.navigator.pop();
  await client.see('3s 后进下一回合');
  await client.see('+18');
});

test('if the next round couldn’t be loaded, only a tap tries again, and not the countdown', async () => {
  await openRound();
  await client.press('apple的意思');
  const { BeginSecureGame } = client.answers;
  client.answers.BeginSecureGame = null;
  await client.press(await nextRoundButton());
  await client.see('请稍后重试');
  client.answers.BeginSecureGame = BeginSecureGame;
  lifecycle.value = 'paused';
  lifecycle.value = 'resumed';
  clock.set(clock.now() + 120_000);
  await client.seeNoMore('请稍后重试');
  expect(client.countRequests('BeginSecureGame')).toBe(1);
  await client.press('进下一回合');
  await client.see('第 8 回合');
});

test('if the service refuses the report of a round, the learner can send it again', async () => {
  client.answers.ReportGameResult = { errNo: 1 };
  await openRound();
  await client.press('apple的意思');
  await client.press('点击重试');
  await until(() => client.countRequests('ReportGameResult') === 2);
  await client.see('点击重试');
  client.answers.ReportGameResult = { gameStatus: 1, winInfo: { roundAward: 18 } };
  await client.press('点击重试');
  await client.see('+18');
  expect(new Set(client.requests('ReportGameResult').map(({ gameExerciseList }) => gameExerciseList.length))).toEqual(
    new Set([1]),
  );
});

test('the learner can go back while a round is loading', async () => {
  await openRound(new Promise(() => {}));
  await client.see('加载中');
  await client.press('返回');
  await until(() => pageCount() === 2);
});

test('if a round couldn’t be loaded, the learner can try again or go back', async () => {
  client.answers.BeginSecureGame = { secureData: 'damaged' };
  await openRound(
    Promise.resolve({ data: null, failure: { errorType: 'NO_SERVER', errorTitle: null, message: '' } } as never),
  );
  await client.press('点击重试');
  await until(() => client.countRequests('BeginSecureGame') === 1);
  await client.press('返回');
  await until(() => pageCount() === 2);
});
