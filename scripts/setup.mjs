import { execFileSync, spawn, spawnSync } from 'node:child_process';
import { createHash } from 'node:crypto';
import { once } from 'node:events';
import { existsSync, readdirSync, readFileSync, rmSync, statSync, writeFileSync } from 'node:fs';
import { dirname, join, resolve } from 'node:path';
import { fileURLToPath } from 'node:url';
import { findChromium, findProgram } from './chromium.mjs';

export const root = join(dirname(fileURLToPath(import.meta.url)), '..');

/** Runs a command, after printing what it does. If it fails, says so in a plain sentence, and ends this process. */
export function runStep(what, command, args, { advice = '', ...options } = {}) {
  console.log(`• ${what}`);
  // Ctrl-C also reaches the program that runs here, which may tidy up before it ends. This process waits for that.
  const ignore = () => {};
  process.on('SIGINT', ignore);
  const { status, signal, error } = spawnSync(command, args, { cwd: root, stdio: 'inherit', ...options });
  process.off('SIGINT', ignore);
  if (status === 0) return;
  // After Ctrl-C, no message is needed.
  if (signal === 'SIGINT' || status === 130) process.exit(130);
  console.error(
    `\n✗ ${what}: that failed${error ? ` (${error.message})` : ''}. What went wrong stands above.${advice}`,
  );
  process.exit(status ?? 1);
}

/** Runs a Node script as a step, since Windows starts the commands of `node_modules/.bin` only with a shell. */
export const runScript = (what, script, ...args) => runStep(what, process.execPath, [script, ...args]);

/** Starts a program that runs beside this process, and ends with it. */
export function startBeside(program, args, { env, ...options } = {}) {
  const child = spawn(program, args, {
    cwd: root,
    env: { ...process.env, ...env },
    stdio: ['ignore', 'pipe', 'inherit'],
    ...options,
  });
  process.once('exit', () => child.kill());
  return child;
}

/** Waits for the first output of a program that runs beside this process, which it writes once it is ready. */
export async function waitForOutput({ stdout, spawnfile }) {
  await once(stdout, 'readable');
  const words = stdout.read();
  if (!words) throw new Error(`${spawnfile} ended before it was ready.`);
  stdout.resume();
  return String(words).trim();
}

/** When a file was last changed; 0 if it isn't there. */
const changedAt = (file) => statSync(resolve(root, file), { throwIfNoEntry: false })?.mtimeMs ?? 0;

/** The file at a path, or each file in that folder, with the time of its last change. */
function filesWithTimes(path) {
  const full = resolve(root, path);
  const stats = statSync(full, { throwIfNoEntry: false });
  if (!stats?.isDirectory()) return [`${path} ${stats?.mtimeMs}`];
  return readdirSync(full).flatMap((name) => filesWithTimes(join(path, name)));
}

/**
 * Makes a folder anew when its sources have changed, or when the last time was ended half-way. The file `.finished`
 * is written last, and holds a hash of the sources' names and times. The latest time alone wouldn't do: after the clock
 * was set back, a change has an earlier time than the other files.
 */
export function renewIfChanged(folder, sources, make) {
  const markFile = resolve(root, folder, '.finished');
  const hash = createHash('sha256').update(sources.flatMap(filesWithTimes).join('\n')).digest('hex');
  if (existsSync(markFile) && readFileSync(markFile, 'utf8') === hash) return;
  make();
  writeFileSync(markFile, hash);
}

/**
 * Whether a folder has all packages that are made for this system alone. Another system that shares the folder, such
 * as the machine around a container, installs its own in their place.
 */
export function hasOwnPackages(folder) {
  const { packages } = JSON.parse(readFileSync(join(folder, 'package-lock.json'), 'utf8'));
  const libc = process.report.getReport().header.glibcVersionRuntime ? 'glibc' : 'musl';
  const ownPackages = Object.entries(packages).filter(
    ([, made]) =>
      made.os?.includes(process.platform) &&
      made.cpu?.includes(process.arch) &&
      (!made.libc || made.libc.includes(libc)),
  );
  return ownPackages.every(([path]) => existsSync(join(folder, path)));
}

/** Installs the packages and makes the messages' code, each only when something has changed since the last time. */
export function prepare() {
  // npm writes `.package-lock.json` last, once all packages are there.
  const isUpToDate = changedAt('node_modules/.package-lock.json') >= changedAt('package-lock.json');
  if (!isUpToDate || !hasOwnPackages(root)) {
    runStep('Installing the packages', 'npm ci --loglevel=error', [], { shell: true });
  }
  renewIfChanged('src/data/messages', ['proto', 'buf.gen.yaml', 'package-lock.json'], () =>
    runScript("Making the code of the service's messages", 'node_modules/@bufbuild/buf/bin/buf', 'generate'),
  );
}

/** What tests need of the system, by the names of Debian's packages, and what to say where it can't be installed. */
const systemPackages = {
  chromium: { isThere: hasChromium },
  'fonts-noto-cjk': {
    isThere: () => {
      const list = spawnSync('fc-list', [':lang=zh-cn', 'family'], { encoding: 'utf8' });
      return process.platform !== 'linux' || list.stdout?.trim();
    },
    advice: 'No Chinese font was found: install one (Noto Sans CJK, say), or text is measured wrongly.',
    isOptional: true,
  },
  'webkit2gtk-driver': {
    isThere: () => findProgram('WebKitWebDriver'),
    advice: 'The test for iPhones needs WebKitWebDriver, which comes with WebKitGTK on Linux.',
  },
  xvfb: {
    isThere: () => findProgram('Xvfb'),
    advice: 'The test for iPhones needs Xvfb, a screen that nobody sees, on Linux.',
  },
  'gstreamer1.0-plugins-good': {
    isThere: isInstalled,
    advice: 'WebKit plays no clips without gstreamer1.0-plugins-good.',
  },
  'gstreamer1.0-libav': { isThere: isInstalled, advice: 'WebKit plays no clips without gstreamer1.0-libav.' },
};

/** Installs what the tests need and the system lacks: a browser, and a Chinese font to measure text with. */
export function prepareBrowser() {
  const aptGet = !hasChromium() && aptGetCommand();
  // On Ubuntu and most systems built on it, the package `chromium` only installs a snap. Most containers can't run one.
  const hasPackage = aptGet && !/^ID(_LIKE)?=.*ubuntu/m.test(readFileSync('/etc/os-release', 'utf8'));
  prepareSystem(...(hasPackage ? ['chromium'] : []), 'fonts-noto-cjk');
  if (!hasChromium()) fetchChromium(aptGet ? ['--with-deps'] : []);
}

function fetchChromium(options) {
  // If this is ended half-way, a part of the browser is left, which would count as installed. So its program file is
  // deleted, and the next start fetches the browser anew.
  const file = findChromium();
  const tidyUp = () => rmSync(file, { force: true });
  process.once('exit', tidyUp);
  const installArguments = [
    'node_modules/playwright-core/cli.js',
    'install',
    'chromium',
    '--no-shell',
    '--force',
    ...options,
  ];
  runStep('Fetching Chromium', process.execPath, installArguments, {
    advice: ' You can also install Chromium or Chrome yourself, or name its file in the setting CHROMIUM.',
  });
  process.off('exit', tidyUp);
}

export const prepareWebKit = () =>
  prepareSystem('webkit2gtk-driver', 'xvfb', 'gstreamer1.0-plugins-good', 'gstreamer1.0-libav', 'fonts-noto-cjk');

function prepareSystem(...names) {
  const packages = names.filter((name) => !systemPackages[name].isThere(name));
  if (!packages.length) return;
  const aptGet = aptGetCommand();
  if (aptGet) {
    runStep('Looking up the system packages', aptGet[0], [...aptGet.slice(1), 'update', '-qq']);
    runStep(`Installing ${packages.join(' and ')}`, aptGet[0], [
      ...aptGet.slice(1),
      'install',
      '-y',
      '-qq',
      '--no-install-recommends',
      ...packages,
    ]);
    return;
  }
  for (const name of packages) {
    const { advice, isOptional } = systemPackages[name];
    console.error(`${isOptional ? '!' : '✗'} ${advice}`);
  }
  if (packages.some((name) => !systemPackages[name].isOptional)) process.exit(1);
}

function hasChromium() {
  return existsSync(findChromium());
}

/** Whether Debian has installed a package of this name. On other systems it counts as installed. */
function isInstalled(name) {
  return spawnSync('dpkg', ['--status', name], { stdio: 'ignore' }).status !== 1;
}

/** The command that installs system packages on Debian and Ubuntu; null on other systems, or if this user may not. */
function aptGetCommand() {
  if (!existsSync('/etc/debian_version')) return null;
  if (process.getuid?.() === 0) return ['env', 'DEBIAN_FRONTEND=noninteractive', 'apt-get'];
  try {
    execFileSync('sudo', ['-n', 'true'], { stdio: 'ignore' });
    return ['sudo', '-n', 'env', 'DEBIAN_FRONTEND=noninteractive', 'apt-get'];
  } catch {
    return null;
  }
}
