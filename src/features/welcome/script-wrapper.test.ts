import { expect, test } from 'vitest';
import { ScriptDataFactory } from './script-data-factory';
import { findScript } from './script-wrapper';

test.each([
  [274, undefined],
  [275, "Today's reading rewards have been sent to your account."],
  [3550, 'Great job!'],
  [4475, 'Great job!'],
  [5475, 'Keep it up!'],
  [7875, 'Better and bigger rewards are on the way!'],
  [7876, undefined],
])('at %d ms the reward clip says %s', (position, english) => {
  expect(findScript(ScriptDataFactory.getVideo4ScriptData(), position)?.english).toBe(english);
});

test.each([
  [1590, undefined],
  [1600, 'Welcome to Vorel Word Master'],
  [19_714, 'Your initial word pack selection will be based on your score.'],
  [19_715, "Great choice! Let's go on to make a study plan!"],
  [23_000, undefined],
  [32_725, "I won't bother you at other times."],
])('at %d ms the welcome says %s', (position, english) => {
  expect(findScript(ScriptDataFactory.getWelcomeVideoScriptData(), position)?.english).toBe(english);
});
