import { afterEach, beforeEach, expect, test } from 'vitest';
import { service } from '~/data/service';
import { TestClient } from '~/kit/client.testing';
import { untilStill } from '~/kit/rest.testing';
import { clock } from '~/toolkit/clock';
import { DateUtils } from '~/toolkit/date-utils';
import { middle, swipe, until } from '~/toolkit/touch.testing';
import { lifecycle } from '~/toolkit/window';
import { ENTRY_FROM_CALENDAR } from '../session/review-entry';
import type { VocabularyListBaseLogic } from '../session/vocabulary-list-base-logic';
import { Attendance } from './attendance';

let client: TestClient;
let today: string;
/** How many words were learned on each day. */
let learnedCounts: Record<string, number>;
/** How many minutes the learner has studied on each day. */
let studyMinutes: number;

const wordOf = (day: string, index: number) => ({
  vocInfo: { vocMeta: { vocId: BigInt(index + 1), vocabulary: `${day} word ${index}` } },
  userAction: 1 + Math.floor(index / 15),
});

beforeEach(() => {
  today = '2026-01-31';
  clock.set(Date.parse(`${today}T12:00`));
  learnedCounts = {};
  studyMinutes = 4;
  client = new TestClient();
  client.answers.monthClockInRecord = ({ startDate, endDate }) => {
    const days = DateUtils.daysInRange(DateUtils.apiDayParse(startDate), DateUtils.apiDayParse(endDate));
    const records = [...[...days].map(DateUtils.apiDayFormat), endDate].map((statDate) => ({
      statDate,
      isToday: statDate === today,
    }));
    return { records, firstLaunchTime: BigInt(Date.parse('2025-06-01') / 1000) };
  };
  client.answers.GetMyDailyRecord = ({ date, offset, count }) => {
    const total = learnedCounts[date] ?? 0;
    const words = Array.from({ length: total }, (_, index) => wordOf(date, index));
    return {
      studyRecord: { total, vocActionList: words.slice(offset, offset + count) },
      dailySummary: { vocCount: total, studyDuration: studyMinutes * 60 },
    };
  };
});
afterEach(() => clock.set(null));

const isInSight = (element: Element | null) => {
  if (!element) return false;
  const [x, y] = middle(element);
  return element.contains(document.elementFromPoint(x, y));
};
const findInSight = (text: string) =>
  [...client.box.querySelectorAll('*')].find((element) => element.textContent === text && isInSight(element));
const untilInSight = (text: string) => until(() => findInSight(text));
const tapOn = (text: string) => client.press(() => findInSight(text) ?? null);
const visibleDays = () =>
  [...client.box.querySelectorAll('[class*=number]')].filter(isInSight).map(({ textContent }) => textContent);
const fold = () => swipe([200, 500], [200, 300]);

async function open() {
  await client.show(<Attendance />);
  await untilInSight('2026.01');
}

test('scrolling folds the month into the chosen week, and swipes lead from there into the next month', async () => {
  await open();
  await tapOn('13');
  await untilInSight('1月13日');
  await fold();
  await until(() => String(visibleDays()) === '11,12,13,14,15,16,17');
  for (const week of ['18,19,20,21,22,23,24', '25,26,27,28,29,30,今', '1,2,3,4,5,6,7']) {
    await untilStill(client.box);
    await swipe([300, 160], [60, 160]);
    await until(() => String(visibleDays()) === week);
  }
  // This swipe unfolds the month. The pager may still be turning to the last of these weeks.
  await swipe([200, 160], [200, 460]);
  await untilInSight('2026.02');
  expect(client.requests('GetMyDailyRecord').at(-1)).toMatchObject({ date: '2026-02-01' });
});

test('a day loads more words only once its own list is scrolled, even if another day’s list was', async () => {
  learnedCounts = { '2026-01-13': 20, '2026-01-18': 60 };
  const offsets = () =>
    client.requests('GetMyDailyRecord').flatMap((it) => (it.date === '2026-01-18' ? it.offset : []));
  await open();
  await tapOn('13');
  await untilInSight('2026-01-13 word 0');
  await swipe([200, 700], [200, 100]);
  await untilStill(client.box);
  await swipe([300, 160], [60, 160]);
  await untilInSight('2026-01-18 word 0');
  await untilStill(client.box);
  expect(offsets()).toEqual([0]);
  await swipe([200, 700], [200, 100]);
  await until(() => offsets().length === 2);
});

test('however quickly the learner turns the months, none comes into sight with days missing', async () => {
  const coveredPercents = new Set<number>();
  const measure = () => {
    const view = document.querySelector('[class*=months]')?.getBoundingClientRect();
    if (!view) return;
    let covered = 0;
    for (const month of document.querySelectorAll('[class*=months] [class*=page]')) {
      const { left, right } = month.getBoundingClientRect();
      const isWhole = month.querySelectorAll('[class*=number]').length >= 28;
      if (isWhole) covered += Math.max(0, Math.min(right, view.right) - Math.max(left, view.left));
    }
    coveredPercents.add(Math.round((100 * covered) / view.width));
  };
  const observer = new MutationObserver(measure);
  observer.observe(document.body, { attributes: true, childList: true, subtree: true });
  await open();
  for (const month of ['2025.12', '2025.11', '2025.10', '2025.09']) {
    await client.press('上个月');
    await untilInSight(month);
  }
  observer.disconnect();
  expect([...coveredPercents]).toEqual([100]);
});

test('turning to another month chooses the same day there, or the last one of a shorter month', async () => {
  await open();
  await swipe([300, 250], [60, 250]);
  await untilInSight('2026.02');
  await until(() => client.requests('GetMyDailyRecord').at(-1)?.date === '2026-02-28');
  await client.press('上个月');
  await untilInSight('1月28日');
});

test('a day that failed to load is loaded by a retry, or once it is chosen again', async () => {
  await open();
  const answer = client.answers.GetMyDailyRecord;
  const refusal = { errNo: 5, errTips: '服务繁忙' };
  client.answers.GetMyDailyRecord = refusal;
  await tapOn('13');
  await untilInSight('服务繁忙');
  client.answers.GetMyDailyRecord = answer;
  await tapOn('点击重试');
  await untilInSight('1月13日');
  client.answers.GetMyDailyRecord = refusal;
  await tapOn('14');
  await untilInSight('服务繁忙');
  client.answers.GetMyDailyRecord = answer;
  await tapOn('13');
  await untilInSight('1月13日');
  await tapOn('14');
  await untilInSight('1月14日');
});

test('a day that was chosen without a network loads once the network is back', async () => {
  await open();
  const { GetMyDailyRecord: answer } = client.answers;
  client.answers.GetMyDailyRecord = null;
  client.host.answers['connectivity check'] = 'none';
  await tapOn('13');
  await untilInSight('点击重试');
  client.answers.GetMyDailyRecord = answer;
  client.host.answers['connectivity check'] = 'wifi';
  client.host.emit('connectivity', 'wifi');
  await untilInSight('1月13日');
});

test('retrying a failed month also loads its chosen day', async () => {
  await open();
  await client.press('上个月');
  await untilInSight('2025.12');
  const answer = client.answers.monthClockInRecord;
  client.answers.monthClockInRecord = null;
  await client.press('上个月');
  await untilInSight('呀，服务器开小差了');
  client.answers.monthClockInRecord = answer;
  await tapOn('点击重试');
  await untilInSight('11月30日');
});

test('all 60 words of a day load as the list is scrolled, and their clips go on from word to word', async () => {
  learnedCounts['2026-01-13'] = 60;
  await open();
  await tapOn('13');
  await untilInSight('2026-01-13 word 0');
  const lastWord = () => findInSight('2026-01-13 word 59');
  while (!lastWord()) await swipe([200, 700], [200, 100], 4);
  const pageRequests = client.requests('GetMyDailyRecord').filter(({ date }) => date === '2026-01-13');
  expect(pageRequests.map(({ offset, morePart }) => [offset, morePart])).toEqual([
    [0, 0],
    [20, 1],
    [40, 1],
  ]);
  await client.press(() => lastWord() ?? null);
  await client.see('//word_clips');
  const list = client.opened[0]?.[1]?.list as VocabularyListBaseLogic;
  expect([await list.getNextVocId(59n), await list.getNextVocId(60n)]).toEqual([60n, 'end']);
});

test('today’s list loads more words only after a scroll, even if it arrives before the month’s data', async () => {
  learnedCounts[today] = 60;
  const { monthClockInRecord: answer } = client.answers;
  client.answers.monthClockInRecord = async (request) => {
    await until(() => client.countRequests('GetMyDailyRecord'));
    return typeof answer === 'function' ? answer(request) : null;
  };
  await open();
  await client.see(`${today} word 0`);
  expect(client.countRequests('GetMyDailyRecord')).toBe(1);
  // A turn of the mouse wheel is a scroll, too.
  client.find(`${today} word 0`)?.dispatchEvent(new WheelEvent('wheel', { deltaY: 5000, bubbles: true }));
  await until(() => client.countRequests('GetMyDailyRecord') === 2);
});

test('a review opens over the calendar, which is up to date afterwards', async () => {
  const { GetMyDailyRecord: answer } = client.answers;
  client.answers.GetMyDailyRecord = { reviewRecord: { stageOne: 3, vocStageList: [{ vocStage: 1 }] } };
  await open();
  await client.press('立即复习');
  await client.see('//exercise_review');
  expect(client.opened).toMatchObject([['//exercise_review', { log_enter_from: ENTRY_FROM_CALENDAR }]]);
  client.answers.GetMyDailyRecord = answer;
  await service.LogVocStudy();
  client.navigator?.pop();
  await until(() => !client.find('立即复习'));
});

test('the calendar keeps its scroll position when it loads anew', async () => {
  learnedCounts['2026-01-13'] = 60;
  await open();
  await tapOn('13');
  await untilInSight('2026-01-13 word 0');
  while (!findInSight('2026-01-13 word 59')) await swipe([200, 700], [200, 100], 4);
  await untilStill(client.box);
  const wordTop = () => client.find('2026-01-13 word 59')?.getBoundingClientRect().y;
  const placeBefore = wordTop();
  const [dayRequests, monthRequests] = [
    client.countRequests('GetMyDailyRecord'),
    client.countRequests('monthClockInRecord'),
  ];
  client.open(<p>clip</p>);
  await client.see('clip');
  studyMinutes = 5;
  for (let i = 0; i < 3; i++) await service.ReportStudyDuration();
  client.navigator?.pop();
  await until(() => client.text.includes('学习时长5分钟'));
  expect(wordTop()).toBe(placeBefore);
  expect(client.requests('GetMyDailyRecord').slice(dayRequests)).toMatchObject([{ date: '2026-01-13', offset: 0 }]);
  expect(client.countRequests('monthClockInRecord')).toBe(monthRequests + 1);
});

test('when the learner comes back in a new month, the calendar chooses today and adds the next month', async () => {
  await open();
  lifecycle.value = 'paused';
  today = '2026-02-01';
  clock.set(Date.parse(`${today}T02:01`));
  lifecycle.value = 'resumed';
  await untilInSight('2026.02');
  await untilInSight('2月1日');
  await until(() => visibleDays()[0] === '今');
  await untilStill(client.box);
  await swipe([300, 250], [60, 250]);
  await untilInSight('2026.03');
});

test('if the months don’t load, the page says so and offers a retry', async () => {
  const { monthClockInRecord: answer } = client.answers;
  client.answers.monthClockInRecord = null;
  await client.show(<Attendance />);
  await client.see('请稍候重试');
  client.answers.monthClockInRecord = answer;
  await client.press('点击重试');
  await untilInSight('2026.01');
});
