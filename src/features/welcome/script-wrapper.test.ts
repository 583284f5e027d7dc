import { expect, test } from 'vitest';
import { ScriptDataFactory } from './script-data-factory';
import { findScript } from './script-wrapper';

const rewardLines = ScriptDataFactory.getVideo4ScriptData();
const welcomeLines = ScriptDataFactory.getWelcomeVideoScriptData();

test.each([
  ['reward clip', 274, rewardLines],
  ['reward clip', 7876, rewardLines],
  ['welcome clip', 1590, welcomeLines],
  ['welcome clip', 23_000, welcomeLines],
])('the %s has no subtitle at %d ms', (_, position, lines) => {
  expect(findScript(lines, position)?.english).toBeUndefined();
});

test.each([
  [275, "Today's reading rewards have been sent to your account."],
  [3550, 'Great job!'],
  [4475, 'Great job!'],
  [5475, 'Keep it up!'],
  [7875, 'Better and bigger rewards are on the way!'],
])('at %d ms the subtitle of the reward clip is “%s”', (position, english) => {
  expect(findScript(rewardLines, position)?.english).toBe(english);
});

test.each([
  [1600, 'Welcome to Vorel Word Master'],
  [19_714, 'Your initial word pack selection will be based on your score.'],
  [19_715, "Great choice! Let's go on to make a study plan!"],
  [32_725, "I won't bother you at other times."],
])('at %d ms the subtitle of the welcome clip is “%s”', (position, english) => {
  expect(findScript(welcomeLines, position)?.english).toBe(english);
});
