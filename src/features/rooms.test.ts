import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { expect, test } from 'vitest';

/** Each room uses only those after it. */
const rooms = [
  ...['discovery', 'search', 'first-run', 'challenge', 'coins', 'teams', 'mine', 'debug', 'clips', 'learn'],
  ...['popups', 'review', 'study', 'rewards', 'account', 'books', 'exercises', 'invites', 'calendar', 'words'],
  ...['questions', 'web', 'push', 'welcome', 'feedback', 'session', 'video', 'sound', 'new-words', 'tasks', 'charts'],
];

test('the rooms of the features lean one way', () => {
  const files = readdirSync(import.meta.dirname, { recursive: true, encoding: 'utf8' });
  const backward = files
    .filter((file) => /\.tsx?$/.test(file) && !/\.test(ing)?\.tsx?$/.test(file))
    .flatMap((file) => {
      const own = file.split(/[\\/]/)[0] ?? '';
      const text = readFileSync(join(import.meta.dirname, file), 'utf8');
      const used = [...text.matchAll(/(?:from|import\(?)\s*'(?:(?:\.\.\/)+|~\/features\/)([^/']+)\//g)].map(
        ([, room = '']) => room,
      );
      return used
        .filter((room) => rooms.includes(room) && rooms.indexOf(room) < rooms.indexOf(own))
        .map((room) => `${file} uses ${room}/`);
    });
  expect(backward).toEqual([]);
  const folders = readdirSync(import.meta.dirname, { withFileTypes: true }).filter((entry) => entry.isDirectory());
  expect(folders.map(({ name }) => name).sort()).toEqual(rooms.toSorted());
});
