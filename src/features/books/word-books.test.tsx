import { beforeEach, expect, test } from 'vitest';
import { service } from '~/data/service';
import { User, UserLoginType } from '~/data/user';
import { KivoRouter } from '~/kit/router/kivo-router';
import { pageRoute } from '~/kit/router/route-builders';
import '~/kit/theme.css';
import { OKToast } from '~/kit/toasts/ok-toast';
import { Navigator } from '~/toolkit/navigation/navigator';
import { Finger, frame, middle, press, show, swipe, until } from '~/toolkit/touch.testing';
import { lifecycle } from '~/toolkit/window';
import type { Desk } from '~desk/host/desk';
import type { Settings } from '~desk/host/settings';
import { startFreshDesk } from '~desk/host/start';
import { LearnData } from '../session/learn-data';
import { BookPlanEntry } from './book-plan-entry';
import { DictionaryGallery } from './dictionary-gallery';

const firstBook = '三分钟英语新闻';
const otherBook = '电影里的高频词';

let desk: Desk;
let box: HTMLElement;
let navigator: Navigator;
let learner = 900n;
let opened: [route: string, params: unknown][];

const find = (name: string) =>
  [...box.querySelectorAll('*')].findLast(
    (element) => element.textContent.trim() === name || element.getAttribute('aria-label') === name,
  ) ?? null;
const see = (name: string) => until(() => find(name));
const pressText = (name: string) => press(() => find(name));
const open = (address: string) => void KivoRouter.navigatorPushBySchema(navigator, address);
const isHome = () => until(() => box.textContent === 'home');
const countShown = () => box.querySelector('[role=slider]')?.getAttribute('aria-valuenow');
const isReminderOn = () => find('每日提醒')?.getAttribute('aria-checked') === 'true';

beforeEach(async () => {
  desk = await startFreshDesk({ notificationPermission: 1 });
  opened = [];
  KivoRouter.init({
    pages: {
      findTarget: (route, bundle) => {
        opened.push([route, bundle.map]);
        if (route === '//voc_package') return <DictionaryGallery bundle={bundle} />;
        return route === '//my_plan' ? <BookPlanEntry bundle={bundle} /> : <p>{route}</p>;
      },
    },
    homePage: () => <p>home</p>,
    notFoundAddress: async () => '',
    bindInvite: async () => {},
  });
  await User.instance.update({ isLoggedIn: true, loginType: UserLoginType.phone, userId: ++learner });
  LearnData.instance.useTargetStyleABTest = true;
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
});

/** Moves the slider of the plan page to a count. */
async function chooseCount(count: number) {
  // The touch waits until the page has come to rest.
  await press(() => box.querySelector('[role=slider]'));
  const slider = box.querySelector('[role=slider]') as Element;
  const { left, width, top, height } = slider.getBoundingClientRect();
  const placeOf = (value: number) => left + 12 + ((width - 24) * (value - 5)) / 95;
  const now = Number(slider.getAttribute('aria-valuenow'));
  await swipe([placeOf(now), top + height / 2], [placeOf(count), top + height / 2]);
  await until(() => slider.getAttribute('aria-valuenow') === String(count));
}

async function chooseBook(name: string) {
  open('//voc_package');
  await pressText(name);
  await see('开始学习这本词书');
}

async function studyWords(count: number) {
  let answer = await service.NextStudyUnit({ reqNext: 1 });
  for (let i = 0; i < count; i++) {
    answer = await service.NextStudyUnit({ vocId: answer?.videoUnit?.vocMeta?.vocId ?? 0n, action: 1, reqNext: 1 });
  }
}

test('who goes over to another word book finds the first one as it was left', async () => {
  LearnData.instance.useTargetStyleABTest = false;
  await desk.scenario('no book');
  await chooseBook(firstBook);
  await chooseCount(15);
  await pressText('每日提醒');
  await until(() => !isReminderOn());
  await pressText('开始学习这本词书');
  await isHome();
  await studyWords(2);

  await chooseBook(otherBook);
  await chooseCount(40);
  await pressText('每日提醒');
  await until(isReminderOn);
  await pressText('开始学习这本词书');
  await isHome();

  open('//my_plan');
  await see('待学单词320 词');
  expect([countShown(), isReminderOn()]).toEqual(['40', true]);
  await pressText(firstBook);
  await see('待学单词258 词');
  expect([countShown(), isReminderOn()]).toEqual(['15', false]);
});

test('a plan that the service has not taken is kept on the page, and not let go without a question', async () => {
  LearnData.instance.useTargetStyleABTest = false;
  open('//my_plan');
  await chooseCount(30);
  await desk.scenario('UpdateMyPlan', { errNo: 5 });
  await pressText('保存修改');
  await see('呀，服务器开小差了');
  await desk.scenario('UpdateMyPlan');
  desk.set({ connectivity: 'none' });
  await pressText('返回');
  await see('当前有修改尚未保存，是否保存？');
  await pressText('保存修改');
  await until(() => !find('当前有修改尚未保存，是否保存？'));
  await see('呀，服务器开小差了');
  expect(countShown()).toBe('30');

  desk.set({ connectivity: 'wifi' });
  await pressText('保存修改');
  await isHome();
  open('//my_plan');
  await until(() => countShown() === '30');
});

/** The learner leaves the client for the phone's settings, and comes back. */
function visitSettings(change: Partial<Settings>) {
  lifecycle.value = 'paused';
  desk.set(change);
  lifecycle.value = 'resumed';
}

test('a reminder is on only while the phone allows it, and one that was switched off stays so', async () => {
  LearnData.instance.useTargetStyleABTest = false;
  open('//my_plan');
  await until(isReminderOn);
  visitSettings({ notificationPermission: 0 });
  await until(() => !isReminderOn());
  await pressText('每日提醒');
  await pressText('去设置');
  visitSettings({ notificationPermission: 1 });
  await until(isReminderOn);

  await pressText('每日提醒');
  await until(() => !isReminderOn());
  const questions = () => desk.calls.filter(({ method }) => method === 'hasPermission').length;
  const before = questions();
  visitSettings({});
  await until(() => questions() > before);
  await frame();
  expect(isReminderOn()).toBe(false);
});

test('the daily count of a book changes once the service has taken it', async () => {
  open('//my_plan');
  await pressText('修改');
  await press(() => find('每日学习词数'));
  const [x, y] = middle(find('每日学习词数'));
  const finger = await Finger.down(x, y);
  await finger.glide(x, y - 40);
  // It rests before it lifts, so that the wheel doesn't turn on.
  await finger.move(x, y - 40, 200);
  await finger.up();
  await desk.scenario('UpdateMyPlan', [{ errNo: 5 }]);
  await pressText('确认保存');
  await see('呀，服务器开小差了');
  await see('每日学习 10 词修改');
  await pressText('确认保存');
  await see('每日学习 15 词修改');
  await until(() => !find('确认保存'));
});

test('a book shows what was learned while another page covered it', async () => {
  open('//my_plan');
  await pressText('已学： 124/170词');
  await see('//vocabulary_list');
  await studyWords(1);
  navigator.pop();
  await see('已学： 125/170词');
});

test('a unit begins anew in its own book, whichever is studied now', async () => {
  open('//my_plan?pack_id=3');
  await press(() => box.querySelector('h3'));
  await pressText('再学一遍');
  await pressText('确定');
  await see('//video_study');
  const unit = (await service.GetMyPackPlan({ packId: 3 }))?.packUnitList[0];
  expect(opened.at(-1)).toMatchObject(['//video_study', { book_id: 3, relearn_unit_id: unit?.id, is_relearn: true }]);
});

test('who has finished a book made to measure goes on to the next, and may change its interests', async () => {
  await desk.scenario('AI book finished');
  open('//my_plan');
  await desk.scenario('CreateSmartPlan', [{ errNo: 5 }]);
  await pressText('学下一本');
  await see('请稍后重试');
  await pressText('学下一本');
  await see('已学： 0/709词');

  await pressText('兴趣选择');
  await pressText('美食');
  await until(() => find('美食')?.getAttribute('aria-checked') === 'true');
  await desk.scenario('UpdateMyPlan', [{ errNo: 5 }]);
  await pressText('我选好了');
  await see('呀，服务器开小差了');
  await pressText('我选好了');
  await until(() => !find('我选好了'));
  const answer = await service.GetMyPackPlan({});
  const chosen = answer?.vocPackageList[0]?.smartTags.filter(({ selected }) => selected === 1);
  expect(chosen?.map(({ tagText }) => tagText)).toEqual(['旅行', '美食', '动物']);
});

test('a book is deleted from the library only when the service does so', async () => {
  open('//voc_package');
  await pressText('编辑');
  await desk.scenario('DeleteMyPackage', [{ errNo: 5 }]);
  for (const outcome of ['删除失败,请重试', '删除成功']) {
    await pressText(`删除${otherBook}`);
    await pressText('删除');
    await see(outcome);
  }
  await until(() => !find(`删除${otherBook}`));
});
