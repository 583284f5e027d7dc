import { setTimeout as wait } from 'node:timers/promises';
import { freePort } from './desk.mjs';
import { startBeside, waitForOutput } from './setup.mjs';

/** Milliseconds that a step may take on a busy machine. Only a test that fails ever waits as long. */
const timeout = 90_000;
const [width, height] = [390, 844];

/** A page in WebKit, the engine of iPhones, as large as a phone. It closes with this process. */
export class WebKitPage {
  _driverUrl = '';

  static async open(address) {
    const page = new WebKitPage();
    await page._start();
    await page._command('url', { url: address });
    return page;
  }

  async _start() {
    const display = await waitForOutput(
      startBeside('Xvfb', ['-displayfd', '1', '-screen', '0', `${width}x${height}x24`]),
    );
    const port = await freePort();
    startBeside('WebKitWebDriver', [`--port=${port}`], {
      env: { DISPLAY: `:${display}`, GDK_BACKEND: 'x11', LIBGL_ALWAYS_SOFTWARE: '1' },
      // Hides its output: the driver warns of much that a machine without a desktop lacks.
      stdio: 'ignore',
    });
    this._driverUrl = `http://127.0.0.1:${port}`;
    await until('the driver of WebKit', () => fetch(`${this._driverUrl}/status`).catch(() => null));
    const alwaysMatch = {
      'webkitgtk:browserOptions': { args: ['--automation', '--full-screen'] },
      timeouts: { script: timeout, pageLoad: timeout },
    };
    const { sessionId } = await this._command('session', { capabilities: { alwaysMatch } });
    this._driverUrl += `/session/${sessionId}`;
    // In a larger window, the desk would show the client in an `iframe`, where `run` can't reach it.
    await this._command('window/rect', { width, height });
    await until('a window as wide as a phone', () => this.run((wanted) => innerWidth === wanted, width));
  }

  async _command(command, body) {
    const answer = await fetch(`${this._driverUrl}/${command}`, { method: 'POST', body: JSON.stringify(body) });
    const { value } = await answer.json();
    if (value?.error) throw new Error(`${value.error}: ${value.message}`);
    return value;
  }

  /** Runs a function in the page. There it can't use what stands around it in the code. */
  run(work, ...args) {
    const script = `const done = [...arguments].pop(); Promise.resolve((${work})(...arguments)).then(done)`;
    return this._command('execute/async', { script, args });
  }

  /** Waits until a function in the page finds something, and gives that. */
  async see(what, find, ...args) {
    try {
      return await until(what, () => this.run(find, ...args));
    } catch (error) {
      throw new Error(`${error.message}. The page shows:\n${await this.run(() => document.body.textContent.trim())}`);
    }
  }

  /** Taps an element with one of these texts or labels, once a person can have seen it, and tells which it was. */
  async tap(...names) {
    const { name, x, y } = await this.see(names.join(' or '), placeToTap, names);
    const actions = [
      { type: 'pointerMove', x, y },
      { type: 'pointerDown', button: 0 },
      { type: 'pointerUp', button: 0 },
    ];
    await this._command('actions', { actions: [{ type: 'pointer', id: 'finger', actions }] });
    return name;
  }
}

async function until(what, find) {
  for (const end = Date.now() + timeout; Date.now() < end; await wait(50)) {
    const found = await find();
    if (found) return found;
  }
  throw new Error(`This never came: ${what}`);
}

/** Runs in the page: finds the middle of an element with one of these names, once it takes taps there. */
async function placeToTap(names) {
  const find = () => {
    for (const element of [...document.querySelectorAll('*')].reverse()) {
      const texts = [element.ariaLabel, element.textContent.replaceAll('\u00a0', ' ').trim()];
      const name = names.find((one) => texts.includes(one));
      if (!name) continue;
      const box = element.getBoundingClientRect();
      const [x, y] = [box.left + box.width / 2, box.top + box.height / 2].map(Math.round);
      if (element.contains(document.elementFromPoint(x, y))) return { name, x, y };
    }
    return null;
  };
  const waitAndDraw = (milliseconds) =>
    new Promise((resolve) => setTimeout(() => requestAnimationFrame(resolve), milliseconds));
  const place = find();
  if (!place) return null;
  // An element that moves in needs some time to stop. `waitAndDraw` also waits for the next frame, since a busy machine
  // may draw the last position late.
  await waitAndDraw(600);
  // An element that has just come in takes no taps at first.
  await waitAndDraw(300);
  return JSON.stringify(find()) === JSON.stringify(place) ? place : null;
}
