import { expect, test } from 'vitest';
import { FocusSentenceRepeat, type RepeatStage } from './focus-sentence-repeat';

const sentence = { beginTime: 2000, endTime: 4000 };

/** Plays a clip that reports its position every 200 ms, and notes what the page is told until the clip has ended. */
function play({
  length,
  knowsTips = true,
  jumpDelay = 0,
}: {
  length: number;
  knowsTips?: boolean;
  jumpDelay?: number;
}) {
  const notes: (string | number)[] = [];
  let position = 0;
  let jump = null as { to: number; after: number } | null;
  let areTipsKnown = knowsTips;
  const stage: RepeatStage = {
    isLineShown: true,
    showFocus: (visible, count) => {
      const note = visible ? `focus ${count}` : 'no focus';
      if (notes.at(-1) !== note) notes.push(note);
    },
    showTips: () => {
      if (areTipsKnown) return false;
      areTipsKnown = true;
      notes.push('tips');
      return true;
    },
    seekTo: (to) => {
      notes.push('jump');
      jump = { to, after: jumpDelay };
    },
    replay: (to) => {
      notes.push('replay');
      position = to;
    },
    log: () => {},
  };
  const repeat = new FocusSentenceRepeat(stage);
  for (let i = 0; i < 500; i++) {
    position += 200;
    if (jump && jump.after-- === 0) {
      position = jump.to;
      jump = null;
    }
    if (position < length) {
      repeat.checkPosition(position, sentence);
    } else {
      notes.push('end');
      if (!repeat.onCompleted(sentence)) return notes;
    }
  }
  throw new Error('The clip never ends');
}

const thrice = ['no focus', 'focus 0', 'jump', 'focus 1', 'jump', 'focus 2', 'no focus', 'end'];

test.each([
  ['in the middle of a clip', { length: 7000 }, thrice],
  ['even if the jumps back take their time', { length: 7000, jumpDelay: 2 }, thrice],
  [
    'at the end of a clip that is over before it can jump back',
    { length: 3900 },
    ['no focus', 'focus 0', 'end', 'replay', 'focus 1', 'end', 'replay', 'focus 2', 'end'],
  ],
  [
    'even if tips interrupt it at first',
    { length: 7000, knowsTips: false },
    ['no focus', 'focus 0', 'tips', ...thrice.slice(1)],
  ],
])('the focus sentence plays three times %s', (_, clip, notes) => {
  expect(play(clip)).toEqual(notes);
});

test('while the clip jumps back to the focus sentence, the subtitle on the screen stays', () => {
  const repeat = new FocusSentenceRepeat({
    isLineShown: true,
    showFocus: () => {},
    showTips: () => false,
    seekTo: () => {},
    replay: () => {},
    log: () => {},
  });
  const positions = [1900, 3000, 3900, 4100, 2000, 2150, 3000];
  const keepsLine = positions.map((position) => repeat.checkPosition(position, sentence));
  expect(keepsLine).toEqual([false, false, true, true, true, false, false]);
});
