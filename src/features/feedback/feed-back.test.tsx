import { beforeEach, expect, test } from 'vitest';
import type { HostValue } from '~/host/port';
import { TestClient } from '~/kit/client.testing';
import { pageRoute } from '~/kit/router/route-builders';
import { Signal } from '~/toolkit/signal';
import { compose, pressWithTwoFingers, until } from '~/toolkit/touch.testing';
import { FeedBack } from './feed-back';
import { TestFeedbackService } from './feedback.testing';
import { hasNewFeedBack } from './new-reply';

let client: TestClient;
let feedbackService: TestFeedbackService;

beforeEach(async () => {
  client = new TestClient();
  feedbackService = new TestFeedbackService(client);
  client.host.answers['image_picker pick'] = '/pictures/photo.jpg';
  client.host.answers['files read'] = new Uint8Array([1, 2, 3]);
  await client.show(<p>questions</p>);
  void client.navigator?.push(pageRoute(<FeedBack />));
  await client.see('提交反馈');
});

/** Types as a learner does, at the caret. */
function type(field: 'textarea' | 'input', text: string, caret?: number) {
  const element = client.box.querySelector(field) as HTMLTextAreaElement;
  element.focus();
  if (caret !== undefined) element.setSelectionRange(caret, caret);
  document.execCommand('insertText', false, text);
  return element;
}

async function addImage() {
  await client.press('添加图片');
  await client.press('从相册选择');
  await client.see('删除图片');
}

async function leaveCamera() {
  client.host.answers['image_picker pick'] = null;
  await client.press('添加图片');
  await client.press('拍摄');
  await until(() => client.host.argumentsOf('image_picker pick').length === 2);
}

const sameReport = { id: 5n, type: 0, content: '视频停住了', image_url: 'https://pictures.example/0' };
const pageCount = () => client.navigator?.routes.length;
const uploads = () =>
  client.host
    .argumentsOf('wj_network postMultiPart')
    .flatMap((request) => (request as { fileParts: { data: string }[] }).fileParts);

test('a report reaches the service with its text, contact and picture, and the learner is thanked', async () => {
  type('textarea', ' 视频停住了 ');
  type('input', '13800000000');
  await addImage();
  await leaveCamera();
  await client.press('提交反馈');
  await client.press('知道啦');
  await until(() => pageCount() === 1);
  expect(uploads()).toMatchObject([{ key: 'upfile', fileName: 'photo.jpg', data: '/pictures/photo.jpg' }]);
  expect(feedbackService.reports).toEqual([
    {
      appkey: 'lumavox_kivo_android',
      content: ' 视频停住了 ',
      contact: '13800000000',
      image_uri: 'https://pictures.example/1~0x0.jpg',
      device_id: '7',
    },
  ]);
  expect(await hasNewFeedBack()).toEqual({ hasNew: false, isReply: false });
});

test.each<[name: string, fail: () => void, reports: number, told: string]>([
  ['a refused picture', () => Object.assign(feedbackService, { upload: { errNo: 3, errTips: '太大' } }), 0, '反馈失败'],
  ['a picture that gets no answer', () => Object.assign(feedbackService, { upload: null }), 0, '反馈失败'],
  ['a refused report', () => Object.assign(feedbackService, { reportAnswer: '{"message":"error"}' }), 1, '反馈失败'],
  ['a report that gets no answer', () => Object.assign(feedbackService, { reportAnswer: null }), 1, '反馈失败'],
  ['an answer that is no JSON', () => Object.assign(feedbackService, { reportAnswer: 'ok' }), 1, '反馈失败'],
  [
    'a report that gets no answer and has the same text as an older report',
    () => Object.assign(feedbackService, { entries: [sameReport], listAnswer: null, reportAnswer: null }),
    1,
    '反馈失败',
  ],
  [
    'a try without a network',
    () => Object.assign(client.host.answers, { 'connectivity check': 'none' }),
    0,
    '网络未连接，请检查网络设置',
  ],
])('after %s, the whole report can be sent again', async (_, fail, reports, told) => {
  fail();
  const field = type('textarea', '视频停住了');
  await addImage();
  await client.press('提交反馈');
  await client.see(told);
  expect(client.text).not.toContain('感谢');
  expect(feedbackService.reports).toHaveLength(reports);
  expect(field.value).toBe('视频停住了');

  const upload = { url: 'https://pictures.example/2' };
  Object.assign(feedbackService, { upload, reportAnswer: '{"message":"success"}', listAnswer: undefined });
  client.host.answers['connectivity check'] = 'wifi';
  await client.press('提交反馈');
  await client.see('感谢你的反馈');
  expect(feedbackService.reports).toHaveLength(reports + 1);
  // If the first try has uploaded the picture, the second one doesn't upload it again.
  const picture = reports ? 1 : 2;
  expect(feedbackService.reports.at(-1)).toMatchObject({ image_uri: `https://pictures.example/${picture}~0x0.jpg` });
});

test('if a report arrived but its answer was lost, the next try doesn’t send it again, but says thanks', async () => {
  feedbackService.entries = [{ id: 5n, type: 0, content: '视频\n停住了', image_url: 'https://pictures.example/0' }];
  const { answers } = client.host;
  const answer = answers['wj_network postMultiPart'] as (request: HostValue) => Promise<HostValue>;
  answers['wj_network postMultiPart'] = async (request) => {
    const originalAnswer = await answer(request);
    return feedbackService.reports.length ? { status_code: 0 } : originalAnswer;
  };
  type('textarea', '视频\n停住了');
  await addImage();
  await client.press('提交反馈');
  await client.see('反馈失败');
  answers['wj_network postMultiPart'] = answer;
  await client.press('提交反馈');
  await client.see('感谢你的反馈');
  expect(feedbackService.reports).toHaveLength(1);
  expect(uploads()).toHaveLength(1);
});

test('a double tap sends a report once; a learner who has left the page is thanked by a toast', async () => {
  const { reached, complete } = new Signal();
  feedbackService.answersAfter = reached;
  type('textarea', '视频停住了');
  await pressWithTwoFingers(() => client.find('提交反馈'));
  await client.see('加载中');
  client.navigator?.pop();
  void client.navigator?.push(pageRoute(<p>study</p>));
  complete();
  await until(() => client.loggedEvents('click_button').length === 1);
  expect(feedbackService.reports).toHaveLength(1);
  expect(pageCount()).toBe(2);
  await client.see('感谢你的反馈');
  expect(client.find('知道啦')).toBeNull();
});

test('a report of blanks alone isn’t sent; the back key closes the dialog of thanks, but not the page', async () => {
  type('textarea', '  ');
  await client.press('提交反馈');
  await client.see('请描述具体问题');
  expect(feedbackService.reports).toEqual([]);
  type('textarea', '停住了');
  await client.press('提交反馈');
  await client.see('知道啦');
  await client.navigator?.maybePop();
  expect(pageCount()).toBe(2);
});

test('a word that the keyboard still underlines is part of the report', async () => {
  type('textarea', '');
  await compose('crash');
  await client.press('提交反馈');
  await client.see('知道啦');
  expect(feedbackService.reports).toMatchObject([{ content: 'crash' }]);
});

test('the dot for an unread answer stays when the learner writes again', async () => {
  feedbackService.entries = [{ id: 5n, type: 1 }];
  type('textarea', '还有一个问题');
  await client.press('提交反馈');
  await client.see('知道啦');
  expect(await hasNewFeedBack()).toMatchObject({ hasNew: true });
});

test('a full text field takes no more letters, and loses none', () => {
  const field = type('textarea', 'a'.repeat(150));
  expect(field.value).toBe('a'.repeat(100));
  type('textarea', 'b', 40);
  expect(field.value).toBe('a'.repeat(100));
  expect(field.selectionStart).toBe(40);
});

test('the done key closes the keyboard, and adds no line to the text', () => {
  const field = type('textarea', '视频停住了');
  const key = new KeyboardEvent('keydown', { key: 'Enter', bubbles: true, cancelable: true });
  field.dispatchEvent(key);
  expect(key.defaultPrevented).toBe(true);
  expect(document.activeElement).not.toBe(field);
});
