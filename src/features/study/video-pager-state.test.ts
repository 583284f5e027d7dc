import { beforeEach, expect, test } from 'vitest';
import { RecordingHost } from '~/host/host.testing';
import { VideoPagerState } from './video-pager-state';
import { VideoStudyDataType, VideoStudyDataWrapper } from './video-study-data-wrapper';
import { VocStudyStatus } from './voc-study-status';

type Data = Parameters<VideoStudyDataWrapper['updateData']>[0];

/** The data of a word that comes after `studyCountPerRound` others. */
const unit = (studyCountPerRound: number, nextPicture = 'sea.webp') =>
  ({
    videoUnit: { userVocPackage: { studyCountPerRound, dailyPlanCount: 10 } },
    nextItemMeta: { posterImgUrl: nextPicture },
  }) as unknown as Data;

function openPager(data: Data) {
  const initialData = new VideoStudyDataWrapper(VideoStudyDataType.STUDY_UNIT_DATA, data);
  return new VideoPagerState({ initialData });
}

beforeEach(() => void RecordingHost.install());

test.each([
  ['a word loads, the count in the title bar already includes it', VocStudyStatus.KNOWN, 'sea.webp', 5],
  [
    'the next word loads, the count in the title bar leaves out a word that was too simple',
    VocStudyStatus.TOO_SIMPLE,
    'sea.webp',
    4,
  ],
  ['a unit loads that may be questions and no word, the title bar has no count', VocStudyStatus.KNOWN, '', 0],
])('while %s', (_, verdict, picture, count) => {
  const pager = openPager(unit(3, picture));
  expect(pager.currentCount).toBe(4);
  pager.currentRecord.studyStatus = verdict;
  pager.onPageChanged(1);
  expect([pager.currentCount, pager.totalCount]).toEqual([count, 10]);
  pager.currentRecord.updateData(unit(4));
  expect(pager.currentCount).toBe(5);
});

test('a page that still loads is reached by nextPage(), but not by a swipe', () => {
  const pager = openPager(unit(0));
  expect([pager.records.length, pager.pageCount]).toEqual([2, 1]);
  pager.nextPage();
  expect(pager.pageCount).toBe(2);
  pager.onPageChanged(1);
  pager.onPageChanged(0);
  pager.onScrollEnd();
  expect(pager.pageCount).toBe(1);
  const next = pager.records[1] as VideoStudyDataWrapper;
  next.updateData(unit(1));
  pager.updatePagerData(next, { hasMore: true });
  expect([pager.records.length, pager.pageCount]).toEqual([3, 2]);
});

test('a word that was left shows its word card, unless the learner went back before saying if they know it', () => {
  const pager = openPager(unit(0));
  const [first, second] = pager.records as [VideoStudyDataWrapper, VideoStudyDataWrapper];
  const isCardShown = () => [first, second].map(({ inheritedModel }) => inheritedModel.videoCompleteLayerVisible);
  const turnTo = (page: number) => {
    pager.onPageChanged(page);
    pager.onScrollEnd();
  };
  turnTo(1);
  turnTo(0);
  expect(isCardShown()).toEqual([true, false]);
  second.studyStatus = VocStudyStatus.UNKNOWN;
  turnTo(1);
  turnTo(0);
  expect(isCardShown()).toEqual([true, true]);
});
