import { gzipSync } from 'node:zlib';

/**
 * One line of the benchmark. `measure` gets a function that opens a page on a fresh phone, and gives the figure.
 *
 * @typedef {{ name: string, unit: string, limit?: number, measure(openPhone: Function): Promise<number> }} Row
 */

const toolkitPage = '/desk/bench/toolkit.html';
const mediaPage = '/desk/bench/media.html';
const dataPage = '/desk/bench/data.html';

/** Kilobytes of script, packed as a server sends them. */
async function scriptSize(scripts) {
  const sizes = await Promise.all(scripts.map(async (response) => gzipSync(await response.body()).length));
  return sizes.reduce((sum, size) => sum + size, 0) / 1000;
}

async function swipeUp(session, speed = 2500) {
  await session.send('Input.synthesizeScrollGesture', {
    x: 195,
    y: 650,
    yDistance: -450,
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
  await page.tap(selector);
  return time;
}

async function open(phone, id) {
  await phone.page.tap(`#${id}`);
  await phone.page.waitForTimeout(800);
}

/** Megabytes of live objects. */
async function heap(page) {
  return page.evaluate(async () => {
    for (let i = 0; i < 3; i++) {
      window.gc();
      await new Promise((resolve) => setTimeout(resolve, 50));
    }
    return performance.memory.usedJSHeapSize / 1e6;
  });
}

/** Calls a function of the page that gives a time, on a phone at full speed. */
async function timeOnPage(openPhone, name, count) {
  const phone = await openPhone(dataPage, { slowdown: 1 });
  await phone.page.waitForFunction((wanted) => window[wanted], name);
  const time = await phone.page.evaluate(([wanted, argument]) => window[wanted](argument), [name, count]);
  await phone.close();
  return time;
}

/** @type {Row[]} */
export const rows = [
  {
    name: 'toolkit: script of a page that uses it alone',
    unit: 'kB',
    limit: 110,
    async measure(openPhone) {
      const phone = await openPhone(toolkitPage);
      await phone.page.waitForSelector('#clips');
      const size = await scriptSize(phone.scripts);
      await phone.close();
      return size;
    },
  },
  {
    name: 'toolkit: start to first picture',
    unit: 'ms',
    async measure(openPhone) {
      const phone = await openPhone(toolkitPage);
      await phone.page.waitForSelector('#clips');
      const time = await phone.page.evaluate(
        () => performance.getEntriesByName('first-contentful-paint')[0]?.startTime,
      );
      await phone.close();
      return time;
    },
  },
  {
    name: "toolkit: a tap to the new page's first frame",
    unit: 'ms',
    limit: 100,
    async measure(openPhone) {
      const phone = await openPhone(toolkitPage);
      await phone.page.waitForSelector('#words');
      const time = await tapToFrame(phone.page, '#words', () => document.body.textContent.includes('word 119'));
      await phone.close();
      return time;
    },
  },
  {
    name: 'toolkit: late frames, 30 swipes through clip-sized pages',
    unit: '%',
    limit: 1,
    async measure(openPhone) {
      const phone = await openPhone(toolkitPage);
      await open(phone, 'clips');
      const share = await lateFrames(phone.page, async () => {
        for (let i = 0; i < 30; i++) {
          await swipeUp(phone.session);
          await phone.page.waitForTimeout(250);
        }
      });
      await phone.close();
      return share;
    },
  },
  {
    name: 'toolkit: late frames, flings through a list of 2,000 rows',
    unit: '%',
    limit: 1,
    async measure(openPhone) {
      const phone = await openPhone(toolkitPage);
      await open(phone, 'list');
      const share = await lateFrames(phone.page, async () => {
        for (let i = 0; i < 10; i++) {
          await swipeUp(phone.session, 4000);
          await phone.page.waitForTimeout(700);
        }
      });
      await phone.close();
      return share;
    },
  },
  {
    name: 'toolkit: heap after 100 pages opened and closed, against 10',
    unit: '%',
    limit: 5,
    async measure(openPhone) {
      const phone = await openPhone(toolkitPage, { slowdown: 1, isForMemory: true });
      const cycle = async (count) => {
        for (let i = 0; i < count; i++) {
          await phone.page.tap('#words');
          await phone.page.waitForTimeout(330);
          await phone.page.evaluate(() => window.navigatorWidget.pop());
          await phone.page.waitForTimeout(330);
        }
        return heap(phone.page);
      };
      const before = await cycle(10);
      const after = await cycle(90);
      await phone.close();
      return (after / before - 1) * 100;
    },
  },
  {
    // About half of it is the desk's own work: a phone fetches pictures outside of the page.
    name: 'media: late frames, flings through a list of 1,000 pictures',
    unit: '%',
    async measure(openPhone) {
      const phone = await openPhone(mediaPage);
      await phone.page.waitForSelector('img');
      const share = await lateFrames(phone.page, async () => {
        for (let i = 0; i < 10; i++) {
          await swipeUp(phone.session, 4000);
          await phone.page.waitForTimeout(700);
        }
      });
      await phone.close();
      return share;
    },
  },
  {
    name: 'media: heap after 100 clips played, against 10',
    unit: '%',
    limit: 5,
    async measure(openPhone) {
      const phone = await openPhone(mediaPage, { slowdown: 1 });
      await phone.page.waitForFunction(() => window.playClips);
      const play = async (count) => {
        await phone.page.evaluate((clips) => window.playClips(clips), count);
        return heap(phone.page);
      };
      // The browser goes on compiling what runs often, and the page is so small that this would show.
      await play(200);
      const before = await play(10);
      const after = await play(90);
      await phone.close();
      return (after / before - 1) * 100;
    },
  },
  {
    name: 'clips: a tap on a word to its card',
    unit: 'ms',
    limit: 100,
    async measure(openPhone) {
      const phone = await openPhone('/kit?gallery=Clips');
      await phone.page.tap('text=打开');
      await phone.page.tap('[aria-label="播放或暂停视频"]');
      // It is to be seen from the moment in which it begins to fade in.
      const time = await tapToFrame(phone.page, 'text=once', () => {
        const card = document.querySelector('[role=dialog]');
        return card && getComputedStyle(card).opacity > 0;
      });
      await phone.close();
      return time;
    },
  },
  {
    name: "data: the client's own share of a request",
    unit: 'ms',
    limit: 1,
    measure: (openPhone) => timeOnPage(openPhone, 'sendRequests', 200),
  },
  {
    name: 'data: 650 new words downloaded and stored',
    unit: 'ms',
    limit: 600,
    measure: (openPhone) => timeOnPage(openPhone, 'downloadWords', 650),
  },
  {
    name: 'data: the alphabetical list of 5,000 new words',
    unit: 'ms',
    limit: 250,
    measure: (openPhone) => timeOnPage(openPhone, 'listWords', 5000),
  },
];
