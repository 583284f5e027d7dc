import { beforeEach, expect, test } from 'vitest';
import { TestService } from '~/data/service.testing';
import { StudyLogs } from './study-logs';

const logs = StudyLogs.instance;
let service: TestService;
let learner = 700n;

const log = (vocId: bigint) => ({ vocId, exerciseType: 8n, result: 1, source: 0 });
const sent = () => service.requests('LogVocStudy').map(({ vocId }) => Number(vocId));

beforeEach(async () => {
  service = new TestService();
  await service.signIn(++learner);
});

test('an answer that finds no way is kept and sent again, until the service has it', async () => {
  service.answers.LogVocStudy = null;
  await logs.send(log(1n));
  await logs.send(log(2n));
  expect(sent()).toEqual([1, 2]);
  service.answers.LogVocStudy = {};
  await logs.send(log(9_007_199_254_740_993n));
  await logs.sendKept();
  expect(service.requests('LogVocStudy').slice(2)).toMatchObject([
    { vocId: 9_007_199_254_740_993n, partType: 3, source: 0, exercisePart: { exerciseType: 8n, result: 1 } },
    { vocId: 2n },
    { vocId: 1n },
  ]);
});

test('an answer that the service never takes holds up no other', async () => {
  service.answers.LogVocStudy = ({ vocId }) => (vocId === 1n ? null : {});
  await logs.send(log(1n));
  await logs.send(log(2n));
  await logs.send(log(3n));
  expect(sent()).toEqual([1, 2, 1, 3, 1]);
});

test('no answer is sent in the name of another learner', async () => {
  service.answers.LogVocStudy = null;
  await logs.send(log(1n));
  const first = learner;
  service.answers.LogVocStudy = {};
  await service.signIn(++learner);
  await logs.sendKept();
  expect(sent()).toEqual([1]);
  await service.signIn(first);
  await logs.sendKept();
  expect(sent()).toEqual([1, 1]);
});
