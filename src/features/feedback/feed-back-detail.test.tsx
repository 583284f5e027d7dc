import { beforeEach, expect, test, vi } from 'vitest';
import { SpUtil } from '~/data/preferences';
import { SpKeys } from '~/data/sp-keys';
import { TestClient } from '~/kit/client.testing';
import { pageRoute } from '~/kit/router/route-builders';
import { clock } from '~/toolkit/clock';
import { Signal } from '~/toolkit/signal';
import { Finger, until } from '~/toolkit/touch.testing';
import { FeedBackDetail } from './feed-back-detail';
import { FeedBackImage } from './feed-back-image';
import { FeedBackQuestion } from './feed-back-question';
import { TestFeedbackService } from './feedback.testing';

const firstId = 6_800_000_000_000_000_001n;
const secondsAt = (...date: [number, number, number, number, number]) => String(new Date(...date).getTime() / 1000);

let client: TestClient;
let feedbackService: TestFeedbackService;

beforeEach(() => {
  client = new TestClient();
  feedbackService = new TestFeedbackService(client);
  client.answers.GetFaq = { faqList: [{ question: '问', answer: '答' }, { question: '再问' }] };
});

const lastSeenId = async () => (await SpUtil.getInstance()).getInt(SpKeys.latestFeedBackId, -1n);
const rows = () => [...client.box.querySelectorAll('[class*=time], [class*=bubble], [class*=attachment]')];

test('the conversation reads from the greeting down to the newest entry, each under its time', async () => {
  clock.set(new Date(2026, 4, 6, 12, 0).getTime());
  feedbackService.entries = [
    { id: firstId + 2n, content: '修好了', pub_date: secondsAt(2026, 4, 6, 9, 5) },
    { id: firstId + 1n, type: 1, content: '在看', pub_date: 'yesterday' },
    {
      id: firstId,
      type: 0,
      content: '停住了',
      image_url: 'https://a.example/1',
      pub_date: secondsAt(2019, 10, 7, 17, 24),
    },
  ];
  await client.show(<FeedBackDetail />);
  await client.see('修好了');
  clock.set(null);
  const sides = rows().map((row) => [
    row.textContent || row.getAttribute('aria-label'),
    row.closest('[class*=sent]') ? 'learner' : '',
  ]);
  expect(sides).toEqual([
    ['你好', ''],
    ['2019-11-07 17:24', ''],
    ['停住了', 'learner'],
    ['查看图片', 'learner'],
    [null, ''],
    ['在看', ''],
    ['今天 09:05', ''],
    ['修好了', ''],
  ]);
  expect(await lastSeenId()).toBe(firstId + 2n);
});

test('the conversation stays when it can’t be loaded again', async () => {
  feedbackService.listAnswer = null;
  await client.show(<FeedBackDetail />);
  await client.see('呀，服务器开小差了');
  feedbackService.listAnswer = '{"default_item":{"content":"你好"}}';
  await client.press('点击重试');
  await client.see('呀，服务器开小差了');
  feedbackService.listAnswer = undefined;
  feedbackService.greeting = null;
  await client.press('点击重试');
  await client.see('暂时还没有反馈哦！');

  const visitReportForm = async () => {
    await client.press('新增反馈');
    await client.see('//feedback');
    client.navigator?.pop();
  };
  feedbackService.entries = [{ id: firstId, type: 0, content: '停住了' }];
  await visitReportForm();
  await client.see('停住了');
  feedbackService.listAnswer = 'no JSON';
  const calls = client.host.argumentsOf('wj_network postMultiPart').length;
  await visitReportForm();
  await until(() => client.host.argumentsOf('wj_network postMultiPart').length > calls);
  await client.press('新增反馈');
  await client.see('//feedback');
  expect(client.text).toContain('停住了');
});

test('the dot for a new answer goes once the answer is seen, not if the learner left before it loaded', async () => {
  feedbackService.entries = [{ id: firstId, type: 1, content: '修好了' }];
  await client.show(<FeedBackQuestion />);
  await client.see('有新消息');
  await client.press('我的反馈');
  await client.see('修好了');
  client.navigator?.pop();
  await until(() => !client.find('有新消息'));

  feedbackService.entries = [{ id: firstId + 1n, type: 1, content: '更新了' }];
  const { reached, complete } = new Signal();
  feedbackService.answersAfter = reached;
  await client.press('我的反馈');
  await client.see('用户反馈');
  client.navigator?.pop();
  await until(() => !client.find('用户反馈'));
  complete();
  await client.see('有新消息');
  expect(await lastSeenId()).toBe(firstId);
});

test('a tap on a question unfolds its answer, and five quick taps on the heading show the phone’s data', async () => {
  client.host.answers['project_mode getBuildInfo'] = { device_id: '42', channel: 'desk' };
  await client.show(<FeedBackQuestion />);
  await client.press('问');
  await client.see('答');
  await client.press('再问');
  await client.press('问');
  await until(() => !client.find('答'));
  expect(client.loggedEvents('click_button')).toMatchObject([
    { button_type: 'oftenquestion_unfold' },
    { button_type: 'oftenquestion_unfold' },
    { button_type: 'oftenquestion_fold' },
  ]);
  const start = clock.now();
  const nowSpy = vi.spyOn(clock, 'now');
  for (const moment of [0, 200, 400, 4000, 4200, 4400, 4600]) {
    nowSpy.mockReturnValue(start + moment);
    await client.press('常见问题');
  }
  expect(client.text).not.toContain('did:');
  nowSpy.mockReturnValue(start + 4800);
  await client.press('常见问题');
  nowSpy.mockRestore();
  await client.press('did:42\nuid:1\nchannel:desk');
  await client.see('已复制');
});

test.each([
  ['50 px below where the pull began stays open', 50, 'stays'],
  ['above where the pull began stays open', -40, 'stays'],
  ['95 px below where the pull began closes', 95, 'closes'],
  ['300 px below where the pull began closes', 300, 'closes'],
])('a picture that is pulled down and let go %s', async (_, distance, end) => {
  await client.show(<p>conversation</p>);
  void client.navigator?.push(pageRoute(<FeedBackImage imagePath="https://a.example/1" />));
  await client.see('保存');
  await until(() => client.navigator?.currentRoute?.animation.value === 1);
  const finger = await Finger.down(190, 300);
  await finger.glide(190, 360);
  await finger.glide(190, 300 + distance);
  await finger.up();
  await until(() => client.navigator?.routes.length === (end === 'stays' ? 2 : 1));
  const screen = client.find('保存')?.parentElement as HTMLElement;
  if (end === 'stays') await until(() => screen.style.padding === '1.5px 1px 0px');
});
