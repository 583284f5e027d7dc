import { dayOf } from '../learner/days';
import { people } from './people';

export interface Team {
  id: bigint;
  /** The number by which others find it. */
  shortId: number;
  name: string;
  /** The key of its picture. */
  picture: string;
  tips: string;
  /** Shown on the team square. */
  isOpen: boolean;
  /** Founded by the learner, who else stands among the members. */
  isOwn: boolean;
  /** All but the learner. The first is the owner, unless the learner is. */
  members: Member[];
}

export interface Member {
  id: bigint;
  name: string;
  avatar: string;
  /** In milliseconds. */
  joinedAt: number;
  learnedToday: number;
  plannedToday: number;
  hasClockedIn: boolean;
  /** The day on which the learner last reminded them, as yyyy-MM-dd. */
  remindedOn: string;
  totalWords: number;
  clockInDays: number;
}

const day = 24 * 60 * 60 * 1000;

/** Twelve of the members have clocked in today, one was reminded, and the last two have only just come. */
const members = (count: number, from: number, now: number): Member[] =>
  Array.from({ length: count }, (_, index) => {
    const { id, name, avatar } = people[(index + from) % people.length] as (typeof people)[number];
    const days = index >= count - 2 ? 0 : 30 + ((index * 17) % 60);
    const hasClockedIn = index < 12;
    return {
      id,
      name,
      avatar,
      joinedAt: now - days * day - 60_000,
      learnedToday: hasClockedIn ? 30 - index : Math.max(0, 20 - index),
      plannedToday: 10 + (index % 3) * 10,
      hasClockedIn,
      remindedOn: index === 12 ? dayOf(now) : '',
      totalWords: days * (6 + (index % 9)),
      clockInDays: Math.floor(days * 0.8),
    };
  });

const square: [name: string, size: number, tips: string][] = [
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

/** The teams that can be found, the last of them full. */
export const teamsOnSquare = (now: number): Team[] =>
  square.map(([name, size, tips], index) => ({
    id: 6_900_000_000_000_000_100n + BigInt(index),
    shortId: 2_000_001 + index,
    name,
    picture: `teams/${index + 1}`,
    tips,
    isOpen: true,
    isOwn: false,
    members: members(size, index * 5, now),
  }));

/** A team of thirty that the learner has founded. */
export const ownTeam = (now: number): Team => ({
  id: 6_900_000_000_000_000_001n,
  shortId: 1_234_567,
  name: '一起远行',
  picture: 'teams/17',
  tips: '学累了就看看窗外',
  isOpen: true,
  isOwn: true,
  members: members(29, 0, now),
});
