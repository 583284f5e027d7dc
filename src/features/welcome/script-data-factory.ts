import { S } from '~/kit/texts';
import type { ScriptWrapper } from './script-wrapper';

const rewardVideoTimes = [
  { startMs: 275, endMs: 3550 },
  { startMs: 3550, endMs: 4475 },
  { startMs: 4475, endMs: 5475 },
  { startMs: 5475, endMs: 7875 },
];

/** The subtitles of the clips in which the mascot speaks. */
export const ScriptDataFactory = {
  /** Of the clip after the very first study. */
  getVideo4ScriptData: (): ScriptWrapper[] =>
    S.rewardVideo.map((texts, index) => ({ ...texts, ...rewardVideoTimes[index] }) as ScriptWrapper),
};
