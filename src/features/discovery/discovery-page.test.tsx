import { beforeEach, expect, test, vi } from 'vitest';
import { SpUtil } from '~/data/preferences';
import { SpKeys } from '~/data/sp-keys';
import { TestClient } from '~/kit/client.testing';
import { HomeTab, HomeTabNotifier, PageRefreshNotifier } from '~/kit/router/home-tabs';
import { ToastUtil } from '~/kit/toasts/toast-util';
import { setTargetPlatform } from '~/toolkit/platform';
import { frame, swipe, until } from '~/toolkit/touch.testing';
import { ClipPhone, cellOf } from '../clips/clips.testing';
import { DiscoveryPageWidget } from './discovery-page';

const channelNames = ['推荐', '旅行', '自然', '生活', '动物'];

let client: TestClient;
let phone: ClipPhone;
let homeTabNotifier: HomeTabNotifier;
let pageRefreshNotifier: PageRefreshNotifier;
let batch: number;

/** Each answer of the service brings new clips, whose names begin with the number of their channel. */
beforeEach(async () => {
  setTargetPlatform('android');
  client = new TestClient();
  phone = new ClipPhone(client);
  homeTabNotifier = new HomeTabNotifier();
  pageRefreshNotifier = new PageRefreshNotifier();
  homeTabNotifier.value = HomeTab.discovery;
  batch = 0;
  client.answers.channelList = { channelList: channelNames.map((name, index) => ({ id: BigInt(index + 1), name })) };
  client.answers.feedList = ({ channelId, count }) => {
    batch++;
    return { cellList: Array.from({ length: count }, (_, index) => cellOf(`${channelId}.${batch}.${index}`)) };
  };
});

const show = () => client.show(<DiscoveryPageWidget {...{ homeTabNotifier, pageRefreshNotifier }} />);
const swipeToNextChannel = () => swipe([340, 500], [60, 500], 6);
const seenTitles = () =>
  [...client.box.querySelectorAll('p')]
    .filter((text) => {
      const { left, top, bottom } = text.getBoundingClientRect();
      const isShown = left >= 0 && left < innerWidth && top > 100 && bottom < innerHeight;
      return isShown && text.textContent.startsWith('title') && text.checkVisibility({ visibilityProperty: true });
    })
    .map(({ textContent }) => textContent.replace('title of ', ''));
/** Waits until the window shows a channel: it has room for two clips, whose titles begin with the channel's number. */
const seeChannel = (channel: number) =>
  expect.poll(() => seenTitles().map((title) => title.split('.')[0])).toEqual([String(channel), String(channel)]);
const clip = () => document.elementFromPoint(195, 250);

test('each channel keeps its own clips, however the learner goes from one to the other', async () => {
  await show();
  await seeChannel(1);
  const firstChannelTitles = seenTitles();
  await client.press('生活');
  await seeChannel(4);
  await swipeToNextChannel();
  await seeChannel(5);
  const lastChannelTitles = seenTitles();
  await client.press('推荐');
  await seeChannel(1);
  expect(seenTitles()).toEqual(firstChannelTitles);
  await swipeToNextChannel();
  await seeChannel(2);
  await client.press('动物');
  await seeChannel(5);
  expect(seenTitles()).toEqual(lastChannelTitles);
  const requestedChannels = client.requests('feedList').map(({ channelId }) => channelId);
  expect(new Set(requestedChannels).size).toBe(requestedChannels.length);
});

test('clips count as shown once the learner has come to their channel', async () => {
  const shownClipCount = () => client.loggedEvents('quorin_item_show').length;
  await show();
  await seeChannel(1);
  await until(() => client.text.includes('title of 2.'));
  for (let i = 0; i < 5; i++) await frame();
  expect(shownClipCount()).toBe(3);
  await swipeToNextChannel();
  await expect.poll(shownClipCount).toBe(6);
});

test('a clip pauses when the learner leaves its channel or the tab, and doesn’t play on by itself', async () => {
  await show();
  await seeChannel(1);
  await client.press(clip);
  await until(() => phone.playing.length);
  await client.press('旅行');
  await until(() => !phone.playing.length);
  await seeChannel(2);
  await client.press(clip);
  await until(() => phone.playing.length);
  homeTabNotifier.value = HomeTab.mine;
  await until(() => !phone.playing.length);
  homeTabNotifier.value = HomeTab.discovery;
  await client.press('推荐');
  await seeChannel(1);
  expect(phone.heard.filter((event) => event.endsWith('plays'))).toHaveLength(2);
});

test('a paused clip hides its toolbar once the learner leaves the tab', async () => {
  await show();
  await seeChannel(1);
  await client.press(clip);
  await until(() => phone.playing.length);
  phone.move(7600);
  await client.see('2s后重播');
  await client.press(clip);
  await client.see('00:07/00:10');
  homeTabNotifier.value = HomeTab.mine;
  homeTabNotifier.value = HomeTab.discovery;
  await until(() => !/00:07|重播/.test(client.text));
});

test('a failed refresh keeps the clips, and a tap on the tab brings newer ones to all channels', async () => {
  await show();
  await seeChannel(1);
  await until(() => client.text.includes('title of 2.'));
  const { feedList } = client.answers;
  client.answers.feedList = { errNo: 1, errTips: '人太多啦' };
  pageRefreshNotifier.value = 1;
  await client.see('正在刷新...');
  await client.seeNoMore('正在刷新...');
  expect(client.box.querySelector('[aria-live]')?.textContent).toBe('人太多啦');
  client.answers.feedList = feedList ?? null;
  await client.seeNoMore('刷新结束');
  pageRefreshNotifier.value = 2;
  // Of ten newer clips the last one stands first.
  await expect.poll(() => seenTitles()[0]).toMatch(/^1.*\.9$/);
  await client.press('旅行');
  await expect.poll(() => seenTitles()[0]).toMatch(/^2.*\.9$/);
});

test.each([
  ['a tap on the tab', () => pageRefreshNotifier.notifyListeners()],
  ['scrolling', () => swipe([200, 600], [200, 500], 20)],
])('if %s brings no more clips, the learner is told so only once', async (_, askForMore) => {
  const showToast = vi.spyOn(ToastUtil, 'showLongToast').mockClear();
  client.answers.feedList = { cellList: Array.from({ length: 9 }, (_, index) => cellOf(`1.1.${index}`)) };
  await show();
  await seeChannel(1);
  client.answers.feedList = {};
  await askForMore();
  await client.see('暂时没有更新哦');
  const [first] = seenTitles();
  await swipe([200, 600], [200, 300], 20);
  await expect.poll(() => seenTitles()[0]).not.toBe(first);
  expect(showToast).toHaveBeenCalledOnce();
});

test('pulling down the first clip in the pager loads newer ones, which play from their beginning', async () => {
  await (await SpUtil.getInstance()).putBool(SpKeys.videoDetailShowGuidance, false);
  await show();
  await seeChannel(1);
  await client.press(clip);
  await until(() => phone.playing.length);
  phone.move(4000);
  await until(() => client.box.querySelector('[aria-valuenow="0.4"]'));
  await client.press('title of 1.1.0');
  await expect.poll(() => phone.heard.at(-1)).toBe('1.1.0 plays from 4000');
  await client.press(clip);
  await swipe([200, 450], [200, 700], 6);
  await expect.poll(() => phone.heard.at(-1)).toMatch(/\.9 plays$/);
});

test('without a network the page says so, and a retry loads the channels', async () => {
  const { channelList } = client.answers;
  client.answers.channelList = null;
  client.host.answers['connectivity check'] = 'none';
  await show();
  await client.see('找不到网络方向了');
  client.answers.channelList = channelList ?? null;
  client.host.answers['connectivity check'] = 'wifi';
  await client.press('点击重试');
  await seeChannel(1);
});

test('a channel that failed to load in advance loads again when the learner comes to it', async () => {
  const { feedList } = client.answers;
  client.answers.feedList = (request) =>
    request.channelId === 2n ? { errNo: 1 } : (feedList as (request: object) => object)(request);
  await show();
  await seeChannel(1);
  await until(() => client.box.textContent?.includes('点击重试'));
  client.answers.feedList = feedList ?? null;
  await client.press('旅行');
  await seeChannel(2);
});

test('a channel that failed to load tries again on a new network, even one that came during the load', async () => {
  await show();
  await seeChannel(1);
  const { feedList = null } = client.answers;
  client.answers.feedList = null;
  await client.press('生活');
  await client.see('点击重试');
  client.answers.feedList = feedList;
  client.host.emit('connectivity', 'mobile');
  await seeChannel(4);

  client.answers.feedList = () => {
    client.answers.feedList = feedList;
    client.host.emit('connectivity', 'wifi');
    return null;
  };
  await client.press('动物');
  await seeChannel(5);
});

test('the choice of subtitles on the discovery tab is kept, and holds in the word search too', async () => {
  await show();
  await client.press('中英字幕');
  await client.see('已显示英文字幕');
  expect((await SpUtil.getInstance()).getString(SpKeys.scriptLanguageDiscover)).toBe('ScriptLanguage.EN');
  await client.press('请输入要查询或翻译的内容');
  await client.see('//search');
  const [route, params] = client.opened[0] ?? [];
  expect([route, params?.log_enter_from]).toEqual(['//search', 'discovery']);
  expect(params?.video_notifier_script).toMatchObject({ value: 'ScriptLanguage.EN' });
});
