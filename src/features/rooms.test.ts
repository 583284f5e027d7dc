import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { expect, test } from 'vitest';

/** Each room uses only those after it. */
const rooms = [
  'discovery', // the second tab: clips by channel
  'search', // words and clips for a text
  'first-run', // the welcome: a first book, a first plan
  'challenge', // rounds against a boss
  'coins', // the wallet, what coins buy, money that is paid out
  'teams', // learners who clock in together
  'mine', // the last tab: profile and settings
  'debug', // pages for testers
  'clips', // clips to watch outside of a study session
  'learn', // the first tab: the learner’s day
  'popups', // what comes up by itself on the home page
  'review', // reviews of what was learned
  'study', // new words: a clip, a card and a verdict for each
  'rewards', // the pages that end a day’s words
  'account', // signing in and out
  'books', // word books, and the plan for one
  'exercises', // the run of questions after the clips
  'invites', // friends’ codes
  'calendar', // the days on which the learner clocked in
  'words', // lists of words
  'questions', // each kind of question, wherever it is asked
  'web', // the service’s web pages
  'push', // messages of the service
  'welcome', // the start: how far a newcomer has come, the report of each launch
  'feedback', // what learners report
  'session', // what all study shares: its data, its time, the clock-in
  'video', // the player: subtitles, speed, seeking
  'sound', // pronunciations and effects
  'new-words', // which words are in 生词本
  'tasks', // what earns coins, and the learner’s balance
  'charts', // study in figures
];

test('each feature’s folder is listed in rooms.test.ts, and imports only from those listed after it', () => {
  const files = readdirSync(import.meta.dirname, { recursive: true, encoding: 'utf8' });
  const backwardImports = files
    .filter((file) => /\.tsx?$/.test(file) && !/\.test(ing)?\.tsx?$/.test(file))
    .flatMap((file) => {
      const ownRoom = file.split(/[\\/]/)[0] ?? '';
      const text = readFileSync(join(import.meta.dirname, file), 'utf8');
      const usedRooms = [...text.matchAll(/(?:from|import\(?)\s*'(?:(?:\.\.\/)+|~\/features\/)([^/']+)\//g)].map(
        ([, room = '']) => room,
      );
      return usedRooms
        .filter((room) => rooms.includes(room) && rooms.indexOf(room) < rooms.indexOf(ownRoom))
        .map((room) => `${file} uses ${room}/`);
    });
  expect(backwardImports).toEqual([]);
  const folders = readdirSync(import.meta.dirname, { withFileTypes: true }).filter((entry) => entry.isDirectory());
  expect(folders.map(({ name }) => name).sort()).toEqual(rooms.toSorted());
});
