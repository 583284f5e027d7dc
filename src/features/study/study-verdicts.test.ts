import { afterEach, beforeEach, expect, test } from 'vitest';
import { NewWordUtil } from '~/data/new-word-util';
import { Outbox } from '~/data/outbox';
import { SpUtil } from '~/data/preferences';
import { TestService } from '~/data/service.testing';
import { SpKeys } from '~/data/sp-keys';
import { addsUnknownWords } from '~/data/study-flags';
import { clock } from '~/toolkit/clock';
import { removeFromNewWords } from '../new-words/new-words-book';
import { StudyVerdicts } from './study-verdicts';
import { VideoStudyDataType, VideoStudyDataWrapper } from './video-study-data-wrapper';
import { VocStudyStatus } from './voc-study-status';

const verdicts = StudyVerdicts;
const sendAll = () => Outbox.instance.sendAll();
let service: TestService;
let learner = 100n;

function word(vocId: bigint, groupId = '12') {
  const record = new VideoStudyDataWrapper(VideoStudyDataType.STUDY_UNIT_DATA);
  const videoUnit = { vocMeta: { vocId }, itemDetail: { itemMeta: { groupId } } };
  record.updateData({ videoUnit: videoUnit as NonNullable<typeof record.videoUnit> });
  return record;
}

/**
 * The verdicts that the service got: the word's id, the action, and whether the request also asked for the next unit.
 */
const sentVerdicts = () =>
  service
    .requests('NextStudyUnit')
    .filter(({ action }) => action)
    .map(({ vocId, action, reqNext }) => [Number(vocId), action, reqNext ? 'with the next' : 'alone']);

beforeEach(async () => {
  service = new TestService();
  service.answers.NextStudyUnit = {};
  await service.signIn(++learner);
});
afterEach(() => clock.set(null));

test('a verdict goes to the service in the request for the next unit, and only once', async () => {
  const uncertainWord = word(1n);
  verdicts.give(uncertainWord, VocStudyStatus.UNCERTAIN);
  const next = verdicts.askForNext({ reqTaskType: 1 }, uncertainWord);
  await Promise.all([next, sendAll(), verdicts.askForNext({}, uncertainWord)]);
  expect(sentVerdicts()).toEqual([[1, 3, 'with the next']]);
  expect(service.requests('NextStudyUnit')[0]).toMatchObject({ reqType: 5, reqTaskType: 1, groupId: 12n });
  verdicts.give(uncertainWord, VocStudyStatus.UNKNOWN);
  expect(uncertainWord.studyStatus).toBe(VocStudyStatus.UNCERTAIN);
});

test('in a request for the next study unit, a missing id or kind is sent as 0, not left out', async () => {
  const requestBytes = () =>
    service.host.argumentsOf('wj_network send').map((args) => {
      const { body } = args as { body: Uint8Array };
      return Buffer.from(body).toString('hex').replace(/..\B/g, '$& ');
    });
  await verdicts.askForNext({});
  const simpleWord = word(3n);
  verdicts.give(simpleWord, VocStudyStatus.TOO_SIMPLE);
  await sendAll();
  await verdicts.askForNext({ reqTaskType: 2 }, simpleWord);
  expect(requestBytes()).toEqual([
    '08 00 10 01 18 00 20 00 28 00 30 fd 01',
    '08 04 10 00 18 00 20 03 28 0c 30 fd 01 50 04',
    // The word whose verdict was sent before is named, but not judged again.
    '08 00 10 01 18 02 20 03 28 0c 30 fd 01 50 00',
  ]);
});

test.each([
  ['gets no answer', null],
  ['is refused', { errNo: 5 }],
])('a verdict that %s is sent again, and adds only one to the count of new words', async (_, failure) => {
  const preferences = await SpUtil.getInstance();
  await addsUnknownWords.save(true);
  service.host.platform = 'ios';
  const unknownWord = word(2n);
  verdicts.give(unknownWord, VocStudyStatus.UNKNOWN);
  service.answers.NextStudyUnit = failure;
  await verdicts.askForNext({}, unknownWord);
  service.answers.NextStudyUnit = {};
  clock.set(clock.now() + 60_000);
  await sendAll();
  await sendAll();
  await expect.poll(sentVerdicts).toEqual([
    [2, 2, 'with the next'],
    [2, 2, 'alone'],
  ]);
  expect(service.requests('NextStudyUnit')[1]?.addUnknownList).toBe(1);
  await expect.poll(() => preferences.getInt(SpKeys.newWordCount, 0)).toBe(1);
});

test.each([
  ['doesn’t add its word to the new-words book if the learner has taken it out', {}, 0],
  ['still adds its word to the new-words book if the learner’s try to take it out has failed', null, 1],
])('an “unknown” verdict that is sent again %s', async (_, removal, addUnknownList) => {
  service.host.platform = 'ios';
  await addsUnknownWords.save(true);
  await NewWordUtil.resetNewWordCount();
  service.answers.NextStudyUnit = { errNo: 5 };
  service.answers.RemoveUnknownVocs = removal;
  verdicts.give(word(4n), VocStudyStatus.UNKNOWN);
  await sendAll();
  await removeFromNewWords([4n]);
  service.answers.NextStudyUnit = {};
  clock.set(clock.now() + 60_000);
  await sendAll();
  await expect.poll(() => service.requests('NextStudyUnit')).toMatchObject([{ addUnknownList: 1 }, { addUnknownList }]);
  await expect.poll(NewWordUtil.getNewWordCount).toBe(addUnknownList);
});

test('a verdict that got no answer is sent again only while the learner who gave it is signed in', async () => {
  service.answers.NextStudyUnit = null;
  verdicts.give(word(9_007_199_254_740_993n, 'no number'), VocStudyStatus.KNOWN);
  await sendAll();
  service.answers.NextStudyUnit = {};
  await service.signIn(++learner);
  await sendAll();
  expect(service.countRequests('NextStudyUnit')).toBe(1);
  await service.signIn(--learner);
  await sendAll();
  const verdict = { vocId: 9_007_199_254_740_993n, groupId: 0n, action: 1 };
  expect(service.requests('NextStudyUnit')).toMatchObject([verdict, verdict]);
  learner++;
});
