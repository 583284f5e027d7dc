import { afterEach, beforeEach, expect, test } from 'vitest';
import { Outbox } from '~/data/outbox';
import { TestService } from '~/data/service.testing';
import { clock } from '~/toolkit/clock';
import { LearnData } from '../session/learn-data';
import { ReviewTime } from './review-time';

let service: TestService;

/** The start and end of each reported part of a review, in seconds. */
async function reportedParts(): Promise<number[][]> {
  await Outbox.instance.sendAll();
  return service.requests('ReportStudyDuration').map(({ startTime, endTime }) => [Number(startTime), Number(endTime)]);
}

/** Sets the clock to the middle of a second. At its start, rounding could lead to the second before. */
const setClock = (seconds: number) => clock.pass(seconds * 1000 + 500 - clock.now());

beforeEach(async () => {
  service = new TestService();
  service.answers = { GetMyStudy: { vocPackage: { pack: { packageId: 7 } } }, ReportStudyDuration: {} };
  await service.signIn();
  await LearnData.instance.loadingStudyData();
  setClock(1000);
});

afterEach(() => clock.set(null));

test('the time of a long review is reported in parts that don’t overlap', async () => {
  const reviewTime = new ReviewTime({ enter_from: 'study', review_type: 'overall' });
  for (let question = 1; question <= 11; question++) {
    setClock(1000 + 10 * question);
    reviewTime.countQuestion();
  }
  setClock(1150);
  reviewTime.countAnswer();
  reviewTime.stop();
  reviewTime.stop();
  expect(await reportedParts()).toEqual([
    [1000, 1110],
    [1110, 1150],
  ]);
  expect(service.requests('ReportStudyDuration')[0]).toMatchObject({ packId: 7, source: 1 });
  expect(service.loggedEvents('stay_page')).toMatchObject([{ exercise_num: '1', enter_from: 'study' }]);
});

test('a pause in a review doesn’t count as study time', async () => {
  const reviewTime = new ReviewTime({ enter_from: 'study', review_type: 'overall' });
  setClock(1020);
  reviewTime.stop();
  setClock(5000);
  reviewTime.start();
  setClock(5030);
  reviewTime.stop();
  expect(await reportedParts()).toEqual([
    [1000, 1020],
    [5000, 5030],
  ]);
});
