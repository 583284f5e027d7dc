import { beforeEach, expect, test } from 'vitest';
import { doOnce, Maker } from './once';
import { answerOf, Refusal } from './reply';
import { service } from './service';
import { TestService } from './service.testing';

let desk: TestService;
beforeEach(async () => {
  desk = new TestService();
  await desk.signIn();
});

test.each([
  ['an answer', {}, 'joined', { errNo: 0 }],
  ['no answer, though it was done', null, 'joined', 'joined'],
  ['a refusal, since it was done before', { errNo: 5 }, 'joined', 'joined'],
  ['a refusal', { errNo: 5 }, null, expect.any(Refusal)],
  ['no answer', null, null, null],
])('%s', async (_, answer, found, outcome) => {
  desk.answers.JoinTeam = answer;
  const reply = await doOnce(service.JoinTeam({ teamId: 1n }), async () => found);
  if (typeof outcome === 'object' && outcome !== null) expect(reply).toMatchObject(outcome);
  else expect(reply).toBe(outcome);
});

test('what was made though nobody could tell isn’t made again by the next try, but by the one after it', async () => {
  const made: string[] = ['old'];
  let isOnline = true;
  const send = async () => {
    made.push('wanted');
    isOnline = false;
    return null;
  };
  const maker = new Maker(
    async () => (isOnline ? made.map((name, id) => ({ id, name })) : null),
    ({ id }) => id,
  );
  const make = () => maker.make(send, ({ name }) => name === 'wanted');
  expect(await make()).toBeNull();
  expect(await make()).toBeNull();
  isOnline = true;
  expect(answerOf(await make())).toEqual({ id: 1, name: 'wanted' });
  expect(made).toEqual(['old', 'wanted']);
  await make();
  expect(made).toEqual(['old', 'wanted', 'wanted']);
});
