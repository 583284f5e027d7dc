import { gzipSync } from 'node:zlib';

/**
 * One line of the benchmark. `measure` gets a fresh phone that shows the page at `path`, and gives the figure.
 *
 * @typedef {{
 *   name: string,
 *   unit: string,
 *   limit?: number,
 *   path: string,
 *   phone?: { slowdown?: number, isForMemory?: boolean },
 *   measure(phone: { page: import('playwright-core').Page, session: object, scripts: object[] }): Promise<number>,
 * }} Row
 */

const toolkitPage = '/desk/bench/toolkit.html';
const mediaPage = '/desk/bench/media.html';
const longRun = '200 words without a question';
const studyButton = 'text=/开始学习|继续学习/';
const libraryButton = 'text="词书库"';
const discoveryTab = 'text="发现"';
const clipToPlay = '[aria-label="播放或暂停视频"]';
const clipTitle = '[role=button]:has(> p + img) >> visible=true';
const homePage = '/client?notificationPermission=1';
const firstStart = '/client?firstStart=true';

/** Kilobytes of script, packed as a server sends them. */
async function scriptSize(scripts) {
  const sizes = await Promise.all(scripts.map(async (response) => gzipSync(await response.body()).length));
  return sizes.reduce((sum, size) => sum + size, 0) / 1000;
}

async function swipeUp(session, speed = 2500, yDistance = -450) {
  await session.send('Input.synthesizeScrollGesture', {
    x: 195,
    y: 425 - yDistance / 2,
    yDistance,
    speed,
    gestureSourceType: 'touch',
    preventFling: false,
  });
}

/** The share of frames, in percent, that took longer than 20 ms while something went on. */
async function lateFrames(page, action) {
  await page.evaluate(() => {
    const times = [];
    let isOver = false;
    const onFrame = (time) => {
      times.push(time);
      if (!isOver) requestAnimationFrame(onFrame);
    };
    requestAnimationFrame(onFrame);
    window.endFrames = () => {
      isOver = true;
      return times;
    };
  });
  await action();
  const times = await page.evaluate(() => window.endFrames());
  const frames = times.slice(1).map((time, index) => time - times[index]);
  return (frames.filter((frame) => frame > 20).length / frames.length) * 100;
}

/** Milliseconds from a finger's lift off something to the end of the frame that shows what the tap is for. */
async function tapToFrame(page, selector, isShown) {
  const time = page.evaluate(
    (source) =>
      new Promise((resolve) => {
        const isThere = new Function(`return (${source})()`);
        let lifted = 0;
        const onLift = (event) => {
          lifted = event.timeStamp;
        };
        addEventListener('pointerup', onLift, true);
        const onFrame = () => {
          if (!lifted || !isThere()) return requestAnimationFrame(onFrame);
          // The frame that holds it has been drawn once the next one begins.
          return requestAnimationFrame((now) => resolve(now - lifted));
        };
        requestAnimationFrame(onFrame);
      }),
    String(isShown),
  );
  await press(page, selector);
  return time;
}

/** Touches something as long as a finger does. The page's own tap would first look into it for what a slow phone notices. */
async function press(page, selector) {
  const { x, y, width, height } = await page.locator(selector).first().boundingBox();
  const session = await page.context().newCDPSession(page);
  const place = { x: x + width / 2, y: y + height / 2 };
  await session.send('Input.synthesizeTapGesture', { ...place, duration: 70, gestureSourceType: 'touch' });
  await session.detach();
}

/** Opens the learn tab of somebody whose day lies ahead, on a service that answers in 50 ms. */
async function openLearnTab(page, state = 'nothing learnt today') {
  await page.waitForSelector('text=今日单词');
  await page.evaluate(async (name) => {
    await window.desk.scenario(name);
    await window.desk.scenario('NextStudyUnit', { $sample: true, $delay: 50 });
  }, state);
  await page.waitForTimeout(1000);
}

async function openStudy(page, state) {
  await openLearnTab(page, state);
  await page.tap(studyButton);
  await page.waitForSelector('text=认识');
  await page.waitForTimeout(1500);
}

/** Says of each word that it is known. */
async function studyWords(page, count) {
  for (let i = 0; i < count; i++) {
    await page.tap('text="认识"');
    await page.waitForTimeout(650);
  }
}

/** Opens a word book's page, from which a tap leads to the library, on a service that answers in 50 ms. */
async function openBook(page) {
  await openLearnTab(page);
  await page.evaluate(async (route) => {
    await window.desk.scenario('GetAllVocPackage', { $sample: true, $delay: 50 });
    window.desk.emit('com.lumavox.kivo/router', route);
  }, 'zqschema1638://my_plan');
  await page.waitForSelector('text=全部单元');
  await page.waitForTimeout(1000);
}

/** Opens a review of twenty questions, of all kinds. */
async function openReview(page) {
  await openLearnTab(page, 'review due');
  await page.evaluate(() => window.desk.emit('com.lumavox.kivo/router', 'zqschema1638://exercise_review'));
  await page.waitForSelector('text=不清楚答案');
  await page.waitForTimeout(1000);
}

/** Shows what the answer is, as somebody does who doesn't know it. */
async function giveUp(page) {
  await press(page, 'text=不清楚答案');
  // The sheet takes taps a moment after it has come to rest.
  await page.waitForTimeout(1500);
}

/** Comes to the end of the day's study, where the clock-in brings coins. */
async function finishStudy(page, clockIn) {
  await openLearnTab(page, 'without a daily target');
  await page.evaluate((answer) => window.desk.scenario('ClockIn', answer), clockIn);
  await page.reload();
  await page.waitForSelector('text=学习日历');
  await page.waitForTimeout(1000);
  await page.evaluate(() => window.desk.emit('com.lumavox.kivo/router', 'zqschema1638://study_completed'));
  await page.waitForSelector('text=翻倍说明');
}

/** Opens the tab of clips after a look at the first tab, on a service that answers in 50 ms. */
async function openDiscovery(page) {
  await openLearnTab(page);
  await page.waitForTimeout(2000);
  await page.evaluate(async () => {
    await window.desk.scenario('channelList', { $sample: true, $delay: 50 });
    await window.desk.scenario('feedList', { $sample: true, $delay: 50 });
  });
  return tapToFrame(page, discoveryTab, () => document.querySelectorAll('img[src^="data:image/webp"]').length > 1);
}

/** Opens the pager over the list, at its first clip. */
async function openClipPager(page) {
  await openDiscovery(page);
  await page.waitForTimeout(1500);
  await press(page, clipTitle);
  await page.waitForTimeout(1000);
  // The way to swipe is shown once.
  await press(page, 'text=上下滑动可切换视频');
  await page.waitForTimeout(1500);
}

async function flingThroughList(session, page) {
  for (let i = 0; i < 10; i++) {
    await swipeUp(session, 4000);
    await page.waitForTimeout(700);
  }
}

const searchField = '[placeholder=请输入要查询或翻译的内容]';

/** Opens the word search, on a service that answers in 50 ms. */
async function openSearch(page) {
  await openLearnTab(page);
  await page.evaluate(async () => {
    for (const operation of ['search', 'SugVoc']) await window.desk.scenario(operation, { $sample: true, $delay: 50 });
  });
  await page.tap('[aria-label=查词]');
  await page.waitForSelector('text=近期学习');
  await page.waitForTimeout(1000);
}

const openRoute = (page, name) =>
  page.evaluate((route) => window.desk.emit('com.lumavox.kivo/router', route), `zqschema1638://${name}`);

/** Signs somebody in who has studied for weeks. */
async function signIn(page) {
  await openLearnTab(page);
  await openRoute(page, 'login');
  await page.fill('[placeholder=手机号]', '13800000000');
  await page.fill('[placeholder=输入验证码]', '6688');
  await page.tap('[aria-label=同意用户协议和隐私政策]');
  await page.tap('text="登录 / 注册"');
  await page.waitForSelector('[placeholder=手机号]', { state: 'detached' });
  await page.waitForTimeout(1500);
}

async function openSettings(page) {
  await openLearnTab(page);
  await openRoute(page, 'setting');
  await page.waitForSelector('text=自动加入生词本');
  await page.waitForTimeout(1000);
}

const scholarshipTab = 'text="奖学金"';

/** Opens the wallet of somebody who has studied for weeks, on a service that answers in 50 ms. */
async function openWallet(page) {
  await signIn(page);
  await page.evaluate(() => window.desk.scenario('GetProductList', { $sample: true, $delay: 50 }));
  return tapToFrame(page, scholarshipTab, () => document.body.textContent.includes('任务中心'));
}

const listButton = '[aria-label="单词列表"]';

/** Opens a book of 5,000 new words by the alphabet, when this phone keeps them all. */
async function openLongBook(page, session) {
  await openLearnTab(page, '5000 new words');
  await page.tap(listButton);
  await page.tap('text=最近添加');
  await page.tap('text=字母顺序');
  await page.waitForSelector('h3:text-is("A")');
  await page.waitForSelector('text=共5000词');
  // A new phone is still storing the words.
  await page.waitForTimeout(4000);
  await session.send('Emulation.setCPUThrottlingRate', { rate: 4 });
}

/** Milliseconds from the request for this page until a frame with a text in it is drawn. */
const timeUntilShown = (page, text) => timeUntil(page, (wanted) => document.body?.textContent.includes(wanted), text);

/**
 * Milliseconds from the request for this page until a frame is drawn in which something holds. That happens in a tab
 * which Playwright doesn't watch: what it notes of each request takes a slow phone 300 ms.
 */
async function timeUntil(page, isShown, argument) {
  const url = page.url();
  await page.goto('about:blank');
  const browser = await page.context().browser().newBrowserCDPSession();
  const { browserContextId } = await browser.send('Target.createBrowserContext');
  const size = { width: 390, height: 844 };
  const { targetId } = await browser.send('Target.createTarget', { url: 'about:blank', browserContextId, ...size });
  const { sessionId } = await browser.send('Target.attachToTarget', { targetId });
  let lastId = 0;
  const send = (method, params) =>
    new Promise((resolve) => {
      const id = ++lastId;
      browser.on('Target.receivedMessageFromTarget', ({ message }) => {
        const answer = JSON.parse(message);
        if (answer.id === id) resolve(answer.result);
      });
      browser.send('Target.sendMessageToTarget', { sessionId, message: JSON.stringify({ id, method, params }) });
    });
  await send('Emulation.setCPUThrottlingRate', { rate: 4 });
  await send('Page.navigate', { url });
  const look = (holds, wanted) =>
    new Promise((resolve) => {
      const onFrame = () => requestAnimationFrame(holds(wanted) ? resolve : onFrame);
      onFrame();
    });
  const expression = `(${look})(${isShown}, ${JSON.stringify(argument)})`;
  const { result } = await send('Runtime.evaluate', { expression, awaitPromise: true, returnByValue: true });
  await browser.send('Target.disposeBrowserContext', { browserContextId });
  return result.value;
}

const calendarButton = '[aria-label="学习日历"]';

/** Signs somebody in who has studied for 400 days, on a service that answers in 50 ms, and opens the learn tab. */
async function openLongRecord(page) {
  await openLearnTab(page);
  await page.tap(calendarButton);
  await page.fill('[placeholder=手机号]', '13800000000');
  await page.fill('[placeholder=输入验证码]', '6688');
  await page.tap('[aria-label=同意用户协议和隐私政策]');
  await page.tap('text="登录 / 注册"');
  await page.waitForSelector('text=/^\\d{4}\\.\\d\\d$/');
  await page.evaluate(async () => {
    await window.desk.scenario('400 days of study');
    for (const operation of ['monthClockInRecord', 'GetMyDailyRecord', 'GetMyStudyRecords']) {
      await window.desk.scenario(operation, { $sample: true, $delay: 50 });
    }
    await window.desk.back();
  });
  await page.waitForTimeout(1500);
}

async function openCalendar(page) {
  await openLongRecord(page);
  await page.tap(calendarButton);
  await page.waitForSelector('text=学习时长');
  await page.waitForTimeout(1000);
}

const openFigures = (page) =>
  page.evaluate(() => window.desk.emit('com.lumavox.kivo/router', 'zqschema1638://my_study_data'));

async function swipeSideways(session, xDistance, y) {
  await session.send('Input.synthesizeScrollGesture', {
    x: 195 - xDistance / 2,
    y,
    xDistance,
    speed: 2000,
    gestureSourceType: 'touch',
    preventFling: false,
  });
}

/** Megabytes of live objects, without what the desk notes of the calls between client and phone. */
async function heap({ page, session }) {
  await page.evaluate(() => window.desk?.phone.crossings.splice(0));
  await session.send('HeapProfiler.collectGarbage');
  const { usedSize } = await session.send('Runtime.getHeapUsage');
  return usedSize / 1e6;
}

/** What a function of the data page measures, on a phone at full speed. */
function onDataPage(name, count) {
  return {
    path: '/desk/bench/data.html',
    phone: { slowdown: 1 },
    async measure({ page }) {
      await page.waitForFunction((wanted) => window[wanted], name);
      return page.evaluate(([wanted, argument]) => window[wanted](argument), [name, count]);
    },
  };
}

/** Makes the learner one of a team of 50, on a service that answers in 50 ms. */
async function joinLargeTeam(page) {
  await signIn(page);
  await page.evaluate(async () => {
    await window.desk.scenario('team full');
    await window.desk.scenario('GetTeamRank', { $sample: true, $delay: 50 });
  });
}

const startButton = '[aria-label="开始挑战"]';
const challengeEntry = 'text=挑战万词王';
const nextRound = 'text=后进下一回合';

async function openHall(page) {
  await openChallenger(page);
  await page.tap(challengeEntry);
  await page.waitForSelector(startButton);
  await page.waitForTimeout(2000);
}

/** What the learner can choose in the present question. An easy one has the right answer first. */
const gameOption = (index) => `:nth-match([class*="_options_"] > [role=button], ${index + 1})`;

/** Comes as far as the options of the first question. */
async function startRound(page) {
  await press(page, startButton);
  await page.waitForSelector(gameOption(0));
  await page.waitForTimeout(2000);
}

/** Answers all questions of a round right. */
async function winRound(page) {
  for (let i = 1; i <= 5; i++) {
    await page.waitForSelector(`[role=timer]:has-text("${i < 5 ? `第${i}题` : '最后一题'}")`);
    // First there is only the question to be read.
    await page.waitForTimeout(1300);
    await press(page, gameOption(0));
  }
  await page.waitForSelector(nextRound);
  await page.waitForTimeout(300);
}

/** Opens the learn tab of somebody who has signed in, which the challenge game asks for, and whose opponents are easy. */
async function openChallenger(page) {
  await openLearnTab(page);
  await page.evaluate(() => window.desk.emit('com.lumavox.kivo/router', 'zqschema1638://login'));
  await page.tap('[aria-label="同意用户协议和隐私政策"]');
  await page.tap('text=通过微信登录');
  await page.waitForSelector('text=通过微信登录', { state: 'detached' });
  await page.evaluate(async () => {
    await window.desk.scenario('easy challenge');
    for (const operation of ['GetBossList', 'BeginSecureGame', 'ReportGameResult']) {
      await window.desk.scenario(operation, { $sample: true, $delay: 50 });
    }
  });
  await page.waitForSelector(challengeEntry);
  await page.waitForTimeout(1500);
}

/** @type {Row[]} */
export const rows = [
  {
    name: 'toolkit: script of a page that uses it alone',
    unit: 'kB',
    limit: 110,
    path: toolkitPage,
    async measure({ page, scripts }) {
      await page.waitForSelector('#clips');
      return scriptSize(scripts);
    },
  },
  {
    name: 'toolkit: start to first picture',
    unit: 'ms',
    path: toolkitPage,
    async measure({ page }) {
      await page.waitForSelector('#clips');
      return page.evaluate(() => performance.getEntriesByName('first-contentful-paint')[0]?.startTime);
    },
  },
  {
    name: "toolkit: a tap to the new page's first frame",
    unit: 'ms',
    limit: 100,
    path: toolkitPage,
    async measure({ page }) {
      await page.waitForSelector('#words');
      return tapToFrame(page, '#words', () => document.body.textContent.includes('word 119'));
    },
  },
  {
    name: 'toolkit: late frames, 30 swipes through clip-sized pages',
    unit: '%',
    limit: 1,
    path: toolkitPage,
    async measure({ page, session }) {
      await page.tap('#clips');
      await page.waitForTimeout(800);
      return lateFrames(page, async () => {
        for (let i = 0; i < 30; i++) {
          await swipeUp(session);
          await page.waitForTimeout(250);
        }
      });
    },
  },
  {
    name: 'toolkit: late frames, flings through a list of 5,000 uneven rows',
    unit: '%',
    limit: 1,
    path: toolkitPage,
    async measure({ page, session }) {
      await page.tap('#list');
      await page.waitForTimeout(800);
      return lateFrames(page, () => flingThroughList(session, page));
    },
  },
  {
    name: 'toolkit: heap after 100 pages opened and closed, against 10',
    unit: '%',
    limit: 5,
    path: toolkitPage,
    phone: { slowdown: 1, isForMemory: true },
    async measure(phone) {
      const { page } = phone;
      const cycle = async (count) => {
        for (let i = 0; i < count; i++) {
          await page.tap('#words');
          await page.waitForTimeout(330);
          await page.evaluate(() => window.navigatorWidget.pop());
          await page.waitForTimeout(330);
        }
        return heap(phone);
      };
      const before = await cycle(10);
      const after = await cycle(90);
      return (after / before - 1) * 100;
    },
  },
  {
    // About half of it is the desk's own work: a phone fetches pictures outside of the page.
    name: 'media: late frames, flings through a list of 1,000 pictures',
    unit: '%',
    path: mediaPage,
    async measure({ page, session }) {
      await page.waitForSelector('img');
      return lateFrames(page, () => flingThroughList(session, page));
    },
  },
  {
    name: 'media: heap after 100 clips played, against 10',
    unit: '%',
    limit: 5,
    path: mediaPage,
    phone: { slowdown: 1 },
    async measure(phone) {
      const { page } = phone;
      await page.waitForFunction(() => window.playClips);
      const play = async (count) => {
        await page.evaluate((clips) => window.playClips(clips), count);
        return heap(phone);
      };
      // The browser goes on compiling what runs often, and the page is so small that this would show.
      await play(200);
      const before = await play(10);
      const after = await play(90);
      return (after / before - 1) * 100;
    },
  },
  {
    name: 'clips: a tap on a word to its card',
    unit: 'ms',
    limit: 100,
    path: '/kit?gallery=Clips',
    async measure({ page }) {
      await page.tap('text=打开');
      await page.tap('[aria-label="播放或暂停视频"]');
      // It is to be seen from the moment in which it begins to fade in.
      return tapToFrame(page, 'text=once', () => {
        const card = document.querySelector('[role=dialog]');
        return card && getComputedStyle(card).opacity > 0;
      });
    },
  },
  {
    name: 'start: the home page drawn',
    unit: 'ms',
    limit: 1000,
    path: homePage,
    measure: ({ page }) => timeUntilShown(page, '奖学金'),
  },
  {
    name: "learn: today's card drawn",
    unit: 'ms',
    limit: 1500,
    path: homePage,
    measure: ({ page }) => timeUntilShown(page, '今日单词'),
  },
  {
    name: "learn: script until today's card is drawn",
    unit: 'kB',
    limit: 250,
    path: homePage,
    async measure({ page, scripts }) {
      await page.waitForSelector('text=今日单词');
      return scriptSize(scripts);
    },
  },
  {
    name: 'learn: late frames, while ring and bar grow and the tab scrolls',
    unit: '%',
    limit: 1,
    path: homePage,
    async measure({ page, session }) {
      await page.waitForSelector('text=今日单词');
      return lateFrames(page, async () => {
        await page.waitForTimeout(1500);
        await flingThroughList(session, page);
      });
    },
  },
  {
    name: "first run: start to the welcome's first moving picture",
    unit: 'ms',
    limit: 1500,
    path: firstStart,
    measure: ({ page }) =>
      timeUntil(page, () => {
        const clip = document.querySelector('video');
        // The still picture over it has begun to go.
        const cover = document.querySelector('img[src*=welcome_cover]');
        return clip?.currentTime > 0 && cover && getComputedStyle(cover).opacity < 1;
      }),
  },
  {
    name: 'first run: late frames, while layers come and go over the clip',
    unit: '%',
    limit: 2,
    path: firstStart,
    async measure({ page }) {
      const layer = async (button, next) => {
        await press(page, `text="${button}" >> visible=true`);
        await page.waitForSelector(`text="${next}" >> visible=true`);
        await page.waitForTimeout(1000);
      };
      await page.waitForSelector('text="跳过"');
      // The first time brings the covers, which the desk fetches within the page, and a phone outside of it.
      await layer('跳过', '跳过测试');
      await layer('跳过测试', '听得懂的歌词');
      await layer('听得懂的歌词', '开始学习这本单词书');
      return lateFrames(page, async () => {
        await layer('换本单词书', '听得懂的歌词');
        await layer('听得懂的歌词', '开始学习这本单词书');
        await layer('开始学习这本单词书', '跳过');
        await layer('跳过', '不允许');
        await layer('不允许', '开始学习');
      });
    },
  },
  {
    name: "study: a tap on the study button to the first word's card",
    unit: 'ms',
    limit: 400,
    path: homePage,
    async measure({ page }) {
      await openLearnTab(page);
      return tapToFrame(page, studyButton, () => document.body.textContent.includes('点击查看释义'));
    },
  },
  {
    name: "study: a verdict to the next word's card coming in",
    unit: 'ms',
    limit: 250,
    path: homePage,
    async measure({ page }) {
      await openStudy(page);
      return tapToFrame(page, 'text="认识"', () => document.body.textContent.includes('adventure'));
    },
  },
  {
    name: "study: 不认识 to the clip's first picture",
    unit: 'ms',
    limit: 500,
    path: homePage,
    async measure({ page }) {
      await openStudy(page);
      return tapToFrame(page, 'text="不认识"', () => document.querySelector('video')?.readyState >= 2);
    },
  },
  {
    name: 'study: late frames, 30 swipes through studied words',
    unit: '%',
    limit: 1,
    path: homePage,
    async measure({ page, session }) {
      await openStudy(page, longRun);
      await studyWords(page, 6);
      return lateFrames(page, async () => {
        for (let i = 0; i < 30; i++) {
          await swipeUp(session, 2500, i % 10 < 5 ? 450 : -450);
          await page.waitForTimeout(250);
        }
      });
    },
  },
  {
    name: 'study: heap after 100 words, against 10',
    unit: '%',
    limit: 5,
    path: homePage,
    phone: { slowdown: 1, isForMemory: true },
    async measure(phone) {
      const { page } = phone;
      await openStudy(page, longRun);
      await studyWords(page, 10);
      const before = await heap(phone);
      await studyWords(page, 90);
      return ((await heap(phone)) / before - 1) * 100;
    },
  },
  {
    name: "study: script beyond the learn tab's",
    unit: 'kB',
    limit: 60,
    path: homePage,
    async measure({ page, scripts }) {
      await page.waitForSelector('text=今日单词');
      // Soon after this the tab loads the code of the run.
      const before = await scriptSize(scripts);
      await openLearnTab(page);
      await page.tap(studyButton);
      await page.waitForSelector('text=认识');
      // A card that has just come takes no verdict yet.
      await page.waitForTimeout(1000);
      await page.tap('text="不认识"');
      await page.waitForSelector('video');
      return (await scriptSize(scripts)) - before;
    },
  },
  {
    name: 'mine: a tap to the learner’s own tab',
    unit: 'ms',
    limit: 300,
    path: homePage,
    async measure({ page }) {
      await signIn(page);
      return tapToFrame(page, 'text="我的"', () => document.body.textContent.includes('我的学习数据'));
    },
  },
  {
    name: 'mine: a tap to a switch that begins to move',
    unit: 'ms',
    limit: 50,
    path: homePage,
    async measure({ page }) {
      await openSettings(page);
      // It takes its first step in the frame that shows its new value.
      return tapToFrame(page, '[aria-label=自动加入生词本]', () =>
        document.querySelector('[aria-label=自动加入生词本][aria-checked=true]'),
      );
    },
  },
  {
    name: "mine: the service's answer to a switch that begins to move",
    unit: 'ms',
    limit: 50,
    path: homePage,
    async measure({ page }) {
      await openSettings(page);
      const moving = page.evaluate(
        () =>
          new Promise((resolve) => {
            const onFrame = () => {
              const hasMoved = document.querySelector('[aria-label=学单词跳过视频播放][aria-checked=true]');
              if (!hasMoved) return requestAnimationFrame(onFrame);
              const answers = performance.getEntriesByType('resource');
              const { responseEnd } = answers.findLast(({ name }) => name.includes('update_user_meta'));
              return requestAnimationFrame((now) => resolve(now - responseEnd));
            };
            requestAnimationFrame(onFrame);
          }),
      );
      await press(page, '[aria-label=学单词跳过视频播放]');
      return moving;
    },
  },
  {
    name: 'coins: a tap on the tab to balance and tasks',
    unit: 'ms',
    limit: 400,
    path: homePage,
    measure: ({ page }) => openWallet(page),
  },
  {
    name: 'coins: late frames, flings through the wallet and back',
    unit: '%',
    limit: 1,
    path: homePage,
    async measure({ page, session }) {
      await openWallet(page);
      await page.waitForTimeout(2000);
      return lateFrames(page, async () => {
        for (const way of [-450, 450, -450, 450]) {
          for (let i = 0; i < 3; i++) {
            await swipeUp(session, 4000, way);
            await page.waitForTimeout(700);
          }
        }
      });
    },
  },
  {
    name: 'coins: late frames, flings through 500 records',
    unit: '%',
    limit: 1,
    path: homePage,
    async measure({ page, session }) {
      await openWallet(page);
      await page.evaluate(() => {
        const coinRecords = Array.from({ length: 500 }, (_, index) => ({
          coins: 500 - index,
          description: '打卡奖励',
          createTime: 1_700_000_000 - index * 86_400,
        }));
        return window.desk.scenario('GetRevenueList', { coinRecords });
      });
      await press(page, 'text="收支明细"');
      await page.waitForSelector('text="+500"');
      await page.waitForTimeout(1500);
      return lateFrames(page, () => flingThroughList(session, page));
    },
  },
  {
    name: 'questions: a tap on an option to its first changed frame',
    unit: 'ms',
    limit: 50,
    path: homePage,
    async measure({ page }) {
      await openReview(page);
      return tapToFrame(page, 'text=/^(adj|n|v)\\./ >> visible=true', () => document.querySelector('[aria-busy=true]'));
    },
  },
  {
    name: "questions: 继续学习 to the next question's first frame",
    unit: 'ms',
    limit: 100,
    path: homePage,
    async measure({ page }) {
      await openReview(page);
      await giveUp(page);
      return tapToFrame(
        page,
        'text=继续学习 >> visible=true',
        () => document.querySelectorAll('[aria-busy]').length === 2,
      );
    },
  },
  {
    name: 'questions: late frames, a review of 20 words, asked in all ways',
    unit: '%',
    limit: 1,
    path: homePage,
    async measure({ page }) {
      await openReview(page);
      return lateFrames(page, async () => {
        while (await page.$('text=不清楚答案')) {
          if (await page.$('text=我知道啦')) {
            await press(page, 'text=我知道啦');
            await page.waitForTimeout(700);
          }
          await giveUp(page);
          await press(page, 'text=/^(继续学习|完成复习)$/ >> visible=true');
          await page.waitForTimeout(1200);
        }
      });
    },
  },
  {
    name: "questions: script of a session beyond the learn tab's",
    unit: 'kB',
    limit: 60,
    path: homePage,
    async measure({ page, scripts }) {
      await openLearnTab(page);
      const before = await scriptSize(scripts);
      await openReview(page);
      return (await scriptSize(scripts)) - before;
    },
  },
  {
    name: 'words: a tap to the first rows of 5,000 new words',
    unit: 'ms',
    limit: 400,
    path: homePage,
    async measure({ page }) {
      await openLearnTab(page, '5000 new words');
      return tapToFrame(page, listButton, () => document.body.textContent.includes('共5000词'));
    },
  },
  {
    name: 'words: the same by the alphabet, while the service is silent',
    unit: 'ms',
    limit: 400,
    path: homePage,
    phone: { slowdown: 1 },
    async measure({ page, session }) {
      await openLongBook(page, session);
      await page.evaluate(() => window.desk.scenario('GetVocList', { $delay: 60_000 }));
      await page.evaluate(() => window.desk.back());
      await page.tap(listButton);
      await page.tap('text=最近添加');
      return tapToFrame(page, 'text=字母顺序', () => document.querySelector('h3')?.textContent === 'A');
    },
  },
  {
    name: 'words: late frames, flings through 5,000 new words and back',
    unit: '%',
    limit: 1,
    path: homePage,
    phone: { slowdown: 1 },
    async measure({ page, session }) {
      await openLongBook(page, session);
      await page.waitForTimeout(1000);
      return lateFrames(page, async () => {
        for (const way of [-450, 450]) {
          for (let i = 0; i < 8; i++) {
            await swipeUp(session, 4000, way);
            await page.waitForTimeout(i < 7 ? 100 : 1500);
          }
        }
      });
    },
  },
  {
    name: 'books: a tap to the library of 60 books',
    unit: 'ms',
    limit: 500,
    path: homePage,
    async measure({ page }) {
      await openBook(page);
      return tapToFrame(page, libraryButton, () => document.body.textContent.includes('告诉我们你想看哪类词书'));
    },
  },
  {
    name: 'books: late frames, flings through the library of 60 books',
    unit: '%',
    limit: 1,
    path: homePage,
    async measure({ page, session }) {
      await openBook(page);
      await page.tap(libraryButton);
      await page.waitForSelector('text=编辑');
      await page.waitForTimeout(800);
      const scroll = async () => {
        for (let i = 0; i < 10; i++) {
          await swipeUp(session, 4000, i % 4 < 2 ? -450 : 450);
          await page.waitForTimeout(700);
        }
      };
      // The first time brings the covers, which the desk fetches within the page, and a phone outside of it.
      await scroll();
      return lateFrames(page, scroll);
    },
  },
  {
    name: 'calendar: a tap to the month and what today holds',
    unit: 'ms',
    limit: 400,
    path: homePage,
    async measure({ page }) {
      await openLongRecord(page);
      return tapToFrame(page, calendarButton, () => document.body.textContent.includes('已复习'));
    },
  },
  {
    name: 'calendar: late frames, folded and unfolded ten times',
    unit: '%',
    limit: 1,
    path: homePage,
    async measure({ page, session }) {
      await openCalendar(page);
      return lateFrames(page, async () => {
        for (let i = 0; i < 20; i++) {
          await swipeUp(session, 1000, i % 2 ? 150 : -150);
          await page.waitForTimeout(400);
        }
      });
    },
  },
  {
    name: 'calendar: late frames, paged through twelve months',
    unit: '%',
    limit: 1,
    path: homePage,
    async measure({ page, session }) {
      await openCalendar(page);
      return lateFrames(page, async () => {
        for (let i = 0; i < 12; i++) {
          await swipeSideways(session, 250, 350);
          await page.waitForTimeout(600);
        }
      });
    },
  },
  {
    name: 'figures: from the way in to the charts of 400 days',
    unit: 'ms',
    limit: 600,
    path: homePage,
    async measure({ page }) {
      await openLongRecord(page);
      return page.evaluate(async () => {
        const start = performance.now();
        window.desk.emit('com.lumavox.kivo/router', 'zqschema1638://my_study_data');
        const frame = () => new Promise(requestAnimationFrame);
        while (!document.body.textContent.includes('单词学习量')) await frame();
        return (await frame()) - start;
      });
    },
  },
  {
    name: 'figures: late frames, both charts flung through 400 days',
    unit: '%',
    limit: 1,
    path: homePage,
    async measure({ page, session }) {
      await openLongRecord(page);
      await openFigures(page);
      await page.waitForSelector('text=单词学习量');
      await page.waitForTimeout(1000);
      return lateFrames(page, async () => {
        for (let i = 0; i < 20; i++) {
          await swipeSideways(session, i % 10 < 5 ? 250 : -250, i < 10 ? 560 : 800);
          await page.waitForTimeout(500);
        }
      });
    },
  },
  {
    name: 'rewards: late frames, while the coins spring up and confetti falls',
    unit: '%',
    limit: 2,
    path: homePage,
    async measure({ page }) {
      await finishStudy(page, 'team full');
      return lateFrames(page, () => page.waitForTimeout(6000));
    },
  },
  {
    name: 'rewards: late frames, while a gift springs open',
    unit: '%',
    limit: 2,
    path: homePage,
    async measure({ page }) {
      await finishStudy(page, { $sample: true, coins: 200, conseClockInDays: 15, teamIsFull: 1 });
      await page.waitForTimeout(2200);
      return lateFrames(page, () => page.waitForTimeout(2000));
    },
  },
  {
    name: 'discovery: a tap on the tab to its first posters',
    unit: 'ms',
    limit: 400,
    path: homePage,
    measure: ({ page }) => openDiscovery(page),
  },
  {
    name: 'discovery: a tap on a clip to its first moving picture',
    unit: 'ms',
    limit: 500,
    path: homePage,
    async measure({ page }) {
      await openDiscovery(page);
      await page.waitForTimeout(1500);
      return tapToFrame(page, clipToPlay, () => document.querySelector('video')?.currentTime > 0);
    },
  },
  {
    name: 'discovery: late frames, flings through 200 clips',
    unit: '%',
    limit: 1,
    path: homePage,
    async measure({ page, session }) {
      await openDiscovery(page);
      await page.waitForTimeout(1500);
      return lateFrames(page, async () => {
        for (let i = 0; i < 4; i++) await flingThroughList(session, page);
      });
    },
  },
  {
    name: 'discovery: late frames, 30 swipes through the pager',
    unit: '%',
    limit: 1,
    path: homePage,
    async measure({ page, session }) {
      await openClipPager(page);
      return lateFrames(page, async () => {
        for (let i = 0; i < 30; i++) {
          await swipeUp(session);
          await page.waitForTimeout(1000);
        }
      });
    },
  },
  {
    name: 'discovery: heap after 100 clips watched, against 10',
    unit: '%',
    limit: 5,
    path: homePage,
    phone: { slowdown: 1, isForMemory: true },
    async measure(phone) {
      const { page, session } = phone;
      await openClipPager(page);
      const watch = async (count) => {
        for (let i = 0; i < count; i++) {
          await swipeUp(session);
          await page.waitForTimeout(700);
        }
        return heap(phone);
      };
      const before = await watch(10);
      return ((await watch(90)) / before - 1) * 100;
    },
  },
  {
    name: 'search: a key press to its letter, while suggestions come',
    unit: 'ms',
    limit: 50,
    path: homePage,
    async measure({ page }) {
      await openSearch(page);
      await page.evaluate(() => {
        window.keyTimes = [];
        addEventListener('keydown', ({ timeStamp }) => {
          // The letter stands in the next frame, which has been drawn once another one begins.
          requestAnimationFrame(() => requestAnimationFrame((now) => window.keyTimes.push(now - timeStamp)));
        });
      });
      // The service is asked 200 ms after a key, so its answer to one comes with the next.
      for (const key of 'appreci') {
        await page.keyboard.press(key);
        await page.waitForTimeout(260);
      }
      return page.evaluate(() => Math.max(...window.keyTimes));
    },
  },
  {
    name: "search: the service's answer to its rows",
    unit: 'ms',
    limit: 100,
    path: homePage,
    async measure({ page }) {
      await openSearch(page);
      await page.fill(searchField, 'apple');
      const time = page.evaluate(async () => {
        const host = window.kivoHost;
        const invoke = host.invoke.bind(host);
        const answered = new Promise((resolve) => {
          host.invoke = async (channel, method, args) => {
            const answer = await invoke(channel, method, args);
            if (String(args?.url).includes('/search?')) resolve(performance.now());
            return answer;
          };
        });
        const start = await answered;
        const frame = () => new Promise(requestAnimationFrame);
        while (!document.body.textContent.includes('apple的相关视频')) await frame();
        return (await frame()) - start;
      });
      await page.keyboard.press('Enter');
      return time;
    },
  },
  {
    name: 'search: late frames, flings through the 120 clips of a word',
    unit: '%',
    limit: 1,
    path: homePage,
    async measure({ page, session }) {
      await openSearch(page);
      await page.fill(searchField, 'the');
      await page.keyboard.press('Enter');
      await page.waitForSelector('text=the的相关视频');
      await page.waitForTimeout(1500);
      return lateFrames(page, async () => {
        for (let i = 0; i < 25; i++) {
          await swipeUp(session, 4000);
          await page.waitForTimeout(700);
        }
      });
    },
  },
  {
    name: "data: the client's own share of a request",
    unit: 'ms',
    limit: 1,
    ...onDataPage('sendRequests', 200),
  },
  {
    name: 'data: a page of 300 new words decoded',
    unit: 'ms',
    limit: 5,
    ...onDataPage('decodeWords', 300),
  },
  {
    name: 'data: 650 new words downloaded and stored',
    unit: 'ms',
    limit: 600,
    ...onDataPage('downloadWords', 650),
  },
  {
    name: 'data: the alphabetical list of 5,000 new words',
    unit: 'ms',
    limit: 250,
    ...onDataPage('listWords', 5000),
  },
  {
    name: 'teams: a tap to a team of 50',
    unit: 'ms',
    limit: 400,
    path: homePage,
    async measure({ page }) {
      await joinLargeTeam(page);
      return tapToFrame(page, 'text="我的队伍"', () => document.body.textContent.includes('完成/计划'));
    },
  },
  {
    name: 'teams: late frames, flings through the ranks of 50',
    unit: '%',
    limit: 1,
    path: homePage,
    async measure({ page, session }) {
      await joinLargeTeam(page);
      await page.tap('text="我的队伍"');
      await page.waitForSelector('text=完成/计划');
      await page.waitForTimeout(1000);
      const scroll = async () => {
        for (const way of [-450, -450, -450, 450, 450, 450]) {
          await swipeUp(session, 4000, way);
          await page.waitForTimeout(700);
        }
      };
      // The first time brings the faces, which the desk fetches within the page, and a phone outside of it.
      await scroll();
      return lateFrames(page, scroll);
    },
  },
  {
    name: 'challenge: a tap on an option to its first changed frame',
    unit: 'ms',
    limit: 50,
    path: homePage,
    async measure({ page }) {
      await openHall(page);
      await startRound(page);
      return tapToFrame(page, gameOption(0), () => document.querySelector('[class*="_right_"][role=button]'));
    },
  },
  {
    name: 'challenge: late frames, paging through the opponents',
    unit: '%',
    limit: 2,
    path: homePage,
    async measure({ page }) {
      await openHall(page);
      return lateFrames(page, async () => {
        for (const side of ['下一个角色', '上一个角色']) {
          for (let i = 0; i < 6; i++) {
            await press(page, `[aria-label="${side}"]`);
            await page.waitForTimeout(900);
          }
        }
      });
    },
  },
  {
    name: 'challenge: heap after 20 rounds, against 2',
    unit: '%',
    limit: 5,
    path: homePage,
    phone: { slowdown: 1, isForMemory: true },
    async measure(phone) {
      const { page } = phone;
      await openHall(page);
      await press(page, startButton);
      const play = async (count) => {
        for (let i = 1; i < count; i++) {
          await winRound(page);
          await press(page, nextRound);
        }
        await winRound(page);
        return heap(phone);
      };
      const before = await play(2);
      await press(page, nextRound);
      const after = await play(18);
      return (after / before - 1) * 100;
    },
  },
  {
    name: "challenge: a tap to the hall's content",
    unit: 'ms',
    limit: 600,
    path: homePage,
    async measure({ page }) {
      await openChallenger(page);
      return tapToFrame(page, challengeEntry, () => document.querySelector('[aria-label="开始挑战"]'));
    },
  },
  {
    name: "challenge: late frames, from the picture's flight to the next round",
    unit: '%',
    limit: 2,
    path: homePage,
    async measure({ page }) {
      await openHall(page);
      await press(page, startButton);
      // The opponent has said what there is to say.
      await page.waitForSelector('[class*="_end_"]');
      return lateFrames(page, async () => {
        await winRound(page);
        await press(page, nextRound);
        await page.waitForSelector('[role=timer]:has-text("第1题")');
        await page.waitForTimeout(700);
      });
    },
  },
];
