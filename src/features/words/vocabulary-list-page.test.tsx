import { create } from '@bufbuild/protobuf';
import { beforeEach, expect, onTestFinished, test, vi } from 'vitest';
import { Position, SortType, VideoUnitSchema, type VocListInfo, type VocMeta } from '~/data/messages';
import { NewWordUtil } from '~/data/new-word-util';
import { Outbox } from '~/data/outbox';
import { answerOf } from '~/data/reply';
import { service } from '~/data/service';
import { addsUnknownWords } from '~/data/study-flags';
import type { HostMap, HostValue } from '~/host/port';
import { untilStill } from '~/kit/rest.testing';
import { SmartBundle } from '~/toolkit/router/smart-bundle';
import { middle, placeToPress, swipe, tap, tapFirst, tapHastily, until } from '~/toolkit/touch.testing';
import { updateWindow } from '~/toolkit/window';
import { DeskClient } from '~desk/client.testing';
import { addToNewWords, removeFromNewWords } from '../new-words/new-words-book';
import { AnswerSource } from '../questions/asker';
import { isNewWordBookReview } from '../session/review-entry';
import { StudyVerdicts } from '../study/study-verdicts';
import { VideoStudyDataType, VideoStudyDataWrapper } from '../study/video-study-data-wrapper';
import { VocStudyStatus } from '../study/voc-study-status';
import { NewWordDataCenter } from './new-word-data-center';
import { VocabularyListPageType } from './vocabulary-list-defines';
import { VocabularyListDetail } from './vocabulary-list-detail';
import { vocIdOf } from './vocabulary-list-logic';
import { VocabularyListPage } from './vocabulary-list-page';
import { WordListFrame } from './word-list-frame';
import type { WordSource } from './word-source';

const { new_words_book } = VocabularyListPageType;

let client: DeskClient;

/** The delete button of the row that has been swiped open. */
const uncoveredButton = () =>
  [...client.box.querySelectorAll('*')].findLast(
    (element) => element.textContent === '删除' && element.checkVisibility({ visibilityProperty: true }),
  ) ?? null;

/** Opens the page at a tab: 0 is the new-words book, 1 the learned words, 2 those still to learn. */
const openList = (tab: number) => client.show(<VocabularyListPage bundle={new SmartBundle({ tab_index: tab })} />);

/** The address of the request, if the client has called the host to send one. */
const urlOf = (args: HostValue | undefined) => String((args as HostMap | null | undefined)?.url);

/** The words in sight, from the top. */
function shownWords(): string[] {
  const words = [...client.box.querySelectorAll('[class*=word]')].filter((word) => {
    const [x, y] = middle(word);
    return word.contains(document.elementFromPoint(x, y));
  });
  return words.map(({ textContent }) => textContent);
}

/** The `VocabularyListPageType` of each word list that the service was asked for. */
const askedListTypes = () =>
  client.desk.calls
    .map(({ args }) => urlOf(args))
    .filter((url) => url.includes('get_voc_list'))
    .map((url) => new URL(url).searchParams.get('list_type'));

async function sortBy(order: string) {
  await client.press(() => client.box.querySelector('[aria-expanded=false]'));
  const options = () => [...client.box.querySelectorAll('[role=option]')];
  await client.press(() => options().find(({ textContent }) => textContent.startsWith(order)) ?? null);
}

beforeEach(async () => {
  client = await DeskClient.start();
});

test('a word is deleted from the new-words book by a swipe, but not if the service refuses', async () => {
  await openList(0);
  const first = (await until(() => client.box.querySelector('[class*=word]'))) as Element;
  const word = first.textContent ?? '';
  const swipeRowOpen = async () => {
    const [, y] = middle(client.find(word));
    await swipe([300, y], [120, y]);
  };
  await client.desk.setScenario('RemoveUnknownVocs', { errNo: 7, errTips: '现在不行' });
  await swipeRowOpen();
  await client.press(uncoveredButton);
  await client.see('现在不行');
  expect(client.find(word)).not.toBeNull();

  await client.desk.setScenario('RemoveUnknownVocs');
  await client.press(uncoveredButton);
  await until(() => !client.find(word));
});

test('a double tap on the button in a row puts its word into the new-words book, and leaves it there', async () => {
  await openList(1);
  const place = await placeToPress(() => client.box.querySelector('[aria-label=添加至生词本]'));
  const countsAgain = await tapFirst(...place);
  await client.see('已添加至生词本');
  expect(countsAgain(390)).toBe(false);
});

test('a row that was swiped open closes when another word is opened', async () => {
  await openList(0);
  const [first = '', second = ''] = await until(() => shownWords().length > 1 && shownWords());
  const [, y] = middle(client.find(first));
  await swipe([300, y], [120, y]);
  await until(uncoveredButton);
  await client.press(second);
  await client.see('//word_clips');
  client.navigator.pop();
  await until(() => shownWords().includes(second));
  expect(uncoveredButton()).toBeNull();
});

test('after a sign-in, each open list loads again once', async () => {
  await openList(0);
  await until(() => shownWords().length);
  await client.press('已学');
  await until(() => client.box.querySelector('[aria-label=添加至生词本]'));
  const before = askedListTypes().length;
  await client.signIn('+8613811111111');
  await until(() => askedListTypes().length >= before + 2);
  await untilStill(client.box);
  expect(askedListTypes().length).toBe(before + 2);
});

test('a guest who signs in to relearn a finished book can still cancel that', async () => {
  await client.signOut();
  await client.desk.setScenario('book finished');
  await openList(2);
  await client.press('再学一遍');
  await client.see('//login');
  await client.signIn('+8613811111111');
  client.navigator.pop(true);
  await client.press('取消');
  await client.see('全都学完啦，真棒！');
});

test('a word added from another list counts as new until the learner opens the new-words book', async () => {
  await openList(0);
  await until(() => shownWords().length);
  await client.press('已学');
  await client.press(() => client.box.querySelector('[aria-label=添加至生词本]'));
  await expect.poll(NewWordUtil.getNewWordCount).toBe(1);
  client.open(<div>clip</div>);
  await client.see('clip');
  client.navigator.pop();
  expect(await NewWordUtil.getNewWordCount()).toBe(1);
  await client.press('生词本');
  await expect.poll(NewWordUtil.getNewWordCount).toBe(0);
  expect(askedListTypes()).toEqual(['2', '0', '2']);
});

test("a word added while the new-words book is open doesn't count as new", async () => {
  await openList(1);
  const [word = ''] = await until(() => shownWords().length && shownWords());
  const release = client.holdCalls('AddUnknownVocs');
  await client.press(() => client.box.querySelector('[aria-label=添加至生词本]'));
  await client.press('生词本');
  await until(() => shownWords().length && !shownWords().includes(word));
  release();
  await until(() => shownWords().includes(word));
  await expect.poll(NewWordUtil.getNewWordCount).toBe(0);
});

test("a word judged unknown doesn't count as new if its verdict arrives while the new-words book is open", async () => {
  addsUnknownWords.value = true;
  const learned = answerOf(await service.GetVocList({ listType: VocabularyListPageType.learned, count: 1 }));
  const vocMeta = learned?.vocList[0]?.vocMeta as VocMeta;
  const word = vocMeta.vocabulary;
  const record = new VideoStudyDataWrapper(VideoStudyDataType.STUDY_UNIT_DATA);
  record.updateData({ videoUnit: create(VideoUnitSchema, { vocMeta }) });
  const release = client.holdCalls('NextStudyUnit');
  StudyVerdicts.give(record, VocStudyStatus.UNKNOWN);
  await openList(0);
  await until(() => shownWords().length);
  expect(shownWords()).not.toContain(word);
  release();
  await until(() => shownWords().includes(word));
  await expect.poll(NewWordUtil.getNewWordCount).toBe(0);
});

test('a double tap on a word opens its clip only once', async () => {
  await openList(1);
  const first = (await until(() => client.box.querySelector('[class*=word]'))) as Element;
  await Promise.all([client.press(() => first), client.press(() => first)]);
  await client.see('//word_clips');
  expect(client.opened.map(([route]) => route)).toEqual(['//word_clips']);
});

test('two quick taps beside the sort menu close it and open no word', async () => {
  await openList(0);
  await until(() => shownWords().length);
  await client.press(() => client.box.querySelector('[aria-expanded=false]'));
  const [x, y] = [195, 640];
  await until(() => client.box.querySelector('[role=option]'));
  await tap(x, y);
  await tapHastily(x, y);
  await until(() => !client.box.querySelector('[role=option]'));
  expect(client.opened).toEqual([]);
  await tap(x, y);
  await client.see('//word_clips');
});

test('ticked words are deleted together, and stay ticked when the service refuses', async () => {
  client.show(
    <WordListFrame title="">
      {(notifiers) => (
        <VocabularyListDetail
          {...notifiers}
          config={{ type: new_words_book, sortType: SortType.TimeDesc, forgetType: Position.Nothing }}
          supportEditMode
        />
      )}
    </WordListFrame>,
  );
  await client.see('共64词');
  const words = shownWords().slice(0, 3);
  await client.press(() => client.find('编辑'));
  for (const word of words) await client.press(() => client.find(word));
  await client.desk.setScenario('RemoveUnknownVocs', [{ errNo: 7, errTips: '现在不行' }]);
  await client.press(() => client.find('删除'));
  await client.see('现在不行');
  expect(client.box.querySelectorAll('[alt=已选]')).toHaveLength(3);

  await client.press(() => client.find('删除'));
  await client.see('共61词');
  await client.see('编辑');
  expect(words.filter((word) => client.find(word))).toEqual([]);
});

test('back closes an open sort menu, but after a change of tabs it closes the page', async () => {
  client.open(<VocabularyListPage bundle={new SmartBundle({ tab_index: 1 })} />);
  const openSortMenu = () => client.press(() => client.box.querySelector('[aria-expanded=false]'));
  await openSortMenu();
  await client.see('字母顺序');
  await client.navigator.maybePop();
  await client.seeNoMore('字母顺序');
  await openSortMenu();
  await client.press('未学');
  await client.seeNoMore('字母顺序');
  await client.navigator.maybePop();
  await client.seeNoMore('单词列表');
});

test('the sort order chosen last wins, and if it fails to load, no rows of another order are shown', async () => {
  await openList(1);
  await until(() => shownWords().length);
  const byTime = shownWords();
  await client.desk.setScenario('GetVocList', [{ $delay: 500 }, { $sample: true }, { errNo: 5, errTips: '服务繁忙' }]);
  await sortBy('掌握度差');
  await sortBy('字母顺序');
  await until(() => shownWords()[0] === 'abandon');
  const byLetter = shownWords();
  expect(byLetter).toEqual([...byLetter].sort());
  await until(() => client.desk.calls.every((call) => 'answer' in call || call.error));
  expect(shownWords()).toEqual(byLetter);

  await sortBy('错次较多');
  await client.see('服务繁忙');
  expect(shownWords()).toEqual([]);
  await sortBy('最近学的');
  await until(() => String(shownWords()) === String(byTime));
});

test('the new-words book is sorted by letter without a network, and by other orders once there is one', async () => {
  await NewWordDataCenter.deleteDB();
  await NewWordDataCenter.loadDataToDB();
  client.desk.set({ connectivity: 'none' });
  await openList(0);
  await client.see('共64词');
  const wordsOffline = shownWords();
  expect(wordsOffline.length).toBeGreaterThan(3);
  expect(wordsOffline).toEqual([...wordsOffline].sort());
  expect(client.find('字母顺序')).not.toBeNull();

  client.desk.set({ connectivity: 'wifi' });
  await sortBy('最近添加');
  await client.see('立即复习');
  expect(shownWords()).not.toEqual(wordsOffline);
});

test("sorted by letter, the new-words book comes from the phone's copy, without waiting for the service", async () => {
  await NewWordDataCenter.loadDataToDB();
  await openList(0);
  await until(() => shownWords().length);
  // As long as the outbox isn't settled, the client doesn't ask the service for the list. Here it never is.
  const settle = vi.spyOn(Outbox.instance, 'settle').mockReturnValue(new Promise(() => {}));
  onTestFinished(() => settle.mockRestore());
  await sortBy('字母顺序');
  await until(() => shownWords().length && String(shownWords()) === String(shownWords().sort()));
});

test('the open list of words to learn fills once the learner has added a first book', async () => {
  await client.desk.setScenario('no book');
  await openList(2);
  await client.press('添加词书');
  await client.see('//voc_package');
  await service.UpdateMyPlan({ plan: { vocPackage: { packageId: 2 } } });
  client.navigator.pop();
  await until(() => shownWords().length);
});

test('after clips of words beyond the loaded rows, the list is scrolled to the last word seen', async () => {
  await openList(1);
  await client.press(() => client.box.querySelector('[class*=word]'));
  await client.see('//word_clips');
  const { list, onWordSeen } = client.opened[0]?.[1] ?? {};
  const words = list as WordSource;
  let vocId = vocIdOf(words.rows.at(-1)) ?? 0n;
  for (let i = 0; i < 5; i++) vocId = (await words.getNextVocId(vocId)) as bigint;
  (onWordSeen as (vocId: bigint) => void)(vocId);
  client.navigator.pop();
  const word = words.rows.find((entry) => vocIdOf(entry) === vocId);
  await until(() => shownWords().at(-1) === (word as VocListInfo).vocMeta?.vocabulary);
});

test('if more words fail to load, the list says why', async () => {
  await openList(1);
  await until(() => shownWords().length);
  await client.desk.setScenario('GetVocList', { errNo: 5, errTips: '服务繁忙' });
  await until(async () => {
    await swipe([200, 700], [200, 100]);
    return client.find('服务繁忙');
  });
  expect(shownWords().length).toBeGreaterThan(0);
});

test('the last word of a list isn’t covered by the phone’s home bar', async () => {
  const vocList = Array.from({ length: 30 }, (_, i) => ({ vocMeta: { vocId: BigInt(i + 1), vocabulary: `word${i}` } }));
  await client.desk.setScenario('GetVocList', { vocList, total: 30 });
  const padding = { top: 0, right: 0, bottom: 34, left: 0 };
  updateWindow({ padding });
  onTestFinished(() => updateWindow({ padding: { ...padding, bottom: 0 } }));
  await openList(2);
  const first = await client.see('word0');
  first.dispatchEvent(new WheelEvent('wheel', { deltaY: 5000, bubbles: true }));
  const row = (await client.see('word29')).closest('[role=button]') as Element;
  await until(() => row.getBoundingClientRect().bottom <= 844 - 34);
});

test('the number of new words due for review follows each change of the new-words book', async () => {
  await client.desk.setScenario('review due');
  const review = answerOf(await service.GetAdvancedExercises({ source: 1 }));
  const { vocId = 0n } = review?.exerciseList.find((question) => question.vocId) ?? {};
  await openList(0);
  const dueCount = () => Number(/今日待复习 (\d+) 个生词/.exec(client.text)?.[1]);
  const before = await until(dueCount);
  await removeFromNewWords([vocId]);
  await expect.poll(dueCount).toBe(before - 1);
  await addToNewWords([vocId]);
  await expect.poll(dueCount).toBe(before);
  expect(askedListTypes().filter((type) => type === '2')).toHaveLength(3);
});

test('new words can be reviewed even if the service’s answer mentions no review', async () => {
  await client.desk.setScenario('GetVocList', {
    vocList: [{ vocMeta: { vocId: 5n, vocabulary: 'harbour' } }],
    total: 1,
  });
  await openList(0);
  await client.see('立即复习');
});

test('after a review, each list loads once and shows the changes', async () => {
  await client.desk.setScenario('review due');
  await openList(1);
  await until(() => shownWords().length);
  await sortBy('错次较多');
  await client.see('x11');
  await client.press('生词本');
  const dueCount = () => Number(/今日待复习 (\d+) 个生词/.exec(client.text)?.[1]);
  const before = await until(dueCount);
  await client.press('立即复习');
  await client.see('//exercise_review');
  const review = answerOf(await service.GetAdvancedExercises({ source: 1 }));
  const mostWrong = answerOf(await service.GetVocList({ sortType: SortType.WrongCount, count: 1 }));
  const countBefore = askedListTypes().length;
  for (const vocId of [review?.exerciseList[0]?.vocId, mostWrong?.vocList[0]?.vocMeta?.vocId]) {
    const exercisePart = { exerciseType: 1n, result: 2 };
    await service.LogVocStudy({ vocId: vocId ?? 0n, exercisePart, source: AnswerSource.newWordBookReview });
  }
  client.navigator.pop();
  await expect.poll(dueCount).toBe(before - 1);
  await client.press('已学');
  await client.see('x12');
  expect(askedListTypes().slice(countBefore).sort()).toEqual(['0', '2']);
});

test('a review begun from the new-words book counts as a review of new words', async () => {
  await openList(0);
  await client.press('立即复习');
  await client.see('//exercise_review');
  const [, params] = client.opened.at(-1) ?? [];
  expect(isNewWordBookReview(String(params?.log_enter_from))).toBe(true);
});
