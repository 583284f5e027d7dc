import type { ScriptWrapper } from './script-wrapper';

type Line = readonly [startMs: number, endMs: number, english: string, chinese: string];

const welcomeLines: readonly Line[] = [
  [375, 1575, "Hi, I'm Lanny", '大家好我是Lanny'],
  [1600, 3450, 'Welcome to Vorel Word Master', '欢迎来到知岚背单词'],
  [3450, 5600, 'your personal vocabulary builder.', '你的专属词汇训练师。'],
  [5600, 8550, 'If you can keep up a 50-day log-in streak,', '坚持连续打卡50天，'],
  [8550, 10375, "I'll personally reward you with", '我将会奖励给你'],
  [10375, 12300, 'an award-winning English read.', '一本英文书。'],
  [12400, 15600, 'First,  please take a short quiz to assess your level.', '请先测试一下词汇量。'],
  [15600, 19900, 'Your initial word pack selection will be based on your score.', '我会为你推荐合适的单词书。'],
  [19715, 22490, "Great choice! Let's go on to make a study plan!", '很棒的选择！接下来需要制定一个学习计划！'],
  [23350, 25800, "I'll personally give you a study alert", '我会在你选择的时间'],
  [25800, 27142, 'based on the time you set.', '来提醒你背单词。'],
  [27175, 29825, 'Please allow for our push notifications.', '请允许开启消息推送的权限，'],
  [29825, 30675, "And don't worry,", '请放心，'],
  [30675, 32725, "I won't bother you at other times.", '请一定要点击”允许“按钮哦！'],
];

const rewardLines: readonly Line[] = [
  [275, 3550, "Today's reading rewards have been sent to your account.", '你已经获得今天的奖学金。'],
  [3550, 4475, 'Great job!', '好样的！'],
  [4475, 5475, 'Keep it up!', '坚持下去！'],
  [5475, 7875, 'Better and bigger rewards are on the way!', '你可以换取一本英文书等丰富礼品，加油吧！'],
];

const scriptOf = (lines: readonly Line[]): ScriptWrapper[] =>
  lines.map(([startMs, endMs, english, chinese]) => ({ startMs, endMs, english, chinese }));

/** The subtitles of the clips in which the mascot speaks. */
export const ScriptDataFactory = {
  getWelcomeVideoScriptData: () => scriptOf(welcomeLines),

  /** The subtitles of the clip that praises the learner for the first completed day. */
  getVideo4ScriptData: () => scriptOf(rewardLines),
};
