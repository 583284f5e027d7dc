import { fromBinary } from '@bufbuild/protobuf';
import { expect, test } from 'vitest';
import { AesHelper } from '~/data/aes-helper';
import { SecureGameSchema } from '~/data/messages';
import { gameKey } from '../addresses';
import { TestPhone } from '../service.testing';

const begin = (phone: TestPhone) => phone.ask('BeginSecureGame', { bossId: 2 });

async function beginRound(phone: TestPhone) {
  const { secureData } = await begin(phone);
  return fromBinary(SecureGameSchema, AesHelper.decrypt(gameKey, secureData));
}

test('a challenge round comes enciphered, and its multiple-choice questions have three answers each', async () => {
  const { exerciseList, bossRound } = await beginRound(new TestPhone());
  expect(bossRound).toBe(1);
  expect(exerciseList).toHaveLength(5);
  const choices = exerciseList.flatMap((exercise) => exercise.chooseExercise ?? exercise.sentenceVocabulary ?? []);
  expect(choices.map(({ options }) => options.length)).toEqual(choices.map(() => 3));
  expect(exerciseList.at(-1)?.matchExercise).toMatchObject({ stems: { length: 4 }, options: { length: 4 } });
});

test('in the state "easy challenge", the first answer is always right, and most learners chose it', async () => {
  const phone = new TestPhone();
  await phone.setScenario('easy challenge');
  const { exerciseList } = await beginRound(phone);
  expect(exerciseList).toHaveLength(5);
  for (const { chooseExercise } of exerciseList) {
    const { options = [], optionsCount = [], rightVocMeta } = chooseExercise ?? {};
    expect(options[0]).toBe(rightVocMeta?.primaryExplains[0]);
    expect(optionsCount[0]).toBe(Math.max(...optionsCount));
  }
});

test('a boss can be beaten three times a day, and three wins in a row use up only one free round', async () => {
  const phone = new TestPhone();
  const styles = [];
  for (let round = 0; round < 3; round++) {
    await begin(phone);
    styles.push((await phone.ask('ReportGameResult', { gameStatus: 1 })).winInfo?.style);
  }
  expect(styles).toEqual([0, 0, 1]);
  const { challengeChance, myCoins, bossList } = await phone.ask('GetBossList');
  expect({ challengeChance, myCoins }).toEqual({ challengeChance: 1, myCoins: 5000 + 3 * 8 });
  expect(bossList[1]).toMatchObject({ bossRound: 3, enableChallenge: 0 });
  expect(await begin(phone)).toMatchObject({ errNo: -1 });
});

test('after the free rounds a retry costs coins, and is refused without enough of them', async () => {
  const phone = new TestPhone();
  const lose = async () => {
    await begin(phone);
    return phone.ask('ReportGameResult', { gameStatus: 2 });
  };
  expect(await lose()).toMatchObject({ failInfo: { remainChance: 1, bossPrice: 30 }, totalCoins: 5000 });
  expect(await lose()).toMatchObject({ failInfo: { remainChance: 0 }, totalCoins: 5000 });
  expect(await lose()).toMatchObject({ failInfo: { remainChance: 0 }, totalCoins: 4970 });
  await phone.setScenario('few coins');
  expect(await begin(phone)).toMatchObject({ errNo: -1, secureData: '' });
});

test('a round is counted once, however often it is begun and reported', async () => {
  const phone = new TestPhone();
  expect(await begin(phone)).toEqual(await begin(phone));
  expect((await phone.ask('GetBossList')).challengeChance).toBe(2);
  const first = await phone.ask('ReportGameResult', { gameStatus: 1 });
  expect(await phone.ask('ReportGameResult', { gameStatus: 1 })).toEqual(first);
  expect(await phone.ask('GetBossList')).toMatchObject({ challengeChance: 2, myCoins: 5008 });
});

test('the round after a win is free, against any boss, and the one after a loss is not', async () => {
  const phone = new TestPhone();
  await phone.setScenario('no free challenge');
  await begin(phone);
  await phone.ask('ReportGameResult', { gameStatus: 1 });
  expect(await phone.ask('GetBossList')).toMatchObject({ challengeChance: 1, myCoins: 4970 + 8 });
  await phone.ask('BeginSecureGame', { bossId: 1 });
  const lost = await phone.ask('ReportGameResult', { gameStatus: 2 });
  expect(lost).toMatchObject({ totalCoins: 4978, failInfo: { remainChance: 0 } });
  expect(await phone.ask('GetBossList')).toMatchObject({ challengeChance: 0 });
});

test('a round that was paid for but not played can be played against another boss, and on the next day', async () => {
  const phone = new TestPhone();
  await phone.setScenario('no free challenge');
  await begin(phone);
  await phone.ask('BeginSecureGame', { bossId: 1 });
  expect(await phone.ask('GetBossList')).toMatchObject({ challengeChance: 1, myCoins: 5000 - 30 });
  phone.headers['x-desk-clock'] = String(Number(phone.headers['x-desk-clock']) + 86_400_000);
  expect(await phone.ask('ReportGameResult', { gameStatus: 1 })).toMatchObject({ errNo: 0, totalCoins: 4970 + 5 });
});

test("a boss's ranking lists all learners who beat it, with the coins that they won", async () => {
  const ann = new TestPhone();
  const bob = new TestPhone(ann.service, undefined, '1002');
  ann.headers['x-desk-user'] = '11';
  bob.headers['x-desk-user'] = '12';
  await begin(ann);
  await ann.ask('ReportGameResult', { gameStatus: 1 });
  const { rankList, inRank } = await bob.ask('GetGameRank', { bossId: 2, count: 100 });
  expect(inRank).toBe(false);
  expect(rankList.at(-1)).toMatchObject({ userName: '用户11', coins: 8 });
  expect(rankList.filter(({ coins }) => coins % 8)).toEqual([]);
  expect((await ann.ask('GetGameRank', { bossId: 2 })).myRank).toEqual(rankList.at(-1));
});
