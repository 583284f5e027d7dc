import { beforeEach, expect, onTestFinished, test } from 'vitest';
import { SpUtil } from '~/data/preferences';
import { SpKeys } from '~/data/sp-keys';
import { User, UserLoginType } from '~/data/user';
import { KivoRouter } from '~/kit/router/kivo-router';
import { pageRoute } from '~/kit/router/route-builders';
import '~/kit/theme.css';
import { OKToast } from '~/kit/toasts/ok-toast';
import { Navigator } from '~/toolkit/navigation/navigator';
import { SmartBundle } from '~/toolkit/router/smart-bundle';
import { frame, press, show, swipe, until } from '~/toolkit/touch.testing';
import type { Desk } from '~desk/host/desk';
import { startFreshDesk } from '~desk/host/start';
import { LearnSetting } from '../session/learn-setting';
import { studyPager } from './opened-pager';
import { VideoFirstLoading } from './video-first-loading';

let desk: Desk;
let box: HTMLElement;
let navigator: Navigator | null = null;
let learner = 500n;

const find = (name: string) =>
  [...box.querySelectorAll('*')].findLast(
    (element) => element.textContent === name || element.getAttribute('aria-label') === name,
  ) ?? null;
const see = (text: string) => until(() => find(text));
const pressText = (text: string) => press(() => find(text));
const verdicts = async () =>
  (await desk.record()).flatMap((report) => (report.what === 'verdict' ? [`${report.word}: ${report.verdict}`] : []));
const turnBack = () => swipe([200, 200], [200, 600]);
const turnOn = () => swipe([200, 600], [200, 200]);

async function study() {
  box = show(
    <OKToast>
      <Navigator
        ref={(widget) => {
          navigator = widget ?? navigator;
        }}
        initialRoute={() => pageRoute(<p>home</p>)}
      />
    </OKToast>,
  );
  const bundle = new SmartBundle({ book_id: 1 });
  void navigator?.push(pageRoute(<VideoFirstLoading bundle={bundle} />));
  await see('点击查看释义');
}

beforeEach(async () => {
  desk = await startFreshDesk();
  KivoRouter.init({
    pages: { findTarget: (route, bundle) => (route === '//video_pager' ? studyPager(bundle) : <p>{route}</p>) },
    homePage: () => <p>home</p>,
    notFoundAddress: async () => '',
    bindInvite: async () => {},
  });
  await User.instance.update({ isLoggedIn: true, loginType: UserLoginType.phone, userId: ++learner });
  await desk.scenario('nothing learnt today');
});

test('one word follows the other at a verdict, and no flick opens the one that still loads', async () => {
  await study();
  await see('本组单词 1/10');
  await turnOn();
  await pressText('认识');
  await see('本组单词 2/10');
  await see('adventure');
  await pressText('太简单，不再出现');
  await see('ancient');
  await see('本组单词 2/10');
  await turnBack();
  await see('报错');
  await until(() => !find('认识'));
  await turnOn();
  await pressText('认识');
  await see('approach');
  await expect.poll(verdicts).toEqual(['abandon: known', 'adventure: too simple', 'ancient: known']);
});

test('a verdict given while its word still loads is done as soon as it has come', async () => {
  await study();
  await desk.scenario('NextStudyUnit', { $sample: true, $delay: 1500 });
  await pressText('认识');
  await see('adventure');
  await pressText('认识');
  await until(() => !find('adventure'));
  await see('ancient');
  await pressText('不认识');
  await see('adj. 古代的');
  await see('报错');
  await expect.poll(verdicts).toEqual(['abandon: known', 'adventure: known']);
});

test('an unknown word that goes into the new-words book by itself is shown there', async () => {
  const preferences = await SpUtil.getInstance();
  await preferences.putBool(SpKeys.autoAdd, true);
  LearnSetting.isSkipVideo = true;
  onTestFinished(async () => {
    LearnSetting.isSkipVideo = false;
    await preferences.putBool(SpKeys.autoAdd, false);
  });
  await study();
  await pressText('不认识');
  await see('从生词本移除');
});

test('a refused answer keeps the card, and the next verdict shows what went wrong until a new try succeeds', async () => {
  await study();
  await desk.scenario('NextStudyUnit', [{ errNo: 5 }]);
  await pressText('认识');
  await see('adventure');
  await pressText('太简单，不再出现');
  await pressText('点击重试');
  await see('ancient');
  await expect.poll(verdicts).toEqual(['abandon: known', 'adventure: too simple']);
});

test('who leaves without a network finds the verdicts taken after the next start', async () => {
  await study();
  await pressText('不认识');
  await see('报错');
  desk.set({ connectivity: 'none' });
  await pressText('返回');
  await pressText('离开');
  await until(() => !find('abandon'));
  expect(await verdicts()).toEqual([]);
  desk.set({ connectivity: 'wifi' });
  await study();
  await see('adventure');
  expect(await verdicts()).toEqual(['abandon: unknown']);
});

/** What the analytics hear of the clips. */
const clipEvents = () =>
  desk.calls
    .map(({ args }) => (args as { event?: string } | null)?.event ?? '')
    .filter((event) => event.startsWith('video_'));
const isPlaying = () => {
  const { paused = true, readyState = 0 } = box.querySelector('video') ?? {};
  return !paused && readyState > 2;
};

async function watchClip() {
  (await SpUtil.getInstance()).putBool(SpKeys.needToShowThreeRepeatTips, false);
  await study();
  await pressText('不认识');
  await until(isPlaying);
}

test('a clip waits behind the question whether to leave, and is not heard again by who leaves', async () => {
  await watchClip();
  await pressText('返回');
  await until(() => !isPlaying());
  await pressText('继续学习');
  await until(isPlaying);
  await pressText('返回');
  await until(() => !isPlaying());
  const before = clipEvents();
  await pressText('离开');
  await until(() => !box.querySelector('video'));
  expect(before).toEqual(['video_play', 'video_over', 'video_play', 'video_over']);
  expect(clipEvents()).toEqual(before);
});

test('a covered clip that also goes to the background plays on once both are over', async () => {
  await watchClip();
  await pressText('学习设置');
  await see('//learn_settings');
  await until(() => !isPlaying());
  desk.pause();
  desk.resume();
  await frame();
  expect(isPlaying()).toBe(false);
  await navigator?.maybePop();
  await until(isPlaying);
});
