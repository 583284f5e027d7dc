import { afterEach, beforeEach, expect, onTestFinished, test, vi } from 'vitest';
import { clock, delay } from '~/toolkit/clock';
import { Signal } from '~/toolkit/signal';
import { Outbox } from './outbox';
import { SpUtil } from './preferences';
import { TestService } from './service.testing';
import { serviceChanges } from './service-changes';
import { listenToChanges } from './service-changes.testing';
import { SpKeys } from './sp-keys';

let learnerId = 700n;
let service: TestService;
let outbox: Outbox;

const put = (vocId: bigint, options = {}) => outbox.put('LogVocStudy', { vocId }, options);
const sentVocIds = () => service.requests('LogVocStudy').map(({ vocId }) => Number(vocId));
const storedLetters = async () => (await SpUtil.getInstance()).getStringList(`${SpKeys.outbox}${learnerId}`);
const errorsWith = (what: string) =>
  service.host.argumentsOf('alog alog_error').filter((line) => (line as { message: string }).message.includes(what));
const passMinutes = (minutes: number) => clock.set(clock.now() + minutes * 60_000);

beforeEach(async () => {
  service = new TestService();
  service.answers.LogVocStudy = {};
  await service.signIn(++learnerId);
  outbox = new Outbox();
});
afterEach(() => clock.set(null));

test('letters without an answer are sent again by the next run of the client, the oldest first', async () => {
  service.answers.LogVocStudy = null;
  put(1n);
  put(9_007_199_254_740_993n);
  await outbox.sendAll();
  service.answers.LogVocStudy = {};
  outbox = new Outbox();
  put(3n);
  await outbox.sendAll();
  await outbox.sendAll();
  expect(service.requests('LogVocStudy').map(({ vocId }) => vocId)).toEqual([
    ...[1n, 9_007_199_254_740_993n],
    ...[1n, 9_007_199_254_740_993n, 3n],
  ]);
});

test('a letter for the next run of the client is sent only then, unless a newer one replaces it', async () => {
  put(1n, { subject: 'cat', isForNextRun: true });
  put(2n, { subject: 'dog', isForNextRun: true });
  put(3n, { subject: 'cat', replacesOlder: true });
  await outbox.sendAll();
  expect(sentVocIds()).toEqual([3]);
  outbox = new Outbox();
  await outbox.sendAll();
  expect(sentVocIds()).toEqual([3, 2]);
});

test('a letter that the service has taken isn’t sent again by another deliver()', async () => {
  const letter = put(1n);
  await outbox.sendAll();
  expect(await letter.deliver()).toBe(await letter.answer);
  expect(sentVocIds()).toEqual([1]);
});

test.each([
  ['doesn’t answer', null, [1, 2, 3, 4]],
  ['gives unusable answers', 'wrong' as const, [3, 4]],
])('while the service %s, only two letters are tried', async (_, answer, next) => {
  service.answers.LogVocStudy = answer;
  for (const id of [1n, 2n, 3n, 4n]) put(id);
  await outbox.sendAll();
  expect(sentVocIds()).toEqual([1, 2]);
  service.answers.LogVocStudy = {};
  await outbox.sendAll();
  expect(sentVocIds()).toEqual([1, 2, ...next]);
});

test('after an outage of the service, all letters go out by themselves', async () => {
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
  onTestFinished(() => void vi.useRealTimers());
  service.answers.LogVocStudy = null;
  for (const id of [1n, 2n, 3n]) put(id);
  await outbox.sendAll();
  await outbox.sendAll();
  expect(sentVocIds()).toEqual([1, 2, 1, 2]);
  service.answers.LogVocStudy = {};
  await vi.advanceTimersByTimeAsync(10_000);
  expect(sentVocIds()).toEqual([1, 2, 1, 2, 1, 2, 3]);
});

test('unanswered letters hold up no letter of another operation, and notify of no change', async () => {
  service.answers.LogVocStudy = null;
  service.answers.ReportGameResult = {};
  const heard = listenToChanges();
  for (const id of [1n, 2n, 3n]) put(id);
  await outbox.sendAll();
  outbox.put('ReportGameResult', {});
  await outbox.sendAll();
  expect(service.countRequests('ReportGameResult')).toBe(1);
  expect(heard).toEqual(['rounds', 'coins']);
});

test('an unanswered letter holds up only letters about the same subject, until a newer one replaces it', async () => {
  service.answers.LogVocStudy = ({ vocId }) => (vocId === 1n ? null : {});
  put(1n, { subject: 'cat' });
  put(2n, { subject: 'cat' });
  put(3n, { subject: 'dog' });
  await outbox.sendAll();
  expect(sentVocIds()).toEqual([1, 3]);
  put(4n, { subject: 'cat', replacesOlder: true });
  await outbox.sendAll();
  expect(sentVocIds()).toEqual([1, 3, 4]);
});

test('a refused letter is tried ever more rarely, also after a restart, until it is given up', async () => {
  service.answers.LogVocStudy = ({ vocId }) => ({ errNo: vocId === 1n ? 5 : 0 });
  put(1n, { subject: 'cat' });
  put(2n, { subject: 'dog' });
  await outbox.sendAll();
  await expect.poll(storedLetters).toMatchObject([expect.stringContaining('refused')]);
  outbox = new Outbox();
  await outbox.sendAll();
  const [letter] = outbox.lettersOf('LogVocStudy');
  expect(sentVocIds()).toEqual([1, 2]);
  const hoursBetweenTries = [0];
  for (let hour = 0; outbox.count && hour < 1000; hour++) {
    passMinutes(60);
    hoursBetweenTries.push((hoursBetweenTries.pop() ?? 0) + 1);
    await outbox.sendAll();
    if (letter?.isWaiting) continue;
    await letter?.deliver();
    hoursBetweenTries.push(0);
  }
  expect(hoursBetweenTries.pop()).toBe(0);
  expect(hoursBetweenTries).toEqual(hoursBetweenTries.toSorted((a, b) => a - b));
  expect(sentVocIds()).toHaveLength(2 + hoursBetweenTries.length);
  expect(hoursBetweenTries.length).toBeLessThan(10);
  expect(errorsWith('given up')).toHaveLength(1);
});

test('a refused letter is tried for the last time before a newer one about the same subject is sent', async () => {
  service.answers.LogVocStudy = ({ vocId }) => ({ errNo: vocId === 3n ? 0 : 5 });
  put(1n, { subject: 'cat' });
  put(2n, { subject: 'dog' });
  await outbox.sendAll();
  put(3n, { subject: 'cat' });
  await outbox.sendAll();
  expect(sentVocIds()).toEqual([1, 2, 1, 3]);
  passMinutes(2);
  await outbox.sendAll();
  await expect.poll(sentVocIds).toEqual([1, 2, 1, 3, 2]);
});

test('once deliver() sends a letter, an older one of the same operation and subject is never sent again', async () => {
  service.answers.LogVocStudy = ({ vocId }) => ({ errNo: vocId === 1n ? 5 : 0 });
  service.answers.NextStudyUnit = { errNo: 5 };
  put(1n, { subject: 'cat' });
  outbox.put('NextStudyUnit', {}, { subject: 'cat' });
  await outbox.sendAll();
  const newer = put(2n, { subject: 'cat' });
  const release = service.holdAnswers();
  const delivery = newer.deliver();
  const run = outbox.sendAll();
  await delay(0);
  release();
  await Promise.all([delivery, run]);
  expect(sentVocIds()).toEqual([1, 2]);
  expect(outbox.lettersOf('LogVocStudy')).toEqual([]);
  expect(outbox.lettersOf('NextStudyUnit')).toHaveLength(1);
});

test('letters about the same subject go out in order, also after the older one was refused', async () => {
  service.answers.LogVocStudy = { errNo: 5 };
  put(1n, { subject: 'cat' });
  await outbox.sendAll();
  passMinutes(60);
  put(2n, { subject: 'cat' });
  await outbox.sendAll();
  service.answers.LogVocStudy = {};
  // After two minutes, only the newer letter is due again.
  passMinutes(2);
  await outbox.sendAll();
  await expect.poll(sentVocIds).toEqual([1, 1, 2, 1, 2]);
});

test('a letter that was replaced while it was being sent isn’t sent again by the next run of the client', async () => {
  const asked = new Signal();
  service.answers.LogVocStudy = () => {
    asked.complete();
    return {};
  };
  const release = service.holdAnswers();
  void put(1n, { subject: 'cat' }).deliver();
  await asked.reached;
  put(2n, { subject: 'cat', replacesOlder: true });
  await expect.poll(storedLetters).toHaveLength(1);
  outbox = new Outbox();
  release();
  await outbox.sendAll();
  expect(sentVocIds()).toEqual([1, 2]);
});

test('deliverInOrder() sends letters, also refused ones, and tells whether the service has taken them', async () => {
  service.answers.LogVocStudy = { errNo: 5 };
  const letters = [put(1n), put(2n)];
  await outbox.sendAll();
  expect(await outbox.deliverInOrder(letters)).toBe(false);
  service.answers.LogVocStudy = null;
  expect(await outbox.deliverInOrder(letters)).toBe(false);
  service.answers.LogVocStudy = {};
  expect(await outbox.deliverInOrder(letters)).toBe(true);
  expect(outbox.count).toBe(0);
});

test('deliverInOrder() first sends older letters about the same subject, and waits for no others', async () => {
  service.answers.LogVocStudy = ({ vocId }) =>
    vocId === 1n ? { errNo: 5 } : vocId === 2n ? new Promise(() => {}) : {};
  put(1n, { subject: 'cat' });
  await outbox.sendAll();
  put(2n, { subject: 'dog' });
  const run = outbox.sendAll();
  expect(await Promise.race([run, outbox.deliverInOrder([put(3n, { subject: 'cat' })])])).toBe(true);
  expect(sentVocIds().filter((vocId) => vocId !== 2)).toEqual([1, 1, 3]);
});

test('after an unusable answer a letter waits a minute, or longer if the service may have counted it', async () => {
  service.answers.LogVocStudy = 'wrong';
  put(1n, { subject: 'cat' });
  const counted = put(2n, { isCounted: true });
  for (let load = 0; load < 3; load++) await outbox.sendAll();
  expect(sentVocIds()).toEqual([1, 2]);
  expect(counted.content.isInDoubt).toBe(true);
  service.answers.LogVocStudy = {};
  passMinutes(1);
  await outbox.sendAll();
  await expect.poll(sentVocIds).toEqual([1, 2, 1]);
});

test('letters that get unusable answers are still sent after a day, and given up after a week', async () => {
  service.answers.LogVocStudy = 'wrong';
  put(1n, { subject: 'cat' });
  put(2n, { subject: 'dog' });
  for (let hour = 0; hour < 24; hour++) {
    await outbox.sendAll();
    passMinutes(60);
  }
  service.answers.LogVocStudy = {};
  await outbox.sendAll();
  expect(outbox.count).toBe(0);
  service.answers.LogVocStudy = 'wrong';
  put(3n);
  await outbox.sendAll();
  passMinutes(7 * 24 * 60);
  await outbox.sendAll();
  expect([outbox.count, errorsWith('given up').length]).toEqual([0, 1]);
});

test('sendAll() doesn’t wait for refused letters, and deliver() sends them at once', async () => {
  service.answers.LogVocStudy = { errNo: 5 };
  const letter = put(1n);
  await outbox.sendAll();
  await letter.deliver();
  expect(sentVocIds()).toEqual([1, 1]);
  passMinutes(2);
  const mayAnswer = new Signal();
  service.answers.LogVocStudy = async ({ vocId }) => {
    if (vocId === 1n) await mayAnswer.reached;
    return {};
  };
  await outbox.sendAll();
  put(2n);
  await outbox.sendAll();
  expect(sentVocIds()).toEqual([1, 1, 1, 2]);
  expect(outbox.count).toBe(1);
  mayAnswer.complete();
  await letter.answer;
});

test('a letter that was replaced while it was being sent isn’t sent again after a refusal', async () => {
  const asked = new Signal();
  service.answers.LogVocStudy = ({ vocId }) => {
    asked.complete();
    return { errNo: vocId === 1n ? 5 : 0 };
  };
  put(1n, { subject: 'cat' });
  const release = service.holdAnswers();
  const run = outbox.sendAll();
  await asked.reached;
  put(2n, { subject: 'cat', replacesOlder: true });
  release();
  await run;
  expect(sentVocIds()).toEqual([1, 2]);
  expect(outbox.count).toBe(0);
});

test('stored letters that can’t be read or sent are dropped, and the others are sent', async () => {
  const texts = [
    ...['{"operation":"LogVocSt', 'null', '{"operation":"LogDream","request":{}}', '{"operation":"LogVocStudy"}'],
    '{"operation":"LogVocStudy","request":{"vocId":"one"}}',
  ];
  const goodText = '{"operation":"LogVocStudy","request":{"vocId":{"int64":"1"}}}';
  await (await SpUtil.getInstance()).putStringList(`${SpKeys.outbox}${learnerId}`, [...texts, goodText]);
  service.answers.LogVocStudy = null;
  put(2n);
  await outbox.sendAll();
  expect(sentVocIds()).toEqual([1, 2]);
  expect(errorsWith('dropped')).toHaveLength(texts.length);
  await expect.poll(storedLetters).toHaveLength(2);
});

test('nothing is sent in the name of another learner, and what a guest did belongs to whoever signs in', async () => {
  const asked = new Signal();
  service.answers.LogVocStudy = () => {
    asked.complete();
    return {};
  };
  put(1n);
  put(2n);
  const release = service.holdAnswers();
  const run = outbox.sendAll();
  await asked.reached;
  const firstLearnerId = learnerId;
  await service.signIn(++learnerId);
  release();
  await run;
  await outbox.sendAll();
  expect(sentVocIds()).toEqual([1]);
  // Only now does the first learner's page close. What they did there waits in the outbox until they sign in again.
  await put(3n, { sender: firstLearnerId }).deliver();
  await outbox.sendAll();
  expect(sentVocIds()).toEqual([1]);
  await service.signOut();
  put(7n);
  await service.signIn(firstLearnerId);
  await outbox.sendAll();
  expect(sentVocIds()).toEqual([1, 2, 3, 7]);
});

test('a letter waits while somebody signs in, and is sent afterwards', async () => {
  const signedIn = new Signal();
  put(1n);
  const hold = outbox.holdUntil(signedIn.reached);
  await outbox.sendAll();
  expect(sentVocIds()).toEqual([]);
  // The hold ends in the middle of a `sendAll` that has skipped the letter.
  let checks = 0;
  service.host.answers['connectivity check'] = async () => {
    if (++checks === 2) signedIn.complete();
    await delay(0);
    return 'wifi';
  };
  void outbox.sendAll();
  await hold;
  await expect.poll(sentVocIds).toEqual([1]);
});

test('without a network no letter is sent, and listeners hear of no change', async () => {
  const heard = listenToChanges();
  service.host.answers['connectivity check'] = 'none';
  put(1n, { isCounted: true });
  await outbox.sendAll();
  expect([sentVocIds(), heard]).toEqual([[], []]);
  service.host.answers['connectivity check'] = 'wifi';
  await outbox.sendAll();
  expect([sentVocIds(), heard]).toEqual([[1], ['words']]);
});

test('when the phone reports its network again, letters are sent only if the last try had no network', async () => {
  onTestFinished(() => clock.set(null));
  outbox.start();
  service.host.emit('connectivity', 'wifi');
  await outbox.sendAll();
  clock.pass(5000);
  put(1n);
  service.host.emit('connectivity', 'wifi');
  await delay(20);
  expect(sentVocIds()).toEqual([]);
  service.host.answers['connectivity check'] = 'none';
  await outbox.sendAll();
  service.host.answers['connectivity check'] = 'wifi';
  service.host.emit('connectivity', 'wifi');
  await expect.poll(sentVocIds).toEqual([1]);
});

test('a letter is sent once, with the fields that deliver() adds, and `answer` gives the service’s reply', async () => {
  service.answers.LogVocStudy = { errTips: 'thanks' };
  const letter = put(1n);
  const answer = letter.deliver({ source: 4 });
  await Promise.all([outbox.sendAll(), outbox.settle()]);
  expect(service.requests('LogVocStudy')).toMatchObject([{ vocId: 1n, source: 4 }]);
  expect(await letter.answer).toBe(await answer);
  expect(outbox.count).toBe(0);
});

test('settle() waits only a moment, and listeners hear of the change once the service takes the letter', async () => {
  const release = service.holdAnswers();
  put(1n);
  const heard = listenToChanges();
  await outbox.settle();
  expect(heard).toEqual([]);
  release();
  await expect.poll(() => heard).toEqual(['words']);
  expect(outbox.count).toBe(0);
});

test('a load waits only for letters that change what it loads', async () => {
  const release = service.holdAnswers();
  put(1n);
  const settled: string[] = [];
  void outbox.settle([serviceChanges.words]).then(() => settled.push('words'));
  await outbox.settle([serviceChanges.friends]);
  expect(settled).toEqual([]);
  release();
  await expect.poll(() => settled).toEqual(['words']);
});

test('when several letters are sent, listeners hear of their changes only after the last one', async () => {
  const { words } = serviceChanges;
  const heard = listenToChanges();
  const before = words.count;
  const seen: number[][] = [];
  service.answers.LogVocStudy = () => {
    seen.push([words.count - before, heard.length]);
    return {};
  };
  for (const id of [1n, 2n, 3n]) put(id);
  await outbox.sendAll();
  expect(seen).toEqual([
    [0, 0],
    [1, 0],
    [2, 0],
  ]);
  expect(heard).toEqual(['words']);
});

test('if a page loads data during holdUntil(), all data counts as changed once the hold ends', async () => {
  const signedOut = new Signal();
  const heard = listenToChanges();
  void outbox.holdUntil(signedOut.reached);
  await outbox.settle();
  signedOut.complete();
  await expect.poll(() => heard).toEqual(Object.keys(serviceChanges));
});

test('an unanswered letter that the service might count twice is sent again only after allowResending()', async () => {
  service.answers.LogVocStudy = null;
  const letter = put(1n, { isCounted: true });
  await outbox.sendAll();
  await outbox.sendAll();
  expect(sentVocIds()).toEqual([1]);
  letter.allowResending(0);
  await outbox.sendAll();
  expect(sentVocIds()).toEqual([1, 1]);
});

test('a letter that the service might count twice isn’t sent again if the client ended before the answer', async () => {
  const asked = new Signal();
  service.answers.LogVocStudy = () => {
    asked.complete();
    return {};
  };
  put(1n, { isCounted: true });
  const release = service.holdAnswers();
  void outbox.sendAll();
  await asked.reached;
  outbox = new Outbox();
  await outbox.sendAll();
  expect(sentVocIds()).toEqual([1]);
  expect(outbox.count).toBe(1);
  release();
});

test('listeners hear of a refused letter’s changes only when the service takes it at a later try', async () => {
  const heard = listenToChanges();
  service.answers.LogVocStudy = { errNo: 5 };
  put(1n);
  await outbox.sendAll();
  expect(heard).toEqual([]);
  passMinutes(1);
  service.answers.LogVocStudy = {};
  await outbox.sendAll();
  await expect.poll(() => heard).toEqual(['words']);
});
