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
