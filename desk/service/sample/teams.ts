import type { Person, Team } from '../learner/teams';
import { people } from './people';

const dayLength = 24 * 60 * 60 * 1000;

/** Makes members for a team. The first twelve have clocked in today, and the last two have only just joined. */
export const teammates = (count: number, from: number, now: number): Person[] =>
  Array.from({ length: count }, (_, index) => {
    const { id, name, avatar } = people[(index + from) % people.length] as (typeof people)[number];
    const lap = BigInt(Math.floor((index + from) / people.length));
    const days = index >= count - 2 ? 0 : 30 + ((index * 17) % 60);
    const hasClockedIn = index < 12;
    return {
      id: id + lap * 1000n,
      name,
      avatar,
      joinedAt: now - days * dayLength - 60_000,
      learnedToday: hasClockedIn ? 30 - index : Math.max(0, 20 - index),
      plannedToday: 10 + (index % 3) * 10,
      hasClockedIn,
      wordsADay: 6 + (index % 9),
      missedDays: Math.floor((days * (index % 7)) / 12),
    };
  });

const teamsOnSquare: [name: string, size: number, tips: string][] = [
  ['早起读书会', 18, '每天七点，不见不散'],
  ['四级冲冲冲', 42, '今年一次过'],
  ['周末也不停', 7, ''],
  ['慢慢来比较快', 23, '一天十个，一年三千'],
  ['宿舍402', 5, ''],
  ['考研互助小队', 36, '白天做题，晚上背词'],
  ['夜猫子俱乐部', 12, ''],
  ['爸爸妈妈也学英语', 9, '陪孩子一起'],
  ['旅行前的准备', 15, '下一站，世界'],
  ['不背完不睡觉', 28, ''],
  ['咖啡与单词', 11, '边喝边背'],
  ['图书馆三楼', 20, ''],
  ['跑步听单词', 6, '五公里二十个词'],
  ['电影台词控', 31, '看懂原声'],
  ['高三加油站', 45, '离高考又近了一天'],
  ['满员小队', 50, '感谢大家'],
];

/** The teams on the team square. The last one is full. */
export const sampleTeams = (now: number): Team[] =>
  teamsOnSquare.map(([name, size, tips], index) => ({
    id: 6_900_000_000_000_000_100n + BigInt(index),
    shortId: 2_000_001 + index,
    name,
    picture: `teams/${index + 1}`,
    tips,
    isOpen: true,
    members: teammates(size, index * 5, now),
  }));

/** The team that the sample learner has founded. */
export const ownTeam = {
  name: '一起远行',
  picture: 'teams/17',
  tips: '学累了就看看窗外',
  isOpen: false,
};
