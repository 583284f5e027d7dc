import { gzipSync } from 'node:zlib';
import type { Browser, CDPSession, Page, Response } from 'playwright-core';
import { lateFramePercentage, tasksOf, tracedCategories } from './frames';

export interface Figure {
  value: number;
  /** Milliseconds that the page's main thread worked, on average for a frame (`lateFrames`) or a measured time. */
  work?: number;
  /**
   * How many times slower than this machine the phone was. Only `lateFrames` gives it; for all other figures,
   * `Phone.slowdown` holds.
   */
  slowdown?: number;
}

export interface PhoneKind {
  /** How fast the phone computes, as `measureSpeed` counts. `slowPhoneSpeed` unless given. */
  speed?: number;
  /** Whether memory is measured. Then the phone isn't slowed down, since speed makes no difference to the heap. */
  isForMemory?: boolean;
}

/** One line of the benchmark. `measure` gets a fresh phone that shows the page at `path`. */
export interface Row {
  name: string;
  unit: 'ms' | '%' | 'kB';
  limit?: number;
  /** Missing for the home page. */
  path?: string;
  phone?: PhoneKind;
  measure(phone: Phone): Promise<Figure>;
}

interface Metrics {
  metrics: { name: string; value: number }[];
}

type Condition = () => unknown;

/** Counts the time in which the thread itself works, not the time on the clock. */
const threadTime = { timeDomain: 'threadTicks' } as const;

export const homePath = '/client';

const screenSize = { width: 390, height: 844 };
const slowPhoneSpeed = 500;
export const fastPhoneSpeed = 2000;

/** The last speeds that were measured of this machine. */
const machineSpeeds: number[] = [];
const speedCount = 7;

/**
 * This machine's speed, as a new page measures it: the lower quartile of the last measurements. A page that has already
 * worked measures up to twice as much.
 */
function machineSpeed(): number | undefined {
  return [...machineSpeeds].sort((a, b) => a - b)[Math.floor(machineSpeeds.length / 4)];
}

/** The phone number of the next learner to sign in. */
let phoneNumber = 13_800_000_000;

export function median(values: number[]): number | undefined {
  return [...values].sort((a, b) => a - b)[Math.floor(values.length / 2)];
}

/** How long the main thread has worked, in milliseconds, since it was first asked to count. */
async function workUntilNow(send: (method: 'Performance.getMetrics') => Promise<Metrics>): Promise<number> {
  const { metrics } = await send('Performance.getMetrics');
  return (metrics.find(({ name }) => name === 'TaskDuration')?.value ?? Number.NaN) * 1000;
}

/**
 * Runs in the page. Waits until there is a mark "start" and the condition holds, and marks the time at which the
 * learner sees that. The condition is checked at the end of each frame; what was drawn by then is seen when the next
 * one begins.
 */
async function markShown(condition: string): Promise<number> {
  const holds = new Function(`return (${condition})()`);
  const frame = () => new Promise<number>(requestAnimationFrame);
  while (!document.documentElement) await frame();
  // This element changes its size in each frame, so that the `ResizeObserver` is called at the frame's end.
  const probe = document.documentElement.appendChild(document.createElement('i'));
  probe.style.position = 'absolute';
  let onEnd = () => {};
  new ResizeObserver(() => onEnd()).observe(probe);
  const deadline = performance.now() + 30_000;
  for (let size = 1; !performance.getEntriesByName('start').length || !holds(); size = 3 - size) {
    if ((await frame()) > deadline) throw new Error(`This never came: ${condition}`);
    probe.style.width = `${size}px`;
    await new Promise<void>((resolve) => {
      onEnd = resolve;
    });
  }
  probe.remove();
  return performance.mark('shown', { startTime: await frame() }).startTime;
}

/**
 * Runs in the page. Measures how fast it builds texts and fills lists, in the unit of `slowPhoneSpeed` and
 * `fastPhoneSpeed`.
 */
function measureSpeed() {
  const timesPerMillisecond = (work: () => void) => {
    const start = performance.now();
    let times = 0;
    let time = 0;
    while (time < 250) {
      work();
      times++;
      time = performance.now() - start;
    }
    return times / time;
  };
  const buildText = () => {
    let text = '';
    for (let i = 0; i < 10_000; i++) text += 'a';
    return text;
  };
  const numbers = Array.from({ length: 100_000 }, (_, i) => i);
  const list = [...numbers];
  const fillList = () => {
    for (let i = 0; i < numbers.length; i++) list[i] = numbers[i] as number;
  };
  return 50 * (timesPerMillisecond(buildText) + timesPerMillisecond(fillList));
}

/** A phone with a touch screen and a processor of a chosen speed, and how somebody uses it. */
export class Phone {
  private readonly _scripts: Response[] = [];
  private _wantedSpeed = 0;
  private _hadWantedSpeed = false;
  /** How many times slower than this machine the browser is made to run. */
  slowdown = 1;

  private constructor(
    private readonly _browser: Browser,
    readonly page: Page,
    private readonly _session: CDPSession,
  ) {}

  static async open(
    browser: Browser,
    url: string,
    { speed = slowPhoneSpeed, isForMemory }: PhoneKind = {},
  ): Promise<Phone> {
    const context = await browser.newContext({ viewport: screenSize, hasTouch: true, isMobile: true });
    const page = await context.newPage();
    // Switches the page's log off: Playwright reads it, which takes longer than much of what is measured.
    await page.addInitScript(() => {
      console.log = () => {};
    });
    const phone = new Phone(browser, page, await context.newCDPSession(page));
    if (!isForMemory) await phone.slowDown(speed);
    page.on('response', (response) => {
      if (response.request().resourceType() === 'script') phone._scripts.push(response);
    });
    await page.goto(url);
    return phone;
  }

  async close(): Promise<void> {
    await this.page.context().close();
  }

  /** Makes the processor as fast as a phone's. This machine's speed is measured each time, since it may be busy. */
  async slowDown(speed = slowPhoneSpeed): Promise<void> {
    this._wantedSpeed = speed;
    do {
      this.slowdown = Math.max(1, (machineSpeed() ?? speed) / speed);
      await this._session.send('Emulation.setCPUThrottlingRate', { rate: this.slowdown });
      this._hadWantedSpeed = await this._hasWantedSpeed();
    } while (machineSpeeds.length < speedCount);
  }

  private async _hasWantedSpeed(): Promise<boolean> {
    const speed = await this.page.evaluate(measureSpeed);
    machineSpeeds.push(speed * this.slowdown);
    machineSpeeds.splice(0, machineSpeeds.length - speedCount);
    return Math.abs((machineSpeed() ?? speed) / this.slowdown / this._wantedSpeed - 1) < 0.25;
  }

  /** Whether the phone had the wanted speed, both when that was set and now. Leaves its page to measure that. */
  async keptItsSpeed(): Promise<boolean> {
    if (!this._wantedSpeed) return true;
    await this.page.goto('about:blank');
    return (await this._hasWantedSpeed()) && this._hadWantedSpeed;
  }

  // Measurements

  /** Kilobytes of the script that the page has loaded so far, packed as a server sends it. */
  async scriptSize(): Promise<number> {
    const sizes = await Promise.all(this._scripts.map(async (response) => gzipSync(await response.body()).length));
    return sizes.reduce((sum, size) => sum + size, 0) / 1000;
  }

  /** By how many percent the heap grows during an action. */
  async heapGrowth(action: () => Promise<unknown>): Promise<Figure> {
    const before = await this._heap();
    await action();
    return { value: ((await this._heap()) / before - 1) * 100 };
  }

  /** The bytes of all live objects, without the desk's notes of calls and the entries of the console. */
  private async _heap(): Promise<number> {
    await this.page.evaluate(() => window.desk?.phone.crossings.splice(0));
    await this._session.send('Runtime.discardConsoleEntries');
    await this._session.send('HeapProfiler.collectGarbage');
    const { usedSize } = await this._session.send('Runtime.getHeapUsage');
    return usedSize;
  }

  /** Milliseconds that the main thread itself works during an action. A trace would tell more, but itself take time. */
  private async _workDuring(action: () => Promise<unknown>): Promise<number> {
    await this._session.send('Performance.enable', threadTime);
    const send = () => this._session.send('Performance.getMetrics');
    const before = await workUntilNow(send);
    await action();
    return (await workUntilNow(send)) - before;
  }

  /**
   * The share of frames, in percent, that come late during an action, and the work for each frame. The action runs at
   * full speed, and the times of its tasks are multiplied afterwards: a browser is slowed down by pauses, which differ
   * from run to run.
   */
  async lateFrames(action: () => Promise<unknown>): Promise<Figure> {
    await this._session.send('Emulation.setCPUThrottlingRate', { rate: 1 });
    const slowdown = (await this._fullSpeed()) / this._wantedSpeed;
    await this.page.evaluate(() => {
      const onFrame = () => requestAnimationFrame(onFrame);
      onFrame();
    });
    await this._browser.startTracing(this.page, { categories: tracedCategories });
    await action();
    const tasks = tasksOf(await this._browser.stopTracing());
    await this._session.send('Emulation.setCPUThrottlingRate', { rate: this.slowdown });
    const work = tasks.reduce((sum, { duration }) => sum + duration, 0) * slowdown;
    const frames = tasks.filter(({ isFrame }) => isFrame).length;
    return { value: lateFramePercentage(tasks, slowdown), work: work / frames, slowdown };
  }

  /** How fast this machine is at this moment, in a new page. */
  private async _fullSpeed(): Promise<number> {
    const context = await this._browser.newContext();
    const page = await context.newPage();
    const speed = await page.evaluate(measureSpeed);
    await context.close();
    return speed;
  }

  /** The time from the page's mark "start" to its mark "shown". Where there are several, the longest time counts. */
  async timeBetweenMarks(action: () => Promise<unknown>): Promise<Figure> {
    const work = await this._workDuring(action);
    const times = await this.page.evaluate(() => {
      const timesOf = (name: string) => performance.getEntriesByName(name).map(({ startTime }) => startTime);
      const starts = timesOf('start');
      return timesOf('shown').map((time, index) => time - (starts[index] as number));
    });
    return { value: times.reduce((longest, time) => Math.max(longest, time)), work: work / times.length };
  }

  /** The time from the page's mark "start", which the action sets off, to the frame in which `isShown` holds. */
  timeToFrame(action: () => Promise<unknown>, isShown: Condition): Promise<Figure> {
    return this.timeBetweenMarks(async () => {
      await this.page.evaluate(() => performance.clearMarks());
      await Promise.all([this.page.evaluate(markShown, String(isShown)), action()]);
    });
  }

  /** The time from the finger's lift after a tap to the frame that shows what the tap is for. */
  tapToFrame(selector: string, isShown: Condition): Promise<Figure> {
    return this.timeToFrame(async () => {
      await this.page.evaluate(() => {
        const onLift = ({ timeStamp }: PointerEvent) => performance.mark('start', { startTime: timeStamp });
        addEventListener('pointerup', onLift, { capture: true, once: true });
      });
      await this.press(selector);
    }, isShown);
  }

  /** The time from the service's answer to the frame that shows it. The action leads to the request at `path`. */
  answerToFrame(path: string, action: () => Promise<unknown>, isShown: Condition): Promise<Figure> {
    return this.timeToFrame(async () => {
      await this.page.evaluate((wanted) => {
        const host = window.kivoHost;
        if (!host) return;
        const invoke = host.invoke.bind(host);
        host.invoke = async (channel, method, args) => {
          const answer = await invoke(channel, method, args);
          if (String((args as { url?: string } | undefined)?.url).includes(wanted)) performance.mark('start');
          return answer;
        };
      }, path);
      await action();
    }, isShown);
  }

  /**
   * The time from the request for this page to the frame in which `isShown` holds. The page opens in a tab that
   * Playwright doesn't watch, since what it notes of each request takes a slow phone time.
   */
  async startToFrame(isShown: Condition): Promise<Figure> {
    const url = this.page.url();
    await this.page.goto('about:blank');
    const browser = await this._browser.newBrowserCDPSession();
    const { browserContextId } = await browser.send('Target.createBrowserContext');
    const { targetId } = await browser.send('Target.createTarget', {
      url: 'about:blank',
      browserContextId,
      ...screenSize,
    });
    const { sessionId } = await browser.send('Target.attachToTarget', { targetId });
    let lastId = 0;
    const send = <T>(method: string, params: object = {}) =>
      new Promise<T>((resolve) => {
        const id = ++lastId;
        browser.on('Target.receivedMessageFromTarget', ({ message }) => {
          const answer = JSON.parse(message);
          if (answer.id === id) resolve(answer.result);
        });
        void browser.send('Target.sendMessageToTarget', { sessionId, message: JSON.stringify({ id, method, params }) });
      });
    await send('Emulation.setCPUThrottlingRate', { rate: this.slowdown });
    await send('Performance.enable', threadTime);
    await send('Page.enable');
    await send('Page.addScriptToEvaluateOnNewDocument', { source: 'performance.mark("start", { startTime: 0 })' });
    await send('Page.navigate', { url });
    const { result } = await send<{ result: { value?: number; description?: string } }>('Runtime.evaluate', {
      expression: `(${markShown})(${JSON.stringify(String(isShown))})`,
      awaitPromise: true,
    });
    if (result.value === undefined) throw new Error(result.description);
    const work = await workUntilNow(send);
    await browser.send('Target.disposeBrowserContext', { browserContextId });
    return { value: result.value, work };
  }

  // Using the phone

  /** Taps as long as a finger does. Playwright's own tap first examines the page, which takes a slow phone time. */
  async press(selector: string): Promise<void> {
    const box = await this.page.locator(selector).first().boundingBox();
    if (!box) throw new Error(`Nothing to touch: ${selector}`);
    const place = { x: box.x + box.width / 2, y: box.y + box.height / 2 };
    await this._session.send('Input.synthesizeTapGesture', { ...place, duration: 70, gestureSourceType: 'touch' });
  }

  async swipeUp(speed = 2500, yDistance = -450): Promise<void> {
    await this._swipe({ x: 195, y: 425 - yDistance / 2, yDistance, speed });
  }

  async swipeSideways(xDistance: number, y: number): Promise<void> {
    await this._swipe({ x: 195 - xDistance / 2, y, xDistance, speed: 2000 });
  }

  private async _swipe(gesture: { x: number; y: number; xDistance?: number; yDistance?: number; speed: number }) {
    await this._session.send('Input.synthesizeScrollGesture', {
      ...gesture,
      gestureSourceType: 'touch',
      preventFling: false,
    });
  }

  async flingThroughList(): Promise<void> {
    for (let i = 0; i < 10; i++) {
      await this.swipeUp(4000);
      await this.page.waitForTimeout(700);
    }
  }

  /** Opens a page of the client as a link from outside does. */
  async openRoute(name: string): Promise<void> {
    await this.page.evaluate((route) => window.desk?.emit('com.lumavox.kivo/router', route), `zqschema1638://${name}`);
  }

  /** Lets the service answer these operations with its sample data, after 50 ms. */
  async answerSoon(...operations: string[]): Promise<void> {
    await this.page.evaluate(async (names) => {
      for (const name of names) await window.desk?.setScenario(name, { $sample: true, $delay: 50 });
    }, operations);
  }

  /** Waits for the learn tab, and puts the learner into a state. By default, they have learned nothing today. */
  async openLearnTab(state = 'nothing learnt today'): Promise<void> {
    await this.page.waitForSelector('text=今日单词');
    await this.page.evaluate((name) => window.desk?.setScenario(name), state);
    await this.answerSoon('NextStudyUnit');
    await this.page.waitForTimeout(1000);
  }

  /** Signs somebody in who has studied for months, or who is in another state. */
  async signIn(state?: string): Promise<void> {
    const { page } = this;
    await this.openLearnTab(state);
    await this.openRoute('login');
    await page.fill('[placeholder=手机号]', String(phoneNumber++));
    await page.fill('[placeholder=输入验证码]', '6688');
    await page.tap('[aria-label=同意用户协议和隐私政策]');
    await page.tap('text="登录 / 注册"');
    await page.waitForSelector('[placeholder=手机号]', { state: 'detached' });
    await page.waitForTimeout(1500);
  }
}
