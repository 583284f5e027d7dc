import { create } from '@bufbuild/protobuf';
import { expect, test } from 'vitest';
import { RespOfReportGameResultSchema } from '~/data/messages';
import { TestClient } from '~/kit/client.testing';
import { choice, match } from '../../questions/questions.testing';
import { ChallengeResultFailure } from './challenge-result-failure';

async function lose(remainChance: number, totalCoins: number, failedExercise = choice('apple', 1n)) {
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
  [1, 0, '挑战其他人再战一次免费'],
  [0, 30, '挑战其他人再战一次-30'],
  [0, 29, '返回大厅'],
])('with %i chances and %i coins the ways on are %s', async (chances, coins, buttons) => {
  expect((await lose(chances, coins)).text).toMatch(new RegExp(`apple的意思${buttons}$`));
});

test('all words of a lost match are there, each where it is in the new-words book', async () => {
  const exercise = match('one', 'two');
  if (exercise.matchExercise) exercise.matchExercise.inUnknownList = [1];
  const { box } = await lose(1, 0, exercise);
  expect(
    [...box.querySelectorAll('article')].map((word) => word.querySelector('[aria-label*=生词本]')?.ariaLabel),
  ).toEqual(['从生词本移除', '添加至生词本']);
});
