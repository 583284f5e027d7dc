import { create } from '@bufbuild/protobuf';
import { expect, test } from 'vitest';
import { RespOfReportGameResultSchema } from '~/data/messages';
import { TestClient } from '~/kit/client.testing';
import { middle, tap, until } from '~/toolkit/touch.testing';
import { choice, match } from '../../questions/questions.testing';
import { ChallengeResultFailure } from './challenge-result-failure';

async function showLostRound(remainChance: number, totalCoins: number, failedExercise = choice('apple', 1n)) {
  const client = new TestClient();
  const failInfo = { remainChance, bossPrice: 30 };
  await client.show(
    <ChallengeResultFailure
      bossId={1}
      bossRound={1}
      respOfReportGameResult={create(RespOfReportGameResultSchema, { gameStatus: 2, totalCoins, failInfo })}
      failedExercise={failedExercise}
      startAgainCallback={() => {}}
      backToMainCallback={() => {}}
    />,
  );
  return client;
}

test.each([
  ['a retry costs nothing if the learner has a free chance', 1, 0, '挑战其他人再战一次免费'],
  ['a retry costs coins if the learner has no free chance', 0, 30, '挑战其他人再战一次-30'],
  ['a learner without a free chance or enough coins can only go back to the hall', 0, 29, '返回大厅'],
])('after a lost round, %s', async (_, chances, coins, buttons) => {
  expect((await showLostRound(chances, coins)).text).toMatch(new RegExp(`apple的意思${buttons}$`));
});

test('a lost matching question lists all its words, and shows which are in the new-words book', async () => {
  const exercise = match('one', 'two');
  if (exercise.matchExercise) exercise.matchExercise.inUnknownList = [1];
  const { box } = await showLostRound(1, 0, exercise);
  expect(
    [...box.querySelectorAll('article')].map((word) => word.querySelector('[aria-label*=生词本]')?.ariaLabel),
  ).toEqual(['从生词本移除', '添加至生词本']);
});

test.each([
  ['免费', 1],
  ['-30', 0],
])('a tap on the price “%s” starts a retry, and a word that has faded out takes no taps', async (price, chances) => {
  const client = await showLostRound(chances, 30, match('one', 'two', 'three', 'four', 'five', 'six'));
  const words = client.box.querySelector('article')?.parentElement?.parentElement as Element;
  const { bottom } = words.getBoundingClientRect();
  const buttons = [...words.querySelectorAll('[aria-label=添加至生词本]')];
  const button = buttons.find((each) => middle(each)[1] > bottom) as Element;
  const buttonPlace = () => middle(button);
  words.dispatchEvent(new WheelEvent('wheel', { deltaY: buttonPlace()[1] - bottom + 8 }));
  await until(() => buttonPlace()[1] < bottom);
  await tap(...buttonPlace());

  await client.press(price);
  await until(() => client.countRequests('BeginSecureGame'));
  expect(client.countRequests('AddUnknownVocs')).toBe(0);
});
