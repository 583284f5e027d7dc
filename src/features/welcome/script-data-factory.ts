import { S } from '~/kit/texts';
import type { ScriptWrapper } from './script-wrapper';

type Texts = Pick<ScriptWrapper, 'english' | 'chinese'>;
type Times = readonly [startMs: number, endMs: number][];

const welcomeVideoTimes: Times = [
  [375, 1575],
  [1600, 3450],
  [3450, 5600],
  [5600, 8550],
  [8550, 10375],
  [10375, 12300],
  [12400, 15600],
  [15600, 19900],
  [19715, 22490],
  [23350, 25800],
  [25800, 27142],
  [27175, 29825],
  [29825, 30675],
  [30675, 32725],
];

const rewardVideoTimes: Times = [
  [275, 3550],
  [3550, 4475],
  [4475, 5475],
  [5475, 7875],
];

const timed = (texts: readonly Texts[], times: Times): ScriptWrapper[] =>
  times.map(([startMs, endMs], index) => ({ ...(texts[index] as Texts), startMs, endMs }));

/** The subtitles of the clips in which the mascot speaks. */
export const ScriptDataFactory = {
  getWelcomeVideoScriptData: (): ScriptWrapper[] => timed(S.welcomeVideo, welcomeVideoTimes),

  /** Of the clip after the very first study. */
  getVideo4ScriptData: (): ScriptWrapper[] => timed(S.rewardVideo, rewardVideoTimes),
};
