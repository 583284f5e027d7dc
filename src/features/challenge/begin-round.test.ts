import { beforeEach, expect, onTestFinished, test, vi } from 'vitest';
import { Outbox } from '~/data/outbox';
import { SpUtil } from '~/data/preferences';
import { replyTimeout } from '~/data/reply';
import { TestService } from '~/data/service.testing';
import { SpKeys } from '~/data/sp-keys';
import { clock } from '~/toolkit/clock';
import { Signal } from '~/toolkit/signal';
import { choice, exercise } from '../questions/questions.testing';
import { beginRound } from './begin-round';
import { encipher, gameOf } from './game.testing';
import { putReport } from './round/round';

let service: TestService;
beforeEach(async () => {
  service = new TestService();
  await service.signIn();
});

const secureData = encipher(gameOf([choice('apple', 1n)]));

test('beginRound() deciphers the round that the service sends', async () => {
  service.answers.BeginSecureGame = { secureData };
  const { data } = await beginRound(2);
  expect(data).toMatchObject({ bossRound: 3, exerciseList: [{ chooseExercise: { val: ['apple'] } }] });
  expect(service.requests('BeginSecureGame')).toMatchObject([{ bossId: 2 }]);
});

test('no round begins until the service has answered the report of the last one', async () => {
  service.answers = { BeginSecureGame: { secureData }, ReportGameResult: null };
  Outbox.instance.put('ReportGameResult', { gameStatus: 2 });
  expect((await beginRound(2)).data).toBeNull();
  expect(service.countRequests('BeginSecureGame')).toBe(0);
  service.answers.ReportGameResult = { errNo: 5 };
  expect((await beginRound(2)).data).not.toBeNull();
  expect(Outbox.instance.count).toBe(0);
});

test('a request for a round waits for the answer to an earlier one, and fails if that takes too long', async () => {
  vi.useFakeTimers();
  onTestFinished(() => void vi.useRealTimers());
  const arrival = new Signal();
  const begun: number[] = [];
  service.answers.BeginSecureGame = async ({ bossId }) => {
    if (bossId === 1) await arrival.reached;
    begun.push(bossId);
    return { secureData };
  };
  void beginRound(1);
  await vi.advanceTimersByTimeAsync(1000);
  const early = beginRound(2);
  await vi.advanceTimersByTimeAsync(replyTimeout);
  expect((await early).data).toBeNull();
  void beginRound(3);
  const played = beginRound(2);
  arrival.complete();
  await vi.advanceTimersByTimeAsync(1000);
  expect((await played).data).not.toBeNull();
  expect(begun).toEqual([1, 2]);
});

test('a damaged report of an earlier round doesn’t keep the next one from beginning', async () => {
  await service.signIn(2n);
  const report = '{"operation":"ReportGameResult","request":{"gameStatus":"lost"}}';
  await (await SpUtil.getInstance()).putStringList(`${SpKeys.outbox}2`, [report]);
  service.answers.BeginSecureGame = { secureData };
  expect((await beginRound(2)).data).not.toBeNull();
});

test.each([
  ['after five minutes', 1],
  ['if the phone’s clock was put back', -1],
])('%s, a round’s report that only gets unusable answers doesn’t hold up the next round', async (_, direction) => {
  service.answers = { BeginSecureGame: { errNo: 5 }, ReportGameResult: 'wrong' };
  const report = putReport({ gameStatus: 2 }, 1n);
  onTestFinished(() => clock.set(null));
  await beginRound(2);
  expect(service.countRequests('BeginSecureGame')).toBe(0);
  clock.set(clock.now() + direction * 301_000);
  await beginRound(2);
  service.host.answers['connectivity check'] = 'none';
  service.answers.BeginSecureGame = null;
  await beginRound(2);
  const kept = Outbox.instance.lettersOf('ReportGameResult');
  expect(kept.map(({ request }) => request)).toEqual([report.request]);
  expect(service.countRequests('BeginSecureGame')).toBe(2);
  // Online, a round may have begun although its answer was lost. The report would end that round, so it is dropped.
  service.host.answers['connectivity check'] = 'wifi';
  await beginRound(2);
  expect(Outbox.instance.count).toBe(0);
});

test.each([
  ['a missing answer', null, null],
  ['a refusal', { errNo: -1, errTips: '奖学金不足', secureData }, '奖学金不足'],
  ['an empty payload', { secureData: '' }, null],
  ['a payload with nothing after its initialisation vector', { secureData: '00'.repeat(16) }, null],
  ['a payload without its last byte', { secureData: secureData.slice(0, -2) }, null],
  ['a payload that is no hexadecimal number', { secureData: 'kivo' }, null],
  ['an answer without a question', { secureData: encipher(gameOf([])) }, null],
  ['an answer with only unknown questions', { secureData: encipher(gameOf([exercise({ exerciseType: 2n })])) }, null],
])('%s gives no round to play', async (_, answer, errorTitle) => {
  service.answers.BeginSecureGame = answer;
  expect(await beginRound(1)).toMatchObject({ data: null, failure: { errorTitle } });
});
