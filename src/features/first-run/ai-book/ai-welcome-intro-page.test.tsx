import { beforeEach, expect, test } from 'vitest';
import type { HostMap } from '~/host/port';
import { TestClient } from '~/kit/client.testing';
import { S } from '~/kit/texts';
import { setTargetPlatform } from '~/toolkit/platform';
import { until } from '~/toolkit/touch.testing';
import { AIWelcomeIntroPage } from './ai-welcome-intro-page';

const tag = (tagId: number, tagText: string, selected = 0) => ({ tagId, tagText, selected });
const vocPackage = { packageId: 9, title: 'AI词书', vocCount: 3005, isSmartPack: 1 };
const smartPlan = { vocPackage, planCount: 20, remindTime: '20:00', status: 1, smartTags: [tag(1, '旅行', 1)] };

let client: TestClient;

beforeEach(() => {
  setTargetPlatform('android');
  client = new TestClient();
  client.host.answers['notification hasPermission'] = 0;
  client.answers = {
    GetSmartInfo: { smartTags: [tag(1, '旅行', 1), tag(2, '美食'), tag(3, '电影')] },
    SetVocSize: {},
    GetVocExamResult: { vocSize: 6000, newDescription: '真不错' },
    GetMyPackPlan: {},
    CreateSmartPlan: { smartPlan },
    UpdateMyPlan: {},
  };
});

async function comeToLevels() {
  await client.show(<AIWelcomeIntroPage enterFrom="library" />);
  await client.press('下一步');
  await client.press('先不测了');
  await client.see('“跳过测试了，大致选一下吧”');
}

test('the AI book is made for the interests shown as chosen, and its plan is saved as it is shown', async () => {
  await client.show(<AIWelcomeIntroPage enterFrom="library" />);
  await client.press('旅行');
  await client.press('下一步');
  await client.see('请至少选择一个场景');
  await client.press('电影');
  await client.press('美食');
  await client.press('电影');
  await client.press('下一步');
  await client.press('先不测了');
  client.answers.SetVocSize = null;
  await client.press('词汇量约6000');
  await client.see('呀，服务器开小差了');
  expect(client.find('“真不错”')).toBeNull();
  client.answers.SetVocSize = {};
  await client.press('词汇量约6000');
  await client.see('“真不错”');
  await client.see('151天');
  expect(client.requests('SetVocSize').map(({ vocSize }) => vocSize)).toEqual([6000, 6000]);
  expect(client.requests('CreateSmartPlan')).toMatchObject([{ smartTags: [2] }]);

  await client.press('开始学习');
  await client.press('暂时不用，谢谢');
  await until(() => client.find('//video_study'));
  expect(client.requests('UpdateMyPlan')).toMatchObject([{ plan: { needRemind: 0, planCount: 20 } }]);
  expect(client.opened).toMatchObject([['//video_study', { book_id: 9, is_new_user_landing: true }]]);
  const enteredFrom = client.loggedEvents('enter_page').map((event) => (event as HostMap).enter_from);
  expect(enteredFrom.slice(0, 5)).toEqual([
    'library',
    'library',
    'vocabulary_test_entrance',
    'vocabulary_soon_select',
    'vocabulary_test_result',
  ]);
});

test('if the AI book can’t be made, a retry loads the test result anew, too, and shows the new plan', async () => {
  client.answers.CreateSmartPlan = { errNo: 5, smartPlan: { ...smartPlan, planCount: 1 } };
  await comeToLevels();
  await client.press('词汇量约10000');
  await client.see('呀，服务器开小差了');
  client.answers.CreateSmartPlan = { smartPlan };
  await client.press('点击重试');
  await client.see('20词');
  expect(client.countRequests('GetVocExamResult')).toBe(2);
});

test("a learner who wants reminders is sent to the phone's settings first, and starts at the next tap", async () => {
  await comeToLevels();
  await client.press('词汇量约10000');
  await client.press('开始学习');
  await client.press('立即开启提醒');
  await until(() => client.host.argumentsOf('notification openNotificationSetting').length);
  expect(client.countRequests('UpdateMyPlan')).toBe(0);
  await client.see('20:00');
  await client.press('开始学习');
  await until(() => client.find('//video_study'));
  expect(client.requests('UpdateMyPlan')).toMatchObject([{ plan: { needRemind: 1 } }]);
});

test.each([
  ['a finished vocabulary test leads to its result', { position: 'result' }, '“真不错”'],
  [
    'a vocabulary test that was broken off leads to the choice of a level',
    { position: 'exam' },
    '“跳过测试了，大致选一下吧”',
  ],
  [
    'a vocabulary test that closes without saying how it went leads to the choice of a level',
    undefined,
    '“跳过测试了，大致选一下吧”',
  ],
])('%s', async (_, result, expected) => {
  await client.show(<AIWelcomeIntroPage />);
  await client.press('下一步');
  await client.press('立即测试');
  await client.see('//webview');
  expect(client.opened[0]?.[1]).toMatchObject({ back_btn_style: 'close', title: '' });
  client.navigator?.pop(result);
  await client.see(expected);
});

test('if a link opens another page first, the vocabulary test and first study wait until it is closed', async () => {
  client.host.answers['notification hasPermission'] = 1;
  let hasFollowed = false;
  client.pages['//webview'] = () => {
    if (!hasFollowed) client.open(<p>invitation</p>);
    hasFollowed = true;
    return 'exam';
  };
  await client.show(<AIWelcomeIntroPage />);
  await client.press('下一步');
  await client.press('立即测试');
  await client.see('invitation');
  client.navigator.pop();
  await client.see('exam');
  client.navigator.pop({ position: 'result' });

  await client.see('20词');
  const send = client.holdAnswers();
  await client.press('开始学习');
  await client.see(S.welcome.loading);
  client.open(<p>invitation</p>);
  send();
  await client.seeNoMore(S.welcome.loading);
  client.navigator.pop();
  await client.see('//video_study');
});
