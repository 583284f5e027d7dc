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
  await page.waitForTimeout(900);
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

/**
 * Milliseconds from the request for this page until a frame with a text in it is drawn. That happens in a tab which
 * Playwright doesn't watch: what it notes of each request takes a slow phone 300 ms.
 */
async function timeUntilShown(page, text) {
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
  const look = (wanted) =>
    new Promise((resolve) => {
      const onFrame = () => requestAnimationFrame(document.body?.textContent.includes(wanted) ? resolve : onFrame);
      onFrame();
    });
  const expression = `(${look})(${JSON.stringify(text)})`;
  const { result } = await send('Runtime.evaluate', { expression, awaitPromise: true, returnByValue: true });
  await browser.send('Target.disposeBrowserContext', { browserContextId });
  return result.value;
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
      await page.tap('text="不认识"');
      await page.waitForSelector('video');
      return (await scriptSize(scripts)) - before;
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
          await page.waitForTimeout(900);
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
];
