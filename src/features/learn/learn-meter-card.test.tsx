import { create, type MessageInitShape } from '@bufbuild/protobuf';
import { createRef } from 'react';
import { beforeEach, expect, test, vi } from 'vitest';
import { AwardType, RespOfGetMyStudySchema } from '~/data/messages';
import { LocalStudyUnitData } from '~/data/study-unit-cache';
import { TestClient } from '~/kit/client.testing';
import { delay } from '~/toolkit/clock';
import { middle, tap, until } from '~/toolkit/touch.testing';
import { StatefulWidget } from '~/toolkit/widget';
import { LearnData } from '../session/learn-data';
import { LearnMeterCard } from './learn-meter-card';
import { LearnVisibilityDetector } from './learn-visibility-detector';

type Study = MessageInitShape<typeof RespOfGetMyStudySchema>;

let client: TestClient;
let card: Card | null;
let sessions: { isRelearn: boolean }[];
let endTapAction: () => void;
let detector: LearnVisibilityDetector;

/** The card that is tested, with study data that `update` replaces. */
class Card extends StatefulWidget<{ study: Study }> {
  private _data = create(RespOfGetMyStudySchema, this.props.study);

  async update(study: Study) {
    this.setState(() => {
      this._data = create(RespOfGetMyStudySchema, study);
    });
    await delay(20);
  }

  override build() {
    return (
      <LearnMeterCard
        data={this._data}
        learnVisibilityDetector={detector}
        onTapStudyCallback={(options) => {
          sessions.push(options);
          return new Promise((resolve) => {
            endTapAction = resolve;
          });
        }}
      />
    );
  }
}

/** Study data with the numbers of today's words: learned, planned, and left to learn. */
const studying = (done: number, planned: number, left: number, book = 7, vocCount = 600) => {
  const userVocPack = {
    userStudyVocCount: 20,
    dailyStudyCount: done,
    dailyTotalStudyCount: done,
    dailyPlanCount: planned,
    dailyRemainCount: left,
    remainCountPerRound: left,
  };
  return { status: 1, userVocPack, vocPackage: { pack: { packageId: book, title: '四级', vocCount }, userVocPack } };
};
const finished = (fields: object = {}, book: object = {}): Study => ({
  status: 2,
  finishVocPackage: { vocPackage: { packageId: 9, title: '六级', vocCount: 1200, ...book }, studyDays: 35, ...fields },
});

async function show(study: Study, { isTargetStyle = true, isClockedIn = false } = {}) {
  client.answers.GetMyStudy = {
    todayClockIn: Number(isClockedIn),
    abParams: { useTargetStyle: Number(isTargetStyle) },
  };
  const ref = createRef<Card>();
  await client.show(<Card ref={ref} study={study} />);
  await LearnData.instance.loadingStudyData();
  card = ref.current;
  await card?.update(study);
}

beforeEach(() => {
  client = new TestClient();
  sessions = [];
  detector = new LearnVisibilityDetector();
  detector.value = true;
});

test.each<[state: string, label: string, Study, { isTargetStyle?: boolean; isClockedIn?: boolean }]>([
  ['no word done', '开始学习', studying(0, 10, 10), {}],
  ['some of the day’s words done', '继续学习', studying(6, 10, 4), {}],
  ['the day’s words done', '再学10个', studying(10, 10, 0), {}],
  ['the day’s words done, 7 left in the book', '再学7个', studying(10, 10, 0, 7, 27), {}],
  ['more words learned than the book has', '再学10个', studying(10, 10, 0, 7, 18), {}],
  ['some words done, none planned', '继续学习', studying(6, 0, 0), {}],
  ['a finished book', '再学一次', finished(), {}],
  ['a finished AI book', '再来一本', finished({}, { isSmartPack: 1 }), {}],
  ['card in the older style, no word done', '开始学习', studying(0, 10, 10), { isTargetStyle: false }],
  ['card in the older style, the day’s words done', '继续学习', studying(10, 10, 0), { isTargetStyle: false }],
  [
    'card in the older style, the day’s words done and clocked in',
    '再学10个',
    studying(10, 10, 0),
    { isTargetStyle: false, isClockedIn: true },
  ],
  ['card in the older style, a finished book', '学习下一本词书', finished(), { isTargetStyle: false }],
])('%s: the button says “%s”', async (_, label, study, style) => {
  await show(study, style);
  expect(client.find(label)).not.toBeNull();
});

test('the card in its older style shows today’s words with their reward, or the finished book', async () => {
  const today = studying(0, 10, 10);
  const award = (awardType: AwardType) => ({
    ...today,
    vocPackage: { ...today.vocPackage, estimatedCoins: 30, awardType },
  });
  await show(award(AwardType.Coin), { isTargetStyle: false });
  expect(client.text).toContain('今日待学10，学完可获得 +30');
  await card?.update(award(AwardType.Gift));
  expect(client.text).toContain('今日待学10，学完可获得神秘礼盒');
  await card?.update(studying(6, 10, 0));
  expect(client.text).toContain('今日完成6');
  await card?.update(finished());
  expect(client.text).toContain('恭喜你学完这本书已学完全部 1200  词，学习用时 35  天');
});

test('a goal that has just been reached is celebrated, one reached before is only ticked', async () => {
  const tickCount = () => client.box.querySelectorAll('[alt="已完成"]').length;
  await show({ ...studying(9, 10, 1), studyDuration: 300 });
  await until(() => tickCount() === 1);
  await card?.update({ ...studying(10, 10, 0), studyDuration: 299 });
  expect(tickCount()).toBe(0);
  await until(() => tickCount() === 1);
  await card?.update({ ...studying(20, 20, 0, 8), studyDuration: 299 });
  expect(tickCount()).toBe(1);
  await card?.update({ ...studying(0, 20, 20, 8), studyDuration: 0 });
  expect(tickCount()).toBe(0);
  await card?.update({ ...studying(20, 20, 0, 9), studyDuration: 300 });
  expect(tickCount()).toBe(2);
});

test('after a change of book, the card shows the new book’s unit at once', async () => {
  const unit = (id: number) => ({ packUnit: { id, name: `Unit ${id}:`, vocCount: 20, learnedCount: 5 } });
  await show({ ...studying(0, 10, 10), ...unit(1) });
  LearnData.instance.isCrossUnitLearn = true;
  await card?.update({ ...studying(0, 10, 10, 8), ...unit(2) });
  expect(client.text).toContain('Unit 2:5/20词');
});

test.each([
  [0, 0],
  [59, 1],
  [119, 1],
  [120, 2],
  [299, 4],
])('%i s of study are shown as %i min', async (studyDuration, minutes) => {
  await show({ ...studying(0, 10, 10), studyDuration });
  expect(client.text).toContain(`今日打卡${minutes}/5分钟`);
});

test('after a tap on the study button, further taps do nothing until the first one’s action has ended', async () => {
  await show(studying(0, 10, 10));
  await client.press('开始学习');
  await client.press('开始学习');
  await until(() => sessions.length);
  await client.press('开始学习');
  await delay(200);
  expect(sessions).toEqual([{ isRelearn: false }]);
  endTapAction();
  await delay(0);
  await client.press('开始学习');
  await until(() => sessions.length === 2);
});

test('a finished book begins anew only when the learner confirms it', async () => {
  await show(finished());
  for (const answer of ['取消', '确定']) {
    await client.press('再学一次');
    await client.press(answer);
    await client.seeNoMore(answer);
  }
  await until(() => sessions.length);
  expect(sessions).toEqual([{ isRelearn: true }]);
});

const tags = [
  { tagId: 3, selected: 1 },
  { tagId: 4, selected: 0 },
  { tagId: 5, selected: 1 },
];
const failure = '创建失败，请稍后重试';
test.each<[string, TestClient['answers'], string | null]>([
  [
    'once another book for the same interests has been made, a study session opens',
    { GetMyPackPlan: { vocPackageList: [{ smartTags: tags }] }, CreateSmartPlan: {} },
    null,
  ],
  [
    'after a book without interests, a toast says that no other book could be made',
    { GetMyPackPlan: { vocPackageList: [{}] }, CreateSmartPlan: {} },
    failure,
  ],
  [
    'if the request for another book gets no answer, a toast says that it could not be made',
    { GetMyPackPlan: { vocPackageList: [{ smartTags: tags }] } },
    failure,
  ],
  [
    'if the service refuses to make another book, a toast gives its reason',
    { GetMyPackPlan: { vocPackageList: [{ smartTags: tags }] }, CreateSmartPlan: { errNo: 5, errTips: '明天再来' } },
    '明天再来',
  ],
])('%s', async (_, answers, toast) => {
  vi.spyOn(console, 'error').mockImplementation(() => {});
  client.answers = answers;
  await show(finished({}, { isSmartPack: 1 }));
  await client.press('再来一本');
  if (toast) await until(() => client.text.includes(toast));
  else await until(() => sessions.length);
  expect(sessions).toHaveLength(toast ? 0 : 1);
});

test.each([
  [
    'the library if the service links to it',
    'kivo://voc_package',
    ['//voc_package', { log_enter_from: 'next_book', dictionary_first_enter: false }],
  ],
  ['the plan if the service links to it', 'kivo://my_plan', ['//my_plan', {}]],
  ['nothing if the service’s link to the plan has parameters', 'kivo://my_plan?a=1', undefined],
  ['nothing if the service sends no link', '', undefined],
])('the button for the next book opens %s', async (_, schema, opened) => {
  await show(finished({ schema }), { isTargetStyle: false });
  await client.press('学习下一本词书');
  await delay(200);
  expect(client.opened[0]).toEqual(opened && [opened[0], expect.objectContaining(opened[1] as object)]);
});

test('leaving the tab turns the mastery card back to the day’s numbers', async () => {
  await show(studying(0, 10, 10));
  const isOn = () => client.box.querySelector('[role=switch]')?.getAttribute('aria-checked') === 'true';
  await tap(...middle(client.box.querySelector('[role=switch]')));
  await until(isOn);
  detector.value = false;
  await until(() => !isOn());
  expect(client.loggedEvents('click_button')).toEqual([{ button_type: 'mastery', content: 'study', ischecked: 1 }]);
});

test('on a new day the phone’s copies of the last day’s units are deleted, even if the card stays open', async () => {
  const deleteUnits = vi.spyOn(LocalStudyUnitData, 'deleteDB').mockResolvedValue(null);
  await show(studying(6, 10, 4));
  expect(deleteUnits).not.toHaveBeenCalled();
  await card?.update(studying(0, 10, 10));
  expect(deleteUnits).toHaveBeenCalledOnce();
  deleteUnits.mockRestore();
});

test('a tap anywhere hides the hint to change a finished book, and still presses the button it hits', async () => {
  const tip = '可以在这里换本书学～';
  await show(finished());
  await until(() => client.find(tip));
  await client.press('再学一次');
  await until(() => client.find('取消'));
  expect(client.find(tip)).toBeNull();
  await card?.update(finished());
  expect(client.find(tip)).toBeNull();
});
