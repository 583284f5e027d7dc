import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { expect, test } from 'vitest';
import { channelsInUse } from './channels-in-use';

/** What the files of a folder use of the host. Leaves out `port.ts`, which names no channel. */
function usesIn(folder: string): string[] {
  const files = readdirSync(folder, { recursive: true, encoding: 'utf8' }).filter((file) =>
    /(?<!test|testing|\bport)\.tsx?$/.test(file),
  );
  const uses = files.flatMap((file) => {
    const source = readFileSync(join(folder, file), 'utf8');
    return /hostPort|listenToHost|\.provide\(/i.test(source) ? channelsInUse(file, source) : [];
  });
  return [...new Set(uses.map((use) => use.join(' ')))].sort();
}

test("docs/host.md lists just the channels and methods that the client uses, and the desk's host answers them", () => {
  const [, table = ''] = readFileSync('docs/host.md', 'utf8').split('\n## Channels\n');
  let channel = '';
  const rows = [...table.matchAll(/^\| (?:`(.+?)`)? *\| (.+?) *\|.*\|.*\|$/gm)].map(([, name, method = '']) => {
    channel = name ?? channel;
    return `${channel} ${method.replace('_event_', 'event').replace(/[`●]/g, '').trim()}`;
  });
  const used = usesIn('src');
  expect(rows.sort()).toEqual(used);
  expect(usesIn('desk/host/channels')).toEqual(used.filter((use) => !/ (→ \w+|event)$/.test(use)));
});
