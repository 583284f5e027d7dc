import { create } from '@bufbuild/protobuf';
import { beforeEach, expect, test } from 'vitest';
import { UserVocPackagePlanSchema } from '~/data/messages';
import { SpUtil } from '~/data/preferences';
import { service } from '~/data/service';
import { SpKeys } from '~/data/sp-keys';
import type { HostMap } from '~/host/port';
import { TestClient } from '~/kit/client.testing';
import { setTargetPlatform } from '~/toolkit/platform';
import { SmartBundle } from '~/toolkit/router/smart-bundle';
import { tapHastily, until } from '~/toolkit/touch.testing';
import { VideoFirstLoading } from '../study/video-first-loading';
import { LandingStageData } from '../welcome/landing-stage-data';
import { WelcomePage } from './welcome-page';

const playerChannel = 'vantel.io/videoPlayer';
const book = { packageId: 7, title: '高中词汇', vocCount: 3000 };
const plan = { vocPackage: book, planCount: 20, remindTime: '20:00', status: 3, userStudyVocCount: 0 };

let client: TestClient;
let position: number;

const emitFromPlayer = (event: HostMap) => client.host.emit(`${playerChannel}/videoEvents7`, event);
const setPermission = (permission: number) => {
  client.host.answers['notification hasPermission'] = permission;
};
const events = () =>
  client.host.argumentsOf('applog onEventV3').map((args) => {
    const { event, extJsonStr } = args as { event: string; extJsonStr: string };
    return `${event} ${Object.values(JSON.parse(extJsonStr)).join(' ')}`;
  });
const locations = (call: string) =>
  client.host.argumentsOf(`${playerChannel} ${call}`).map((args) => (args as { location: number }).location);
/** The places in the clip to which the player was told to jump, before or after the clip was loaded. */
const seeks = () => [...locations('seekTo'), ...locations('playWithStartTime')];
const storedLanding = async () => JSON.parse((await SpUtil.getInstance()).getString(SpKeys.userLandingData) || '{}');

beforeEach(() => {
  setTargetPlatform('android');
  client = new TestClient();
  position = 0;
  client.host.view = (() => document.createElement('video')) as never;
  Object.assign(client.host.answers, {
    'connectivity check': 'wifi',
    [`${playerChannel} create`]: { textureId: 7 },
    [`${playerChannel} position`]: () => position,
  });
  setPermission(0);
  client.answers = {
    PrepareVocExam: { avatarUrls: ['a'], involveUsers: 77 },
    GetAllVocPackage: { dictList: [{ ...book, label: '高中' }] },
    GetMyPackPlan: { vocPackageList: [plan] },
    GetVocExamResult: { vocSize: 3200, recommendVocPacks: [book] },
    UpdateMyPlan: {},
  };
});

/** Opens the welcome at a `LandingStage` that the phone has stored. */
async function open(stage = 0) {
  const landing = new LandingStageData(true, stage, stage === 1 ? create(UserVocPackagePlanSchema, plan) : null);
  await client.show(<WelcomePage landingData={landing} />);
}

async function playClip() {
  await until(() => client.host.argumentsOf(`${playerChannel} play`).length || locations('playWithStartTime').length);
  emitFromPlayer({ event: 'initialized', duration: 33_000, width: 720, height: 1280 });
  emitFromPlayer({ event: 'playbackState', state: 'playing' });
}

test('the welcome clip leads to a book, a plan and the first study, and each choice is sent once', async () => {
  await open();
  await client.signOut();
  await playClip();
  await client.see('跳过');
  position = 18_900;
  await client.see('Your initial word pack selection will be based on your score.');
  expect(client.find('开始测试')).toBeNull();
  // Once this request is answered, so is the page's own one, which was sent before.
  await service.PrepareVocExam();
  position = 18_960;
  await client.see('77人已经测试');
  expect(client.host.argumentsOf(`${playerChannel} pause`)).not.toHaveLength(0);

  await client.press('跳过测试');
  const cover = await client.see('高中词汇');
  const { x, y } = cover.getBoundingClientRect();
  await client.press('高中词汇');
  await tapHastily(x + 5, y + 5);
  await until(() => seeks().includes(19_640));
  expect(client.requests('GetMyPackPlan')).toHaveLength(1);
  expect(await storedLanding()).toMatchObject({ showWelcome: true, stage: 1, plan: { packageId: 7 } });
  position = 22_520;
  await client.see('（学完需要150天）');

  await client.press('开始学习这本单词书');
  await until(() => seeks().includes(23_200));
  emitFromPlayer({ event: 'completed' });
  await client.press('不允许');
  await until(() => !client.find('不允许'));
  await client.press('开始学习');
  await until(() => client.find('//video_study'));
  expect(client.requests('UpdateMyPlan')).toMatchObject([{ plan: { planCount: 20, needRemind: 0 } }]);
  expect(client.opened).toMatchObject([['//video_study', { book_id: 7, is_new_user_landing: true }]]);
  expect(client.navigator?.routes).toHaveLength(1);
  expect(await storedLanding()).toEqual({ showWelcome: false, stage: 3, plan: {} });
});

test('if another page opens right after the choice of a book, the clip goes on once that page is closed', async () => {
  await open();
  await playClip();
  await client.press('跳过');
  await client.press('跳过测试');
  await client.see('高中词汇');
  const send = client.holdAnswers();
  await client.press('高中词汇');
  await until(() => client.countRequests('GetMyPackPlan'));
  client.open(<p>invitation</p>);
  send();
  await until(() => !client.find('高中词汇'));
  expect(seeks()).not.toContain(19_640);
  client.navigator.pop();
  await until(() => seeks().includes(19_640));
});

test('where reminders are allowed, the plan leads straight to the study', async () => {
  setPermission(1);
  await open(1);
  await playClip();
  position = 22_600;
  client.answers.UpdateMyPlan = { errNo: 5 };
  await client.press('开始学习这本单词书');
  await client.see('呀，服务器开小差了');
  client.answers.UpdateMyPlan = {};
  await client.press('开始学习这本单词书');
  await until(() => client.find('//video_study'));
  expect(client.requests('UpdateMyPlan')).toMatchObject([{}, { plan: { needRemind: 1 } }]);
});

test('a signed-in learner who leaves the first study is asked to stay, but not offered coins', async () => {
  setPermission(1);
  client.pages['//video_study'] = (params) => <VideoFirstLoading bundle={new SmartBundle(params)} />;
  await open(1);
  await playClip();
  position = 22_600;
  await client.press('开始学习这本单词书');
  await expect.poll(() => client.requests('NextStudyUnit')).toMatchObject([{ reqType: 3 }]);
  await client.press('退出学习');
  await client.see('一鼓作气学完今日单词效果最佳哦，确定要提前离开？');
  await client.press('离开');
  await until(() => client.text === 'home learn');
});

test.each([
  [
    'fails',
    0,
    '开始测试',
    () => client.host.emitError(`${playerChannel}/videoEvents7`, { message: 'broken' } as never),
  ],
  ['never begins to play', 1, '开始学习这本单词书', () => {}],
])('if the welcome clip %s, the learner still gets to the step that follows it', async (_, stage, expected, act) => {
  await open(stage);
  await until(() => client.host.argumentsOf(`${playerChannel} play`).length);
  act();
  await client.see(expected);
});

test.each([
  ['before', 'anchor_welcome', 12_399],
  ['while', 'vocabulary_test_describe', 12_400],
])(
  'a skip %s the mascot speaks of the vocabulary test is logged with the position “%s”',
  async (_, logPosition, clipPosition) => {
    await open();
    await playClip();
    position = clipPosition;
    await until(() => client.host.argumentsOf(`${playerChannel} position`).length > 1);
    await client.press('跳过');
    await client.see('开始测试');
    expect(events()).toContain(`click_button skip ${logPosition}`);
  },
);

test("if somebody has studied on this phone before, a skip of the clip's first part opens the home page", async () => {
  await open();
  await playClip();
  await (await SpUtil.getInstance()).putBool(SpKeys.hasClockInOnThisDeviceBefore, true);
  await client.press('跳过');
  await client.see('home learn');
});

test('a welcome that was left after the vocabulary test goes on with the books that suit the learner', async () => {
  client.answers.GetVocExamResult = { errNo: 5, vocSize: 0 };
  await open(99);
  await client.see('呀，服务器开小差了');
  client.answers.GetVocExamResult = { vocSize: 3200, recommendVocPacks: [book], otherVocPacks: [book] };
  await client.press('点击重试');
  await client.see('词汇量3500-5500的词书最适合你哦！');
  expect(events().filter((event) => event.startsWith('show_book'))).toEqual(['show_book 高中词汇 3200 1']);

  client.answers.GetMyPackPlan = { vocPackageList: [{ ...plan, status: 2 }] };
  await client.press('高中词汇');
  await client.see('该词书已经学完，请更换其它词书');
  client.answers.GetMyPackPlan = { vocPackageList: [plan] };
  await client.press('高中词汇');
  await playClip();
  position = 22_600;
  await client.press('换本单词书');
  await client.press('高中词汇');
  await client.see('开始学习这本单词书');
  expect(seeks().filter((place) => place === 19_640)).toHaveLength(1);
});

test('a phone that never answers the question about reminders keeps nobody from studying', async () => {
  setTargetPlatform('ios');
  setPermission(-1);
  client.host.answers['notification requestPermission'] = () => new Promise(() => {});
  await open(1);
  await playClip();
  position = 22_600;
  await client.press('开始学习这本单词书');
  await until(() => seeks().includes(23_200));
  await client.press('跳过');
  await client.press('开始学习');
  await until(() => client.find('//video_study'));
});
