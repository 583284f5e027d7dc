import { execFileSync, spawnSync } from 'node:child_process';
import { existsSync, readdirSync, statSync } from 'node:fs';
import { dirname, join } from 'node:path';
import { fileURLToPath } from 'node:url';
import { findChromium } from './chromium.mjs';

export const root = join(dirname(fileURLToPath(import.meta.url)), '..');

/** Says what is being done, does it, and ends with a plain sentence where it fails. */
export function step(what, command, args, options = {}) {
  console.log(`• ${what}`);
  const { status, error } = spawnSync(command, args, { cwd: root, stdio: 'inherit', ...options });
  if (status === 0) return;
  console.error(`\n✗ ${what}: that failed${error ? ` (${error.message})` : ''}. What went wrong stands above.`);
  process.exit(status ?? 1);
}

/** The tools of `node_modules`, without the shell in between. */
export function tool(name) {
  return join(root, 'node_modules', '.bin', process.platform === 'win32' ? `${name}.cmd` : name);
}

/** When a file, or anything in a folder, was last changed; 0 for what isn't there. */
export function changedAt(path) {
  const full = join(root, path);
  if (!existsSync(full)) return 0;
  const stats = statSync(full);
  if (!stats.isDirectory()) return stats.mtimeMs;
  return Math.max(stats.mtimeMs, ...readdirSync(full).map((name) => changedAt(join(path, name))));
}

/** Installs the packages and makes the messages' code, each only when something has changed since the last time. */
export function prepare() {
  if (changedAt('package-lock.json') > changedAt('node_modules/.package-lock.json')) {
    step('Installing the packages', 'npm', ['ci', '--loglevel=error']);
  }
  if (changedAt('proto') > changedAt('src/data/messages')) {
    step("Making the code of the service's messages", tool('buf'), ['generate']);
  }
}

const missing = {
  chromium: () => !findChromium(),
  'fonts-noto-cjk': () => {
    const list = spawnSync('fc-list', [':lang=zh-cn', 'family'], { encoding: 'utf8' });
    return process.platform === 'linux' && !list.stdout?.trim();
  },
};

/** The tests need a browser, and a Chinese font to measure text with. */
export function prepareBrowser() {
  const packages = Object.keys(missing).filter((name) => missing[name]());
  if (!packages.length) return;
  const install = aptGet();
  if (install) {
    step('Looking up the system packages', install[0], [...install.slice(1), 'update', '-qq']);
    step(`Installing ${packages.join(' and ')}`, install[0], [
      ...install.slice(1),
      'install',
      '-y',
      '-qq',
      '--no-install-recommends',
      ...packages,
    ]);
    return;
  }
  if (packages.includes('chromium')) {
    console.error('✗ The tests need Chromium or Chrome: install it, or name its file in the setting CHROMIUM.');
    process.exit(1);
  }
  console.warn('! No Chinese font was found: install one (Noto Sans CJK, say), or text is measured wrongly.');
}

/** How to install system packages here, if this is a Debian and we may. */
function aptGet() {
  if (!existsSync('/etc/debian_version')) return null;
  if (process.getuid?.() === 0) return ['env', 'DEBIAN_FRONTEND=noninteractive', 'apt-get'];
  try {
    execFileSync('sudo', ['-n', 'true'], { stdio: 'ignore' });
    return ['sudo', '-n', 'env', 'DEBIAN_FRONTEND=noninteractive', 'apt-get'];
  } catch {
    return null;
  }
}
