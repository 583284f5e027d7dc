import { ScholarshipTaskType } from '~/data/messages';
import { pageUrl } from '../addresses';

export interface Product {
  id: number;
  displayTitle: string;
  /** In cents. */
  realPrice: number;
  coinPrice: number;
  /** A lower price in each month, from the day `from` to the day `to`, which is the 28th at the latest. */
  sale?: { coins: number; from: number; to: number };
}

/** What coins buy. The clip of the welcome promises the first product for clocking in on 50 days in a row. */
export const products: Product[] = [
  { id: 9, displayTitle: '英文书（获奖小说）', realPrice: 3200, coinPrice: 3000 },
  { id: 1, displayTitle: '布面单词本', realPrice: 2900, coinPrice: 3000 },
  { id: 2, displayTitle: '早安马克杯', realPrice: 3900, coinPrice: 4500, sale: { coins: 3600, from: 16, to: 28 } },
  { id: 3, displayTitle: '长柄伞（远行款）', realPrice: 8900, coinPrice: 12000 },
  { id: 4, displayTitle: '登机箱', realPrice: 15900, coinPrice: 26000, sale: { coins: 19800, from: 1, to: 15 } },
  { id: 5, displayTitle: '民谣吉他', realPrice: 49900, coinPrice: 80000 },
  { id: 6, displayTitle: '爱心贴纸', realPrice: 150, coinPrice: 170 },
  { id: 7, displayTitle: '拼图钥匙扣', realPrice: 240, coinPrice: 250 },
  { id: 8, displayTitle: '单词铅笔', realPrice: 260, coinPrice: 280 },
];

/** The coins that an invitation brings to each of the two learners. */
export const coinsForInvitation = 2000;

/** For how many days the word roots can be bought, and at what price. */
export const rootPrices = [
  { id: 1, addDays: 7, coins: 300 },
  { id: 2, addDays: 30, coins: 900, desc: '最受欢迎' },
  { id: 3, addDays: 365, coins: 9000 },
];

/** The amounts that can be withdrawn. Ten coins are one cent. */
export const withdrawalAmounts = [{ cents: 300, newUserGift: 1 }, { cents: 500 }, { cents: 1250 }];
export const coinsPerCent = 10;

export interface Task {
  taskId: number;
  taskType: ScholarshipTaskType;
  title: string;
  description: string;
  /** 1 stands for a gift box. */
  coins: number;
  buttonText: string;
  buttonSchema?: string;
  autoFinishTask?: number;
}

/** The tasks that `payForStudy` pays: for a day's words with a clock-in, and for the first clock-in. */
export const dailyTaskId = 2;
export const firstClockInTaskId = 3;

/**
 * The client has its own names for some of these tasks, and shows them when it congratulates the learner (`taskName` in
 * task-manager.ts). The titles here are the same.
 */
export const tasks: Task[] = [
  {
    taskId: 1,
    taskType: ScholarshipTaskType.FirstWithdraw,
    title: '首次提现',
    description: '新人专享，3元即可提现',
    coins: 0,
    buttonText: '去提现',
  },
  {
    taskId: dailyTaskId,
    taskType: ScholarshipTaskType.TodayClockIn,
    title: '完成今日学习',
    description: '学完今天的单词并打卡',
    coins: 50,
    buttonText: '去学习',
  },
  {
    taskId: firstClockInTaskId,
    taskType: ScholarshipTaskType.FirstClockIn,
    title: '第一次打卡',
    description: '万事开头难',
    coins: 100,
    buttonText: '去学习',
  },
  { taskId: 4, taskType: ScholarshipTaskType.ConseClockIn, title: '', description: '', coins: 0, buttonText: '查看' },
  {
    taskId: 5,
    taskType: ScholarshipTaskType.AcquirePush,
    title: '打开推送通知',
    description: '不错过学习提醒和队友的消息',
    coins: 100,
    buttonText: '去打开',
  },
  {
    taskId: 6,
    taskType: ScholarshipTaskType.UpdateUserProfile,
    title: '添加昵称和头像',
    description: '两样都换成自己喜欢的',
    coins: 100,
    buttonText: '去完善',
  },
  {
    taskId: 7,
    taskType: ScholarshipTaskType.MoreVocPackage,
    title: '添加更多词书',
    description: '总有一本适合你',
    coins: 50,
    buttonText: '去看看',
  },
  {
    taskId: 8,
    taskType: ScholarshipTaskType.ExploreDiscovery,
    title: '探索发现页',
    description: '逛10秒，看看大家都在看什么',
    coins: 50,
    buttonText: '去逛逛',
  },
  {
    taskId: 9,
    taskType: ScholarshipTaskType.ExploreAboutVorel,
    title: '深入了解知岚',
    description: '花10秒，看看我们是谁',
    coins: 50,
    buttonText: '去了解',
  },
  {
    taskId: 10,
    taskType: ScholarshipTaskType.WebView,
    title: '奖学金怎么用',
    description: '一分钟读懂兑换规则',
    coins: 20,
    buttonText: '去阅读',
    buttonSchema: pageUrl('/c/exchange_tips'),
    autoFinishTask: 1,
  },
  {
    taskId: 11,
    taskType: ScholarshipTaskType.WebView,
    title: '我们的设计理念',
    description: '为什么看视频能记住单词',
    coins: 1,
    buttonText: '去阅读',
    buttonSchema: pageUrl('/c/design_philosophy?task=11'),
  },
];
