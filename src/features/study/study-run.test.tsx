import { beforeEach, expect, test } from 'vitest';
import { Outbox } from '~/data/outbox';
import { SpUtil } from '~/data/preferences';
import { SpKeys } from '~/data/sp-keys';
import { addsUnknownWords, skipVideo } from '~/data/study-flags';
import { clock } from '~/toolkit/clock';
import { SmartBundle } from '~/toolkit/router/smart-bundle';
import { frame, moveAsInLife, placeToPress, swipe, tapFirst, until } from '~/toolkit/touch.testing';
import { lifecycle } from '~/toolkit/window';
import { DeskClient } from '~desk/client.testing';
import { ExerciseReviewPage } from '../review/exercise-review';
import { LearnData } from '../session/learn-data';
import { StudyTime } from '../session/study-time';
import { studyPager, wordPager } from './opened-pager';
import { VideoFirstLoading } from './video-first-loading';

let client: DeskClient;

const verdicts = async () =>
  (await client.desk.learnerRecord()).flatMap((report) =>
    report.what === 'verdict' ? [`${report.word}: ${report.verdict}`] : [],
  );
const swipeBack = () => swipe([200, 200], [200, 600]);
const swipeToNext = () => swipe([200, 600], [200, 200]);

async function study() {
  await client.show(<p>home</p>);
  client.open(<VideoFirstLoading bundle={new SmartBundle({ book_id: 1 })} />);
  await client.see('点击查看释义');
}

beforeEach(async () => {
  client = await DeskClient.start();
  client.pages['//video_pager'] = (params) => studyPager(new SmartBundle(params));
  await client.desk.setScenario('nothing learnt today');
});

test('a verdict leads to the next word, and a swipe doesn’t open one that still loads', async () => {
  await study();
  await client.see('本组单词 1/10');
  await swipeToNext();
  await client.press('认识');
  await client.see('本组单词 2/10');
  await client.see('adventure');
  await client.press('太简单，不再出现');
  await client.see('ancient');
  await client.see('本组单词 2/10');
  await swipeBack();
  await client.see('报错');
  await client.seeNoMore('认识');
  await swipeToNext();
  await client.press('认识');
  await client.see('approach');
  await expect.poll(verdicts).toEqual(['abandon: known', 'adventure: too simple', 'ancient: known']);
});

test('a verdict given while its word still loads takes effect as soon as the word has come', async () => {
  await study();
  const release = client.holdCalls('NextStudyUnit');
  await client.press('认识');
  await client.see('adventure');
  await client.press('认识');
  await client.seeNoMore('adventure');
  release();
  await client.see('ancient');
  await client.press('不认识');
  await client.see('adj. 古代的');
  await client.see('报错');
  await expect.poll(verdicts).toEqual(['abandon: known', 'adventure: known']);
});

test('a word that the service sends without its spelling can still be judged', async () => {
  const vocMeta = { vocId: 5, explains: ['n. 木板'] };
  await client.desk.setScenario('NextStudyUnit', [{ taskType: 1, currentPackId: 1, videoUnit: { vocMeta } }]);
  await study();
  await client.press('点击查看释义');
  await client.see('n. 木板');
  await client.press('认识');
  await client.see('abandon');
});

test('after a sign-out, a session asks to sign in before the next word, and loses no verdict', async () => {
  await study();
  await client.signOut();
  await client.press('认识');
  await client.see('登录状态已过期，请重新登录');
  await client.press('取消');
  await client.press('认识');
  await client.see('点击重试');
  expect(await verdicts()).toEqual([]);
  await client.signIn();
  await client.press('点击重试');
  await client.see('ancient');
  await expect.poll(verdicts).toEqual(['abandon: known', 'adventure: known']);
});

test('a review counts for the learner who began it, even if the sign-in expires and a clip is opened', async () => {
  await client.desk.setScenario('review due');
  client.pages['//word_clips'] = (params) => wordPager(new SmartBundle(params));
  client.open(<ExerciseReviewPage bundle={new SmartBundle()} />);
  await client.see('不清楚答案');
  await client.signOut();
  await client.press('不清楚答案');
  await client.press('查看单词详情');
  await client.see('重点句子');
  await client.navigator.maybePop();
  await client.press('继续学习');
  await client.see('今日复习2/20');
  await client.press('不清楚答案');
  await client.see('查看单词详情');
  const answers = async () => (await client.desk.learnerRecord()).filter(({ what }) => what === 'answer').length;
  expect(await answers()).toBe(0);
  await client.signIn();
  await Outbox.instance.sendAll();
  expect(await answers()).toBe(2);
});

test('study time isn’t counted twice if a review, and then another session, opens over a session', async () => {
  await client.desk.setScenario('review due');
  await LearnData.instance.loadingStudyData();
  const passSeconds = (seconds: number) => clock.pass(seconds * 1000);
  // Counts in whole minutes, since a slow machine adds some seconds.
  const minutes = async () =>
    (await client.desk.learnerRecord()).flatMap((report) =>
      report.what === 'study time' && report.seconds >= 30
        ? [`${report.session}: ${Math.round(report.seconds / 60)}`]
        : [],
    );
  await study();
  passSeconds(60);
  client.open(<ExerciseReviewPage bundle={new SmartBundle()} />);
  await client.see('不清楚答案');
  await expect.poll(minutes).toEqual(['study: 1']);
  passSeconds(120);
  client.open(<VideoFirstLoading bundle={new SmartBundle({ book_id: 1 })} />);
  await expect.poll(minutes).toEqual(['study: 1', 'review: 2']);
  passSeconds(180);
  client.open(<VideoFirstLoading bundle={new SmartBundle({ book_id: 1 })} />);
  await expect.poll(minutes).toEqual(['study: 1', 'review: 2', 'study: 3']);
  lifecycle.value = 'paused';
  passSeconds(600);
  lifecycle.value = 'resumed';
  passSeconds(240);
  lifecycle.value = 'paused';
  await expect.poll(minutes).toEqual(['study: 1', 'review: 2', 'study: 3', 'study: 4']);
  lifecycle.value = 'resumed';
});

test('after a page whose clip never loaded is closed, its study time doesn’t go on running', async () => {
  await client.desk.setScenario('GetVideoUnit', { $status: 500 });
  client.open(wordPager(new SmartBundle({ vocId: 1n, occasion: 'search' })));
  await client.see('点击重试');
  await client.navigator.maybePop();
  await client.seeNoMore('点击重试');
  clock.pass(60_000);
  await StudyTime.saveRunning();
  const { userId } = client.desk.phone;
  expect((await SpUtil.getInstance()).getString(`${SpKeys.runningStudy}${userId}`)).toBe('');
});

test('an unknown word that goes into the new-words book by itself is marked as added on its card', async () => {
  await addsUnknownWords.save(true);
  skipVideo.value = true;
  await study();
  await client.press('不认识');
  await client.see('从生词本移除');
});

test('a second tap on “next word” doesn’t mark that word as too easy, even almost a second later', async () => {
  skipVideo.value = true;
  await study();
  await client.press('不认识');
  const place = await placeToPress(() => client.find('记住了，学下一个'));
  await moveAsInLife();
  const countsAgain = await tapFirst(...place);
  await until(() => document.elementFromPoint(...place)?.textContent === '太简单，不再出现');
  expect(countsAgain(990)).toBe(false);
});

test('if the service refuses to send a word, the learner sees the error only after a verdict on it', async () => {
  await study();
  await client.desk.setScenario('NextStudyUnit', [{ errNo: 5 }]);
  await client.press('认识');
  await client.see('adventure');
  await client.press('太简单，不再出现');
  await client.press('点击重试');
  await client.see('ancient');
  await expect.poll(verdicts).toEqual(['abandon: known', 'adventure: too simple']);
});

test('if another word loads than was announced, a verdict on the announced one doesn’t count for it', async () => {
  await study();
  const vocMeta = { vocId: 5, vocabulary: 'plank' };
  await client.desk.setScenario('NextStudyUnit', [{ taskType: 1, currentPackId: 1, videoUnit: { vocMeta } }]);
  const release = client.holdCalls('NextStudyUnit');
  await client.press('认识');
  await client.see('adventure');
  await client.press('不认识');
  await client.seeNoMore('adventure');
  release();
  await client.see('plank');
  await client.press('太简单，不再出现');
  await expect.poll(verdicts).toEqual([expect.stringContaining('too simple')]);
});

test.each([
  ['fails', { $status: 500 }],
  ['is refused', { errNo: 5 }],
])('if the request for a word %s, a learner who has marked it unknown sees it after a retry', async (_, failure) => {
  await study();
  await client.desk.setScenario('NextStudyUnit', [failure]);
  await client.press('认识');
  await client.see('adventure');
  await client.press('不认识');
  await client.press('点击重试');
  await client.see('n. 冒险');
  await expect.poll(verdicts).toEqual(['abandon: known']);
});

test('a word that failed to load after it was marked unknown still comes next, even after a swipe back', async () => {
  await study();
  client.desk.set({ connectivity: 'none' });
  await client.press('认识');
  await client.see('adventure');
  await client.press('不认识');
  await client.see('点击重试');
  await swipeBack();
  await client.seeNoMore('点击重试');
  client.desk.set({ connectivity: 'wifi' });
  await Outbox.instance.sendAll();
  await client.press('记住了，学下一个');
  await client.see('adventure');
  expect(await verdicts()).toEqual(['abandon: known']);
});

async function leaveStudy() {
  await client.press('返回');
  await client.press('离开');
  await client.seeNoMore('点击重试');
  await Outbox.instance.sendAll();
}

const startClientAgain = () => new Outbox().sendAll();

test.each([
  ['太简单，不再出现', 'is reported when the learner leaves', leaveStudy, ['adventure: too simple']],
  ['太简单，不再出现', 'is reported at the next start', startClientAgain, ['adventure: too simple']],
  ['不认识', 'isn’t reported when the learner leaves', leaveStudy, []],
  ['不认识', 'isn’t reported at the next start', startClientAgain, []],
])('the verdict “%s” on a word that hasn’t loaded yet %s', async (verdict, _, end, told) => {
  await study();
  client.desk.set({ connectivity: 'none' });
  await client.press('认识');
  await client.see('adventure');
  await client.press(verdict);
  await client.see('点击重试');
  client.desk.set({ connectivity: 'wifi' });
  await end();
  await expect.poll(verdicts).toEqual(['abandon: known', ...told]);
});

test('a verdict left unsent for lack of a network reaches the service with the next session', async () => {
  await study();
  await client.press('不认识');
  await client.see('报错');
  client.desk.set({ connectivity: 'none' });
  await client.press('返回');
  await client.press('离开');
  await client.seeNoMore('abandon');
  expect(await verdicts()).toEqual([]);
  client.desk.set({ connectivity: 'wifi' });
  await study();
  await client.see('adventure');
  expect(await verdicts()).toEqual(['abandon: unknown']);
});

/** The names of the analytics events about clips. */
const clipEvents = () =>
  client.desk.calls
    .map(({ args }) => (args as { event?: string } | null)?.event ?? '')
    .filter((event) => event.startsWith('video_'));
const isPlaying = () => {
  const { paused = true, readyState = 0 } = client.box.querySelector('video') ?? {};
  return !paused && readyState > 2;
};

async function watchClip() {
  await (await SpUtil.getInstance()).putBool(SpKeys.needToShowThreeRepeatTips, false);
  await study();
  await client.press('不认识');
  await until(isPlaying);
}

test('a clip pauses behind the question whether to leave, and doesn’t play again if the learner leaves', async () => {
  await watchClip();
  await client.press('返回');
  await until(() => !isPlaying());
  await client.press('继续学习');
  await until(isPlaying);
  await client.press('返回');
  await until(() => !isPlaying());
  const eventsBefore = clipEvents();
  await client.press('离开');
  await until(() => !client.box.querySelector('video'));
  expect(eventsBefore).toEqual(['video_play', 'video_over', 'video_play', 'video_over']);
  expect(clipEvents()).toEqual(eventsBefore);
});

test('a clip that another page covers plays on when that page closes, not when the app comes back', async () => {
  await watchClip();
  await client.press('学习设置');
  await client.see('//learn_settings');
  await until(() => !isPlaying());
  client.desk.pause();
  client.desk.resume();
  await frame();
  expect(isPlaying()).toBe(false);
  await client.navigator.maybePop();
  await until(isPlaying);
});
