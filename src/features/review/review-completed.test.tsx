import { beforeEach, expect, test } from 'vitest';
import { TestClient } from '~/kit/client.testing';
import { homeTabSwitchNotifier } from '~/kit/router/home-tabs';
import { pageRoute } from '~/kit/router/route-builders';
import { pressWithTwoFingers, until } from '~/toolkit/touch.testing';
import { newWords } from '../new-words/new-words-book';
import type { VocabularyListBaseLogic } from '../session/vocabulary-list-base-logic';
import { ReviewCompleted } from './review-completed';

const word = (vocId: bigint, vocabulary: string, isUnknown = 0) => ({ vocMeta: { vocId, vocabulary }, isUnknown });
/** One word comes twice, as it may in an answer of the service. */
const wrongVocs = [word(1n, 'signal', 1), word(2n, 'stable'), word(3n, 'symbol', 1), word(2n, 'stable')];
const threeOfTen = { title: '再看一眼', total: 10, wrong: 3, wrongVocs };

let client: TestClient;

beforeEach(() => {
  client = new TestClient();
  client.answers.AddUnknownVocs = {};
  client.answers.RemoveUnknownVocs = {};
});

/** Shows the end of a review that was opened from a list, which lies over the home page. */
async function showResult({ entryFrom = 'study', isNewWordBookReview = false } = {}) {
  await client.show(<p>home</p>);
  void client.navigator?.push(pageRoute(<p>list</p>));
  const page = <ReviewCompleted answers={[]} entryFrom={entryFrom} isNewWordBookReview={isNewWordBookReview} />;
  void client.navigator?.push(pageRoute(page));
}

const footerButtons = () =>
  [...client.box.querySelectorAll('footer [role=button]')].map(({ textContent }) => textContent).join(' ');

test.each([
  ['one group of words', { hasMore: true }, false, '完成本组复习', '继续复习', 'continue_review'],
  ['one group of words in the new-words book', { hasMore: true }, true, '完成本组复习', '继续复习', 'continue_review'],
  ['all words', { reviewMode: 2 }, false, '完成全部复习', '休息一下 再复习一遍', 'continue_review_all'],
  [
    'the whole new-words book',
    { reviewMode: 2 },
    true,
    '完成生词本全部复习',
    '休息一下 再复习一遍',
    'continue_review_all',
  ],
  ['all words due today', { reviewMode: 1 }, false, '完成今日复习', '休息一下 继续复习', 'continue_review_all'],
  [
    'all words due today in the new-words book',
    { reviewMode: 1 },
    true,
    '完成今日生词本复习',
    '休息一下 继续复习',
    'continue_review_all',
  ],
])(
  'after a review of %s, the result says what is done, and offers the next steps',
  async (_, state, isNewWordBookReview, line, buttons, button_type) => {
    client.answers.GetAdvancedResult = { title: '全部答对', tips: '共复习10词', ...state };
    await showResult({ isNewWordBookReview });
    await client.see(line);
    expect(footerButtons()).toBe(buttons);
    expect(client.text.includes('共复习10词')).toBe('hasMore' in state);
    expect(client.requests('GetAdvancedResult')).toMatchObject([{ source: Number(isNewWordBookReview) }]);
    await pressWithTwoFingers(() => client.find(buttons.split(' ').at(-1) as string));
    await client.see('//exercise_review');
    const log_enter_from = isNewWordBookReview ? 'book_review_summary' : 'review_summary';
    expect(client.opened).toMatchObject([['//exercise_review', { log_enter_from }]]);
    expect(client.loggedEvents('click_button')).toMatchObject([{ button_type }]);
  },
);

test('if the service refuses the result of a review, an error shows, and a retry brings the result', async () => {
  client.answers.GetAdvancedResult = { errNo: 5 };
  await showResult();
  await client.see('点击重试');
  expect(client.loggedEvents('show')).toEqual([]);
  client.answers.GetAdvancedResult = threeOfTen;
  await client.press('点击重试');
  await client.see('symbol');
  expect(client.loggedEvents('show')).toMatchObject([{ correct_rate: '0.7', wrong_set: 'show' }]);
});

test('“all added” shows only while each wrong word is in the new-words book', async () => {
  client.answers.GetAdvancedResult = threeOfTen;
  await showResult();
  await client.see('一键加入生词本');
  // Adds a word that is in the new-words book already, which mustn't change the count.
  newWords.noteChange([1n], true);
  await client.press('一键加入生词本');
  await client.see('确定将1个单词全部加入生词本吗？');
  await client.press('确定');
  await client.see('已全部加入生词本');
  expect(client.requests('AddUnknownVocs')).toMatchObject([{ vocIds: [2n] }]);
  expect(client.find('添加至生词本')).toBeNull();

  await client.press('从生词本移除');
  await client.see('一键加入生词本');
  expect(client.requests('RemoveUnknownVocs')).toMatchObject([{ vocIds: [3n] }]);
});

test('a tap on a wrong word opens its clip, and the wrong words after it follow there', async () => {
  client.answers.GetAdvancedResult = threeOfTen;
  await showResult();
  await pressWithTwoFingers(() => client.find('stable'));
  await client.see('//word_clips');
  expect(client.opened).toMatchObject([
    ['//word_clips', { vocId: 2n, occasion: 'list', log_enter_from: 'review_result' }],
  ]);
  const list = client.opened[0]?.[1]?.list as VocabularyListBaseLogic;
  const next = (vocId: bigint) => list.getNextVocId(vocId);
  expect(await Promise.all([1n, 2n, 3n, 4n].map(next))).toEqual([2n, 3n, 'end', 'end']);
  client.navigator?.pop();
  await client.press('symbol');
  await until(() => client.opened.length === 2);
});

test.each([
  ['begun in the learn tab, the cross leads to the home page', 'the cross', 'study', false, 'home'],
  ['begun in the calendar, the cross leads back there', 'the cross', 'study_calendar', false, 'list'],
  ['of the new-words book, the cross leads back there', 'the cross', 'new_words_book_page', true, 'list'],
  ['begun in the calendar, the back key leads to the home page', 'the back key', 'study_calendar', false, 'home'],
])('from the result of a review %s', async (_, way, entryFrom, isNewWordBookReview, page) => {
  client.answers.GetAdvancedResult = threeOfTen;
  homeTabSwitchNotifier.value = null;
  await showResult({ entryFrom, isNewWordBookReview });
  await client.see('symbol');
  if (way === 'the cross') await client.press('关闭');
  else await client.navigator?.maybePop();
  await until(() => client.navigator?.routes.length === (page === 'home' ? 1 : 2));
  expect(homeTabSwitchNotifier.value).toEqual(
    page === 'home' ? { targetTabIndex: 0, shouldRefreshTargetTab: true } : null,
  );
});
