import { create } from '@bufbuild/protobuf';
import { beforeEach, expect, test } from 'vitest';
import { PackUnitSchema, VocPackageSchema } from '~/data/messages';
import { answerOf } from '~/data/reply';
import { service } from '~/data/service';
import { untilStill } from '~/kit/rest.testing';
import { KivoRouter } from '~/kit/router/kivo-router';
import { S } from '~/kit/texts';
import { stringifyJson } from '~/toolkit/json';
import { SmartBundle } from '~/toolkit/router/smart-bundle';
import { Finger, frame, middle, swipe, until } from '~/toolkit/touch.testing';
import { lifecycle } from '~/toolkit/window';
import { DeskClient } from '~desk/client.testing';
import type { Settings } from '~desk/host/settings';
import { AIWelcomeIntroPage } from '../first-run/ai-book/ai-welcome-intro-page';
import { DictionaryIntro } from '../first-run/dictionary-intro';
import { LearnData } from '../session/learn-data';
import { VocabularyListPage } from '../words/vocabulary-list-page';
import { BookPlanEntry } from './book-plan-entry';
import { DictionaryGallery } from './dictionary-gallery';
import { StudyBookUnitPage } from './study-book-unit-page';
import { UnitStatus } from './units';

const firstBook = '三分钟英语新闻';
const otherBook = '电影里的高频词';

let client: DeskClient;

const seeHome = () => until(() => client.text === 'home learn');
const shownDailyCount = () => client.box.querySelector('[role=slider]')?.getAttribute('aria-valuenow');
const isReminderOn = () => client.find('每日提醒')?.getAttribute('aria-checked') === 'true';

beforeEach(async () => {
  client = await DeskClient.start({ notificationPermission: 1 });
  client.pages = {
    '//voc_package': (params) => <DictionaryGallery bundle={new SmartBundle(params)} />,
    '//my_plan': (params) => <BookPlanEntry bundle={new SmartBundle(params)} />,
  };
  LearnData.instance.useTargetStyleABTest = true;
});

/** Moves the slider of the plan page to a count. */
async function chooseCount(count: number) {
  // Presses the slider first, since `press` waits until the page has come to rest.
  await client.press(() => client.box.querySelector('[role=slider]'));
  const slider = client.box.querySelector('[role=slider]') as Element;
  const { left, width, top, height } = slider.getBoundingClientRect();
  const [fewest, most] = [Number(slider.getAttribute('aria-valuemin')), Number(slider.getAttribute('aria-valuemax'))];
  const thumbX = (value: number) => left + 12 + ((width - 24) * (value - fewest)) / (most - fewest);
  const shownCount = Number(slider.getAttribute('aria-valuenow'));
  await swipe([thumbX(shownCount), top + height / 2], [thumbX(count), top + height / 2]);
  await until(() => slider.getAttribute('aria-valuenow') === String(count));
}

async function chooseBook(name: string) {
  client.open('//voc_package');
  await client.press(name);
  await client.see('开始学习这本词书');
}

const wordsLeft = () => Number(/待学单词(\d+)/.exec(client.text)?.[1]);

/** How often the service was asked for something, by the end of its path. */
const countOf = (path: string) =>
  client.desk.calls.filter(({ args }) => new RegExp(`/${path}\\b`).test(stringifyJson(args))).length;

async function studyWords(count: number) {
  let answer = answerOf(await service.NextStudyUnit({ reqNext: 1 }));
  for (let i = 0; i < count; i++) {
    const vocId = answer?.videoUnit?.vocMeta?.vocId ?? 0n;
    answer = answerOf(await service.NextStudyUnit({ vocId, action: 1, reqNext: 1 }));
  }
}

test('each tab of the library leads to its section', async () => {
  client.open('//voc_package');
  await client.see('编辑');
  const tabs = [...client.box.querySelectorAll('nav [aria-current]')];
  expect(tabs.length).toBeGreaterThan(7);
  // Waits until all sections are drawn.
  await until(() => client.box.querySelectorAll('section h2').length === tabs.length);
  const list = client.box.querySelector('nav + *') as Element;
  for (const [index, tab] of tabs.entries()) {
    await client.press(() => tab);
    await until(() => tab.getAttribute('aria-current') === 'true');
    await frame();
    const { top } = (client.box.querySelectorAll('section')[index] as Element).getBoundingClientRect();
    const { top: listTop, bottom } = list.getBoundingClientRect();
    const end = client.find('告诉我们你想看哪类词书')?.parentElement?.getBoundingClientRect().bottom ?? 0;
    if (Math.abs(end - bottom) > 1 && index) expect(top - listTop, tab.textContent ?? '').toBeCloseTo(0, 0);
    expect(top).toBeLessThan(bottom);
  }
});

test('after a change of book, the old book keeps its daily count, but takes over the new book’s reminder', async () => {
  LearnData.instance.useTargetStyleABTest = false;
  await client.desk.setScenario('no book');
  await chooseBook(firstBook);
  const wordsInFirst = wordsLeft();
  await chooseCount(15);
  await client.press('每日提醒');
  await until(() => !isReminderOn());
  await client.press('开始学习这本词书');
  await seeHome();
  await studyWords(2);

  await chooseBook(otherBook);
  const wordsInOther = wordsLeft();
  await chooseCount(40);
  await client.press('每日提醒');
  await until(isReminderOn);
  await client.press('开始学习这本词书');
  await seeHome();

  client.open('//my_plan');
  await until(() => wordsLeft() === wordsInOther);
  expect([shownDailyCount(), isReminderOn()]).toEqual(['40', true]);
  await client.press(firstBook);
  await until(() => wordsLeft() === wordsInFirst - 2);
  expect([shownDailyCount(), isReminderOn()]).toEqual(['15', true]);
});

test('a plan that the service has not saved stays on the page, which asks before it closes', async () => {
  LearnData.instance.useTargetStyleABTest = false;
  client.open('//my_plan');
  await chooseCount(30);
  await client.desk.setScenario('UpdateMyPlan', { errNo: 5 });
  await client.press('保存修改');
  await client.see('呀，服务器开小差了');
  await client.desk.setScenario('UpdateMyPlan');
  client.desk.set({ connectivity: 'none' });
  await client.press('返回');
  await client.see('当前有修改尚未保存，是否保存？');
  await client.press('保存修改');
  await client.seeNoMore('当前有修改尚未保存，是否保存？');
  await client.see('呀，服务器开小差了');
  expect(shownDailyCount()).toBe('30');

  client.desk.set({ connectivity: 'wifi' });
  await client.press('保存修改');
  await seeHome();
  client.open('//my_plan');
  await until(() => shownDailyCount() === '30');
});

test('a daily count above the slider’s maximum doesn’t count as an unsaved change', async () => {
  LearnData.instance.useTargetStyleABTest = false;
  const vocPackage = { packageId: 7, title: otherBook, vocCount: 320 };
  await client.desk.setScenario('GetMyPackPlan', { vocPackageList: [{ vocPackage, planCount: 150, status: 1 }] });
  client.open('//my_plan');
  await until(() => shownDailyCount() === '100');
  await client.press('返回');
  await seeHome();

  await client.desk.setScenario('GetMyPackPlan', {});
  client.open('//my_plan');
  await client.see('添加词书');
});

/** The learner leaves the client for the phone's settings, and comes back. */
function visitSettings(change: Partial<Settings>) {
  lifecycle.value = 'paused';
  client.desk.set(change);
  lifecycle.value = 'resumed';
}

test('a book deleted in the library disappears from the plan page, which keeps the learner’s edits', async () => {
  LearnData.instance.useTargetStyleABTest = false;
  client.open('//my_plan');
  await chooseCount(30);
  const visitLibrary = async (visit: () => Promise<void>) => {
    await client.press('添加词书');
    await client.see('催更词书');
    await visit();
    client.navigator.pop();
    await client.seeNoMore('催更词书');
  };
  await visitLibrary(async () => {});
  expect(client.find(otherBook)).not.toBeNull();
  await visitLibrary(async () => {
    await client.press('编辑');
    await client.press(`删除${otherBook}`);
    await client.press('删除');
    await client.see('删除成功');
  });
  await client.seeNoMore(otherBook);
  expect([shownDailyCount(), countOf('get_my_pack_plan')]).toEqual(['30', 2]);
});

test('a reminder is on only while the phone allows it, and one that was switched off stays so', async () => {
  LearnData.instance.useTargetStyleABTest = false;
  client.open('//my_plan');
  await until(isReminderOn);
  visitSettings({ notificationPermission: 0 });
  await until(() => !isReminderOn());
  await client.press('每日提醒');
  await client.press('去设置');
  visitSettings({ notificationPermission: 1 });
  await until(isReminderOn);

  await client.press('每日提醒');
  await until(() => !isReminderOn());
  const permissionCheckCount = () => client.desk.calls.filter(({ method }) => method === 'hasPermission').length;
  const before = permissionCheckCount();
  visitSettings({});
  await until(() => permissionCheckCount() > before);
  await frame();
  expect(isReminderOn()).toBe(false);
});

test.each(['//my_plan', '//vocabulary_list'])('without a book, %s leads to the library', async (page) => {
  await client.desk.setScenario('no book');
  await LearnData.instance.loadingStudyData();
  client.pages['//vocabulary_list'] = (params) => <VocabularyListPage bundle={new SmartBundle(params)} />;
  client.open(`${page}?tab_index=2`);
  await client.see('还没有词书，去词书库选一本吧');
  await client.press('添加词书');
  await client.see('催更词书');
});

test('the daily count of a book changes only once the service has accepted it', async () => {
  client.open('//my_plan');
  await client.press('修改');
  await client.press(() => client.find('每日学习词数'));
  const [x, y] = middle(client.find('每日学习词数'));
  const finger = await Finger.down(x, y);
  await finger.glide(x, y - 40);
  // The finger rests before it lifts, so that the wheel doesn't go on turning.
  await finger.move(x, y - 40, 200);
  await finger.up();
  await client.desk.setScenario('UpdateMyPlan', [{ errNo: 5 }]);
  await client.press('确认保存');
  await client.see('呀，服务器开小差了');
  await client.see('每日学习 10 词修改');
  await client.press('确认保存');
  await client.see('每日学习 15 词修改');
  await client.seeNoMore('确认保存');
});

test('the day on which a book will be finished stays the same once today’s words are learned', async () => {
  const readFinishDate = async () => {
    await LearnData.instance.loadingStudyData();
    client.open('//my_plan');
    await client.press('修改');
    await client.see('确认保存');
    const [day] = client.text.match(/计划完成日期：.*?日/) ?? [];
    KivoRouter.navigatorBackToHome(client.navigator);
    await seeHome();
    return day;
  };
  await client.desk.setScenario('nothing learnt today');
  const day = await readFinishDate();
  await client.desk.setScenario('plan done');
  expect(await readFinishDate()).toBe(day);
});

test.each([
  ['a reminder that was switched off stays off', ''],
  ['a reminder that was set to 07:15 keeps that time', '07:15'],
])('%s when the learner changes to another book', async (_, remindTime) => {
  await service.updateUserMeta({ validField: [2], remindTime });
  for (const book of [otherBook, firstBook]) {
    client.open('//voc_package');
    await client.press(book);
    await client.press('确定');
    await seeHome();
    expect(answerOf(await service.GetMyPackPlan())?.vocPackageList[0]?.vocPackage?.title).toBe(book);
    expect(answerOf(await service.getUserMeta())?.remindTime).toBe(remindTime);
  }
});

test('a tap on the study button while the plan is being saved opens the study session afterwards', async () => {
  client.open('//my_plan');
  await client.press('修改');
  await client.see('确认保存');
  const picker = client.navigator.routes.at(-1);
  await client.desk.setScenario('UpdateMyPlan', { $sample: true, $delay: 1500 });
  await client.press('确认保存');
  picker?.close();
  await client.press('继续学习');
  await client.see('//video_study');
});

test('the plan page counts a word that was learned while another page covered it', async () => {
  client.open('//my_plan');
  await client.press('已学： 124/170词');
  await client.see('//vocabulary_list');
  await studyWords(1);
  client.navigator.pop();
  await client.see('已学： 125/170词');
});

test('on the next day, the button of a book says “begin” again, not “go on”', async () => {
  client.open('//my_plan');
  await client.see('继续学习');
  lifecycle.value = 'paused';
  client.desk.set({ clock: Date.now() + 86_400_000 });
  lifecycle.value = 'resumed';
  await client.see('开始学习');
});

test('a newcomer who has begun a book finds it marked as being studied in the list of all books', async () => {
  await client.desk.setScenario('no book');
  client.open(<DictionaryIntro showAppBar onChosen={async () => {}} />);
  await client.see(otherBook);
  const badgeCount = () => client.box.querySelectorAll('[src*=dictionary_status_studying]').length;
  expect(badgeCount()).toBe(0);
  client.open(<p>above</p>);
  await client.see('above');
  await service.UpdateMyPlan({ plan: { vocPackage: { packageId: 1 }, planCount: 10 } });
  client.navigator.pop();
  await until(() => badgeCount() === 1);
});

test('the page of a unit counts a word that is learned while it is open', async () => {
  client.open('//my_plan');
  await client.press(() => client.box.querySelectorAll('h3')[5] ?? null);
  await client.see('4/24');
  expect(countOf('get_my_pack_plan')).toBe(1);
  await studyWords(1);
  await client.see('5/24');
});

test('a unit can be learned anew in its own book, even if another book is the current one', async () => {
  client.open('//my_plan?pack_id=3');
  await client.press(() => client.box.querySelector('h3'));
  await client.press('再学一遍');
  await client.press('确定');
  await client.see('//video_study');
  const unit = answerOf(await service.GetMyPackPlan({ packId: 3 }))?.packUnitList[0];
  expect(client.opened.at(-1)).toMatchObject([
    '//video_study',
    { book_id: 3, relearn_unit_id: unit?.id, is_relearn: true },
  ]);
});

test.each([
  ['of the current book goes on where the learner is', 1, 0],
  ['of another book begins with that unit', 1001, 6],
])('the button to study a unit %s', async (_, packageId, force_to_learn_unit_id) => {
  await LearnData.instance.loadingStudyData();
  const packUnit = create(PackUnitSchema, { id: 6, name: 'Unit 6', status: UnitStatus.learning, vocCount: 9 });
  const vocPackage = create(VocPackageSchema, { packageId });
  client.open(<StudyBookUnitPage vocPackage={vocPackage} packUnit={packUnit} showUnlearned={false} />);
  await client.press('去学习');
  await client.see('//video_study');
  expect(client.opened.at(-1)).toMatchObject(['//video_study', { book_id: packageId, force_to_learn_unit_id }]);
});

test('a guest who begins a unit anew signs in first, then has to confirm it, and studies that unit', async () => {
  await client.signOut();
  client.open(
    <StudyBookUnitPage
      vocPackage={create(VocPackageSchema, { packageId: 3 })}
      packUnit={create(PackUnitSchema, { id: 5, name: 'Unit 5', status: UnitStatus.finished, vocCount: 9 })}
      showUnlearned={false}
    />,
  );
  await client.press('再学一遍');
  await client.see('//login');
  await client.signIn();
  client.navigator.pop(true);
  await client.press('确定');
  await client.see('//video_study');
  const unit = { book_id: 3, relearn_unit_id: 5, is_relearn: true };
  expect(client.opened.at(-1)).toMatchObject(['//video_study', unit]);
});

test('the list of a unit’s new words offers to review them, or to learn if there are none', async () => {
  const unitHeading = (index: number) => () => client.box.querySelectorAll('h3')[index] ?? null;
  for (const [index, button] of [
    [3, '立即复习'],
    [5, '立即学习'],
  ] as const) {
    client.open('//my_plan');
    await client.press(unitHeading(index));
    await client.press('生词本');
    await client.see(button);
    // The words to review today are counted for the whole new-words book, so the list of a unit doesn't show how many.
    expect(client.text).not.toContain('今日待复习');
    KivoRouter.navigatorBackToHome(client.navigator);
    await seeHome();
  }
});

test('in a unit’s list of new words, a single word can’t be scrolled out of sight', async () => {
  const vocList = [{ vocMeta: { vocId: 5n, vocabulary: 'harbour' }, inUnknownList: 1 }];
  await client.desk.setScenario('GetVocList', { vocList, total: 1, advancedReview: { reviewMode: 1, remainCount: 1 } });
  client.open(
    <StudyBookUnitPage
      vocPackage={create(VocPackageSchema, { packageId: 3 })}
      packUnit={create(PackUnitSchema, { id: 5, name: 'Unit 5', vocCount: 9 })}
      showUnlearned={false}
    />,
  );
  await client.press('生词本');
  await client.see('立即复习');
  const word = await client.see('harbour');
  await swipe([200, 600], [200, 100]);
  await untilStill(client.box);
  expect(word.contains(document.elementFromPoint(...middle(word)))).toBe(true);
});

test('after a finished AI book, the learner can begin the next, and change the interests', async () => {
  await client.desk.setScenario('AI book finished');
  await LearnData.instance.loadingStudyData();
  client.open('//my_plan');
  await client.desk.setScenario('CreateSmartPlan', [{ errNo: 5 }]);
  await client.press('学下一本');
  await client.see('请稍后重试');
  await client.press('学下一本');
  await client.press('已学： 64/709词');
  await client.see('//vocabulary_list');
  client.navigator.pop();

  await client.press('兴趣选择');
  await client.press('美食');
  await until(() => client.find('美食')?.getAttribute('aria-checked') === 'true');
  await client.desk.setScenario('UpdateMyPlan', [{ errNo: 5 }]);
  await client.press('我选好了');
  await client.see('呀，服务器开小差了');
  await client.press('我选好了');
  await client.seeNoMore('我选好了');
  const answer = answerOf(await service.GetMyPackPlan({}));
  const chosen = answer?.vocPackageList[0]?.smartTags.filter(({ selected }) => selected === 1);
  expect(chosen?.map(({ tagText }) => tagText)).toEqual(['旅行', '美食', '动物']);
});

test('the library shows the books of whoever is signed in', async () => {
  client.open('//voc_package');
  await client.see('编辑');
  await client.signIn('+8613811111111');
  await client.desk.setScenario('no book');
  await client.signOut();
  await client.signIn('+8613811111111');
  await client.seeNoMore('编辑');
  await client.see(otherBook);
});

test('a learner’s first book appears in sight at the top of the open library', async () => {
  await client.desk.setScenario('no book');
  client.open('//voc_package');
  const titles = (selector: string) => [...client.box.querySelectorAll(selector)].map(({ textContent }) => textContent);
  const tabSelector = 'nav [aria-current]';
  await until(() => titles(tabSelector).length && titles('section h2').length === titles(tabSelector).length);
  const otherTitles = titles(tabSelector);
  await service.CreateSmartPlan({ smartTags: [2] });
  await client.see('我的');
  await until(() => titles('section h2').length === otherTitles.length + 1);
  expect(titles('section h2')).toEqual(['我的', ...otherTitles]);
  expect(titles('nav [aria-current=true]')).toEqual(['我的']);
  expect(client.box.querySelector('section')?.getBoundingClientRect().top).toBeGreaterThan(100);
});

test('a new AI book appears in the open library even if the service’s answer to the request is lost', async () => {
  client.open('//voc_package');
  await client.see('编辑');
  const tabs = [...client.box.querySelectorAll('nav [aria-current]')];
  await until(() => client.box.querySelectorAll('section h2').length === tabs.length);
  const tab = tabs[3] as Element;
  await client.press(() => tab);
  await until(() => tab.getAttribute('aria-current') === 'true');
  await frame();
  const sectionTop = () => client.box.querySelectorAll('section')[3]?.getBoundingClientRect().top;
  const bookCount = () => client.box.querySelectorAll('section:first-child [role=button]').length;
  const [before, books] = [sectionTop(), bookCount()];
  await client.desk.setScenario('CreateSmartPlan', [{ $sample: true, $status: 500 }]);
  await service.CreateSmartPlan({ smartTags: [2] });
  await until(() => bookCount() > books);
  await frame();
  expect(sectionTop()).toBeCloseTo(before ?? 0, 0);
  expect(tab.getAttribute('aria-current')).toBe('true');
});

test('an AI book made from the library shows there at once, and the one before it stays finished', async () => {
  await client.desk.setScenario('AI book finished');
  client.open('//voc_package');
  const badges = () =>
    [...client.box.querySelectorAll('section:first-child [src*=dictionary_status]')].map(
      (badge) => /status_([a-z]+)/.exec(badge.getAttribute('src') ?? '')?.[1],
    );
  const before = await until(() => badges().length && badges());
  await client.desk.setScenario('GetAllVocPackage', { $status: 500 });
  expect(before[0]).toBe('completed');
  await client.press(S.dialogs.makeSmartBook);
  await until(() => badges().length > before.length);
  expect(badges()).toEqual(['studying', ...before]);
  expect(client.find(S.dialogs.makeSmartBook)).toBeNull();
});

test.each([
  ['//ai_book_intro', 1, ['下一步', '用上次测试结果（词汇量 3200）'], '点击重试', '点击重试', '“你的词汇量约为3200”'],
  // This page also loads its own content by `GetMyPackPlan`, so two of these requests fail.
  ['//my_plan', 2, ['学下一本'], '请稍后重试', '学下一本', '已学： 64/709词'],
])('on %s, a retry makes no second AI book', async (page, failedLookUps, steps, failure, again, success) => {
  const countBooks = async () => answerOf(await service.GetMyPackPlan({}))?.vocPackageList.length ?? 0;
  client.pages['//ai_book_intro'] = () => <AIWelcomeIntroPage />;
  await client.desk.setScenario('AI book finished');
  const before = await countBooks();
  client.open(page);
  await client.see(steps[0] ?? '');
  await client.desk.setScenario('CreateSmartPlan', [{ $sample: true, $status: 500 }]);
  await client.desk.setScenario('GetMyPackPlan', [{ $sample: true }, ...Array(failedLookUps).fill({ $status: 500 })]);
  for (const step of steps) await client.press(step);
  await client.see(failure);
  await client.press(again);
  await client.see(success);
  expect(await countBooks()).toBe(before + 1);
});

test('a new AI book that was removed on its plan page can be added again', async () => {
  LearnData.instance.useTargetStyleABTest = false;
  client.open(<AIWelcomeIntroPage />);
  for (const step of ['下一步', '用上次测试结果（词汇量 3200）', '修改计划', '删除', '移除']) await client.press(step);
  await client.see('开始学习这本词书');
  expect(client.find('删除')).toBeNull();
  await client.press('开始学习这本词书');
  await client.press('修改计划');
  await client.see('开始学习这本词书');
});

test('a book disappears from the library only once the service has deleted it', async () => {
  client.open('//voc_package');
  await client.press('编辑');
  await client.desk.setScenario('DeleteMyPackage', [{ errNo: 5 }]);
  for (const outcome of ['删除失败,请重试', '删除成功']) {
    await client.press(`删除${otherBook}`);
    await client.press('删除');
    await client.see(outcome);
  }
  await client.seeNoMore(`删除${otherBook}`);
});
