import { beforeEach, expect, onTestFinished, test } from 'vitest';
import type { Exercise } from '~/data/messages';
import { TestClient } from '~/kit/client.testing';
import { pressWithTwoFingers, until } from '~/toolkit/touch.testing';
import { updateWindow } from '~/toolkit/window';
import {
  choice,
  exercise,
  gridSpelling,
  keyboardSpelling,
  letterGroups,
  match,
  sentence,
} from '../questions/questions.testing';
import { FeedBackBookLike } from './feed-back-book-like';
import { reportWrongContent, type WrongContent, type WrongWord } from './report-wrong-content';
import { WrongContentFeedbackPage } from './wrong-content-feedback-page';

let client: TestClient;

beforeEach(async () => {
  client = new TestClient();
  client.pages['//wrong_content_feedback'] = ({ content }) => (
    <WrongContentFeedbackPage content={content as WrongContent} />
  );
  await client.show(<p>study</p>);
});

async function open(content: WrongContent) {
  if (client.navigator) reportWrongContent(client.navigator, content);
  await client.see('提交');
}

const choices = () => [...client.box.querySelectorAll('[role=checkbox]')].map(({ textContent }) => textContent);
const partsOfAnyWord = ['单词', '音标', '发音', '释义', '重点句子'];
const word: WrongWord = {
  entryFrom: 'word',
  vocId: 9_007_199_254_740_993n,
  vocText: 'melt',
  itemId: 7_000_000_000_000_000_001n,
  haveVideo: true,
  haveMorpheme: true,
};
const wrongQuestion = (question: Exercise): WrongContent => ({ entryFrom: 'question', exercise: question });

test.each<[name: string, content: WrongContent, parts: string[]]>([
  ['a word with a clip and word roots offers both of them', word, [...partsOfAnyWord, '单词视频', '词根助记']],
  [
    'a word without a clip or word roots offers neither',
    { ...word, haveVideo: false, haveMorpheme: false },
    partsOfAnyWord,
  ],
  [
    'a question for the meaning of a word offers the word and the options',
    wrongQuestion(choice('melt', 1n)),
    ['单词', '选项'],
  ],
  [
    'a question for the word of a meaning offers the meaning and the options',
    wrongQuestion(choice('melt', 1n, { qaType: 2 })),
    ['释义', '选项'],
  ],
  [
    'a question for the meaning of a sound offers the sound and the options',
    wrongQuestion(choice('melt', 1n, { qaType: 3 })),
    ['发音', '选项'],
  ],
  [
    'a question for the missing word of a sentence offers the sentence and the options',
    wrongQuestion(exercise({ exerciseType: 4n })),
    ['句子', '选项'],
  ],
  ['a sentence to complete offers the sentence and the options', wrongQuestion(sentence(1n)), ['句子', '选项']],
  ['a word to spell from letter groups offers the meaning', wrongQuestion(letterGroups(1n)), ['释义']],
  ['a word to type offers the meaning and the sentence', wrongQuestion(keyboardSpelling('melt', 1n)), ['释义', '句子']],
  ['a letter-grid question offers the meaning', wrongQuestion(gridSpelling('melt', 'meltabcde', 1n)), ['释义']],
  [
    'words to match with their meanings offers the word and the meaning',
    wrongQuestion(match('melt', 'calm')),
    ['单词', '释义'],
  ],
  ['an unknown kind of question offers nothing', wrongQuestion(exercise({ exerciseType: 2n })), []],
])('a report about %s to tick', async (_, content, parts) => {
  await open(content);
  expect(choices()).toEqual(parts);
});

test('a report names the ticked parts in the order of the ticks, and a double tap sends it once', async () => {
  client.answers.AddFeedback = {};
  await open(word);
  for (const part of ['释义', '单词', '音标', '释义', '释义']) await client.press(part);
  await pressWithTwoFingers(() => client.find('提交'));
  await client.see('提交成功');
  await until(() => client.navigator?.routes.length === 1);
  const { vocId, vocText, itemId } = word;
  expect(client.requests('AddFeedback')).toMatchObject([
    { entrance: 1, feedbackType: [0, 1, 3], additiveDesc: '', vocId, vocText, itemId },
  ]);
});

test('a report holds the whole question, and can be sent again if it failed', async () => {
  const question = choice('melt', 8n);
  await open(wrongQuestion(question));
  await client.press('提交');
  const field = client.box.querySelector('textarea') as HTMLTextAreaElement;
  field.focus();
  document.execCommand('insertText', false, ' 选项重复 ');
  for (const [network, answer, told] of [
    ['wifi', null, '请稍后重试'],
    ['wifi', { errNo: 3, errTips: '太多了' }, '太多了'],
    ['none', null, '网络未连接,请检查网络设置'],
  ] as const) {
    client.host.answers['connectivity check'] = network;
    client.answers.AddFeedback = answer;
    await client.press('提交');
    await client.see(told);
  }
  expect(field.value).toBe(' 选项重复 ');
  const report = { entrance: 2, feedbackType: [], additiveDesc: ' 选项重复 ', vocId: 8n, exercise: question };
  // The last try, without a network, sends no report.
  expect(client.requests('AddFeedback')).toMatchObject([report, report]);
});

test('a wish for word books that the service refused can be sent again as it was', async () => {
  client.answers.GetLikePackType = { packTypes: ['旅行', '商务', '医学'] };
  client.answers.UpdateLikePackType = { errNo: 3, errTips: '再试一次吧' };
  await client.show(<FeedBackBookLike logPosition="upper" />);
  await client.press('医学');
  await client.press('旅行');
  await client.press('提交反馈');
  await client.see('再试一次吧');
  client.answers.UpdateLikePackType = {};
  await client.press('提交反馈');
  await client.see('已反馈');
  expect(client.requests('UpdateLikePackType')).toMatchObject([
    { packTypes: ['医学', '旅行'] },
    { packTypes: ['医学', '旅行'] },
  ]);
});

test('on the page that asks which word books to add, the whole text box stays above the keyboard', async () => {
  client.answers.GetLikePackType = { packTypes: ['旅行', '商务', '医学', '留学', '新闻', '编程', '启蒙'] };
  await client.show(<FeedBackBookLike logPosition="bottom" />);
  const count = await client.see('0/100');
  const field = client.box.querySelector('textarea') as HTMLTextAreaElement;
  const bottom = window.innerHeight - 400;
  onTestFinished(() => updateWindow({ viewInsets: { top: 0, right: 0, bottom: 0, left: 0 } }));
  const button = await client.see('提交反馈');
  const isCountVisible = () => count.getBoundingClientRect().bottom < button.getBoundingClientRect().top;
  field.focus();
  updateWindow({ viewInsets: { top: 0, right: 0, bottom, left: 0 } });
  await until(() => isCountVisible() && field.getBoundingClientRect().top > 0);
  document.execCommand('insertText', false, `${'很长的句子。'.repeat(4)}\n\n\n\n\n\n\n\n\n\n\n`);
  expect(isCountVisible()).toBe(false);
  await until(isCountVisible);
});
