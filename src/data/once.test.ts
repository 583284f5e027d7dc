import { beforeEach, expect, onTestFinished, test, vi } from 'vitest';
import { delay } from '~/toolkit/clock';
import { doOnce, Maker } from './once';
import { Refusal, replyTimeout } from './reply';
import { service } from './service';
import { TestService } from './service.testing';

let testService: TestService;
beforeEach(async () => {
  testService = new TestService();
  await testService.signIn();
});

test.each([
  ['doOnce() gives the service’s answer', {}, 'joined', { errNo: 0 }],
  ['doOnce() gives the result that it finds at the service if no answer came', null, 'joined', 'joined'],
  [
    'doOnce() gives the result that it finds at the service if the request was refused',
    { errNo: 5 },
    'joined',
    'joined',
  ],
  ['doOnce() gives the refusal if it finds no result at the service', { errNo: 5 }, null, expect.any(Refusal)],
  ['doOnce() gives null if no answer came and it finds no result at the service', null, null, null],
])('%s', async (_, answer, found, outcome) => {
  testService.answers.JoinTeam = answer;
  const reply = await doOnce(service.JoinTeam({ teamId: 1n }), async () => found);
  if (typeof outcome === 'object' && outcome !== null) expect(reply).toMatchObject(outcome);
  else expect(reply).toBe(outcome);
});

/** A `Maker` whose things are the names in `list`. A name is also the wish for the thing, and its index is the id. */
const makerOf = (list: () => Promise<string[] | null>) =>
  new Maker(
    async () => (await list())?.map((name, id) => ({ id, name })) ?? null,
    ({ id }) => id,
    ({ name }) => name,
  );

test('after a lost answer, make() first finds what was made, and only the next call makes something new', async () => {
  const made = ['book', 'other'];
  let isOnline = true;
  const send = async () => {
    made.push('book');
    isOnline = false;
    return null;
  };
  const maker = makerOf(async () => (isOnline ? made : null));
  expect(await maker.make('book', send)).toBeNull();
  expect(await maker.make('book', send)).toBeNull();
  isOnline = true;
  expect(await maker.make('book', send)).toEqual({ id: 2, name: 'book' });
  expect(made).toHaveLength(3);
  await maker.make('book', send);
  expect(made).toHaveLength(4);
});

test.each([
  [
    'the first one’s request is still under way after its timeout',
    replyTimeout + 5000,
    replyTimeout + 2000,
    [null, { id: 0, name: 'book' }],
  ],
  ['the first one awaits its answer', 5000, 2000, ['answer', 'answer']],
  ['the first one still loads the list', 5000, 100, ['answer', 'answer']],
])('a second make() for the same thing sends nothing while %s', async (_, duration, nextTry, answers) => {
  vi.useFakeTimers();
  onTestFinished(() => void vi.useRealTimers());
  const made: string[] = [];
  const maker = makerOf(async () => {
    await delay(500);
    return made;
  });
  const send = async () => {
    await delay(duration);
    made.push('book');
    return 'answer';
  };
  const tries = [maker.make('book', send)];
  await vi.advanceTimersByTimeAsync(nextTry);
  tries.push(maker.make('book', send));
  await vi.runAllTimersAsync();
  expect(await Promise.all(tries)).toEqual(answers);
  expect(made).toEqual(['book']);
});

test('make() sends nothing if its preparation began while the same thing was being made', async () => {
  const made: string[] = [];
  const maker = makerOf(async () => made);
  const send = async () => {
    made.push('book');
    return 'answer';
  };
  const first = maker.make('book', send);
  const preparation = maker.prepare();
  await first;
  expect(await maker.make('book', send, preparation)).toBe('answer');
  expect(made).toEqual(['book']);
});

test('after make() couldn’t load the list, the next call doesn’t mistake an old thing for a new one', async () => {
  const lists = [null, ['book'], ['book', 'book']];
  const maker = makerOf(async () => lists.shift() ?? null);
  const make = () => maker.make('book', async () => 'answer');
  expect(await make()).toBeNull();
  expect(await make()).toBe('answer');
});

test('if a request for a new thing hangs, the next make() still finds what it has made', async () => {
  vi.useFakeTimers();
  onTestFinished(() => void vi.useRealTimers());
  const made: string[] = [];
  let isOnline = true;
  const maker = makerOf(async () => (isOnline ? made : null));
  const make = () =>
    maker.make('book', () => {
      made.push('book');
      isOnline = false;
      return new Promise<null>(() => {});
    });
  const lost = make();
  await vi.advanceTimersByTimeAsync(replyTimeout);
  expect(await lost).toBeNull();
  isOnline = true;
  expect(await make()).toEqual({ id: 0, name: 'book' });
});

test('once another learner has signed in, doOnce() looks for no result, and make() makes nothing', async () => {
  testService.answers.JoinTeam = null;
  const find = vi.fn();
  const joined = doOnce(service.JoinTeam({ teamId: 1n }), find);
  const send = vi.fn();
  const made = makerOf(async () => []).make('book', send);
  await testService.signIn(2n);
  expect(await Promise.all([joined, made])).toEqual([null, null]);
  expect(find).not.toHaveBeenCalled();
  expect(send).not.toHaveBeenCalled();
});
