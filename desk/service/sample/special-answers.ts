import type { JsonMap, JsonValue } from '~/toolkit/json';

const sampleWith = (change: JsonMap): JsonMap => ({ $sample: true, ...change });

/**
 * Answers for cases that are hard to reach by using the client, by operation and name. The panel and the tests can
 * preset them.
 */
export const specialAnswers: Record<string, Record<string, JsonValue>> = {
  NextStudyUnit: {
    'unknown task': sampleWith({ taskType: 4 }),
    'task without its unit': sampleWith({ videoUnit: null, exerciseUnit: null }),
    'no word book': sampleWith({ currentPackId: null }),
    'older pages': sampleWith({ abParams: { useOptimization: null } }),
    'nothing about the next word': sampleWith({ nextVocMeta: null, nextItemMeta: null, nextUnitTips: null }),
    'day complete': sampleWith({ taskType: 3, nextTaskType: null, videoUnit: null, exerciseUnit: null }),
  },

  GetVideoUnit: {
    'nothing about the word': {},
  },

  ClockIn: {
    'taken at the third try': [{ errNo: 10001 }, { errNo: 10001 }],
    'no coins': sampleWith({ coins: null }),
    '50 coins, not multiplied': sampleWith({ coins: 50, coinTimes: 1, conseClockInDays: 6 }),
    '50 coins, tripled': sampleWith({ coins: 50, coinTimes: 3, conseClockInDays: 6 }),
    'first day': sampleWith({ coins: 25, clockInDays: 1, conseClockInDays: 1 }),
    'fifth day': sampleWith({ coins: 45, conseClockInDays: 5 }),
    'past the path': sampleWith({ coins: 25, conseClockInDays: 29 }),
    'no path': sampleWith({ clockInPath: null }),
    'alone in the team': sampleWith({ teamMember: 1, teamIsFull: null }),
    'team of three': sampleWith({ teamMember: 3, teamIsFull: null }),
    'team full': sampleWith({ teamIsFull: 1 }),
    'an hour left': sampleWith({ remainSeconds: 3725 }),
    'a second left': sampleWith({ remainSeconds: 1 }),
    'no time left': sampleWith({ remainSeconds: null }),
    '9 of 10 reviews right': sampleWith({ dailyReviewCount: 10, dailySuccessReviewCount: 9 }),
    'nothing reviewed': sampleWith({ dailyReviewCount: null, dailySuccessReviewCount: null }),
    'no texts': sampleWith({ titleTips: null, inviteSchema: null, share: null }),
  },

  GetDailyStudyResult: {
    'book finished': sampleWith({ userPackPlan: { status: 2 }, packUnit: { status: 3 } }),
    'unit finished': sampleWith({ userPackPlan: { status: 1 }, packUnit: { status: 3 } }),
    'fewer words than planned': sampleWith({ userPackPlan: { planCount: 10 }, dailyVocCount: 4 }),
    'as many words as planned': sampleWith({ userPackPlan: { planCount: 10 }, dailyVocCount: 10 }),
    'more words than planned': sampleWith({ userPackPlan: { planCount: 10 }, dailyVocCount: 20 }),
    'review due': sampleWith({ forceReview: 1 }),
    'no review due': sampleWith({ forceReview: null }),
    'short study, coins ahead': sampleWith({ dailyStudyDruation: 30, estimateCoins: 30, awardType: 'Coin' }),
    'short study, gift ahead': sampleWith({ dailyStudyDruation: 30, awardType: 'Gift' }),
    'new record': sampleWith({ dailyStudyDruation: 3600, record: { maxDailyStudyDuration: 1800 } }),
    'no record': sampleWith({ record: null }),
    'nothing to share': sampleWith({ share: null }),
  },

  GetMyPackPlan: {
    'no units': sampleWith({ packUnitList: null }),
    'units of every kind': sampleWith({
      packUnitList: [
        { id: 1, name: '第1单元', vocCount: 24, learnedCount: 24, status: 3 },
        { id: 2, name: '第2单元', vocCount: 24, learnedCount: 7, status: 2 },
        { id: 3, name: '第3单元', vocCount: 24 },
        { id: 4, name: '没有单词的单元' },
      ],
    }),
    'new book without count and reminder': {
      vocPackageList: [{ vocPackage: { packageId: 9, title: '四级核心词', vocCount: 600 }, status: 3 }],
    },
    'book without an id': { vocPackageList: [{ vocPackage: { title: '四级核心词' }, planCount: 20, status: 3 }] },
  },

  PrepareVocExam: {
    'no pictures': sampleWith({ avatarUrls: null }),
  },

  GetInviteInfo: {
    refused: { errNo: -1, errTips: '邀请活动还没有开始' },
  },

  GetAdvancedExercises: {
    'nothing to review': {},
    'review over already': { index: 20, count: 20 },
  },

  GetAdvancedResult: {
    'more words wait': sampleWith({ hasMore: true }),
    'done for today': sampleWith({ hasMore: null, reviewMode: 1 }),
    'all words reviewed': sampleWith({ hasMore: null, reviewMode: 2 }),
  },
};
