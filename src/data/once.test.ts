import { beforeEach, expect, onTestFinished, test, vi } from 'vitest';
import { delay } from '~/toolkit/clock';
import { doOnce, Maker } from './once';
import { answerOf, lostAfter, Refusal } from './reply';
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

test.each([
  ['counts as lost', lostAfter + 5000, lostAfter, null],
  ['is still awaited elsewhere', 5000, 1000, 'answer'],
])('what is still being made when its answer %s isn’t made again either', async (_, duration, nextTry, answer) => {
  vi.useFakeTimers();
  onTestFinished(() => void vi.useRealTimers());
  const made: string[] = [];
  const maker = new Maker(
    async () => made,
    (thing) => thing,
  );
  const send = async () => {
    await delay(duration);
    made.push(`book ${made.length}`);
    return 'answer';
  };
  const tries = [maker.make(send, () => true)];
  await vi.advanceTimersByTimeAsync(nextTry);
  tries.push(maker.make(send, () => true));
  await vi.runAllTimersAsync();
  expect(await Promise.all(tries)).toEqual([answer, 'book 0']);
});

test('what one learner has asked for is neither looked for nor made in the name of the next', async () => {
  desk.answers.JoinTeam = null;
  const find = vi.fn();
  const joined = doOnce(service.JoinTeam({ teamId: 1n }), find);
  const send = vi.fn();
  const made = new Maker(async () => [], String).make(send, () => true);
  await desk.signIn(2n);
  expect(await Promise.all([joined, made])).toEqual([null, null]);
  expect(find).not.toHaveBeenCalled();
  expect(send).not.toHaveBeenCalled();
});
